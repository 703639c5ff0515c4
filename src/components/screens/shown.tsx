import { useIsFocused } from '@react-navigation/native';
import { createContext, use, useDeferredValue, useState, type ReactNode } from 'react';
import { Stage } from './Stage';

const ShownContext = createContext(true);

/**
 * Whether the screen is in front, told just after the change of screens is drawn: what a screen starts, stops or
 * reloads then doesn't hold up the press. What must know at once, as the back key does, takes `useIsFocused`.
 */
export const useIsShown = () => use(ShownContext);

/** Who left and came back before the screen was told hears of the leaving all the same, and so reads anew. */
function useToldFocus(isFocused: boolean) {
  const [last, setLast] = useState({ isFocused, turns: 0 });
  if (last.isFocused !== isFocused) setLast({ isFocused, turns: last.turns + 1 });
  const told = useDeferredValue(last.turns);
  return told === last.turns ? isFocused : told === last.turns - 1 && !isFocused;
}

/** Lies around a screen, which stays alive while it is hidden. */
export function Shown({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  return (
    <ShownContext value={useToldFocus(isFocused)}>
      <Stage isHidden={!isFocused}>{children}</Stage>
    </ShownContext>
  );
}
