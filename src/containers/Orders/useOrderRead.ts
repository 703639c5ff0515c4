import type { QueryKey } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { useScreen } from '@/store/navigation/screen';

export type OrderRead<Data> = ReturnType<typeof useFreshRead<Data>>;

/** Reads one order or one claim, anew each time `enabled` turns true. Without its number the screen goes back. */
export function useOrderRead<Id, Data>(
  id: Id | null | undefined,
  read: (id: Id) => Promise<Data | null>,
  enabled = true,
  key?: QueryKey,
) {
  const screen = useScreen();
  useEffect(() => {
    if (!id) screen.goBack();
  }, [id, screen]);
  return useFreshRead<Data>(async () => (id ? read(id) : null), enabled, key);
}
