import { useMemo, useRef, useState } from 'react';
import { unit2x } from '@/theme';

/** Shows or hides a header or a button by the way that a person scrolls. */
export function useHideByScroll(initiallyShown = true, showOnScrollingUp = true, threshold = unit2x(10)) {
  const [isShow, setShow] = useState(initiallyShown);
  const reference = useRef<number>(undefined);
  const knownLength = useRef<number>(undefined);

  const controls = useMemo(
    () => ({
      /** Takes the vertical offset of every scroll event, and the content's height where that may shrink. */
      update: (offset: number, length?: number) => {
        const wasResized = length !== knownLength.current;
        knownLength.current = length;
        // A pull at the top is no scrolling.
        if (offset < 0) return;
        const last = reference.current;
        if (last !== undefined && Math.abs(offset - last) < threshold) return;
        reference.current = offset;
        // Rows that turn out shorter than was guessed pull the list back from its end: nobody scrolled up.
        if (last === undefined || (wasResized && offset < last)) return;
        setShow(offset < last === showOnScrollingUp);
      },
      /** Forgets the last offset, as after a jump. */
      reset: () => {
        reference.current = undefined;
      },
    }),
    [showOnScrollingUp, threshold],
  );
  return { isShow, ...controls };
}
