/*
 * Defines the shape of a post as the server sends it, and the pure helpers that read it. Several
 * fields are JSON texts, and listOf is the one place that parses them, turning anything that is no
 * list into an empty one. Photos, ratios, cosmetics and share texts are all derived from the
 * record on demand, so nothing here holds state. The helpers do not change the record they are
 * given.
 */
import type { detailFeeds } from '@/api/graphql/feeds';
import { clampImageSizes } from '@/api/media/images';
import { makeFeedsImageUrl, makeFeedsThumbnailImageUrl } from '@/store/urls/media';
import { safeJsonParse } from '@/store/utils/parse';
import { toCosmeticId } from '../cosmetic/identity';

type Text = string | null;

export const FEEDS_TYPE = { TEXT: 'T', IMAGE: 'I', VERSUS: 'VS', VOTES: 'VT' } as const;

/** The lists within a post are JSON texts. */
export interface Post {
  id: number;
  /**
   * One of the FEEDS_TYPE values, though typed as plain text, so readers must cope with an unknown
   * one.
   */
  categ: string;
  userId: number;
  /** "Y", or the letter of the report that hid the post. */
  useYn: string;
  likes: number;
  comments: number;
  room: number;
  section: number;
  updDatm: string;
  title?: Text;
  note?: Text;
  images?: Text;
  thumbnails?: Text;
  /**
   * Pairs of width and height, as in "[[600,300]]".
   */
  imageSizes?: Text;
  votes?: Text;
  /**
   * Counts in the order of the votes: the number at index 1 belongs to the label at index 1.
   */
  votesResult?: Text;
  /**
   * "1" while a vote runs and "0" once it has ended.
   */
  isOpen?: Text;
  isModify?: Text;
  /**
   * Texts of the form shopId_goodsNo_chasu, as in "12_345_0".
   */
  goods?: Text;
  hashtags?: Text;
  tag?: Text;
}

export type Partner = { memNm: string; memImg?: Text };

export interface FeedRecord {
  feed: Post;
  feeder?: { nick: string } | null;
  partner?: Partner | null;
  nickname?: Text;
  likeMe?: boolean | null;
  /**
   * The index of the chosen entry, where 0 is the first one. Null means not voted yet, so test it
   * against null and not for truth.
   */
  voteMe?: number | null;
  following?: boolean | null;
  goods?: NonNullable<Awaited<ReturnType<typeof detailFeeds>>>['goods'];
}

/**
 * The order matters: writeFeedCategoryTab takes the last two entries, so one added at the end
 * would change where posts can be moved.
 */
export const categoryTabList = [
  { key: 'recentPop', categoryApiCode: 0, sortType: '24h' },
  { key: 'follow', categoryApiCode: 10, sortType: 'follow' },
  { key: 'recent', categoryApiCode: 0, sortType: 'new' },
  { key: 'concern', categoryApiCode: 5, sortType: undefined },
] as const;

export const feedTabEmoji = [
  'emo_100_palette',
  'emo_100_lipstick',
  'emo_100_pencil',
  'emo_100_hotcoffee',
] as const;

/** How many tags a post can have. */
export const hashTagsLimit = 5;

/** The categories that a post can be moved to. */
export const writeFeedCategoryTab = () => categoryTabList.slice(-2);

/**
 * Only the list itself is checked, not its items: Item is the caller's claim about what the text
 * holds.
 */
export function listOf<Item = string>(text: Text | undefined): Item[] {
  const list = safeJsonParse<unknown>(text);
  return Array.isArray(list) ? list : [];
}

export const isVote = ({ categ }: Post) => categ === FEEDS_TYPE.VERSUS || categ === FEEDS_TYPE.VOTES;
export const isOpenVote = (feed: Post) => isVote(feed) && feed.isOpen === '1';

export const getDesc = ({ feed }: FeedRecord) => feed.note || null;

/** Not every photo has a small one. */
export function thumbnailsOf({ thumbnails, images }: Pick<Post, 'thumbnails' | 'images'>) {
  // The choice is made for the whole post: as soon as one thumbnail is listed, the names in images
  // are not used.
  const names = listOf(thumbnails);
  return names.length > 0 ? names : listOf(images);
}

function photosOf({ feed }: FeedRecord, toUrl: (name: string) => string) {
  // The photos of an image vote belong to its choices.
  const names = feed.categ === FEEDS_TYPE.VERSUS ? [] : listOf(feed.images);
  // Callers get null and never an empty list, so a plain truth test tells whether there are
  // photos.
  return names.length > 0 ? names.map((name) => ({ uri: toUrl(name) })) : null;
}

export const getImageUris = (record: FeedRecord) => photosOf(record, makeFeedsImageUrl);
export const getThumbnailImageUris = (record: FeedRecord) => photosOf(record, makeFeedsThumbnailImageUrl);

/** Width by height of the first photo, within what the app itself stores: a tower would bury the other posts. */
export function getAspectRatio({ imageSizes }: Pick<Post, 'imageSizes'>) {
  const [first] = listOf<number[] | null>(imageSizes);
  // A missing size counts as 1 by 1, which gives a square.
  const [size] = clampImageSizes([{ width: first?.[0] ?? 1, height: first?.[1] ?? 1 }]);
  const ratio = size ? size.width / size.height : 1;
  // A height of 0 that got through would give Infinity, and 0 by 0 NaN; both become 1.
  return Number.isFinite(ratio) && ratio > 0 ? ratio : 1;
}

export const getTaggedCosmetics = ({ goods }: Post) =>
  listOf(goods).map((tag) => {
    // "12_345_0" gives shop 12, goods 345 and chasu 0. A missing third part stays undefined,
    // unlike the first two, which become 0.
    const [shopId = 0, goodsNo = 0, chasu] = tag.split('_').map(Number);
    return { id: toCosmeticId({ shopId, goodsNo, chasu }) };
  });

export type TaggedCosmetic = ReturnType<typeof getTaggedCosmetics>[number];

const SHARED_LETTERS = 15;

export function getFeedShare(record?: FeedRecord | null): [shareText: string, isVote: boolean] {
  if (!record) return ['', false];
  // Array.from splits by code points, so the cut cannot halve an emoji, as slicing the string
  // could.
  const letters = Array.from(record.feed.title || record.feed.note || '');
  const start = letters.slice(0, SHARED_LETTERS).join('');
  // A line break within the first 15 letters also adds the dots, even if the text is short: "a\nb"
  // is shared as "a\nb...".
  const goesOn = letters.length > SHARED_LETTERS || start.includes('\n');
  return [goesOn ? `${start}...` : start, isVote(record.feed)];
}

const postTypes: Record<string, string> = { T: 'question', I: 'general', VS: 'poll', VT: 'poll' };
export const getFeedPostTypeForLog = ({ feed }: FeedRecord) => postTypes[feed.categ] ?? '';

/** Whether this user may end the post's vote. */
export const validateFeedContentOwner = ({ feed }: FeedRecord, userId: number | string) =>
  isOpenVote(feed) && String(feed.userId) === String(userId) && feed.useYn === 'Y';

/**
 * Returns a copy with the new like state. likes is the new total and not a difference, and an
 * unliked post gets null, not false.
 */
export const getFeedModifiedLike = <Row extends FeedRecord>(
  record: Row,
  liked: boolean,
  likes: number,
): Row => ({
  ...record,
  likeMe: liked || null,
  feed: { ...record.feed, likes },
});
