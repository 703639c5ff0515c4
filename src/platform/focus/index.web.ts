import type { HoldFocus } from './contract';

const REACHABLE = 'a[href], button, input, select, textarea, iframe, [tabindex]:not([tabindex="-1"])';

const isReachable = (element: HTMLElement) =>
  !element.hasAttribute('disabled') && element.checkVisibility({ visibilityProperty: true });

export const holdFocus: HoldFocus = (layer) => {
  // In a browser a view is its element.
  const element = layer as unknown as HTMLElement;
  const before = document.activeElement;

  function stayInside(event: KeyboardEvent) {
    if (event.key !== 'Tab') return;
    const reachable = Array.from(element.querySelectorAll<HTMLElement>(REACHABLE)).filter(isReachable);
    const [from, to] = event.shiftKey ? [reachable[0], reachable.at(-1)] : [reachable.at(-1), reachable[0]];
    const leaves = document.activeElement === from || (event.shiftKey && document.activeElement === element);
    if (reachable.length > 0 && !leaves) return;
    event.preventDefault();
    to?.focus();
  }

  element.tabIndex = -1;
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
  element.addEventListener('keydown', stayInside);
  return () => {
    element.removeEventListener('keydown', stayInside);
    // Somebody may have moved on already.
    const isInside = element.contains(document.activeElement) || document.activeElement === document.body;
    if (isInside && before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
};
