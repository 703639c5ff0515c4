/*
 * Draws a whole number as a row of digit windows that roll while a shared progress value runs from
 * 0 to 1. From that value and the range each window works out the current number, picks its own
 * decimal place and shifts a strip of digits to match. This happens in animated styles, so
 * counting needs no React render. The longer end of the range fixes how many windows there are.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View, type TextStyle } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import type { NumberLook } from './TemplateText';

interface ReCountingNumberProps extends NumberLook {
  /** From 0 to 1. */
  progress: SharedValue<number>;
  range: readonly [from: number, to: number];
}

const DIGITS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];

/** What all digits of a number turn with. */
type Turning = Pick<ReCountingNumberProps, 'progress' | 'range'>;

/**
 * From 1000 to 3000, a progress of 0.25 gives 1500. The sign is dropped, so -20 to 20 runs down to
 * 0 and up again.
 */
function valueAt(progress: number, [from, to]: ReCountingNumberProps['range']) {
  'worklet';
  return Math.abs(Math.round(from + (to - from) * progress));
}

/** Digits in front of the number's first one don't show. */
function useVisibility({ progress, range }: Turning, place: number) {
  // Place 3 shows from 1000 on, while place 0 shows even for a zero. Hidden cells are transparent
  // but keep their room, so nothing shifts when they appear.
  return useAnimatedStyle(() => ({
    opacity: place === 0 || valueAt(progress.get(), range) >= 10 ** place ? 1 : 0,
  }));
}

/** A strip with all digits behind a window of one: only its position changes while the number counts. */
function Digit({ place, style, ...turning }: Turning & { place: number; style: TextStyle }) {
  // The window, the lines and the steps of the strip share this whole number, so each step lands
  // exactly on a digit.
  const height = Math.ceil((style.fontSize ?? 14) * 1.3);
  const { progress, range } = turning;
  // At 1500, place 2 gives floor(1500 / 100) % 10 = 5, so the strip moves up by five heights.
  const position = useAnimatedStyle(() => ({
    transform: [{ translateY: -height * (Math.floor(valueAt(progress.get(), range) / 10 ** place) % 10) }],
  }));
  const visibility = useVisibility(turning, place);
  return (
    <Animated.View style={[{ height }, styles.window, visibility]}>
      <Animated.View style={position}>
        {DIGITS.map((digit) => (
          <Text key={digit} style={[style, styles.digit, { height, lineHeight: height }]}>
            {digit}
          </Text>
        ))}
      </Animated.View>
    </Animated.View>
  );
}

/**
 * Has the same place as the digit on its left and so appears together with it.
 */
function Separator({
  text,
  place,
  style,
  ...turning
}: Turning & { text: string; place: number; style: TextStyle }) {
  return <Animated.Text style={[style, useVisibility(turning, place)]}>{text}</Animated.Text>;
}

/** A number that counts by itself: nothing around it is drawn again. */
export function ReCountingNumber({
  progress,
  range,
  style,
  thousandSeparator,
  separateNumber,
}: ReCountingNumberProps) {
  const [from, to] = range;
  const flat = StyleSheet.flatten(style);
  // A range from 950 to 1200 gets four windows from the start.
  const count = String(Math.max(Math.abs(from), Math.abs(to))).length;
  const places = Array.from({ length: count }, (_, index) => count - 1 - index);
  const digits = places.map((place) => (
    <Fragment key={place}>
      <Digit progress={progress} range={range} place={place} style={flat} />
      {thousandSeparator && place > 0 && place % 3 === 0 && (
        <Separator progress={progress} range={range} place={place} style={flat} text={thousandSeparator} />
      )}
    </Fragment>
  ));
  // Without the wrapper the digits become direct children of the caller's row, which can then
  // spread them.
  return separateNumber ? digits : <View style={styles.number}>{digits}</View>;
}

const styles = StyleSheet.create({
  number: { flexDirection: 'row', alignItems: 'center' },
  window: { overflow: 'hidden' },
  digit: { textAlign: 'center' },
});
