/*
 * Words point amounts and the reasons in the point history, and reduces the server's code rows to
 * the id and text which that wording needs.
 */
import type { CommonCodeRow } from '@/store/constants/codes';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';

export const pointText = (point: number) => t('commerce/point', toCommaNumber(point));

export type PointHistoryReasonCode = { reasonId: CommonCodeRow['cdId']; reason: CommonCodeRow['cdEtc1'] };

/**
 * Rows that haven't arrived yet count as an empty list, so reasons can be worded before the codes
 * are there.
 */
export const convertPointHistoryCommonCode = (
  rows: readonly CommonCodeRow[] = [],
): PointHistoryReasonCode[] => rows.map(({ cdId, cdEtc1 }) => ({ reasonId: cdId, reason: cdEtc1 }));

/**
 * The keys are typed unknown so that a numeric or missing reason can be looked up without a cast.
 */
const fixedReasons = new Map<unknown, string>([
  ['text', 'point/review/text'],
  ['image', 'point/review/image'],
  ['video', 'point/review/video'],
  ['exchange', 'point/exchange'],
  ['event', 'point/event'],
  ['admin', 'point/admin'],
  ['expire', 'point/expire'],
  ['review', 'point/review'],
  ['question', 'point/question'],
]);

/** The app's own wording first, then the server's codes, then the reason as it came. */
export function pointReasonText(reason: string | number | null | undefined, codes: PointHistoryReasonCode[]) {
  // The || also skips an empty server text: a code with id '8' and reason '' shows '8'.
  const key = fixedReasons.get(reason);
  return key ? t(key) : codes.find(({ reasonId }) => reasonId === reason)?.reason || String(reason ?? '');
}
