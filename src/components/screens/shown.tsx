import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useState, type ReactNode } from 'react';
import { ShownWhile } from '@/store/hooks/useIsShown';
import { Stage } from './Stage';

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
    <ShownWhile isShown={useToldFocus(isFocused)}>
      <Stage isHidden={!isFocused}>{children}</Stage>
    </ShownWhile>
  );
}
