import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { graphqlApi } from '@/api/graphql';
import { needed } from '@/api/graphql/answer';
import { logError } from '@/api/logging/errors';
import { millisecondsUntil } from '@/entities/mission/page/useRemainTime';
import { doneQuest, fetchAllQuest } from '@/entities/mission/quests';
import type { ApplyOutcome } from '@/entities/mission/settings/challenge';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { isSuccess, nextFetchIn, outcomeOf } from './rules';

export type TimeEventRecord = NonNullable<Awaited<ReturnType<typeof graphqlApi.getOpenTimeEvent>>>;
type Prizes = { current?: TimeEventRecord | null; next?: TimeEventRecord | null };

/** Timers can't wait longer. */
const LONGEST_WAIT = 2 ** 31 - 1;

async function fetchEvent(): Promise<Prizes> {
  await fetchAllQuest().catch(() => undefined);
  return needed(graphqlApi.getOpenAndNextTimeEvent());
}

/** The open prize and the next one, asked for again whenever the open one ends. */
export function useGiveaway(onClickApply: (outcome: ApplyOutcome, name: string) => void) {
  const navigation = useNavigation();
  const [{ current, next }, setPrizes] = useState<Prizes>({});

  useFocusEffect(
    useCallback(() => {
      let isOpen = true;
      let timer: ReturnType<typeof setTimeout> | undefined;

      async function follow(staleAnswers: number) {
        const prizes = await fetchEvent().catch(() => undefined);
        if (!isOpen) return;
        if (prizes) setPrizes(prizes);
        if (prizes && !prizes.current) return;
        const untilEnd = prizes?.current ? millisecondsUntil(prizes.current.end_time) : -Infinity;
        if (Number.isNaN(untilEnd)) {
          logError('Challenge_time_event_endTime_invalid');
          navigation.goBack();
          return;
        }
        const wait = Math.min(LONGEST_WAIT, nextFetchIn(untilEnd, staleAnswers));
        timer = setTimeout(() => void follow(untilEnd > 0 ? 0 : staleAnswers + 1), wait);
      }

      void follow(0);
      return () => {
        isOpen = false;
        clearTimeout(timer);
      };
    }, [navigation]),
  );

  const apply = useSingleRunCallback(async () => {
    if (!current) return;
    const name = `${current.body.brand} ${current.body.goodsNm}`;
    if (!doneQuest()) {
      onClickApply('beforeQuestComplete', name);
      return;
    }
    const open = await graphqlApi.getOpenTimeEvent();
    const outcome = outcomeOf(
      open ? await graphqlApi.joinTimeEvent(open.event_id, open.event_sub) : undefined,
      Boolean(next),
    );
    if (outcome) onClickApply(outcome, name);
    if (isSuccess(outcome))
      setPrizes((known) => ({ ...known, current: known.current && { ...known.current, joined: true } }));
  });

  return { current, next, apply };
}
