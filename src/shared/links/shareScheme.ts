import { objectToParams } from '@/store/utils/parse';
import type { PushLink } from './pushLink';

const SHARE_ADDRESS = 'vellumix://share';
const PREFIX = 'qiv_';

/** The query of a share link; whatever a value holds, it arrives whole. */
export const getPrefixedQuery = (fields: Readonly<Record<string, unknown>>) =>
  objectToParams(Object.fromEntries(Object.entries(fields).map(([key, value]) => [PREFIX + key, value])));

/** The fields that a share link brought; all others of its query are dropped. */
export const readPrefixedQuery = (query: Readonly<Record<string, string>>) =>
  Object.fromEntries(
    Object.entries(query).flatMap(([key, value]) =>
      key.startsWith(PREFIX) ? [[key.slice(PREFIX.length), value]] : [],
    ),
  );

/** The address that opens a link on another phone. */
export function getSchemeDeeplink(link: PushLink): string {
  const query = getPrefixedQuery(link);
  return query ? `${SHARE_ADDRESS}?${query}` : SHARE_ADDRESS;
}
