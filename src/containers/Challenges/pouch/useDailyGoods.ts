/*
 * Loads the pouch event and holds the state behind its page: the picks, whether it has been
 * applied and which popup shows. Picks come from the persisted store and pass through presentPicks
 * together with the goods on offer. Applying ends in a popup or a toast, and a closed event leads
 * back to the previous page.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { loadScheduledEvents } from '@/entities/mission/achievements';
import { useEventState } from '@/entities/mission/changes';
import { dailyGoodsEvent } from '@/entities/mission/dailyEvents';
import { presentPicks, type Picks } from '@/entities/mission/pouch/picks';
import { toastRefusal } from '@/shared/toasts';
import { useAppSelector } from '@/store/hooks/state';
import { useLoad } from '@/store/hooks/useLoad';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { isNewUserIn24Hour } from '@/store/session';
import { t } from '@/store/texts';
import { applyPouchEventGoodsIds, isFull } from './model';

const logged = { event_name: '내마음대로 파우치' };

async function loadEvent() {
  // The start may not have brought the event yet.
  if (isNewUserIn24Hour() && dailyGoodsEvent.getDailyEventMeta().length === 0) await loadScheduledEvents();
  // Read after the wait, so events just loaded count. The two can differ: an open event may still
  // have no settings.
  return { isOpen: Boolean(dailyGoodsEvent.openedEvent()), meta: dailyGoodsEvent.getDailyEventMeta()[0] };
}

export function useDailyGoods() {
  const navigation = useNavigation();
  const { data: { isOpen, meta } = {}, hasFailed, retry } = useLoad(loadEvent);
  // Until the settings arrive, the goods on offer are an empty map.
  const picks = presentPicks(
    useAppSelector((state) => state.persistContent.dailyGoods) as Picks,
    meta?.pouchGoods ?? {},
  );
  const isDone = useEventState(() => dailyGoodsEvent.isDone());
  const [showListPopup, setShowListPopup] = useState(false);
  const [showCompletedPopup, setShowCompletedPopup] = useState({ show: false, isFinished: false });

  useEffect(() => {
    // Compares with false because undefined means still loading, or failed, and must not leave the
    // page.
    if (isOpen === false) navigation.goBack();
    if (isOpen) logEvent('Event_show_detail', logged);
  }, [isOpen, navigation]);

  const handleApplyEvent = useSingleRunCallback(async () => {
    // An incomplete pouch stops here with the popup, before anything is stored or sent.
    if (!isFull(picks)) {
      setShowCompletedPopup((old) => ({ ...old, show: true }));
      return;
    }
    // Must come before the call below, which takes no arguments and so can't be handed the ids.
    dailyGoodsEvent.setEventGoods(applyPouchEventGoodsIds(Object.values(picks)));
    const isTaken = await dailyGoodsEvent.applyDailyEvent();
    if (!isTaken) {
      // Undefined is told as an unknown error, any other falsy result as a refusal.
      toastRefusal(t(isTaken === undefined ? 'error/unknown' : 'alert/exceptionTitle'));
      return;
    }
    logEvent('MKT_event_complete', logged);
    setShowCompletedPopup({ show: true, isFinished: true });
  });

  return {
    isOpen,
    dailyGoodsEventMeta: meta,
    hasFailed,
    retry,
    picks,
    isDone,
    showListPopup,
    showCompletedPopup,
    handleApplyEvent,
    handleClickShowApplyList: () => setShowListPopup(true),
    handleClickCloseApplyList: () => setShowListPopup(false),
    // Clears only show; isFinished keeps its value.
    handleClickCloseCompletePopup: () => setShowCompletedPopup((old) => ({ ...old, show: false })),
  };
}
