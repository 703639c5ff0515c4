import { useEffect, useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { showActionSheet } from '@/components/ActionSheet';
import { RoundCheckButton } from '@/components/Choices';
import { SectionHeading } from '@/components/CommerceSection';
import { BasicInput, BasicInputWithLabel, DisabledTextInput } from '@/components/Form';
import { Separator } from '@/components/Layout';
import { AddressFields } from '@/entities/order/AddressFields';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { c, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { labelled } from '../../fields';
import type { OrderSheetController } from '../model/OrderSheetController';
import type { Orderer, SheetAddress } from '../model/types';
import { OrderSheetOrdererUI } from './Orderer';
import { section } from './styles';
import { useVisit } from './useVisit';

interface ShippingProps {
  orderer: Orderer;
  address: SheetAddress;
  updateOrderer: (part: { orderer: Orderer }) => void;
  updateAddress: (part: { address: SheetAddress }) => void;
  busy: OrderSheetController['busy'];
}

export function OrderSheetShippingUI({
  orderer,
  address,
  updateOrderer,
  updateAddress,
  busy,
}: ShippingProps) {
  const [isCopied, setCopied] = useState(false);
  const visit = useVisit();
  // The address book and the memo sheet answer later, with the handler of an earlier render.
  const latest = useRef(address);
  useEffect(() => {
    latest.current = address;
  });

  function changeOrderer(part: Partial<Orderer>) {
    setCopied(false);
    updateOrderer({ orderer: { ...orderer, ...part } });
  }

  function changeAddress(part: Partial<SheetAddress>) {
    const next = { ...latest.current, ...part };
    if (next.receiver !== latest.current.receiver || next.contactNumber !== latest.current.contactNumber)
      setCopied(false);
    updateAddress({ address: next });
  }

  function copyReceiver(isOn: boolean) {
    if (isOn) changeAddress({ receiver: orderer.ordererName, contactNumber: orderer.ordererContact ?? '' });
    setCopied(isOn);
  }

  const moveToRecentAddress = () =>
    visit(() => navigation.push('RecentAddress', { updateAddress: changeAddress, isSelectable: true }));

  return (
    <View style={styles.blocks}>
      <OrderSheetOrdererUI orderer={orderer} onChangeOrderer={changeOrderer} busy={busy} />
      <Separator />
      <View style={section.rows}>
        <View style={section.head}>
          <SectionHeading heading={t('payment/address/heading')} />
          <Pressable role="button" aria-label={t('payment/address/change')} onPress={moveToRecentAddress}>
            <Image source={images.button_36_px_pink_gray} resizeMode="contain" style={styles.book} />
          </Pressable>
        </View>
        <View style={section.close}>
          <BasicInputWithLabel
            {...labelled('payment/address/receiver')}
            value={address.receiver}
            onChange={(receiver) => changeAddress({ receiver })}
          />
          <RoundCheckButton
            label={t('payment/address/receiver/sameAsOrderer')}
            debounce={false}
            isSelected={isCopied}
            onToggle={() => copyReceiver(!isCopied)}
          />
        </View>
        <BasicInputWithLabel
          {...labelled('payment/address/contactNumber')}
          keyboardType="numeric"
          value={address.contactNumber}
          onChange={(contactNumber) => changeAddress({ contactNumber })}
        />
        <AddressFields
          {...address}
          onSelectAddress={(zipCode, road, jibunAddress) =>
            changeAddress({ zipCode, address: road, jibunAddress })
          }
          onChangeDetail={(detailAddress) => changeAddress({ detailAddress })}
        />
        <DeliveryMemo memo={address.memo} onChange={(memo) => changeAddress({ memo })} />
      </View>
    </View>
  );
}

const memos = [
  'payment/address/memo/atDoor',
  'payment/address/memo/atSecurity',
  'payment/address/memo/atDeliveryBox',
  'payment/address/memo/callback',
  'payment/address/memo/preContact',
];

function DeliveryMemo({ memo, onChange }: { memo?: string; onChange: (memo: string | undefined) => void }) {
  const [isDirect, setDirect] = useState(false);
  const { label, placeholder } = labelled('payment/address/address/memo');
  const direct = t('payment/address/memo/directInput');
  const shown = isDirect ? direct : memo;

  async function choose() {
    setDirect(false);
    const texts = memos.map((key) => t(key));
    const index = await showActionSheet({
      options: [...texts, direct, t('cancel')],
      cancelButtonIndex: texts.length + 1,
    });
    if (index > texts.length) return;
    setDirect(index === texts.length);
    onChange(texts[index]);
  }

  return (
    <View style={section.close}>
      <Text style={section.label}>{label}</Text>
      <Pressable role="button" onPress={() => void choose()}>
        <DisabledTextInput
          numberOfLines={1}
          label={shown || placeholder}
          labelStyle={[font.baseM28, !shown && c.gray_400]}
        />
      </Pressable>
      {isDirect && (
        <BasicInput
          aria-label={label}
          placeholder={t('payment/address/memo/direct/placeholder')}
          value={memo}
          onChange={onChange}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { rowGap: unit2x(24) },
  book: { width: unit2x(84), height: unit2x(36) },
});
