import { useState, type ReactNode } from 'react';

interface RemountViewProps {
  children: ReactNode;
  dependencies: readonly unknown[];
}

/** Builds its children anew whenever a dependency changes, so that their entry animations play again. */
export function RemountView({ children, dependencies }: RemountViewProps) {
  const [shown, setShown] = useState({ dependencies, changes: 0 });

  if (dependencies.some((value, index) => !Object.is(value, shown.dependencies[index]))) {
    setShown({ dependencies, changes: shown.changes + 1 });
  }

  // Moving to the other slot is what makes React drop the old instance.
  const inFirstSlot = shown.changes % 2 === 0;
  return (
    <>
      {inFirstSlot ? children : null}
      {inFirstSlot ? null : children}
    </>
  );
}
