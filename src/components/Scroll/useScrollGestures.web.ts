import { useEffect, useRef } from 'react';
import type { ScrollGestures } from './useScrollGestures';

/** Milliseconds without a step after which a list counts as resting. */
const REST = 200;

/**
 * A browser reports scrolling and nothing else. Here a drag is scrolling that begins under a finger or a wheel,
 * and it lasts until the list rests: there is no momentum apart from it.
 */
export function useScrollGestures({ onScroll, onScrollBeginDrag, onScrollEndDrag }: ScrollGestures) {
  const touches = useRef(0);
  const dragging = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(dragging.current), []);

  function touch() {
    touches.current += 1;
    // Not by the clock: a busy page hears of the scrolling late, but before its next frame.
    setTimeout(() => requestAnimationFrame(() => (touches.current -= 1)), REST);
  }
  const scroll: ScrollGestures['onScroll'] = (event) => {
    onScroll?.(event);
    if (!dragging.current) {
      if (touches.current === 0) return;
      onScrollBeginDrag?.();
    }
    clearTimeout(dragging.current);
    dragging.current = setTimeout(() => {
      dragging.current = undefined;
      onScrollEndDrag?.();
    }, REST);
  };
  return { onScroll: scroll, onWheel: touch, onTouchMove: touch };
}
