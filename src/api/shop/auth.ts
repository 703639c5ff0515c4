import { getShopMemberNo, setShopMemberNo } from '@/store/session/authData';
import { session } from '@/store/session/context';
import { requestGetSilently, requestWithParam } from './client';
import { shopEndpoints } from './endpoints';
import {
  forgetShopToken,
  forgetTokenOfOthers,
  hasMallMeta,
  mayBeExpiredToken,
  setMallMeta,
  shopAccessToken,
  stopCommerceBackend,
} from './session';
import { exchangeToken } from './token';

export async function mallMetaInfo() {
  const mall = await requestGetSilently(shopEndpoints.mall, {});
  if (mall.isOk()) setMallMeta(mall.value());
  return mall;
}

/** What a sign-in brings besides its token. */
async function loadMallAndMember() {
  await mallMetaInfo();
  const profile = await requestGetSilently(shopEndpoints.profile, {});
  if (profile.isOk()) setShopMemberNo(profile.value().memberNo);
}

/** Signs in to the shop with a token of the back end. Gives null, or what went wrong; rejects without an answer. */
export async function authentication(openAccessToken: string): Promise<string | null> {
  const failure = await exchangeToken(openAccessToken);
  if (!failure) await loadMallAndMember();
  return failure;
}

/** The access token as the shop knows it. */
export async function authValidation(): Promise<string | undefined> {
  const token = await requestGetSilently(shopEndpoints.currentToken, {});
  return token.isOk() ? token.value().accessToken : undefined;
}

export async function deleteToken() {
  const answer = await requestWithParam(
    shopEndpoints.revokeToken,
    {},
    { canRetry: false, isJson: false, alertStyle: 'none' },
  );
  forgetShopToken();
  return answer.value();
}

/** Signs the member in to the shop. Gives nothing, or what went wrong. */
export const shopAuth = async (accessToken: string): Promise<string | undefined> =>
  (await authentication(accessToken).catch(String)) ?? undefined;

/**
 * Renews the shop sign-in when it is due, and completes one that is half done: a call that came first has fetched
 * the token alone, or a reading has failed.
 */
export async function checkShopAuth(): Promise<void> {
  const { accessToken } = session();
  if (!accessToken) return;
  forgetTokenOfOthers();
  if (mayBeExpiredToken()) await shopAuth(accessToken);
  else if (!hasMallMeta() || !getShopMemberNo()) await loadMallAndMember();
}

export async function shopSignout(): Promise<void> {
  if (shopAccessToken()) await deleteToken();
}

export const getOpenAccessToken = shopAccessToken;
export const stopCommerceService = stopCommerceBackend;
