import type { ApplyOutcome } from '@/entities/mission/settings/challenge';

const GRACE = 3000;
const LONGEST = 300_000;

/** When to ask for the prizes again: shortly after the end, and ever later while the server still names a past one. */
export const nextFetchIn = (untilEnd: number, staleAnswers: number) =>
  untilEnd + GRACE > 0 ? untilEnd + GRACE : Math.min(LONGEST, GRACE * 2 ** staleAnswers);

const isInvalidEvent = (answer: number) => answer < 0;
const isDuplicatedEvent = (answer: number) => answer === 0;

/** Nothing where the event is not valid any more, or the request failed. */
export function outcomeOf(answer: number | undefined, hasNext: boolean): ApplyOutcome | undefined {
  if (typeof answer !== 'number' || isInvalidEvent(answer)) return undefined;
  if (isDuplicatedEvent(answer)) return 'duplicated';
  return hasNext ? 'success' : 'successLast';
}

export const isSuccess = (outcome: ApplyOutcome | undefined) =>
  outcome === 'success' || outcome === 'successLast';
