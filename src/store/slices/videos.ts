/*
 * Keeps what the video screens work with: the selected goods, the products popup, the playing
 * video with its history, and values shared by name. All of it lives in memory, as no change here
 * goes through `keeping`.
 */
import { ActionTypes } from '../actionTypes';
import { slice } from './slice';

export interface SelectedGoodsState {
  data?: boolean;
  /** The numbers of the goods and of its option, joined by "_". */
  goodsNo?: string;
  sec?: number;
}

export const selectedGoods = slice<SelectedGoodsState>({ data: false }).on(({ merge }) => ({
  [ActionTypes.UPDATE_PLAYING_NO]: merge,
}));

export interface ProductsPopupState {
  data?: boolean;
  isOpen?: boolean;
  imgURl?: string;
  goodsName?: string;
  goodsBrand?: string;
  goodsPrice?: string | number;
  shopId?: string | number;
  goodsNo?: string | number;
  userId?: string | number;
  endYn?: string;
  chasu?: number;
  me?: number;
  chasuImg?: string;
  goodsBrandId?: string | number;
  optionName?: string;
}

/**
 * Changes are merged, so details of the goods shown before stay until an action overwrites them.
 */
export const isOpenProductsPopup = slice<ProductsPopupState>({ data: false }).on(({ merge }) => ({
  [ActionTypes.SHOW_PRODUCTS_POPUP]: merge,
}));

interface VideoState {
  playing: boolean;
  video?: unknown;
  history: unknown[];
}

export const video = slice<VideoState>({ playing: false, video: undefined, history: [] }).on(() => ({
  // A Set keeps the place of the first insertion: a, b, a gives [a, b]. Objects count as repeats
  // only when they are the same reference.
  PLAY_VIDEO: (state, video: unknown) => ({
    playing: true,
    video,
    history: [...new Set([...state.history, video])],
  }),
  // The history outlives the stop.
  STOP_VIDEO: (state) => ({ ...state, playing: false, video: undefined }),
}));

/** Values that parts of a video screen share by name. */
export const kv = slice<Record<string, unknown>>({}).on(({ merge }) => ({
  UPDATE_KV: merge,
  REMOVE_KV: (state, key: string) =>
    Object.fromEntries(Object.entries(state).filter(([name]) => name !== key)),
}));
