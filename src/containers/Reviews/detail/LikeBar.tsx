/*
 * The bar under a review that shows its like count and lets the reader like it. The count, the
 * state and the toggle all come from useReviewLike, which starts from the review's own values, and
 * this component only draws them. The callback given to the hook reports a like to the stickers
 * and to analytics.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { stickerAction } from '@/entities/mission/stickers';
import { useReviewLike } from '@/entities/review/likes';
import type { Review } from '@/entities/review/record';
import { t } from '@/store/texts';
import { bottomSpace, c, color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';

export function LikeBar({ review, openedAs }: { review: Review; openedAs: number | string }) {
  // Identifies the product that the review belongs to: shop 12 and goods 345 give 12_345.
  const parent = `${review.shopId}_${review.goodsNo}`;
  // likeMe may be absent, so it is turned into a strict boolean. likeToggle may be missing as
  // well, and the button is then disabled.
  const { likeCount, likeSelect, likeToggle } = useReviewLike(
    review.likes,
    Boolean(review.likeMe),
    'review',
    parent,
    review.id,
    () => {
      // Not awaited, so the log event below is sent without waiting for the sticker action. The
      // event carries openedAs, the id the page was opened with, while the like itself uses
      // review.id.
      void stickerAction('review_like');
      logEvent('click_recommend_usercontents', {
        other_id: review.userId,
        other_name: review.nickname,
        type: 'rozoza_review',
        review_id: openedAs,
      });
    },
    review,
  );
  return (
    <View style={styles.bar}>
      <Text style={[font.baseR28, c.white]}>{t('rozozaReview/description')}</Text>
      <Pressable
        role="checkbox"
        aria-checked={likeSelect}
        aria-label={t('review/like/count', likeCount)}
        hitSlop={unit2x(10)}
        disabled={!likeToggle}
        onPress={likeToggle}
        style={[styles.like, likeSelect && styles.liked]}
      >
        <Image source={images.icon_rozoza_review_like_button_white} style={styles.icon} />
        <Text style={[font.numberR26, c.white]}>{likeCount}</Text>
      </Pressable>
    </View>
  );
}

/**
 * The bar's height and bottom padding both include bottomSpace, so its content stays centred above
 * the screen's lower edge.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: unit2x(64) + bottomSpace,
    paddingBottom: bottomSpace,
    paddingHorizontal: unit2x(15),
    backgroundColor: color.gray_900,
  },
  like: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit2x(4),
    minWidth: unit2x(60),
    height: unit2x(28),
    borderRadius: unit2x(14),
    borderWidth: 1,
    borderColor: color.gray_400,
  },
  liked: { borderColor: color.primary_pink, backgroundColor: color.primary_pink },
  icon: { width: unit2x(16), height: unit2x(16) },
});
