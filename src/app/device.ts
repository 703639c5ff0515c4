import { steerable } from '@/config/overrides';
import { backKey } from '@/platform/backKey';
import { registerDevice } from '@/platform/device';
import { signInAs, signOut } from '@/shared/signIn';
import navigation, { navigationRef } from '@/store/navigation';
import { routes } from './routes';

// The browser has no hardware key: the navigators' way back is handed over.
backKey.attachNavigator(() => {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) navigationRef.goBack();
  return canGoBack;
});

// Route names come from whoever steers the browser, so the types can't know them.
registerDevice({
  open: (route, params) => navigation[route in routes ? 'push' : 'navigate'](route as never, params as never),
  screen: () => navigationRef.getCurrentRoute()?.name,
  // It knows the sample people's password, which a build for production does without.
  signIn: steerable ? signInAs : undefined,
  signOut,
});
