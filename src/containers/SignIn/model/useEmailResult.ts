import { useNavigation } from '@react-navigation/native';
import { dropFailedSignIn, dropFailedSignInAndRestart, refuseBlocked } from './leave';
import { showAlreadyUserAlert } from './sleepingAccount';
import { useSignInResult } from './useSignInResult';

/** Leads on whoever came with an address: into the app, to the sign-up, or to what is wrong with the account. */
export function useEmailResult(enter: () => void, stopWaiting: () => void, failedTextKey?: string) {
  const navigation = useNavigation();
  useSignInResult((step, userId) => {
    if (step === 'enter') {
      enter();
      return;
    }
    stopWaiting();
    if (step === 'failed') void dropFailedSignInAndRestart(failedTextKey);
    else if (step === 'unchecked') void dropFailedSignIn(failedTextKey);
    else if (step === 'blocked') void refuseBlocked();
    else if (step === 'nickname') navigation.navigate('SignUpInput', { accountType: 'email' });
    else showAlreadyUserAlert(userId);
  });
}
