import { DOT_DATE_FORMAT, getClaimOrderDetail, type ClaimDetail } from '@/api/shop';
import { CLAIM_REASON_TYPE } from '@/entities/product/constants';
import { attachHttpsToUri, convertDate, toShopImage, unescapeText } from '@/entities/product/formats';
import { addressLine } from '../detail/record';

/** An amount that the shop leaves out counts 0. */
const getRefundPrice = ({ claimPriceInfo: info }: ClaimDetail) => ({
  refundTypeLabel: info?.refundTypeLabel,
  refundProductPayAmt: info?.productAmtInfo?.immediateDiscountedPrice ?? 0,
  refundDeliveryAmt: info?.deliveryAmtInfo?.totalAmt ?? 0,
  refundPayAmt: info?.refundMainPayAmt ?? 0,
  refundSubPayAmt: info?.refundSubPayAmt ?? 0,
  refundCartCouponAmt: info?.subtractionAmtInfo?.cartCouponAmt ?? 0,
  refundProductCouponAmt: info?.productAmtInfo?.productCouponDiscountAmt ?? 0,
});

const getRefundAddress = ({ returnAddress: from }: ClaimDetail) => ({
  returnName: from?.name,
  returnContact: from?.contact1,
  returnAddress: from && addressLine(from.zipCd, from.address, from.detailAddress),
});

/** The first line speaks for the whole claim. */
export function convertClaim(claim: ClaimDetail, finishedState: 'CANCEL_DONE' | 'RETURN_DONE') {
  const options = claim.claimedOptions ?? [];
  return {
    products: options.map((option) => ({
      imageUrl: attachHttpsToUri(option.imageUrl),
      optionName: option.optionValue,
      claimStatusTypeLabel: option.claimStatusTypeLabel,
      orderCount: option.orderCnt,
      productName: unescapeText(option.productName),
      price: option.price?.buyAmt ?? 0,
      optionUsed: option.optionUsed,
      productNo: option.productNo,
    })),
    claimDate: convertDate(claim.claimYmdt, DOT_DATE_FORMAT),
    claimReason: CLAIM_REASON_TYPE[claim.claimReasonType] ?? '',
    claimReasonDetail: claim.claimReasonDetail,
    claimReasonImageUrl: toShopImage(claim.claimImageUrls?.[0])?.uri ?? null,
    claimStatusTypeLabel: options[0]?.claimStatusTypeLabel ?? '',
    refundPriceInfo: getRefundPrice(claim),
    returnAddress: getRefundAddress(claim),
    isFinishedClaim: options[0]?.claimStatusType === finishedState,
  };
}

export type ClaimRecord = ReturnType<typeof convertClaim>;

const reader = (finishedState: Parameters<typeof convertClaim>[1]) => async (orderOptionNo: number) => {
  const result = await getClaimOrderDetail(orderOptionNo);
  return result.isOk() ? convertClaim(result.value(), finishedState) : null;
};

export const getCancelOrderDetail = reader('CANCEL_DONE');
export const getRefundOrderDetail = reader('RETURN_DONE');
