import { useSyncExternalStore } from 'react';

const renewed = new Map<string | undefined, string>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Another picture lies behind this address now: wherever it shows, it is fetched past every cache. */
export function renewPicture(uri: string) {
  renewed.set(uri, `${uri}?v=${Date.now()}`);
  for (const listener of listeners) listener();
}

export const useNewestAddress = (uri: string | undefined) =>
  useSyncExternalStore(subscribe, () => renewed.get(uri) ?? uri);
