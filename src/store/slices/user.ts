import { ActionTypes } from '../actionTypes';
import { shortDate, ymdDate } from '../dates';
import { keeping, slice } from './slice';

export interface AuthState {
  /** An empty text after a sign-out or a refused token check. */
  userId?: number | '';
  email?: string;
  nickname?: string;
  intro?: string;
  userNm?: string;
  /** All profile tags in one text, parted by blanks. */
  profileNm?: string;
  tag?: string;
  phoneNumber?: string;
  /** "Y" once the phone number is verified. */
  authYn?: string;
  useYn?: string;
  postNo?: string;
  address1?: string;
  address2?: string;
  token?: string;
  candidateNick?: string;
  personalColor?: string | number | null;
  skinMatch?: string | number | null;
  userType?: string | number;
  /** "Y" when the beauty profile is complete. */
  savedProfile?: string;
  days?: number;
  memNm?: string;
  memImg?: string;
  /** Why the last token check failed. */
  error?: string;
}

export const auth = slice<AuthState>({}).on(({ merge }) => ({
  [ActionTypes.LOAD_AUTH]: merge,
}));

interface UserState {
  cate: unknown[];
  userStatus: Record<string, unknown>;
  /** True once everything that follows a sign-in has been loaded. */
  allLoaded: boolean;
}

export const user = slice<UserState>({ cate: [], userStatus: {}, allLoaded: false }).on(({ merge, put }) => ({
  UPDATE_USER_DATA: merge,
  UPDATE_USER_CATE: put('cate'),
  SET_USER_CATE: (state, cate: unknown[]) => ({ ...state, cate: [...cate] }),
  APPEND_USER_CATE: (state, cate: unknown) => ({ ...state, cate: [...state.cate, cate] }),
  REMOVE_USER_CATE: (state, cate: unknown) => ({ ...state, cate: state.cate.filter((old) => old !== cate) }),
  GET_USER_DATA: (state) => state,
  SAVE_USER_STATUS: put('userStatus'),
  POST_LOGIN: put('allLoaded'),
}));

/** When the profile photo last changed, in milliseconds: profile pictures are fetched anew after it. */
export const profile = slice(Date.now()).on(({ replace }) => ({
  [ActionTypes.UPDATE_PROFILE]: replace,
}));

export interface AddressState {
  zonecode?: string;
  address?: string;
  autoJibunAddress?: string;
}

export const address = slice<AddressState>({}).on(({ merge }) => ({
  [ActionTypes.LOAD_ADDRESS]: merge,
}));

export interface OptionsState {
  /** Likes counted towards the store-review prompt. */
  likeCosmetics?: number;
  /** "YYYYMMDD", from which day on the prompt may show again. */
  showReviewDate?: string;
  /** 1 once the person chose to write a store review. */
  write?: number;
  closeFullBanner?: string | number;
  on_video_tooltip_new?: string;
  on_product_tooltip_new?: boolean;
}

const countLike = (state: OptionsState): OptionsState => {
  const waiting = state.showReviewDate && state.showReviewDate > ymdDate();
  return waiting ? { ...state } : { ...state, likeCosmetics: (state.likeCosmetics ?? 0) + 1 };
};

export const options = slice<OptionsState>({}).on(({ merge }) => ({
  [ActionTypes.SAVE_OPTIONS]: keeping('options', merge),
  [ActionTypes.ADD_LIKE_COSMETIC_COUNT]: keeping('options', countLike),
}));

interface StatusState {
  dayCheck: string;
  loginTime: string;
  loadUserStatus: boolean;
  /** Set by the developer panel, to make the store write itself down. */
  from?: string;
  error?: unknown;
}

export const status = slice<StatusState>({
  dayCheck: shortDate(),
  loginTime: shortDate(),
  loadUserStatus: false,
}).on(({ merge, put }) => ({
  STORE_STATUS: merge,
  STORE_ERROR: put('error'),
}));
