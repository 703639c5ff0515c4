/*
 * Lays out a panel of fixed height with a heading, a paragraph and a picture, taken from the
 * shared texts and images. It takes no props and keeps no state, so whoever renders it decides
 * when it appears and goes.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Icon, look } from '../../parts';

/** Explains how a cosmetic comes by its efficacies. */
export const CosmeticIngredientInfoPopup = () => (
  <View style={[look.sides, styles.panel]}>
    <Text role="heading" style={look.title}>
      {t('cosmeticsDetail/popup/ingredient/efficacy')}
    </Text>
    <Text style={[look.text, styles.text]}>{t('cosmeticMatching/popup/desc')}</Text>
    <Icon source={images.popup_cosmeticInfo} size={330} height={122} />
  </View>
);

const styles = StyleSheet.create({
  panel: { height: unit2x(294), paddingTop: unit2x(35) },
  text: { marginTop: unit2x(10), marginBottom: unit2x(20), letterSpacing: unit2x(-0.2) },
});
