import { Pressable, StyleSheet, Text } from 'react-native';
import { bg, c, font, unit2x } from '@/theme';

interface WideButtonProps {
  text: string;
  /** Only changes the look: a press on a form that isn't ready says what is missing. */
  ready: boolean;
  onPress: () => void;
}

export const WideButton = ({ text, ready, onPress }: WideButtonProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.button, ready ? bg.primary_pink : bg.gray_150, pressed && styles.pressed]}
  >
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    height: unit2x(48),
    borderRadius: unit2x(5),
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.85 },
  text: { ...font.baseB30, ...c.white },
});
