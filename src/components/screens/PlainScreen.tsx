/*
 * Draws a fixed page with a picture, a heading and a short text, centred inside the shared Page.
 * It takes no props and keeps no state, so a route can point at it without passing anything.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Page } from '../Page';

/** Stands in for a screen that is not built yet, and leads back. */
export default function PlainScreen() {
  return (
    <Page showHeaderBottom={false}>
      <View style={styles.middle}>
        <Image source={images.challenge_welcomePopup_mascot} style={styles.picture} resizeMode="contain" />
        <Text role="heading" style={styles.title}>
          {t('plainScreen/title')}
        </Text>
        <Text style={styles.text}>{t('plainScreen/text')}</Text>
      </View>
    </Page>
  );
}

/**
 * The bottom padding counts in the centring, so the group stands 40 design points above the true
 * middle.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: unit2x(80) },
  picture: { width: unit2x(120), height: unit2x(120) },
  title: { ...font.baseB36, marginTop: unit2x(20), color: color.gray_800 },
  text: {
    ...font.baseR28,
    marginTop: unit2x(8),
    lineHeight: unit2x(20),
    textAlign: 'center',
    color: color.gray3,
  },
});
