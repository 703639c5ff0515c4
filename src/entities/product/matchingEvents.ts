import { graphqlApi, needed } from '@/api/graphql';
import { getMultipleProducts, type BuyingItem } from '@/api/shop';
import { outdate } from '@/store/queryCache';
import { addCart, makeOrderSheet } from '../cart/service';
import { couponsKey, getCopies, getMyCoupons } from '../coupon/service';
import {
  eventOf,
  getMatchedCoupon,
  offerOf,
  toEventItemDetail,
  type MatchCouponEntry,
  type MatchingEventContext,
  type MatchingEventItem,
} from './matchingDiscount';

// People qualify for the matching discount with a skin-matching result.

export async function getAllEventStatus(isQualified: boolean) {
  const entries = await graphqlApi.shopListMatchCoupon();
  return entries ? getMatchedCoupon(entries, isQualified) : undefined;
}

/** Nothing when the shop can't say. */
async function getAllEventProducts(productNos: number[]) {
  const result = await getMultipleProducts(productNos);
  return result.isOk() ? result.value().products : undefined;
}

/** The first cosmetic of each product. */
export async function getGoodsByProductIds(productNos: number[]) {
  const links = await needed(graphqlApi.shopProductGoods(productNos));
  return new Map(links.map(({ productNo, goodsId }) => [productNo, goodsId[0]]));
}

const addGoodsIdOnDetail = (
  items: MatchingEventItem[],
  goodsIds: Awaited<ReturnType<typeof getGoodsByProductIds>> | undefined,
) => items.map((item) => ({ ...item, cosmeticsId: goodsIds?.get(item.productId) }));

/** All running events with their products; nothing when they can't be read. */
export async function loadEventItems(isQualified: boolean): Promise<MatchingEventItem[] | undefined> {
  const events = await getAllEventStatus(isQualified);
  if (!events?.length) return events && [];
  // A product may have had an event before.
  const productNos = [...new Set(events.map(({ productId }) => productId))];
  const [products, cosmetics] = await Promise.all([
    getAllEventProducts(productNos),
    // Whoever presses an item that lacks its cosmetic asks again.
    getGoodsByProductIds(productNos).catch(() => undefined),
  ]);
  if (!products) return undefined;
  const items = products.flatMap((product) => {
    const event = eventOf(events, product.baseInfo.productNo);
    return event ? toEventItemDetail(event, product) : [];
  });
  return addGoodsIdOnDetail(items, cosmetics);
}

const heldCoupons = (entries: readonly MatchCouponEntry[]) =>
  getMyCoupons({ pageNumber: 1, pageSize: 10, couponNos: entries.flatMap(({ couponNos }) => couponNos) });

/** Null when the product has no event. Rejects when that can't be read. */
export async function loadOneEventItem(
  isQualified: boolean,
  productNo: number | undefined,
): Promise<MatchingEventItem | null> {
  if (!productNo) return null;
  const entries = await needed(graphqlApi.shopProductMatchCoupon([productNo]));
  if (entries.length === 0) return null;
  const held = await heldCoupons(entries);
  const event = eventOf(getMatchedCoupon(entries, isQualified, held.coupons), productNo);
  const [product] = await needed(getAllEventProducts([productNo]));
  return event && product ? toEventItemDetail(event, product) : null;
}

/** Nothing when nobody can say whether there is an event, or whether the person holds its coupon. */
export async function getProductDetailMatchingEventContext(
  productNo: number,
): Promise<MatchingEventContext | undefined> {
  const entries = await graphqlApi.shopProductMatchCoupon([productNo]);
  if (!entries) return undefined;
  if (entries.length === 0) return { isMatchingItem: false };
  const held = await heldCoupons(entries);
  if (held.hasFailed) return undefined;
  const { standing, coupon, maxCoupon } = offerOf(entries, held.coupons) ?? {};
  return { isMatchingItem: true, standing, matchingCoupon: coupon, maxCoupon };
}

/**
 * The number of the product with which a cosmetic takes part, if it does. Rejects when that can't be read.
 * `goodsKey`: shop id and goods number, joined by "_".
 */
export async function findEventProduct(goodsKey: string) {
  const [discount, productNos] = await Promise.all([
    needed(graphqlApi.shopGoodsMatchCoupon(goodsKey)),
    needed(graphqlApi.shopGoodsProducts(goodsKey)),
  ]);
  return discount.length > 0 ? productNos[0] : undefined;
}

/** Null when there is none, or when the shop can't say: a matching does without. */
export async function getEventItemDetail(goodsKey: string) {
  const productNo = await findEventProduct(goodsKey);
  const products = productNo ? await getAllEventProducts([productNo]) : undefined;
  const info = products?.[0]?.baseInfo;
  if (!info) return null;
  return {
    name: info.productName,
    productId: info.productNo,
    brandName: info.brandNameKo,
    brandId: info.brandNo,
  };
}

/** Whether the coupon was issued; nothing when nobody can tell. */
export async function requestEventCoupon(productNo: number, couponNo: number, score: number) {
  const answer = await graphqlApi.shopRequestMatchCoupon(productNo, couponNo, score);
  void outdate(couponsKey);
  if (answer) return answer.code === 0;
  const copies = await getCopies([couponNo]);
  return copies?.length ? true : undefined;
}

export const addCartEventItemToCart = addCart;

export const getOrderSheetId = async (items: BuyingItem[]) => (await makeOrderSheet(items))?.orderSheetNo;
