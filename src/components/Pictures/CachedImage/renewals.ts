import { useSyncExternalStore } from 'react';
import { createEmitter } from '@/platform/emitter';

const renewed = new Map<string | undefined, string>();
const changes = createEmitter();

/** A new picture lies behind this address now: wherever it shows, it is fetched past every cache. */
export function renewPicture(uri: string) {
  renewed.set(uri, `${uri}?v=${Date.now()}`);
  changes.emit();
}

export const useNewestAddress = (uri: string | undefined) =>
  useSyncExternalStore(changes.listen, () => renewed.get(uri) ?? uri);
