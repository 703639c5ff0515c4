import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { bg, color, font, getBottomSpaceForIPhoneX, unit2x } from '@/theme';

interface ConfirmButtonProps {
  text: string;
  /** Only changes the look: a press on a form that isn't ready says what is missing. */
  ready: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const ConfirmButton = ({ text, ready, onPress, style }: ConfirmButtonProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [
      styles.button,
      ready ? bg.primary_pink : bg.gray_150,
      pressed && styles.pressed,
      style,
    ]}
  >
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

/** The same as the last thing on a page. */
export const BottomButton = (button: ConfirmButtonProps) => (
  <View style={styles.bottom}>
    <ConfirmButton {...button} />
  </View>
);

const styles = StyleSheet.create({
  button: {
    height: unit2x(48),
    borderRadius: unit2x(5),
    alignItems: 'center',
    justifyContent: 'center',
  },
  bottom: { paddingHorizontal: unit2x(18), paddingBottom: unit2x(18) + getBottomSpaceForIPhoneX() },
  pressed: { opacity: 0.85 },
  text: { ...font.baseB30, color: color.white },
});
