/*
 * Shows the splash text above and the ways to sign in at the bottom. A social button hands its
 * entry to `useSocialLogin`, which runs the login and also acts on the result; the e-mail links
 * just navigate. What `useAuthResult` finds decides on the hint and on the `isNewUser` that goes
 * along to the e-mail screens.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { splashSpacer, SplashReCountingTextProps } from '@/components/CountingText/look';
import { StillText } from '@/components/CountingText/StillText';
import { FocusAwareStatusBar } from '@/components/Header/FocusAwareStatusBar';
import { isStaging } from '@/config/environment';
import { useAppSelector } from '@/store/hooks/state';
import { t } from '@/store/texts';
import { color, font, getBottomSpaceForIPhoneX, getHitslop, getStatusBarProps, unit2x } from '@/theme';
import { DebugArea } from './DebugArea';
import { LastLoginHint } from './LastLoginHint';
import { socialButtons } from './socialButtons';
import { SocialLoginButton } from './SocialLoginButton';
import { useAuthResult } from './useAuthResult';
import { useSocialLogin } from './useSocialLogin';

/**
 * Widens the touch area of the two text links beyond their small text.
 */
const hitSlop = getHitslop(15, 25, 15, 25);

/** The first screen of whoever isn't signed in. */
export default function SocialLogin() {
  const navigation = useNavigation();
  const end = useAppSelector(({ splash }) => splash.end);
  // Undefined until storage has answered, and afterwards too if the phone isn't new and no earlier
  // sign-in is stored.
  const authResult = useAuthResult();
  // Besides giving the press handler, this hook registers the one for sign-in results, which also
  // covers a sign-in begun on the e-mail form.
  const snsLogin = useSocialLogin();

  // "new" gives true and no hint, "kakao" gives false and a hint, undefined gives false and no
  // hint.
  const isNewUser = authResult === 'new';
  // Shared by the staging link and `DebugArea`. The latter fills the View around the splash text,
  // and that View keeps it from covering the buttons.
  const openSignUp = () => navigation.navigate('SignUp', { isNewUser });

  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <FocusAwareStatusBar {...getStatusBarProps('dark-content', 'transparent')} />
      <View style={{ height: splashSpacer() }} />
      <View>
        <StillText {...SplashReCountingTextProps} placeholderRanges={[[end, end]]}>
          {t('splash/desc')}
        </StillText>
        <DebugArea onOpen={openSignUp} />
      </View>
      <View style={styles.bottom}>
        <View style={styles.column}>
          {authResult && authResult !== 'new' && <LastLoginHint type={authResult} />}
          {socialButtons.map((button) => (
            <SocialLoginButton key={button.loginType} button={button} onPress={() => void snsLogin(button)} />
          ))}
          <View style={[styles.email, isStaging() && styles.apart]}>
            <Pressable
              role="link"
              hitSlop={hitSlop}
              onPress={() => navigation.navigate('SignIn', { isNewUser })}
            >
              <Text style={[styles.emailText, font.baseB28]}>{t('emailStart')}</Text>
            </Pressable>
            {isStaging() && (
              <Pressable role="link" hitSlop={hitSlop} onPress={openSignUp}>
                <Text style={[styles.emailText, font.baseR28]}>{t('signUpTxt')}</Text>
              </Pressable>
            )}
          </View>
        </View>
      </View>
    </ScrollView>
  );
}

/**
 * The content is at least as high as the screen, and `bottom` takes the space left over, which
 * pushes the buttons down; higher content scrolls. The hint rises 33 above `column`, so the top
 * padding of 40 leaves 7 free over it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  content: { flexGrow: 1, alignItems: 'center' },
  bottom: {
    flexGrow: 1,
    alignSelf: 'stretch',
    justifyContent: 'flex-end',
    // For the hint, on a screen that is too low.
    paddingTop: unit2x(40),
    paddingBottom: unit2x(30) + getBottomSpaceForIPhoneX(),
  },
  column: { alignItems: 'center' },
  email: {
    flexDirection: 'row',
    justifyContent: 'center',
    width: unit2x(200),
    marginTop: unit2x(20),
  },
  apart: { justifyContent: 'space-between' },
  emailText: { color: color.black3, lineHeight: unit2x(20) },
});
