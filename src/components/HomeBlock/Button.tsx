/*
 * Draws a small pressable button, filled or outlined, with square or round corners. The caller's
 * styles come last and win over the built-in ones, and a round corner is worked out from the
 * height found in them.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { color, font, unit2x } from '@/theme';

interface ButtonProps {
  onPress?: () => void;
  /**
   * For a round button, give the height here as a number, since the corners are taken from it.
   */
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  round?: boolean;
  fill?: boolean;
  bold?: boolean;
  /**
   * A plain string is wrapped in a styled Text. Anything else is drawn as it is, so bold and
   * textStyle do not reach it.
   */
  children?: ReactNode;
}

const HEIGHT = unit2x(28);

/** A round button's corners follow the height that its style sets last. */
function cornerOf(style: StyleProp<ViewStyle>) {
  // Flattening merges nested styles, so the last height wins. A height of 46 gives corners of 23;
  // a missing or percentage height falls back to half of HEIGHT.
  const { height } = StyleSheet.flatten(style) ?? {};
  return (typeof height === 'number' ? height : HEIGHT) / 2;
}

/** The small button on the cards of the home and of the matchings. */
export const Button = ({ onPress, containerStyle, textStyle, round, fill, bold, children }: ButtonProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={[
      styles.button,
      fill ? styles.filled : styles.outlined,
      round && { borderRadius: cornerOf(containerStyle) },
      containerStyle,
    ]}
  >
    {typeof children === 'string' ? (
      <Text style={[bold ? font.baseB26 : font.baseR26, fill ? styles.light : styles.dark, textStyle]}>
        {children}
      </Text>
    ) : (
      children
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: HEIGHT,
    paddingHorizontal: unit2x(8.5),
    borderRadius: unit2x(4),
  },
  outlined: { borderWidth: 1, borderColor: color.gray_100, backgroundColor: color.white },
  filled: { backgroundColor: color.black3 },
  dark: { color: color.black3 },
  light: { color: color.white },
});
