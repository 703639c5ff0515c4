/*
 * Picks one card from the stamp, quest and prize state, in that order of priority.
 */
import { useEventState } from '@/entities/mission/changes';
import { dailyCheckEvent } from '@/entities/mission/dailyEvents';
import { usePrizes } from '@/entities/mission/giveaway';
import { doneQuest } from '@/entities/mission/quests';
import { t } from '@/store/texts';
import { Giveaway, OnBoardingDailyCheck, Quest } from './statusCards';

/** What waits next today: the stamp, then the quest, then the prize that the quest opens. */
export function EventStatus() {
  const canStamp = useEventState(() => dailyCheckEvent.availableDaily());
  const isQuestDone = useEventState(doneQuest);
  // True only when the quest is done and no stamp waits, the one case in which the prize is read
  // below.
  const [{ current: prize }] = usePrizes(isQuestDone && !canStamp);

  if (canStamp) return <OnBoardingDailyCheck />;
  // A done quest without a current prize still shows the quest card, so `prize.body` is never read
  // on nothing.
  if (!isQuestDone || !prize) return <Quest name={t('event/questTitle')} />;
  const { imgUrl, brand, goodsNm } = prize.body;
  return <Giveaway image={{ uri: imgUrl }} name={`${brand} ${goodsNm}`} isApplied={prize.joined} />;
}
