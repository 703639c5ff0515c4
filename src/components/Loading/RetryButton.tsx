/*
 * A pill-shaped button that asks for another try, dark on light pages and white on dark ones.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { t } from '@/store/texts';
import { bg, c, font, unit2x } from '@/theme';

interface RetryButtonProps {
  onPress: () => void;
  /** On a dark page. */
  isDark?: boolean;
}

/**
 * The wrapper keeps the press event from reaching a handler that takes no arguments.
 */
export const RetryButton = ({ onPress, isDark }: RetryButtonProps) => (
  <Pressable role="button" onPress={() => onPress()} style={[styles.pill, isDark ? bg.white : bg.gray_800]}>
    <Text style={[font.baseB28, isDark ? c.gray_800 : c.white]}>{t('error/retry')}</Text>
  </Pressable>
);

/**
 * The radius is half the height, which rounds the ends fully.
 */
const styles = StyleSheet.create({
  pill: {
    height: unit2x(44),
    paddingHorizontal: unit2x(24),
    borderRadius: unit2x(22),
    justifyContent: 'center',
  },
});
