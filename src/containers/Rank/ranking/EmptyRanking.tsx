import { Image, StyleSheet, Text, View } from 'react-native';
import { CommonError } from '@/components/Loading';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** Stands where a ranking has nothing to show: it is empty, or it could not be read and can be asked for again. */
export const EmptyRanking = ({ onRetry }: { onRetry?: () => void }) => (
  <View style={styles.place}>
    {onRetry ? (
      <CommonError error="badRequest" onRetry={onRetry} />
    ) : (
      <View style={styles.empty}>
        <Image source={images.icon_graphic_sorry} style={styles.picture} />
        <Text style={styles.text}>{t('rank/empty')}</Text>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  place: { paddingTop: unit2x(60), paddingBottom: unit2x(40) },
  empty: { alignItems: 'center', rowGap: unit2x(16) },
  picture: { width: unit2x(80), height: unit2x(80) },
  text: { ...font.baseR28, lineHeight: unit2x(20), textAlign: 'center', color: color.gray_400 },
});
