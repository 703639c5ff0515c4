/*
 * Draws a centred text with an optional button below it, in a light or a dark style. It keeps no
 * state: the caller decides when it is shown and what a press does.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { c, color, font, line2x, unit2x } from '@/theme';

interface NoticeProps {
  text: string;
  /**
   * Only undefined leaves the button out; an empty string would still draw one, without words.
   */
  button?: string;
  /**
   * May be missing even when `button` is given; the press then does nothing.
   */
  onPress?: () => void;
  /**
   * The dark styles come last in each style array, so they override the light padding and
   * background.
   */
  isDark?: boolean;
}

/** A word in place of rows, and what can be done about it. */
export const Notice = ({ text, button, onPress, isDark = false }: NoticeProps) => (
  <View style={[styles.notice, isDark && styles.darkNotice]}>
    <Text style={[styles.text, isDark ? c.gray_c : c.gray_400]}>{text}</Text>
    {button !== undefined && (
      <Pressable
        role="button"
        onPress={() => onPress?.()}
        style={[styles.button, isDark && styles.darkButton]}
      >
        <Text style={[font.baseM28, isDark ? c.white : c.gray_850]}>{button}</Text>
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: unit2x(20), paddingTop: unit2x(120), paddingBottom: unit2x(420) },
  darkNotice: { paddingTop: unit2x(101), paddingBottom: unit2x(40) },
  text: { ...font.baseR28, ...line2x(21), textAlign: 'center' },
  button: {
    width: unit2x(130),
    height: unit2x(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit2x(18),
    backgroundColor: color.gray_50,
  },
  darkButton: { backgroundColor: color.gray_700 },
});
