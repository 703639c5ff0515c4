import { useMemo } from 'react';
import { redDotNames, useRedDot } from '@/components/RedDot';
import { loggingDate, serverTime } from '@/store/dates';

export interface HomeBannerHistory {
  /** How often the sheet showed today. */
  count: number;
  /** The banners that were opened today. */
  bannerIdList: readonly number[];
}

/** What another day left behind counts for nothing. */
function readHistory(stored: unknown): HomeBannerHistory {
  const [date, count, ids = ''] = String(stored).split('@');
  if (!date?.startsWith(loggingDate())) return { count: 0, bannerIdList: [] };
  return { count: Number(count) || 0, bannerIdList: ids.split(',').map(Number).filter(Boolean) };
}

export function useHomeBannerHistory() {
  const [stored, store] = useRedDot(redDotNames.homeBannerHistory, '');
  const setHistory = ({ count, bannerIdList }: HomeBannerHistory) =>
    store([serverTime().format('YYYY-MM-DDTHH:mm:ss'), count, bannerIdList.join()].join('@'));
  return [useMemo(() => readHistory(stored), [stored]), setHistory] as const;
}
