import { safeJsonParse } from './parse';

// Curried operations on lists. None but `sort` changes what it is given.

export const id = <Value>(value: Value) => value;

/** Applies the last function first. */
export const compositionR =
  <Value>(...steps: ((value: Value) => Value)[]) =>
  (value: Value) =>
    steps.reduceRight((result, step) => step(result), value);

export const not =
  <Args extends unknown[]>(test: (...args: Args) => unknown) =>
  (...args: Args) =>
    !test(...args);

export const forwardWith =
  <Value>(effect: (value: Value) => void) =>
  (value: Value) => {
    effect(value);
    return value;
  };

export const map =
  <Item, Result>(convert: (item: Item, index: number, list: readonly Item[]) => Result) =>
  (list: readonly Item[]) =>
    list.map(convert);

export const sort =
  <Item>(compare: (a: Item, b: Item) => number) =>
  (list: Item[]) =>
    list.sort(compare);

type Index = number | string;

/** Puts items before the one at an index; a negative index counts from the end. */
export const merge = <Item>(items: readonly Item[], index: Index, list: readonly Item[]) => [
  ...list.slice(0, Number(index)),
  ...items,
  ...list.slice(Number(index)),
];

export const insertArray =
  <Item>(items: readonly Item[]) =>
  (index: Index) =>
  (list: readonly Item[]) =>
    merge(items, index, list);

export const insert = <Item>(item: Item) => insertArray([item]);

/** A separator is made with the place of the item that follows it. */
export const addSeparator =
  <Separator>(makeSeparator: (index: number) => Separator) =>
  <Item>(list: readonly Item[]) =>
    list.flatMap<Item | Separator>((item, index) => (index === 0 ? [item] : [makeSeparator(index), item]));

/** Places in a list, or keys of a record. */
export function findIndices<Item>(test: (item: Item) => unknown) {
  function find(list: readonly Item[]): number[];
  function find(record: Readonly<Record<string, Item>>): string[];
  function find(items: readonly Item[] | Readonly<Record<string, Item>>) {
    const keys = Object.entries(items).flatMap(([key, item]) => (test(item) ? [key] : []));
    return Array.isArray(items) ? keys.map(Number) : keys;
  }
  return find;
}

/** Replaces every match, not only the first. */
export const replaceFirst =
  <Item>(test: (item: Item) => unknown) =>
  (transform: (item: Item) => Item) =>
  (list: readonly Item[]) =>
    list.map((item) => (test(item) ? transform(item) : item));

/** Only texts, lists and records that hold something count: numbers and booleans don't. */
const exists = <Value>(value: Value): value is NonNullable<Value> => Object.keys(value ?? {}).length > 0;

export const mapOnlyExist =
  <Item, Result>(convert: (item: Item) => Result) =>
  (list: readonly Item[]) =>
    list.map((item) => convert(item)).filter(exists);

export const onlyExist =
  <Fallback>(fallback: () => Fallback) =>
  <Value, Result>(convert: (value: Value) => Result) =>
  (value: Value | null | undefined) =>
    exists(value) ? convert(value) : fallback();

export const mapEntry =
  <Value, Result>(convert: (entry: [string, Value]) => readonly [string, Result]) =>
  (record: Readonly<Record<string, Value>>) =>
    Object.fromEntries(Object.entries(record).map((entry) => convert(entry)));

/** The members of a JSON list or record, without the missing ones. */
export function nullFilterParseJson<Item>(text: string | null | undefined, fallback: object = {}): Item[] {
  const parsed = safeJsonParse<unknown>(text, fallback);
  return typeof parsed === 'object' && parsed ? Object.values(parsed).filter((item) => item != null) : [];
}

export const getRandomItem = <Item>(items: readonly Item[]): Item | undefined =>
  items[Math.floor(Math.random() * items.length)];

/** The same items in an order that chance decides. */
export function shuffled<Item>(items: readonly Item[]): Item[] {
  const left = [...items];
  return items.flatMap(() => left.splice(Math.floor(Math.random() * left.length), 1));
}

/** Of items with the same key only the first stays. */
export function uniqueBy<Item>(items: readonly Item[], keyOf: (item: Item) => unknown): Item[] {
  const seen = new Set<unknown>();
  return items.filter((item) => !seen.has(keyOf(item)) && seen.add(keyOf(item)));
}

/** The items by their key, each group in the order of the list. */
export function groupBy<Item>(items: readonly Item[], keyOf: (item: Item) => string | number) {
  const groups = new Map<string | number, Item[]>();
  for (const item of items) groups.set(keyOf(item), [...(groups.get(keyOf(item)) ?? []), item]);
  return Object.fromEntries(groups) as Record<string, Item[]>;
}

/** Runs of so many items; the last may be shorter. */
export const chunk = <Item>(items: readonly Item[], size: number) =>
  Array.from({ length: Math.ceil(items.length / size) }, (_, run) =>
    items.slice(run * size, (run + 1) * size),
  );

/** Without the item if it was there, else with it at the end. */
export const toggled = <Item>(items: readonly Item[], item: Item) =>
  items.includes(item) ? items.filter((other) => other !== item) : [...items, item];
