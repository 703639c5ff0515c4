/*
 * Holds the rules of a report: its reasons, their text keys, the text that is sent and the check
 * for a repeated report.
 */
import { t } from '@/store/texts';
import { prefix, type QuestionItem } from '../inquiry/codes';

export type ReportedItem = Omit<QuestionItem, 'optionDesc'> & { title?: string; goodsNm?: string };

export const SHORTEST_NOTE = 10;
export const LONGEST_NOTE = 500;

/**
 * The two sets share no letter, so `placeholderKey` can tell from the letter alone which kind of
 * report it is.
 */
export const reasonsFor = (isUserReport: boolean) => (isUserReport ? 'HIJKLM' : 'ABCDEFGO').split('');
export const reasonKey = (reason: string, isUserReport: boolean) =>
  `${isUserReport ? 'userReport' : 'report'}/type/${reason}`;

export function placeholderKey(reason: string) {
  if (reason === 'G') return 'steal/report/input/placeholder';
  return reason === 'H' ? 'steal/user/report/input/placeholder' : 'report/input/placeholder';
}

/**
 * An unknown `type2` leaves an empty part, so two hyphens stand before the note.
 */
export const reportText = (
  { type2 = '', origin, goodsNm }: ReportedItem,
  reason: string,
  note: string,
  isUserReport: boolean,
) => [reason, t(reasonKey(reason, isUserReport)), prefix(origin, goodsNm)[type2] ?? '', note].join('-');

export const hasAlreadySubmitted = ({ response }: { response?: object[] }) => {
  const first = response?.[0];
  return !!first && '-1' in first && first['-1'] === -1;
};
