import { useEffect, useEffectEvent, useState } from 'react';
import { graphqlApi } from '@/api/graphql';
import { isBetween } from '@/store/dates';
import { t } from '@/store/texts';

type ScheduledRow = { category: string; event: number; begin: string; end: string };

/** Only the first row of a category counts, also when a later one runs. */
export function findRunningEvent(rows: readonly ScheduledRow[], category: string, now = new Date()) {
  const row = rows.find((candidate) => candidate.category === category);
  const isRunning = row && isBetween({ now, begin: new Date(row.begin), end: new Date(row.end) });
  return isRunning ? row.event : undefined;
}

interface Options {
  category: string;
  /** Each time it turns on, the event is looked up again. */
  enabled?: boolean;
  onSuccess?: (idx: number) => void;
  onError?: (error: Error) => void;
}

/** The event of a category that runs now. One that was found stays when a later lookup fails. */
export function useScheduledEventIdx({ category, enabled = true, onSuccess, onError }: Options) {
  const [idx, setIdx] = useState<number>();
  const [loading, setLoading] = useState(true);

  async function lookUp() {
    setLoading(true);
    const answer = await graphqlApi.listScheduledEvent();
    const found = findRunningEvent(answer?.listScheduleEvents ?? [], category);
    setLoading(false);
    if (found === undefined) {
      onError?.(new Error(t('error/share')));
      return;
    }
    setIdx(found);
    onSuccess?.(found);
  }
  const lookUpAnew = useEffectEvent(lookUp);
  useEffect(() => {
    if (enabled) void lookUpAnew();
  }, [enabled]);

  return { idx, loading, retry: () => void lookUp() };
}
