import { toClaimFields } from '../draft';
import { useClaimForm } from '../useClaimForm';
import { requestCancelIndividualOrder, type CancelOrderInfos } from './service';

/** The reason is not chosen: it is the first that the shop offers. */
export const useOrderCancel = (
  { products, claimReasonTypes, cancelInfo }: CancelOrderInfos,
  orderOptionNo?: number,
) =>
  useClaimForm({
    claimType: 'cancel',
    products,
    orderOptionNo,
    firstReason: claimReasonTypes[0],
    send: (draft) => requestCancelIndividualOrder({ ...cancelInfo, ...toClaimFields(draft) }),
  });
