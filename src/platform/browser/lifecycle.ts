import type { PushData } from '../push/contract';
import { openDialog, sealDialogs } from './dialog';
import { button } from './element';
import { presence } from './presence';

/** What brought the person: nothing, an address, or a push message that they opened. */
interface Launch {
  url?: string;
  push?: PushData;
}

const KEY = 'device.launch';
let closed = false;

export const isClosed = () => closed;

/** Starts the app anew, as if opened by what is given. */
export function start(launch: Launch = {}) {
  try {
    sessionStorage.setItem(KEY, JSON.stringify(launch));
  } catch {
    // A browser that blocks site data starts the app all the same.
  }
  location.reload();
}

/** Takes the app off the screen; the page that stays can open it again. */
export function close() {
  if (closed) return;
  closed = true;
  presence.setAway(true);
  document.body.replaceChildren();
  openDialog({ look: 'closed', title: '쿼벨을 닫았어요' }, () => [button('다시 열기', () => start())]);
  sealDialogs();
}

function readLaunch(): Launch {
  const { location } = globalThis;
  if (!location) return {};
  // Web pages lead into the app with the address that it shall follow.
  const page = new URL(location.href);
  const url = page.searchParams.get('link');
  if (url) {
    page.searchParams.delete('link');
    history.replaceState(history.state, '', page);
    return { url };
  }
  try {
    const stored = sessionStorage.getItem(KEY);
    sessionStorage.removeItem(KEY);
    return JSON.parse(stored ?? '{}');
  } catch {
    return {};
  }
}

/** What launched this run of the app. */
export const launch = readLaunch();

let repeated = launch;

/** A start that failed is tried again with what launched it. */
export const restart = () => start(repeated);

export function forgetLaunch() {
  repeated = {};
}
