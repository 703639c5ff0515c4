import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppSelector } from '@/store/hooks/state';
import type { RootState } from '@/store/state';

/** Hears of each address that is picked in the search while the screen is open. An older pick is forgotten. */
export function usePickedAddress(onPick: (picked: RootState['address']) => void) {
  const picked = useAppSelector(({ address }) => address);
  const known = useRef(picked);
  const tell = useEffectEvent(onPick);
  useEffect(() => {
    if (picked === known.current) return;
    known.current = picked;
    tell(picked);
  }, [picked]);
}
