/*
 * Draws a horizontal row of tabs and scrolls the chosen one towards the middle. Each chip writes
 * its width into a map in a ref when it is laid out, which causes no new render. An effect sums
 * these widths with the gaps and the side padding to find the chosen chip, and does so after a
 * timer, since the widths may not be known at first.
 */
import { useEffect, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, type LayoutRectangle } from 'react-native';
import { c, color, font, unit2x } from '@/theme';

interface FilterButtonProps<Value> {
  tabs: readonly { name: string; value: Value }[];
  selectedCategory: Value;
  onSelectCategory: (value: Value) => void;
  /** Milliseconds until the chosen one moves to the middle. */
  centreAfter?: number;
}

/**
 * SIDE and GAP serve both the styles and the sum in the effect. Spacing changed in the styles
 * alone would make the row scroll to the wrong place.
 */
const SIDE = unit2x(15);
const GAP = unit2x(10);
const NOT_LAID_OUT = 500;

/** A row of categories that keeps the chosen one in its middle. */
export function FilterButtonInCosmeticMatching<Value extends string | number>({
  tabs,
  selectedCategory,
  onSelectCategory,
  centreAfter = 0,
}: FilterButtonProps<Value>) {
  const row = useRef<ScrollView>(null);
  // Browsers tell when a view changes its size, but not when it moves: places are summed up from widths.
  const widths = useRef(new Map<unknown, number>());
  const measure = (value: Value, { width }: LayoutRectangle) => widths.current.set(value, width);

  useEffect(() => {
    const index = tabs.findIndex(({ value }) => value === selectedCategory);
    // A choice that is not among the tabs leaves the row where it is.
    if (index < 0) return undefined;
    const widthOf = (value: unknown) => widths.current.get(value) ?? 0;
    const centre = () => {
      // With SIDE 15, GAP 10 and widths of 60 and 80 before it, the third chip starts at 15 + 70 +
      // 90 = 175. If it is 50 wide and unit2x(180) is 180, the row scrolls to 175 + 25 - 180 = 20.
      // The first chips would give a negative number, which becomes 0.
      const left = tabs.slice(0, index).reduce((sum, { value }) => sum + widthOf(value) + GAP, SIDE);
      row.current?.scrollTo({ x: Math.max(0, left + widthOf(selectedCategory) / 2 - unit2x(180)) });
    };
    // The widths are read when the timer fires, so those that arrive meanwhile count. A chip not
    // yet measured waits at least 500 ms: a centreAfter of 200 becomes 500, one of 800 stays.
    const timer = setTimeout(
      centre,
      widthOf(selectedCategory) ? centreAfter : Math.max(centreAfter, NOT_LAID_OUT),
    );
    return () => clearTimeout(timer);
  }, [tabs, selectedCategory, centreAfter, row, widths]);

  return (
    <ScrollView
      ref={row}
      role="tablist"
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {tabs.map(({ name, value }) => {
        const isSelected = value === selectedCategory;
        return (
          <Pressable
            key={value}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onSelectCategory(value)}
            onLayout={({ nativeEvent }) => measure(value, nativeEvent.layout)}
            style={[styles.chip, isSelected && styles.selected]}
          >
            <Text style={[font.baseM26, isSelected ? c.white : c.black3]}>{name}</Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0, marginTop: unit2x(10), marginBottom: unit2x(15) },
  chips: { columnGap: GAP, paddingHorizontal: SIDE },
  chip: {
    height: unit2x(34),
    justifyContent: 'center',
    paddingHorizontal: unit2x(12),
    borderWidth: 1,
    borderRadius: unit2x(5),
    borderColor: color.gray_150,
    backgroundColor: color.white,
  },
  selected: { borderColor: color.black3, backgroundColor: color.black3 },
});
