/*
 * Draws the animated parts of the result card: a percentage that counts to its value, and a
 * gradient bar whose knob slides to its place. The figure is counted in JavaScript, because its
 * text has to be rendered anew, while the knob moves by a transform on the native driver. Both
 * stop their animation when they unmount.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { Gradient } from '@/components/Drawing/Gradient';
import { memo } from '@/platform/memo';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';

// Figures and knobs start undecided, in the middle, and move to the result.

const MIDDLE = 50;
/**
 * Shared by both animations. The figures wait another 500 ms first, so they settle at 2000 ms and
 * the knobs at 1500 ms.
 */
const DURATION = 1500;
/**
 * A fixed width, because the knob's travel is computed from it without measuring the layout.
 */
const BAR_WIDTH = unit2x(231);
const KNOB = unit2x(32);

/**
 * Turns a bare word key such as "cool" into its text.
 */
const wordOf = (keyword: string) => t(`personalColorResult/${keyword}`);

/**
 * Returns the rounded number to show at this moment. If `toValue` changes, the cleanup stops the
 * old run and the next one goes on from the number reached, not from the middle.
 */
function useCountTo(toValue: number) {
  // Created lazily and kept in state, so that the renders caused by counting don't make a new
  // value.
  const [count] = useState(() => new Animated.Value(MIDDLE));
  const [shown, setShown] = useState(MIDDLE);
  useEffect(() => {
    const listener = count.addListener(({ value }) => setShown(Math.round(value)));
    Animated.timing(count, { toValue, delay: 500, duration: DURATION, useNativeDriver: false }).start();
    return () => {
      count.stopAnimation();
      count.removeListener(listener);
    };
  }, [count, toValue]);
  return shown;
}

/**
 * The label carries the final percentage from the start, so a screen reader doesn't hear the
 * numbers in between.
 */
export const ResultProportion = memo(({ proportion, keyword }: { proportion: number; keyword: string }) => (
  <View accessible role="img" aria-label={`${wordOf(keyword)} ${proportion}%`} style={styles.proportion}>
    <AnimatedNumber animateToNumber={proportion} />
    <Text style={styles.keyword}>{wordOf(keyword)}</Text>
  </View>
));

/**
 * Holds the counting state itself, so a tick renders this text again and not the whole figure.
 */
const AnimatedNumber = ({ animateToNumber }: { animateToNumber: number }) => (
  <Text style={styles.number}>
    {useCountTo(animateToNumber)}
    <Text style={font.baseB28}>%</Text>
  </Text>
);

interface ResultRangeProps {
  keywords: string[];
  colors: [string, string];
  rate: number;
}

/**
 * The first keyword stands left, the last right and one between them in the centre, so two or
 * three words both fit.
 */
export function ResultRange({ keywords, colors, rate }: ResultRangeProps) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const moving = Animated.timing(progress, { toValue: 1, duration: DURATION, useNativeDriver: true });
    moving.start();
    return moving.stop;
  }, [progress]);
  // The knob rests in the middle and is moved by its distance from 50. A rate of 85 gives 0.35 of
  // the bar's width to the right, a rate of 35 gives 0.15 to the left, and 50 leaves it in place.
  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [0, ((rate - MIDDLE) / 100) * BAR_WIDTH],
  });

  return (
    <View style={styles.range}>
      <Gradient colors={colors} direction="right" style={styles.bar} />
      <View style={styles.labels}>
        {keywords.map((keyword, place) => (
          <Text
            key={keyword}
            style={[
              styles.label,
              place > 0 && (place === keywords.length - 1 ? styles.right : styles.center),
            ]}
          >
            {wordOf(keyword)}
          </Text>
        ))}
      </View>
      <Animated.Image source={images.icon_slider} style={[styles.knob, { transform: [{ translateX }] }]} />
    </View>
  );
}

/**
 * `top` puts the knob's centre at 5, half the bar's height of 10, and `left` puts it at half the
 * bar's width. The shift is counted from there.
 */
const styles = StyleSheet.create({
  proportion: { width: unit2x(54), alignItems: 'center' },
  number: { ...font.numberB48, color: color.black3 },
  keyword: { ...font.baseR26, marginTop: unit2x(2), color: color.gray_700 },
  range: { width: BAR_WIDTH },
  bar: { height: unit2x(10), borderRadius: unit2x(5), overflow: 'hidden' },
  knob: {
    position: 'absolute',
    top: unit2x(5) - KNOB / 2,
    left: (BAR_WIDTH - KNOB) / 2,
    width: KNOB,
    height: KNOB,
  },
  labels: { flexDirection: 'row', marginTop: unit2x(4) },
  label: { ...font.baseR24, flex: 1, lineHeight: unit2x(22), color: color.gray_700 },
  center: { textAlign: 'center' },
  right: { textAlign: 'right' },
});
