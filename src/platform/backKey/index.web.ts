import { backFromDialog } from '../browser/dialog';
import { close, isClosed } from '../browser/lifecycle';
import { keyboard } from '../keyboard';
import type { BackHandler, BackKey } from './contract';

const handlers = new Set<BackHandler>();
let goBack: BackHandler = () => false;

// React Native draws its windows beside the app; sheets lie within it.
const WINDOW = 'body > :not(#root) [aria-modal=true]';

/** A window takes the key once it stands. While it fades in, what lies behind must not get it. */
const isWindowRising = () =>
  document.querySelector(WINDOW) !== null && !document.querySelector(`${WINDOW}[role=dialog]`);

/** What lies above the app takes the key before the app hears of it. */
function beforeApp() {
  if (isClosed() || backFromDialog() || isWindowRising()) return true;
  if (!keyboard.isShown()) return false;
  keyboard.dismiss();
  return true;
}

function inApp() {
  const used =
    Array.from(handlers)
      .toReversed()
      .some((handler) => handler()) || goBack();
  if (!used) close();
}

// Escape is the back key of a desk. Windows drawn by React Native close on it by themselves, between
// these two listeners, so the key on `window.device` and in the browser's bar goes the same way.
export const pressBack = () =>
  void document.body.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
const isEscape = (event: KeyboardEvent) => event.key === 'Escape' && !event.isComposing;

globalThis.window?.addEventListener(
  'keyup',
  (event) => {
    if (isEscape(event) && beforeApp()) event.stopImmediatePropagation();
  },
  { capture: true },
);
globalThis.window?.addEventListener('keyup', (event) => {
  if (isEscape(event)) inApp();
});

let holding = false;

/**
 * Keeps entries of history above the page, so that the browser's back button is heard and not followed. The button
 * passes over those that nobody has touched: the first touch or key adds one more, which is always returned to.
 */
function holdHistory() {
  if (holding || !globalThis.window) return;
  holding = true;
  const heightOf = (state: { held?: number } | null) => state?.held ?? 0;
  let top = heightOf(history.state);
  const hold = () => history.pushState({ held: ++top }, '');
  if (top === 0) hold();

  // Our own Escape is no touch.
  const onTouch = ({ isTrusted }: Event) =>
    isTrusted && top === 1 && navigator.userActivation?.hasBeenActive && hold();
  // By these two the browser has counted it.
  for (const type of ['click', 'keyup']) window.addEventListener(type, onTouch, { capture: true });
  window.addEventListener('popstate', ({ state }) => {
    const steps = top - heightOf(state);
    if (isClosed() || steps <= 0) return;
    // First, or the second half of a quick double press would leave.
    history.go(steps);
    pressBack();
  });
}

export const backKey: BackKey = {
  addHandler(handler) {
    handlers.add(handler);
    return () => void handlers.delete(handler);
  },
  attachNavigator(navigatorGoBack) {
    goBack = navigatorGoBack;
    holdHistory();
  },
};
