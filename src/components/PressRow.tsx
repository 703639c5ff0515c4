/*
 * Draws a full-width button with one line of text style and passes presses straight to its caller.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { bg, c, font, unit2x } from '@/theme';

/** A plain button that sets a widget going. */
export const PressRow = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={[styles.button, bg.gray_50]}>
    <Text style={[font.baseM28, c.black3]}>{text}</Text>
  </Pressable>
);

/**
 * The bottom margin keeps stacked rows apart, so a parent needs no gap.
 */
const styles = StyleSheet.create({
  button: {
    height: unit2x(44),
    marginBottom: unit2x(8),
    borderRadius: unit2x(12),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
