/*
 * Moves the news of finished quests from the store into the local `isShown` flag, then empties the
 * stored list. The flag carries the celebration while the popup waits for focus and its turn, and
 * falls when the popup closes.
 */
import { lazy, Suspense, useEffect, useState } from 'react';
import { usePopupTurn } from '@/shared/popups';
import { useAppSelector } from '@/store/hooks/state';
import { dispatchStore } from '@/store/rootStore';

const QuestComplete = lazy(() => import('./QuestComplete'));

const clearStorageDone = () => void dispatchStore({ type: 'SYSTEM_SET_DONE_QUESTS', data: [] });

export const useQuestsDone = () => [useAppSelector((state) => state.event.quests), clearStorageDone] as const;

/** Celebrates a finished quest, once, when no other popup shows. */
export function EventWatcher({ isFocused }: { isFocused: boolean }) {
  const [quests, clear] = useQuestsDone();
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    if (quests.length === 0) return;
    setShown(true);
    // Three quests finished together give one popup, since only the list's length is checked.
    clear();
  }, [quests, clear]);

  return usePopupTurn('QUEST_COMPLETE', isFocused && isShown) ? (
    <Suspense>
      <QuestComplete onClose={() => setShown(false)} />
    </Suspense>
  ) : null;
}
