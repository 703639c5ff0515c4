/*
 * Keeps the definition of a season event and a person's progress in it, and reports actions
 * towards it. Progress comes from outside, from a reload or as the reply to an action, and all
 * three ways end in `saveUserSeasonEvents`, which compares it with the previous record and
 * celebrates what is new. The visibility checks need both the definition and a matching record.
 */
import { graphqlApi } from '@/api/graphql';
import { succeeded } from '@/api/graphql/answer';
import { logEvent } from '@/api/logging/analytics';
import { isBeforeFullDate } from '@/store/dates';
import { dispatchStore, getRootStoreState } from '@/store/rootStore';
import type { SeasonEvent, SeasonProgress } from './types';

const MISSIONS_OF_A_SEASON = 4;
const HIDDEN_LAST_DAYS = 6;

let season: SeasonEvent | null = null;
let progress: SeasonProgress | null = null;

export function saveSeasonEventDefines(definition: SeasonEvent | null | undefined): void {
  season = definition ?? null;
}

/**
 * Logs each new mission by itself, then tells the store about all of them at once. The two events
 * for completion are checked separately, so one record can set off both.
 */
function celebrate({ eventId, done, completed }: SeasonProgress, newlyDone: number[]) {
  for (const id of newlyDone) logEvent(`Event_qd_mission_${id}`, { done: true, mission_id: id });
  dispatchStore({ type: 'SYSTEM_DONE_CHALLENGE', data: newlyDone });
  const event = { event_id: String(eventId) };
  if (done?.length === MISSIONS_OF_A_SEASON) logEvent('Event_complete_2021_holiday', event);
  if (completed) logEvent('Event_qd_mission_complete', event);
}

export function saveUserSeasonEvents(record: SeasonProgress | null | undefined): void {
  // Has to be read before the next line replaces the record. With 1 and 2 done before and 1, 2 and
  // 3 now, only 3 is celebrated.
  const before = progress?.done;
  progress = record ?? null;
  dispatchStore({ type: 'STORE_CHALLENGE_USER', data: record });
  // The first answer of a run tells what was done long ago.
  const newlyDone = before ? (record?.done ?? []).filter((id) => !before.includes(id)) : [];
  if (record && newlyDone.length) celebrate(record, newlyDone);
}

/**
 * Progress left from another season doesn't count: its event id has to equal that of the present
 * definition.
 */
export const hasSeasonEvents = () => season !== null && progress?.eventId === season.id;
export const hasProgressEvents = () => hasSeasonEvents() && !progress?.completed;
export const isCompletedAll = () => Boolean(season?.id) && hasSeasonEvents() && Boolean(progress?.completed);
export const isVisible = () =>
  hasSeasonEvents() && season !== null && isBeforeFullDate(HIDDEN_LAST_DAYS, season.end);

export const getMeta = () => season;
export const getProgressData = () => getRootStoreState()?.challenges.user;
export function debugPrint(): void {}

/**
 * One name may stand for several active actions, which go out in a single request. When none
 * matches, no request is made.
 */
async function reportAction(name: string) {
  const ids = (season?.actions ?? [])
    .filter(({ action, isActive }) => isActive && action === name)
    .map(({ actionId }) => actionId);
  if (!ids.length) return;
  const reply = await graphqlApi.actionSeasonEvents(ids);
  if (succeeded(reply) && reply.actionSeasonEvents) saveUserSeasonEvents(reply.actionSeasonEvents);
}

/** Counts something that a person did towards the season event. */
export function actionSeasonEvent(name: string): void {
  if (hasSeasonEvents()) reportAction(name).catch(() => undefined);
}

async function reload() {
  const reply = await graphqlApi.getUserSeasonEvents();
  if (succeeded(reply) && reply.userSeasonEvents) saveUserSeasonEvents(reply.userSeasonEvents);
}

export function reloadUserSeasonEvents(): void {
  reload().catch(() => undefined);
}
