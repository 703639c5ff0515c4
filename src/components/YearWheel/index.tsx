import { LinearGradient } from 'expo-linear-gradient';
import { useLayoutEffect, useMemo, useState, type PropsWithChildren } from 'react';
import { Platform, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedRef,
  useAnimatedStyle,
  useScrollOffset,
  type SharedValue,
} from 'react-native-reanimated';
import { color, font, unit2x } from '@/theme';
import { slider, type Slider } from '../slider';

/** The height of a row, and so the step of the wheel. */
const ROW = unit2x(40);
const ABOVE = unit2x(92);
const BELOW = unit2x(88);

/** A browser knows no intervals: it stops with a row in the middle, which stays there while the row grows. */
const browserSnap = {
  wheel: { scrollSnapType: 'y mandatory', scrollPaddingTop: ABOVE, scrollPaddingBottom: BELOW },
  row: { scrollSnapAlign: 'center' },
};

function Year({ year, index, offset }: { year: number; index: number; offset: SharedValue<number> }) {
  const grow = useAnimatedStyle(() => {
    const rows = offset.get() / ROW;
    const scale = interpolate(rows, [index - 1, index, index + 1], [0.85, 1.2, 0.85], Extrapolation.CLAMP);
    return { transform: [{ scale }] };
  });
  return <Animated.Text style={[styles.year, browserSnap.row as object, grow]}>{year}년</Animated.Text>;
}

export interface YearWheelProps {
  'aria-label': string;
  /** One after the other. */
  years: readonly number[];
  /** The wheel stands at it from the start, if it has that year. */
  initialYear: number;
  /** Hears of every year that passes the frame. */
  onSelectYear?: (year: number) => void;
  onScrollPicker?: (offset: number) => void;
}

/** In a browser a quick flick would drag what lies below, too. Android would take the touch from the wheel itself. */
const keepsTouch = Platform.OS === 'web' && {
  onStartShouldSetResponder: () => true,
  onResponderTerminationRequest: () => false,
};

/** What the wheel is for a screen reader and for keys. */
const Dial = ({ children, ...dial }: PropsWithChildren<Slider>) => (
  <View {...slider(dial)} {...keepsTouch} style={styles.box}>
    {children}
  </View>
);

export function YearWheel({
  'aria-label': label,
  years,
  initialYear,
  onSelectYear,
  onScrollPicker,
}: YearWheelProps) {
  const wheel = useAnimatedRef<Animated.ScrollView>();
  const offset = useScrollOffset(wheel);
  const openingRow = years.indexOf(initialYear);
  const [framed, setFramed] = useState(years[openingRow] ?? years[0] ?? 0);
  // They stay as they are while the wheel turns.
  const rows = useMemo(
    () => years.map((year, index) => <Year key={year} year={year} index={index} offset={offset} />),
    [years, offset],
  );

  function choose(year: number) {
    setFramed(year);
    onSelectYear?.(year);
  }
  function turnTo(year: number) {
    wheel.current?.scrollTo({ y: years.indexOf(year) * ROW, animated: false });
    choose(year);
  }

  // A wheel that turned there would choose each year on its way.
  useLayoutEffect(() => {
    if (openingRow < 0) return;
    wheel.current?.scrollTo({ y: openingRow * ROW, animated: false });
    // Nobody listens to this scroll yet, and the year in the frame would stay as small as its neighbours.
    offset.set(openingRow * ROW);
  }, [wheel, openingRow, offset]);

  function onScroll({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) {
    const year = years[Math.round(contentOffset.y / ROW)];
    if (year) choose(year);
    onScrollPicker?.(contentOffset.y);
  }

  return (
    <Dial
      label={label}
      value={framed}
      least={years[0]}
      most={years.at(-1) ?? framed}
      text={`${framed}년`}
      isDownward
      onChange={turnTo}
    >
      <Animated.ScrollView
        ref={wheel}
        aria-hidden
        tabIndex={-1}
        onScroll={onScroll}
        scrollEventThrottle={16}
        snapToInterval={ROW}
        decelerationRate="fast"
        bounces={false}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        style={browserSnap.wheel as object}
        contentContainerStyle={styles.rows}
      >
        {rows}
      </Animated.ScrollView>
      <View style={styles.frame} />
      <LinearGradient colors={['#ffffff', '#ffffff80']} style={[styles.fade, styles.top]} />
      <LinearGradient colors={['#ffffff80', '#ffffff']} style={[styles.fade, styles.bottom]} />
    </Dial>
  );
}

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
