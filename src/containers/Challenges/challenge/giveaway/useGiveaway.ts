/*
 * Holds the logic of applying for the open prize, on top of the prize state from usePrizes. An
 * application goes from the quest check to the request and then to the reported outcome. When the
 * answer gives no outcome, the prizes are fetched again to find out what happened.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { graphqlApi } from '@/api/graphql';
import { logError } from '@/api/logging/errors';
import { fetchPrizes, usePrizes } from '@/entities/mission/giveaway';
import { doneQuest } from '@/entities/mission/quests';
import { toastForPress } from '@/shared/toasts';
import { millisecondsUntil } from '@/store/dates';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import type { ApplyOutcome } from '../settings';
import { isSamePrize, outcomeOf } from './rules';

/** The open prize, the next one, and a person's application for the open one. */
export function useGiveaway(onClickApply: (outcome: ApplyOutcome, name: string) => void) {
  const navigation = useNavigation();
  const [{ current, next }, setPrizes] = usePrizes();

  // A missing prize is not an error; only an end time that yields NaN is. As a boolean it keeps
  // the effect from running again when the prize object is merely replaced.
  const hasNoEnd = !!current && Number.isNaN(millisecondsUntil(current.end_time));
  useEffect(() => {
    if (!hasNoEnd) return;
    logError('Challenge_time_event_endTime_invalid');
    navigation.goBack();
  }, [hasNoEnd, navigation]);

  const apply = useSingleRunCallback(async () => {
    if (!current) return;
    const toast = toastForPress();
    const report = (outcome: ApplyOutcome) =>
      onClickApply(outcome, `${current.body.brand} ${current.body.goodsNm}`);
    // Checked before the request, so nothing is sent while the quest is unfinished.
    if (!doneQuest()) {
      report('beforeQuestComplete');
      return;
    }

    const outcome = outcomeOf(
      await graphqlApi.joinTimeEvent(current.event_id, current.event_sub),
      Boolean(next),
    );
    if (outcome) {
      // The state may have moved on to another prize during the request, so joined is set only if
      // the same one is still open. This covers 'duplicated' as well.
      setPrizes((known) =>
        isSamePrize(current, known.current) ? { ...known, current: { ...current, joined: true } } : known,
      );
      report(outcome);
      return;
    }

    // The prize or the day has ended meanwhile, or only the answer is missing.
    const now = await fetchPrizes().catch(() => undefined);
    // A failed fetch leaves the known prizes in place. A changed prize is tested first, because
    // joined on a new prize would say nothing about this application.
    if (now) setPrizes(now);
    if (now && !isSamePrize(current, now.current)) toast(t('notification/challenge/endEvent'));
    else if (!doneQuest()) report('beforeQuestComplete');
    else if (now?.current?.joined) report(now.next ? 'success' : 'successLast');
    else toast(t(now ? 'alert/exceptionTitle' : 'error/unknown'));
  });

  return { current, next, apply };
}
