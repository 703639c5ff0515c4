/*
 * Draws a pressable card with a message that fades in and out and stays mounted while hidden, so
 * its height never jumps.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import Animated from 'react-native-reanimated';
import { CachedImage } from '@/components/Pictures';
import { Icon } from '@/components/Pictures/Icon';
import { color, font, line2x, unit2x } from '@/theme';

/**
 * Exported with the margin below so that a sheet can shift its handle by exactly the room the card
 * takes.
 */
export const SuggestPopupBannerHeight = unit2x(70);
export const SuggestPopupBannerMarginBottom = unit2x(20);

interface SuggestPopupBannerProps {
  suggestImage?: string;
  message: string;
  isShown: boolean;
  onShownPress: () => void;
  /** Without it, presses go through the hidden card. */
  onHiddenPress?: () => void;
}

/**
 * The style changes opacity alone; this transition turns the jump between 0 and 1 into a
 * half-second fade.
 */
const fade = { transitionProperty: 'opacity', transitionDuration: 500, transitionDelay: 50 } as const;

/**
 * Hidden, the card is out of reach of screen readers and the keyboard. Its touches depend on
 * `onHiddenPress`: given, the invisible card still takes presses and calls it; left out, `inert`
 * lets them through to whatever lies beneath.
 */
export const SuggestPopupBanner = ({
  suggestImage,
  message,
  isShown,
  onShownPress,
  onHiddenPress,
}: SuggestPopupBannerProps) => (
  <Animated.View
    aria-hidden={!isShown}
    style={[fade, { opacity: Number(isShown) }, !isShown && !onHiddenPress && styles.inert]}
  >
    <Pressable
      role="button"
      tabIndex={isShown ? 0 : -1}
      onPress={isShown ? onShownPress : onHiddenPress}
      style={styles.card}
    >
      {suggestImage && <CachedImage source={{ uri: suggestImage }} style={styles.picture} />}
      <Text style={styles.message}>{message}</Text>
      <Icon name="ic_8_next_right" size={8} />
    </Pressable>
  </Animated.View>
);

const styles = StyleSheet.create({
  inert: { pointerEvents: 'none' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(10),
    height: SuggestPopupBannerHeight,
    marginHorizontal: unit2x(15),
    marginBottom: SuggestPopupBannerMarginBottom,
    paddingLeft: unit2x(10),
    paddingRight: unit2x(18),
    borderRadius: unit2x(10),
    backgroundColor: color.white,
    boxShadow: '0 3px 14px rgba(0,0,0,0.18)',
  },
  picture: { width: unit2x(50), height: unit2x(50), borderRadius: unit2x(5) },
  message: { ...font.baseR30, ...line2x(21), flex: 1, color: color.gray_850 },
});
