/*
 * Reads a numeric code, asks for confirmation, sends it to the server and leaves once it is
 * accepted. The path runs from `change` through `submit` and `register` to `leave`; the skip
 * button goes straight to `leave`. A single flag for the sign-up decides the header, the back
 * handling and where leaving leads.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { graphqlApi } from '@/api/graphql';
import { logEvent } from '@/api/logging/analytics';
import { useBackHandler } from '@/components/Animation';
import { BasicInput, PrimaryColorLargeButton } from '@/components/Form';
import { CustomHeader } from '@/components/Header';
import type { ScreenProps } from '@/components/screens';
import { completeAuthentication } from '@/store/actions';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { dispatchStore } from '@/store/rootStore';
import { setInviteCode } from '@/store/session';
import { t } from '@/store/texts';
import { selectionAlert } from '@/store/utils/alerts';
import { forceEnterNumber } from '@/store/utils/text';
import { isInviteCode } from '@/store/validators';
import { color, font, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** Takes the code of whoever invited the person. The sign-up ends here, with or without one. */
export default function InviteCode({ route }: ScreenProps<'InviteCode'>) {
  const navigation = useNavigation();
  // A nickname in the route marks the sign-up. Without one the screen was opened from elsewhere
  // and can simply go back.
  const isSigningUp = Boolean(route.params?.nickname);
  const [code, setCode] = useState('');
  const [error, setError] = useState('');
  // Answers true during the sign-up, which by React Native's convention means that the back press
  // has been dealt with.
  useBackHandler(() => isSigningUp, useIsFocused());

  const leave = () => {
    // In the sign-up there is no going back: the store is told that authentication is complete.
    if (isSigningUp) dispatchStore(completeAuthentication());
    else navigation.goBack();
  };

  const register = useSingleRunCallback(async () => {
    const answer = await graphqlApi.setInviter(code);
    // Covers two failures at once, since a missing answer gives undefined, which isn't 0 either.
    // The message then tells them apart: an answer with another code means an invalid code, no
    // answer means a network error.
    if (answer?.code !== 0) {
      setError(t(answer ? 'invite/invalidCode' : 'system/network_error_body'));
      return;
    }
    // Stored and logged only after the server has accepted the code, so a refused one leaves no
    // trace in the session.
    setInviteCode(code);
    logEvent('Invite_referral_success', { referral_id: code, type: 'code' });
    leave();
  });

  const change = (text: string) => {
    // Filters before cutting, so characters that the filter drops don't use up any of the 7
    // places.
    setCode(forceEnterNumber(text).slice(0, 7));
    // An old error speaks of the former code, so it goes with the first change.
    setError('');
  };
  const submit = () => {
    // Applies the same test as the button's disabled state, so no dialog opens for an incomplete
    // code.
    if (!isInviteCode(code)) return;
    const title = t('codeInput/ConfirmTitle', { code });
    selectionAlert(title, t('codeInput/ConfirmNote'), t('cancel'), t('ok'), () => void register());
  };

  const skip = (
    <Pressable role="button" hitSlop={getHitslop(16, 16, 20, 20)} onPress={leave}>
      <Text style={styles.skip}>{t('codeInput/skip')}</Text>
    </Pressable>
  );

  // The alert text is rendered even when it is empty, so a message fills an element that is
  // already there.
  return (
    <View style={styles.screen}>
      {isSigningUp ? <CustomHeader leftComponent={null} rightComponent={skip} /> : <CustomHeader />}
      <View style={styles.content}>
        <Image source={images.emoticon_02} style={styles.mascot} />
        <Text style={styles.greeting}>{t('codeInput/greeting')}</Text>
        <BasicInput
          value={code}
          onChange={change}
          placeholder={t('recommendCode')}
          aria-label={t('contactLink/recommCode')}
          keyboardType="number-pad"
        />
        <Text role="alert" style={styles.error}>
          {error}
        </Text>
        <PrimaryColorLargeButton text={t('submit')} disabledButton={!isInviteCode(code)} onPress={submit} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  skip: { ...font.baseR28, color: color.gray_400 },
  content: { paddingHorizontal: unit2x(18), paddingTop: unit2x(10) },
  mascot: { width: unit2x(120), height: unit2x(120), alignSelf: 'center' },
  greeting: {
    ...font.baseR28,
    lineHeight: unit2x(20),
    color: color.defaultFontColor,
    textAlign: 'center',
    marginVertical: unit2x(20),
  },
  error: { ...font.baseR26, lineHeight: unit2x(18), color: color.primary_pink, marginVertical: unit2x(8) },
});
