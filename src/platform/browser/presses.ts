// As on a phone, a press belongs to what the finger went down on. A browser looks again when the finger leaves: it would
// press what has slid under it meanwhile, or nothing where a cover came up or the page was drawn anew.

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
  place: { clientX: number; clientY: number };
}

let press: Press | undefined;
let last: MouseEvent | undefined;

/** Drawn anew, it is the same button to whoever presses it. */
const isSame = (one: Element | null, other: Element | null) =>
  one === other ||
  (!!one &&
    !!other &&
    !other.isConnected &&
    one.role === other.role &&
    (one.ariaLabel ?? one.textContent) === (other.ariaLabel ?? other.textContent));

type Place = Press['place'];
const isNear = (one: Place, other: Place) =>
  Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY) <= STILL;

/** The press that ends here, unless the finger has moved. */
function take(event: MouseEvent) {
  const begun = press;
  press = undefined;
  return begun && isNear(begun.place, event) ? begun : undefined;
}

const hand = (event: MouseEvent, target: Element) => target.dispatchEvent(new MouseEvent('click', event));

function begin(event: PointerEvent) {
  const { target, isPrimary, button, timeStamp } = event;
  const isSecond = last && timeStamp - last.timeStamp < DOUBLE_PRESS && isNear(last, event);
  const counts = isPrimary && button === 0 && !isSecond && target instanceof Element;
  press = counts ? { target, button: target.closest(PRESSED), place: event } : undefined;
}

function end(event: MouseEvent) {
  // Keys and scripts press without a finger.
  if (!event.isTrusted || event.detail === 0 || !(event.target instanceof Element)) return;
  last = event;
  const begun = take(event);
  if (!begun || isSame(event.target.closest(PRESSED), begun.button)) return;
  event.preventDefault();
  event.stopImmediatePropagation();
  if (begun.button?.isConnected) hand(event, begun.target.isConnected ? begun.target : begun.button);
}

/** No click follows where the pressed element itself has gone. */
function endWithoutClick(event: MouseEvent) {
  setTimeout(() => {
    const begun = take(event);
    if (!begun?.button || begun.target.isConnected) return;
    const now = document.elementFromPoint(event.clientX, event.clientY)?.closest(PRESSED) ?? null;
    const heir = begun.button.isConnected ? begun.button : now;
    if (heir && isSame(heir, begun.button)) hand(event, heir);
  });
}

const options = { capture: true };
globalThis.window?.addEventListener('pointerdown', begin, options);
globalThis.window?.addEventListener('pointercancel', () => (press = undefined), options);
globalThis.window?.addEventListener('click', end, options);
globalThis.window?.addEventListener('mouseup', endWithoutClick, options);
