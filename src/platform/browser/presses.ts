// As on a phone, a press belongs to what the finger went down on. A browser looks again when the finger leaves: it would
// press what has slid under it meanwhile, or nothing where a cover came up or the page was drawn anew.

const PRESSED = `a, button, ${['button', 'link', 'tab', 'radio', 'checkbox', 'switch', 'option', 'menuitem']
  .map((role) => `[role=${role}]`)
  .join(', ')}`;
/** A finger that moved further was dragging, in points. */
const STILL = 10;
/** Of a double press the second half counts only where the first one did, in milliseconds. */
const DOUBLE_PRESS = 500;

interface Press {
  target: Element;
  button: Element | null;
  place: { clientX: number; clientY: number };
}

let press: Press | undefined;
let endedAt = -Infinity;

/** Drawn anew, it is the same button to whoever presses it. */
const isSame = (one: Element | null, other: Element | null) =>
  one === other ||
  (!!one &&
    !!other &&
    !other.isConnected &&
    one.role === other.role &&
    (one.ariaLabel ?? one.textContent) === (other.ariaLabel ?? other.textContent));

/** The press that ends here, unless the finger has moved. */
function take({ clientX, clientY }: MouseEvent) {
  const begun = press;
  press = undefined;
  const isStill = begun && Math.hypot(clientX - begun.place.clientX, clientY - begun.place.clientY) <= STILL;
  return isStill ? begun : undefined;
}

const hand = (event: MouseEvent, target: Element) => target.dispatchEvent(new MouseEvent('click', event));

function begin(event: PointerEvent) {
  const { target, isPrimary, button, timeStamp } = event;
  const counts = isPrimary && button === 0 && timeStamp - endedAt > DOUBLE_PRESS && target instanceof Element;
  press = counts ? { target, button: target.closest(PRESSED), place: event } : undefined;
}

function end(event: MouseEvent) {
  // Keys and scripts press without a finger.
  if (!event.isTrusted || event.detail === 0 || !(event.target instanceof Element)) return;
  endedAt = event.timeStamp;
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
