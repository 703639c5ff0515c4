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

const convertRefundOrderOptions = ({ claimedOptions }: ClaimDetail) =>
  (claimedOptions ?? []).map((option) => ({
    imageUrl: attachHttpsToUri(option.imageUrl),
    optionName: option.optionValue,
    claimStatusTypeLabel: option.claimStatusTypeLabel,
    orderCount: option.orderCnt,
    productName: unescapeText(option.productName),
    price: option.price?.buyAmt ?? 0,
    optionUsed: option.optionUsed,
    productNo: option.productNo,
  }));

const getClaimInfo = (claim: ClaimDetail) => ({
  claimDate: convertDate(claim.claimYmdt, DOT_DATE_FORMAT),
  claimReason: CLAIM_REASON_TYPE[claim.claimReasonType] ?? '',
  claimReasonDetail: claim.claimReasonDetail,
});

const getRefundInfo = (claim: ClaimDetail) => ({
  ...getClaimInfo(claim),
  claimReasonImageUrl: toShopImage(claim.claimImageUrls?.[0])?.uri ?? null,
});

// The first line speaks for the whole claim.
const getRefundStatusAndTypeLabel = ({ claimedOptions }: ClaimDetail) => ({
  claimStatusTypeLabel: claimedOptions?.[0]?.claimStatusTypeLabel ?? '',
  isFinishedClaim: claimedOptions?.[0]?.claimStatusType === 'RETURN_DONE',
});

export const convertCancelClaim = (claim: ClaimDetail) => ({
  cancelProducts: convertRefundOrderOptions(claim),
  cancelInfo: getClaimInfo(claim),
  refundPriceInfo: getRefundPrice(claim),
  isFinishedClaim: claim.claimedOptions?.[0]?.claimStatusType === 'CANCEL_DONE',
});

function convertRefundClaim(claim: ClaimDetail) {
  const { claimStatusTypeLabel, isFinishedClaim } = getRefundStatusAndTypeLabel(claim);
  return {
    refundProducts: convertRefundOrderOptions(claim),
    refundInfo: { ...getRefundInfo(claim), claimStatusTypeLabel },
    refundPriceInfo: getRefundPrice(claim),
    returnAddress: getRefundAddress(claim),
    isFinishedClaim,
  };
}

export type CancelOrderDetail = ReturnType<typeof convertCancelClaim>;
export type RefundOrderDetail = ReturnType<typeof convertRefundClaim>;

const reader =
  <Claim>(convert: (claim: ClaimDetail) => Claim) =>
  async (orderOptionNo: number) => {
    const result = await getClaimOrderDetail(orderOptionNo);
    return result.isOk() ? convert(result.value()) : null;
  };

export const getCancelOrderDetail = reader(convertCancelClaim);
export const getRefundOrderDetail = reader(convertRefundClaim);
