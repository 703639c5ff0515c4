import { orderDetail, type ClaimReason, type OrderDetail } from '@/api/shop';
import { convertOrderOptions, type OrderOptionRow } from '@/entities/order/rows';

export const MAX_REASON_LENGTH = 200;

/** What a cancellation and a return are both made of. */
export interface ClaimDraft {
  /** In the order in which they were chosen; each is claimed whole. */
  lines: readonly OrderOptionRow[];
  selectClaimReasonType?: ClaimReason;
  detailClaimReason: string;
}

/** The order with only those lines that have no claim yet. */
export async function readUnclaimed(orderNo: string) {
  const result = await orderDetail(orderNo, { orderRequestType: 'NORMAL' });
  return result.isOk() && result.value().orderOptionsGroupByPartner ? result.value() : null;
}

export const linesOfPartner = ({ orderOptionsGroupByPartner }: OrderDetail, partnerNo = 0) =>
  orderOptionsGroupByPartner
    .filter((partner) => partner.partnerNo === partnerNo)
    .flatMap(({ orderOptionsGroupByDelivery }) => orderOptionsGroupByDelivery)
    .flatMap(({ orderOptions }) => convertOrderOptions(orderOptions));

export const cancelRequestValidation = ({ lines, selectClaimReasonType, detailClaimReason }: ClaimDraft) =>
  lines.length > 0 && selectClaimReasonType !== undefined && detailClaimReason !== '';

const cancelRequestProductOptions = (lines: ClaimDraft['lines']) =>
  lines.map(({ orderOptionNo, orderCount }) => ({
    orderProductOptionNo: orderOptionNo,
    productCnt: orderCount,
  }));

export const toClaimFields = ({ lines, selectClaimReasonType: reason, detailClaimReason }: ClaimDraft) => ({
  claimReasonDetail: detailClaimReason,
  responsibleObjectType: reason?.responsibleObjectType ?? null,
  claimReasonType: reason?.claimReasonType ?? '',
  claimedProductOptions: cancelRequestProductOptions(lines),
});
