import type { ParseRule } from './ParsedText';

/** Where one word of a text lies: its first character and the one after its last. */
type Span = [start: number, end: number];
type Piece = { text: string; rule?: ParseRule };

// Each of these characters is looked at once, whatever the text: no part of the pattern can match in two ways.
const ADDRESS = /(?<![\w.@-])(?:https?:\/\/|www\.)[\x21-\x7e]+/gi;
const BEHIND = new Set('.,!?;:\'")]}>');

/** Web addresses end before Korean letters, which follow them without a space, and before a sentence's end. */
function findAddresses(text: string): Span[] {
  return Array.from(text.matchAll(ADDRESS), (match): Span => {
    let end = match.index + match[0].length;
    while (BEHIND.has(text.charAt(end - 1))) end -= 1;
    return [match.index, end];
  }).filter(([start, end]) => /^(?:https?:\/\/|www\.)\w/i.test(text.slice(start, end)));
}

function findPattern(text: string, { source, flags }: RegExp): Span[] {
  const every = new RegExp(source, flags.includes('g') ? flags : `${flags}g`);
  return Array.from(text.matchAll(every), (match): Span => [match.index, match.index + match[0].length]);
}

function split(text: string, rule: ParseRule): Piece[] {
  const spans = 'type' in rule ? findAddresses(text) : findPattern(text, rule.pattern);
  const pieces: Piece[] = [];
  let done = 0;
  for (const [start, end] of spans) {
    pieces.push({ text: text.slice(done, start) }, { text: text.slice(start, end), rule });
    done = end;
  }
  pieces.push({ text: text.slice(done) });
  return pieces.filter((piece) => piece.text);
}

export const splitByRules = (text: string, rules: readonly ParseRule[]) =>
  rules.reduce<Piece[]>(
    (pieces, rule) => pieces.flatMap((piece) => (piece.rule ? piece : split(piece.text, rule))),
    [{ text }],
  );
