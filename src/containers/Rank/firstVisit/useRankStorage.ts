import { createContext, useCallback, useEffect, useRef, useState } from 'react';
import { retriveData, storeData } from '@/store/storage';
import { RANK_KEY, type RankConditions } from '@/store/storage/rankConditions';

/** For people whose sign-in has left no record: they see everything as if they were new. */
const unknownPerson: RankConditions = {
  isNewUser: true,
  isPressNewTab: true,
  isShowTutorial: false,
  isShowMotionExample: false,
};

/** Which hints of the rankings this phone has shown, and what remembers further ones. */
export function useRankStorage() {
  const [held, setHeld] = useState<RankConditions>();
  // Several hints may be settled by one press.
  const latest = useRef<RankConditions>({});
  const hold = useCallback((record: RankConditions) => {
    latest.current = record;
    setHeld(record);
  }, []);

  useEffect(() => {
    void retriveData<RankConditions>(RANK_KEY).then((stored) => hold(stored ?? unknownPerson));
  }, [hold]);

  const handleRankStorage = useCallback(
    (part: RankConditions) => {
      hold({ ...latest.current, ...part });
      void storeData(RANK_KEY, latest.current);
    },
    [hold],
  );

  return { isInit: held !== undefined, rankStorage: held ?? {}, handleRankStorage };
}

export type HandleRankStorage = ReturnType<typeof useRankStorage>['handleRankStorage'];

/** What the lists below the screen know of the first visit. */
export const RankTutorialContext = createContext<
  Pick<RankConditions, 'isShowMotionExample' | 'isShowTutorial'> & { handleRankStorage: HandleRankStorage }
>({ isShowMotionExample: false, isShowTutorial: false, handleRankStorage: () => {} });
