import { findOrderSheet } from '@/api/shop';
import type { PriceDetermineFactors } from '../model/types';
import { generateOrderSheet } from '../parsers/OrderSheetParser';
import { OrderSheetCouponHandler } from './OrderSheetCouponHandler';
import { accepted } from './refusal';

export const withoutDiscounts = (factors: PriceDetermineFactors): PriceDetermineFactors => ({
  ...factors,
  productCoupons: [],
  cartCoupons: [],
  points: { ...factors.points, appliedExternalPoint: 0 },
});

/**
 * How a sheet stands by now: what its products cost, and what still holds of the coupons and the shopping money.
 * Rejects when it can't be read.
 */
export async function readSheetAgain(
  orderSheetNo: string,
  { points, productCoupons, cartCoupons }: PriceDetermineFactors,
) {
  const applied = { productCoupons, cartCoupons };
  const { commonFactors, priceDetermineFactors } = generateOrderSheet(
    await accepted(findOrderSheet(orderSheetNo)),
    undefined,
    {},
  );
  // Coupons that can't be tried now are tried by the price.
  const coupons = await new OrderSheetCouponHandler(orderSheetNo).refreshed(applied).catch(() => applied);
  const { externalPoint } = priceDetermineFactors.points;
  const appliedExternalPoint = points.appliedExternalPoint <= externalPoint ? points.appliedExternalPoint : 0;
  return {
    deliveryUnits: commonFactors.deliveryUnits,
    factors: { ...coupons, points: { ...points, externalPoint, appliedExternalPoint } },
  };
}
