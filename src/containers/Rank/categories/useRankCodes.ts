import { useEffect, useState } from 'react';
import { loadCommonCodes } from '@/shared/startUpData';
import { bannerCode, type CommonCodeRow } from '@/store/constants/codes';
import { useAppSelector } from '@/store/hooks/state';
import { dispatchStore } from '@/store/rootStore';

const none: CommonCodeRow[] = [];

/** The code rows that the rank categories are made of. */
export const useRankCodes = () =>
  useAppSelector(({ commonCode }) => commonCode[bannerCode.newRankFilters] ?? none);

/** False while a link was faster than the code lists: no category can be found yet, and the Pick lacks its products. */
export function useHasRankCodes() {
  const hasCodes = useRankCodes().length > 0;
  const [isAnswered, setAnswered] = useState(false);
  useEffect(() => {
    if (!hasCodes) void loadCommonCodes(dispatchStore).then(() => setAnswered(true));
  }, [hasCodes]);
  return hasCodes || isAnswered;
}
