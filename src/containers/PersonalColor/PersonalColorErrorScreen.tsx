/*
 * Explains that the colour test couldn't start and gives three numbered tips for getting further.
 * A Tip draws its number and text, and adds an underlined link when it is given an onShortcut. The
 * first tip opens the phone's settings, the second is text alone, and the third puts the Question
 * screen in place of this one.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { BackButton, HeaderBar } from '@/components/Header';
import { opener } from '@/platform/opener';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { color, font, marginHorizontal, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * The link is a Text inside a Text, so it flows on in the same line and can still be pressed by
 * itself. The space at the end of the template keeps the two apart. Its label repeats the tip,
 * because two links that both read only as the shortcut word couldn't be told apart by ear.
 */
const Tip = ({ place, text, onShortcut }: { place: number; text: string; onShortcut?: () => void }) => (
  <Text style={styles.tip}>
    {`${place}. ${text} `}
    {onShortcut && (
      <Text role="link" aria-label={`${text} ${t('shortcut')}`} onPress={onShortcut} style={styles.link}>
        {t('shortcut')}
      </Text>
    )}
  </Text>
);

/** In place of the colour test when its SDK can't start. */
export default function PersonalColorError() {
  // Needed for the third tip, which replaces this screen instead of stacking another on it.
  const screen = useScreen();
  return (
    <View style={styles.screen}>
      <HeaderBar
        containerStyle={styles.header}
        leftComponent={<BackButton source={images.icon_close_black} />}
      />
      <Image source={images.error_image} style={styles.picture} />
      <Text role="heading" style={styles.title}>
        {t('error/personalColor/title')}
      </Text>
      <Text style={styles.text}>{t('error/personalColor/subTitle')}</Text>
      <View style={styles.tips}>
        <Tip place={1} text={t('error/personalColor/permission')} onShortcut={opener.openSettings} />
        <Tip place={2} text={t('error/personalColor/restart')} />
        <Tip
          place={3}
          text={t('error/personalColor/contact')}
          onShortcut={() => screen.replace('Question')}
        />
      </View>
    </View>
  );
}

/**
 * The picture centres itself with alignSelf, so the texts and the tips' box keep the full width.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  header: { paddingHorizontal: marginHorizontal },
  picture: { width: unit2x(150), height: unit2x(150), marginTop: unit2x(70), alignSelf: 'center' },
  title: { ...font.baseB36, marginTop: unit2x(20), textAlign: 'center', color: color.black3 },
  text: { ...font.baseR28, marginTop: unit2x(10), textAlign: 'center', color: color.gray3 },
  tips: {
    margin: unit2x(24),
    padding: unit2x(18),
    rowGap: unit2x(10),
    borderWidth: 1,
    borderRadius: unit2x(10),
    borderColor: color.gray_100,
  },
  tip: { ...font.baseR26, lineHeight: unit2x(19), color: color.gray_700 },
  link: { color: color.blue1, textDecorationLine: 'underline' },
});
