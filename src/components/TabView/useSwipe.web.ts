import { useRef } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';

const DEAD_ZONE = 12;
/** A swipe turns the page when it went this share of the width, or this fast in points a millisecond. */
const FAR = 0.35;
const FAST = 0.3;

/** Whether something between the finger and the pager moves sideways by itself: a strip, a carousel, a field. */
function isTaken(target: Element | null, pager: Element): boolean {
  if (!target || target === pager) return false;
  const { overflowX, touchAction } = getComputedStyle(target);
  const scrolls = ['auto', 'scroll'].includes(overflowX) && target.scrollWidth > target.clientWidth;
  const isDragged = touchAction === 'pan-y' || touchAction === 'none';
  return scrolls || isDragged || target.matches('input, textarea') || isTaken(target.parentElement, pager);
}

interface Swipe {
  /** How far the finger has gone towards the next page, in pages. */
  onMove: (pages: number) => void;
  /** -1, 0 or 1. */
  onEnd: (step: number) => void;
}

export function useSwipe({ onMove, onEnd }: Swipe): ViewProps {
  const start = useRef<{ x: number; y: number; at: number; width: number }>(undefined);
  const gone = ({ nativeEvent }: GestureResponderEvent) => (start.current?.x ?? 0) - nativeEvent.pageX;
  const pages = (event: GestureResponderEvent) => gone(event) / (start.current?.width ?? 1);

  return {
    onStartShouldSetResponderCapture({ target, currentTarget, nativeEvent }) {
      const isFree =
        target instanceof Element && currentTarget instanceof Element && !isTaken(target, currentTarget);
      start.current = isFree
        ? {
            x: nativeEvent.pageX,
            y: nativeEvent.pageY,
            at: performance.now(),
            width: currentTarget.clientWidth,
          }
        : undefined;
      return false;
    },
    onMoveShouldSetResponderCapture(event) {
      if (!start.current) return false;
      const [across, down] = [Math.abs(gone(event)), Math.abs(event.nativeEvent.pageY - start.current.y)];
      if (down > DEAD_ZONE && down > across) start.current = undefined;
      return across > DEAD_ZONE && across > 2 * down;
    },
    onResponderMove: (event) => onMove(pages(event)),
    onResponderTerminationRequest: () => false,
    onResponderRelease(event) {
      const speed = Math.abs(gone(event)) / (performance.now() - (start.current?.at ?? 0));
      onEnd(Math.abs(pages(event)) > FAR || speed > FAST ? Math.sign(gone(event)) : 0);
    },
    onResponderTerminate: () => onEnd(0),
  };
}
