/*
 * Holds the data side of cancellations and returns: reading an order, checking a draft, and
 * building and sending the request. Returns build on cancellations: getRefundInfos filters the
 * result of getCancelInfos, refundRequestValidation adds the address to the checks, and
 * toRefundBody overrides parts of the cancel body. A draft should be validated before its body is
 * built, since toCancelBody fills in for a missing reason instead of failing.
 */
import * as shop from '@/api/shop';
import { convertOrderOptions, type OrderOptionRow } from '@/entities/order/rows';

export type ReasonType = shop.OrderDetail['claimReasonTypes'][number];
export type ReturnAddress = shop.ReturnRequest['returnAddress'];

export const MAX_REASON_LENGTH = 200;

/** What a claim is made from: one partner's lines that have no claim yet. */
export async function getCancelInfos(orderNo: string, partnerNo = 0) {
  const result = await shop.orderDetail(orderNo, { orderRequestType: 'NORMAL' });
  // A failed read and an order without partner groups both end as null, which getRefundInfos
  // passes on.
  if (!result.isOk() || !result.value().orderOptionsGroupByPartner) return null;
  const { orderOptionsGroupByPartner, claimReasonTypes, shippingAddress, deliveryMemo } = result.value();
  return {
    products: orderOptionsGroupByPartner
      .filter((partner) => partner.partnerNo === partnerNo)
      .flatMap(({ orderOptionsGroupByDelivery }) => orderOptionsGroupByDelivery)
      .flatMap(({ orderOptions }) => convertOrderOptions(orderOptions)),
    claimReasonTypes: claimReasonTypes ?? [],
    returnAddress: { ...shippingAddress, deliveryMemo },
  };
}

export type ClaimInfos = NonNullable<Awaited<ReturnType<typeof getCancelInfos>>>;

/** A confirmed purchase can't be returned. */
export async function getRefundInfos(orderNo: string, partnerNo?: number) {
  // An undefined partnerNo passed on here takes the default of getCancelInfos, 0.
  const infos = await getCancelInfos(orderNo, partnerNo);
  return (
    infos && {
      ...infos,
      products: infos.products.filter(({ orderStatusType }) => orderStatusType !== shop.BUY_CONFIRM),
    }
  );
}

export interface ClaimDraft {
  /** In the order in which they were chosen; each is claimed whole. */
  lines: readonly OrderOptionRow[];
  reason?: ReasonType;
  detail: string;
}

export const cancelRequestValidation = ({ lines, reason, detail }: ClaimDraft) =>
  lines.length > 0 && reason !== undefined && detail !== '';

export const refundRequestValidation = (draft: ClaimDraft, from: ReturnAddress) =>
  cancelRequestValidation(draft) &&
  [
    from.receiverAddress,
    from.receiverDetailAddress,
    from.receiverZipCd,
    from.receiverName,
    from.receiverContact1,
  ].every(Boolean);

export const toCancelBody = ({ lines, reason, detail }: ClaimDraft): shop.ClaimRequest => ({
  claimType: 'CANCEL',
  saveBankAccountInfo: false,
  refundsImmediately: true,
  backAccountInfo: null,
  claimReasonDetail: detail,
  responsibleObjectType: reason?.responsibleObjectType ?? null,
  claimReasonType: reason?.claimReasonType ?? '',
  claimedProductOptions: lines.map(({ orderOptionNo, orderCount }) => ({
    orderProductOptionNo: orderOptionNo,
    productCnt: orderCount,
  })),
});

/**
 * The spread has to come first, because claimType and refundsImmediately replace the cancel
 * values. productCnt is the sum over the lines: counts 2 and 3 give 5.
 */
export const toRefundBody = (
  draft: ClaimDraft,
  returnAddress: ReturnAddress,
  imageUrl?: string,
): shop.ReturnRequest => ({
  ...toCancelBody(draft),
  claimType: 'RETURN',
  refundsImmediately: false,
  productCnt: draft.lines.reduce((sum, { orderCount }) => sum + orderCount, 0),
  deliveryCompanyType: null,
  invoiceNo: null,
  returnWayType: 'SELLER_COLLECT',
  returnAddress,
  claimImageUrls: imageUrl ? [imageUrl] : null,
});

/**
 * Only success or failure leaves here; the error itself is dropped, so callers can't tell why a
 * request was refused.
 */
export const requestCancelIndividualOrder = async (body: shop.ClaimRequest) =>
  (await shop.cancelIndividualOrder(body)).isOk();
export const requestRefundOrder = async (body: shop.ReturnRequest) => (await shop.refundOrder(body)).isOk();
