// As on a phone, a press belongs to what the finger went down on. A browser looks again when the finger leaves: it would
// press what has slid or come up under it meanwhile. What is gone by then can't be pressed: another button of the same
// name in its place may delete another row.

const PRESSED = `a, button, ${['button', 'link', 'tab', 'radio', 'checkbox', 'switch', 'option', 'menuitem']
  .map((role) => `[role=${role}]`)
  .join(', ')}`;
/** A finger that moved further was dragging, in points. */
const STILL = 10;
/** The second half of a double press, which comes within so many milliseconds, was meant for what the first one hit. */
const DOUBLE_PRESS = 500;

interface Press {
  target: Element;
  button: Element | null;
  row: string;
  place: MouseEvent;
  isSecond: boolean;
}

let press: Press | undefined;
let last: MouseEvent | undefined;

/** What a list shows around the element: its cells go on to other rows. */
function rowAround(element: Element) {
  const cell = element.closest('[data-row]');
  return cell ? `${cell.getAttribute('data-row')} ${cell.textContent}` : '';
}

const isNear = (one: MouseEvent, other: MouseEvent) =>
  Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY) <= STILL;

function begin(event: PointerEvent) {
  const { target, isPrimary, button, timeStamp } = event;
  const isSecond = !!last && timeStamp - last.timeStamp < DOUBLE_PRESS && isNear(last, event);
  const counts = isPrimary && button === 0 && target instanceof Element;
  press = counts
    ? { target, button: target.closest(PRESSED), row: rowAround(target), place: event, isSecond }
    : undefined;
}

function end(event: MouseEvent) {
  // Keys and scripts press without a finger.
  if (!event.isTrusted || event.detail === 0 || !(event.target instanceof Element)) return;
  last = event;
  const begun = press;
  press = undefined;
  if (!begun || !isNear(begun.place, event) || event.target.closest(PRESSED) === begun.button) return;
  event.preventDefault();
  event.stopImmediatePropagation();
  const { button, row, isSecond } = begun;
  if (isSecond || !button?.isConnected || rowAround(button) !== row) return;
  (begun.target.isConnected ? begun.target : button).dispatchEvent(new MouseEvent('click', event));
}

/** A browser presses its own controls by key, and react-native-web most others: not links, and nothing with Space. */
function pressByKey(event: KeyboardEvent) {
  const { target, key, repeat } = event;
  if (!(target instanceof HTMLElement) || !target.matches(PRESSED) || target.matches('a, button, input'))
    return;
  if (key !== ' ' && !(key === 'Enter' && target.matches('[role=link]'))) return;
  // Space would scroll.
  event.preventDefault();
  if (!repeat) target.click();
}

const options = { capture: true };
globalThis.window?.addEventListener('pointerdown', begin, options);
globalThis.window?.addEventListener('pointercancel', () => (press = undefined), options);
globalThis.window?.addEventListener('click', end, options);
globalThis.window?.addEventListener('keydown', pressByKey, options);
