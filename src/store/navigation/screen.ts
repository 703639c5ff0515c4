import { StackActions, useRoute, type NavigationAction } from '@react-navigation/native';
import { useMemo } from 'react';
import { appState } from '@/platform/appState';
import { getActiveRoute, getRootState, navigationRef, type AnyState, type Target } from '.';

const isIn = (state: AnyState | undefined, key: string): boolean =>
  !!state?.routes.some((route) => route.key === key || isIn(route.state, key));

function isInFront(state: AnyState | undefined, key: string | undefined): boolean {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route?.key === key || (!!route?.state && isInFront(route.state, key));
}

const decided = Symbol('decided');

/** Marks a move that closes screens without asking them: their work is done, or the person has said so. */
export const unasked = <Action extends NavigationAction>(action: Action) => ({ ...action, [decided]: true });
export const isUnasked = (action: NavigationAction) => decided in action;

/** Forms that the server has taken, and which wait to say so. */
const finished = new Set<string | undefined>();

const isAway = () => appState.current() === 'background';

/** Waits for a change of screens, or of the app, after which something is due, and tells how things stand then. */
const until = (isDue: () => boolean, tell: () => boolean) =>
  new Promise<boolean>((resolve) => {
    function look() {
      if (!isDue()) return;
      for (const end of ends) end();
      resolve(tell());
    }
    const ends = [navigationRef.addListener('state', look), appState.onChange(look)];
    look();
  });

/** What became of one screen: by its key, because others may lie over it or stand in its place. */
function follow(key: string | undefined) {
  const isShown = () => isInFront(getRootState(), key);
  /** One that only lies under another, or in a hidden tab, is not closed. */
  const isClosed = () => key !== undefined && !isIn(getRootState(), key);
  /** Before the first screen stands there is nothing to wait for. */
  const hasTurn = () => key === undefined || (isShown() && !isAway());

  /** Waits until the person sees this screen: true once it shows again, false as soon as it is closed. */
  const isBack = () =>
    until(
      () => isClosed() || hasTurn(),
      () => !isClosed(),
    );

  return {
    key,
    isShown,
    isClosed,
    isBack,
    /** For what is of use on this screen only: once it is closed, nobody is told. See `tellDone` for the rest. */
    whenBack: (tell: () => void) => void isBack().then((isThere) => isThere && tell()),
    /** For a form that the server has taken: from now on whatever closes it does so unasked. Ends like `isBack`. */
    async finish() {
      finished.add(key);
      const isThere = await isBack();
      finished.delete(key);
      return isThere;
    },
    isFinished: () => finished.has(key),
    /** Waits only for the person to look at the app, and tells whether they look at this screen. */
    isHere: () => until(() => !isAway(), hasTurn),
    /** Closes this screen, also under another one, and those before it if there are more to close. */
    goBack(count = 1) {
      if (!isClosed()) navigationRef.dispatch({ ...unasked(StackActions.pop(count)), source: key });
    },
    /** Closes what lies over this screen. */
    comeForward() {
      const { routes = [] } = getRootState() ?? {};
      const above = routes.length - 1 - routes.findIndex((route) => route.key === key);
      if (above > 0 && !isClosed()) navigationRef.dispatch(unasked(StackActions.pop(above)));
    },
    /** Puts another screen in the place of this one, also under another one. */
    replace<Name extends keyof ReactNavigation.RootParamList>(...[name, params]: Target<Name>) {
      if (!isClosed())
        navigationRef.dispatch({ ...unasked(StackActions.replace(name, params)), source: key });
    },
  };
}

export type Screen = ReturnType<typeof follow>;

/** The screen around a component, for what comes late. A covered screen has not been left: see `isBack`. */
export function useScreen(): Screen {
  const { key } = useRoute();
  return useMemo(() => follow(key), [key]);
}

/** The same for code outside screens: the screen that shows now. */
export const markScreen = (): Screen => follow(getActiveRoute(getRootState())?.key);
