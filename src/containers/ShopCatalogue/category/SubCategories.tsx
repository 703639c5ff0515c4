import { useEffect, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { c, color, font, unit2x } from '@/theme';
import type { CategoryTreeNode, Path } from './tree';

const MARGIN = unit2x(20);
/** The grid has reloaded and scrolled by then. */
const SCROLL_DELAY = 500;

interface RowProps {
  categories: CategoryTreeNode[];
  selectedIndex: number;
  /** Medium weight and no underline. */
  isQuiet: boolean;
  onPress: (index: number) => void;
}

function Row({ categories, selectedIndex, isQuiet, onPress }: RowProps) {
  const row = useRef<ScrollView>(null);
  const places = useRef<number[]>([]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const press = useDebouncedPress((index: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(
      () => row.current?.scrollTo({ x: (places.current[index] ?? 0) - MARGIN, animated: true }),
      SCROLL_DELAY,
    );
    onPress(index);
  });

  return (
    <ScrollView
      ref={row}
      role="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {categories.map(({ categoryId, categoryName }, index) => {
        const isSelected = index === selectedIndex;
        return (
          <Pressable
            key={categoryId}
            role="tab"
            aria-selected={isSelected}
            onPress={() => press(index)}
            onLayout={({ nativeEvent }) => void (places.current[index] = nativeEvent.layout.x)}
            style={[styles.tab, isSelected && !isQuiet && styles.underlined]}
          >
            <Text style={[isQuiet ? font.baseM28 : font.baseB28, isSelected ? c.black1 : c.gray1]}>
              {categoryName}
            </Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

interface SubCategoriesProps {
  flattedSubCategories: CategoryTreeNode[][];
  selectedSubCateIndices: Path;
  onSubCategoryPressed: (depth: number, index: number) => void;
}

export const SubCategories = ({
  flattedSubCategories: rows,
  selectedSubCateIndices,
  onSubCategoryPressed,
}: SubCategoriesProps) =>
  rows.map((categories, depth) => (
    <Row
      key={categories[0]?.categoryId}
      categories={categories}
      selectedIndex={selectedSubCateIndices[depth] ?? 0}
      isQuiet={depth > 0 && depth === rows.length - 1}
      onPress={(index) => onSubCategoryPressed(depth, index)}
    />
  ));

const styles = StyleSheet.create({
  row: { paddingHorizontal: MARGIN, columnGap: unit2x(20) },
  tab: {
    height: unit2x(42),
    justifyContent: 'center',
    borderBottomWidth: unit2x(2),
    borderBottomColor: 'transparent',
  },
  underlined: { borderBottomColor: color.black1 },
});
