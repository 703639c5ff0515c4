/*
 * Shows the postcode search and passes the picked address on through the store instead of a route
 * parameter. After the dispatch it goes back, and a screen that uses `usePickedAddress` takes the
 * address from there.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Postcode, type PostcodeResult } from '@/components/Form';
import { BackButton, HeaderBar } from '@/components/Header';
import { orientation } from '@/platform/orientation';
import { updateAddress } from '@/store/actions';
import { useOnMount } from '@/store/hooks/timing';
import { useScreen } from '@/store/navigation/screen';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { bottomSpace, color, font, layout, unit, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * Kept outside the component so that each render passes the same object.
 */
const searchOptions = { animated: true };

export default function SearchAddress() {
  const screen = useScreen();
  // `void` drops the result of the lock, so nothing waits for it.
  useOnMount(() => void orientation.lock('PORTRAIT'));

  function onSelected({ zonecode, address, autoJibunAddress }: PostcodeResult) {
    // A result that comes after the screen has gone is dropped. Otherwise a second one would
    // overwrite the address and go back once more.
    if (!screen.isShown()) return;
    // Stored before going back, and cut down to the three fields.
    dispatchStore(updateAddress({ zonecode, address, autoJibunAddress }));
    screen.goBack();
  }

  return (
    <View style={layout.safeArea}>
      <HeaderBar
        containerStyle={styles.header}
        leftComponent={<BackButton source={images.icon_close_black} />}
        centerComponent={
          <Text role="heading" style={styles.title}>
            {t('editAddress')}
          </Text>
        }
      />
      <View style={styles.search}>
        <Postcode jsOptions={searchOptions} width={unit(690)} onSelected={onSelected} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: unit2x(15), borderBottomWidth: 1, borderColor: color.gray_90 },
  title: { ...font.baseB36, color: color.black3 },
  search: {
    flex: 1,
    width: unit(690),
    marginLeft: unit2x(15),
    paddingTop: unit2x(8),
    paddingBottom: bottomSpace,
  },
});
