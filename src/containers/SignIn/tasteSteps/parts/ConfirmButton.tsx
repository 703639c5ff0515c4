/*
 * Draws the wide button that confirms a step; what a press does is up to the caller.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { isAndroid } from '@/store/utils/platform';
import { color, font, unit2x } from '@/theme';

interface ConfirmButtonProps {
  buttonText: string;
  onClick: () => void;
  /** Only changes the look. */
  isValid?: boolean;
}

/**
 * A button with isValid false turns grey but still calls onClick, so a caller that wants to refuse
 * the press has to check for itself. Left out, isValid counts as true.
 */
export const ConfirmButton = ({ buttonText, onClick, isValid = true }: ConfirmButtonProps) => (
  <Pressable role="button" onPress={onClick} style={[styles.button, !isValid && styles.invalid]}>
    <Text style={styles.text}>{buttonText}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    width: unit2x(324),
    height: unit2x(48),
    marginBottom: unit2x(isAndroid() ? 12 : 24),
    borderRadius: unit2x(5),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#f917f9',
  },
  invalid: { backgroundColor: '#ccc' },
  text: { ...font.baseB28, color: color.white },
});
