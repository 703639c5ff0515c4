/*
 * Draws a points total as a bar that fills from empty to its share, with a marker that follows.
 * The look picks sizes, delay and timing from one table. Two shared values start at zero and are
 * driven by a single effect, and three animated styles read them: the fill, an empty spacer that
 * pushes the marker along, and the fade of the bubble. The number shown is the total itself, so it
 * doesn't count up with the bar.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { MAX_POINT, MIN_POINT } from '../matchOnboarding';

/** `stop`: how far the marker follows the fill. Bubbles: below 1000 points, and from there on. */
const looks = {
  board: { track: 8, icon: 24, stop: 0.95, delay: 0, duration: 2000 },
  card: { track: 8, icon: 18, stop: 0.92, delay: 500, duration: 2000 },
  popup: { track: 10, icon: 24, stop: 0.92, delay: 300, duration: 2500 },
};

/**
 * Gives picture, width and height, the lengths in design points. The limit belongs to the wide
 * side: on a board 999 points get 30 by 20, and 1000 points get 37 by 20.
 */
function bubbleOf(isCompact: boolean, points: number) {
  const isWide = points >= 1000;
  if (isCompact)
    return isWide
      ? ([images.img_progress_small_big, 30, 18] as const)
      : ([images.img_progress_small_small, 25, 18] as const);
  return isWide
    ? ([images.img_progress_big, 37, 20] as const)
    : ([images.img_progress_small, 30, 20] as const);
}

interface PointGaugeProps {
  totalPoint: number;
  /**
   * A share from 0 to 1, which becomes a percentage when drawn: 0.5 fills half of the track.
   */
  pointRate: number;
  look: keyof typeof looks;
  style?: StyleProp<ViewStyle>;
}

/** The points of the matching mission: a bar that fills, with a coin and a bubble that ride along. */
export function PointGauge({ totalPoint, pointRate, look, style }: PointGaugeProps) {
  const { track, icon, stop, delay, duration } = looks[look];
  const progress = useSharedValue(0);
  const opacity = useSharedValue(0);
  useEffect(() => {
    // With a share of 0 from the start nothing is animated: the bar stays empty and the bubble
    // transparent.
    if (!pointRate) return;
    opacity.set(withDelay(delay, withTiming(1, { duration: 500 })));
    // Timing starts from the present value, so a changed share moves on from where the bar stands.
    // A card waits 500 ms and then fills for 2000 ms, so it comes to rest after 2500 ms.
    progress.set(withDelay(delay, withTiming(pointRate, { duration, easing: Easing.inOut(Easing.cubic) })));
  }, [pointRate, delay, duration, opacity, progress]);
  const filled = useAnimatedStyle(() => ({ width: `${progress.get() * 100}%` }));
  // Width of the spacer before the marker. It is capped so that the marker doesn't run off the
  // end: on a popup with a share of 1 the fill reaches 100%, but the spacer stops at 92%.
  const gap = useAnimatedStyle(() => ({ width: `${Math.min(progress.get(), stop) * 100}%` }));
  const faded = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  const isCompact = look === 'card';
  const [bubble, width, height] = bubbleOf(isCompact, totalPoint);
  const bubbleSize = { width: unit2x(width), height: unit2x(height) };
  return (
    <View
      role="progressbar"
      aria-label={t('matching/onboarding/gauge')}
      aria-valuemin={MIN_POINT}
      aria-valuemax={MAX_POINT}
      aria-valuenow={totalPoint}
      style={style}
    >
      <View style={[styles.track, { height: unit2x(track) }]}>
        <Animated.View style={[styles.fill, filled]} />
      </View>
      <View style={[styles.ends, isCompact && styles.nearEnds]}>
        <Text style={styles.end}>{MIN_POINT}</Text>
        <Text style={styles.end}>{MAX_POINT}</Text>
      </View>
      <View style={styles.rail}>
        <Animated.View style={gap} />
        <View style={styles.marker}>
          <Animated.View style={[bubbleSize, faded]}>
            {totalPoint > 0 && (
              <>
                <Image source={bubble} style={[styles.bubble, bubbleSize]} />
                <Text style={[styles.points, isCompact && styles.smallPoints]}>{totalPoint}</Text>
              </>
            )}
          </Animated.View>
          <Image
            source={images.icon_30_px_point_match}
            style={{ width: unit2x(icon), height: unit2x(icon) }}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * The rail is absolute, so it lies over the bar without adding height. The bubble picture is
 * absolute too, which lets the number be laid out on top of it in the same box.
 */
const styles = StyleSheet.create({
  track: { borderRadius: unit2x(5), backgroundColor: '#eaeaea', overflow: 'hidden' },
  fill: { height: '100%', backgroundColor: color.primary_pink },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginTop: unit2x(12) },
  nearEnds: { marginTop: unit2x(3) },
  end: { ...font.baseR22, lineHeight: unit2x(13), color: color.gray3 },
  rail: { position: 'absolute', top: unit2x(-25), left: unit2x(-8), width: '100%', flexDirection: 'row' },
  marker: { alignItems: 'center' },
  bubble: { position: 'absolute' },
  points: { ...font.baseB20, lineHeight: unit2x(16), textAlign: 'center', color: color.white },
  smallPoints: { ...font.baseB18, lineHeight: unit2x(14) },
});
