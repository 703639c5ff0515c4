/*
 * Fetches one claim from the shop and turns it into the record a detail screen shows. Small
 * converters each take the whole claim and pick out one section; two larger ones join them into
 * the cancel and the refund record. The reader at the end puts the request in front of either.
 */
import { DOT_DATE_FORMAT, getClaimOrderDetail, type ClaimDetail } from '@/api/shop';
import { CLAIM_REASON_TYPE } from '@/entities/product/constants';
import { convertDate, toShopImage, unescapeText } from '@/entities/product/formats';
import { addressLine } from '../detail/record';
import { getRefundPrice, isFinished } from '../refunds';

/** Nothing as long as the shop doesn't say what comes back. */
const getClaimPrice = ({ claimPriceInfo: info }: ClaimDetail) =>
  info && { ...getRefundPrice([info]), refundTypeLabel: info.refundTypeLabel };

/**
 * A claim without an address gives an object with three undefined fields, so screens can read from
 * it without a check.
 */
const getRefundAddress = ({ returnAddress: from }: ClaimDetail) => ({
  returnName: from?.name,
  returnContact: from?.contact1,
  returnAddress: from && addressLine(from.zipCd, from.address, from.detailAddress),
});

/**
 * A missing list becomes an empty one. A product without a price keeps an undefined price and
 * isn't shown as 0.
 */
const convertRefundOrderOptions = ({ claimedOptions }: ClaimDetail) =>
  (claimedOptions ?? []).map((option) => ({
    imageUrl: toShopImage(option.imageUrl)?.uri,
    optionName: option.optionValue,
    claimStatusTypeLabel: option.claimStatusTypeLabel,
    orderCount: option.orderCnt,
    productName: unescapeText(option.productName),
    price: option.price?.buyAmt,
    optionUsed: option.optionUsed,
    productNo: option.productNo,
  }));

/**
 * A reason type that isn't in the table becomes an empty text, so the row stays but shows no raw
 * code.
 */
const getClaimInfo = (claim: ClaimDetail) => ({
  claimDate: convertDate(claim.claimYmdt, DOT_DATE_FORMAT),
  claimReason: CLAIM_REASON_TYPE[claim.claimReasonType] ?? '',
  claimReasonDetail: claim.claimReasonDetail,
});

/**
 * Only the first picture is used. The null at the end is what the screen tests for.
 */
const getRefundInfo = (claim: ClaimDetail) => ({
  ...getClaimInfo(claim),
  claimReasonImageUrl: toShopImage(claim.claimImageUrls?.[0])?.uri ?? null,
});

// The first line speaks for the whole claim.
const getRefundStatusAndTypeLabel = ({ claimedOptions }: ClaimDetail) => ({
  claimStatusTypeLabel: claimedOptions?.[0]?.claimStatusTypeLabel ?? '',
  isFinishedClaim: isFinished(claimedOptions?.[0]?.claimStatusType),
});

/**
 * The first product's state decides whether the claim is finished: if the first is finished and
 * the second isn't, the whole counts as finished.
 */
export const convertCancelClaim = (claim: ClaimDetail) => ({
  cancelProducts: convertRefundOrderOptions(claim),
  cancelInfo: getClaimInfo(claim),
  refundPriceInfo: getClaimPrice(claim),
  isFinishedClaim: isFinished(claim.claimedOptions?.[0]?.claimStatusType),
});

/**
 * Carries the same parts as a cancel, plus the return address and the status label inside
 * refundInfo.
 */
function convertRefundClaim(claim: ClaimDetail) {
  const { claimStatusTypeLabel, isFinishedClaim } = getRefundStatusAndTypeLabel(claim);
  return {
    refundProducts: convertRefundOrderOptions(claim),
    refundInfo: { ...getRefundInfo(claim), claimStatusTypeLabel },
    refundPriceInfo: getClaimPrice(claim),
    returnAddress: getRefundAddress(claim),
    isFinishedClaim,
  };
}

/**
 * Derived from the converters, so a field added there reaches the screens' props without a second
 * definition.
 */
export type CancelOrderDetail = ReturnType<typeof convertCancelClaim>;
export type RefundOrderDetail = ReturnType<typeof convertRefundClaim>;

const reader =
  <Claim>(convert: (claim: ClaimDetail) => Claim) =>
  async (orderOptionNo: number) => {
    const result = await getClaimOrderDetail(orderOptionNo);
    // A failed request gives null and doesn't throw, and ReadPage treats null as no data.
    return result.isOk() ? convert(result.value()) : null;
  };

export const getCancelOrderDetail = reader(convertCancelClaim);
export const getRefundOrderDetail = reader(convertRefundClaim);
