import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

type State = StackNavigationState<ParamListBase>;

const CLOSING = new Set(['GO_BACK', 'POP', 'REPLACE']);

/** A screen closes itself, and never the one that lies over it. */
const isClosing = ({ type, source }: NavigationAction) => CLOSING.has(type) && source !== undefined;

/** Where our stack differs from React Navigation's. */
export const stackRules = <Action extends NavigationAction>(original: Router<State, Action>) => ({
  getStateForAction(...[state, action, options]: Parameters<Router<State, Action>['getStateForAction']>) {
    if (isClosing(action)) {
      // After a second tap or a late answer it may be gone.
      const isOpen = state.routes.some(({ key }) => key === action.source);
      return isOpen ? original.getStateForAction(state, { ...action, target: state.key }, options) : state;
    }
    // Going to a screen that is open leads back to it; only a push opens it once more.
    const ours =
      action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action;
    return original.getStateForAction(state, ours, options);
  },
});
