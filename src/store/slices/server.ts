import type { AdPlacementRow } from '@/api/endpoints/gateway';
import { ActionTypes } from '../actionTypes';
import type { CommonCodeRow } from '../constants/codes';
import { slice } from './slice';

/** The server's code lists, by the number of the code. */
export type CommonCodeState = Record<number, CommonCodeRow[]>;

interface CodeList {
  code: number;
  list: CommonCodeRow[];
}

export const commonCode = slice<CommonCodeState>({}).on(() => ({
  [ActionTypes.LOAD_COMMON_CODE]: (state, { code, list }: CodeList) => ({ ...state, [code]: [...list] }),
  [ActionTypes.LOAD_FULL_COMMON_CODE]: (state, lists: CodeList[]) => ({
    ...state,
    ...Object.fromEntries(lists.map(({ code, list }) => [code, [...list]])),
  }),
}));

export const remoteConfig = slice<Partial<Record<string, string>>>({}).on(({ merge }) => ({
  SAVE_REMOTE_CONFIG: merge,
}));

/** Whether a red dot is on ("1") or off ("0"), and its text. */
export type ServerRedDotEntry = [flag: string, text: string];

interface ServerDataState {
  codeCategories: Record<string, unknown>;
  /** "loaded" once the missions have been fetched. */
  mission?: string;
  /** "loaded" once the events have been fetched. */
  achievements?: string;
  redDot: Partial<Record<string, ServerRedDotEntry>>;
}

export const serverData = slice<ServerDataState>({
  codeCategories: {},
  mission: undefined,
  achievements: undefined,
  redDot: {},
}).on(({ put, mergeInto }) => ({
  SET_CODE_CATEGORIES: put('codeCategories'),
  SET_POST_MISSION: put('mission'),
  SET_POST_ACHIEVEMENTS: put('achievements'),
  SET_SERVER_RED_DOT: mergeInto('redDot'),
}));

interface AdState {
  /** The goods advertisements of Home, a list once they are loaded. */
  home: AdPlacementRow[] | Record<string, never>;
}

export const ad = slice<AdState>({ home: {} }).on(({ merge }) => ({
  UPDATE_AD: merge,
}));

interface CommerceState {
  cart: { count: number };
  point: number;
}

export const commerce = slice<CommerceState>({ cart: { count: 0 }, point: 0 }).on(({ put }) => ({
  STORE_CART: put('cart'),
}));

export const stampevent = slice<unknown[]>([]).on(({ replace }) => ({
  [ActionTypes.LOAD_STAMP_EVENTS]: replace,
}));
