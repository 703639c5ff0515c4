import type { slices } from './slices';

type Slices = typeof slices;

export type RootState = { [Name in keyof Slices]: ReturnType<Slices[Name]> };

/** Actions that only start work: no slice answers to them. */
export type WorkAction = {
  type:
    | 'FETCH_POST_LOGIN'
    | 'FETCH_POST_NEW_USER'
    | 'FETCH_USER_CHECKING'
    | 'FETCH_CART'
    | 'FETCH_ALL_MISSIONS'
    | 'FETCH_LOAD_MISSIONS'
    | 'FETCH_ACTION_ACHIEVEMENTS'
    | 'FETCH_ALL_CHALLENGES'
    | 'FETCH_ALL_QUESTS';
};

/** Every plain action of the app; each type fixes the shape of its `data`. */
export type StoreAction = NonNullable<Slices[keyof Slices]['action']> | WorkAction;

/** An action that is a function: it gets the store's dispatch and its state, and dispatch returns its result. */
export type Thunk<Result = void> = (dispatch: Dispatch, getState: () => RootState) => Result;

export interface Dispatch {
  <Result>(thunk: Thunk<Result>): Result;
  <Action extends StoreAction>(action: Action): Action;
}

export interface RootStore {
  dispatch: Dispatch;
  getState(): RootState;
  subscribe(listener: () => void): () => void;
}
