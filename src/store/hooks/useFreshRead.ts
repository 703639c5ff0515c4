import { useQuery, type QueryKey } from '@tanstack/react-query';
import { useEffect, useId } from 'react';
import { outdate, ownRead, queryClient, screenRead } from '../queryCache';
import { dated } from './readings';
import { useIsReadable } from './useIsShown';

/**
 * What a screen reads anew whenever it shows, as long as it `isWanted`. A read that gives nothing has failed; what was
 * read before then stays. Under a `key` it stays for whoever opens it next, and is read again when a write has outdated
 * the key; without one the screen keeps it to itself.
 */
export function useFreshRead<Data>(
  read: () => Promise<Data | null | undefined>,
  isWanted = true,
  key?: QueryKey,
) {
  const own = useId();
  const enabled = useIsReadable() && isWanted;
  // What others have read is for those who want it.
  const shared = isWanted ? key : undefined;
  const queryKey = shared ?? [own];
  const { data, isError, isFetching } = useQuery(
    {
      ...(shared ? screenRead : ownRead),
      queryKey,
      enabled,
      queryFn: async () => (await dated(read)) ?? Promise.reject(new Error('Nothing was read')),
    },
    queryClient,
  );

  // No write outdates a screen's own read, so one that was left under way is too old on return.
  const leaves = !key && enabled;
  useEffect(
    () => (leaves ? () => void queryClient.cancelQueries({ queryKey: [own] }) : undefined),
    [leaves, own],
  );

  return { data, hasFailed: isError && !isFetching, reload: () => void outdate(queryKey) };
}
