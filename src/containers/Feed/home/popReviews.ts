import { useEffect, useState } from 'react';
import { graphqlApi } from '@/api/graphql';
import { logError } from '@/api/logging/errors';
import { filterReviewUploadFiles } from '@/api/media/reviewFiles';
import { initCategoryTab, type ReviewCategoryTab } from '@/entities/review/feedTabs';
import { makeGoodsDefaultRepImage } from '@/store/urls/media';
import { logFilter } from '../logs';

type Names = readonly (string | null)[] | null;

interface SharedReview {
  id?: number | null;
  shopId: number;
  goodsNo: number;
  text?: string | null;
  brandNm?: string | null;
  hashtags?: Names;
  images?: Names;
  video?: Names;
  thumbnails?: Names;
}

function toItem({ shopId, goodsNo, ...review }: SharedReview) {
  const { uploadThumbnails, uploadVideos } = filterReviewUploadFiles(
    review.images ?? [],
    review.video ?? [],
    review.thumbnails ?? [],
  );
  return {
    shopId,
    goodsNo,
    imageUri: uploadThumbnails[0] ?? null,
    videoThumbnailUri: uploadVideos[0] ?? null,
    cosmeticImageUrl: makeGoodsDefaultRepImage(shopId, goodsNo),
    reviewId: review.id ?? 0,
    reviewText: review.text ?? ' ',
    reviewHashTags: (review.hashtags ?? [])
      .slice(0, 2)
      .map((tag) => `#${tag}`)
      .join(' '),
    brandNm: review.brandNm ?? ' ',
  };
}

export type FeedHomeReviewItem = ReturnType<typeof toItem>;

/** Only those that have something to show. */
export const convertFeedHomeReview = (reviews?: readonly SharedReview[] | null) =>
  (reviews ?? []).map(toItem).filter(({ imageUri, videoThumbnailUri }) => imageUri || videoThumbnailUri);

const SHOWN = 5;

const pickSome = (reviews: FeedHomeReviewItem[]) =>
  reviews
    .map((review) => ({ review, lot: Math.random() }))
    .sort((a, b) => a.lot - b.lot)
    .slice(0, SHOWN)
    .map(({ review }) => review);

const loadPopRozozaReview = async ({ apiFilterCode, tabIndex }: ReviewCategoryTab) =>
  convertFeedHomeReview(await graphqlApi.listSharedReview(apiFilterCode, 1, tabIndex === 0 ? 40 : 10, 'pop'));

/** Five of a category's popular reviews, by chance. */
export function usePopReviews() {
  const [currentPopReviewCategory, setCategory] = useState(initCategoryTab);
  const [{ kept, reviews }, setLists] = useState({
    kept: [] as FeedHomeReviewItem[],
    reviews: [] as FeedHomeReviewItem[],
  });
  const [popReviewLoad, setLoading] = useState(true);

  useEffect(() => {
    let isWanted = true;
    void loadPopRozozaReview(currentPopReviewCategory)
      .then((loaded) => isWanted && setLists({ kept: loaded, reviews: pickSome(loaded) }))
      .catch((error) => logError('loadPopRozozaReview_fetch_Error : ', error))
      .finally(() => setLoading(false));
    return () => {
      isWanted = false;
    };
  }, [currentPopReviewCategory]);

  return {
    popReviewLoad,
    reviews,
    currentPopReviewCategory,
    onRefreshPopReviews: () =>
      setLists((old) => (old.kept === kept ? { kept, reviews: pickSome(kept) } : old)),
    chooseCategory: (chosen: ReviewCategoryTab) => {
      setCategory({ ...chosen });
      logFilter('feed', 'filter', chosen.tabName);
    },
  };
}
