/*
 * Loads the popular reviews of one category and shows a random handful of them. The loaded list is
 * kept whole, so a refresh draws a new handful from it without another request. Choosing a
 * category stores it with a raised turn, which is the key of the load. When a different list
 * arrives, a new draw is made during that same render.
 */
import { useState } from 'react';
import { graphqlApi, needed } from '@/api/graphql';
import { logError } from '@/api/logging/errors';
import { filterReviewUploadFiles } from '@/api/media/reviewFiles';
import { initCategoryTab, type ReviewCategoryTab } from '@/entities/review/feedTabs';
import { useLoad } from '@/store/hooks/useLoad';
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

/**
 * Only the first two hash tags are kept: ['a', 'b', 'c'] becomes '#a #b'. A review without an id
 * gets 0, and a missing text or brand becomes a single space.
 */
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

/**
 * Each review gets a random lot, and the lowest five win. The sort runs on the mapped copy, so the
 * loaded list keeps its order; with fewer than five, all are shown.
 */
const pickSome = (reviews: FeedHomeReviewItem[]) =>
  reviews
    .map((review) => ({ review, lot: Math.random() }))
    .sort((a, b) => a.lot - b.lot)
    .slice(0, SHOWN)
    .map(({ review }) => review);

async function loadPopRozozaReview({ apiFilterCode, tabIndex }: ReviewCategoryTab) {
  try {
    // The tab with index 0 asks for 40 reviews, the others for 10. Fewer may remain, as those
    // without a picture or video drop out afterwards.
    const reviews = await needed(
      graphqlApi.listSharedReview(apiFilterCode, 1, tabIndex === 0 ? 40 : 10, 'pop'),
    );
    return convertFeedHomeReview(reviews);
  } catch (error) {
    logError('loadPopRozozaReview_fetch_Error : ', error);
    // Thrown on after logging, so that the caller learns of the failure and doesn't take it for an
    // empty result.
    throw error;
  }
}

/** Five of a category's popular reviews, by chance. */
export function usePopReviews() {
  const [{ category, turn }, setChoice] = useState(() => ({ category: initCategoryTab(), turn: 0 }));
  const {
    data: kept,
    isLoading,
    hasFailed,
    retry,
  } = useLoad(() => loadPopRozozaReview(category), String(turn));
  const [{ reviews, from }, setShown] = useState({ reviews: [] as FeedHomeReviewItem[], from: kept });
  const shuffle = () => setShown({ reviews: pickSome(kept ?? []), from: kept });
  // Setting state while rendering is sound here because shuffle also stores kept in from, which
  // makes the condition false on the next pass.
  if (from !== kept) shuffle();

  return {
    isLoading,
    hasFailed,
    retry,
    reviews,
    currentPopReviewCategory: category,
    onRefreshPopReviews: () => (hasFailed ? retry() : shuffle()),
    onClickCategory: (chosen: ReviewCategoryTab) => {
      setChoice({ category: chosen, turn: turn + 1 });
      logFilter('feed', 'filter', chosen.tabName);
    },
  };
}

export type PopReviews = ReturnType<typeof usePopReviews>;
