import { Image, StyleSheet, Text, View } from 'react-native';
import { RATING } from '@/store/constants/cosmetics';
import { t } from '@/store/texts';
import { bg, c, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { ReviewMeta } from './record';

/** The star at a place from 1 to 5, for an average with one decimal: any fraction is half a star. */
export function starOf(place: number, average: number) {
  if (place <= average) return images.ic_28_star_yellow;
  return place === Math.ceil(average) ? images.ic_28_star_half : images.ic_28_star_gray;
}

export const canShowReviewStatistics = (reviewMeta: ReviewMeta | null | undefined) =>
  Boolean(reviewMeta?.stats);

export function ReviewHeader({
  pointAverage,
  isWhiteTheme,
}: {
  pointAverage: number;
  isWhiteTheme?: boolean;
}) {
  const average = pointAverage.toFixed(1);
  return (
    <View role="img" aria-label={t('review/stars', average)} style={styles.header}>
      <Text style={[font.numberB48, isWhiteTheme ? c.gray_800 : c.white]}>{average}</Text>
      <View style={styles.stars}>
        {RATING.map((place) => (
          <Image key={place} source={starOf(place, Number(average))} style={styles.star} />
        ))}
      </View>
    </View>
  );
}

export const ReviewStatistics = ({
  reviewMeta,
  isWhiteTheme = false,
}: {
  reviewMeta?: ReviewMeta | null;
  isWhiteTheme?: boolean;
}) =>
  reviewMeta?.stats ? (
    <View style={[styles.block, isWhiteTheme && bg.gray_10]}>
      <ReviewHeader pointAverage={reviewMeta.stats.pointAverage} isWhiteTheme={isWhiteTheme} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  block: {
    height: unit2x(60),
    paddingHorizontal: unit2x(30),
    borderRadius: unit2x(5),
    alignItems: 'center',
    justifyContent: 'center',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: unit2x(10) },
  stars: { flexDirection: 'row', gap: unit2x(2) },
  star: { width: unit2x(20), height: unit2x(20) },
});
