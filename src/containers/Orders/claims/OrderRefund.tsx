/*
 * Loads what a return needs for one order and partner, and shows the form for it, with a photo and
 * an address besides the lines and the reason. useClaimForm holds lines and reason, while
 * RefundForm keeps address and photo in its own state and joins them to the draft when sending.
 * Submitting uploads the photo first, if there is one, and asks for the return only with the image
 * URL that the upload gave.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { showActionSheet } from '@/components/ActionSheet';
import { BasicInputWithLabel } from '@/components/Form';
import type { ScreenProps } from '@/components/screens';
import { AddressFields } from '@/entities/order/AddressFields';
import { registerRefundClaimImage } from '@/entities/order/service';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { Block, GreyNote } from '../blocks';
import { ReadPage } from '../ReadPage';
import { ClaimFormView } from './ClaimFormView';
import { OrderRefundAddPhoto } from './OrderRefundAddPhoto';
import { getRefundInfos, refundRequestValidation, requestRefundOrder, toRefundBody } from './request';
import type { ClaimDraft, ClaimInfos, ReturnAddress } from './request';
import { useClaimForm } from './useClaimForm';

export default function OrderRefund({ route }: ScreenProps<'OrderRefund'>) {
  const { orderNo, partnerNo, orderOptionNo } = route.params ?? {};
  return (
    <ReadPage titleKey="order/refund" id={orderNo} read={(id) => getRefundInfos(id, partnerNo)}>
      {(infos) => <RefundForm {...infos} orderOptionNo={orderOptionNo} />}
    </ReadPage>
  );
}

function RefundForm({
  products,
  claimReasonTypes,
  returnAddress,
  orderOptionNo,
}: ClaimInfos & { orderOptionNo?: number }) {
  const screen = useNavigation();
  // The loaded address is only the starting value; edits are merged into it part by part.
  const [address, setAddress] = useState(returnAddress);
  const [claimImage, setClaimImage] = useState<string>();

  // With no photo the request goes out at once. With one, it waits for the upload, and a failed
  // upload or a missing imageUrl ends in false without any request, so a return is never sent
  // without the photo the customer added.
  async function send(draft: ClaimDraft) {
    const upload = claimImage ? await registerRefundClaimImage(claimImage) : undefined;
    const imageUrl = upload?.isOk() ? upload.value().imageUrl : undefined;
    if (!claimImage || imageUrl) return requestRefundOrder(toRefundBody(draft, address, imageUrl));
    // The upload may finish after the customer has moved to another screen, where this alert would
    // be out of place.
    if (screen.isFocused()) alertWithOK(t('order/refund/photoFailed'), t('order/refund/photoFailed/desc'));
    return false;
  }
  const form = useClaimForm({ claimType: 'refund', products, orderOptionNo, send });

  async function chooseReason() {
    // The way out takes place 0 in the sheet, so the reasons are shifted by one: index 2 reads
    // claimReasonTypes[1].
    const index = await showActionSheet({
      options: [t('cancel'), ...claimReasonTypes.map(({ label }) => label)],
    });
    form.setReason(claimReasonTypes[index - 1]);
  }

  return (
    <ClaimFormView
      form={form}
      buttonTitleKey="request/refund"
      buttonActive={refundRequestValidation(form.draft, address)}
      onClickReasonActionSheet={() => void chooseReason()}
    >
      <OrderRefundAddPhoto photoUrl={claimImage} onChange={setClaimImage} />
      <OrderRefundAddress address={address} onChange={(part) => setAddress((old) => ({ ...old, ...part }))} />
    </ClaimFormView>
  );
}

const OrderRefundAddress = ({
  address,
  onChange,
}: {
  address: ReturnAddress;
  /**
   * Takes only the changed fields; the parent lays them over the rest. Selecting an address also
   * empties the detail line, which belonged to the old address.
   */
  onChange: (part: Partial<ReturnAddress>) => void;
}) => (
  <Block titleKey="orderRefund/info/title">
    <BasicInputWithLabel
      label={t('orderRefund/info/user/title')}
      placeholder={t('placeHolder/name')}
      value={address.receiverName}
      onChange={(receiverName) => onChange({ receiverName })}
    />
    <BasicInputWithLabel
      label={t('phone')}
      placeholder={t('payment/address/contactNumber/placeholder')}
      value={address.receiverContact1}
      onChange={(receiverContact1) => onChange({ receiverContact1 })}
    />
    <AddressFields
      label={t('orderRefund/address/title')}
      zipCode={address.receiverZipCd}
      address={address.receiverAddress}
      detailAddress={address.receiverDetailAddress}
      onSelectAddress={(receiverZipCd, receiverAddress, jibun) =>
        onChange({
          receiverZipCd,
          receiverAddress,
          receiverJibunAddress: jibun || '',
          receiverDetailAddress: '',
        })
      }
      onChangeDetail={(receiverDetailAddress) => onChange({ receiverDetailAddress })}
    />
    <GreyNote text={t('orderRefund/address/notice')} />
  </Block>
);
