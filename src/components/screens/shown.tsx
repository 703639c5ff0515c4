import { useIsFocused } from '@react-navigation/native';
import { createContext, use, useDeferredValue, type ReactNode } from 'react';
import { Stage } from './Stage';

const ShownContext = createContext(true);

/**
 * Whether the screen is in front, told just after the change of screens is drawn: what a screen starts, stops or
 * reloads then doesn't hold up the press. What must know at once, as the back key does, takes `useIsFocused`.
 */
export const useIsShown = () => use(ShownContext);

/** Lies around a screen, which stays alive while it is hidden. */
export function Shown({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  return (
    <ShownContext value={useDeferredValue(isFocused)}>
      <Stage isHidden={!isFocused}>{children}</Stage>
    </ShownContext>
  );
}
