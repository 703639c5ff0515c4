import { PlainScreen, type Screens } from '@/components/screens';

export type SignInRoutes = {
  SocialLogin: object | undefined;
  SignUp: object | undefined;
  SignIn: object | undefined;
  ResetPassword: object | undefined;
  CreateNick: object | undefined;
  SignUpInput: object | undefined;
};

export const routes: Screens<SignInRoutes> = {
  SocialLogin: PlainScreen,
  SignUp: PlainScreen,
  SignIn: PlainScreen,
  ResetPassword: PlainScreen,
  CreateNick: PlainScreen,
  SignUpInput: PlainScreen,
};
