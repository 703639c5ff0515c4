/*
 * Reads what a cancellation form needs and sends the finished request. getCancelInfos gives null
 * when the order can't be read; otherwise cancelInfo travels with the products and reasons, and
 * useOrderCancel spreads it into the request body.
 */
import { cancelIndividualOrder, type ClaimRequest } from '@/api/shop';
import { changeOrder } from '@/entities/order/service';
import { linesOfPartner, readUnclaimed } from '../draft';

const cancelInfo = {
  claimType: 'CANCEL',
  saveBankAccountInfo: false,
  refundsImmediately: true,
  backAccountInfo: null,
} as const;

export async function getCancelInfos(orderNo: string, partnerNo?: number) {
  const order = await readUnclaimed(orderNo);
  return (
    order && {
      products: linesOfPartner(order, partnerNo),
      claimReasonTypes: order.claimReasonTypes ?? [],
      cancelInfo,
    }
  );
}

export type CancelOrderInfos = NonNullable<Awaited<ReturnType<typeof getCancelInfos>>>;

export const requestCancelIndividualOrder = (body: ClaimRequest) => changeOrder(cancelIndividualOrder(body));
