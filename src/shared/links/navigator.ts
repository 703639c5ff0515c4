import { CommonActions, StackActions, type NavigationAction } from '@react-navigation/native';
import { navigationRef, type Target } from '@/store/navigation';
import { isRecord } from '@/store/utils/parse';
import { fields, type Readers } from './fields';

/** Any screen's navigation object, or the app-wide one. */
export type Navigator = { dispatch: (action: NavigationAction) => void };

type Move = 'navigate' | 'push' | 'replace';
type Linkable = { link?: Readers<Record<string, unknown>> };

let routes: Readonly<Record<string, Linkable>> = {};

/** Takes the app's route list, in which each route says what a link may give it. */
export const openToLinks = (list: object) => void (routes = list as typeof routes);

/** The route that a link can open by its own name, in whatever letters. */
export function routeNamed(name: string) {
  const wanted = name.toLowerCase();
  const found = Object.keys(routes).find((route) => route.toLowerCase() === wanted && routes[route]?.link);
  return found as keyof ReactNavigation.RootParamList | undefined;
}

/** The parameters that a route takes from a link; nothing when the link can't open it. */
export function readRoute(page: string, given: unknown): object | undefined {
  const readers = Object.hasOwn(routes, page) ? routes[page]?.link : undefined;
  return readers && fields(readers)(isRecord(given) ? given : {});
}

/** Moves to a route that a server or a link names. For a name that the code knows there are typed moves. */
export function moveTo(navigator: Navigator, move: Move, page: string, given?: unknown): void {
  const params = readRoute(page, given);
  if (params)
    navigator.dispatch(
      move === 'navigate' ? CommonActions.navigate(page, params) : StackActions[move](page, params),
    );
}

type Routes = ReactNavigation.RootParamList;
type Given<Name extends keyof Routes> = { [Param in keyof NonNullable<Routes[Name]>]?: unknown };

/** The same for a route that the code names, with parameters from a link. */
export const follow = <Name extends keyof Routes>(
  navigator: Navigator,
  move: Move,
  page: Name,
  given?: Given<Name>,
) => moveTo(navigator, move, page, given);

/** A screen's own moves, to routes that the code names. */
export const movesOf = (navigator: Navigator) => ({
  navigate: <Name extends keyof Routes>(...[name, params]: Target<Name>) =>
    navigator.dispatch(CommonActions.navigate(name, params)),
  push: <Name extends keyof Routes>(...[name, params]: Target<Name>) =>
    navigator.dispatch(StackActions.push(name, params)),
});

/** For links that no screen opens. Before the first screen stands there is nowhere to go. */
export const appNavigator: Navigator = {
  dispatch(action) {
    if (navigationRef.isReady()) navigationRef.dispatch(action);
  },
};
