import type { OrderOption, RefundPrice } from '@/api/shop';

/** What claims give back. An amount that the shop leaves out counts 0. */
export function getRefundPrice(refunds: readonly RefundPrice[]) {
  const sum = (read: (refund: RefundPrice) => number | undefined) =>
    refunds.reduce((total, refund) => total + (read(refund) ?? 0), 0);
  return {
    refundProductPayAmt: sum((refund) => refund.productAmtInfo?.immediateDiscountedPrice),
    refundDeliveryAmt: sum((refund) => refund.deliveryAmtInfo?.totalAmt),
    refundPayAmt: sum((refund) => refund.refundMainPayAmt),
    refundSubPayAmt: sum((refund) => refund.refundSubPayAmt),
    refundCartCouponAmt: sum((refund) => refund.subtractionAmtInfo?.cartCouponAmt),
    refundProductCouponAmt: sum((refund) => refund.productAmtInfo?.productCouponDiscountAmt),
  };
}

/** Asked of any line of the claim. */
export const isFinished = (claimStatus: OrderOption['claimStatusType']) =>
  claimStatus === 'CANCEL_DONE' || claimStatus === 'RETURN_DONE';
