import { showAlert } from '@/platform/alert';
import { GOOGLE_ERROR, googleStatus } from '@/platform/signIn';
import { t } from '@/store/texts';
import { showShortToast } from '../toasts';

type Failure = { code?: unknown; message?: string } | null | undefined;

/** How the failures of a provider are told. */
interface ErrorStrategy {
  consumeError: (error: Failure) => void;
}

const signUpAlert = (key: string) =>
  showAlert(t('notificationTitle'), t(key), [{ text: 'OK' }], { cancelable: true });
const showErrorToast = (key = 'loginFail') => showShortToast(t(key));

const googleTexts: Record<string, string> = {
  [googleStatus.cancelled]: 'loginFail/signInCancel',
  [googleStatus.inProgress]: 'loginFail/inProgress',
  [googleStatus.noPlayServices]: 'loginFail/unAvailableGooglePlay',
};
const facebookTexts: Record<string, string> = { 190: 'loginFail/expiredFBLogin' };

const GoogleErrorStrategy: ErrorStrategy = {
  consumeError: (error) => signUpAlert(googleTexts[String(error?.code)] ?? 'loginFail'),
};
const FacebookErrorStrategy: ErrorStrategy = {
  consumeError: (error) => showErrorToast(facebookTexts[String(error?.code)]),
};
const DefaultErrorStrategy: ErrorStrategy = { consumeError: () => showErrorToast() };

/** Tells a person why signing in with another service failed. Each try has its own. */
export class AuthErrorController {
  private constructor(private readonly strategy: ErrorStrategy) {}

  static readonly withGoogle = () => new AuthErrorController(GoogleErrorStrategy);
  static readonly withFacebook = () => new AuthErrorController(FacebookErrorStrategy);
  static readonly withKakao = () => new AuthErrorController(DefaultErrorStrategy);
  static readonly withApple = () => new AuthErrorController(DefaultErrorStrategy);

  /** `detail` names the failure for whoever reads the code. */
  showFailDialog(_detail: string, key?: string) {
    showErrorToast(key);
  }

  /** Whoever closed the provider's window knows that, and sees nothing. */
  handleException(error: unknown) {
    const text = (error as Failure)?.message || 'Unknown';
    if (text.includes('cancelled') || text.includes(GOOGLE_ERROR)) return;
    this.strategy.consumeError(error as Failure);
  }

  /** The sign-in service refused what the provider gave. */
  handleFirebaseError(error: unknown) {
    const exists = (error as Failure)?.code === 'auth/account-exists-with-different-credential';
    signUpAlert(exists ? 'SignUpAlreadyExist' : 'SignUpFailed');
  }
}
