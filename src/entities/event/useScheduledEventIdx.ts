import { useEffect, useEffectEvent, useState } from 'react';
import { graphqlApi } from '@/api/graphql';
import { isBetween, serverTime } from '@/store/dates';

type ScheduledRow = { category: string; event: number | null; begin: string; end: string };

/** Only the first row of a category counts, also when a later one runs. */
export function findRunningEvent(
  rows: readonly ScheduledRow[],
  category: string,
  now = serverTime().toDate(),
) {
  const row = rows.find((candidate) => candidate.category === category);
  const isRunning = row && isBetween({ now, begin: new Date(row.begin), end: new Date(row.end) });
  return (isRunning ? row.event : undefined) ?? undefined;
}

interface Options {
  category: string;
  /** Each time it turns on, the event is looked up again. */
  enabled?: boolean;
}

/** The event of a category that runs now. One that was found stays when a later lookup fails. */
export function useScheduledEventIdx({ category, enabled = true }: Options) {
  const [idx, setIdx] = useState<number>();
  /** Why there is none, once that is known. */
  const [missing, setMissing] = useState<'over' | 'unknown'>();

  async function lookUp() {
    setMissing(undefined);
    const rows = (await graphqlApi.listScheduledEvent())?.listScheduleEvents;
    const found = findRunningEvent(rows ?? [], category);
    if (found !== undefined) setIdx(found);
    else setMissing(rows ? 'over' : 'unknown');
  }
  const lookUpAnew = useEffectEvent(lookUp);
  useEffect(() => {
    if (enabled) void lookUpAnew();
  }, [enabled]);

  return { idx, missing, retry: () => void lookUp() };
}
