/*
 * Draws a banner of fixed height with a line of text and a button that logs the press and opens
 * cosmetic matching. It takes no props and keeps no state.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { Button } from '@/components/HomeBlock';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * The style below uses the same constant, so the height told to others and the height drawn can't
 * drift apart.
 */
export const CONTENT_HEIGHT = unit2x(130);

/**
 * Logs the same event and type as the cosmetic shortcut in the row of matchings, so the two can't
 * be told apart by these. Unlike that shortcut, it leaves the discount tooltip's red dot
 * untouched.
 */
function open() {
  logEvent('Home_click_shortcut', { type: 'CosmeticsMatch' });
  navigation.navigate('CosmeticMatching');
}

export const CosmeticMatchingBanner = () => (
  <View style={styles.banner}>
    <Text style={styles.words}>{t('home/cosmeticsMatching/desc')}</Text>
    <Button onPress={open} containerStyle={styles.button}>
      <Image source={images.icon_cosmetics_matching} style={styles.icon} />
      <Text style={styles.label}>{t('home/cosmeticsMatching/button')}</Text>
    </Button>
  </View>
);

const styles = StyleSheet.create({
  banner: {
    ...layout.center,
    height: CONTENT_HEIGHT,
    rowGap: unit2x(16),
    backgroundColor: color.matching_blue,
  },
  words: { ...font.baseB32, textAlign: 'center', color: color.white },
  button: { width: unit2x(290), height: unit2x(40), borderWidth: 0 },
  icon: { width: unit2x(28), height: unit2x(28), marginRight: unit2x(4) },
  label: { ...font.baseB28, color: color.black3 },
});
