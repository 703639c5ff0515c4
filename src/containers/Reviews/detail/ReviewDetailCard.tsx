/*
 * Lays out a whole review in one scrolling column: a link to the cosmetic, the media, then the
 * writer, rating, text and tags. The data arrives ready from the parent, and this card decides
 * which parts have something to show. Presses on the cosmetic and on the media pass through one
 * shared debounce before they open anything.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { isStaging } from '@/config/environment';
import { CosmeticsHorizontal } from '@/entities/cosmetic/CosmeticsHorizontal';
import { getGoodsRepImage } from '@/entities/cosmetic/goods';
import { toCosmeticId } from '@/entities/cosmetic/identity';
import { toOptionSwatch } from '@/entities/cosmetic/record';
import { openReviewMedia } from '@/entities/review/media/MediaTile';
import type { ReviewedGoods } from '@/entities/review/menu/modifyOptions';
import {
  ReviewRatingLine,
  ReviewTags,
  ReviewText,
  ReviewWriter,
  TrendReviewText,
} from '@/entities/review/parts';
import { mergeReviewUploadFiles, reviewDate, TREND_REVIEW_TYPE, type Review } from '@/entities/review/record';
import { gotoCosmeticsDetail } from '@/shared/links/helpers';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { debounceLongTime } from '@/store/utils/debounce';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { ReviewDetailMediaList } from './ReviewDetailMediaList';

interface ReviewDetailCardProps {
  /**
   * Besides the text, it supplies chasu, the option number used both for the link and for the
   * swatch.
   */
  userReview: Review;
  /** Empty where the cosmetic is not known. */
  option: ReviewedGoods;
  /**
   * Together with goodsNo and the review's chasu this makes the id of the cosmetic page. Without
   * chasu, it also finds the product picture.
   */
  shopId: number;
  goodsNo: number;
  /**
   * The three lists are already separated by kind. Images and videos are merged again below for
   * display and for opening.
   */
  reviewImages: string[];
  reviewVideo: string[];
  /**
   * Shown in place of the images on staging only. Opening a tile uses the full images there too.
   */
  reviewThumbnails: string[];
}

/** The whole of one review, on a dark page. */
export function ReviewDetailCard({
  userReview: review,
  option,
  shopId,
  goodsNo,
  ...files
}: ReviewDetailCardProps) {
  const navigation = useNavigation();
  // The action is passed in as an argument, so a single debounced function serves the cosmetic
  // link and the media tiles. A quick second press is held back even when it lands on the other
  // target, which keeps two screens from opening on top of each other.
  const once = useDebouncedPress((action: () => void) => action(), debounceLongTime());
  // Taken from the review, and written over the option's own value when the swatch is built. The
  // swatch is left out when the option has no colour name.
  const { chasu } = review;
  // Decides whether the media row shows, and is the list that opens. A tile reports its index,
  // which is looked up here: the third tile has index 2 and opens photoList[2]. On staging the
  // tiles come from another merged list, so both must keep the same order, or a press would open a
  // different picture.
  const photoList = mergeReviewUploadFiles(files.reviewImages, files.reviewVideo);

  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
      {Object.keys(option).length > 0 && (
        <Pressable
          role="link"
          style={styles.cosmetic}
          onPress={() =>
            once(() => gotoCosmeticsDetail(toCosmeticId({ shopId, goodsNo, chasu }), navigation))
          }
        >
          <CosmeticsHorizontal
            theme="dark"
            cosmetics={{
              thumbnail: { uri: getGoodsRepImage(shopId, goodsNo, option.goodsChasuImg) },
              name: option.goodsNm ?? '',
              brandName: option.brand ?? '',
              option: option.colorNm ? toOptionSwatch(shopId, goodsNo, { ...option, chasu }) : null,
            }}
            rightComponent={<Image source={images.icon_next_white_24} style={styles.arrow} />}
          />
        </Pressable>
      )}
      {photoList.length > 0 && (
        <ReviewDetailMediaList
          mediaList={
            isStaging() ? mergeReviewUploadFiles(files.reviewThumbnails, files.reviewVideo) : photoList
          }
          onClickReviewMedia={(_type, _name, index) =>
            once(() => openReviewMedia(photoList, photoList[index]))
          }
        />
      )}
      <View style={styles.body}>
        <ReviewWriter review={review} isDark>
          <ReviewRatingLine review={review}>
            <Text style={styles.date}>{reviewDate(review.updateAt)}</Text>
          </ReviewRatingLine>
        </ReviewWriter>
        <ReviewText text={review.text} comment={review.comment} isDark />
        {review.reviewer === TREND_REVIEW_TYPE && <TrendReviewText />}
        {!!review.hashtags?.length && <ReviewTags hashTags={review.hashtags} />}
      </View>
    </ScrollView>
  );
}

/**
 * The cosmetic row and the body carry their own side padding, while the media list between them is
 * placed without any, so its margins are its own affair.
 */
const styles = StyleSheet.create({
  cosmetic: {
    paddingVertical: unit2x(10),
    paddingHorizontal: unit2x(15),
    borderBottomWidth: 1,
    borderBottomColor: color.gray_900,
  },
  arrow: { width: unit2x(24), height: unit2x(24) },
  body: { paddingTop: unit2x(16), paddingBottom: unit2x(30), paddingHorizontal: unit2x(15), gap: unit2x(10) },
  date: { ...font.numberR24, color: color.gray1 },
});
