/*
 * Draws one sideways scrolling row of tabs for each open level of categories. Which tab is
 * selected is decided by the parent's path; the only state here is the place a row should scroll
 * to. Each tab notes its own position when laid out, and a press sends that position to its row
 * for a delayed scroll and reports depth and index to the parent.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { c, color, font, unit2x } from '@/theme';
import type { CategoryTreeNode, Path } from './tree';

/**
 * Used both as the row's side padding and as the amount taken off a tab's x, so a tab that is
 * scrolled to stops where the first one stands at rest. The first tab lies at x = MARGIN, which
 * gives a target of 0.
 */
const MARGIN = unit2x(20);
/** The grid has reloaded and scrolled by then. */
const SCROLL_DELAY = 500;

type ScrollTo = (options: { x: number; animated?: boolean; delay?: number }) => void;

/**
 * The scrollTo given to the children is merely the state setter; the scrolling itself happens in
 * the effect.
 */
function ScrollViewWIthScrollTo({ children }: { children: (scrollTo: ScrollTo) => ReactNode }) {
  const row = useRef<ScrollView>(null);
  const [target, scrollTo] = useState<Parameters<ScrollTo>[0]>();
  // A press passes a new object, so the effect runs even when x is the same as before. The cleanup
  // drops a waiting timer on a newer press or on unmount, so the last target wins.
  useEffect(() => {
    if (!target) return undefined;
    // The delay is for the timer; only x and animated go on to the ScrollView.
    const { delay, ...place } = target;
    const timer = setTimeout(() => row.current?.scrollTo(place), delay);
    return () => clearTimeout(timer);
  }, [target]);

  return (
    <ScrollView
      ref={row}
      role="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {children(scrollTo)}
    </ScrollView>
  );
}

interface SubCategoryProps {
  category: CategoryTreeNode;
  selected: boolean;
  disableIndicator: boolean;
  disableBold: boolean;
  scrollTo: ScrollTo;
  onPress: () => void;
}

function SubCategory({
  category,
  selected,
  disableIndicator,
  disableBold,
  scrollTo,
  onPress,
}: SubCategoryProps) {
  // A ref and not state: onLayout writes it and a press reads it, and neither needs a new render.
  const x = useRef(0);
  const press = useDebouncedPress(() => {
    scrollTo({ x: x.current, animated: true, delay: SCROLL_DELAY });
    onPress();
  });
  return (
    <Pressable
      role="tab"
      aria-selected={selected}
      onPress={press}
      onLayout={({ nativeEvent }) => void (x.current = nativeEvent.layout.x - MARGIN)}
      style={[styles.tab, selected && !disableIndicator && styles.underlined]}
    >
      <Text style={[disableBold ? font.baseM28 : font.baseB28, selected ? c.black1 : c.gray1]}>
        {category.categoryName}
      </Text>
    </Pressable>
  );
}

interface SubCategoriesProps {
  flattedSubCategories: CategoryTreeNode[][];
  /**
   * May be shorter than the rows. With two rows and the path [2], the second row has no entry and
   * its tab 0 counts as selected.
   */
  selectedSubCateIndices: Path;
  onSubCategoryPressed: (depth: number, index: number) => void;
}

export const SubCategories = ({
  flattedSubCategories: rows,
  selectedSubCateIndices,
  onSubCategoryPressed,
}: SubCategoriesProps) =>
  rows.map((categories, depth) => {
    // The last row shows its selection by colour alone. With three rows, depths 0 and 1 are bold
    // and underlined and depth 2 is not; a single row is depth 0 and keeps both.
    const isLastOfSeveral = depth > 0 && depth === rows.length - 1;
    // The first entry of a row carries the id of the category above it, so the key ties a row to
    // its parent. Choosing another parent mounts a fresh row that starts at the left, while the
    // row that was pressed stays mounted and can still do its delayed scroll.
    return (
      <ScrollViewWIthScrollTo key={categories[0]?.categoryId}>
        {(scrollTo) =>
          categories.map((category, index) => (
            <SubCategory
              key={category.categoryId}
              category={category}
              selected={index === (selectedSubCateIndices[depth] ?? 0)}
              disableIndicator={isLastOfSeveral}
              disableBold={isLastOfSeveral}
              scrollTo={scrollTo}
              onPress={() => onSubCategoryPressed(depth, index)}
            />
          ))
        }
      </ScrollViewWIthScrollTo>
    );
  });

/**
 * Every tab has the border and only its colour changes, so the text does not jump when a tab is
 * selected.
 */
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
