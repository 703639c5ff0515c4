/*
 * Provides two tab bars over one shared row. The row reports each tab's width as it is laid out,
 * useTabMeasures turns the widths into places, and each bar uses the places to scroll and to draw
 * its line. StoreTabBar's line follows the pager's position, while CategoryTabBar's line moves
 * when the selection changes. Until all widths are known there are no places, so nothing scrolls.
 */
import { useEffect, useEffectEvent, useRef, useState, type ReactNode, type Ref } from 'react';
import {
  Animated,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  View,
  type Insets,
  type StyleProp,
  type TextStyle,
} from 'react-native';
import Reanimated, { FadeIn, LinearTransition } from 'react-native-reanimated';
import { c, color, font, getHitslop, unit2x } from '@/theme';

type Measure = { x: number; width: number };

interface TabsProps {
  names: string[];
  selectedIndex: number;
  onSelect: (index: number) => void;
}

/**
 * The row's styles use the same margin and gap. If they differed, the summed places would drift
 * away from the tabs.
 */
const MARGIN = unit2x(20);
const GAP = unit2x(24);

/** Where the tabs stand, once all have a width. A browser tells of a new width only, so the places are summed up. */
function useTabMeasures(names: string[]) {
  // Kept by name, so two tabs with the same name share a width but still get a place each.
  const [widths, setWidths] = useState<Record<string, number>>({});
  // A name without a width drops out, which leaves this list shorter than the names.
  const known = names.flatMap((name) => widths[name] || []);
  // Widths of 40 and 60 give x = MARGIN for the first tab and MARGIN + 40 + GAP for the second.
  const measures = known.map((width, index): Measure => ({
    width,
    x: known.slice(0, index).reduce((x, before) => x + before + GAP, MARGIN),
  }));
  // A hidden screen measures 0.
  const measure = (name: string, width: number) =>
    setWidths((old) => (width && old[name] !== width ? { ...old, [name]: width } : old));
  // A partial list is held back, as its indexes would no longer match the tabs.
  return { measures: known.length === names.length ? measures : [], measure };
}

interface TabRowProps extends TabsProps {
  ref: Ref<ScrollView>;
  hitSlop: Insets;
  /**
   * Comes after the row's own styles, so what it returns wins over them.
   */
  titleStyle: (isSelected: boolean) => StyleProp<TextStyle>;
  onMeasure: (name: string, width: number) => void;
  children: ReactNode;
}

const TabRow = ({
  ref,
  names,
  selectedIndex,
  onSelect,
  hitSlop,
  titleStyle,
  onMeasure,
  children,
}: TabRowProps) => (
  <View role="tablist" style={styles.bar}>
    <ScrollView
      ref={ref}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {names.map((name, index) => (
        <Pressable
          key={`${index}_${name}`}
          role="tab"
          aria-selected={index === selectedIndex}
          hitSlop={hitSlop}
          onPress={() => onSelect(index)}
          onLayout={({ nativeEvent }) => onMeasure(name, nativeEvent.layout.width)}
          style={styles.tab}
        >
          <Text
            style={[
              styles.title,
              index === selectedIndex ? c.defaultFontColor : c.gray_400,
              titleStyle(index === selectedIndex),
            ]}
          >
            {name}
          </Text>
        </Pressable>
      ))}
      {children}
    </ScrollView>
  </View>
);

/** The line is stretched from this width: a phone's pager can drive transforms alone. */
const LINE = 100;

export function StoreTabBar({
  position,
  ...tabs
}: TabsProps & { position: Animated.AnimatedInterpolation<number> }) {
  const row = useRef<ScrollView>(null);
  const { measures, measure } = useTabMeasures(tabs.names);

  // An effect event sees the latest places without making the effect run again when they change.
  // Taking off MARGIN keeps the margin visible before the tab, and gives 0 for the first.
  const show = useEffectEvent((index: number) => {
    if (measures[index]) row.current?.scrollTo({ x: measures[index].x - MARGIN, animated: true });
  });
  useEffect(() => show(tabs.selectedIndex), [tabs.selectedIndex]);

  // Interpolation needs at least two points. A single tab gets a fixed value, and without places
  // the width of 0 scales the line away.
  const follow = (read: (measure: Measure) => number) =>
    measures.length < 2
      ? read(measures[0] ?? { x: 0, width: 0 })
      : position.interpolate({
          inputRange: measures.map((_, index) => index),
          outputRange: measures.map(read),
          extrapolate: 'clamp',
        });
  // Scaling works from the line's centre, so the shift brings that centre to the tab's. For x = 20
  // and width = 60 the shift is 20 + (60 - 100) / 2 = 0. The line then spans 0 to 100, and a scale
  // of 0.6 shrinks it to 20 to 80, right under the tab.
  const transform = [
    { translateX: follow(({ x, width }) => x + (width - LINE) / 2) },
    { scaleX: follow(({ width }) => width / LINE) },
  ];

  return (
    <TabRow
      {...tabs}
      ref={row}
      hitSlop={getHitslop(10, 10, 10, 10)}
      titleStyle={() => styles.narrow}
      onMeasure={measure}
    >
      <Animated.View style={[styles.line, { transform }]} />
    </TabRow>
  );
}

interface CategoryTabBarProps extends TabsProps {
  isVisibleBottomBar: boolean;
  titleStyle?: TextStyle | ((isSelected: boolean) => TextStyle);
}

export function CategoryTabBar({ isVisibleBottomBar, titleStyle, ...tabs }: CategoryTabBarProps) {
  const row = useRef<ScrollView>(null);
  const { measures, measure } = useTabMeasures(tabs.names);
  const selected = measures[tabs.selectedIndex];

  // The offset that puts the selected tab's right edge 200 units from the left of the view. It is
  // undefined until the places are known or if the index fits no tab.
  const target = selected && selected.x + selected.width - unit2x(200);
  // Depends on a plain number, so it runs when the widths arrive or the selection moves, not at
  // each render. Early tabs would give a negative offset, hence the 0.
  useEffect(() => {
    if (target !== undefined) row.current?.scrollTo({ x: Math.max(0, target), animated: true });
  }, [target]);

  return (
    <TabRow
      {...tabs}
      ref={row}
      hitSlop={getHitslop(0, 10, 0, 10)}
      titleStyle={typeof titleStyle === 'function' ? titleStyle : () => titleStyle}
      onMeasure={measure}
    >
      {isVisibleBottomBar && selected && (
        <Reanimated.View
          entering={FadeIn}
          layout={LinearTransition}
          style={[styles.line, styles.thick, { left: selected.x, width: selected.width }]}
        />
      )}
    </TabRow>
  );
}

const styles = StyleSheet.create({
  bar: { height: unit2x(44) },
  row: { paddingHorizontal: MARGIN, columnGap: GAP },
  tab: { justifyContent: 'center' },
  title: { ...font.baseB28, lineHeight: unit2x(20) },
  narrow: { letterSpacing: unit2x(-0.4) },
  line: {
    position: 'absolute',
    left: 0,
    bottom: unit2x(1),
    width: LINE,
    height: unit2x(2),
    backgroundColor: color.black3,
  },
  thick: { height: unit2x(3) },
});
