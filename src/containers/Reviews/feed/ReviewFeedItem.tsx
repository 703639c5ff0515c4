/*
 * Draws one cell of the review feed: a picture with the product's image in its corner, then the
 * rating, an optional order label and two lines of text. The fields come straight from toCells in
 * useReviewFeed, which has already chosen the picture. A tap opens the review by its shop, goods
 * and review numbers.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { MediaPicture, PlayCover } from '@/entities/review/media/MediaTile';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { makeGoodsDefaultRepImage, makeReviewImageUrl, makeReviewVideoThumbnail } from '@/store/urls/media';
import { c, color, font, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { ReviewFeedCell } from './useReviewFeed';

export function ReviewFeedItem({
  reviewId,
  shopId,
  goodsNo,
  rating,
  reviewText,
  imageUrl,
  videoThumbnailUrl,
  isOrderReview,
}: ReviewFeedCell) {
  // A push puts a further screen on the stack each time, so the press goes through
  // useDebouncedPress to keep a quick double tap from opening the review twice.
  const open = useDebouncedPress(() =>
    navigation.push('RozozaReviewDetail', { shopId, goodsNo, id: reviewId }),
  );
  // A picture wins over a video. For a review with a video and a thumbnail, imageUrl is the
  // thumbnail, so it shows as a plain picture without the play cover. With a video alone imageUrl
  // is empty, and the still is made from the video's own URL.
  const video = imageUrl ? undefined : videoThumbnailUrl;
  return (
    <Pressable role="link" onPress={() => open()} style={styles.cell}>
      <View style={styles.picture}>
        <MediaPicture uri={video ? makeReviewVideoThumbnail(video) : makeReviewImageUrl(imageUrl ?? '')} />
        {video && <PlayCover size={30} veil="transparent" />}
        <CachedImage source={{ uri: makeGoodsDefaultRepImage(shopId, goodsNo) }} style={styles.product} />
      </View>
      <View style={styles.words}>
        <View style={styles.rating}>
          <Image source={images.ic_28_star_yellow} style={styles.star} />
          <Text style={[font.numberB26, c.black3]}>{rating.toFixed(1)}</Text>
          {isOrderReview && (
            <>
              <View style={styles.rule} />
              <Text style={[font.baseM24, c.primary_pink]}>{t('orderReview')}</Text>
            </>
          )}
        </View>
        <Text numberOfLines={2} style={styles.text}>
          {reviewText}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * The heights are fixed, so cells stay equal whatever the text: 158 for the picture, then 10 + 18
 * + 4 + 36 + 10 for the words, 236 units in all. The text's 36 is two lines of 18, kept even when
 * one line would do.
 */
const styles = StyleSheet.create({
  cell: {
    marginBottom: unit2x(14),
    borderRadius: unit2x(10),
    overflow: 'hidden',
    backgroundColor: color.white,
  },
  picture: { height: unit2x(158) },
  product: {
    position: 'absolute',
    left: unit2x(10),
    bottom: unit2x(10),
    width: unit2x(40),
    height: unit2x(40),
    borderRadius: unit2x(3),
  },
  words: { padding: unit2x(10), gap: unit2x(4) },
  rating: { flexDirection: 'row', alignItems: 'center', gap: unit2x(3), height: unit2x(18) },
  star: { width: unit2x(11), height: unit2x(11) },
  rule: { width: 1, height: unit2x(10), marginHorizontal: unit2x(3), backgroundColor: color.gray_150 },
  text: { ...font.baseR26, ...line2x(18), height: unit2x(36), color: color.gray_800 },
});
