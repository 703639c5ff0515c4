import { needed } from '@/api/graphql/answer';
import { goodsDetail, goodsSuggestAll } from '@/api/graphql/goods';
import { getReviewMeta } from '@/api/graphql/reviews';
import { shopGoodsProducts } from '@/api/graphql/shop';
import { logError } from '@/api/logging/errors';
import type { CosmeticInfo, GoodsKey } from '@/entities/cosmetic/options/rules';
import { getAllEventStatus } from '@/entities/product/matchingEvents';

/** The shop's products of a cosmetic; null where the shop does not sell it, or did not answer. */
export const getProductIds = async ({ shopId, goodsNo, saleYn }: CosmeticInfo) =>
  saleYn === 'Y' ? ((await shopGoodsProducts(`${shopId}_${goodsNo}`)) ?? null) : null;

/** A cosmetic with its products, and the one of them that takes part in the matching discount. */
export async function getCosmeticsInfo(shopId: number, goodsNo: number, isQualified: boolean) {
  const reply = await needed(goodsDetail(shopId, goodsNo));
  if (!reply.detail?.info) return null;
  const products = (await getProductIds(reply.detail.info)) ?? [];
  const events = (products.length > 0 && (await getAllEventStatus(isQualified))) || [];
  const eventProductId = products.find((id) => events.some(({ productId }) => productId === id)) ?? null;
  return { goodsDetail: reply, products, eventProductId };
}

export async function getCosmeticReview({ shopId, goodsNo }: GoodsKey) {
  try {
    return { reviewMeta: await getReviewMeta(shopId, goodsNo) };
  } catch (error) {
    logError('Cosmetic_review_api_Error : ', error);
    return { reviewMeta: undefined };
  }
}

/** The same for screens that offer to ask again: rejects when it could not be read. */
export const readReviewMeta = (goods: GoodsKey) =>
  needed(getCosmeticReview(goods).then(({ reviewMeta }) => reviewMeta));

const onFilterDiscontinuedCosmetics = <Row extends { endYn: string | null }>(rows: readonly Row[]) =>
  rows.filter(({ endYn }) => endYn !== 'D');

/** Cosmetics that go well with one, for whoever likes it. */
export async function getCosmeticSuggestGoods(
  { shopId, goodsNo, goodsCateId, goodsCate, goodsBrand }: CosmeticInfo,
  option = 0,
) {
  const related = await needed(
    goodsSuggestAll({ shopId, goodsNo, option, cateId: goodsCateId, cateName: goodsCate, brand: goodsBrand }),
  );
  return onFilterDiscontinuedCosmetics(related);
}

export type Suggestion = Awaited<ReturnType<typeof getCosmeticSuggestGoods>>[number];
