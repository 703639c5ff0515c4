import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, Text, View } from 'react-native';
import { NavigationTitleCenterWithButtons } from '@/components/Header';
import { t } from '@/store/texts';
import { c, color, font, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** Stands in for a screen that is not built yet, and leads back. */
export default function PlainScreen() {
  const navigation = useNavigation();
  const isTab = navigation.getState()?.type === 'tab';
  return (
    <View style={styles.screen}>
      <NavigationTitleCenterWithButtons
        navigation={navigation}
        title=""
        hideBackButton={isTab || !navigation.canGoBack()}
        showHeaderBottom={false}
      />
      <View style={styles.middle}>
        <Image source={images.challenge_welcomePopup_pombi} style={styles.picture} resizeMode="contain" />
        <Text role="heading" style={[font.baseB36, c.gray_800, styles.title]}>
          {t('plainScreen/title')}
        </Text>
        <Text style={[font.baseR28, line2x(20), c.gray3, styles.text]}>{t('plainScreen/text')}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: unit2x(80) },
  picture: { width: unit2x(120), height: unit2x(120) },
  title: { marginTop: unit2x(20) },
  text: { marginTop: unit2x(8), textAlign: 'center' },
});
