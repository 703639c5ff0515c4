import { commonToast, showToast } from '@/components/Toast';
import { GOOGLE_ERROR, googleStatus } from '@/platform/signIn';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';

type Failure = { code?: unknown; message?: string } | null | undefined;
type ShowFailure = (error: Failure) => void;

const signUpAlert = (key: string) => oneButtonAlert(t('notificationTitle'), t(key), 'OK');
const showErrorToast = (key = 'loginFail') => showToast(commonToast({ title: t(key) }));

const googleTexts: Record<string, string> = {
  [googleStatus.cancelled]: 'loginFail/signInCancel',
  [googleStatus.inProgress]: 'loginFail/inProgress',
  [googleStatus.noPlayServices]: 'loginFail/unAvailableGooglePlay',
};
const facebookTexts: Record<string, string> = { 190: 'loginFail/expiredFBLogin' };

const showGoogleFailure: ShowFailure = (error) =>
  signUpAlert(googleTexts[String(error?.code)] ?? 'loginFail');
const showFacebookFailure: ShowFailure = (error) => showErrorToast(facebookTexts[String(error?.code)]);
const showAnyFailure: ShowFailure = () => showErrorToast();

/** Tells a person why signing in with another service failed. Each try has its own. */
export class AuthErrorController {
  private constructor(private readonly consumeError: ShowFailure) {}

  static readonly withGoogle = () => new AuthErrorController(showGoogleFailure);
  static readonly withFacebook = () => new AuthErrorController(showFacebookFailure);
  static readonly withKakao = () => new AuthErrorController(showAnyFailure);
  static readonly withApple = () => new AuthErrorController(showAnyFailure);

  /** `detail` names the failure for whoever reads the code. */
  showFailDialog(_detail: string, key?: string) {
    showErrorToast(key);
  }

  /** Whoever closed the provider's window knows that, and sees nothing. */
  handleException(error: unknown) {
    const text = (error as Failure)?.message || 'Unknown';
    if (text.includes('cancelled') || text.includes(GOOGLE_ERROR)) return;
    this.consumeError(error as Failure);
  }

  /** The sign-in service refused what the provider gave. */
  handleFirebaseError(error: unknown) {
    const exists = (error as Failure)?.code === 'auth/account-exists-with-different-credential';
    signUpAlert(exists ? 'SignUpAlreadyExist' : 'SignUpFailed');
  }
}
