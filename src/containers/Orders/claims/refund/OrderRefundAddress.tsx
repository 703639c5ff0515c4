import { BasicInputWithLabel } from '@/components/Form';
import { AddressFields } from '@/entities/order/AddressFields';
import { t } from '@/store/texts';
import { Block, GreyNote } from '../../blocks';
import type { RefundForm } from './useOrderRefund';

/** Where the courier collects the goods. */
export const OrderRefundAddress = ({
  address,
  onChangeAddress,
  onChangeDetailAddress,
}: Pick<RefundForm, 'address' | 'onChangeAddress' | 'onChangeDetailAddress'>) => (
  <Block isFirst titleKey="orderRefund/info/title">
    <BasicInputWithLabel
      label={t('orderRefund/info/user/title')}
      placeholder={t('placeHolder/name')}
      value={address.receiverName}
      onChange={(text) => onChangeDetailAddress('receiverName', text)}
    />
    <BasicInputWithLabel
      label={t('phone')}
      placeholder={t('payment/address/contactNumber/placeholder')}
      value={address.receiverContact1}
      onChange={(text) => onChangeDetailAddress('receiverContact1', text)}
    />
    <AddressFields
      label={t('orderRefund/address/title')}
      zipCode={address.receiverZipCd}
      address={address.receiverAddress}
      detailAddress={address.receiverDetailAddress}
      onSelectAddress={onChangeAddress}
      onChangeDetail={(text) => onChangeDetailAddress('receiverDetailAddress', text)}
    />
    <GreyNote text={t('orderRefund/address/notice')} />
  </Block>
);
