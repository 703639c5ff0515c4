// Links from addresses hold texts, links from servers numbers too, and links from strangers anything.

import { isRecord } from '@/store/utils/parse';

/** Takes from a link what a route's parameter may be; nothing when the link holds no such thing. */
export type Reader<Value> = (given: unknown) => Value | undefined;

type Needed<Value> = Reader<Value> & { isNeeded: true };

type Optional<Params> = {
  [Name in keyof Params]: undefined extends Params[Name] ? Name : never;
}[keyof Params];

/** A reader for each parameter that a link may give, and for each that the route can't do without. */
export type Readers<Params> = { [Name in Exclude<keyof Params, Optional<Params>>]: Needed<Params[Name]> } & {
  [Name in Optional<Params>]?: Reader<Params[Name]>;
};

/** A link without this parameter opens nothing. */
export const needed = <Value>(reader: Reader<Value>): Needed<Value> =>
  Object.assign((given: unknown) => reader(given), { isNeeded: true as const });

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

/** The parameters that readers are named for; nothing when a needed one is missing. */
export const fields =
  <Params extends object>(readers: Readers<Params>): Reader<Params> =>
  (given) => {
    if (!isRecord(given)) return undefined;
    const params: Record<string, unknown> = {};
    for (const [name, reader] of Object.entries<Reader<unknown> & { isNeeded?: true }>(readers)) {
      const value = reader(given[name]);
      if (value !== undefined) params[name] = value;
      else if (reader.isNeeded) return undefined;
    }
    return params as Params;
  };
