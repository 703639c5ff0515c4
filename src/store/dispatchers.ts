/*
 * Turns plain function calls into store actions, so that callers need not know the action types or
 * the shape of their data. The functions return nothing, so a caller learns no outcome.
 */
import { ActionTypes } from './actionTypes';
import { serverTimeSec } from './dates';
import { dispatchStore } from './rootStore';
import type { AuthState } from './slices/user';

/** The person has seen their notifications up to now. */
export function dispatchSaveNotificationView(): void {
  dispatchStore({ type: 'SAVE_NOTIFICATION', data: { timestamp: serverTimeSec() } });
  dispatchStore({ type: 'SAVE_RED_DOT', data: { notification: false } });
}

export function dispatchUserChecking(): void {
  dispatchStore({ type: 'FETCH_USER_CHECKING' });
}

/**
 * `data` carries this one field, under the same type as `storeLocalSkinMatch`, so the field alone
 * tells the two apart.
 */
export function storeLocalPersonalColor(personalColor: AuthState['personalColor']): void {
  dispatchStore({ type: ActionTypes.LOAD_AUTH, data: { personalColor } });
}

export function storeLocalSkinMatch(skinMatch: AuthState['skinMatch']): void {
  dispatchStore({ type: ActionTypes.LOAD_AUTH, data: { skinMatch } });
}
