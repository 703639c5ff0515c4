import { useEffect } from 'react';
import { needed } from '@/api/graphql';
import { useLoad } from '@/store/hooks/useLoad';
import { useScreen } from '@/store/navigation/screen';

/** A screen about an order or a claim goes back without its number. */
export function useNumbered(id: number | string | null | undefined) {
  const screen = useScreen();
  useEffect(() => {
    if (!id) screen.goBack();
  }, [id, screen]);
}

/** Reads one order or one claim, once: a form that is being filled in must not begin anew. */
export function useOrderRead<Id extends number | string, Data>(
  id: Id | null | undefined,
  read: (id: Id) => Promise<Data | null>,
) {
  useNumbered(id);
  const { data, hasFailed, retry } = useLoad(() => needed(read(id!)), !!id);
  return { data, hasFailed, reload: retry };
}
