/*
 * Shows the fields of a postal address and opens a search sheet to fill in most of them. It keeps
 * no address of its own: the values come in as props, and changes go out through two callbacks,
 * one for a found address and one for the typed detail. The parent has to store them and pass them
 * back, or the fields won't change.
 */
import { useRef, type ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PinkDefaultButton } from '@/components/CommerceSection';
import { AddressSearchSlidePopup, BasicInput } from '@/components/Form';
import type { SheetHandle } from '@/components/Sheet';
import { t } from '@/store/texts';
import { bg, color, font, layout, unit2x } from '@/theme';

/**
 * Just a ref and a style may be handed to an input, so a parent can't replace its value or handler
 * this way.
 */
type InputProps = Pick<ComponentProps<typeof BasicInput>, 'ref' | 'customStyle'>;

/** The flat that was typed for another house goes. */
export type FoundAddress = { zipCode: string; address: string; jibunAddress: string; detailAddress: '' };

interface AddressFieldsProps {
  label?: string;
  zipCode: string;
  address: string;
  detailAddress: string;
  onSelectAddress: (found: FoundAddress) => void;
  onChangeDetail: (text: string) => void;
  zipInput?: InputProps;
  detailInput?: InputProps;
}

/**
 * Uses one text as placeholder and as accessible name, because the placeholder disappears once the
 * field has a value.
 */
const named = (key: string) => ({ placeholder: t(key), 'aria-label': t(key) });

/** Postcode and road come from the address search; only the rest is typed. */
export function AddressFields({
  label = t('payment/address/address'),
  zipCode,
  address,
  detailAddress,
  onSelectAddress,
  onChangeDetail,
  zipInput,
  detailInput,
}: AddressFieldsProps) {
  const search = useRef<SheetHandle>(null);
  // Shared by postcode and road, which can't be typed into. Both take the gray style as soon as
  // there is a postcode. `zipInput` is spread after this, so a style given there replaces it.
  const found = { isEditalbe: false, customStyle: zipCode ? bg.gray_10 : undefined };
  return (
    <View style={styles.fields}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.row}>
        <View style={layout.flex}>
          <BasicInput {...named('payment/address/address/zip')} {...found} {...zipInput} value={zipCode} />
        </View>
        <PinkDefaultButton label={t('payment/address/findAddress')} onPress={() => search.current?.open()} />
      </View>
      <BasicInput {...named('payment/address/address/address')} {...found} value={address} />
      <BasicInput
        {...named('payment/address/address/detail')}
        value={detailAddress}
        onChange={onChangeDetail}
        {...detailInput}
      />
      <AddressSearchSlidePopup
        ref={search}
        onSelectAddress={(code, road, jibunAddress) => {
          // Hands over all parts in one call, with the detail emptied, so that the parent can
          // replace the old address in a single update.
          onSelectAddress({ zipCode: code, address: road, jibunAddress, detailAddress: '' });
          search.current?.close();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { rowGap: unit2x(8) },
  row: { flexDirection: 'row', columnGap: unit2x(8) },
  label: { ...font.baseB28, lineHeight: unit2x(20), color: color.gray_800 },
});
