/*
 * Turns one review record into a card. The attached files are sorted first into a strip of small
 * pictures and a matching list of full-size ones; the first video also feeds the conversion state
 * that is handed to every tile. The like state and the chosen option are worked out next, and the
 * drawing then leaves out the parts for which the review has no data. Menu presses go up to the
 * owner of the list, which holds the menu itself.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ReviewEvaluations } from '@/entities/review/cards/ReviewEvaluations';
import { useReviewLike } from '@/entities/review/likes';
import { openReviewMedia } from '@/entities/review/media/MediaTile';
import { largeTile, MediaStrip, ReviewCardMedia } from '@/entities/review/media/strips';
import {
  getReviewUserSkinTypeText,
  LightReviewTags,
  ReviewOptionChip,
  ReviewRatingLine,
  ReviewTags,
  ReviewText,
  ReviewWriter,
  TrendReviewText,
} from '@/entities/review/parts';
import {
  fileNameOf,
  filterReviewUploadFiles,
  mergeReviewUploadFiles,
  reviewDate,
  TREND_REVIEW_TYPE,
  type Review,
  type ReviewMeta,
  type ReviewOptionRow,
} from '@/entities/review/record';
import { Like } from '@/entities/review/ReviewLikes';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { bg, c, color, font, unit2x } from '@/theme';
import { ReviewMenuButton } from './ReviewMenuButton';
import { useVideoConversion } from './useVideoConversion';

interface ReviewCardProps {
  reviewMeta?: ReviewMeta | null;
  userReview: Review;
  shopId: number;
  goodsNo: number;
  /**
   * Null, missing or without the review's `chasu`: the card shows no option chip.
   */
  optionList?: readonly ReviewOptionRow[] | null;
  /**
   * The second value is the conversion state of the first video, which is true for a review
   * without a video.
   */
  onClickMenu: (isModify: boolean, isEndedLoadUploadFile: boolean) => void;
  isDark?: boolean;
  skinTypeCommonCodes?: Parameters<typeof getReviewUserSkinTypeText>[0];
}

/**
 * Sorts a review's files into the lists the card needs, with null lists counted as empty. With 3
 * photos and 2 thumbnails the places can't be matched, so the strip falls back to the 3 photos;
 * with 3 and 3 it uses the thumbnails.
 */
function initReviewUploadFiles({ images: photos, video, thumbnails }: Review) {
  const { uploadImages, uploadVideos, uploadThumbnails } = filterReviewUploadFiles(
    photos ?? [],
    video ?? [],
    thumbnails ?? [],
  );
  // A thumbnail stands for the photo at its place, so the two lists must be alike.
  const small = uploadThumbnails.length === uploadImages.length ? uploadThumbnails : uploadImages;
  // Both lists merge the same videos with picture lists of equal length, so that one index means
  // the same entry in both. Changing how one is merged means changing the other. `video` is
  // undefined when there is none.
  return {
    video: uploadVideos[0],
    photoList: mergeReviewUploadFiles(uploadImages, uploadVideos),
    thumbnailList: mergeReviewUploadFiles(small, uploadVideos),
  };
}

/** A review in the review tab of a cosmetic. */
export function ReviewCard({
  reviewMeta,
  userReview: review,
  shopId,
  goodsNo,
  optionList,
  onClickMenu,
  isDark = false,
  skinTypeCommonCodes = [],
}: ReviewCardProps) {
  const { video, photoList, thumbnailList } = initReviewUploadFiles(review);
  // One state covers the whole card: it follows the first video only, and each tile gets the same
  // values.
  const conversion = useVideoConversion(video);
  const like = useReviewLike(
    review.likes,
    Boolean(review.likeMe),
    'review',
    `${shopId}_${goodsNo}`,
    review.id,
    undefined,
    review,
  );
  // The index comes from the thumbnail strip but is looked up in `photoList`, so the viewer opens
  // the full-size files. This holds only while both lists keep the same order.
  const openMedia = useDebouncedPress((index: number) => openReviewMedia(photoList, photoList[index]));

  const option = optionList?.find(({ chasu }) => chasu === review.chasu);
  const skin = getReviewUserSkinTypeText(skinTypeCommonCodes, review.skinType, t('review/skinConcern'));
  // The dark colour stands last, because a later style wins over the grey inside `styles.aside`.
  const aside = [styles.aside, isDark && c.gray6];

  // Tiles are keyed by file name, so the names within one review must differ. In the dark branch
  // `!!` turns a hashtag count of 0 into false: a bare 0 inside a View is an error in React
  // Native, as text must stand in a Text.
  return (
    <View role="article" style={[styles.card, isDark && bg.gray_850]}>
      <View style={styles.line}>
        <ReviewWriter review={review} isDark={isDark}>
          {skin.showUserSkinType && (
            <Text numberOfLines={1} style={aside}>
              {[skin.userSkinType, skin.skinTypeDescription].filter(Boolean).join(' · ')}
            </Text>
          )}
        </ReviewWriter>
        <ReviewMenuButton review={review} isEndedConvert={conversion.isEndedConvert} onPress={onClickMenu} />
      </View>
      <View style={styles.line}>
        <ReviewRatingLine review={review} />
        <Text style={aside}>{reviewDate(review.updateAt)}</Text>
      </View>
      {option && (
        <ReviewOptionChip
          shopId={shopId}
          goodsNo={goodsNo}
          chasu={option.chasu}
          option={option}
          isDark={isDark}
        />
      )}
      {thumbnailList.length > 0 && (
        <MediaStrip reviewId={review.id}>
          {thumbnailList.map((item, index) => (
            <ReviewCardMedia
              {...conversion}
              key={fileNameOf(item)}
              item={item}
              index={index}
              showOriginalImage={item.type === 'image'}
              imageStyle={largeTile(thumbnailList.length)}
              onClickUploadFile={() => openMedia(index)}
            />
          ))}
        </MediaStrip>
      )}
      <ReviewText owner={review.id} text={review.text} comment={review.comment} isDark={isDark} />
      <ReviewEvaluations scoreName={reviewMeta?.scoreName} scores={review.scores} isDark={isDark} />
      {review.reviewer === TREND_REVIEW_TYPE && <TrendReviewText />}
      {isDark ? (
        !!review.hashtags?.length && <ReviewTags hashTags={review.hashtags} />
      ) : (
        <LightReviewTags hashTags={review.hashtags} />
      )}
      <View style={styles.footer}>
        <Like
          theme={isDark ? 'dark' : 'light'}
          liked={like.likeSelect}
          likeCount={like.likeCount}
          onPress={like.likeToggle}
        />
        <Text style={aside}>{t('review/like')}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: unit2x(15),
    paddingVertical: unit2x(20),
    gap: unit2x(10),
    backgroundColor: color.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: unit2x(10) },
  footer: { flexDirection: 'row', alignItems: 'center', gap: unit2x(9) },
  aside: { ...font.baseR24, color: color.gray_400 },
});
