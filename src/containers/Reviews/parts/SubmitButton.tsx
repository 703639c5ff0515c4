import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { useKeyboardHandler } from '@/components/Layout';
import { isAndroid } from '@/store/utils/platform';
import { bottomSpace, color, font, unit2x } from '@/theme';

interface SubmitButtonProps {
  title: string;
  /** Looks as if it were off, but takes the press, so that the screen can say what is missing. */
  isDimmed?: boolean;
  style?: StyleProp<ViewStyle>;
  onClick: () => void;
}

/** The bar at the bottom of a form. On Android it makes room for the keyboard. */
export function SubmitButton({ title, isDimmed, style, onClick }: SubmitButtonProps) {
  const isKeyboardUp = useKeyboardHandler();
  if (isKeyboardUp && isAndroid()) return null;
  return (
    <View style={styles.bar}>
      <Pressable role="button" onPress={onClick} style={[styles.button, isDimmed && styles.dimmed, style]}>
        <Text style={styles.title}>{title}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'flex-end',
    paddingHorizontal: unit2x(15),
    paddingTop: unit2x(12),
    paddingBottom: unit2x(12) + bottomSpace,
    borderTopWidth: 1,
    borderTopColor: color.gray_50,
    backgroundColor: color.white,
    boxShadow: '0 -2px 6px rgba(0, 0, 0, 0.04)',
  },
  button: {
    width: unit2x(80),
    height: unit2x(44),
    borderRadius: unit2x(5),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.gray_800,
  },
  dimmed: { backgroundColor: '#dddddd' },
  title: { ...font.baseB28, color: color.white },
});
