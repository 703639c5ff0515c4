/*
 * Screen for returning lines of one order. The data is read for the given partner, then RefundForm
 * hands it to useOrderRefund, which looks after state and sending; the component only joins that
 * state to the claim form, the photo field and the address fields. Reason and photo both start
 * from an action sheet whose index goes straight to the hook's handlers.
 */
import { showActionSheet } from '@/components/ActionSheet';
import type { ScreenProps } from '@/components/screens';
import { t } from '@/store/texts';
import { ReadPage } from '../../ReadPage';
import { useOrderRead } from '../../useOrderRead';
import { ClaimFormView } from '../ClaimFormView';
import { OrderRefundAddPhoto } from './OrderRefundAddPhoto';
import { OrderRefundAddress } from './OrderRefundAddress';
import { getRefundInfos, refundRequestValidation, type RefundOrderInfos } from './service';
import { useOrderRefund } from './useOrderRefund';

export default function OrderRefund({ route }: ScreenProps<'OrderRefund'>) {
  const { orderNo, partnerNo, orderOptionNo } = route.params ?? {};
  const fetchRefundOrderInfo = (id: string) => getRefundInfos(id, partnerNo);
  const read = useOrderRead(orderNo, fetchRefundOrderInfo);
  return (
    <ReadPage titleKey="order/refund" read={read}>
      {(infos) => <RefundForm refundOrderInfos={infos} orderOptionNo={orderOptionNo} />}
    </ReadPage>
  );
}

/**
 * Puts the way out at index 0, so the caller's labels count from 1. The handlers in useOrderRefund
 * rely on this: they subtract 1 for reasons and accept only 1 for the photo.
 */
const choose = (labels: string[]) => showActionSheet({ options: [t('cancel'), ...labels] });

function RefundForm({
  refundOrderInfos,
  orderOptionNo,
}: {
  refundOrderInfos: RefundOrderInfos;
  orderOptionNo?: number;
}) {
  const { form, address, claimReasonList, ...refund } = useOrderRefund(refundOrderInfos, orderOptionNo);
  return (
    <ClaimFormView
      form={form}
      buttonActive={refundRequestValidation(form.draft, address)}
      onClickReasonActionSheet={() =>
        void choose(claimReasonList.map(({ label }) => label)).then(refund.handleClickReasonType)
      }
    >
      <OrderRefundAddPhoto
        photoUrl={refund.claimImage}
        onClickAddPhoto={() => void choose([t('editProfile/edit')]).then(refund.handleClickAddPhotoSheet)}
        onClickDeletePhoto={refund.handleClickDeletePhoto}
      />
      <OrderRefundAddress
        address={address}
        onChangeAddress={refund.onChangeAddress}
        onChangeDetailAddress={refund.onChangeDetailAddress}
      />
    </ClaimFormView>
  );
}
