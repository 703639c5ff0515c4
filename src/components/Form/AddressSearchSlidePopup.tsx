/*
 * Offers a sheet in which the user looks up an address on an embedded page. The parent opens and
 * closes it through the ref, and the icon in the header closes it the same way. A pick on the page
 * goes straight to `onSelectAddress`; closing afterwards is left to the parent.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { HeaderIcon } from '../Header';
import { CustomModalize, type SheetHandle } from '../Sheet';
import { Postcode } from './Postcode';

interface AddressSearchSlidePopupProps {
  ref?: Ref<SheetHandle>;
  /** Takes the postal code, the address and its parcel-number form. The sheet stays open. */
  onSelectAddress: (zonecode: string, address: string, jibunAddress: string) => void;
}

/**
 * Kept outside the component so that the page gets the same object on each render.
 */
const pageOptions = { animated: true };

export function AddressSearchSlidePopup({ ref, onSelectAddress }: AddressSearchSlidePopupProps) {
  // Null while the sheet isn't mounted; `open` and `close` then do nothing.
  const sheet = useRef<SheetHandle>(null);
  const close = () => sheet.current?.close();
  // The parent gets a handle of its own, which looks up the inner sheet only at the time of a
  // call.
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.open(), close }));

  const title = t('payment/address/search');
  // For the parcel-number form `autoJibunAddress` comes first, and `jibunAddress` steps in when
  // that is empty.
  return (
    <CustomModalize ref={sheet} aria-label={title} withHandle={false} panGestureEnabled={false}>
      <View style={styles.content}>
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <View style={styles.close}>
            <HeaderIcon source={images.ic_24_close} label={t('close')} onPress={close} />
          </View>
        </View>
        <Postcode
          width={unit2x(360)}
          jsOptions={pageOptions}
          style={styles.page}
          onSelected={({ zonecode, address, autoJibunAddress, jibunAddress }) =>
            onSelectAddress(zonecode, address, autoJibunAddress || jibunAddress)
          }
        />
      </View>
    </CustomModalize>
  );
}

/**
 * The close icon is positioned absolutely, so it takes no room and the title stays centred.
 */
const styles = StyleSheet.create({
  content: { paddingTop: unit2x(33), paddingHorizontal: unit2x(10) },
  header: { height: unit2x(24), alignItems: 'center', justifyContent: 'center', marginBottom: unit2x(11) },
  close: { position: 'absolute', right: unit2x(4) },
  page: { width: unit2x(360), height: unit2x(446) },
  title: { ...font.baseB32, lineHeight: unit2x(20), color: color.gray_800 },
});
