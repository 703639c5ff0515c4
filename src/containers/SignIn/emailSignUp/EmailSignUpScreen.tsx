/*
 * Lays out the sign-up form for an e-mail account: an address row, two password fields and a
 * button bar below. The rules and texts come from `useEmailSignUp`; this screen passes its values
 * down and its handlers to the fields. What it adds itself is the portrait lock, the move from a
 * picked domain to the first password field, and the shadow of the bar while the keyboard is up.
 */
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, Text, View, type TextInput } from 'react-native';
import { Announced, useKeyboardHandler } from '@/components/Layout';
import { LoadingWindow } from '@/components/Loading';
import { deviceInfo } from '@/platform/deviceInfo';
import { orientation } from '@/platform/orientation';
import { t } from '@/store/texts';
import { signUpEmailList } from '@/store/utils/text';
import { bg, color, font, getBottomSpaceForIPhoneX, unit2x } from '@/theme';
import { AddressRow } from '../parts/AddressRow';
import { Field } from '../parts/Field';
import { FormPage } from '../parts/FormPage';
import { EmailHeader } from '../parts/headers';
import { useEmailSignUp } from './useEmailSignUp';

/**
 * The message wrapper is rendered even for an empty message, so a new one changes the text inside
 * an element that is already there. The wrapper may shrink, which lets a long message wrap beside
 * its label.
 */
const Label = ({ text, message }: { text: string; message: string }) => (
  <View style={styles.labelRow}>
    <Text style={styles.label}>{text}</Text>
    <Announced role="alert" style={styles.message}>
      <Text style={styles.messageText}>{message}</Text>
    </Announced>
  </View>
);

/** Its own bar covers the lowest part of the screen. */
const lift = deviceInfo.model() === 'LM-V500N' ? unit2x(20) : 0;

export default function SignUp() {
  const form = useEmailSignUp();
  const passwordField = useRef<TextInput>(null);
  const keyboardShown = useKeyboardHandler();
  // `void` discards what the lock returns. An effect may only return a cleanup function or
  // nothing.
  useEffect(() => void orientation.lock('PORTRAIT'), []);

  // Shared by both password fields, so leaving either one checks the pair. `invalid` follows
  // `passwordError` and not `passwordMessage`: the hint about a left-out space is shown without
  // marking the fields. `as const` keeps the literal types that the text input's props ask for.
  const hidden = {
    onBlur: form.checkPassword,
    secureTextEntry: true,
    textContentType: 'newPassword',
    autoCapitalize: 'none',
    invalid: form.passwordError !== '',
  } as const;

  // `isReady` only colours the button. It stays pressable, because `signUp` answers a press on an
  // unfinished form with what is wrong. The loading window comes after the page, as its sibling,
  // and so isn't part of the scrolled content.
  return (
    <>
      <FormPage
        header={<EmailHeader />}
        footer={
          <Pressable role="button" onPress={form.signUp} style={[styles.bar, keyboardShown && styles.raised]}>
            <View style={[styles.next, form.isReady ? bg.primary_pink : bg.gray_150]}>
              <Text style={styles.nextText}>{t('emailSignUp/nextButton')}</Text>
            </View>
          </Pressable>
        }
      >
        <Text role="heading" style={styles.title}>
          {t('emailSignUp/title')}
        </Text>
        <Label text={t('email')} message={form.emailMessage} />
        <AddressRow
          id={form.address.id}
          domain={form.address.domain}
          items={signUpEmailList()}
          invalid={form.emailMessage !== ''}
          onChangeId={form.address.changeId}
          onLeaveId={form.leaveId}
          onPickDomain={form.address.pickDomain}
          onPicked={() => passwordField.current?.focus()}
        />
        <Label text={t('password')} message={form.passwordMessage} />
        <View style={styles.passwords}>
          <Field
            {...hidden}
            ref={passwordField}
            value={form.password}
            onChangeText={form.setPassword}
            placeholder={t('passwordInput/placeHolderPw')}
          />
          <Field
            {...hidden}
            value={form.confirmation}
            onChangeText={form.setConfirmation}
            placeholder={t('passwordInput/placeHolderConfirmPw')}
          />
        </View>
      </FormPage>
      {form.loading && <LoadingWindow />}
    </>
  );
}

/**
 * In `bar`, the `&&` turns the bottom space into a switch: 0 stays 0, while a space of 34 adds
 * `unit2x(20)` and not the 34 itself. `lift` is added in both cases.
 */
const styles = StyleSheet.create({
  title: { ...font.baseB40, lineHeight: unit2x(28), color: color.gray_900, marginTop: unit2x(20) },
  labelRow: {
    flexDirection: 'row',
    alignItems: 'baseline',
    columnGap: unit2x(4),
    marginTop: unit2x(28),
    marginBottom: unit2x(8),
  },
  label: { ...font.baseB28, lineHeight: unit2x(20), color: color.gray_800 },
  message: { flexShrink: 1 },
  messageText: { ...font.baseR26, lineHeight: unit2x(20), color: color.purple },
  passwords: { gap: unit2x(10) },
  bar: {
    height: unit2x(52),
    alignItems: 'flex-end',
    justifyContent: 'center',
    marginBottom: lift + (getBottomSpaceForIPhoneX() && unit2x(20)),
    paddingHorizontal: unit2x(18),
    backgroundColor: color.white,
  },
  raised: { boxShadow: '0 -4px 12px rgba(0, 0, 0, 0.06)' },
  next: {
    width: unit2x(142),
    height: unit2x(40),
    borderRadius: unit2x(5),
    alignItems: 'center',
    justifyContent: 'center',
  },
  nextText: { ...font.baseB28, color: color.white },
});
