import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { amplitudeLogger, logEvent } from '@/api/logging/analytics';
import { AuthContext } from '@/shared/signIn';
import { showShortToast } from '@/shared/toasts';
import { completeAuthentication, hideSpinner, showSpinner } from '@/store/actions';
import { dispatchStore } from '@/store/rootStore';
import { getAccountTypeKorean } from '@/store/session/authData';
import { clearWithSignIn } from '@/store/storage';
import { dropFailedSignIn, refuseBlocked } from '../model/leave';
import { showAlreadyUserAlert } from '../model/sleepingAccount';
import { useSignInResult } from '../model/useSignInResult';
import type { SocialButton, SocialType } from './socialButtons';

/** Milliseconds, for a provider's window that never answers, and again for the back end. */
const LONGEST_WAIT = 30_000;

/** The global spinner around one attempt at a time, until its result is known. */
function useTimedSpinner() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The back end's answer may come before the provider's function has ended.
  const hasResult = useRef(false);
  const hide = () => {
    clearTimeout(timer.current);
    timer.current = undefined;
    dispatchStore(hideSpinner());
  };
  const playSpinner = () => {
    clearTimeout(timer.current);
    dispatchStore(showSpinner());
    timer.current = setTimeout(hide, LONGEST_WAIT);
  };
  const end = () => {
    hasResult.current = true;
    hide();
  };

  async function doSpinner(login: SocialButton['login']) {
    hasResult.current = false;
    playSpinner();
    try {
      if (!(await login())) hide();
      else if (!hasResult.current) playSpinner();
    } catch (error) {
      hide();
      const { message } = error as Error;
      if (message) showShortToast(message);
      logEvent('Join_error', { code: message });
    }
  }
  return { doSpinner, end, isShown: () => timer.current !== undefined };
}

const showRestartUserAlert = (userId: number) => showAlreadyUserAlert(userId, 'OK');

function loggingEvent(accountType: string | undefined) {
  const account_type = getAccountTypeKorean(accountType);
  amplitudeLogger.setUserProfile({ account_type });
  logEvent('signIn_success', { account_type });
}

export function useSocialLogin() {
  const navigation = useNavigation();
  const accountType = useRef<SocialType>(undefined);
  const spinner = useTimedSpinner();

  async function snsLogin({ loginType, login }: SocialButton) {
    // The second tap of a fast finger comes before the spinner does.
    if (spinner.isShown()) return;
    accountType.current = loginType;
    await spinner.doSpinner(login);
  }

  useSignInResult((step, userId) => {
    spinner.end();
    // Whoever left the e-mail form during a slow sign-in hears of it here.
    const type = AuthContext.isEmailSignContext() ? 'email' : accountType.current;
    if (step === 'failed' || step === 'unchecked') void dropFailedSignIn();
    else if (step === 'enter') {
      loggingEvent(type);
      if (type === 'email') void clearWithSignIn(type);
      dispatchStore(completeAuthentication());
    } else if (step === 'nickname') {
      navigation.navigate('SignUpInput', { accountType: type });
    } else if (step === 'asleep') showRestartUserAlert(userId);
    else void refuseBlocked();
  });

  return snsLogin;
}
