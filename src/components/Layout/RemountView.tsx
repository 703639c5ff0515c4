import { useLayoutEffect, useRef, useState, type DependencyList, type ReactNode } from 'react';

interface RemountViewProps {
  children: ReactNode;
  dependencies: DependencyList;
}

/** Builds its children anew whenever a dependency changes, so that their entry animations play again. */
export function RemountView({ children, dependencies }: RemountViewProps) {
  const [changes, setChanges] = useState(0);
  const first = useRef(true);

  // The caller's list decides when, so nothing here can know it.
  // oxlint-disable-next-line react-hooks/exhaustive-deps
  useLayoutEffect(() => {
    if (first.current) first.current = false;
    else setChanges((count) => count + 1);
  }, dependencies);

  const inFirstSlot = changes % 2 === 0;
  return (
    <>
      {inFirstSlot ? children : null}
      {inFirstSlot ? null : children}
    </>
  );
}
