/*
 * Draws the title bar of a tab pager, with an indicator that follows the pager's position. Layout
 * callbacks supply the widths of the bar and the titles; once all are known, interpolations turn
 * the position into the indicator's place and length. The highlighted title follows the index
 * instead, so it changes in one step.
 */
import { useState } from 'react';
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';
import { useThrottled } from '@/store/hooks/useThrottled';
import { c, color, font, unit2x } from '@/theme';
import type { TabBarProps } from './contract';

const INSET = unit2x(16);
const JUMP_THROTTLE = 500;

/** Titles in equal slots, over a line that slides and stretches with the pages; a wide one fills its slot. */
export function TabBar({
  navigationState: { index, routes },
  position,
  jumpTo,
  isWide = false,
}: TabBarProps & { isWide?: boolean }) {
  const jump = useThrottled(jumpTo, JUMP_THROTTLE);
  const [barWidth, setBarWidth] = useState(0);
  // Keyed by route. The updater form keeps every width when several titles report before the next
  // render.
  const [titleWidths, setTitleWidths] = useState<Record<string, number>>({});

  const slot = (barWidth - 2 * INSET) / routes.length;
  const widths = routes.map(({ key }) => (isWide ? slot : (titleWidths[key] ?? 0)));
  // An interpolation needs at least two input points, so a single route gets no indicator. A title
  // not measured yet counts as 0 and holds the indicator back.
  const isMeasured = routes.length > 1 && barWidth > 0 && widths.every(Boolean);
  const along = (outputRange: number[]) =>
    position.interpolate({ inputRange: routes.map((_, place) => place), outputRange });

  // The indicator moves to the middle of a slot and is stretched from there. With a slot of 100
  // and an inset of 16, the second middle is 16 + 100 * 1.5 = 166. Translation must come before
  // scaling, or the distance would be scaled too.
  return (
    <View
      role="tablist"
      style={styles.bar}
      onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}
    >
      {routes.map(({ key, title = key }, place) => (
        <Pressable
          key={key}
          role="tab"
          aria-selected={place === index}
          onPress={() => jump(key)}
          style={styles.tab}
        >
          <Text
            style={[font.baseB28, place === index ? c.black3 : c.gray3]}
            onLayout={({ nativeEvent: { layout } }) =>
              setTitleWidths((known) => ({ ...known, [key]: layout.width }))
            }
          >
            {title}
          </Text>
        </Pressable>
      ))}
      {isMeasured && (
        <Animated.View
          style={[
            styles.indicator,
            {
              transform: [
                { translateX: along(routes.map((_, place) => INSET + slot * (place + 0.5))) },
                { scaleX: along(widths) },
              ],
            },
          ]}
        />
      )}
    </View>
  );
}

/**
 * The indicator's width has to stay 1, because scaleX takes the wanted length as its factor.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: unit2x(44),
    paddingHorizontal: INSET,
    borderBottomWidth: unit2x(1),
    borderBottomColor: color.gray_50,
    backgroundColor: color.white,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  indicator: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: 1,
    height: unit2x(2),
    backgroundColor: color.black3,
  },
});
