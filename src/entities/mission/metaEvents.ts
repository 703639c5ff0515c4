import { termDate } from '@/store/dates';
import { dispatchStore } from '@/store/rootStore';
import type { MetaEvent } from './types';

/** Why somebody can't take part in the invite event. */
export const AlreadyJoined = -1;
export const NotDoneQuest = -2;

let invite: MetaEvent | null = null;

/** Keeps this month's invite event. */
export function saveEvents(rows: readonly MetaEvent[]): void {
  invite = rows.find(({ term, category }) => term === termDate() && category === 'invite_point') ?? null;
  dispatchStore({ type: 'STORE_META_EVENTS', data: { invite } });
}

export const isOpenInviteEvent = () => invite !== null;
