/*
 * Draws the round button that takes a list back to its top, and holds the offset from which lists
 * show it. The button doesn't scroll by itself: a press hands offset 0 to `onScrollToTop`.
 */
import { Image, Pressable, StyleSheet } from 'react-native';
import { t } from '@/store/texts';
import { color, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** Lists that have scrolled further than this show their top button. */
export const SCROLL_OFFSET = unit2x(720);

interface TopButtonProps {
  onScrollToTop: (offset: number) => void;
  /** False leaves the place to the caller. */
  withMargin?: boolean;
}

/**
 * With its margin the button is pinned to the bottom right of its parent and takes no room in the
 * layout.
 */
export const TopButton = ({ onScrollToTop, withMargin = true }: TopButtonProps) => (
  <Pressable
    role="button"
    aria-label={t('scroll/top')}
    hitSlop={getHitslop(10, 10, 10, 10)}
    onPress={() => onScrollToTop(0)}
    style={[styles.button, withMargin && styles.corner]}
  >
    <Image source={images.icon_goods_top_btn} style={styles.icon} />
  </Pressable>
);

/**
 * Android draws the shadow from `elevation`, iOS from the shadow values.
 */
const styles = StyleSheet.create({
  button: {
    width: unit2x(40),
    height: unit2x(40),
    borderRadius: unit2x(20),
    backgroundColor: color.white,
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 3 },
    shadowOpacity: 0.29,
    shadowRadius: 4.65,
    elevation: 9,
  },
  corner: { position: 'absolute', right: unit2x(8), bottom: unit2x(7.5) },
  icon: { width: unit2x(40), height: unit2x(40) },
});
