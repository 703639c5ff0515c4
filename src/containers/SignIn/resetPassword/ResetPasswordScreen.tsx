/*
 * Takes an e-mail address and has the auth service send the reset mail. The button and the
 * keyboard's submit key both end in `resetPassword`, which stops an empty address and hands any
 * other to `send`. That waits for the service and tells the outcome in an alert; closing the one
 * for success leaves the screen.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { auth } from '@/platform/auth';
import { keyboard } from '@/platform/keyboard';
import { tellRefusal } from '@/shared/toasts';
import { showSpinner } from '@/store/actions';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { useScreen } from '@/store/navigation/screen';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';
import { removeSpace } from '@/store/utils/text';
import { color, font, unit2x } from '@/theme';
import { resetFailure } from '../model/errors';
import { BottomButton } from '../parts/ConfirmButton';
import { AddressField } from '../parts/Field';
import { FormPage } from '../parts/FormPage';
import { HeaderRenderer } from '../parts/headers';

const showAlert = (text: string, onClose?: () => void) => oneButtonAlert(t('alert'), text, '확인', onClose);

/** Has a mail sent whose link lets the person choose a new password. */
export default function ResetPassword() {
  const screen = useScreen();
  const [email, setEmail] = useState('');

  const send = useSingleRunCallback(async (address: string) => {
    const request = auth.sendPasswordResetEmail(address);
    // The spinner gets the same promise that is awaited below, so a single request goes out.
    dispatchStore(showSpinner(request));
    // Both outcomes become a value: undefined for success, the text from `resetFailure` for a
    // rejection. That text must not be empty, or the test below would take it for success.
    const failure = await request.then(() => undefined, resetFailure);
    if (failure) tellRefusal(screen, failure, () => showAlert(failure));
    else screen.whenBack(() => showAlert(t('resetPasswordResult'), () => screen.goBack()));
  });

  // The button calls this without an argument to use the state; passing the function itself as
  // `onPress` would put the press event into `typed`.
  function resetPassword(typed = email) {
    keyboard.dismiss();
    // Just emptiness is caught here. A malformed address goes to the service, and its refusal
    // comes back through `resetFailure`.
    if (typed === '') showAlert(t('errorEmail'));
    else void send(typed);
  }

  return (
    <FormPage
      header={<HeaderRenderer />}
      footer={
        <BottomButton text={t('completed')} ready onPress={() => resetPassword()} style={styles.button} />
      }
    >
      <Text role="heading" style={styles.title}>
        {t('enterEmail')}
      </Text>
      <Text style={styles.note}>{t('enterEmail/note')}</Text>
      <AddressField
        value={email}
        onChangeText={(text) => setEmail(removeSpace(text))}
        // On a busy phone the key can overtake the last change.
        onSubmitEditing={({ nativeEvent }) => resetPassword(removeSpace(nativeEvent.text))}
        placeholder={t('placeHolderEmail')}
        aria-label={t('email')}
        style={styles.column}
      />
    </FormPage>
  );
}

/**
 * Shared by the field and the button, which adds a height to it.
 */
const column = { alignSelf: 'center', width: unit2x(290) } as const;

const styles = StyleSheet.create({
  title: {
    ...font.baseB28,
    lineHeight: unit2x(20),
    color: color.gray_900,
    textAlign: 'center',
    marginTop: unit2x(40),
  },
  note: {
    ...font.baseR26,
    lineHeight: unit2x(18),
    color: color.gray_400,
    textAlign: 'center',
    marginTop: unit2x(6),
    marginBottom: unit2x(24),
  },
  column,
  button: { ...column, height: unit2x(45) },
});
