/*
 * Plays the scanning effect over a cosmetic's picture for as long as its screen has focus. Two
 * shared values drive it: one brings the focus frame in, the other runs the endless sweep. Both
 * animated styles read the sweep value, so the band's place and the frame's slight pulse stay in
 * step.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Gradient } from '@/components/Drawing/Gradient';
import { CachedImage } from '@/components/Pictures';
import { layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { GoodsPicture } from '../parts';
import type { MatchingCosmetic } from './matching';

const ZOOM = { duration: 600 };
const SWEEP = { duration: 800 };
const DEFAULT_ROTATE = '0deg';
const REVERSE_ROTATE = '180deg';

/** A frame zooms in; then a band sweeps up and down without end, its dense edge ahead. */
function useAnimatedGoingMatching(size: number) {
  // Not reset on a later focus, so the frame zooms in once and then stays at full scale.
  const zoom = useSharedValue(0);
  // Up from 0 to 1, and down again from 1 to 2.
  const way = useSharedValue(0);
  // Each focus restarts the sweep from the bottom after the zoom's 600 ms. The repeat has no end
  // of its own, so losing focus has to cancel it.
  useFocusEffect(
    useCallback(() => {
      zoom.set(withTiming(1, ZOOM));
      way.set(0);
      way.set(
        withDelay(
          ZOOM.duration,
          withRepeat(
            withSequence(withTiming(1, SWEEP), withTiming(2, SWEEP), withTiming(0, { duration: 0 })),
            -1,
          ),
        ),
      );
      return () => cancelAnimation(way);
    }, [zoom, way]),
  );

  // For a size of 300, way 0.5 gives offset 150 and height 100. At 0, 1 and 2 the height is 0,
  // which hides the turn of the gradient at the top and the jump from 2 back to 0 at the bottom.
  const animatedWaveStyle = useAnimatedStyle(() => {
    const offset = Math.abs(1 - way.get()) * size;
    return {
      height: interpolate(offset, [0, size / 2, size], [0, size / 3, 0]),
      transform: [{ translateY: offset }, { rotate: way.get() > 1 ? REVERSE_ROTATE : DEFAULT_ROTATE }],
    };
  });
  const animatedFocusStyle = useAnimatedStyle(() => ({
    transform: [{ scale: zoom.get() * interpolate(Math.abs(1 - way.get()), [0, 0.5, 1], [1, 0.96, 1]) }],
  }));
  return { animatedWaveStyle, animatedFocusStyle };
}

/** The cosmetic while it is being read. Lengths are design points. */
export function Scanner({
  cosmetic,
  size,
  radius,
}: {
  cosmetic: MatchingCosmetic;
  size: number;
  radius: number;
}) {
  // The sweep needs the scaled length, while GoodsPicture is handed the design points as they are.
  const COSMETIC_IMAGE_SIZE = unit2x(size);
  const { animatedWaveStyle, animatedFocusStyle } = useAnimatedGoingMatching(COSMETIC_IMAGE_SIZE);
  return (
    <View role="img" aria-label={cosmetic.goodsName} style={[styles.box, { borderRadius: unit2x(radius) }]}>
      <GoodsPicture cosmetic={cosmetic} size={size} />
      <Animated.View style={[styles.band, animatedWaveStyle]}>
        <Gradient colors={['rgba(240, 240, 240, 1)', 'rgba(240, 240, 240,0)']} style={layout.flex} />
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, animatedFocusStyle]}>
        <CachedImage source={images.focus} style={layout.flex} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'center', overflow: 'hidden' },
  band: { position: 'absolute', top: 0, left: 0, right: 0 },
});
