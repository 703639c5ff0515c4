/*
 * Asks for lists of events, for the result of one, and applies for one. Applying and the user's
 * own list read the user from the session at the moment of the call; the other functions add no
 * user to what they send.
 */
import { getUserId } from '@/store/session';
import { events, type EventListQuery } from '../endpoints/events';
import type { Id } from '../endpoints/shapes';
import { call, orEmpty } from './client';

export const loadEventNotifyList = (params: EventListQuery) => call(events.loadEventNotifyList, params);
export const loadEventNotifyListLegacy = (page: number, size: number) =>
  call(events.loadEventNotifyListLegacy, { page, size });

/** What the server runs for some time, such as the advertisements of the start, after the last one known. */
export const getInitiativeInformation = (type: string, seq: number, count = 20, option = 'NEXT') =>
  orEmpty(call(events.getInitiativeInformation, { type, seq, option, count }));

export const loadEventResult = (eventId: Id) => call(events.loadEventResult, { eventId });
/**
 * `option` goes as 0 when the caller leaves it out.
 */
export const eventApply = (eventId: Id, option = 0) =>
  call(events.eventApply, { userId: getUserId(), eventId, option });
export const loadUserEventList = (page: number, size: number, tab: string) =>
  call(events.loadUserEventList, { userId: getUserId(), page, size, tab });
