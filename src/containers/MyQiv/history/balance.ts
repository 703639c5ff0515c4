/*
 * Keeps what the histories of points and shopping money have in common: the two directions, the
 * page size, the tab texts and the log of a shown balance.
 */
import { useEffect } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { getCurrentRouteName } from '@/store/navigation';
import { t } from '@/store/texts';

/** What came and what went: the two tabs of points and of shopping money. */
export const QivPointHistoryReasons = ['ADD', 'SUB'] as const;
export type HistoryReason = (typeof QivPointHistoryReasons)[number];
export type Credit = 'point' | 'money';

export const PAGE_SIZE = 15;

/**
 * The key is built from both parts: money with SUB gives "money/sub", so each pair needs a text.
 */
export const tabName = (credit: Credit, reason: HistoryReason) => t(`${credit}/${reason.toLowerCase()}`);

const events = { point: 'show_qivpoint', money: 'show_shoppingmoney' };

/**
 * Waits for a known total, then logs again whenever the total or the tab changes.
 */
export function useBalanceLog(credit: Credit, total: number | undefined, reason: HistoryReason) {
  useEffect(() => {
    if (total === undefined) return;
    logEvent(events[credit], {
      total,
      from: getCurrentRouteName().prevRouteName,
      tab_name: tabName(credit, reason),
    });
  }, [credit, total, reason]);
}
