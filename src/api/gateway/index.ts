import { Platform } from 'react-native';
import { IsIOS } from '@/config/environment';
import { appVersion } from '@/config/version';
import { getUserId } from '@/store/session';
import { convertCamelcase } from '@/store/utils/parse';
import { TIME_LIMIT } from '../ask';
import { account } from '../endpoints/account';
import { address } from '../endpoints/address';
import type { Endpoint } from '../endpoints/endpoint';
import { gateway, type AdKind } from '../endpoints/gateway';
import { handleRestart } from '../retry';
import { httpGet, httpPost } from './client';

export type { AdPlacementRow } from '../endpoints/gateway';
export type { VerifyTokenResult, VersionCheckResult } from '../endpoints/account';

const read = <Sent extends object, Answer>(endpoint: Endpoint<Sent, Answer>, sent: Sent) => {
  const { path, rest } = address(endpoint, sent);
  return httpGet<Answer>(path, rest);
};

const ask = <Sent extends object, Answer>(endpoint: Endpoint<Sent, Answer>, sent: Sent, ms?: number) => {
  const { url, rest } = address(endpoint, sent);
  return httpPost<Answer>(url, rest, true, ms);
};

/** Paging, sorting and filters of a search. */
type Extra = { page?: number; size?: number; sort?: string; filters?: unknown };
type FoundRow = Record<string, unknown>;

const search = async (what: string, word: string, extra?: Extra & { option?: unknown }) =>
  convertCamelcase<FoundRow[]>(
    (await read(gateway.search, { what, userId: getUserId(), word, ...extra })) ?? [],
  );

export const coreSearchGoods = (word: string, extra?: Extra) => search('goods', word, extra);
export const coreSearchBrand = (word: string, extra?: Extra) => search('brand', word, extra);
export const coreSearchVideo = (word: string, extra?: Extra) => search('video', word, extra);
export const coreSearchCreator = (word: string, extra?: Extra) => search('creator', word, extra);
export const coreSearchBrandGoods = (option: unknown, extra?: Extra) =>
  search('brand-goods', ' ', { option, ...extra });
export const coreCountBrandGoods = (brand: string) => read(gateway.countBrandGoods, { brand });

/** The advertisements of a place in the app; null when they can't be had. */
export const filterAd = (kind: AdKind, placement: string, filter?: unknown) =>
  read(gateway.filterAd, { kind, placement, userId: getUserId(), filter });

/** Whether this version may run; null when nobody says so. A start needs the answer, and waits longer for it. */
export async function checkVersion(platform: string, restartOnFail = false) {
  const answer = await ask(account.checkVersion, { p1: platform }, restartOnFail ? TIME_LIMIT : undefined);
  if (!answer && restartOnFail) handleRestart();
  return answer;
}

/** Signs in at the back end with a token of the sign-in service; null when the request failed. */
export async function verifyIdToken(idToken: string, provider?: string) {
  try {
    // Without it nobody gets in: it may take as long as any other request.
    return await ask(
      account.verifyIdToken,
      {
        idToken,
        provider,
        appVersion,
        osVersion: String(Platform.Version),
        osType: IsIOS ? 'ios' : 'android',
      },
      TIME_LIMIT,
    );
  } catch {
    handleRestart();
    return undefined;
  }
}
