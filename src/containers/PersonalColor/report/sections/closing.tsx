/*
 * Two blocks for the end of the report: one invites to a search, the other shows a notice picture
 * with a button to take the test again. Neither holds state or navigates by itself. Presses go to
 * the callbacks they are given, debounced by `Exit`, which `NavigationButton` uses inside.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { t } from '@/store/texts';
import { getPersonalColorNoticeImage } from '@/store/urls/media';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { FLOATING_BUTTON_HEIGHT } from '../FloatingButtons';
import { Exit, Lead, NavigationButton, Title } from './parts';

/**
 * The title gets no `accent`, so it stays in the plain title colour throughout.
 */
export const SearchLandingSection = ({ onClickButton }: { onClickButton: () => void }) => (
  <View style={styles.search}>
    <Title>{t('pcolorResult/search/title')}</Title>
    <Lead>{t('pcolorResult/search/sub')}</Lead>
    <Image source={images.img_pouch} style={styles.pouch} />
    <NavigationButton buttonText={t('pcolorResult/search/buttonText')} onClick={onClickButton} />
  </View>
);

export const PersonalColorNotice = ({ onClickTest }: { onClickTest: () => void }) => (
  <View style={styles.notice}>
    <CachedImage source={{ uri: getPersonalColorNoticeImage() }} style={styles.picture} />
    <Exit onPress={onClickTest} style={styles.again}>
      <Text style={styles.label}>{t('reTest')}</Text>
    </Exit>
  </View>
);

/**
 * The notice's bottom padding adds the floating buttons' height to its own 24 units. Without that
 * sum the buttons could cover the button for a new test at the end of the scroll.
 */
const styles = StyleSheet.create({
  search: { marginTop: unit2x(60) },
  pouch: { width: unit2x(204), height: unit2x(75), marginVertical: unit2x(20), alignSelf: 'center' },
  notice: {
    alignItems: 'center',
    gap: unit2x(8),
    marginTop: unit2x(40),
    paddingBottom: FLOATING_BUTTON_HEIGHT + unit2x(24),
    backgroundColor: color.gray_10,
  },
  picture: { width: unit2x(330), height: unit2x(450) },
  again: {
    ...layout.center,
    width: unit2x(330),
    height: unit2x(48),
    borderWidth: 1,
    borderRadius: unit2x(8),
    borderColor: color.black3,
  },
  label: { ...font.baseB30, color: color.black3 },
});
