/*
 * Chooses one of three cards for the day's events, checking the stamp first, then the loaded
 * prize, with the quest card as the fallback between them.
 */
import { graphqlApi } from '@/api/graphql';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { useEventState } from '../changes';
import { dailyCheckEvent } from '../dailyEvents';
import { doneQuest } from '../quests';
import { Giveaway, OnBoardingDailyCheck, Quest } from './statusCards';

/** What waits next today: the stamp, then the quest, then the prize that the quest opens. */
export function EventStatus() {
  const canStamp = useEventState(() => dailyCheckEvent.availableDaily());
  const isQuestDone = useEventState(doneQuest);
  const { data: prize } = useLoad(graphqlApi.getOpenTimeEvent, isQuestDone && !canStamp && 'prize');

  if (canStamp) return <OnBoardingDailyCheck />;
  // This also covers a finished quest whose prize has not arrived, so the prize's fields are read
  // only once they exist.
  if (!prize) return <Quest name={t('event/questTitle')} />;
  return <Giveaway image={{ uri: prize.body.imgUrl }} name={`${prize.body.brand} ${prize.body.goodsNm}`} />;
}
