/*
 * Draws a sideways row of sub-category tabs and offers it in two forms, an upper row with
 * underlines and a plain lower one. Nodes and the selected id come from the caller, and a press
 * goes back to it as an id, so the row keeps no selection of its own. The shared part also centres
 * the selected tab.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Separator } from '@/components/Layout';
import { memo } from '@/platform/memo';
import { color, font, getHitslop, unit2x } from '@/theme';
import type { RankCategoryNode } from './tree';
import { useCentredTab } from './useCentredTab';

interface SubCategoryProps {
  categories: readonly RankCategoryNode[];
  /**
   * An empty id matches no tab.
   */
  selected: string;
  handleSelectedCategory: (cateId: string) => void;
  /** Underlines the selected tab, as the upper of two rows does. */
  isFirst?: boolean;
}

/** A row of categories below the selected one; nothing where there are none. */
const SubCategory = memo(function SubCategory({
  categories,
  selected,
  handleSelectedCategory,
  isFirst = false,
}: SubCategoryProps) {
  // Has to stand above the early return: hooks must run in the same number at every render, and a
  // row can lose its categories between two of them.
  const { strip, measure } = useCentredTab(selected);
  // This drops the separator line as well, so an empty row takes no height.
  if (categories.length === 0) return null;
  return (
    <View>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        role="tablist"
        contentContainerStyle={styles.tabs}
      >
        {categories.map(({ cateId, cateName }) => {
          // The selected tab ignores a press. Passing it on from the upper row would set the lower
          // row back to its first category and log another click.
          const isSelected = cateId === selected;
          return (
            <Pressable
              key={cateId}
              role="tab"
              aria-selected={isSelected}
              hitSlop={getHitslop(0, 10, 0, 10)}
              onLayout={measure(cateId)}
              onPress={() => !isSelected && handleSelectedCategory(cateId)}
              style={[styles.tab, isFirst && styles.underlined, isFirst && isSelected && styles.underline]}
            >
              <Text style={isSelected ? styles.selected : styles.name}>{cateName}</Text>
            </Pressable>
          );
        })}
      </ScrollView>
      <Separator thickness={StyleSheet.hairlineWidth} color={color.gray_150} />
    </View>
  );
});

/**
 * What both wrappers pass on unchanged through the spread.
 */
type Handler = Pick<SubCategoryProps, 'handleSelectedCategory'>;
type Nodes = SubCategoryProps['categories'];

/**
 * The wrapper hands on the same handler and nodes that it gets, so memo can skip the row while
 * these and the selected id stay the same.
 */
export const FirstSubCategory = ({
  firstCategories,
  selectedFirstCate,
  ...handler
}: Handler & { firstCategories: Nodes; selectedFirstCate: string }) => (
  <SubCategory {...handler} isFirst categories={firstCategories} selected={selectedFirstCate} />
);

/**
 * Leaves isFirst at false, so the selected tab differs by its text style alone.
 */
export const SecondSubCategory = ({
  secondCategories,
  selectedSecondCate,
  ...handler
}: Handler & { secondCategories: Nodes; selectedSecondCate: string }) => (
  <SubCategory {...handler} categories={secondCategories} selected={selectedSecondCate} />
);

/**
 * Every tab of the upper row has the border, transparent unless selected; a choice changes its
 * colour and not the tab's height.
 */
const styles = StyleSheet.create({
  tabs: { height: unit2x(44), columnGap: unit2x(30), paddingHorizontal: unit2x(15) },
  tab: { justifyContent: 'center' },
  // As much room above as the line takes below, so that the name stays in the middle.
  underlined: { paddingTop: unit2x(3), borderBottomWidth: unit2x(3), borderBottomColor: 'transparent' },
  underline: { borderBottomColor: color.black3 },
  name: { ...font.baseR28, color: color.gray_400 },
  selected: { ...font.baseB28, color: color.black3 },
});
