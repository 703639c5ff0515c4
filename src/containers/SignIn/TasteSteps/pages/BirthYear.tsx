/*
 * Lets a year be picked by scrolling a wheel whose row inside the drawn frame is the choice. Each
 * scroll event clears the year and restarts a short timer; when the events stop, the row nearest
 * to the offset is looked up in the list and goes to the parent through useReport. The same offset
 * drives the size of the rows as a shared value, without a render of React. Row height, padding
 * and frame must agree, or the frame would surround another year than the one reported.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedRef,
  useAnimatedStyle,
  useScrollOffset,
  type SharedValue,
} from 'react-native-reanimated';
import { getOffsetYear } from '@/store/dates';
import { color, font, unit2x } from '@/theme';
import type { StepPlace } from '../parts/motion';
import { PageContainer } from '../parts/PageContainer';
import { useReport } from './useReport';

/**
 * The list runs from this offset down to 0, which makes 73 rows.
 */
const OLDEST = 72;
/**
 * Index 0 holds the year for offset 72 and index 72 the one for offset 0. The index is also the
 * row number on the wheel.
 */
const years = Array.from({ length: OLDEST + 1 }, (_, index) => getOffsetYear(OLDEST - index));
/**
 * This year has to be in the list, as indexOf would otherwise give -1 and a negative scroll
 * position.
 */
const openingRow = years.indexOf(getOffsetYear());

/** The height of a row, and so the step of the wheel. */
const ROW = unit2x(40);
/**
 * At offset 0 the first row covers 92 to 132 of the box, within the frame at 86 to 136. At the far
 * end the last row stops at 220 - 88 = 132, the same place.
 */
const ABOVE = unit2x(92);
const BELOW = unit2x(88);

/** Milliseconds: before the wheel turns to its first year, and after which it counts as standing. */
const OPENING = 400;
/**
 * Must be longer than the gap between two scroll events, about 16 ms with the throttle below, or a
 * moving wheel would count as standing.
 */
const REST = 100;

/** A browser knows no intervals: it stops with a row in the middle, which stays there while the row grows. */
const browserSnap = {
  wheel: { scrollSnapType: 'y mandatory', scrollPaddingTop: ABOVE, scrollPaddingBottom: BELOW },
  row: { scrollSnapAlign: 'center' },
};

function Year({ index, offset }: { index: number; offset: SharedValue<number> }) {
  // With the wheel at row 10, that row has scale 1.2 and rows 9 and 11 have 0.85; halfway between
  // 10 and 11 both have 1.025. CLAMP keeps rows farther away at 0.85. Scaling leaves the layout
  // height alone, so offsets remain multiples of ROW.
  const grow = useAnimatedStyle(() => {
    const rows = offset.get() / ROW;
    const scale = interpolate(rows, [index - 1, index, index + 1], [0.85, 1.2, 0.85], Extrapolation.CLAMP);
    return { transform: [{ scale }] };
  });
  return (
    <Animated.Text style={[styles.year, browserSnap.row as object, grow]}>{years[index]}년</Animated.Text>
  );
}

interface BirthYearProps extends StepPlace {
  /** Nothing while the wheel turns. */
  onSelectYear: (year: number | undefined) => void;
}

/** A wheel of years: the one in the frame is chosen. */
export function BirthYear({ onSelectYear, ...place }: BirthYearProps) {
  const wheel = useAnimatedRef<Animated.ScrollView>();
  const offset = useScrollOffset(wheel);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [year, setYear] = useState<number>();
  useReport(year, place.isFocused, onSelectYear);

  useEffect(() => {
    const turn = () => wheel.current?.scrollTo({ y: openingRow * ROW });
    // Scrolling by code raises scroll events too, so the opening year gets chosen by the same path
    // as one turned to by hand.
    const timer = setTimeout(turn, OPENING);
    return () => clearTimeout(timer);
  }, [wheel]);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // Rounding absorbs small deviations: with rows of 40, an offset of 401 gives 10.025 and so row
    // 10. A row outside the list yields undefined, which counts as no choice.
    const row = Math.round(nativeEvent.contentOffset.y / ROW);
    // Cleared at the first movement, so that a year which has left the frame is not held as the
    // answer.
    setYear(undefined);
    clearTimeout(rest.current);
    rest.current = setTimeout(() => setYear(years[row]), REST);
  }

  return (
    <PageContainer {...place}>
      <View style={styles.box}>
        <Animated.ScrollView
          ref={wheel}
          onScroll={onScroll}
          scrollEventThrottle={16}
          snapToInterval={ROW}
          decelerationRate="fast"
          bounces={false}
          showsVerticalScrollIndicator={false}
          style={browserSnap.wheel as object}
          contentContainerStyle={styles.rows}
        >
          {years.map((each, index) => (
            <Year key={each} index={index} offset={offset} />
          ))}
        </Animated.ScrollView>
        <View style={styles.frame} />
        <LinearGradient colors={['#ffffff', '#ffffff80']} style={[styles.fade, styles.top]} />
        <LinearGradient colors={['#ffffff80', '#ffffff']} style={[styles.fade, styles.bottom]} />
      </View>
    </PageContainer>
  );
}

/**
 * The frame and the fades lie over the wheel and let touches through to it.
 */
const styles = StyleSheet.create({
  box: { height: unit2x(220) },
  rows: { paddingTop: ABOVE, paddingBottom: BELOW },
  year: { ...font.baseB40, color: color.gray_800, height: ROW, lineHeight: ROW, textAlign: 'center' },
  frame: {
    position: 'absolute',
    top: unit2x(86),
    alignSelf: 'center',
    width: unit2x(180),
    height: ROW + unit2x(10),
    borderWidth: 1,
    borderColor: color.black,
    borderRadius: unit2x(30),
    pointerEvents: 'none',
  },
  fade: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  top: { top: 0, height: unit2x(80) },
  bottom: { top: unit2x(140), height: unit2x(100) },
});
