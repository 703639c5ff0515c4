/*
 * Asks the user to update the app and sends them to the store of their platform. The screen holds
 * no state: its single action hands the store address to the opener and closes the screen in the
 * same press.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Page } from '@/components/Page';
import { IsIOS } from '@/config/environment';
import { opener } from '@/platform/opener';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { appleStoreUrl, playStoreUrl } from '@/store/urls/content';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** Stands in for the target of a link that needs a newer app. */
export default function RecommendAppUpdate() {
  const navigation = useNavigation();
  // Going back does not wait for the store to open, so whoever returns from the store finds the
  // earlier screen and not this request. Both steps sit inside the debounce, because a quick
  // second tap could otherwise go back twice and close the screen below as well.
  const update = useDebouncedPress(() => {
    void opener.open(IsIOS ? appleStoreUrl : playStoreUrl);
    navigation.goBack();
  });

  return (
    <Page showHeaderBottom={false}>
      <View style={styles.middle}>
        <Image source={images.home_logo} resizeMode="contain" style={styles.logo} />
        <Text role="heading" style={styles.title}>
          {t('recommendAppUpdate/title')}
        </Text>
        <Text style={styles.desc}>{t('recommendAppUpdate/desc')}</Text>
        <Pressable role="button" aria-label={t('recommendAppUpdate/button')} onPress={update}>
          <Image source={images.button_50_px_update} style={styles.button} />
        </Pressable>
      </View>
    </Page>
  );
}

/**
 * The bottom padding lifts the centred block: 105 units taken from the foot move its middle up by
 * half of that, 52.5.
 */
const styles = StyleSheet.create({
  middle: { ...layout.center, flex: 1, paddingBottom: unit2x(105) },
  logo: { width: unit2x(106), height: unit2x(18), marginBottom: unit2x(30) },
  title: { ...font.baseB52, lineHeight: unit2x(36), textAlign: 'center', color: color.black3 },
  desc: {
    ...font.baseR30,
    lineHeight: unit2x(24),
    marginTop: unit2x(10),
    marginBottom: unit2x(30),
    textAlign: 'center',
    color: color.gray_800,
  },
  button: { width: unit2x(250), height: unit2x(50) },
});
