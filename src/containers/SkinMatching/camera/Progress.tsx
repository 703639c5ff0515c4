/*
 * Shows the picture being analysed, with a band of light sweeping over it and a row of coloured
 * bars moving below. The movement is decoration: the bars follow random numbers, not scores or
 * real progress. Each bar animates a level of its own while the screen has focus, and the band
 * runs as a keyframe loop.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Looping } from '@/components/Animation/Looping';
import { Gradient } from '@/components/Drawing/Gradient';
import { CachedImage } from '@/components/Pictures';
import { useOwnCopy } from '@/platform/photos';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { Caption } from '../parts';

/**
 * Each key is also the text key of the bar's label, so a renamed key needs a text of the same
 * name. The order here is the order on screen.
 */
const bars = {
  sensitivity: '#fb5a5c',
  moisture: '#44d0ff',
  oilness: '#ffcf48',
  wrinkle: '#ffb377',
  spots: '#4b6589',
};
const SINKS = unit2x(50);

function Equalizer({ name, color: backgroundColor }: { name: string; color: string }) {
  const level = useSharedValue(0);
  // The callback has to stay the same between renders, since a new one would stop the bar and
  // start it over.
  useFocusEffect(
    useCallback(() => {
      // From 400 up to 1000 ms, drawn separately for each bar, so that they don't move in unison.
      const duration = 400 + Math.random() * 600;
      const to = (value: number) => withTiming(value, { duration });
      // The drop to 0 comes before the endless repeat because a reversing repeat swings between
      // its starting value and its target; starting from the random height would shorten the
      // swing.
      level.set(withSequence(to(Math.random()), to(0), withRepeat(to(1), -1, true)));
      return () => cancelAnimation(level);
    }, [level]),
  );
  // A bar fills its window of 90 units at level 1. Level 0.5 sinks it by 25, level 0 by 50, so 40
  // units stay in sight at the lowest.
  const sunk = useAnimatedStyle(() => ({ transform: [{ translateY: SINKS * (1 - level.get()) }] }));
  return (
    <View>
      <View style={styles.window}>
        <Animated.View style={[styles.window, { backgroundColor }, sunk]} />
      </View>
      <Text style={styles.label}>{name}</Text>
    </View>
  );
}

// The band turns over out of sight, so that its bright edge always leads.
const at = (top: number, scaleY: number) => ({ transform: [{ translateY: unit2x(top) }, { scaleY }] });
/**
 * The picture is 270 units high and the band 80, so 270 is just below it and -80 just above. The
 * band rises for 3 seconds, flips within 6 ms and comes down again.
 */
const sweeping = {
  animationName: { from: at(270, 1), '50%': at(-80, 1), '50.1%': at(-80, -1), to: at(270, -1) },
  animationDuration: 6000,
  animationTimingFunction: 'ease-in-out',
} as const;

/** Covers the camera while its picture is analysed. */
export function Progress({ pictureUri }: { pictureUri: string }) {
  useOwnCopy(pictureUri);
  return (
    <View style={styles.page}>
      <View style={styles.card}>
        <View style={styles.picture}>
          <CachedImage source={{ uri: pictureUri }} style={StyleSheet.absoluteFill} />
          <Looping animation={sweeping}>
            <Gradient colors={['#ffffffcc', '#ffffff00']} direction="down" style={styles.band} />
          </Looping>
        </View>
        <View style={styles.bars}>
          {Object.entries(bars).map(([key, tone]) => (
            <Equalizer key={key} name={t(key)} color={tone} />
          ))}
        </View>
      </View>
      <Caption title={t('skinMatching/face/progress/title')} desc={t('skinMatching/face/progress/desc')} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, ...layout.center, backgroundColor: '#37b0ff' },
  card: {
    marginBottom: unit2x(28),
    padding: unit2x(20),
    gap: unit2x(16),
    borderRadius: unit2x(24),
    backgroundColor: color.white,
  },
  picture: { width: unit2x(270), height: unit2x(270), borderRadius: unit2x(14), overflow: 'hidden' },
  band: { height: unit2x(80) },
  bars: { flexDirection: 'row', justifyContent: 'space-between' },
  window: { width: unit2x(40), height: unit2x(90), borderRadius: unit2x(8), overflow: 'hidden' },
  label: { ...font.baseM24, marginTop: unit2x(6), color: color.gray_800, textAlign: 'center' },
});
