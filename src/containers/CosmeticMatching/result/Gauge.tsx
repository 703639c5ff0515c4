/*
 * Draws a score as a round gauge that sweeps to the best score and then drops back to the real
 * one. A grey disc lies over a coloured scale, and cutting its stroke shorter uncovers the scale.
 * Three shared values drive the disc, the waiting dots and the central title, all started from one
 * effect. Their durations are tuned to each other, so changing one means checking the rest.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated, {
  clamp,
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { BEST_SCORE, getCenterTitle, getOutsideTitleImage } from '@/entities/cosmetic/matchingScore';
import { useAfter } from '@/store/hooks/timing';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/**
 * The circle has a radius of DISC / 4 and a stroke DISC / 2 wide, so the stroke reaches from the
 * centre to the edge. Its length is 2π × DISC / 4, which is the π × DISC / 2 below.
 */
const DISC = unit2x(220);
// The disc is a ring without a hole, so that its stroke can be cut to a sector.
const AROUND = (Math.PI * DISC) / 2;
/**
 * In milliseconds: the wait, the sweep up and the fall each take one step, so the score is reached
 * at 1500.
 */
const STEP = 500;

/** The share of the circle that stays covered. */
function normalize(value: number) {
  'worklet';
  // A value of 0 covers everything and BEST_SCORE nothing; a quarter of BEST_SCORE leaves 0.75
  // covered. The clamp keeps values outside the scale from giving an impossible share. The worklet
  // mark is needed because the animated props call this on the UI thread.
  return clamp(1 - value / BEST_SCORE, 0, 1);
}

/**
 * Runs round once and falls back to the score. Another score needs another key. It is captured for sharing, which
 * kept pictures of a phone refuse: hence the plain ones.
 */
export function Gauge({
  score,
  onFinishAnimation,
}: {
  score: number;
  onFinishAnimation: (hasEnded: true) => void;
}) {
  // The starting picture: scale covered, dots visible, title hidden.
  const shown = useSharedValue(0);
  const waiting = useSharedValue(1);
  const titled = useSharedValue(0);
  useEffect(() => {
    // Animates from the current value, not from 0, so a changed score on the same instance
    // wouldn't begin with a covered disc.
    shown.set(
      withDelay(
        STEP,
        withSequence(withTiming(BEST_SCORE, { duration: STEP }), withTiming(score, { duration: STEP })),
      ),
    );
    // The dots are gone at 1500, just as the fall ends. The title starts to appear at 1000, when
    // the fall begins.
    waiting.set(withTiming(0, { duration: 1500 }));
    titled.set(withDelay(1000, withTiming(1, { duration: 1000 })));
  }, [score, shown, waiting, titled]);
  useAfter(1800, () => onFinishAnimation(true));

  // The dash is as long as the whole circle, and the offset cuts it: with 0.75 covered the offset
  // is a quarter of AROUND, which leaves three quarters drawn.
  const covering = useAnimatedProps(() => ({ strokeDashoffset: AROUND * (1 - normalize(shown.get())) }));
  const dots = useAnimatedStyle(() => ({ opacity: waiting.get() }));
  const title = useAnimatedStyle(() => ({ opacity: titled.get() }));

  // The order is the stacking: the disc must come after the scale it covers and before the rim.
  // The outside title for the score is laid over the unlit titles.
  return (
    <View style={[layout.center, styles.gauge]}>
      <Image source={images.cosmetics_matching_gauge_background} resizeMode="contain" style={styles.scale} />
      <View style={styles.disc}>
        <Svg width={DISC} height={DISC}>
          <AnimatedCircle
            cx={DISC / 2}
            cy={DISC / 2}
            r={DISC / 4}
            fill="none"
            stroke={color.gray_100}
            strokeWidth={DISC / 2}
            strokeDasharray={[AROUND, AROUND]}
            animatedProps={covering}
          />
        </Svg>
      </View>
      <Image source={images.cosmetics_matching_gauge_foreground} style={styles.rim} />
      <Animated.View style={[styles.layer, dots]}>
        <Image source={images.wait_result} resizeMode="contain" style={styles.dots} />
      </Animated.View>
      <Animated.Text style={[styles.layer, styles.title, title]}>{getCenterTitle(score)}</Animated.Text>
      <Image source={images.cosmetics_matching_title_off} style={styles.rim} />
      <Image source={getOutsideTitleImage(score)} style={styles.rim} />
    </View>
  );
}

/**
 * The turn by -90 degrees moves the start of the stroke from the right to the top, and the
 * mirroring reverses its direction. The uncovered part therefore grows clockwise from the top.
 */
const styles = StyleSheet.create({
  gauge: { width: unit2x(264), height: unit2x(264) },
  layer: { position: 'absolute' },
  scale: { width: unit2x(210), height: unit2x(210) },
  dots: { width: unit2x(40), height: unit2x(8) },
  rim: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  // Covers from the top against the clock.
  disc: { position: 'absolute', transform: [{ scaleX: -1 }, { rotate: '-90deg' }] },
  title: {
    ...font.baseB56,
    lineHeight: unit2x(32),
    letterSpacing: unit2x(-0.2),
    textAlign: 'center',
    color: color.defaultFontColor,
  },
});
