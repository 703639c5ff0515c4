import { useQuery, type QueryKey } from '@tanstack/react-query';
import { useId, useState } from 'react';
import { ownRead, queryClient, screenRead } from '../queryCache';
import { dated, nextMoment } from './readings';
import { useIsShown } from './useIsShown';

/**
 * Asks once for each `question`, and not while that is false. An answer to an older question is dropped: `data` answers
 * the present one; `latest` stays until another answer comes. Under a `key`, which then names the question as well, the
 * answer shows at once when a screen opens again, and is read anew then and once the screen shows after a write that has
 * outdated the key. Null is an answer; a load that gives nothing has failed.
 */
export function useLoad<Data>(
  load: () => Promise<Data | undefined>,
  question: string | boolean = true,
  key?: QueryKey,
) {
  const own = useId();
  const [openedAt] = useState(nextMoment);
  const isShown = useIsShown();
  const isAsked = question !== false;
  const [lastQuestion, setLastQuestion] = useState(question);
  if (isAsked && question !== lastQuestion) setLastQuestion(question);

  const query = useQuery(
    {
      ...(key ? screenRead : ownRead),
      // What is older than the opening is read anew, be it only once a hidden part of the screen shows.
      staleTime: ({ state }) =>
        state.data && state.data.readAt > openedAt ? Infinity : screenRead.staleTime,
      queryKey: key ?? [own, isAsked ? question : lastQuestion],
      enabled: isAsked && (isShown || !key),
      queryFn: async () => {
        const answer = await dated(load);
        if (answer === undefined) throw new Error('Nothing was read');
        return { answer, readAt: nextMoment() };
      },
    },
    queryClient,
  );
  const [latest, setLatest] = useState(query.data);
  if (query.data && query.data !== latest) setLatest(query.data);

  return {
    data: isAsked || key ? query.data?.answer : undefined,
    latest: (query.data ?? latest)?.answer,
    isLoading: isAsked && query.isPending,
    hasFailed: (isAsked || !!key) && query.isLoadingError,
    retry: () => void query.refetch({ cancelRefetch: false }),
  };
}
