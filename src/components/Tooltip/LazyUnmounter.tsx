import { isValidElement, useEffect, useEffectEvent, useState, type ReactNode } from 'react';

interface LazyUnmounterProps {
  children?: ReactNode;
  mounted: boolean;
  /** Milliseconds that the child stays after it was told to go. */
  delay: number;
  entering?: () => void;
  exiting?: () => void;
}

/** Keeps its one child for a while after it was told to go, so that it can leave with an animation. */
export function LazyUnmounter({ children, mounted, delay, entering, exiting }: LazyUnmounterProps) {
  const [isShown, setShown] = useState(mounted);

  const change = useEffectEvent((isMounted: boolean) => {
    if (isMounted) {
      setShown(true);
      entering?.();
      return undefined;
    }
    exiting?.();
    const timer = setTimeout(() => setShown(false), delay);
    return () => clearTimeout(timer);
  });
  useEffect(() => change(mounted), [mounted]);

  return isShown && isValidElement(children) ? children : null;
}
