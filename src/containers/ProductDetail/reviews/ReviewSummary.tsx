/*
 * Shows the reviews of a product in brief: a line with stars and totals above a sideways strip of
 * small cards. The pieces build on one another, from the single star through Rating and RatingLine
 * up to ReviewSummary. Rating also serves the full review card, so a change to it shows in both
 * places. The ReviewCard in here is a compact one of its own, not the full card.
 */
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { attachCountUnit } from '@/entities/product/formats';
import { SeeAllButton } from '@/entities/product/SectionHeader';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { TabReview } from '../page/reviewTab';
import { MediaThumbnail } from './MediaThumbnail';

/**
 * Both numbers cover all reviews of the product, not just those handed over for the strip.
 */
type Totals = { averagePoint: number; totalCount: number };

const Star = ({ isOn }: { isOn: boolean }) => (
  <Image source={isOn ? images.ic_28_star_yellow : images.ic_28_star_gray} style={styles.star} />
);

/**
 * One lit star stands beside the number, whatever the rating is. The number keeps one decimal, so
 * 4 is shown as 4.0.
 */
export const Rating = ({ rating }: { rating: number }) => (
  <View style={layout.flexRow}>
    <Star isOn />
    <Text style={styles.point}>{rating.toFixed(1)}</Text>
  </View>
);

/**
 * The average is rounded up for the stars: 3.2 lights four of them while the text says 3.2, and 0
 * lights none.
 */
export const RatingLine = ({
  averagePoint,
  totalCount,
  showsAverage,
}: Totals & { showsAverage: boolean }) => (
  <View style={layout.flexRow}>
    {[1, 2, 3, 4, 5].map((star) => (
      <Star key={star} isOn={star <= Math.ceil(averagePoint)} />
    ))}
    {showsAverage && <Text style={styles.point}>{averagePoint.toFixed(1)}</Text>}
    <Text style={styles.count}>{attachCountUnit(toCommaNumber(totalCount))}</Text>
  </View>
);

/**
 * Takes just the first of the review's images. Without one the thumbnail is left out, and the
 * rating and text use the full width.
 */
const ReviewCard = ({
  review: {
    images: [medium],
    rating,
    text,
  },
  onClick,
}: {
  review: TabReview;
  /**
   * Gets no word of which review was pressed.
   */
  onClick: () => void;
}) => (
  <Pressable role="button" onPress={onClick} style={styles.card}>
    {medium && <MediaThumbnail item={medium} width={unit2x(70)} height={unit2x(70)} />}
    <View style={layout.flex}>
      <Rating rating={rating} />
      <Text numberOfLines={3} style={styles.text}>
        {text}
      </Text>
    </View>
  </Pressable>
);

/**
 * The average and the button depend on the reviews handed over, not on the total. With an empty
 * list the stars and the count remain, and the strip is empty. The cards and the button share one
 * callback, so both lead to the same place.
 */
export const ReviewSummary = ({
  averagePoint,
  totalCount,
  reviews,
  onClick,
}: Totals & { reviews: TabReview[]; onClick: () => void }) => (
  <View style={styles.block}>
    <View style={styles.head}>
      <RatingLine averagePoint={averagePoint} totalCount={totalCount} showsAverage={reviews.length > 0} />
      {reviews.length > 0 && <SeeAllButton label={t('seeMore')} onClick={onClick} />}
    </View>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {reviews.map((review) => (
        <ReviewCard key={review.reviewId} review={review} onClick={onClick} />
      ))}
    </ScrollView>
  </View>
);

/**
 * The cards have a fixed height of 90, of which the padding of 10 on each side leaves 70, just the
 * size of the thumbnail. Changing one of these means changing the others.
 */
const styles = StyleSheet.create({
  block: { paddingVertical: unit2x(20), rowGap: unit2x(12) },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: unit2x(15),
  },
  star: { width: unit2x(14), height: unit2x(14) },
  point: { ...font.baseB26, marginLeft: unit2x(4), lineHeight: unit2x(18), color: color.defaultFontColor },
  count: { ...font.baseR26, marginLeft: unit2x(6), lineHeight: unit2x(18), color: color.gray_400 },
  strip: { paddingHorizontal: unit2x(15), columnGap: unit2x(8) },
  card: {
    flexDirection: 'row',
    columnGap: unit2x(10),
    width: unit2x(276),
    height: unit2x(90),
    padding: unit2x(10),
    borderRadius: unit2x(8),
    backgroundColor: color.gray_10,
  },
  text: { ...font.baseR24, lineHeight: unit2x(17), color: color.gray_800 },
});
