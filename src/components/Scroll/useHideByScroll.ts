import { useMemo, useRef, useState } from 'react';
import { unit2x } from '@/theme';

/** Shows or hides a header or a button by the way that a person scrolls. */
export function useHideByScroll(initiallyShown = true, showOnScrollingUp = true, threshold = unit2x(10)) {
  const [isShow, setShow] = useState(initiallyShown);
  const reference = useRef<number>(undefined);

  const controls = useMemo(
    () => ({
      /** Takes the vertical offset of every scroll event. */
      update: (offset: number) => {
        // A pull at the top is no scrolling.
        if (offset < 0) return;
        const last = reference.current;
        if (last !== undefined && Math.abs(offset - last) < threshold) return;
        reference.current = offset;
        if (last !== undefined) setShow(offset < last === showOnScrollingUp);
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
