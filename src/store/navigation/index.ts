import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';
import type { NavigationState, PartialState } from '@react-navigation/native';
import { getRootStoreState } from '../rootStore';

export const navigationRef = createNavigationContainerRef();

type ActiveRoute = { key: string; name: string; params?: object };
export type AnyState = NavigationState | PartialState<NavigationState>;

export const getRootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** The focused screen, however deep the navigators nest. */
export function getActiveRoute(state: AnyState | undefined): ActiveRoute | undefined {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route?.state ? getActiveRoute(route.state) : (route as ActiveRoute | undefined);
}

/** The names of the screen that shows now and of the one before it; empty until the first screen change. */
export function getCurrentRouteName(): { currentRouteName?: string; prevRouteName?: string } {
  const state = getRootState();
  const routing = getRootStoreState()?.routing;
  if (!state || !routing?.current) return {};
  const currentRouteName = getActiveRoute(state)?.name ?? '';
  // The tracker records a screen just after it shows: until then its current route is the one that was left.
  const tracked = currentRouteName === routing.current.name;
  const previous = tracked ? routing.prev : routing.current;
  return { currentRouteName, prevRouteName: previous?.name ?? '' };
}

type Routes = ReactNavigation.RootParamList;
export type Target<Name extends keyof Routes> = undefined extends Routes[Name]
  ? [name: Name, params?: Routes[Name]]
  : [name: Name, params: Routes[Name]];

/** For code outside screens. Calls before the first screen stands are dropped. */
const navigation = {
  navigate<Name extends keyof Routes>(...[name, params]: Target<Name>) {
    if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params));
  },
  push<Name extends keyof Routes>(...[name, params]: Target<Name>) {
    if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params));
  },
};

export default navigation;
