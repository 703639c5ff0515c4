/*
 * Turns a review row from the back end into the flat object that review cards draw.
 * `toReviewWithLike` first takes what the rows have in common, the shop, the goods number and the
 * options, and gives back a function that is then run on one row at a time. That function hands
 * the row to separate steps for its media, its type and its author. Absent texts and lists become
 * empty and absent numbers 0, while `option` may stay undefined.
 */
import { filterReviewUploadFiles } from '@/api/media/reviewFiles';
import { REVIEW_EMPTY_ORDER_ID } from '@/api/shop/constants';
import { makeReviewImageUrl, makeReviewVideoThumbnail } from '@/store/urls/media';
import { csvToArray } from '@/store/utils/parse';
import { toCosmeticId, type CosmeticId } from '../cosmetic/identity';
import { toOptionSwatch, type OptionColumns, type OptionSwatch } from '../cosmetic/record';
import { createCreatorUserIcon, createNormalUserIcon, type UserIcon } from '../person/userIcon';

/** A review as the back end delivers it. */
interface ReviewRow {
  id: number | string;
  userId: number | string;
  nickname?: string | null;
  /** With commas between them. */
  userTag?: string | null;
  /** Set when the author is a creator. */
  memId?: number | string | null;
  memImg?: string | null;
  memNm?: string | null;
  chasu?: number | null;
  updateAt: string;
  point?: number | null;
  text?: string | null;
  hashtags?: string[] | null;
  images?: readonly (string | null)[] | null;
  video?: readonly (string | null)[] | null;
  reviewer?: string | null;
  orderId?: string | null;
  likeMe?: number | boolean | null;
  likes?: number | null;
}

export type ReviewMediaItem = { thumbnail: { uri: string } } & (
  | { type: 'video'; video: string }
  | { type: 'image'; image: string }
);

/** Written for a trial campaign, after a purchase in the shop, or just so. */
type ReviewType = 'trend' | 'product' | 'normal';

/** A review as its cards show it. */
export interface ReviewWithLike {
  reviewId: number;
  cosmeticsId: CosmeticId;
  date: string;
  hashTags: string[];
  text: string;
  images: ReviewMediaItem[];
  type: ReviewType;
  rating: number;
  userId: number;
  user: UserIcon;
  liked: boolean;
  likeCount: number;
  option?: OptionSwatch;
  /** The server's row: this one may be made of it while drawing. */
  record: object;
}

/**
 * The reviewer flag wins over the order: a row with reviewer '1' and an order id is still 'trend'.
 * The comparison is with the text '1', so a number would not match.
 */
export function getReviewType({ reviewer, orderId }: Pick<ReviewRow, 'reviewer' | 'orderId'>): ReviewType {
  if (reviewer === '1') return 'trend';
  // A null or empty order id counts the same as `REVIEW_EMPTY_ORDER_ID`: nothing was bought, so
  // the type is 'normal'.
  return orderId && orderId !== REVIEW_EMPTY_ORDER_ID ? 'product' : 'normal';
}

/** Videos first. */
export function getReviewThumbnails(row: Pick<ReviewRow, 'images' | 'video'>): ReviewMediaItem[] {
  // Null lists become empty ones first, so a review without media gives an empty array.
  const { uploadImages, uploadVideos } = filterReviewUploadFiles(row.images ?? [], row.video ?? []);
  return [
    ...uploadVideos.map((video) => ({
      type: 'video' as const,
      video,
      thumbnail: { uri: makeReviewVideoThumbnail(video) },
    })),
    ...uploadImages.map((image) => ({
      type: 'image' as const,
      image,
      thumbnail: { uri: makeReviewImageUrl(image) },
    })),
  ];
}

/**
 * A `memId` of null, 0 or '' makes a normal author. A creator's icon is built from `memId`, while
 * the review's own `userId` still comes from the row's `userId`, so the two numbers can differ.
 */
function toAuthor({ userId, nickname, userTag, memId, memImg, memNm }: ReviewRow) {
  const tags = csvToArray(userTag);
  return memId
    ? createCreatorUserIcon(Number(memId), memImg ?? '', memNm ?? '', tags)
    : createNormalUserIcon(Number(userId), nickname ?? '', false, tags);
}

/** The reader of one cosmetic's review rows. */
export const toReviewWithLike =
  (shopId: number, goodsNo: number, options: readonly OptionColumns[] | null | undefined) =>
  (row: ReviewRow): ReviewWithLike => {
    // Strict equality: a row whose `chasu` is undefined does not match an option whose `chasu` is
    // null. Without options or a match this is undefined, and `option &&` below then skips the
    // swatch.
    const option = options?.find(({ chasu }) => chasu === row.chasu);
    return {
      reviewId: Number(row.id),
      cosmeticsId: toCosmeticId({ shopId, goodsNo, chasu: row.chasu }),
      date: row.updateAt,
      hashTags: row.hashtags ?? [],
      text: row.text ?? '',
      images: getReviewThumbnails(row),
      type: getReviewType(row),
      rating: row.point ?? 0,
      userId: Number(row.userId),
      user: toAuthor(row),
      liked: Boolean(row.likeMe),
      likeCount: row.likes ?? 0,
      option: option && toOptionSwatch(shopId, goodsNo, option),
      record: row,
    };
  };
