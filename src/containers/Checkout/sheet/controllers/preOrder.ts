import { isUnanswered } from '@/api/rest/isDone';
import { shopPreOrder } from '@/api/rest/orders';
import { checkShopAuth } from '@/api/shop';
import type { CommonFactors, PriceDetermineFactors } from '../model/types';

export type MatchingDiscount = {
  adminId: number;
  couponMeta: readonly { couponId: number; discountValue: number }[];
};

/** Which events the applied product coupons came from. */
export const getOrderCouponContext = (
  events: readonly MatchingDiscount[],
  { productCoupons }: PriceDetermineFactors,
) =>
  productCoupons.flatMap((applied) =>
    events.flatMap(({ adminId, couponMeta }) =>
      couponMeta
        .filter(({ couponId }) => couponId === applied.couponId)
        .map(({ couponId, discountValue }) => ({
          couponId: adminId,
          couponNo: couponId,
          discount: discountValue,
        })),
    ),
  );

/** The ticket is 0 where none was issued. Nothing comes once the person was told of the network and chose to go back. */
export async function getReviewTicketContext(
  { reviewTicketContext: { source } }: CommonFactors,
  orderCouponContext: ReturnType<typeof getOrderCouponContext>,
) {
  // The ticket is issued to the member number, which only the whole sign-in brings.
  await checkShopAuth();
  const answer = await shopPreOrder(source, orderCouponContext).catch(() => undefined);
  return isUnanswered(answer) ? undefined : { source, ticket: answer?.payload ?? 0 };
}
