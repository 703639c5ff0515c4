import { Image, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';

export const EmptyComments = ({ isCenter = false }: { isCenter?: boolean }) => (
  <View style={[styles.block, isCenter && styles.centred]}>
    <Image source={images.icon_smile_comment} style={styles.smile} />
    <Text style={styles.text}>{t('emptyComments')}</Text>
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingVertical: unit2x(32), gap: unit2x(10) },
  centred: { flex: 1, justifyContent: 'center', marginBottom: unit2x(60) },
  smile: { width: unit2x(60), height: unit2x(60) },
  text: { ...font.baseR28, ...line2x(20), color: color.gray_400, textAlign: 'center' },
});
