import { REQUEST_REVIEW_ITEM } from '@/store/constants/cosmetics';
import { makeReviewImageUrl, makeReviewVideoThumbnail } from '@/store/urls/media';
import { filterReviewUploadFiles, type Review } from '@/entities/review/record';
import { chunk } from '@/store/utils/lists';

type Files = Pick<Review, 'images' | 'video' | 'thumbnails'>;
type KeptFiles = Record<keyof Files, string[]>;
export type ShownReview = Omit<Review, keyof Files> & KeptFiles;

function withKeptFiles<Row extends Files>(review: Row): Omit<Row, keyof Files> & KeptFiles {
  const kept = filterReviewUploadFiles(review.images ?? [], review.video ?? [], review.thumbnails ?? []);
  return {
    ...review,
    images: kept.uploadImages,
    video: kept.uploadVideos,
    thumbnails: kept.uploadThumbnails,
  };
}

const hasMedia = ({ images, video, thumbnails }: KeptFiles) =>
  images.length + video.length + thumbnails.length > 0;

/** The reviews that still have something to look at. */
export const onConvertCosmeticReview = (reviews: readonly Review[]) =>
  reviews.map(withKeptFiles).filter(hasMedia);

/** A list as it is shown: without deleted files, and with the review that was asked for at the head of its page. */
export function convertCosmeticReview(
  reviews: readonly Review[],
  isPhotoOnly: boolean,
  focusId: number | null,
): ShownReview[] {
  const rows = reviews.map(withKeptFiles);
  const place = rows.findIndex(({ id }) => id === focusId);
  if (place > 0) rows.splice(place - (place % REQUEST_REVIEW_ITEM), 0, ...rows.splice(place, 1));
  return isPhotoOnly ? rows.filter(hasMedia) : rows;
}

export function getReviewThumbnail([video]: readonly string[], [image]: readonly string[]) {
  if (video) return { uri: makeReviewVideoThumbnail(video) };
  return image ? { uri: makeReviewImageUrl(image) } : null;
}

/** Pairs in their order; an odd one out is left. */
export const toColumns = <Item>(items: readonly Item[]) =>
  chunk(items, 2).filter((pair) => pair.length === 2);

export const convertedSummaryReviewInfo = (
  reviews: readonly (Files & Pick<Review, 'point' | 'text' | 'chasu'>)[] | undefined,
) =>
  reviews?.map(withKeptFiles).map(({ point, text, chasu, video, thumbnails, images }) => ({
    reviewPoint: point,
    text,
    optionId: chasu,
    isVideoReview: video.length > 0,
    imageUri: getReviewThumbnail(video, [...thumbnails, ...images])?.uri ?? null,
  }));
