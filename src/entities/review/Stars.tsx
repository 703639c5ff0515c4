/*
 * Draws an average as a row of stars, where each place chooses its own picture. To screen readers
 * the row is a single image labelled with the average.
 */
import { Image, StyleSheet, View } from 'react-native';
import { RATING } from '@/store/constants/cosmetics';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';

interface ReviewRatingPointProps {
  /** The star's place, from 1 to 5. */
  point: number;
  /** With one decimal: any fraction is half a star. */
  pointAverage: number;
  /**
   * Scaled by `unit2x` when drawn, so it is passed in unscaled.
   */
  size: number;
}

function ReviewRatingPoint({ point, pointAverage, size }: ReviewRatingPointProps) {
  // For 3.2 the ceiling is 4: stars 1 to 3 are full, the fourth is half and the fifth grey. For a
  // whole 4 the fourth also equals the ceiling, but the test for a full star below comes first.
  // For 0 no place matches and all stay grey.
  const unfilled = point === Math.ceil(pointAverage) ? images.ic_28_star_half : images.ic_28_star_gray;
  return (
    <Image
      source={point <= pointAverage ? images.ic_28_star_yellow : unfilled}
      style={{ width: unit2x(size), height: unit2x(size) }}
    />
  );
}

export const Stars = ({ average, size }: { average: number; size: number }) => (
  <View role="img" aria-label={t('review/stars', average)} style={styles.stars}>
    {RATING.map((point) => (
      <ReviewRatingPoint key={point} point={point} pointAverage={average} size={size} />
    ))}
  </View>
);

const styles = StyleSheet.create({ stars: { flexDirection: 'row', gap: unit2x(2) } });
