/*
 * Reducers for the app's navigation state, the shown route, the back key, the loaded screen and
 * the data of a deep link. None of them writes to the device. Merged records keep the members that
 * an action leaves out, while replaced ones hold just what the action brought.
 */
import { ActionTypes } from '../actionTypes';
import { slice } from './slice';

interface NavigationState {
  prevRoute: string;
  scrollTo: number;
  prevPip: Record<string, unknown>;
  pip: Record<string, unknown>;
  /** Decides what the root shows: the intro, the sign-in screens or the tabs. */
  authState: 'Initialization' | 'Unauthorized' | 'Authorized';
}

export const navigation = slice<NavigationState>({
  prevRoute: '',
  scrollTo: 0,
  prevPip: {},
  pip: {},
  authState: 'Initialization',
}).on(({ merge }) => ({
  [ActionTypes.SET_NAVIGATION]: merge,
  GOTO_LOGIN: (state) => ({ ...state, authState: 'Unauthorized' }),
  COMPLETE_AUTHENTICATION: (state) => ({ ...state, authState: 'Authorized' }),
  // `parseInt` takes the leading digits and drops the rest: "12px" gives 12. A text that doesn't
  // start with a number gives NaN, which is stored as it is.
  SCROLL_TO: (state, to: string | number) => ({ ...state, scrollTo: Number.parseInt(String(to), 10) }),
  // The present pip moves to `prevPip`, also when no new one comes. Two actions without data in a
  // row therefore leave both empty.
  NAVIGATION_PIP: (state, pip?: Record<string, unknown>) => ({
    ...state,
    prevPip: state.pip,
    pip: pip ?? {},
  }),
}));

interface ShownRoute {
  name: string;
  key: string;
  params?: object;
}

interface RoutingState {
  prev?: ShownRoute;
  current?: ShownRoute;
}

/**
 * Both routes are replaced together, so an action that carries just `current` drops `prev`.
 */
export const routing = slice<RoutingState>({ prev: undefined, current: undefined }).on(({ replace }) => ({
  [ActionTypes.LOCATION_CHANGE]: replace,
}));

/** On for a moment after the first press of the back key, while a second press leaves the app. */
export const backbutton = slice({ on: false }).on(() => ({
  [ActionTypes.PRESS_BACKBUTTON]: () => ({ on: true }),
  [ActionTypes.RESET_BACKBUTTON]: () => ({ on: false }),
}));

export const screen = slice('').on(({ replace }) => ({
  [ActionTypes.LOAD_SCREEN]: replace,
}));

export interface DeepLinkState {
  page: string;
  navigateParam: Record<string, unknown>;
  inviteCode: string;
  restParam: Record<string, unknown>;
  isPushLink?: boolean;
}

export const deeplink = slice<DeepLinkState>({
  page: '',
  navigateParam: {},
  inviteCode: '',
  restParam: {},
}).on(({ merge }) => ({
  [ActionTypes.SET_DEEPLINK_DATA]: merge,
}));
