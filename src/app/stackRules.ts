import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

type State = StackNavigationState<ParamListBase>;

const CLOSING = new Set(['GO_BACK', 'POP', 'REPLACE']);

/** A screen closes itself, and never the one that lies over it. */
const isClosing = ({ type, source }: NavigationAction) => CLOSING.has(type) && source !== undefined;

const TABS = 'TabNavigation';

type Params = Readonly<Record<string, unknown>>;

/** They say where a screen was opened or where on it to begin, and make it no other one. */
const WAYS = new Set([
  'from',
  'fromPage',
  'fromTab',
  'logType',
  'agreeParam',
  'anchorIndex',
  'trendTab',
  'tag',
  'hashTag',
  'pivotCommentIndex',
  'replyIndex',
  'replyNickName',
]);

/** Here the type is what the screen is about. Elsewhere it, too, says where it was opened. */
const TYPED = new Set(['Question', 'CosmeticRequestForm', 'TermDetail']);

const isObject = (value: unknown): value is Params => typeof value === 'object' && value !== null;

/** A flag, a callback, 0 or an empty list names nothing. Links bring numbers as text. */
function nameIn(value: unknown) {
  if (!value || value === true || value === '0' || typeof value === 'function') return undefined;
  if (Array.isArray(value) && value.length === 0) return undefined;
  return typeof value === 'number' ? String(value) : value;
}

const keysOf = (one: Params, other: Params) => Object.keys({ ...one, ...other });

function isSame(one: unknown, other: unknown): boolean {
  const [first, second] = [nameIn(one), nameIn(other)];
  if (first === second || !isObject(first) || !isObject(second)) return first === second;
  // A record that was read anew may count more reviews.
  if (first.id) return isSame(first.id, second.id);
  // What has nothing to compare, such as a thing that was handed over, is only ever itself.
  return (
    Object.values(first).some(nameIn) && keysOf(first, second).every((key) => isSame(first[key], second[key]))
  );
}

/** Whether two openings of a screen are about the same thing. */
function isSameSubject(name: string, one: Params = {}, other: Params = {}) {
  const isWay = (key: string) => WAYS.has(key) || (key === 'type' && !TYPED.has(name));
  return keysOf(one, other).every((key) => isWay(key) || isSame(one[key], other[key]));
}

interface Destination {
  name: string;
  params?: Params;
  /** Leads back to the open screen whatever it is about: with a photo for its form, for instance. */
  pop?: boolean;
}

/**
 * Going to a screen that is open for the same thing leads back to it; for another thing, and by a push, one more
 * opens above it. A tab is gone to through the screen that holds them all: so the stack asks those that lie above
 * whether they may close.
 */
function wayTo(target: Destination, isTab: boolean) {
  const { name, ...rest } = target;
  const payload = { ...(isTab ? { name: TABS, params: { ...rest, screen: name } } : target), pop: true };
  if (target.pop || payload.name === TABS) return { payload, routeGetIdList: {} };
  // The id of a screen only says whether it is the one that is asked for.
  const getId = ({ params }: { params?: Params }) => String(isSameSubject(name, params, target.params));
  return { payload, routeGetIdList: { [name]: getId } };
}

/** Where our stack differs from React Navigation's. */
export const stackRules = <Action extends NavigationAction>(original: Router<State, Action>) => ({
  getStateForAction(...[state, action, options]: Parameters<Router<State, Action>['getStateForAction']>) {
    if (isClosing(action)) {
      // After a second tap or a late answer it may be gone.
      const isOpen = state.routes.some(({ key }) => key === action.source);
      return isOpen ? original.getStateForAction(state, { ...action, target: state.key }, options) : state;
    }
    const target = action.payload as Destination | undefined;
    const { routeNames } = options;
    const isTab = !!target?.name && !routeNames.includes(target.name) && routeNames.includes(TABS);
    // Links push a page without knowing that it is a tab, of which there is only one.
    const isWay = action.type === 'NAVIGATE' || (action.type === 'PUSH' && isTab);
    if (!target || !isWay) return original.getStateForAction(state, action, options);
    const { payload, routeGetIdList } = wayTo(target, isTab);
    const move = { ...action, type: 'NAVIGATE', payload };
    return original.getStateForAction(state, move, { ...options, routeGetIdList });
  },
  /** A tab that moves late stays below what covers it. */
  getStateForRouteFocus: (state: State) => state,
});
