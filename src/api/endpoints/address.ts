import { settings } from '@/config/settings';
import type { Endpoint } from './endpoint';

const baseOf = (path: string) => {
  if (path.startsWith('/gateway/')) return settings.API_GATEWAY;
  if (path.startsWith('/api/v3/')) return settings.API_V3_URL;
  if (path.startsWith('/api/v4/')) return settings.API_V4_URL;
  return settings.API_URL;
};

type Value = string | number | boolean | null | undefined;

/** A segment that is all dots would climb up the path, encoded or not. */
export const segment = (value: Value) =>
  encodeURIComponent(value ?? '').replace(/^\.{1,2}$/, (dots) => '%252E'.repeat(dots.length));

/** Where a request goes, and which of its fields are left for the query or the body. */
export function address<Sent extends object>(endpoint: Endpoint<Sent>, sent: Sent) {
  const rest = { ...sent } as Record<string, Value>;
  const path = endpoint.path.replace(/:(\w+)/g, (_, name: string) => {
    const value = segment(rest[name]);
    delete rest[name];
    return value;
  });
  return { path, url: baseOf(path) + path, rest: rest as Record<string, unknown> };
}

/** URL search parameters of the fields that have a value, with the "?" in front. */
export function queryOf(fields: object): string {
  const given = Object.entries(fields).filter(([, value]) => value !== undefined && value !== null);
  return given.length ? `?${new URLSearchParams(given.map(([name, value]) => [name, String(value)]))}` : '';
}
