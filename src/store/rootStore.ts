import type { Dispatch, RootState, RootStore } from './state';

// The store's own modules dispatch too; through this slot they need not import the store that imports them.
let rootStore: RootStore | undefined;

export function setRootStore(store: RootStore): void {
  rootStore = store;
}

/** Dispatches on the store; does nothing before there is one. */
export const dispatchStore = ((action: Parameters<Dispatch>[0]) => rootStore?.dispatch(action)) as Dispatch;

export const getRootStoreState = (): RootState | undefined => rootStore?.getState();
