import { createEmitter } from '../emitter';
import { isWebAddress } from '../links/kinds';
import { isClosed, start } from './lifecycle';
import { presence } from './presence';

export const dynamicLinks = createEmitter<string>();
export const schemeLinks = createEmitter<string>();

/** Brings an address into the app, as the system does with a link that somebody pressed. */
export function receiveLink(url: string) {
  if (isClosed()) {
    start({ url });
    return;
  }
  presence.setAway(false);
  (isWebAddress(url) ? dynamicLinks : schemeLinks).emit(url);
}
