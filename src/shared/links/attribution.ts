import { attribution } from '@/platform/attribution';
import { setDeepLink } from '@/store/actions';
import { setInviteCode } from '@/store/session';
import type { DeepLinkState } from '@/store/slices/navigation';
import type { Dispatch } from '@/store/state';
import { safeJsonParse } from '@/store/utils/parse';
import { textOf } from './fields';
import { appNavigator, moveTo } from './navigator';
import { readOutsideLink } from './outsideLink';
import { createRepeatFilter } from './repeats';
import { readPrefixedQuery } from './shareScheme';
import { getParamsFromURL } from './urlQuery';

/** Reads the service's own form of JSON, which has "-" for ":" and a bracket for each double quote. */
export const convertToJSONLinkValue = (text: string) =>
  safeJsonParse<Record<string, unknown>>(text.replaceAll('-', ':').replaceAll(/[[\]]/g, '"'), {});

function readLinkValue(value = '') {
  if (!value.includes('}')) return {};
  try {
    return convertToJSONLinkValue(decodeURIComponent(value));
  } catch {
    return {};
  }
}

/** What a deep link asks for; nothing when it asks for nothing. */
export function readDeepLink(url: string): Omit<DeepLinkState, 'restParam'> | undefined {
  const query = getParamsFromURL(url) ?? {};
  const navigateParam = readOutsideLink({
    ...readLinkValue(query.deep_link_value),
    ...readPrefixedQuery(query),
  });
  if (Object.keys(navigateParam).length === 0) return undefined;
  const { page, link, inviteCode } = navigateParam;
  return {
    page: textOf(page) || textOf(link),
    navigateParam,
    inviteCode: textOf(inviteCode),
    isPushLink: Boolean(link),
  };
}

let started = false;

/** Tells the attribution service who is there, and parks the links that it brings in the store. */
export function initialize(userId: number, dispatch: Dispatch): void {
  if (!(userId > 0)) return;
  // Who is let go without a restart may be followed by somebody else.
  attribution.setUserId(String(userId));
  if (started) return;
  started = true;
  const isRepeated = createRepeatFilter();
  attribution.onDeepLink((url) => {
    if (isRepeated(url)) return;
    const deepLink = readDeepLink(url);
    if (!deepLink) return;
    setInviteCode(deepLink.inviteCode);
    dispatch(setDeepLink(deepLink));
  });
}

export const openedByAFDeeplink = (page: string) => page !== '';

type SetDeepLink = (data: Partial<DeepLinkState>) => unknown;

/** An opened link makes room for the next one. */
export const resetAFDeeplink = (set: SetDeepLink) => void set({ page: '' });

const hubs = ['Home', 'Search', 'Rank', 'Feed', 'MyQiv'];

/** Opens the page that a parked deep link names. */
export function handleAFDeeplink(page: string, params: object, set: SetDeepLink): void {
  moveTo(appNavigator, hubs.includes(page) ? 'navigate' : 'push', page, params);
  resetAFDeeplink(set);
}
