/*
 * Shows the average rating of a product's reviews as a number beside a row of stars.
 * `ReviewStatistics` draws nothing without `stats`; `canShowReviewStatistics` tests that same
 * condition, for callers that must know beforehand.
 */
import { StyleSheet, Text, View } from 'react-native';
import { bg, c, font, unit2x } from '@/theme';
import type { ReviewMeta } from './record';
import { Stars } from './Stars';

export const canShowReviewStatistics = (reviewMeta: ReviewMeta | null | undefined) =>
  Boolean(reviewMeta?.stats);

export function ReviewHeader({
  pointAverage,
  isWhiteTheme,
}: {
  pointAverage: number;
  isWhiteTheme?: boolean;
}) {
  // The stars are drawn from the rounded number so that both agree. An average of 3.96 reads 4.0
  // and gets four full stars, where the raw value would give three and a half.
  const average = pointAverage.toFixed(1);
  return (
    <View style={styles.header}>
      <Text style={[font.numberB48, isWhiteTheme ? c.gray_800 : c.white]}>{average}</Text>
      <Stars average={Number(average)} size={20} />
    </View>
  );
}

export const ReviewStatistics = ({
  reviewMeta,
  isWhiteTheme = false,
}: {
  reviewMeta?: ReviewMeta | null;
  /**
   * When off, the number is white and the block has no background of its own, so it belongs on a
   * dark ground.
   */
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
});
