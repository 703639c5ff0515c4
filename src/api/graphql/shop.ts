/*
 * Sends the shop's GraphQL requests and reshapes their answers for the app. A function gives a
 * document and its variables to `queryWrapper` or `mutateOnce`, then names the wanted field of the
 * answer for `unwrap` or `rowsOf`. Where columns may be null, `filled` runs a mapping over the
 * result that puts empty texts, zeros or empty lists in their place. Answers without such a
 * mapping go out with their nulls, so their callers have to expect them.
 */
import type { ResultOf } from 'gql.tada';
import { done, filled, rowsOf, unwrap } from './answer';
import { mutateOnce, queryWrapper } from './client';
import { graphqlDocuments as documents } from './documents';

export const shopRoot = () => unwrap(queryWrapper(documents.SHOP_ROOT), 'shopRoot');

/**
 * Taken from the past sections, but also the lower bound for the rows of the home page: those may
 * have more fields than these, not fewer.
 */
type DealRow = ResultOf<typeof documents.SHOP_PAST_SECTIONS>['shopPastSections'][number];

/** A running deal needs no title, a coming one no end. */
const fillDeal = <Deal extends DealRow>({ begin, end, title, ...deal }: Deal) => ({
  ...deal,
  begin: begin ?? '',
  end: end ?? '',
  title: title ?? '',
});
/**
 * A null list becomes an empty one. The explicit `<Deal>` keeps the fields that a row has beyond
 * `DealRow` in the resulting type.
 */
const fillDeals = <Deal extends DealRow>(deals: Deal[] | null) => (deals ?? []).map(fillDeal<Deal>);

/**
 * A null home stays null instead of becoming an object with three empty lists, so callers can tell
 * "no home" from "no deals".
 */
export const shopHome = () =>
  filled(
    unwrap(queryWrapper(documents.SHOP_HOME), 'shopHome'),
    (home) =>
      home && {
        section: home.section,
        current: fillDeals(home.current),
        next: fillDeals(home.next),
        past: fillDeals(home.past),
      },
  );

export const shopContents = (kind: string, template: number) =>
  rowsOf(queryWrapper(documents.SHOP_CONTENTS, { kind, template }), 'shopContents');

/**
 * Gives the rows the same defaults as `past` in `shopHome`, so both can be shown by the same code.
 */
export const shopPastSections = () =>
  filled(unwrap(queryWrapper(documents.SHOP_PAST_SECTIONS), 'shopPastSections'), fillDeals);

/** What the app's own back end knows of a shop product: its cosmetics, their reviews and the seller. */
export const shopProductDetail = (productNo: number) =>
  filled(
    unwrap(queryWrapper(documents.SHOP_PRODUCT_DETAIL, { productNo }), 'shopProductDetail'),
    (detail) => ({
      goods: (detail?.goods ?? []).map(({ goodsNm, goodsCate, flags, reviews, ...cosmetic }) => ({
        ...cosmetic,
        goodsNm: goodsNm ?? '',
        goodsCate: goodsCate ?? '',
        flags: flags ?? 0,
        reviews: reviews ?? 0,
      })),
      reviews: (detail?.reviews ?? []).map((rows) =>
        rows.map(({ chasu, ...review }) => ({ ...review, chasu: chasu ?? 0 })),
      ),
      brand: detail?.brand,
      brandLike: detail?.brandLike ?? false,
    }),
  );

/**
 * Passes on just the two named columns; one that is added to the query has to be added here too. A
 * product without goods keeps its row: `goodsId` null becomes `[]`.
 */
export const shopProductGoods = (productNos: number[]) =>
  filled(rowsOf(queryWrapper(documents.SHOP_PRODUCT_GOODS, { productNos }), 'shopProductGoods'), (rows) =>
    rows.map(({ productNo, goodsId }) => ({ productNo, goodsId: goodsId ?? [] })),
  );

/** `goodsKey`: shop id and goods number joined by "_". */
export const shopGoodsProducts = (goodsKey: string) =>
  rowsOf(queryWrapper(documents.SHOP_GOODS_PRODUCTS, { goodsKey }), 'shopGoodsProducts');

export const shopProduct2Products = (productNos: number[]) =>
  unwrap(queryWrapper(documents.SHOP_PRODUCT_PAIRS, { productNos }), 'shopProduct2Products');

/**
 * The answers for one cosmetic and for products go through `matchCoupons` as well, so their
 * queries have to select fields that fit this type.
 */
type MatchCoupons = ResultOf<typeof documents.SHOP_LIST_MATCH_COUPON>['shopListMatchCoupon'];

/** Events that give a coupon by how well a cosmetic suits a person; one without coupons is none. */
const matchCoupons = (request: Promise<MatchCoupons | undefined>) =>
  filled(request, (answer) =>
    (answer?.coupons ?? []).flatMap(({ couponNos, ...event }) =>
      couponNos?.length ? { ...event, couponNos } : [],
    ),
  );

export const shopGoodsMatchCoupon = (goodsKey: string) =>
  matchCoupons(unwrap(queryWrapper(documents.SHOP_GOODS_MATCH_COUPON, { goodsKey }), 'shopGoodsMatchCoupon'));

/**
 * Without a `count` the variable is undefined; no default is chosen here.
 */
export const shopListMatchCoupon = (count?: number) =>
  matchCoupons(unwrap(queryWrapper(documents.SHOP_LIST_MATCH_COUPON, { count }), 'shopListMatchCoupon'));

export const shopProductMatchCoupon = (productNos: number[]) =>
  matchCoupons(
    unwrap(queryWrapper(documents.SHOP_PRODUCT_MATCH_COUPON, { productNos }), 'shopProductMatchCoupon'),
  );

/** `code` 0: issued. */
export const shopRequestMatchCoupon = (productNo: number, couponNo: number, score: number) =>
  unwrap(
    mutateOnce(documents.SHOP_REQUEST_MATCH_COUPON, { productNo, couponNo, score }),
    'shopRequestMatchCoupon',
  );

/** Asks for a sold-out product to be sold again. */
export const shopEncoreProduct = (productNo: number) =>
  done(mutateOnce(documents.SHOP_ENCORE_PRODUCT, { productNo }));

/**
 * A null balance reads as 0, so callers can't tell it from an account without points.
 */
export const shopUserPoints = () =>
  filled(unwrap(queryWrapper(documents.SHOP_USER_POINTS), 'shopUserPoints'), (points) => points ?? 0);

export const shopPointHistory = (offset: number, limit: number, reason: 'ADD' | 'SUB') =>
  rowsOf(queryWrapper(documents.SHOP_POINT_HISTORY, { offset, limit, reason }), 'shopPointHistory');

/**
 * Whether the points became shopping money; nothing when no answer came. The same amount of what was `held` then is
 * the same press: who sees fewer points exchanges more of them.
 */
export async function shopExchangePoint(amount: number, held: number): Promise<boolean | undefined> {
  // `held` is not sent as a variable, it only goes into the text: 500 of 2000 gives "500 of 2000
  // points" however often it is pressed, while the next exchange, at 1500 held, gives "500 of 1500
  // points".
  const answer = await mutateOnce(documents.SHOP_EXCHANGE_POINT, { amount }, `${amount} of ${held} points`);
  if (!answer) return undefined;
  // A refusal is a definite no. After any other error the outcome is unknown, which must not be
  // told as false.
  if ('error' in answer) return answer.isRefusal ? false : undefined;
  // Zero and above count as success. A missing or empty list falls back to -1: `[0]` gives true,
  // `[-3]` and `[]` give false.
  return (answer.shopExchangePoint?.[0] ?? -1) >= 0;
}

export const shopProductPoints = (productNos: number[]) =>
  unwrap(queryWrapper(documents.SHOP_PRODUCT_POINTS, { productNos }), 'shopProductPoints');

export const shopReviewStatus = (orderNo: string, productNo: number, optionNo: number) =>
  unwrap(queryWrapper(documents.SHOP_REVIEW_STATUS, { orderNo, productNo, optionNo }), 'shopReviewStatus');

export const shopListReviewStatus = (orderNos: string[]) =>
  unwrap(queryWrapper(documents.SHOP_LIST_REVIEW_STATUS, { orderNos }), 'shopListReviewStatus');

export const shopOrderHistory = () => rowsOf(queryWrapper(documents.SHOP_ORDER_HISTORY), 'shopOrderHistory');

export const myShop = () => unwrap(queryWrapper(documents.MY_SHOP), 'myShop');
