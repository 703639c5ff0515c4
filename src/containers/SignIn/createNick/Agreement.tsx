/*
 * Shows the consents within a form: a heading, a button that agrees to everything and the rows for
 * single consents. It keeps no state, as the consents and the functions that change them come in
 * as props, so the surrounding form can judge from the same values whether it may be sent.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { ConsentRows, hasAll, showAgeNotice, termPage, type useConsents } from '@/components/AgreeModal';
import { t } from '@/store/texts';
import { c, color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * Made once outside the component, so ConsentRows gets the same object on each render.
 */
const icons = { on: images.icon_agree_on, off: images.icon_agree_default, size: 24 };

/**
 * Derived from what useConsents returns, so the two cannot drift apart unnoticed by the type
 * checker.
 */
type AgreementProps = Pick<ReturnType<typeof useConsents>, 'consents' | 'toggle' | 'agreeToAll'>;

/** The terms as a part of a page. */
export function Agreement({ consents, toggle, agreeToAll }: AgreementProps) {
  const navigation = useNavigation();
  // Worked out on each render instead of stored, so the button follows when a single row is
  // switched.
  const all = hasAll(consents);
  return (
    <View>
      <Text role="heading" style={styles.title}>
        {t('agreementTitle')}
      </Text>
      <Pressable
        role="button"
        aria-pressed={all}
        onPress={agreeToAll}
        style={[styles.all, all && styles.allChosen]}
      >
        <Image
          source={images.icon_alarm_ok}
          tintColor={all ? color.white : color.gray_700}
          style={styles.okIcon}
        />
        <Text style={[styles.allText, all && c.white]}>{t('agreement/allAgreeTitle')}</Text>
      </Pressable>
      <ConsentRows
        consents={consents}
        icons={icons}
        onToggle={toggle}
        onOpen={({ page }) => {
          // A push adds a new screen on top, so the form below stays mounted with what was
          // entered. A consent without a page has nothing to open and gets the notice.
          if (page) navigation.dispatch(StackActions.push('WebViewer', { url: termPage(page) }));
          else showAgeNotice();
        }}
      />
    </View>
  );
}

/**
 * allChosen changes colours only, so the button keeps its size when it is pressed.
 */
const styles = StyleSheet.create({
  title: { ...font.baseB40, lineHeight: unit2x(28), color: color.gray_900, marginBottom: unit2x(16) },
  all: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: unit2x(44),
    marginBottom: unit2x(20),
    borderWidth: 1,
    borderColor: color.gray_100,
    borderRadius: unit2x(5),
  },
  allChosen: { backgroundColor: color.black6, borderColor: color.black6 },
  okIcon: { width: unit2x(20), height: unit2x(20), marginRight: unit2x(6) },
  allText: { ...font.baseB28, color: color.gray_800 },
});
