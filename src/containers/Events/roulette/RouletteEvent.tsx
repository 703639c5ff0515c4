/*
 * Shows a four-coloured wheel that a button spins, and tells the colour and angle at which it
 * stops. A press works out the final angle beforehand and animates a shared value towards it; when
 * the animation finishes, its callback returns to the React side, where onRouletteResult turns
 * that angle into the text. The rotation is not reset, so spins add up.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Announced } from '@/components/Layout';
import { Page } from '@/components/Page';
import { c, font, layout } from '@/theme';
import { onRouletteResult, roulette } from './roulette';

type Stop = ReturnType<typeof onRouletteResult>;

/**
 * A clockwise turn brings red, green, yellow and blue under the top pointer in that order, which
 * is the order of roulette.value. Moving a colour here means changing that list too.
 */
const Wheel = () =>
  [
    ['#ce4257', '#4361ee'],
    ['#06d6a0', '#fee440'],
  ].map((half, row) => (
    <View key={row} style={styles.half}>
      {half.map((backgroundColor) => (
        <View key={backgroundColor} style={[layout.flex, { backgroundColor }]} />
      ))}
    </View>
  ));

/**
 * Before the first stop the colour is null, which String prints as "null".
 */
const Info = ({ currentAngle, currentColor }: Stop) => (
  <Announced role="status">
    <Text
      style={styles.info}
    >{`Current Color: ${String(currentColor)}\nCurrent Angle: ${currentAngle}`}</Text>
  </Announced>
);

export default function RouletteEvent() {
  const rotation = useSharedValue(0);
  // A ref, since nothing on the screen shows it and a change needs no render.
  const isSwitchedOn = useRef(false);
  const [stop, setStop] = useState<Stop>({ currentAngle: 0, currentColor: null });
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${rotation.get()}deg` }] }));

  /** The button is a switch, and only switching it on spins. */
  function handleClickRoulette() {
    isSwitchedOn.current = !isSwitchedOn.current;
    if (!isSwitchedOn.current) return;
    // The first spin ends at 2500, and 2500 % 360 = 340, in the blue band. The next ends at 5000,
    // which gives 320.
    const end = rotation.get() + roulette.speed;
    const handleAngle = () => setStop(onRouletteResult(end));
    rotation.set(
      withTiming(end, { duration: roulette.duration, easing: Easing.inOut(Easing.cubic) }, (finished) => {
        // Two presses during a turn start a new one from the angle reached. The replaced animation
        // ends with `finished` false, so only the last one reports.
        if (finished) scheduleOnRN(handleAngle);
      }),
    );
  }

  return (
    <Page>
      <View style={styles.page}>
        <View style={layout.center}>
          <Animated.View style={[styles.wheel, turned]}>
            <Wheel />
          </Animated.View>
          <View style={styles.pointer} />
        </View>
        <Info {...stop} />
        <Pressable role="button" onPress={handleClickRoulette} style={styles.button}>
          <Text style={[font.baseR28, styles.label]}>룰렛</Text>
        </Pressable>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { ...layout.center, flex: 1, gap: 20, backgroundColor: '#343a40' },
  wheel: {
    width: 300,
    height: 300,
    borderRadius: 150,
    borderWidth: 2,
    borderColor: '#ced4da',
    overflow: 'hidden',
  },
  half: { flex: 1, flexDirection: 'row' },
  pointer: {
    position: 'absolute',
    top: -15,
    width: 10,
    height: 30,
    borderWidth: 2,
    borderColor: 'white',
    backgroundColor: 'black',
  },
  info: { ...font.baseR32, ...c.white, fontSize: 16 },
  button: { ...layout.center, width: 150, height: 30, backgroundColor: '#f49f9f' },
  label: { fontSize: 20 },
});
