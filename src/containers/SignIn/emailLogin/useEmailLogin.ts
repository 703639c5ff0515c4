/*
 * Keeps the state of the e-mail sign-in form and runs the attempt. A press goes through `signIn`,
 * which checks both inputs, to `send`, which asks the auth service. A success there is only half
 * the way: `useEmailResult` later reports what the back end found, and that either completes the
 * sign-in or ends the loading state. Both fields share one error text, so the latest check
 * replaces the message of the one before.
 */
import { useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { auth } from '@/platform/auth';
import { AuthContext } from '@/shared/signIn';
import { completeAuthentication } from '@/store/actions';
import { dispatchStore } from '@/store/rootStore';
import { clearWithSignIn } from '@/store/storage';
import { t } from '@/store/texts';
import { emailList } from '@/store/utils/text';
import { isValidEmail, isValidPassword } from '@/store/validators';
import { signInFailure } from '../model/errors';
import { useAddress } from '../model/useAddress';
import { useEmailResult } from '../model/useEmailResult';

function completeSignIn() {
  logEvent('signIn_success', { account_type: 'email' });
  dispatchStore(completeAuthentication());
  void clearWithSignIn('email');
}

export function useEmailLogin() {
  const [password, setPassword] = useState('');
  const [error, setError] = useState('');
  const [loading, setLoading] = useState(false);

  const address = useAddress(emailList(), (settled) =>
    setError(isValidEmail(settled) ? '' : t('errorEmail')),
  );
  const { email } = address;
  const isEmailValid = isValidEmail(email);
  const isPasswordValid = isValidPassword(password);

  const checkPassword = () =>
    setError(password === '' || isPasswordValid ? '' : t('passwordInput/errorPasswordLength'));

  async function send(typed: string) {
    setLoading(true);
    try {
      await auth.signInWithEmail(email, typed);
      AuthContext.newEmailSignContext();
      setError('');
      // The spinner stays until the back end has looked at the account.
    } catch (failure) {
      setError(signInFailure(failure));
      // Only a refusal ends the loading here. After a success the second callback of
      // `useEmailResult` does, for any step but `enter`.
      setLoading(false);
    }
  }

  /** The keyboard's key hands over the password: on a busy phone it can overtake the last change. */
  function signIn(typed = password) {
    if (loading) return;
    // With both inputs wrong, the address is named first. `typed` needs its own check, because
    // `isPasswordValid` belongs to the password of the last render.
    if (!isEmailValid) setError(t('errorEmail'));
    else if (!isValidPassword(typed)) setError(t('passwordInput/errorPasswordLength'));
    else void send(typed);
  }

  useEmailResult(completeSignIn, () => setLoading(false));

  return {
    address,
    password,
    error,
    loading,
    isReady: isEmailValid && isPasswordValid,
    setPassword,
    checkPassword,
    signIn,
  };
}
