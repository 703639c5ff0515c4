import { useState } from 'react';
import { graphqlApi } from '@/api/graphql';
import { needed } from '@/api/graphql/answer';
import { millisecondsUntil } from '@/store/dates';
import { useOnShow } from '@/store/hooks/useOnShow';
import { fetchAllQuest } from './quests';
import type { Data } from './types';

/** The open prize and the one after it. */
export type Prizes = Partial<Data<'getOpenAndNextTimeEvent'>>;
export type TimeEventRecord = NonNullable<Prizes['current']>;

const GRACE = 3000;
const LONGEST = 300_000;
/** Timers can't wait longer. */
const LONGEST_WAIT = 2 ** 31 - 1;

/** When to ask for the prizes again: shortly after the end, and ever later while the server still names a past one. */
export const nextFetchIn = (untilEnd: number, staleAnswers: number) =>
  untilEnd + GRACE > 0 ? untilEnd + GRACE : Math.min(LONGEST, GRACE * 2 ** staleAnswers);

export async function fetchPrizes(): Promise<Prizes> {
  await fetchAllQuest().catch(() => undefined);
  return needed(graphqlApi.getOpenAndNextTimeEvent());
}

/** The prizes, asked for whenever the screen shows and whenever the open one ends. */
export function usePrizes(isAsked = true) {
  const [prizes, setPrizes] = useState<Prizes>({});

  useOnShow(() => {
    let isOpen = true;
    let timer: ReturnType<typeof setTimeout> | undefined;

    async function follow(staleAnswers: number) {
      const answer = await fetchPrizes().catch(() => undefined);
      if (!isOpen) return;
      if (answer) setPrizes(answer);
      if (answer && !answer.current) return;
      const untilEnd = answer?.current ? millisecondsUntil(answer.current.end_time) : -Infinity;
      if (Number.isNaN(untilEnd)) return;
      const wait = Math.min(LONGEST_WAIT, nextFetchIn(untilEnd, staleAnswers));
      timer = setTimeout(() => void follow(untilEnd > 0 ? 0 : staleAnswers + 1), wait);
    }

    void follow(0);
    return () => {
      isOpen = false;
      clearTimeout(timer);
    };
  }, isAsked);
  return [prizes, setPrizes] as const;
}
