import { unwrap } from './answer';
import { mutateOnce, queryWrapper } from './client';
import { graphqlDocuments as documents } from './documents';

export const shopRoot = () => unwrap(queryWrapper(documents.SHOP_ROOT), 'shopRoot');

export const shopHome = () => unwrap(queryWrapper(documents.SHOP_HOME), 'shopHome');

export const shopContents = (kind: string, template: number) =>
  unwrap(queryWrapper(documents.SHOP_CONTENTS, { kind, template }), 'shopContents');

export const shopPastSections = () => unwrap(queryWrapper(documents.SHOP_PAST_SECTIONS), 'shopPastSections');

/** What the app's own back end knows of a shop product: its cosmetics, their reviews and the brand. */
export const shopProductDetail = (productNo: number) =>
  unwrap(queryWrapper(documents.SHOP_PRODUCT_DETAIL, { productNo }), 'shopProductDetail');

export const shopProductGoods = (productNos: number[]) =>
  unwrap(queryWrapper(documents.SHOP_PRODUCT_GOODS, { productNos }), 'shopProductGoods');

/** `goodsKey`: shop id and goods number joined by "_". */
export const shopGoodsProducts = (goodsKey: string) =>
  unwrap(queryWrapper(documents.SHOP_GOODS_PRODUCTS, { goodsKey }), 'shopGoodsProducts');

export const shopProduct2Products = (productNos: number[]) =>
  unwrap(queryWrapper(documents.SHOP_PRODUCT_PAIRS, { productNos }), 'shopProduct2Products');

export const shopGoodsMatchCoupon = (goodsKey: string) =>
  unwrap(queryWrapper(documents.SHOP_GOODS_MATCH_COUPON, { goodsKey }), 'shopGoodsMatchCoupon');

export const shopListMatchCoupon = (count?: number) =>
  unwrap(queryWrapper(documents.SHOP_LIST_MATCH_COUPON, { count }), 'shopListMatchCoupon');

export const shopProductMatchCoupon = (productNos: number[]) =>
  unwrap(queryWrapper(documents.SHOP_PRODUCT_MATCH_COUPON, { productNos }), 'shopProductMatchCoupon');

/** `code` 0: issued. */
export const shopRequestMatchCoupon = (productNo: number, couponNo: number, score: number) =>
  unwrap(
    mutateOnce(documents.SHOP_REQUEST_MATCH_COUPON, { productNo, couponNo, score }),
    'shopRequestMatchCoupon',
  );

/** Asks for a sold-out product to be sold again. */
export const shopEncoreProduct = (productNo: number) =>
  mutateOnce(documents.SHOP_ENCORE_PRODUCT, { productNo });

export const shopUserPoints = () => unwrap(queryWrapper(documents.SHOP_USER_POINTS), 'shopUserPoints');

export const shopPointHistory = (offset: number, limit: number, reason: 'ADD' | 'SUB') =>
  unwrap(queryWrapper(documents.SHOP_POINT_HISTORY, { offset, limit, reason }), 'shopPointHistory');

/**
 * The first entry is 0 or more when the points became shopping money. The same amount of what was `held` then is the
 * same press: who sees fewer points exchanges more of them.
 */
export const shopExchangePoint = (amount: number, held: number) =>
  unwrap(
    mutateOnce(documents.SHOP_EXCHANGE_POINT, { amount }, `${amount} of ${held} points`),
    'shopExchangePoint',
  );

export const shopProductPoints = (productNos: number[]) =>
  unwrap(queryWrapper(documents.SHOP_PRODUCT_POINTS, { productNos }), 'shopProductPoints');

export const shopReviewStatus = (orderNo: string, productNo: number, optionNo: number) =>
  unwrap(queryWrapper(documents.SHOP_REVIEW_STATUS, { orderNo, productNo, optionNo }), 'shopReviewStatus');

export const shopListReviewStatus = (orderNos: string[]) =>
  unwrap(queryWrapper(documents.SHOP_LIST_REVIEW_STATUS, { orderNos }), 'shopListReviewStatus');

export const shopOrderHistory = () => unwrap(queryWrapper(documents.SHOP_ORDER_HISTORY), 'shopOrderHistory');

export const myShop = () => unwrap(queryWrapper(documents.MY_SHOP), 'myShop');
