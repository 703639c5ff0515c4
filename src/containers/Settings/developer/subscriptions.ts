/*
 * Keeps a GraphQL subscription open while a component is mounted and returns its latest event,
 * with a toast for new data if asked. Both exported hooks share useNews and differ in query and
 * toast text.
 */
import type { DocumentNode } from '@apollo/client';
import { useEffect, useEffectEvent, useState } from 'react';
import { graphqlClient, setContext } from '@/api/graphql/client';
import { COMMENTS_SUBSCRIPTION, FEEDS_SUBSCRIPTION } from '@/api/graphql/documents/feeds.docs';
import { showShortToast } from '@/shared/toasts';
import { t } from '@/store/texts';

function useNews(query: DocumentNode, toastKey: string, notify: boolean) {
  const [result, setResult] = useState<{ data?: unknown; error?: unknown; loading: boolean }>({
    loading: true,
  });

  // As an effect event this reads the current notify and toastKey, so switching the toast on or
  // off doesn't reopen the subscription.
  const onEvent = useEffectEvent(({ data, error }: { data?: unknown; error?: unknown }) => {
    setResult({ data, error, loading: false });
    if (data && notify) showShortToast(t(toastKey));
  });

  useEffect(() => {
    const opened = graphqlClient().then(
      (client) =>
        client
          .subscribe({ query, fetchPolicy: 'no-cache', ...setContext() })
          .subscribe((event) => onEvent(event)),
      (error: unknown) => onEvent({ error }),
    );
    // The client comes by promise, so the cleanup can run before there is a subscription; waiting
    // for opened closes it even then.
    return () => void opened.then((subscription) => subscription?.unsubscribe());
  }, [query]);

  return result;
}

export const useCommentsSubscription = (notify: boolean) =>
  useNews(COMMENTS_SUBSCRIPTION, 'comments/news', notify);
export const useFeedsSubscription = (notify: boolean) => useNews(FEEDS_SUBSCRIPTION, 'feeds/news', notify);
