/*
 * Shows a picture at the top left of its parent, waits, and moves it up by its own height. One
 * animated value, made once per mount, drives the move. The picture stays mounted afterwards, just
 * above the parent's top edge.
 */
import { useEffect, useState } from 'react';
import { Animated, Image, StyleSheet } from 'react-native';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';

const TOOLTIP_DELAY_TIME = 1500;
const TOOLTIP_DURATION_TIME = 700;
const HEIGHT = unit2x(54);

/** Lies over a bar of chapters for a moment, then slides up out of it. A new key shows it again. */
export function SecTimeJumpTooltip() {
  const [shift] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // It stands still for 1500 ms and slides for 700, so it is out after 2200 ms.
    const leaving = Animated.timing(shift, {
      toValue: -HEIGHT,
      delay: TOOLTIP_DELAY_TIME,
      duration: TOOLTIP_DURATION_TIME,
      useNativeDriver: true,
    });
    leaving.start();
    // Unmounting early, for instance through a new key, ends the wait or the slide.
    return () => leaving.stop();
  }, [shift]);

  return (
    <Animated.View style={[styles.tooltip, { transform: [{ translateY: shift }] }]}>
      <Image
        role="img"
        aria-label={t('hint/scene')}
        source={images.video_timejump_tooltip}
        style={styles.picture}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  tooltip: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
  picture: { width: unit2x(360), height: HEIGHT },
});
