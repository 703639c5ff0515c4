/*
 * Draws a coloured box with a text in it, which answers to presses only when it is given a
 * handler.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';

interface BoxButtonProps {
  text: string;
  imageUri?: string;
  backgroundColor?: string;
  /** Without one it is a badge. */
  onPress?: () => void;
}

/** The button of quests and prizes, in the colours of the season. */
export function BoxButton({ text, imageUri, backgroundColor, onPress }: BoxButtonProps) {
  // The picture comes before the text, so that the text lies on top of it. It fills the whole box,
  // whose hidden overflow cuts it to the rounded corners. A blank `imageUri` counts as none.
  const box = (
    <View style={[styles.box, backgroundColor ? { backgroundColor } : null]}>
      {imageUri ? <CachedImage source={{ uri: imageUri }} style={StyleSheet.absoluteFill} /> : null}
      <Text style={styles.text}>{t(text)}</Text>
    </View>
  );
  return onPress ? (
    <Pressable role="button" onPress={onPress}>
      {box}
    </Pressable>
  ) : (
    box
  );
}

const styles = StyleSheet.create({
  box: {
    width: unit2x(220),
    height: unit2x(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit2x(5),
    overflow: 'hidden',
  },
  text: { ...font.baseB32, color: color.white },
});
