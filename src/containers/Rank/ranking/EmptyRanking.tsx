/*
 * Draws a picture above a centred text for a ranking that has nothing to show. It takes no props
 * and keeps no state, so whoever renders it decides when a ranking counts as empty.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';

export const EmptyRanking = () => (
  <View style={styles.empty}>
    <Image source={images.icon_graphic_sorry} style={styles.picture} />
    <Text style={styles.text}>{t('rank/empty')}</Text>
  </View>
);

const styles = StyleSheet.create({
  empty: {
    alignItems: 'center',
    rowGap: unit2x(16),
    paddingTop: unit2x(60),
    paddingBottom: unit2x(40),
  },
  picture: { width: unit2x(80), height: unit2x(80) },
  text: { ...font.baseR28, lineHeight: unit2x(20), textAlign: 'center', color: color.gray_400 },
});
