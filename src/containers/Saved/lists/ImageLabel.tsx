/*
 * Draws a centred column of texts with an optional button beneath; what is shown and what can be
 * pressed follows from the props alone.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { color, font, layout, line2x, unit2x } from '@/theme';

interface ImageLabelProps {
  /**
   * An empty string counts as no title, so no bare Text is left in the column.
   */
  title?: string;
  desc: string;
  buttonText?: string;
  /**
   * The button needs this and a buttonText that isn't empty; with one of them missing it isn't
   * drawn.
   */
  onButtonPress?: () => void;
  /**
   * Makes title and description both pressable, and gives them the button role only then.
   */
  onTextPress?: () => void;
}

/** Says that a list is empty, and where to find something for it. */
export const ImageLabel = ({ title, desc, buttonText, onButtonPress, onTextPress }: ImageLabelProps) => (
  <View style={styles.column}>
    {!!title && (
      <Text role={onTextPress && 'button'} style={styles.title} onPress={onTextPress}>
        {title}
      </Text>
    )}
    <Text role={onTextPress && 'button'} style={styles.desc} onPress={onTextPress}>
      {desc}
    </Text>
    {!!buttonText && onButtonPress && (
      <Pressable role="button" hitSlop={unit2x(10)} onPress={onButtonPress} style={styles.button}>
        <Text style={styles.label}>{buttonText}</Text>
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { ...layout.center, flex: 1, alignSelf: 'center', width: unit2x(330) },
  title: { ...font.baseB32, ...line2x(22), textAlign: 'center', color: color.gray_800 },
  desc: { ...font.baseR28, ...line2x(22), textAlign: 'center', color: color.gray_400 },
  button: {
    ...layout.center,
    height: unit2x(40),
    marginTop: unit2x(20),
    paddingHorizontal: unit2x(22),
    borderRadius: unit2x(20),
    backgroundColor: color.gray_800,
  },
  label: { ...font.baseB28, color: color.white },
});
