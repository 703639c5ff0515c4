/*
 * Loads what a cancellation needs for one order and partner, then shows the form for it. ReadPage
 * is given the read and passes its result to CancelForm, which feeds the products into
 * useClaimForm and leaves the drawing to ClaimFormView. No handler for a reason sheet is passed,
 * as the first reason offered is preset.
 */
import type { ScreenProps } from '@/components/screens';
import { ReadPage } from '../ReadPage';
import { ClaimFormView } from './ClaimFormView';
import {
  cancelRequestValidation,
  getCancelInfos,
  requestCancelIndividualOrder,
  toCancelBody,
  type ClaimInfos,
} from './request';
import { useClaimForm } from './useClaimForm';

export default function OrderCancel({ route }: ScreenProps<'OrderCancel'>) {
  const { orderNo, partnerNo, orderOptionNo } = route.params ?? {};
  return (
    <ReadPage titleKey="order/cancel" id={orderNo} read={(id) => getCancelInfos(id, partnerNo)}>
      {(infos) => <CancelForm {...infos} orderOptionNo={orderOptionNo} />}
    </ReadPage>
  );
}

function CancelForm({ products, claimReasonTypes, orderOptionNo }: ClaimInfos & { orderOptionNo?: number }) {
  const form = useClaimForm({
    claimType: 'cancel',
    products,
    orderOptionNo,
    firstReason: claimReasonTypes[0],
    send: (draft) => requestCancelIndividualOrder(toCancelBody(draft)),
  });
  return (
    <ClaimFormView
      form={form}
      buttonTitleKey="request/cancel"
      buttonActive={cancelRequestValidation(form.draft)}
    />
  );
}
