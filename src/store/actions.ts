/*
 * Builds the actions that change the store: dialogs, the person's data, search words, popups and
 * missions. Most functions only return an object, and nothing happens until the caller dispatches
 * it. Two return thunks instead, which dispatch their action once the store runs them. The spinner
 * alone also reaches the store by itself, to hide again when the operation it was given has
 * settled.
 */
import { ActionTypes } from './actionTypes';
import type { GlobalAlertContent } from './buses/globalAlert';
import { dispatchStore } from './rootStore';
import type { CommentModalState, DeleteCommentState } from './slices/comments';
import type { DialogState, SplashState } from './slices/dialogs';
import type { HomeState } from './slices/home';
import type { MissionResult } from './slices/missions';
import type { DeepLinkState } from './slices/navigation';
import type { AddressState, OptionsState } from './slices/user';
import type { SelectedGoodsState } from './slices/videos';
import type { StoreAction, Thunk } from './state';

/** Keeps the exact type of the action, so that a wrong `data` shows here and not at the caller. */
const action = <Action extends StoreAction>(made: Action) => made;

// Navigation and dialogs

export const completeAuthentication = () => action({ type: 'COMPLETE_AUTHENTICATION' });
export const gotoLogin = () => action({ type: 'GOTO_LOGIN' });

/**
 * The flag in the payload says which dialog is meant, so one pair of action types serves them all:
 * hiding the spinner sends the hide type with `spinner: false`.
 */
const showDialog = (data: DialogState) => action({ type: ActionTypes.SHOW_GLOBAL_DIALOG, data });
const hideDialog = (data: DialogState) => action({ type: ActionTypes.HIDE_GLOBAL_DIALOG, data });

/** Shows the loading window; with a pending operation, until that has settled. */
export function showSpinner(pending?: PromiseLike<unknown> | null) {
  // This function is no thunk and has no `dispatch` at hand, so the later action goes straight to
  // the store.
  const hide = () => void dispatchStore(hideSpinner());
  // Hides on success and failure alike. A rejection counts as handled by this, so the caller must
  // watch the operation itself to learn of it. Even for a promise that has settled already, `hide`
  // runs only after the current code: dispatch the returned action at once, or the hiding would
  // come before the showing.
  pending?.then(hide, hide);
  return showDialog({ spinner: true });
}
export const hideSpinner = () => hideDialog({ spinner: false });

export const showStoreReview = () => showDialog({ storeReview: true });
export const hideStoreReview = () => hideDialog({ storeReview: false });

/**
 * The flag, the banners and the callback travel in one action, so the request to open comes
 * together with its content.
 */
export const showFullBanner = (
  fullBannerItems: DialogState['fullBannerItems'],
  scrollToThemeById: DialogState['scrollToThemeById'],
) => showDialog({ fullBanner: true, fullBannerItems, scrollToThemeById });
export const hideFullBanner = () => hideDialog({ fullBanner: false });
/**
 * The argument is ignored; it lets this stand where a callback is called with a value.
 */
export const hideSmallBanner = (_hideData?: unknown) => hideDialog({ smallBanner: false });
/**
 * Separate from `showFullBanner`: at start-up this is dispatched with true first, and the banners
 * follow.
 */
export const setShowFullBanner = (data: boolean) => action({ type: 'UPDATE_HOME_FULL_BANNER', data });

export const showGlobalAlert = (data: GlobalAlertContent) => action({ type: 'SHOW_GLOBAL_ALERT', data });
export const hideGlobalAlert = () => action({ type: 'HIDE_GLOBAL_ALERT' });

export const setSplashCountingRange = (data: SplashState) =>
  action({ type: ActionTypes.SPLASH_COUNTING_RANGE, data });
/**
 * Takes any part of the state; fields left out are missing from the payload, not reset in it.
 */
export const setDeepLink = (data: Partial<DeepLinkState>) =>
  action({ type: ActionTypes.SET_DEEPLINK_DATA, data });

// User and options

export const updateAuth = (authYn: string, phoneNumber: string) =>
  action({ type: ActionTypes.LOAD_AUTH, data: { authYn, phoneNumber } });
export const updateProfile = (data: number) => action({ type: ActionTypes.UPDATE_PROFILE, data });
export const updateAddress = (data: AddressState) => action({ type: ActionTypes.LOAD_ADDRESS, data });
export const saveOptions = (data: OptionsState) => action({ type: ActionTypes.SAVE_OPTIONS, data });

// Home and search

export const updateHomeRefresh = (data: boolean) => action({ type: 'UPDATE_HOME_REFRESH', data });
export const updateHomeCustom = (data: HomeState['homeCustom']) =>
  action({ type: ActionTypes.UPDATE_HOME_CUSTOM, data });
export const updateFaceAnalyseChasu = (data: number) =>
  action({ type: ActionTypes.UPDATE_FACE_ANALYSE_CHASU, data });

export const saveRecentSearchKeyword = (data: string) =>
  action({ type: ActionTypes.SAVE_RECENT_SEARCH_KEYWORD, data });
/**
 * Hands over a whole list, where `saveRecentSearchKeyword` sends a single word.
 */
export const loadRecentSearchKeywords = (data: string[]) =>
  action({ type: ActionTypes.LOAD_RECENT_SEARCH_KEYWORD, data });
export const deleteAllRecentSearchKeywords = () =>
  action({ type: ActionTypes.DELETE_ALL_RECENT_SEARCH_KEYWORDS });

/**
 * The cosmetic search has action types of its own, so saving, loading or deleting here sends
 * nothing for the general search words above.
 */
export const saveRecentCosmeticSearchKeywords = (data: string) =>
  action({ type: ActionTypes.SAVE_RECENT_COSMETIC_SEARCH_KEYWORD, data });
export const loadRecentCosmeticSearchKeywords = (data: string[]) =>
  action({ type: ActionTypes.LOAD_RECENT_COSMETIC_SEARCH_KEYWORD, data });
export const deleteAllRecentCosmeticSearchKeywords = () =>
  action({ type: ActionTypes.DELETE_RECENT_COSMETIC_SEARCH_KEYWORD });

export const reportSearchToast = (isOpen: boolean) =>
  action({ type: ActionTypes.REPORT_SEARCH_TOAST, data: { isOpen } });

// Videos, comments and banners

/** A number, or the same as text. */
type Value = string | number;

/**
 * Arguments go by position, so a new one belongs at the end. `showProductsPopup(false)` is enough
 * to close: the rest falls back to empty text, and to 0 for `chasu` and `me`. A default steps in
 * only for undefined, so a 0 given as price stays 0.
 */
export const showProductsPopup =
  (
    isOpen: boolean,
    imgURl = '',
    goodsName = '',
    goodsBrand = '',
    goodsPrice: Value = '',
    shopId: Value = '',
    goodsNo: Value = '',
    userId: Value = '',
    endYn = '',
    chasu = 0,
    me = 0,
    chasuImg = '',
    goodsBrandId: Value = '',
    optionName = '',
  ): Thunk =>
  (dispatch) => {
    // Names every field each time: what a call didn't give is sent as its default, not left out.
    const data = {
      isOpen,
      imgURl,
      goodsName,
      goodsBrand,
      goodsPrice,
      shopId,
      goodsNo,
      userId,
      endYn,
      chasu,
      me,
      chasuImg,
      goodsBrandId,
      optionName,
    };
    dispatch({ type: ActionTypes.SHOW_PRODUCTS_POPUP, data });
  };

/** Marks the product whose time mark plays; nothing for both clears the mark. */
export const setSelectedGoods =
  (goodsNo?: SelectedGoodsState['goodsNo'], sec?: number): Thunk =>
  (dispatch) => {
    // Without arguments both keys are still sent, as undefined. Spread over older data they
    // overwrite it, which missing keys wouldn't.
    dispatch({ type: ActionTypes.UPDATE_PLAYING_NO, data: { goodsNo, sec } });
  };

export const loadTargetBannerHook = (isOpen: boolean) =>
  action({ type: ActionTypes.LOAD_TARGET_BANNER, data: { isOpen } });

export const loadCommentBanner = (
  isOpen: boolean,
  from: CommentModalState['from'],
  idx: CommentModalState['idx'],
  isMine: boolean,
  userId: CommentModalState['userId'],
) => action({ type: ActionTypes.LOAD_COMMENT_POPUP, data: { isOpen, from, idx, isMine, userId } });
/**
 * `from` travels as `type` inside `data`, one level below the action's own `type`.
 */
export const deleteComments = (from: DeleteCommentState['type'], idx: DeleteCommentState['idx']) =>
  action({ type: ActionTypes.DELETE_COMMENT, data: { type: from, idx } });

// Missions

export const saveMissionResult = (missionResult?: MissionResult) =>
  action({ type: ActionTypes.SAVE_MISSION_RESULT, data: { missionResult } });
/**
 * Needs a result, unlike `saveMissionResult`, which can also be called with none and then sends
 * undefined.
 */
export const saveMissionHomeResult = (missionHomeResult: MissionResult) =>
  action({ type: ActionTypes.SAVE_MISSION_HOME_RESULT, data: { missionHomeResult } });
export const fetchAllMissions = () => action({ type: 'FETCH_ALL_MISSIONS' });
