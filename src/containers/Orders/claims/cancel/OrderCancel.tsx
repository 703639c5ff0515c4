/*
 * Screen for cancelling lines of one order. useOrderRead loads the claim data for the given
 * partner, ReadPage passes it on, and CancelForm mounts with it, so useOrderCancel can take its
 * starting state from there. The submit button depends on cancelRequestValidation, which wants a
 * line, a reason and a detail text.
 */
import type { ScreenProps } from '@/components/screens';
import { ReadPage } from '../../ReadPage';
import { useOrderRead } from '../../useOrderRead';
import { ClaimFormView } from '../ClaimFormView';
import { cancelRequestValidation } from '../draft';
import { getCancelInfos, type CancelOrderInfos } from './service';
import { useOrderCancel } from './useOrderCancel';

export default function OrderCancel({ route }: ScreenProps<'OrderCancel'>) {
  const { orderNo, partnerNo, orderOptionNo } = route.params ?? {};
  const read = useOrderRead(orderNo, (id) => getCancelInfos(id, partnerNo));
  return (
    <ReadPage titleKey="order/cancel" read={read}>
      {(infos) => <CancelForm cancelOrderInfos={infos} orderOptionNo={orderOptionNo} />}
    </ReadPage>
  );
}

function CancelForm({
  cancelOrderInfos,
  orderOptionNo,
}: {
  cancelOrderInfos: CancelOrderInfos;
  orderOptionNo?: number;
}) {
  const form = useOrderCancel(cancelOrderInfos, orderOptionNo);
  return <ClaimFormView form={form} buttonActive={cancelRequestValidation(form.draft)} />;
}
