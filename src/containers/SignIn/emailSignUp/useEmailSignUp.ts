/*
 * Holds the sign-up form's state and creates the account. Address and passwords have separate
 * messages, and a refusal from the service is sorted to one of them. Creating the account doesn't
 * finish the sign-up: `loading` stays on until `useEmailResult` hears from the back end, which
 * then lets the person in or stops the waiting.
 */
import { useState } from 'react';
import { auth } from '@/platform/auth';
import { completeAuthentication } from '@/store/actions';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { removeSpace, signUpEmailList } from '@/store/utils/text';
import { isValidPassword, passwordDiffCheck } from '@/store/validators';
import { signUpError } from '../model/errors';
import { useAddress } from '../model/useAddress';
import { useEmailResult } from '../model/useEmailResult';
import { addressMessage, passwordMessage } from './messages';

export function useEmailSignUp() {
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [emailMessage, setEmailMessage] = useState('');
  const [passwordError, setPasswordError] = useState('');
  const [hadSpace, setHadSpace] = useState(false);
  const [loading, setLoading] = useState(false);

  // An address with a missing half is composed as an empty text, which gives an empty message. So
  // a half-written address isn't called wrong here, only by a press on the button.
  const checkAddress = (written: string) => setEmailMessage(written && addressMessage(written));
  const address = useAddress(signUpEmailList(), checkAddress);
  const { email } = address;
  const isSame = passwordDiffCheck(password, confirmation);

  /** The dots of a password don't show that a space was left out. */
  const withoutSpace = (set: (password: string) => void) => (text: string) => {
    // Pasting "ab c" stores "abc" and turns the hint on. It outlasts further typing without spaces
    // and goes once either field is emptied. The error is cleared because it would hide the hint
    // in `passwordMessage`.
    const kept = removeSpace(text);
    set(kept);
    if (kept !== text) {
      setHadSpace(true);
      setPasswordError('');
    } else if (!kept) setHadSpace(false);
  };

  async function send() {
    setLoading(true);
    setEmailMessage('');
    setPasswordError('');
    try {
      await auth.createAccount(email, password);
      // The loading window stays until the back end knows the new account.
    } catch (failure) {
      // Only a weak password is told beside the passwords; any other refusal, a lost connection
      // too, appears beside the address.
      const { about, message } = signUpError(failure);
      (about === 'password' ? setPasswordError : setEmailMessage)(message);
      setLoading(false);
    }
  }

  function signUp() {
    if (loading) return;
    // Checked afresh, since `emailMessage` may be empty just because nothing was checked yet.
    const wrong = addressMessage(email);
    if (wrong) setEmailMessage(wrong);
    else if (!isSame) setPasswordError(t('errorPasswordDiff'));
    else if (!isValidPassword(password)) setPasswordError(t('passwordInput/errorPasswordLength'));
    else void send();
  }

  useEmailResult(
    () => dispatchStore(completeAuthentication()),
    () => setLoading(false),
    'auth/verify-id-token-failed',
  );

  return {
    address,
    password,
    confirmation,
    emailMessage,
    passwordError,
    passwordMessage: passwordError || (hadSpace ? t('emailSignUp/noSpaces') : ''),
    loading,
    isReady: !addressMessage(email) && isSame && isValidPassword(password),
    setPassword: withoutSpace(setPassword),
    setConfirmation: withoutSpace(setConfirmation),
    leaveId: () => {
      // Checked as it was written: leaving may correct it, which checks it anew.
      checkAddress(email);
      // Has to come second: both calls write `emailMessage`, and the corrected address must have
      // the last word. Without an "@" in the first field it does nothing.
      address.leaveId();
    },
    checkPassword: () => setPasswordError(passwordMessage(password, confirmation)),
    signUp,
  };
}
