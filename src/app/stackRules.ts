import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

type State = StackNavigationState<ParamListBase>;

const CLOSING = new Set(['GO_BACK', 'POP', 'REPLACE']);

/** After a second tap or a late answer, a screen that is gone would close another one in its place. */
const closesOnceMore = ({ routes }: State, { type, source }: NavigationAction) =>
  CLOSING.has(type) && source !== undefined && !routes.some(({ key }) => key === source);

/** Where our stack differs from React Navigation's. */
export const stackRules = <Action extends NavigationAction>(original: Router<State, Action>) => ({
  getStateForAction(...[state, action, options]: Parameters<Router<State, Action>['getStateForAction']>) {
    if (closesOnceMore(state, action)) return state;
    // Going to a screen that is open leads back to it; only a push opens it once more.
    const ours =
      action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action;
    return original.getStateForAction(state, ours, options);
  },
});
