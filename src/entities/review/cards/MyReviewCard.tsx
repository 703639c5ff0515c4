/*
 * Draws one review in a person's list: the cosmetic it is about, the review itself or a notice in
 * its place, and a last row with likes and the button for changing it. The values are prepared
 * first from the one `review` record, by helpers that sort its files, word the skin type and judge
 * the approval. Presses lead to the cosmetic's page, the media viewer or the card's own menu.
 * Whether the reader owns the list decides which of the actions and notices appear.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { UserReview } from '@/api/rest/cosmetics';
import { gotoCosmeticsDetail } from '@/shared/links/helpers';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { GoodsImage } from '../../cosmetic/GoodsImage';
import { toCosmeticId } from '../../cosmetic/identity';
import { useReviewLike } from '../likes';
import { openReviewMedia } from '../media/MediaTile';
import { ReviewMediaList } from '../media/strips';
import { toReviewModifyOptions } from '../menu/modifyOptions';
import { ReviewMenuModal, type ReviewMenuHandle } from '../menu/ReviewMenuModal';
import {
  getReviewUserSkinTypeText,
  LightReviewTags,
  ReviewOptionChip,
  ReviewRatingLine,
  ReviewText,
  TrendReviewText,
} from '../parts';
import {
  approvedReview,
  canDeleteReview,
  fileNameOf,
  filterReviewUploadFiles,
  isOrderReview,
  mergeReviewUploadFiles,
  reviewDate,
  showReviewModifyButton,
  TREND_REVIEW_TYPE,
} from '../record';
import { ReviewLikes } from '../ReviewLikes';
import { ReportedReview, ReviewGuideNotice } from './notices';
import { ReviewEvaluations } from './ReviewEvaluations';

interface MyReviewCardProps {
  userReview: UserReview;
  /**
   * True on someone else's page: the likes can then be pressed and the guide notice is left out.
   * It also has a say in whether the modify button shows.
   */
  isNotMyQiv: boolean;
  /** The owner of the list. */
  userId: number | string;
  /**
   * Takes its type from the helper that reads it, so the two can't drift apart. Until the codes
   * are there an empty list is used.
   */
  skinTypeCommonCodes?: Parameters<typeof getReviewUserSkinTypeText>[0];
}

/** A review in the list of one person's reviews. */
export function MyReviewCard({
  userReview: review,
  isNotMyQiv,
  userId,
  skinTypeCommonCodes = [],
}: MyReviewCardProps) {
  const { ID: id, shopId, goodsNo, chasu } = review;
  const navigation = useNavigation();
  const menu = useRef<ReviewMenuHandle>(null);
  // The hook starts from the record's count and own like, and its `likeCount` is what the card
  // shows from then on. The product is named by shop and goods number joined, such as 3_45 for
  // shop 3 and goods 45.
  const like = useReviewLike(
    review.likes,
    Boolean(review.likeMe),
    'review',
    `${shopId}_${goodsNo}`,
    id,
    undefined,
    review,
  );

  // Pictures and videos stay apart for the strip on the card but are merged for the viewer.
  // `hasDeleteContent` is kept for the guide notice at the bottom.
  const { uploadImages, uploadVideos, hasDeleteContent } = filterReviewUploadFiles(
    review.images,
    review.video,
  );
  const media = mergeReviewUploadFiles(uploadImages, uploadVideos);
  // The strip reports a file name, not an entry, so the entry is looked up in the merged list by
  // that same name. The names therefore have to be formed by `fileNameOf` on both sides; without a
  // match the viewer is opened with no entry.
  const openMedia = useDebouncedPress((name: string) =>
    openReviewMedia(
      media,
      media.find((entry) => fileNameOf(entry) === name),
    ),
  );
  const openCosmetic = useDebouncedPress(() => gotoCosmeticsDetail(toCosmeticId(review), navigation));
  // The menu reads its arguments when opened, so they come from the latest render's review. The
  // record spells its key `ID` and its brand `goodsBrand`; the copies add `id` and `brand`, the
  // names under which they are passed to `toReviewModifyOptions`.
  const openMenu = () =>
    menu.current?.open(
      id,
      true,
      canDeleteReview(review),
      userId,
      true,
      true,
      toReviewModifyOptions({ ...review, id }, { ...review, brand: review.goodsBrand }),
    );

  const skin = getReviewUserSkinTypeText(skinTypeCommonCodes, review.skinType, t('review/skinConcern'));
  // A missing `agree` is passed as null. The result is used only for the owner's notice below.
  const isApproved = approvedReview(review.agree ?? null, review.updateAt).isApproved;

  // A review that isn't 'Y' loses only its middle part: the cosmetic and the row of likes stay.
  // The option chip is given 'Y' in place of the review's own `useYn`, so a hidden review doesn't
  // mark its option as hidden. `!!` turns an empty colour name into false, since React Native
  // fails on a bare string outside `Text`. The owner gets no like handler, which leaves a plain
  // count, and sees the guide notice only under a review that is shown.
  return (
    <View role="article" style={styles.card}>
      <Pressable role="link" onPress={() => openCosmetic()} style={styles.cosmetic}>
        <GoodsImage
          shopId={shopId}
          goodsNo={goodsNo}
          chasu={chasu}
          chasuImg={review.goodsChasuImg ? 'Y' : 'N'}
          imgStyle={styles.picture}
        />
        <View style={layout.flex}>
          <Text numberOfLines={1} style={[styles.name, font.baseB28]}>
            {review.goodsBrand}
          </Text>
          <Text numberOfLines={2} style={styles.name}>
            {review.goodsNm}
          </Text>
          {!!review.colorNm && (
            <ReviewOptionChip
              shopId={shopId}
              goodsNo={goodsNo}
              chasu={chasu}
              option={{ ...review, useYn: 'Y' }}
            />
          )}
        </View>
      </Pressable>
      {review.useYn === 'Y' ? (
        <>
          <View style={styles.line}>
            <ReviewRatingLine review={review}>
              {skin.showUserSkinType && <Text style={styles.aside}>{skin.userSkinType}</Text>}
            </ReviewRatingLine>
            <Text style={styles.aside}>{reviewDate(review.updateAt)}</Text>
          </View>
          <ReviewText owner={id} text={review.text} comment={review.comment} />
          <ReviewEvaluations scoreName={review.scoreName} scores={review.scores} />
          {media.length > 0 && (
            <ReviewMediaList
              reviewId={id}
              reviewImages={uploadImages}
              videos={uploadVideos}
              onClickReviewMedia={(_, name) => openMedia(name)}
            />
          )}
          {review.reviewer === TREND_REVIEW_TYPE && <TrendReviewText />}
          <LightReviewTags hashTags={review.hashtags} />
        </>
      ) : (
        <ReportedReview reportType={review.reportType ?? 'X'} />
      )}
      <View style={styles.line}>
        <ReviewLikes
          likeCount={like.likeCount}
          onClickLikeButton={isNotMyQiv ? like.likeToggle : undefined}
        />
        {showReviewModifyButton(review, isNotMyQiv) && (
          <Pressable role="button" hitSlop={layout.hitSlop} onPress={openMenu} style={styles.modify}>
            <Text style={styles.aside}>{t('review/modify/button')}</Text>
          </Pressable>
        )}
      </View>
      {!isNotMyQiv && review.useYn === 'Y' && (
        <ReviewGuideNotice
          isExpiredPurchaseReview={isOrderReview(review.orderId) && review.agree === 'E'}
          notApprovedReview={!isApproved}
          hasDeleteContent={hasDeleteContent}
        />
      )}
      <ReviewMenuModal ref={menu} />
    </View>
  );
}

/**
 * `line` pushes its children to the two ends. With the modify button absent, the likes still stand
 * on the left.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: unit2x(15),
    paddingVertical: unit2x(20),
    gap: unit2x(12),
    borderBottomWidth: unit2x(6),
    borderBottomColor: color.gray_10,
    backgroundColor: color.white,
  },
  cosmetic: { flexDirection: 'row', alignItems: 'center', gap: unit2x(14) },
  picture: { width: unit2x(80), height: unit2x(80), borderRadius: unit2x(3) },
  name: { ...font.baseR28, ...line2x(20), color: color.black3 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  aside: { ...font.baseR24, color: color.gray_400 },
  modify: {
    height: unit2x(28),
    paddingHorizontal: unit2x(12),
    justifyContent: 'center',
    borderRadius: unit2x(14),
    borderWidth: 1,
    borderColor: color.gray_100,
  },
});
