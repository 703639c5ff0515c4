import { useEffect, useRef } from 'react';
import type { ScrollGestures } from './useScrollGestures';

/** Milliseconds without a step after which a list counts as resting. */
const REST = 200;

/**
 * A browser reports scrolling and nothing else. Here a drag is scrolling that begins under a finger or a wheel,
 * and it lasts until the list rests: there is no momentum apart from it.
 */
export function useScrollGestures({ onScroll, onScrollBeginDrag, onScrollEndDrag }: ScrollGestures) {
  const touchedAt = useRef(-Infinity);
  const dragging = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(dragging.current), []);

  const touch = () => void (touchedAt.current = performance.now());
  const scroll: ScrollGestures['onScroll'] = (event) => {
    onScroll?.(event);
    if (!dragging.current) {
      if (performance.now() - touchedAt.current > REST) return;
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
