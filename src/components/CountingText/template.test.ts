/*
 * Pins down how a text is cut into lines and tokens, and how a line finds its alignment.
 */
import { alignOf, parseTemplate } from './template';

/**
 * Passed as the only range, so "{0}" finds it and "{1}" finds none.
 */
const range = [1_000_000, 2_923_161] as const;

test.each([
  ['a number and a word', '{0}개의', [[range, '개의']]],
  ['leading zeros', '{00}', [[range]]],
  ['a word in braces, or nothing, is text', '{name}{}', [['{name}', '{}']]],
  ['a number that nobody gave', '{1}명', [['', '명']]],
  ['a lone brace falls away', '{안녕', [['안녕']]],
  ['an empty line takes no row', '위\n\n아래', [['위'], '', ['아래']]],
])('%s', (_, text, lines) => {
  expect(parseTemplate(text, [range])).toEqual(lines);
});

// The word converts to NaN, so an empty string takes the place of the range.
test('a range needs numbers', () => {
  expect(parseTemplate('{0}', [['많이', 3]])).toEqual([['']]);
});

test('lines without an alignment of their own take the last one', () => {
  expect([0, 1, 5].map((line) => alignOf(['right', 'left'], line))).toEqual(['right', 'left', 'left']);
  expect(alignOf('center', 3)).toBe('center');
});
