/*
 * Holds the state and actions of signing in with an email address. The address is composed from
 * `id` and `domain` on each render, and its validity follows from that. `signIn` checks the fields
 * and starts `send`, which signs in through `auth` and then opens a new email context. The closing
 * steps are not part of `send`: they are handed to `useEmailResult` as callbacks.
 */
import { useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { auth } from '@/platform/auth';
import { AuthContext } from '@/shared/signIn';
import { completeAuthentication } from '@/store/actions';
import { dispatchStore } from '@/store/rootStore';
import { clearWithSignIn } from '@/store/storage';
import { t } from '@/store/texts';
import { isValidEmail, isValidPassword } from '@/store/validators';
import { composeAddress } from '../model/address';
import { signInFailure } from '../model/errors';
import { useEmailResult } from '../model/useEmailResult';

function completeSignIn() {
  logEvent('signIn_success', { account_type: 'email' });
  dispatchStore(completeAuthentication());
  void clearWithSignIn('email');
}

export function useEmailLogin() {
  const [id, setId] = useState('');
  const [domain, setDomain] = useState('');
  const [isDirect, setDirect] = useState(false);
  const [password, setPassword] = useState('');
  const [error, setError] = useState('');
  const [loading, setLoading] = useState(false);

  const email = composeAddress(id, domain);
  const isEmailValid = isValidEmail(email);
  const isPasswordValid = isValidPassword(password);

  // Checks the `next` argument because `domain` still holds the old value until the next render.
  const changeDomain = (next: string) => {
    setDomain(next);
    setError(isValidEmail(composeAddress(id, next)) ? '' : t('errorEmail'));
  };

  // The value 'direct' is a marker and not a domain: it empties the field for typing, while
  // another value is used as the domain itself.
  const onChangeEmailAddress = (picked: string) => {
    setDirect(picked === 'direct');
    changeDomain(picked === 'direct' ? '' : picked);
  };

  // An empty password clears the message, so leaving the field untouched is not reported.
  const checkPassword = () =>
    setError(password === '' || isPasswordValid ? '' : t('passwordInput/errorPasswordLength'));

  async function send() {
    setLoading(true);
    try {
      await auth.signInWithEmail(email, password);
      AuthContext.newEmailSignContext();
      setError('');
      // The spinner stays until the back end has looked at the account.
    } catch (failure) {
      setError(signInFailure(failure));
      setLoading(false);
    }
  }

  // Returning while loading stops a second press from sending twice. The email is checked first,
  // so one message shows at a time.
  function signIn() {
    if (loading) return;
    if (!isEmailValid) setError(t('errorEmail'));
    else if (!isPasswordValid) setError(t('passwordInput/errorPasswordLength'));
    else void send();
  }

  useEmailResult(completeSignIn, () => setLoading(false));

  return {
    id,
    domain,
    isDirect,
    password,
    error,
    loading,
    isReady: isEmailValid && isPasswordValid,
    setId,
    setPassword,
    changeDomain,
    onChangeEmailAddress,
    checkPassword,
    signIn,
  };
}
