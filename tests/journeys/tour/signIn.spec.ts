/*
 * Lists tour rows for signing in and joining, moving from a visitor through a newcomer to a fresh
 * member; CreateNick is marked `hasNoWayBack`.
 */
import { tour } from './guide';

tour([
  { route: 'SocialLogin', as: 'visitor' },
  { route: 'SignIn', as: 'visitor', params: { isNewUser: false } },
  { route: 'SignUp', as: 'visitor', params: { isNewUser: true } },
  { route: 'ResetPassword', as: 'visitor' },
  { route: 'SignUpInput', as: 'newcomer', params: { accountType: 'email' } },
  { route: 'CreateNick', as: 'newcomer', hasNoWayBack: true },
  { route: 'TasteSteps', as: 'fresh member' },
]);
