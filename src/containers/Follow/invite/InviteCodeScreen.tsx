/*
 * Collects an invite code and hands it to `useInviteCode`, which supplies the loading state, the
 * sending and a code registered earlier; the screen itself keeps only the typed digits. It has two
 * ways in: during sign-up the header offers to skip, otherwise it has a title and the usual
 * navigation. A registered code is shown read-only and without the submit button. When the hook
 * gives a `retry`, that view takes the place of the whole form.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View, type TextInput } from 'react-native';
import { useBackHandler } from '@/components/Animation';
import { CustomHeader, NavigationTitleCenterWithButtons } from '@/components/Header';
import { LoadingSpinner, LoadingWindow } from '@/components/Loading';
import { Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { InvalidToast, useInvalidToast } from '@/entities/person/editors/InvalidToast';
import { INVITE_CODE_LENGTH } from '@/entities/person/inviteCode';
import { NumberTextInput } from '@/entities/person/phone/NumberTextInput';
import { t } from '@/store/texts';
import { forceEnterNumber } from '@/store/utils/text';
import { isInviteCode } from '@/store/validators';
import { bg, color, font, getHitslop, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { finishSignUp, useInviteCode } from './useInviteCode';

/** Takes the code of whoever invited the person. The sign-up ends here, with or without one. */
export default function InviteCode({ route }: ScreenProps<'InviteCode'>) {
  const navigation = useNavigation();
  // The nickname in the route params is the sign of a running sign-up; a missing or empty one
  // means that the screen was opened on its own.
  const isSigningUp = Boolean(route.params?.nickname);
  const { isLoaded, retry, registered, isInvalid, isSending, isHandingOver, submit } =
    useInviteCode(isSigningUp);
  const [code, setCode] = useState('');
  const input = useRef<TextInput>(null);
  // Also false while a code is being sent, so a second press can't send it again.
  const canSubmit = isInviteCode(code) && !isSending;

  useInvalidToast(isInvalid, input);
  // During sign-up the handler returns true, which by the convention of React Native's BackHandler
  // marks the press as handled. Focus is passed along so that the handler doesn't act for a screen
  // lying above this one.
  useBackHandler(() => isSigningUp, useIsFocused());
  // The swipe back is turned off for both ways in, not just during sign-up.
  useEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);
  // Focus waits for the load, because only then is it known whether a code is registered. With one
  // the field is read-only and is left without focus.
  useEffect(() => {
    if (isLoaded && !registered) input.current?.focus();
  }, [isLoaded, registered]);

  // Ends the sign-up without sending, even when digits have been typed already.
  const skip = (
    <Pressable role="button" hitSlop={getHitslop(16, 16, 20, 20)} onPress={finishSignUp}>
      <Text style={styles.skip}>{t('codeInput/skip')}</Text>
    </Pressable>
  );

  // A registered code wins over the typed one in the field. Typed text goes through
  // `forceEnterNumber` before it is cut, so characters dropped there take up none of the code's
  // length; cutting first could lose digits from a pasted code.
  return (
    <View style={layout.safeArea}>
      {isSigningUp ? (
        <CustomHeader leftComponent={null} rightComponent={skip} />
      ) : (
        <NavigationTitleCenterWithButtons
          navigation={navigation}
          title={t('contactLink/recommCode')}
          showHeaderBottom={false}
        />
      )}
      {retry ? (
        <Waiting error onRetry={retry} />
      ) : (
        <View style={styles.content}>
          <Image source={images.emoticon_02} style={styles.mascot} />
          <Text style={styles.note}>{t(registered ? 'codeInput/thanks' : 'codeInput/greeting')}</Text>
          <View style={styles.entry}>
            <NumberTextInput
              ref={input}
              aria-label={t('contactLink/recommCode')}
              placeholder={t('recommendCode')}
              value={registered || code}
              readOnly={!!registered || isSending}
              onChangeText={(text) => setCode(forceEnterNumber(text).slice(0, INVITE_CODE_LENGTH))}
              style={[styles.input, !!registered && styles.locked]}
            />
            {!registered && (
              <Pressable
                role="button"
                disabled={!canSubmit}
                aria-busy={isSending}
                onPress={() => submit(code)}
                style={[styles.submit, canSubmit ? bg.defaultFontColor : bg.gray_150]}
              >
                {isSending ? (
                  <LoadingSpinner size="small" />
                ) : (
                  <Text style={styles.submitLabel}>{t('submit')}</Text>
                )}
              </Pressable>
            )}
          </View>
        </View>
      )}
      {isHandingOver && <LoadingWindow />}
      {isInvalid && <InvalidToast errText={t('error/invalidInviteCode')} />}
    </View>
  );
}

const styles = StyleSheet.create({
  skip: { ...font.baseR28, color: color.gray_400 },
  content: { flex: 1, alignItems: 'center', gap: unit2x(20), paddingTop: unit2x(10) },
  mascot: { width: unit2x(120), height: unit2x(120) },
  note: { ...font.baseR28, ...line2x(20), textAlign: 'center', color: color.defaultFontColor },
  entry: { ...layout.flexRow, gap: 8, height: unit2x(88) },
  input: { width: unit2x(210) },
  locked: { textAlign: 'center', color: color.gray_400, backgroundColor: color.gray_10 },
  submit: { ...layout.center, width: unit2x(80), height: unit2x(44), borderRadius: unit2x(5) },
  submitLabel: { ...font.baseM28, color: color.white },
});
