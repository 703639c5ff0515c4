/*
 * Parses the hot contents, puts them in order and builds the items that the detail page draws and
 * the analytics describe. `extractHots` arranges the raw rows first and then reads them one by one
 * through `toHotContentItem`, which leaves the goods to `toGoods`. An item holds either shop
 * products or cosmetics, and `isProduct` tells which. The log helpers work on finished items and
 * accept both kinds.
 */
import { toCosmetics, type HomeCosmetics, type HomeGoodsRow } from '@/entities/cosmetic/homeCosmetics';
import { getEmptyContent } from '@/entities/cosmetic/recommendations';
import { generateGoodsId } from '@/entities/cosmetic/wishing';
import { calculatePrice } from '@/entities/product/price';
import type { PushLink } from '@/shared/links';
import { getHomeHotContentUri } from '@/store/urls/content';
import { getCosmeticBrandImage } from '@/store/urls/media';
import { merge, nullFilterParseJson, shuffled } from '@/store/utils/lists';
import { readEach } from './readEach';

interface OriginCosmetic {
  shopId: number;
  goodsNo: number;
  optionNo?: number;
  goodsName: string;
  brandId?: number;
  brandName?: string;
}

interface HotProductRow {
  id: number;
  sale_price: number;
  discounted_price: number;
  immediate_discount_amt?: number | null;
  addition_discount_amt?: number | null;
  imageUrl?: string[];
  brand_name_ko: string;
  goodsNm: string;
  cosmetic?: OriginCosmetic | null;
  couponId?: number | null;
  promotion_text?: number | string | null;
}

interface Words {
  id: number;
  title: string;
  subTitle?: string;
  link?: PushLink | null;
  /** Its name in analytics. */
  info?: string;
  buttonType?: 'empty' | 'matching' | 'coupon';
  sticker?: string;
}

interface HotRow extends Words {
  image: string;
  video?: string;
  video_small?: string;
  /** "N": it stands at `sequence`, counted from 1. */
  isRandom?: string;
  sequence?: number;
  isAd?: unknown;
  isAdMark?: unknown;
  isProduct?: unknown;
  ad_id?: number;
  goods?: HomeGoodsRow[];
  product?: HotProductRow[];
}

/**
 * The rate is worked out from the sale price and the immediate discount alone, while
 * `discountedPrice` is passed on as it came. Missing amounts count as 0, and a missing coupon
 * becomes null.
 */
export const toProducts = (row: HotProductRow) => ({
  id: row.id,
  salePrice: row.sale_price,
  discountedPrice: row.discounted_price,
  discountRate: calculatePrice(row.sale_price, row.immediate_discount_amt ?? 0).discountRate,
  thumbnail: { uri: row.imageUrl?.[0] },
  brandName: row.brand_name_ko,
  productName: row.goodsNm,
  cosmeticBrandId: row.cosmetic?.brandId,
  originCosmetic: row.cosmetic,
  couponId: row.couponId ?? null,
  promotionText: row.promotion_text ?? 0,
  immediateDiscountAmt: row.immediate_discount_amt ?? 0,
  additionDiscountAmt: row.addition_discount_amt ?? 0,
});

export type HotProduct = ReturnType<typeof toProducts>;

/**
 * A union, so that a test of `isProduct` also settles the type of `cosmetics`; the two must be set
 * together.
 */
type Goods = { brandId?: number; brandName?: string } & (
  | { isProduct: true; cosmetics: HotProduct[] }
  | { isProduct: false; cosmetics: HomeCosmetics[] }
);

/**
 * The brand is that of the first entry, even if others differ. Products without a known brand name
 * get '', whereas an empty list of cosmetics leaves it undefined; `Header` draws its brand block
 * for the former and not for the latter.
 */
function toGoods({ isProduct, product, goods }: HotRow): Goods {
  if (isProduct) {
    const { brandId, brandName = '' } = product?.[0]?.cosmetic ?? {};
    return { isProduct: true, cosmetics: product?.map(toProducts) ?? [], brandId, brandName };
  }
  const cosmetics = goods?.map(toCosmetics) ?? [];
  return { isProduct: false, cosmetics, brandId: cosmetics[0]?.brandId, brandName: cosmetics[0]?.brandName };
}

/**
 * An empty name counts as no file, so no address is built from it.
 */
const fileOf = (name: string | undefined) => (name ? { uri: getHomeHotContentUri(name) } : undefined);

/**
 * The preview falls back to the full video when the small one is missing or empty. `goods` adds
 * the brand, the list and the `isProduct` that matches it, in place of the raw flag.
 */
function toHotContentItem(row: HotRow) {
  const { id, title, subTitle, link, info, buttonType, sticker } = row;
  const goods = toGoods(row);
  return {
    id,
    title,
    subTitle,
    link,
    info,
    buttonType,
    sticker,
    thumbnail: fileOf(row.image),
    video: fileOf(row.video),
    previewVideo: fileOf(row.video_small || row.video),
    brandIcon: goods.brandId ? { uri: getCosmeticBrandImage(goods.brandId) } : undefined,
    isAd: Boolean(row.isAd),
    isAdMark: Boolean(row.isAdMark),
    adId: row.ad_id,
    ...goods,
  };
}

export type HotContentItem = ReturnType<typeof toHotContentItem>;

/**
 * Rows marked 'N' stay out of the shuffle and are merged into its result one at a time, lowest
 * place first. A `sequence` of 3 means index 2, and a missing one counts as 1, index 0. Reading
 * comes after the ordering, so when a row is dropped, those behind it move up.
 */
export function extractHots({ content }: { content: string }) {
  const rows = nullFilterParseJson<HotRow>(content, []);
  const placeOf = ({ sequence }: HotRow) => (sequence ?? 1) - 1;
  const ordered = rows
    .filter(({ isRandom }) => isRandom === 'N')
    .sort((a, b) => placeOf(a) - placeOf(b))
    .reduce(
      (list, row) => merge([row], placeOf(row), list),
      shuffled(rows.filter(({ isRandom }) => isRandom !== 'N')),
    );
  const items = readEach(ordered, toHotContentItem);
  return items.length > 0 ? { type: 'Hots' as const, content: items } : getEmptyContent();
}

/** How analytics name the cosmetic behind an entry. A product that sells none has nothing to tell. */
export function toGoodsLog(entry: HotProduct | HomeCosmetics) {
  // `name` exists on cosmetics only; products have `productName`. Adding a `name` to `toProducts`
  // would send products down this branch.
  if ('name' in entry) return { goods_id: generateGoodsId(entry.id), goods_name: entry.name };
  if (!entry.originCosmetic) return undefined;
  const { shopId, goodsNo, optionNo: chasu, goodsName } = entry.originCosmetic;
  return { goods_id: generateGoodsId({ shopId, goodsNo, chasu }), goods_name: goodsName };
}

/**
 * Entries with nothing to tell are skipped before the split, so both lists have the same length
 * and the same index means the same cosmetic.
 */
export function getGoodsInfoForLog({ cosmetics }: HotContentItem) {
  const logs = cosmetics.flatMap((entry) => toGoodsLog(entry) ?? []);
  return { goodsId: logs.map((log) => log.goods_id), goodsName: logs.map((log) => log.goods_name) };
}

/** What every event about a hot content says of it. */
export const toContentLog = ({ isProduct, title, id, info }: HotContentItem) => ({
  type: isProduct ? 'product' : 'goods',
  contents_name: title,
  banner_id: id,
  banner_name: info ?? null,
});
