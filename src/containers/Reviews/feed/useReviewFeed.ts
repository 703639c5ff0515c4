/*
 * Reads the shared reviews of a category page by page and turns them into feed cells, dropping
 * reviews without media.
 */
import { needed } from '@/api/graphql/answer';
import { listSharedReview } from '@/api/graphql/reviews';
import { filterReviewUploadFiles, isOrderReview, type Review } from '@/entities/review/record';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';

const PAGE_SIZE = 20;
const LAST_PAGE = 5;

/** A review's cell, if it has something to show. */
function toCells({ id, shopId, goodsNo, point, text, orderId, ...review }: Review) {
  const { uploadImages, uploadVideos, uploadThumbnails } = filterReviewUploadFiles(
    review.images ?? [],
    review.video ?? [],
    review.thumbnails ?? [],
  );
  // The first thumbnail is preferred; a video without one leaves this empty, which makes
  // ReviewFeedItem turn to the video.
  const imageUrl = uploadThumbnails[0] ?? (uploadVideos[0] ? '' : uploadImages[0]);
  if (uploadImages.length + uploadVideos.length === 0) return [];
  return [
    {
      reviewId: id,
      shopId,
      goodsNo,
      rating: point,
      reviewText: text,
      imageUrl,
      videoThumbnailUrl: uploadVideos[0],
      isOrderReview: isOrderReview(orderId),
    },
  ];
}

export type ReviewFeedCell = ReturnType<typeof toCells>[number];

export const useReviewFeed = (reviewCategoryIds: number[]) =>
  usePaginationQuery<ReviewFeedCell>(
    async (page) => {
      const rows = await needed(listSharedReview(reviewCategoryIds, page, PAGE_SIZE, 'new'));
      // The end is judged by the rows received, not by the cells: 20 rows that give 12 cells are
      // still a full page. Page 5 ends the feed in any case.
      return { response: rows.flatMap(toCells), isEnd: rows.length < PAGE_SIZE || page >= LAST_PAGE };
    },
    { refreshDependencies: [reviewCategoryIds.join()] },
  );
