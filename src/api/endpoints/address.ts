import { settings } from '@/config/settings';
import { encode } from '@/store/utils/encode';
import { objectToParams } from '@/store/utils/parse';

const baseOf = (path: string) => {
  if (path.startsWith('/gateway/')) return settings.API_GATEWAY;
  if (path.startsWith('/api/v3/')) return settings.API_V3_URL;
  if (path.startsWith('/api/v4/')) return settings.API_V4_URL;
  return settings.API_URL;
};

/** A segment that is all dots would climb up the path, encoded or not. */
const segment = (value: unknown) => encode(value).replace(/^\.{1,2}$/, (dots) => '%252E'.repeat(dots.length));

/** Where a request goes, and which of its fields are left for the query or the body. */
export function address(endpoint: { path: string }, sent: object) {
  const rest = { ...sent } as Record<string, unknown>;
  const path = endpoint.path.replace(/:(\w+)/g, (_, name: string) => {
    const value = segment(rest[name]);
    delete rest[name];
    return value;
  });
  return { path, url: baseOf(path) + path, rest };
}

/** The query of an address with its "?", or nothing when no field has a value. */
export function queryOf(fields: object): string {
  const query = objectToParams(fields as Record<string, unknown>);
  return query && `?${query}`;
}
