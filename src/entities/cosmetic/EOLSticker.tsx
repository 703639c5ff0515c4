import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';

const labels: Record<string, string | undefined> = { D: 'EOL', R: 'renewal', N: 'newProduct' };

/** In the corner of a cosmetic's picture: discontinued, renewed or new. */
export function EOLSticker({
  endYn,
  customStyle,
}: {
  endYn?: string | null;
  customStyle?: StyleProp<ViewStyle>;
}) {
  const label = labels[endYn ?? ''];
  if (!label) return null;
  return (
    <View style={[styles.sticker, customStyle]}>
      <Text style={styles.text}>{t(label)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  sticker: {
    position: 'absolute',
    top: unit2x(4),
    left: unit2x(4),
    paddingHorizontal: unit2x(4),
    paddingVertical: unit2x(1),
    borderRadius: unit2x(3),
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  text: { ...font.baseR20, color: color.white },
});
