import { CommonActions, StackActions, type NavigationAction } from '@react-navigation/native';
import { navigationRef } from '@/store/navigation';

/** Any screen's navigation object, or the app-wide one. */
export type Navigator = { dispatch: (action: NavigationAction) => void };

type Move = 'navigate' | 'push' | 'replace';

const actionOf = (move: Move, page: string, params?: object) =>
  move === 'navigate' ? CommonActions.navigate(page, params) : StackActions[move](page, params);

/** Moves to a route whose name and parameters come from outside, so that no type can know them. */
export const moveTo = (navigator: Navigator, move: Move, page: string, params?: object) =>
  navigator.dispatch(actionOf(move, page, params));

/** For links that no screen opens. Before the first screen stands there is nowhere to go. */
export const appNavigator: Navigator = {
  dispatch(action) {
    if (navigationRef.isReady()) navigationRef.dispatch(action);
  },
};
