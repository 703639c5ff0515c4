// Links from addresses hold texts, links from servers numbers too, and links from strangers anything.

import { isRecord } from '@/store/utils/parse';

/** Takes from a link what a route's parameter may be; nothing when the link holds no such thing. */
export type Reader<Value> = (given: unknown) => Value | undefined;

/** A reader for each parameter that a link may give. */
export type Readers<Params> = { [Name in keyof Params]?: Reader<Params[Name]> };

export const textOf = (value: unknown) =>
  typeof value === 'string' || Number.isFinite(value) ? String(value) : '';

/** A decimal whole number; nothing when there is none. */
export function whole(value: unknown): number | undefined {
  const number = Number.parseInt(textOf(value), 10);
  return Number.isNaN(number) ? undefined : number;
}

export const text: Reader<string> = (value) =>
  typeof value === 'string' ? value : textOf(value) || undefined;

/** A number or a text, as the link has it. */
export const id: Reader<number | string> = (value) =>
  typeof value === 'number' && Number.isFinite(value) ? value : text(value);

export const flag: Reader<boolean> = (value) => {
  if (typeof value === 'boolean') return value;
  const word = textOf(value).toLowerCase();
  if (word === 'true' || word === 'y') return true;
  return word === 'false' || word === 'n' ? false : undefined;
};

export const oneOf =
  <const Word extends string>(...words: readonly Word[]): Reader<Word> =>
  (value) =>
    words.find((word) => word === value);

/** Parameters of a parameter. What no reader is named for is left out. */
export const fields =
  <Params extends object>(readers: Readers<Params>): Reader<Params> =>
  (given) => {
    if (!isRecord(given)) return undefined;
    const read = Object.entries<Reader<unknown> | undefined>(readers)
      .map(([name, reader]) => [name, reader?.(given[name])] as const)
      .filter(([, value]) => value !== undefined);
    return read.length ? (Object.fromEntries(read) as Params) : undefined;
  };
