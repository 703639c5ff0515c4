/*
 * Shows gradients that fade in, pie and ring shapes, and a vector animation both looping and
 * played on demand. The animation is a small Lottie document built in code from the constants
 * below, so the section needs no asset file.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useFadein } from '@/components/Animation';
import { Gradient } from '@/components/Drawing/Gradient';
import { Pie, Ring } from '@/components/Drawing/shapes';
import { PressRow } from '@/components/PressRow';
import { Page, Shelf } from '@/components/Shelf';
import { VectorAnimation, type VectorAnimationHandle } from '@/components/VectorAnimation';
import { c, color, font, unit2x } from '@/theme';

export const title = '그리기';

/**
 * Lottie wraps each property in an object: `a: 0` marks it as not animated and `k` holds its
 * value.
 */
const still = (k: unknown) => ({ a: 0, k });
/**
 * Bezier handles for a keyframe: the turn starts slowly and ends slowly.
 */
const eased = { i: { x: [0.4], y: [1] }, o: { x: [0.6], y: [0] } };
/**
 * Half a turn over 30 frames. The square looks the same after 180 degrees, so the loop joins
 * without a jump.
 */
const turn = {
  a: 1,
  k: [
    { t: 0, s: [0], ...eased },
    { t: 30, s: [180] },
  ],
};
/**
 * Colour channels run from 0 to 1, but opacity runs from 0 to 100.
 */
const square = [
  { ty: 'rc', p: still([0, 0]), s: still([56, 56]), r: still(12) },
  { ty: 'fl', c: still([0.52, 0.32, 1, 1]), o: still(100) },
];
/**
 * At 30 frames a second the 30 frames last one second, or two at the looping copy's speed of 0.5.
 * The layer ends at 31, past the last frame, so the square doesn't vanish there. Its diagonal is
 * about 79, which stays inside the 100 by 100 canvas as it turns.
 */
const turningSquare = {
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: 30,
  w: 100,
  h: 100,
  assets: [],
  layers: [{ ty: 4, ip: 0, op: 31, st: 0, ks: { p: still([50, 50, 0]), r: turn }, shapes: square }],
};

/**
 * A component of its own because useFadein is a hook and shouldn't be called inside the `map`
 * callback. `index` tells the swatches apart for the fade.
 */
function Swatch({ direction, index }: { direction: 'down' | 'right' | 'diagonal'; index: number }) {
  const [opacity] = useFadein(index);
  return (
    <Animated.View style={{ opacity }}>
      <Gradient
        direction={direction}
        colors={[color.primary_pink, color.primary_skyblue]}
        style={styles.box}
      />
    </Animated.View>
  );
}

export function Content() {
  const animation = useRef<VectorAnimationHandle>(null);
  // Counts the finished runs of the second animation, which stands still until the button calls
  // `play`.
  const [runs, setRuns] = useState(0);
  // Shared by the pie and both rings, so they differ in share and thickness alone. The label 72%
  // is written by hand and has to follow the share of 0.72.
  const disc = { size: unit2x(90), color: color.primary_pink, trackColor: color.gray_50 };
  return (
    <Page>
      <Shelf name="Gradient, useFadein">
        <View style={styles.row}>
          {(['down', 'right', 'diagonal'] as const).map((direction, index) => (
            <Swatch key={direction} direction={direction} index={index} />
          ))}
        </View>
      </Shelf>
      <Shelf name="Pie, Ring">
        <View style={styles.row}>
          <Pie {...disc} share={0.3} />
          <Ring {...disc} share={0.72} thickness={unit2x(8)} isRounded>
            <Text style={[font.baseB28, c.black3]}>72%</Text>
          </Ring>
          <Ring {...disc} share={1} thickness={unit2x(4)} />
        </View>
      </Shelf>
      <Shelf name="VectorAnimation">
        <View style={styles.row}>
          <VectorAnimation source={turningSquare} autoPlay loop speed={0.5} style={styles.box} />
          <VectorAnimation
            ref={animation}
            source={turningSquare}
            onAnimationFinish={() => setRuns(runs + 1)}
            style={styles.box}
          />
        </View>
        <PressRow text="한 번 돌리기" onPress={() => animation.current?.play()} />
        <Text style={[font.baseR24, c.gray_400]}>{runs}번 돌았어요</Text>
      </Shelf>
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: unit2x(16) },
  box: { width: unit2x(90), height: unit2x(90), borderRadius: unit2x(12) },
});
