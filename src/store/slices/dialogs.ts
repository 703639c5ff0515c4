import { ActionTypes } from '../actionTypes';
import type { GlobalAlertContent } from '../buses/globalAlert';
import type { CommonCodeRow } from '../constants/codes';
import { slice } from './slice';

export interface DialogState {
  spinner?: boolean;
  storeReview?: boolean;
  fullBanner?: boolean;
  fullBannerItems?: CommonCodeRow[];
  scrollToThemeById?: (id: number) => void;
  smallBanner?: boolean;
  /** A picture's file, the route that it opens, and what follows. */
  bannerInfo?: { file: string; link?: string; next?: () => void };
  hideData?: unknown;
  action?: 'openModal' | 'closeModal';
}

export const dialog = slice<DialogState>({}).on(({ merge }) => ({
  [ActionTypes.SHOW_GLOBAL_DIALOG]: merge,
  [ActionTypes.HIDE_GLOBAL_DIALOG]: merge,
  OPEN_MODAL: (state) => ({ ...state, action: 'openModal' }),
  CLOSE_MODAL: (state) => ({ ...state, action: 'closeModal' }),
}));

interface GlobalAlertState {
  isVisible: boolean;
  alert?: GlobalAlertContent;
}

export const globalAlert = slice<GlobalAlertState>({ isVisible: false, alert: undefined }).on(() => ({
  SHOW_GLOBAL_ALERT: (_, alert: GlobalAlertContent) => ({ alert, isVisible: true }),
  // The content stays, so that it doesn't vanish before the popup has faded out.
  HIDE_GLOBAL_ALERT: (state) => ({ ...state, isVisible: false }),
}));

export interface SplashState {
  /** The range through which the first screen counts up. */
  start?: number;
  end?: number;
}

export const splash = slice<SplashState>({}).on(({ merge }) => ({
  [ActionTypes.SPLASH_COUNTING_RANGE]: merge,
}));

interface TargetBannerState {
  data?: boolean;
  isOpen?: boolean;
  bannerImg?: string;
}

export const targetbanner = slice<TargetBannerState>({ data: false }).on(({ merge }) => ({
  [ActionTypes.LOAD_TARGET_BANNER]: merge,
}));

/** Whether the matching-discount popup should show; undefined until that is decided. */
export const matchingDiscountTempPopup = slice<{ showPopup?: boolean }>({ showPopup: undefined }).on(() => ({
  [ActionTypes.SHOW_MATCHING_POPUP]: () => ({ showPopup: true }),
  [ActionTypes.HIDE_MATCHING_POPUP]: () => ({ showPopup: false }),
}));

export const banner = slice(new Map<string, unknown>()).on(() => ({
  SAVE_BANNER: (state, [key, value]: [string, unknown]) => new Map(state).set(key, value),
  DEL_BANNER: (state, key: string) => new Map([...state].filter(([old]) => old !== key)),
}));
