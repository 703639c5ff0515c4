import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

type State = StackNavigationState<ParamListBase>;

const CLOSING = new Set(['GO_BACK', 'POP', 'REPLACE']);

/** A screen closes itself, and never the one that lies over it. */
const isClosing = ({ type, source }: NavigationAction) => CLOSING.has(type) && source !== undefined;

const TABS = 'TabNavigation';

/**
 * Going to a screen that is open leads back to it; only a push opens it once more. A tab is gone to through the
 * screen that holds them all: so the stack asks those that lie above whether they may close.
 */
function wayTo({ name, ...target }: { name: string; params?: object }, routeNames: readonly string[]) {
  const isTab = !routeNames.includes(name) && routeNames.includes(TABS);
  return {
    ...(isTab ? { name: TABS, params: { ...target, screen: name } } : { ...target, name }),
    pop: true,
  };
}

/** Where our stack differs from React Navigation's. */
export const stackRules = <Action extends NavigationAction>(original: Router<State, Action>) => ({
  getStateForAction(...[state, action, options]: Parameters<Router<State, Action>['getStateForAction']>) {
    if (isClosing(action)) {
      // After a second tap or a late answer it may be gone.
      const isOpen = state.routes.some(({ key }) => key === action.source);
      return isOpen ? original.getStateForAction(state, { ...action, target: state.key }, options) : state;
    }
    const payload =
      action.type === 'NAVIGATE' && action.payload
        ? wayTo(action.payload as { name: string }, options.routeNames)
        : action.payload;
    return original.getStateForAction(state, { ...action, payload }, options);
  },
  /** A tab that moves late stays below what covers it. */
  getStateForRouteFocus: (state: State) => state,
});
