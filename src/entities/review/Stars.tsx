import { Image, StyleSheet, View } from 'react-native';
import { RATING } from '@/store/constants/cosmetics';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';

/** The star at a place from 1 to 5, for an average with one decimal: any fraction is half a star. */
function starOf(place: number, average: number) {
  if (place <= average) return images.ic_28_star_yellow;
  return place === Math.ceil(average) ? images.ic_28_star_half : images.ic_28_star_gray;
}

export const Stars = ({ average, size }: { average: number; size: number }) => (
  <View role="img" aria-label={t('review/stars', average)} style={styles.stars}>
    {RATING.map((place) => (
      <Image
        key={place}
        source={starOf(place, average)}
        style={{ width: unit2x(size), height: unit2x(size) }}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ stars: { flexDirection: 'row', gap: unit2x(2) } });
