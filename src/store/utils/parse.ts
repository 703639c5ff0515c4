import { encode } from './encode';

type Missing = null | undefined;

/** The value of a JSON text, or the fallback when there is none. A tag names the caller in the log. */
export function safeJsonParse<T = undefined>(text: string | Missing, fallback?: T, tag?: string): T {
  if (!text) return fallback as T;
  try {
    return JSON.parse(text) ?? fallback;
  } catch {
    if (tag) console.warn(`${tag}: the text is not JSON`);
    return fallback as T;
  }
}

/** The entries of a JSON list, without its holes; none when the text is anything else. */
export function parseList<Entry>(text: string | Missing): Entry[] {
  const list = safeJsonParse<unknown>(text, []);
  return Array.isArray(list) ? list.filter(Boolean) : [];
}

export const csvToArray = (text: string | Missing): string[] =>
  text ? text.split(',').map((item) => item.trim()) : [];

const capitalised = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** Servers write the same key as COLOR_NM, color_nm, ColorNm and colorNm. */
function lowerCamel(key: string) {
  const words = key.split(/[\s_-]+/).filter(Boolean);
  const [first = key, ...rest] = words.map((word) => (/[a-z]/.test(word) ? word : word.toLowerCase()));
  const start = first.replace(/^[A-Z]+(?![a-z])|^[A-Z]/, (capitals) => capitals.toLowerCase());
  return start + rest.map(capitalised).join('');
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The same data with every object key in lower camel case, however deep it lies. */
export function convertCamelcase<T>(value: unknown): T;
export function convertCamelcase(value: unknown): unknown {
  if (Array.isArray(value)) return value.map((item) => convertCamelcase(item));
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, member]) => [lowerCamel(key), convertCamelcase(member)]),
  );
}

export const renameJsonLowerCamelKeys = <T>(rows: readonly unknown[] | Missing): T[] =>
  convertCamelcase(rows ?? []);
export const renameJsonCamelKeys = renameJsonLowerCamelKeys;

/** A URL query; a parameter without a value is left out. */
export const objectToParams = (params: Readonly<Record<string, unknown>>) =>
  Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${encode(key)}=${encode(value)}`)
    .join('&');

/** Whether both have a set bit in common. */
export const bitwise = (flags: number | string | Missing, mask: number) => (Number(flags) & mask) !== 0;
