import { lazy, type Screens } from '@/components/screens';

/** How the person signed in: "kakao", "facebook", "google", "apple" or "email". */
type NewAccount = { accountType?: string } | undefined;
/** Whether the app is open for the first time on this phone. */
type Visitor = { isNewUser: boolean } | undefined;

type SignInRoutes = {
  SocialLogin: undefined;
  SignUp: Visitor;
  SignIn: Visitor;
  ResetPassword: undefined;
  CreateNick: NewAccount;
  SignUpInput: NewAccount;
  /** Questions that no other screen leads to yet. */
  TasteSteps: undefined;
};

const SocialLogin = lazy(() => import('./socialLogin/SocialLoginScreen'));

/** Fetches the code of the first sign-in screen ahead. */
export const loadSocialLogin = SocialLogin.preload;

export const routes: Screens<SignInRoutes> = {
  SocialLogin,
  SignUp: lazy(() => import('./emailSignUp/EmailSignUpScreen')),
  SignIn: lazy(() => import('./emailLogin/EmailLoginScreen')),
  ResetPassword: lazy(() => import('./resetPassword/ResetPasswordScreen')),
  CreateNick: lazy(() => import('./createNick/CreateNickScreen')),
  SignUpInput: lazy(() => import('./signUpInput/SignUpInputScreen')),
  TasteSteps: lazy(async () => ({
    default: (await import('./tasteSteps/BirthYearAndTastes')).BirthYearAndTastes,
  })),
};
