/*
 * Shows, issues and lists coupons, and reports a member's shopping money. A coupon is the offer
 * and an issued coupon is one person's copy of it, with its own end and use. The issuing routes
 * for one coupon, a product or an event each gather coupons and hand them to issueAll, which asks
 * whyNotDownloadable about each and lets issueCoupon write the copies. The other routes read from
 * the world and turn records into the shop's field names.
 */
import { Hono } from 'hono';
import { shopEndpoints } from '../../src/api/shop/endpoints';
import type { IssuableCoupon, MemberCoupon } from '../../src/api/shop/records/coupons';
import { answer, answerMember } from '../answer';
import { stamp, world } from '../world';
import type { Coupon, IssuedCoupon } from '../world/shop/coupons';
import { askedExhibition } from './exhibitions';
import { copyOf, issueCoupon, isUsable, shoppingMoneyOf, whyNotDownloadable } from './holdings';
import { askedProduct } from './products';
import { refuse } from './refusal';
import { isInPeriod, listed, shopPage, toShopPage } from './search';

export const couponRoutes = new Hono();

/**
 * The kind of discount is read from the amount: 3000 gives fixedAmt true, while an amount of 0
 * with a rate of 15 gives false.
 */
const discountInfo = ({ amount, rate, maxAmount }: Coupon) => ({
  fixedAmt: amount > 0,
  discountAmt: amount,
  discountRate: rate,
  maxDiscountAmt: maxAmount,
});

/**
 * Joins a copy with its coupon: discount and name come from the coupon, but end, reason and use
 * from the copy. The coupon must still exist for as long as copies of it do.
 */
function toMemberCoupon(copy: IssuedCoupon): MemberCoupon {
  const coupon = world.coupons.get(copy.couponId)!;
  return {
    ...discountInfo(coupon),
    couponNo: coupon.id,
    couponIssueNo: copy.id,
    couponType: coupon.type,
    couponName: coupon.name,
    minSalePrice: coupon.minPrice,
    useEndYmdt: stamp(copy.endsAt),
    reason: copy.reason || undefined,
    used: Boolean(copy.usedAt),
  };
}

/**
 * For a visitor without an id no copy is found, so couponIssueNo stays undefined and downloadable
 * depends on the coupon's dates and condition alone.
 */
const toIssuable = (coupon: Coupon, userId: number | undefined): IssuableCoupon => ({
  couponNo: coupon.id,
  couponIssueNo: copyOf(coupon.id, userId)?.id,
  couponType: coupon.type,
  couponName: coupon.name,
  downloadable: !whyNotDownloadable(coupon, userId),
  discountInfo: { ...discountInfo(coupon), useProductCoupon: coupon.isCombinable },
  useConstraint: {
    minSalePrice: coupon.minPrice,
    useEndYmdt: coupon.endsAt ? stamp(coupon.endsAt) : undefined,
    useDays: coupon.useDays,
  },
});

const askedCoupon = (couponNo: string | number) =>
  world.coupons.get(Number(couponNo)) ?? refuse('쿠폰을 찾을 수 없어요.', 404);

/**
 * Coupons with a condition are left out, so those for a matching or a first order don't show up
 * beside a product and aren't issued with its others.
 */
const offeredWith = (productNo: string | number | undefined) => {
  const { id } = askedProduct(productNo);
  return world.coupons.filter(({ productIds, condition }) => !condition && productIds.includes(id));
};

/** Issues those that the person can have, and says why not the others. */
function issueAll(coupons: Coupon[], userId: number) {
  // The reasons must be collected before anything is issued. Afterwards the new copies would make
  // whyNotDownloadable report the coupons just given as already received.
  const issueFailCoupons = coupons
    .flatMap((coupon) => whyNotDownloadable(coupon, userId) ?? [])
    .map((failMessage) => ({ failMessage }));
  const issued = coupons.filter((coupon) => !whyNotDownloadable(coupon, userId));
  for (const coupon of issued) issueCoupon(coupon, userId);
  return {
    issuedCoupons: listed(issued.map(({ id, name }) => ({ couponNo: id, couponName: name }))),
    issueFailCoupons: listed(issueFailCoupons),
  };
}

answerMember(couponRoutes, shopEndpoints.coupons, (asked, person) => {
  // Empty pieces go before the conversion, since Number would turn them into 0: "3,,5" becomes 3
  // and 5. Without couponNos the list is undefined and doesn't filter.
  const numbers = asked.couponNos?.split(',').filter(Boolean).map(Number);
  // The usable filter compares text, as it comes from the query: 'true' keeps usable copies,
  // 'false' the used or expired ones, and leaving it out keeps both.
  const copies = world.issuedCoupons
    .where('userId', person.id)
    .filter(isInPeriod(asked))
    .filter(
      (copy) =>
        (!asked.usable || String(isUsable(copy)) === asked.usable) &&
        (!numbers || numbers.includes(copy.couponId)),
    )
    .sort((a, b) => (asked.desc === 'true' ? b.at - a.at : a.at - b.at));
  return toShopPage(copies, asked, toMemberCoupon);
});

answerMember(couponRoutes, shopEndpoints.couponSummary, (_, person) => ({
  usableCouponCnt: world.issuedCoupons.where('userId', person.id).filter(isUsable).length,
}));

answer(couponRoutes, shopEndpoints.productCoupons, ({ productNo }, person) =>
  offeredWith(productNo).map((coupon) => toIssuable(coupon, person?.id)),
);

answerMember(couponRoutes, shopEndpoints.issueCoupon, ({ couponNo }, person) => {
  const coupon = askedCoupon(couponNo);
  const { issuedCoupons, issueFailCoupons } = issueAll([coupon], person.id);
  // One coupon went in, so it is either issued or has a failure message; that is why the first
  // failure can be read without a check.
  return issuedCoupons?.[0] ?? refuse(issueFailCoupons![0]!.failMessage, 400, undefined, 200);
});

answerMember(couponRoutes, shopEndpoints.issueProductCoupons, ({ productNo }, person) =>
  issueAll(offeredWith(productNo), person.id),
);

// Numbers in the exhibition that belong to no coupon are passed over, and the rest are still
// issued.
answerMember(couponRoutes, shopEndpoints.issueEventCoupons, ({ eventNo }, person) =>
  issueAll(
    askedExhibition(eventNo).couponIds.flatMap((id) => world.coupons.get(id) ?? []),
    person.id,
  ),
);

answerMember(couponRoutes, shopEndpoints.shoppingMoney, (_, person) => ({
  totalAvailableAmt: shoppingMoneyOf(person.id),
}));

answerMember(couponRoutes, shopEndpoints.shoppingMoneyHistory, (asked, person) => {
  // The sign of the amount decides the kind: below zero is SUB, anything else ADD.
  const entries = world.moneyEntries
    .where('userId', person.id)
    .filter(isInPeriod(asked))
    .filter(
      ({ amount }) => !asked.accumulationReason || asked.accumulationReason === (amount < 0 ? 'SUB' : 'ADD'),
    )
    .sort((a, b) => b.at - a.at);
  // The total is the whole balance, whatever period, reason or page was asked for. The items carry
  // amounts without a sign, so -500 is sent as 500 with DEDUCTION to tell the direction.
  return {
    totalAmt: String(shoppingMoneyOf(person.id)),
    items: listed(
      shopPage(entries, asked).map(({ amount, reason, isManual, at, expiresAt }) => ({
        accumulationAmt: Math.abs(amount),
        registerYmdt: stamp(at),
        expireYmdt: expiresAt ? stamp(expiresAt) : undefined,
        accumulationReserveReason: isManual ? 'ADD_MANUAL' : amount < 0 ? 'SUB_PAYMENT_USED' : 'ADD_EVENT',
        accumulationReserveReasonDisplay: isManual ? undefined : reason,
        reasonDetail: isManual ? reason : undefined,
        accumulationStatusGroupType: amount < 0 ? 'DEDUCTION' : 'PAYMENT',
      })),
    ),
  };
});
