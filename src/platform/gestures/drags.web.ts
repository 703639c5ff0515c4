import type { View } from 'react-native';

/** A pointer that moved further was dragging, in points. */
const STILL = 10;

/**
 * A mouse clicks whatever it lets go of, however far it came, and would carry pictures off. And the browser would
 * scroll to what gets the focus, though only the dragged view itself knows where its parts lie.
 */
export function draggedView(view: View | null): (() => void) | undefined {
  if (!(view instanceof HTMLElement)) return undefined;
  const listening = new AbortController();
  const options = { capture: true, signal: listening.signal };
  let start: MouseEvent | undefined;

  view.addEventListener('pointerdown', (event) => (start = event), options);
  view.addEventListener('dragstart', (event) => event.preventDefault(), options);
  view.addEventListener(
    'scroll',
    ({ target }) => {
      // Even a 0 that it has already would end a scroll that glides up or down.
      if (target instanceof Element && target.scrollLeft && getComputedStyle(target).overflowX === 'hidden')
        target.scrollLeft = 0;
    },
    options,
  );
  view.addEventListener(
    'click',
    (event) => {
      // A click that a key made has no detail, and no place.
      if (!start || event.detail === 0) return;
      if (Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY) > STILL) {
        event.stopPropagation();
      }
    },
    options,
  );
  return () => listening.abort();
}
