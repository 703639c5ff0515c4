import { useEffect, useEffectEvent, useState } from 'react';
import { apiV4Client } from '@/api/v4';
import type { PageViewContent } from '@/api/v4/cards';
import { t } from '@/store/texts';
import { timeOut } from '@/store/utils/wait';

const TIME_LIMIT = 3000;

/** Ids come from links and pushes. The client encodes them, but these would lead to another address. */
const NO_SEGMENT = /\/|^\.*$/;

async function fetchPageView(contentId: number | string) {
  if (NO_SEGMENT.test(String(contentId))) throw new Error(t('error/share'));
  const { data } = await apiV4Client.get<{ data?: PageViewContent | null }>(`page-view/${contentId}`);
  if (!data) throw new Error(t('error/share'));
  return data;
}

/** Loads a page once. An answer after the time limit is ignored. */
export function usePageView({
  contentId,
  onError,
}: {
  contentId: number | string;
  onError: (error: unknown) => void;
}) {
  const [state, setState] = useState<{ loading: boolean; pageView?: PageViewContent }>({ loading: true });
  const fail = useEffectEvent(onError);
  useEffect(() => {
    let isCurrent = true;
    async function load() {
      try {
        const pageView = await Promise.race([fetchPageView(contentId), timeOut(TIME_LIMIT)]);
        if (isCurrent) setState({ loading: false, pageView });
      } catch (error) {
        if (!isCurrent) return;
        setState({ loading: false });
        fail(error);
      }
    }
    void load();
    return () => {
      isCurrent = false;
    };
  }, [contentId]);
  return state;
}
