/*
 * Puts a back button at the left of a header bar, in two variants for two forms. Both take the
 * navigation object of the screen around them, so they have to be rendered inside a navigator.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { BackButton, HeaderBar } from '@/components/Header';
import { goBack } from '@/store/utils/navigation';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';

/** Over the sign-up with an address. */
export function EmailHeader() {
  const navigation = useNavigation();
  return (
    <HeaderBar
      containerStyle={styles.spaced}
      leftComponent={
        <BackButton source={images.icon_email_back} imageStyle={styles.large} onClick={goBack(navigation)} />
      }
    />
  );
}

/** Over the password reset. */
export function HeaderRenderer() {
  const navigation = useNavigation();
  return (
    <HeaderBar
      containerStyle={styles.inset}
      leftComponent={
        <BackButton source={images.icon_btnBack} imageStyle={styles.small} onClick={goBack(navigation)} />
      }
    />
  );
}

/**
 * The large icon adds its own margin of 2.5 to the bar's padding of 4, while the small one has
 * just the padding of 16.
 */
const styles = StyleSheet.create({
  spaced: { paddingHorizontal: unit2x(4), marginBottom: unit2x(8) },
  inset: { paddingHorizontal: unit2x(16) },
  large: { width: unit2x(40), height: unit2x(40), marginLeft: unit2x(2.5) },
  small: { width: unit2x(19), height: unit2x(19) },
});
