import { announceChange } from './changes';
import type { ScheduledEvent } from './types';

let rows: readonly ScheduledEvent[] = [];

export function saveMetaSchedule(scheduled: readonly ScheduledEvent[] | null | undefined): void {
  rows = scheduled ?? [];
  announceChange();
}

/** The challenge that is open now. */
export const openChallengeId = (): number | undefined =>
  rows.find(({ category }) => category === 'challenge')?.event || undefined;

export const isOpenChallenge = () => openChallengeId() !== undefined;

/** How many days a daily event runs; 0 when it isn't scheduled. */
export const getEventDays = (eventId: number): number =>
  Number(rows.find(({ event }) => event === eventId)?.days) || 0;
