import { filterReviewUploadFiles, isOrderReview, type Review } from '@/entities/review/record';
import { REP_OPTION, REQUEST_REVIEW_ITEM } from '@/store/constants/cosmetics';
import { makeReviewImageUrl, makeReviewVideoThumbnail } from '@/store/urls/media';
import { chunk } from '@/store/utils/lists';
import { isAndroid } from '@/store/utils/platform';
import type { GoodsVideoRow } from '../videos/useNewCosmeticsVideo';

type Files = Pick<Review, 'images' | 'video' | 'thumbnails'>;
type KeptFiles = Record<keyof Files, string[]>;
/** `record`: the server's row, whose like counts by its age. */
export type ShownReview = Omit<Review, keyof Files> & KeptFiles & { record: Review };

function withKeptFiles<Row extends Files>(review: Row): Omit<Row, keyof Files> & KeptFiles & { record: Row } {
  const kept = filterReviewUploadFiles(review.images ?? [], review.video ?? [], review.thumbnails ?? []);
  return {
    ...review,
    images: kept.uploadImages,
    video: kept.uploadVideos,
    thumbnails: kept.uploadThumbnails,
    record: review,
  };
}

const hasMedia = ({ images, video, thumbnails }: KeptFiles) =>
  images.length + video.length + thumbnails.length > 0;

/** The reviews that still have something to look at. */
const onConvertCosmeticReview = (reviews: readonly Review[]) => reviews.map(withKeptFiles).filter(hasMedia);

export type HeaderItem = { type: 'review'; data: ShownReview[] } | { type: 'video'; data: GoodsVideoRow };

/** What follows an option's picture: its photo reviews, then one video. */
export function onFilterCosmeticSubData([video]: readonly GoodsVideoRow[], reviews: readonly Review[]) {
  const items: HeaderItem[] = [];
  const shown = onConvertCosmeticReview(reviews);
  if (shown.length > 0) items.push({ type: 'review', data: shown });
  if (video) items.push({ type: 'video', data: video });
  return items;
}

/** The average is that of all options, so it does not stand over the reviews of one. */
export const showListHeader = (options: readonly unknown[], chasu: number) =>
  options.length === 0 || chasu === REP_OPTION;

export const reviewDescriptionText = (orderId: unknown, first: string, ofOrder: string) =>
  isOrderReview(orderId) ? `${first} ・ ${ofOrder}` : first;

/** Whether a text that is cut to three lines goes on. iOS reports the hidden rest as part of the third. */
export function isShowReadMoreText([, second, third, fourth]: readonly { text: string }[]) {
  if (!second || !third) return false;
  const goesOn = isAndroid() ? fourth !== undefined : third.text.length >= second.text.length;
  return goesOn || third.text.includes('\n');
}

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

const getImageThumbnailUri = ({ video, thumbnails, images }: KeptFiles) =>
  getReviewThumbnail(video, [...thumbnails, ...images])?.uri ?? null;

export const convertedSummaryReviewInfo = (
  reviews: readonly (Files & Pick<Review, 'point' | 'text' | 'chasu'>)[] | undefined,
) =>
  reviews?.map(withKeptFiles).map(({ point, text, chasu, ...files }) => ({
    reviewPoint: point,
    text,
    optionId: chasu,
    isVideoReview: files.video.length > 0,
    imageUri: getImageThumbnailUri(files),
  }));
