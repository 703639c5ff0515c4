/*
 * Keeps the progress of missions, achievements, season challenges and finished quests, in a slice
 * for each. Most payloads replace what was there. Two handlers build on the earlier state instead:
 * storeStep changes one open mission, so `open` has to be filled before it, and
 * STORE_ACHIEVEMENTS_USER adds to the ids in `done`.
 */
import type { MissionDocument, MissionProgress } from '@/api/endpoints/missions';
import type { MetaEvent, QuestProgress, SeasonProgress } from '@/entities/mission/types';
import { ActionTypes } from '../actionTypes';
import { slice } from './slice';

/** A day's mission or the whole mission was done. */
export type MissionResult = 'day' | 'done';

interface MissionState {
  ver?: number | string;
  loaded: boolean;
  open?: NonNullable<MissionDocument['open']>;
  history?: NonNullable<MissionDocument['history']>;
  missionResult?: MissionResult;
  missionHomeResult?: MissionResult;
}

interface StepResult {
  missionId: number | string;
  record: MissionProgress;
}

/**
 * Replaces only the `record` of one mission. When that mission isn't in `open`, or `open` is
 * undefined, the very same state comes back, so a late step can't create a half-filled mission.
 */
function storeStep(state: MissionState, { missionId, record }: StepResult): MissionState {
  const mission = state.open?.[missionId];
  return mission ? { ...state, open: { ...state.open, [missionId]: { ...mission, record } } } : state;
}

export const mission = slice<MissionState>({
  missionResult: undefined,
  missionHomeResult: undefined,
  loaded: false,
}).on(({ merge }) => ({
  [ActionTypes.STORE_ALL_MISSIONS]: merge,
  STORE_ALL_MISSIONS: merge,
  // `loaded`, `history` and the results stay as they are; steps that arrive after this are ignored
  // until `open` is filled again.
  CLEAR_MISSION: (state) => ({ ...state, open: undefined }),
  STORE_MISSION: storeStep,
  [ActionTypes.SAVE_MISSION_RESULT]: merge,
  [ActionTypes.SAVE_MISSION_HOME_RESULT]: merge,
}));

interface AchievementsState {
  user: { complete: number[]; pending: number[] };
  done: number[];
  actions: Record<string, unknown>;
}

export const achievements = slice<AchievementsState>({
  user: { complete: [], pending: [] },
  done: [],
  actions: {},
}).on(({ put }) => ({
  STORE_ACHIEVEMENTS_ACTIONS: put('actions'),
  // The pending and complete lists are replaced, and one that the payload lacks becomes empty.
  // `done` grows at the front and keeps duplicates: [3] on top of [1, 3] gives [3, 1, 3]. The
  // third argument must be an object, since only its `done` has a default.
  STORE_ACHIEVEMENTS_USER: (
    state,
    user: Partial<AchievementsState['user']>,
    { done = [] }: { done?: number[] },
  ) => ({
    ...state,
    user: { complete: user.complete ?? [], pending: user.pending ?? [] },
    done: [...done, ...state.done],
  }),
}));

type SeasonState = SeasonProgress & { events?: Record<string, unknown> };

/**
 * Stands in whenever there is no season progress, so `user` is never null and readers can use its
 * lists unchecked.
 */
const noSeason: SeasonState = { eventId: 0, done: [], completed: false, pending: [], events: {} };

interface ChallengesState {
  /** The progress in the current season event. */
  user: SeasonState;
  quests?: QuestProgress | null;
  events?: { invite: MetaEvent | null };
}

export const challenges = slice<ChallengesState>({ user: noSeason, quests: undefined }).on(({ put }) => ({
  STORE_META_EVENTS: put('events'),
  // Replaces the whole season state, so `events` from before is lost unless the new progress
  // brings its own.
  STORE_CHALLENGE_USER: (state, user?: SeasonProgress | null) => ({ ...state, user: user ?? noSeason }),
  STORE_QUESTS_USER: put('quests'),
}));

interface EventState {
  events: unknown[];
  /** Holds something while a finished quest has not been celebrated yet. */
  quests: number[];
}

export const event = slice<EventState>({ events: [], quests: [] }).on(() => ({
  // Replaces the list rather than adding to it; sent without ids, it empties it.
  SYSTEM_SET_DONE_QUESTS: (state, quests?: number[]) => ({ ...state, quests: quests ?? [] }),
}));
