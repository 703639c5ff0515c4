import { bannerCode, type CommonCodeRow } from '@/store/constants/codes';
import { useAppSelector } from '@/store/hooks/state';

const none: CommonCodeRow[] = [];

/** The code rows that the rank categories are made of. */
export const useRankCodes = () =>
  useAppSelector(({ commonCode }) => commonCode[bannerCode.newRankFilters] ?? none);
