import { settings } from '@/config/settings';
import { session } from '@/store/session/context';
import { ask, UNAUTHORIZED } from '../ask';
import { queryOf } from '../endpoints/address';
import { replaceToken } from '../signed';
import { shopEndpoints } from './endpoints';
import type { ShopToken } from './records/members';
import {
  appHeaders,
  forgetTokenOfOthers,
  keepShopToken,
  mayBeExpiredToken,
  shopAccessToken,
} from './session';

/** The longest that a call of the shop may take. */
export const TIME_LIMIT = 9000;

type Exchange = { openAccessToken: string; outcome: Promise<string | null> };
let running: Exchange | undefined;

const askForToken = (openAccessToken: string) =>
  ask(
    settings.SHOP_URL + shopEndpoints.exchangeToken.path + queryOf({ provider: 'ncpstore', openAccessToken }),
    { method: 'GET', headers: appHeaders() },
    TIME_LIMIT,
  );

async function exchange(openAccessToken: string): Promise<string | null> {
  const { userId } = session();
  let answer = await askForToken(openAccessToken);
  // The back end's own token may have ended before anybody noticed.
  const another = answer.status === UNAUTHORIZED && (await replaceToken(openAccessToken));
  if (another) answer = await askForToken(another);
  const { status, ok, body } = answer;
  if (!ok) throw new Error(`The shop sign-in answered with status ${status}`);
  // Only the status: whatever else came may hold a token.
  if (!body) return `The shop sign-in answered nothing, with status ${status}`;

  const { accessToken, expireIn } = body as ShopToken;
  if (!accessToken) return 'empty access-token';
  keepShopToken(accessToken, expireIn, userId);
  return null;
}

/** Gets a shop token for a token of the back end. Whoever asks meanwhile gets the same answer. */
export function exchangeToken(openAccessToken: string): Promise<string | null> {
  if (running?.openAccessToken !== openAccessToken) {
    const started: Exchange = { openAccessToken, outcome: exchange(openAccessToken) };
    const end = () => {
      if (running === started) running = undefined;
    };
    started.outcome.then(end, end);
    running = started;
  }
  return running.outcome;
}

/**
 * Waits while the token is renewed, and gets one that is due or missing: a link can open a screen of the shop before
 * the start-up has signed in there. A failure is the next call's to notice.
 */
export async function waitForToken(): Promise<void> {
  const { accessToken } = session();
  if (accessToken) forgetTokenOfOthers();
  const isDue = accessToken && (!shopAccessToken() || mayBeExpiredToken());
  await (isDue ? exchangeToken(accessToken) : running?.outcome)?.catch(() => {});
}

/** Gets another token for one that the shop no longer takes, and tells whether there is one. */
export async function renewToken(refused: string | undefined): Promise<boolean> {
  if (shopAccessToken() !== refused) return true;
  const { accessToken } = session();
  return Boolean(accessToken) && (await exchangeToken(accessToken).catch(String)) === null;
}
