/*
 * Draws the delivery address part of the checkout form. The address itself belongs to the parent:
 * fields report their edits through onChangeAddress as a Partial holding what changed, and the new
 * values come back as props. DeliveryMemo sits below the fields and offers preset texts or free
 * typing; whether free typing is on is the one piece of state held here.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { showActionSheet } from '@/components/ActionSheet';
import { RoundCheckButton } from '@/components/Choices';
import { SectionHeading } from '@/components/CommerceSection';
import { BasicInput, BasicInputWithLabel, DisabledTextInput } from '@/components/Form';
import { AddressFields } from '@/entities/order/AddressFields';
import { t } from '@/store/texts';
import { c, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { labelled } from '../../fields';
import type { SheetAddress } from '../model/types';
import { useMissingField } from './missing';
import { section } from './styles';

/**
 * onChangeAddress gets just the changed fields, so the parent has to merge them into the address
 * instead of replacing it. onClickCopyOrderer gets the wanted new state, not the present one.
 */
interface AddressProps {
  address: SheetAddress;
  isSelectedCopyOrderer: boolean;
  onChangeAddress: (part: Partial<SheetAddress>) => void;
  onClickRecentAddress: () => void;
  onClickCopyOrderer: (isOn: boolean) => void;
}

export function OrderSheetAddressUI({
  address,
  isSelectedCopyOrderer,
  onChangeAddress,
  onClickRecentAddress,
  onClickCopyOrderer,
}: AddressProps) {
  // The names are those of SheetField, and the second argument tells whether the field is still
  // empty.
  const receiverInput = useMissingField('receiver', !address.receiver);
  const contactInput = useMissingField('contactNumber', !address.contactNumber);
  // The postcode entry also answers for the main address, which has no SheetField name of its own.
  const zipInput = useMissingField('zipCode', !address.zipCode || !address.address);
  const detailInput = useMissingField('detailAddress', !address.detailAddress);
  return (
    <View style={section.rows}>
      <View style={section.head}>
        <SectionHeading heading={t('payment/address/heading')} />
        <Pressable role="button" aria-label={t('payment/address/change')} onPress={onClickRecentAddress}>
          <Image source={images.button_36_px_pink_gray} resizeMode="contain" style={styles.book} />
        </Pressable>
      </View>
      <View style={section.close}>
        <BasicInputWithLabel
          {...labelled('payment/address/receiver')}
          {...receiverInput}
          value={address.receiver}
          onChange={(receiver) => onChangeAddress({ receiver })}
        />
        <RoundCheckButton
          label={t('payment/address/receiver/sameAsOrderer')}
          debounce={false}
          isSelected={isSelectedCopyOrderer}
          onToggle={() => onClickCopyOrderer(!isSelectedCopyOrderer)}
        />
      </View>
      <BasicInputWithLabel
        {...labelled('payment/address/contactNumber')}
        {...contactInput}
        keyboardType="numeric"
        value={address.contactNumber}
        onChange={(contactNumber) => onChangeAddress({ contactNumber })}
      />
      <AddressFields
        {...address}
        onSelectAddress={onChangeAddress}
        onChangeDetail={(detailAddress) => onChangeAddress({ detailAddress })}
        zipInput={address.zipCode ? undefined : zipInput}
        detailInput={detailInput}
      />
      <DeliveryMemo memo={address.memo} onChange={(memo) => onChangeAddress({ memo })} />
    </View>
  );
}

/**
 * These are text keys, translated when the sheet opens; the memo stores the translated text. Their
 * order is the order of the options.
 */
const memos = [
  'payment/address/memo/atDoor',
  'payment/address/memo/atSecurity',
  'payment/address/memo/atDeliveryBox',
  'payment/address/memo/callback',
  'payment/address/memo/preContact',
];

function DeliveryMemo({ memo, onChange }: { memo?: string; onChange: (memo: string | undefined) => void }) {
  // Starts off, so a memo that came with the order sheet is first shown as a chosen text, even if
  // it was typed by hand.
  const [isDirect, setDirect] = useState(false);
  const { label, placeholder } = labelled('payment/address/address/memo');
  const direct = t('payment/address/memo/directInput');
  // During free typing the selector shows the name of that choice, since the memo itself stands in
  // the input below.
  const shown = isDirect ? direct : memo;

  async function choose() {
    setDirect(false);
    const texts = memos.map((key) => t(key));
    // With the five presets at 0 to 4, free typing is 5 and cancel is 6. Both follow from
    // texts.length, so a preset can be added without touching the numbers.
    const index = await showActionSheet({
      options: [...texts, direct, t('cancel')],
      cancelButtonIndex: texts.length + 1,
    });
    // Cancel leaves before onChange, so the memo keeps its value.
    if (index > texts.length) return;
    setDirect(index === texts.length);
    // For free typing the index lies one past the presets, so this passes undefined and the input
    // opens empty instead of holding the earlier memo.
    onChange(texts[index]);
  }

  // An empty memo counts as none: the placeholder appears in gray.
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

const styles = StyleSheet.create({ book: { width: unit2x(84), height: unit2x(36) } });
