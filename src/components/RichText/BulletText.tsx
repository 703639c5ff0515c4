/*
 * Sets a dot and a text side by side, reading the flattened text style to work out the dot's size,
 * height and colour.
 */
import { StyleSheet, Text, View, type StyleProp, type TextProps, type TextStyle } from 'react-native';
import { unit2x } from '@/theme';

interface BulletTextProps extends TextProps {
  bulletStyle?: StyleProp<TextStyle>;
  bulletSize?: number;
}

/** A text behind a dot, whose size and place follow from the text's own. */
export function BulletText({ bulletStyle, bulletSize, style, ...props }: BulletTextProps) {
  const { fontSize = unit2x(14), lineHeight = fontSize * 1.2, color } = StyleSheet.flatten([style]) ?? {};
  // For a font size of 10 without a line height, the line is 12, the dot 2.4 and its top margin 4,
  // which puts the dot's centre at 5.2, near the middle of the first line.
  const size = bulletSize ?? lineHeight / 5;
  const bullet = {
    width: size,
    height: size,
    borderRadius: size / 2,
    marginTop: lineHeight / 3,
    backgroundColor: StyleSheet.flatten([bulletStyle])?.color ?? color,
  };
  return (
    <View style={styles.row}>
      <View style={[styles.bullet, bullet, bulletStyle]} />
      <Text {...props} style={[styles.text, style, { fontSize }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row' },
  bullet: { marginRight: unit2x(4) },
  text: { flex: 1 },
});
