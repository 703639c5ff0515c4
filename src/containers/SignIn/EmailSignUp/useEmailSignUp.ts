/*
 * Holds the state and actions of creating an account with an email address and a password typed
 * twice. Field checks write into two separate messages, one for the address and one for the
 * passwords. `signUp` repeats the checks and starts `send`, which creates the account. After a
 * success the loading flag stays up, and the callbacks given to `useEmailResult` take over from
 * there.
 */
import { useState } from 'react';
import { auth } from '@/platform/auth';
import { completeAuthentication } from '@/store/actions';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { removeSpace } from '@/store/utils/text';
import { isValidEmail, isValidPassword, passwordDiffCheck } from '@/store/validators';
import { composeAddress } from '../model/address';
import { signUpError } from '../model/errors';
import { useEmailResult } from '../model/useEmailResult';
import { passwordMessage } from './passwordMessage';

export function useEmailSignUp() {
  const [id, setId] = useState('');
  const [domain, setDomain] = useState('');
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [emailMessage, setEmailMessage] = useState('');
  const [passwordError, setPasswordError] = useState('');
  const [loading, setLoading] = useState(false);

  const email = composeAddress(id, domain);
  const isEmailValid = isValidEmail(email);
  const isSame = passwordDiffCheck(password, confirmation);

  // Without an argument it checks the address of the current render. `pickDomain` passes its own,
  // since `setDomain` takes effect in the next render. An empty address clears the message.
  const checkAddress = (address = email) =>
    setEmailMessage(address === '' || isValidEmail(address) ? '' : t('errorEmail'));

  const pickDomain = (picked: string) => {
    setDomain(picked);
    checkAddress(composeAddress(id, picked));
  };

  async function send() {
    setLoading(true);
    setEmailMessage('');
    setPasswordError('');
    try {
      await auth.createAccount(email, password);
      // The loading window stays until the back end knows the new account.
    } catch (failure) {
      const { about, message } = signUpError(failure);
      // Picks the setter first and then calls it, so a failure that is not about the password
      // lands under the address.
      (about === 'password' ? setPasswordError : setEmailMessage)(message);
      setLoading(false);
    }
  }

  // Equality is tested before validity, so checking `password` alone covers the confirmation too.
  function signUp() {
    if (loading) return;
    if (!isEmailValid) setEmailMessage(t('errorEmail'));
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
    id,
    domain,
    password,
    confirmation,
    emailMessage,
    passwordError,
    loading,
    isReady: isEmailValid && isSame && isValidPassword(password),
    setId,
    pickDomain,
    // Spaces are removed before storing, so the checks and the request work on the same cleaned
    // text.
    setPassword: (text: string) => setPassword(removeSpace(text)),
    setConfirmation: (text: string) => setConfirmation(removeSpace(text)),
    // The wrapper drops arguments, so an event passed by a caller cannot be mistaken for an
    // address.
    checkAddress: () => checkAddress(),
    checkPassword: () => setPasswordError(passwordMessage(password, confirmation)),
    signUp,
  };
}
