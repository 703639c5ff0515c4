/*
 * Runs rules of the phone plugin on short snippets through the real linter, by way of refused(),
 * which hands back the lines reported. Each test mixes lines to refuse with near misses and
 * expects exactly the former, in the order given.
 */
import { refused } from './refused';

test('what only browsers can do is refused', () => {
  const bad = [
    'rows.toSorted();',
    'Object.groupBy(rows, nameOf);',
    'Promise.withResolvers();',
    'new Map().values().map(nameOf);',
    'text.matchAll(/a/g).toArray();',
    "new Intl.PluralRules('ko');",
    "new Date('2026.05.05');",
    'Date.parse(`${year}/${month}/01`);',
  ];
  // Near misses: a helper named groupBy, an array from Object.values(), a date with hyphens and
  // one made of numbers.
  const good = [
    'rows.toReversed();',
    'groupBy(rows, nameOf);',
    'Object.values(rows).map(nameOf);',
    "new Intl.NumberFormat('ko');",
    "new Date('2026-05-05');",
    'new Date(2026, 4, 5);',
  ];
  expect(refused('phone/missing-in-engine', ...bad, ...good)).toEqual(bad);
});

test("a phone's own clock is not compared with servers", () => {
  expect(refused('phone/own-clock', 'dayjs();', "dayjs('2026-05-05');", 'serverTime();')).toEqual([
    'dayjs();',
  ]);
});

test('what a phone is to read out takes more than a role', () => {
  const bad = ['<Text role="alert" />;', '<View role="status" />;'];
  expect(
    refused('phone/silent-role', ...bad, '<Announced role="alert" />;', '<Text role="timer" />;'),
  ).toEqual(bad);
});
