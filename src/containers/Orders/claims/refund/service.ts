/*
 * Prepares a return and sends it. getRefundInfos reads the order and reduces it to the lines that
 * may be returned, the reasons and an address to start from, or gives null when the order can't be
 * read. The form's draft and address are checked by refundRequestValidation, toRefundBody turns
 * them into the request, and requestRefundOrder sends it.
 */
import {
  BUY_CONFIRM,
  refundOrder,
  type OrderDetail,
  type ReturnAddress,
  type ReturnRequest,
} from '@/api/shop';
import { changeOrder } from '@/entities/order/service';
import {
  cancelRequestValidation,
  linesOfPartner,
  readUnclaimed,
  toClaimFields,
  type ClaimDraft,
} from '../draft';

/** A confirmed purchase can't be returned. */
const getRefundProducts = (order: OrderDetail, partnerNo?: number) =>
  linesOfPartner(order, partnerNo).filter(({ orderStatusType }) => orderStatusType !== BUY_CONFIRM);

/**
 * The defaults must follow the spread, or a null in the order would overwrite them. A missing
 * shippingAddress gives empty strings, which the text fields can show.
 */
const getReturnAddress = ({ shippingAddress: to, deliveryMemo }: OrderDetail): ReturnAddress => ({
  ...to,
  receiverName: to?.receiverName ?? '',
  receiverContact1: to?.receiverContact1 ?? '',
  receiverZipCd: to?.receiverZipCd ?? '',
  receiverAddress: to?.receiverAddress ?? '',
  receiverJibunAddress: to?.receiverJibunAddress ?? '',
  receiverDetailAddress: to?.receiverDetailAddress ?? '',
  deliveryMemo,
});

const convertRefundOrderInfos = (order: OrderDetail, partnerNo?: number) => ({
  products: getRefundProducts(order, partnerNo),
  claimReasonTypes: order.claimReasonTypes ?? [],
  returnAddress: getReturnAddress(order),
});

export type RefundOrderInfos = ReturnType<typeof convertRefundOrderInfos>;

export async function getRefundInfos(orderNo: string, partnerNo?: number) {
  const order = await readUnclaimed(orderNo);
  return order && convertRefundOrderInfos(order, partnerNo);
}

/**
 * The five listed fields must not be empty; receiverJibunAddress may be.
 */
export const refundRequestValidation = (draft: ClaimDraft, from: ReturnAddress) =>
  cancelRequestValidation(draft) &&
  [
    from.receiverAddress,
    from.receiverDetailAddress,
    from.receiverZipCd,
    from.receiverName,
    from.receiverContact1,
  ].every(Boolean);

/**
 * Counts pieces, not lines: two lines with counts 2 and 3 give 5.
 */
const refundRequestProductCount = (lines: ClaimDraft['lines']) =>
  lines.reduce((sum, { orderCount }) => sum + orderCount, 0);

export const toRefundBody = (
  draft: ClaimDraft,
  returnAddress: ReturnAddress,
  imageUrl?: string,
): ReturnRequest => ({
  claimType: 'RETURN',
  saveBankAccountInfo: false,
  refundsImmediately: false,
  backAccountInfo: null,
  productCnt: refundRequestProductCount(draft.lines),
  ...toClaimFields(draft),
  deliveryCompanyType: null,
  invoiceNo: null,
  returnWayType: 'SELLER_COLLECT',
  returnAddress,
  claimImageUrls: imageUrl ? [imageUrl] : null,
});

export const requestRefundOrder = (body: ReturnRequest) => changeOrder(refundOrder(body));
