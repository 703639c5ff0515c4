/*
 * Reads the number that answers an application and compares prizes. Below zero or missing means no
 * outcome, zero a repeat and a positive number success: 8 gives 'success' with a next prize and
 * 'successLast' without.
 */
import type { TimeEventRecord } from '@/entities/mission/giveaway';
import type { ApplyOutcome } from '../settings';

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

/**
 * Both ids must match. A null or undefined other already fails on the first.
 */
export const isSamePrize = (one: TimeEventRecord, other: TimeEventRecord | null | undefined) =>
  one.event_id === other?.event_id && one.event_sub === other.event_sub;
