/*
 * Keeps single values for Home, ranking lists by type, and a record with a list of topDown
 * entries. Home's values are each set by an action of their own through `put`. The other handlers
 * build new objects and arrays, which also keeps the shared `noRanks` empty for the next clearing.
 */
import { ActionTypes } from '../actionTypes';
import { slice } from './slice';

export interface HomeState {
  refresh: boolean;
  chasu: number;
  searchBar: number;
  enableFullBanner: boolean;
  homeData?: unknown;
  /** The type of the section that Home should scroll to. */
  homeCustom?: { scrollTo?: string | number };
}

export const home = slice<HomeState>({ refresh: false, chasu: 0, searchBar: 0, enableFullBanner: false }).on(
  ({ put }) => ({
    [ActionTypes.UPDATE_FACE_ANALYSE_CHASU]: put('chasu'),
    [ActionTypes.UPDATE_HOME_DATA]: put('homeData'),
    [ActionTypes.UPDATE_HOME_CUSTOM]: put('homeCustom'),
    UPDATE_SEARCH_BAR: put('searchBar'),
    UPDATE_HOME_FULL_BANNER: put('enableFullBanner'),
    UPDATE_HOME_REFRESH: put('refresh'),
  }),
);

type RankType = 'A' | 'B' | 'C';
type RankState = Record<RankType, unknown[]>;

const noRanks: RankState = { A: [], B: [], C: [] };

export const rank = slice(noRanks).on(() => ({
  // Appends to the list of one type and keeps duplicates: [1, 2] and then [2, 3] give [1, 2, 2,
  // 3]. Loading from the start again needs CLEAR_RANK first.
  [ActionTypes.LOAD_RANK]: (state, { rankType, list }: { rankType: RankType; list: unknown[] }) => ({
    ...state,
    [rankType]: [...state[rankType], ...list],
  }),
  CLEAR_RANK: () => noRanks,
}));

interface MemoryContentState {
  home: Record<string, unknown>;
  topDown: unknown[];
}

export const memoryContent = slice<MemoryContentState>({ home: {}, topDown: [] }).on(() => ({
  // The Set drops an entry that is already there, but compares objects by identity, so two alike
  // records both stay.
  ADD_TOPDOWN: (state, entry: unknown) => ({ ...state, topDown: [...new Set([...state.topDown, entry])] }),
  // Removes the entries that `include` accepts; without it the whole list goes.
  REMOVE_TOPDOWN: (state, { include }: { include?: (entry: unknown) => boolean } = {}) => ({
    ...state,
    topDown: include ? state.topDown.filter((entry) => !include(entry)) : [],
  }),
}));
