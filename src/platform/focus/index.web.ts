/*
 * Holds the keyboard focus inside an open layer and answers questions about focus from the DOM.
 * `holdFocus` remembers the focused element, moves the focus into the layer and wraps Tab at its
 * ends, until the function it returns is called and gives the focus back. The other functions keep
 * no state.
 */
import type { CameByKey, FollowScreenReader, HoldFocus, OutOfReach, StaysInside } from './contract';

const REACHABLE = 'a[href], button, input, select, textarea, iframe, [tabindex]:not([tabindex="-1"])';

const isReachable = (element: HTMLElement) =>
  !element.hasAttribute('disabled') && element.checkVisibility({ visibilityProperty: true });

const scrolls = (element: HTMLElement) =>
  !element.matches('[aria-hidden=true]') &&
  element.scrollHeight > element.clientHeight &&
  getComputedStyle(element).overflowY === 'auto';

export const holdFocus: HoldFocus = (layer) => {
  // In a browser a view is its element.
  const element = layer as unknown as HTMLElement;
  const before = document.activeElement;

  function stayInside(event: KeyboardEvent) {
    if (event.key !== 'Tab') return;
    // Looked up anew at each Tab, so elements that came, went or were disabled since the layer
    // opened are counted rightly.
    const reachable = Array.from(element.querySelectorAll<HTMLElement>(REACHABLE)).filter(isReachable);
    const place = reachable.indexOf(document.activeElement as HTMLElement);
    // With three reachable elements the browser handles Tab from places 0 and 1, and Shift+Tab
    // from 2 and 1; at the ends the focus wraps. The start element isn't in the list and has place
    // -1: Tab goes on from it normally, Shift+Tab jumps to the last. With nothing reachable, the
    // key is swallowed and the focus stays.
    if (event.shiftKey ? place > 0 : place < reachable.length - 1) return;
    event.preventDefault();
    reachable.at(event.shiftKey ? -1 : 0)?.focus();
  }

  // Arrow keys move a long text only from inside of it.
  const start = Array.from(element.querySelectorAll<HTMLElement>('div')).find(scrolls) ?? element;
  // A plain div takes the focus only once it has a tabindex; -1 keeps it out of the Tab order and
  // out of `REACHABLE`.
  start.tabIndex = -1;
  start.style.outline = 'none';
  start.focus({ preventScroll: true });
  element.addEventListener('keydown', stayInside);
  return () => {
    element.removeEventListener('keydown', stayInside);
    // Somebody may have moved on already.
    const isInside = element.contains(document.activeElement) || document.activeElement === document.body;
    if (isInside && before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
};

export const cameByKey: CameByKey = (target) => target instanceof Element && target.matches(':focus-visible');

export const staysInside: StaysInside = ({ currentTarget, nativeEvent }) => {
  // It is null when the focus goes to nothing or leaves the page, which counts as not staying
  // inside.
  const { relatedTarget } = nativeEvent as unknown as FocusEvent;
  return relatedTarget instanceof Node && (currentTarget as unknown as Element).contains(relatedTarget);
};

/**
 * `aria-hidden` alone would leave the buttons inside open to the Tab key; `inert` takes focus and
 * clicks from the whole subtree.
 */
export const outOfReach: OutOfReach = (isOut) => ({ 'aria-hidden': isOut, inert: isOut });

export const followScreenReader: FollowScreenReader = () => () => {};
