/*
 * Turns the editorial rows of Home, such as banners, rankings, battles, trends, posts and
 * discounts, into the shapes its sections draw. The functions keep no shared state and don't
 * depend on each other's results, so they can run in any order. Posts go through `toEntry` and
 * then `toGroups`, which cuts them into pages. `loadProductGroups` is the one that has to fetch
 * something first. Where both `shuffled` and `chunk` occur, their order decides whether neighbours
 * in the rows stay together.
 */
import {
  toCosmetics,
  toCosmeticsFromTrend,
  type HomeGoodsRow,
  type TrendGoodsRow,
} from '@/entities/cosmetic/homeCosmetics';
import { createCreatorUserIcon, createNormalUserIcon } from '@/entities/person/userIcon';
import { fetchProducts } from '@/entities/product/homeProducts';
import type { PushLink } from '@/shared/links';
import { isForMe, type Audience } from '@/store/constants/banners';
import { getHomeBannerContentUri, getHomeTrendContentUri } from '@/store/urls/content';
import { makeFeedsImageUrl, makeReviewImageUrl } from '@/store/urls/media';
import { chunk, shuffled } from '@/store/utils/lists';
import { readEach } from './readEach';

/**
 * Cuts trends and post groups after shuffling, so a longer list shows a different choice each time
 * it is built.
 */
const MOST_PAGES = 5;
/**
 * One main entry and up to four thumbnails.
 */
const GROUP_SIZE = 5;

interface BannerRow extends Audience {
  id: number;
  title?: string;
  subTitle?: string;
  image: string;
  video?: string;
  link?: PushLink;
}

export const toMainBanners = (rows: BannerRow[]) =>
  shuffled(rows.filter(isForMe)).map(({ id, title, subTitle, image, video, link }) => ({
    id,
    title,
    subTitle,
    image: { uri: getHomeBannerContentUri(image) },
    videoUri: video ? getHomeBannerContentUri(video) : undefined,
    navigationParams: link,
  }));

type Tags = string | string[] | null;

/** Some tables hold a list, others a single text. */
const toTags = (tags?: Tags) => [tags || []].flat();

/**
 * The title is read from the first row alone; without rows the result is an empty title and no
 * users.
 */
export const toUserRanking = (rows: { title: string; nick: string; userId: number; profile?: Tags }[]) => ({
  title: rows[0]?.title ?? '',
  users: rows.map(({ userId, nick, profile }) => createNormalUserIcon(userId, nick, false, toTags(profile))),
});

type CreatorRow = { title: string; memId: number; memNm: string; memImg: string; memTag?: Tags };

export const toCreatorRanking = (rows: CreatorRow[]) => ({
  title: rows[0]?.title ?? '',
  users: rows.map(({ memId, memImg, memNm, memTag }) =>
    createCreatorUserIcon(memId, memImg, memNm, toTags(memTag)),
  ),
});

/**
 * Pairs go by position: rows 0 and 1 are one battle, 2 and 3 the next. Chunking has to come before
 * shuffling, or cosmetics of different battles would meet.
 */
export const toBattlePairs = (rows: (HomeGoodsRow & { title: string })[]) =>
  shuffled(chunk(rows, 2)).map(([first, second]) => {
    // Five rows make chunks of 2, 2 and 1. The last has no second cosmetic, and the whole call
    // throws instead of leaving that pair out.
    if (!first || !second) throw new Error('A battle has one cosmetic only');
    const { id, title } = first;
    return { id, title, firstCosmetic: toCosmetics(first), secondCosmetic: toCosmetics(second) };
  });

/**
 * Unreadable rows are dropped before the cut, so they don't use up a page. Each trend keeps one
 * cosmetic picked at random, or an empty list when it has no goods.
 */
export const toTrends = (
  rows: { link?: PushLink; goods?: TrendGoodsRow[]; image: string; title: string }[],
) =>
  shuffled(
    readEach(rows, ({ link, goods, image, title }) => ({
      navigationParams: link,
      image: { uri: getHomeTrendContentUri(image) },
      title,
      isRecruiting: true,
      cosmetics: shuffled(goods ?? [])
        .slice(0, 1)
        .map(toCosmeticsFromTrend),
    })),
  ).slice(0, MOST_PAGES);

interface PostRow {
  id: number;
  image: string;
  title?: string;
  userId: number;
  nick: string;
  tip?: string;
  /** Of feed posts. */
  section?: number;
  /** Of reviews. */
  shopId?: number;
  goodsNo?: number;
}

/**
 * Shared by feeds and reviews, whose pictures have different addresses; hence the caller builds
 * `uri`.
 */
const toEntry = ({ id, title, userId, nick, tip }: PostRow, uri: string) => ({
  id,
  title: title ?? '',
  tip: tip ?? '',
  thumbnail: { uri },
  user: createNormalUserIcon(userId, nick, false),
});

export type GroupEntry = ReturnType<typeof toEntry>;
export type HomeContentGroup<Entry> = { main: Entry; thumbnails: Entry[] };

/**
 * Twelve entries become groups of 5, 5 and 2, and only the order of the groups is shuffled. The
 * first entry of a group is its main one, so the last group may have few thumbnails or none.
 */
const toGroups = <Entry>(entries: Entry[]): HomeContentGroup<Entry>[] =>
  shuffled(chunk(entries, GROUP_SIZE))
    .slice(0, MOST_PAGES)
    .flatMap(([main, ...thumbnails]) => (main ? [{ main, thumbnails }] : []));

export const toFeedGroups = (rows: PostRow[]) =>
  toGroups(
    rows.map((row) => ({
      ...toEntry(row, makeFeedsImageUrl(row.image)),
      feedType: row.section === 0 ? 'photo' : 'general',
    })),
  );

export const toReviewGroups = (rows: PostRow[]) =>
  toGroups(
    rows.map((row) => ({
      ...toEntry(row, makeReviewImageUrl(row.image)),
      shopId: row.shopId,
      goodsNo: row.goodsNo,
    })),
  );

/**
 * `items` says which products to fetch, `products` which to show and in what order.
 */
export interface ProductGroupRow {
  title: string;
  items: { productId: number }[];
  products: number[];
}

/** A product that the shop doesn't know leaves a gap in its group. */
export async function loadProductGroups(rows: readonly ProductGroupRow[]) {
  // A product that stands in several groups is asked for once.
  const numbers = new Set(rows.flatMap(({ items }) => items.map(({ productId }) => productId)));
  const { response } = await fetchProducts([...numbers]);
  if (!response) throw new Error('The products did not come');
  return rows.map(({ title, products }) => ({
    title,
    products: products.map((productNo) => response.find(({ id }) => id === productNo)),
  }));
}

export interface MatchingDiscountProduct {
  productId: number;
  productImage: string;
  productName: string;
  brandName: string;
  /** Before the matching discount, */
  sellPrice: number;
  /** which is at most so many per cent. */
  sellPercent: number;
  shopId: number;
  goodsNo: number;
}

export type MatchingDiscountRow = { title?: string; items?: MatchingDiscountProduct[] };

/**
 * Shuffled before chunking, unlike battles: the pairs themselves are random, and an odd count
 * leaves one product alone in the last.
 */
export const toMatchingDiscount = ({ title, items }: MatchingDiscountRow) => ({
  title,
  items: chunk(shuffled(items ?? []), 2),
});

export type MatchingDiscountContent = ReturnType<typeof toMatchingDiscount>;
