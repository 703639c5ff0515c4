/*
 * Draws the two "time jump" signs of a video: a small pill for its still, and a cover that lies
 * over the player for two seconds. The pill is plain drawing, while the cover fades its content in
 * and out and then tells its owner that the time is up. It doesn't remove itself, so the owner has
 * to unmount it.
 */
import { StyleSheet, Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { InfinityLoopAnimation } from '@/components/Animation';
import { Icon } from '@/components/Pictures/Icon';
import { useAfter } from '@/store/hooks/timing';
import { t } from '@/store/texts';
import { c, color, font, layout, line2x, unit2x } from '@/theme';

/** Says that a tap leads to the moment at which the cosmetic is shown. It takes no presses itself. */
export const VideoPlayButton = () => (
  <View style={styles.pill}>
    <View style={[styles.circle, layout.center]}>
      <Icon name="time_ic_12" size={12} />
    </View>
    <Text style={[font.baseM28, c.white]}>{t('timejump')}</Text>
  </View>
);

/**
 * In milliseconds. The fade and the time-out both use it, so the owner is told just as the content
 * has faded out.
 */
const SHOWN_FOR = 2000;
/**
 * With 2000 ms, the content fades in during the first 200, stays until 1800 and is gone at 2000.
 * Filling both ways keeps it invisible at the end until the cover is unmounted.
 */
const flash = {
  animationName: { from: { opacity: 0 }, '10%': { opacity: 1 }, '90%': { opacity: 1 }, to: { opacity: 0 } },
  animationDuration: SHOWN_FOR,
  animationFillMode: 'both',
} as const;

/** Lies over a player while it finds its place, and names what is coming. */
export function CosmeticVideoPlayAnimation({ title, onTimeOut }: { title: string; onTimeOut?: () => void }) {
  useAfter(SHOWN_FOR, () => onTimeOut?.());
  // Only the content fades. The dark backdrop keeps its strength for as long as the cover is
  // mounted.
  return (
    <View style={[styles.backdrop, layout.center]}>
      <Animated.View style={[styles.content, flash]}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <View style={[styles.pill, styles.largePill]}>
          <View style={styles.window}>
            <InfinityLoopAnimation horizontal duration={444} loopLength={unit2x(24)} style={styles.strip}>
              {[0, 1, 2, 3].map((place) => (
                <Icon key={place} name="time_ic_12" size={16} />
              ))}
            </InfinityLoopAnimation>
          </View>
          <Text style={[font.baseB30, c.white]}>{t('timejump')}</Text>
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * The numbers of the strip belong together. Four icons of 16 with three gaps of 8 make its width
 * of 88, and one icon with its gap makes the loop length of 24, so each loop ends on a picture
 * equal to its start. The margin of -40 puts the third icon at 8 to 24 in the window of 32, which
 * is its middle. Change an icon size or a gap and the others must follow.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(4),
    height: unit2x(34),
    paddingLeft: unit2x(5),
    paddingRight: unit2x(12),
    borderRadius: unit2x(22),
    backgroundColor: color.primary_pink,
  },
  circle: { width: unit2x(24), height: unit2x(24), borderRadius: unit2x(12), backgroundColor: color.white },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.7)' },
  content: { alignItems: 'center', gap: unit2x(12), paddingHorizontal: unit2x(30) },
  title: { ...font.baseB32, ...line2x(22), color: color.white, textAlign: 'center' },
  largePill: { gap: unit2x(8), height: unit2x(44), paddingLeft: unit2x(6), paddingRight: unit2x(16) },
  window: {
    width: unit2x(32),
    height: unit2x(32),
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: unit2x(16),
    backgroundColor: color.white,
  },
  strip: { flexDirection: 'row', gap: unit2x(8), width: unit2x(88), marginLeft: unit2x(-40) },
});
