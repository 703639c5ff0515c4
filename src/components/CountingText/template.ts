/** From where to where a number counts. */
export type CountingRange = readonly [from: unknown, to: unknown];

/** One part of a line: text, or the range of a number that counts. */
export type Token = string | CountingRange;

const isRange = (range: CountingRange | undefined): range is CountingRange =>
  range !== undefined && range.every((bound) => !Number.isNaN(Number(bound)));

function read(token: string, ranges: readonly CountingRange[]): Token {
  const place = /^\{(\d+)\}$/.exec(token)?.[1];
  if (place === undefined) return token;
  const range = ranges[Number(place)];
  return isRange(range) ? range : '';
}

/**
 * The lines of a text, cut at its places "{0}", "{1}" …. Other groups in braces stay text, and a brace without
 * its partner falls away. A line of nothing else stays as it is.
 */
export const parseTemplate = (text: string, ranges: readonly CountingRange[]): (Token[] | string)[] =>
  text
    .split('\n')
    .map((line) => line.match(/\{[^{}]*\}|[^{}]+/g)?.map((token) => read(token, ranges)) ?? line);

export type LineAlign = 'left' | 'center' | 'right' | 'space-between';

/** With a list each line has its own; further lines take the last one. */
export const alignOf = (align: LineAlign | readonly LineAlign[], line: number) =>
  typeof align === 'string' ? align : (align[line] ?? align.at(-1));
