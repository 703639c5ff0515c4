import { IsIOS } from '@/config/environment';
import { settings } from '@/config/settings';
import { serverTime } from '@/store/dates';
import { getUserId } from '@/store/session';
import { setShopMemberNo } from '@/store/session/authData';
import type { MallMeta } from './records/members';

// Renewed this long before the shop would refuse it.
const RENEW_EARLY_SECONDS = 60;

let token: string | undefined;
/** The person whom the shop gave it to. */
let owner = 0;
let expiry = serverTime();
let running = true;
let mallMeta: MallMeta | null = null;

export const shopAccessToken = () => token;

export function keepShopToken(accessToken: string, expireIn: number, userId: number) {
  token = accessToken;
  owner = userId;
  expiry = serverTime().add(expireIn - RENEW_EARLY_SECONDS, 'second');
}

export function forgetShopToken() {
  token = undefined;
  expiry = serverTime();
  setShopMemberNo(0);
}

/** Somebody may sign in after another person in the same run, and must not get at that person's orders. */
export function forgetTokenOfOthers() {
  if (owner !== getUserId()) forgetShopToken();
}

export const mayBeExpiredToken = () => !serverTime().isBefore(expiry);

/** Switches the shop off for the rest of the run: from now on nobody is asked to try again. */
export function stopCommerceBackend() {
  running = false;
}

export const isCommerceRunning = () => running;

export function setMallMeta(meta: MallMeta) {
  mallMeta = meta;
}

/** What the shop says about itself; null until somebody signed in there. */
export const getMallMeta = () => mallMeta;
export const hasMallMeta = () => mallMeta !== null;

/** The headers of a call before anybody signed in to the shop. */
export const appHeaders = (version = '1.0'): Record<string, string> => ({
  Version: version,
  platform: IsIOS ? 'IOS' : 'AOS',
  clientId: settings.SHOP_CLIENT_ID,
  'Content-Type': 'application/json',
});

/** The headers of every other call, made anew each time. */
export const opt = (version = '1.0'): Record<string, string> => ({
  ...appHeaders(version),
  ...(token && { accessToken: token }),
  'Accept-Encoding': 'gzip',
});
