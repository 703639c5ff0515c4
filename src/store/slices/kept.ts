import { slice } from './slice';

// The two slices that outlive the app. What a stored copy lacks keeps its first value.

/** What was completed on this device, by id. */
interface DoneState {
  achievements: number[];
  missions: number[];
  challenges: number[];
  tutorial: number[];
  quests: number[];
}

const join = (old: number[] | undefined, more: number[]) => [...new Set([...(old ?? []), ...more])];

const nothingDone: DoneState = { achievements: [], missions: [], challenges: [], tutorial: [], quests: [] };

export const done = slice(nothingDone).on(({ merge }) => ({
  FORGET_PERSON: () => nothingDone,
  SYSTEM_DONE: merge,
  SYSTEM_DONE_CONTENT: merge,
  SYSTEM_DONE_CHALLENGE: (state, ids: number[]) => ({ ...state, challenges: join(state.challenges, ids) }),
  SYSTEM_DONE_ACHIEVEMENTS: (state, ids: number[]) => ({
    ...state,
    achievements: join(state.achievements, ids),
  }),
  SYSTEM_DONE_MISSIONS: (state, ids: number[]) => ({ ...state, missions: join(state.missions, ids) }),
  SYSTEM_SET_DONE_ACHIEVEMENTS: (state, ids?: number[]) => ({ ...state, achievements: ids ?? [] }),
  SYSTEM_SET_DONE_MISSIONS: (state, ids?: number[]) => ({ ...state, missions: ids ?? [] }),
}));

interface PersistContentState {
  rank: { new: boolean };
  search: Record<string, unknown>;
  home: Record<string, unknown>;
  profile: Record<string, unknown>;
  /** Server time in seconds of the last look at the notifications. */
  notification: { timestamp?: number };
  beautyClass: Record<string, unknown>;
  /** Closed events, by key. */
  event: Record<string, unknown>;
  /** By name: usually whether the dot is on; some names keep a number or a record. */
  redDot: Record<string, unknown>;
  dailyGoods: Record<string, unknown>;
}

const nothingSeen: PersistContentState = {
  rank: { new: true },
  search: {},
  home: {},
  profile: {},
  notification: {},
  beautyClass: {},
  event: {},
  redDot: {},
  dailyGoods: {},
};

export const persistContent = slice(nothingSeen).on(({ mergeInto }) => ({
  FORGET_PERSON: () => nothingSeen,
  SAVE_CLOSE_EVENT: mergeInto('event'),
  SAVE_RED_DOT: mergeInto('redDot'),
  SAVE_NOTIFICATION: mergeInto('notification'),
  SAVE_DAILY_GOODS_EVENT: mergeInto('dailyGoods'),
}));
