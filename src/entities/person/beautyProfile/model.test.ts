/*
 * Checks the pure functions of the beauty profile model: the state of the form, the choice between
 * a stored and a picked value, and the names of codes and colours.
 */
import {
  beautyProfileTypeFormType,
  currentUserProfileType,
  personalTagName,
  splitPersonalColorTitle,
} from './model';

test.each([
  ['F', '4121', '건성', 'completed'],
  ['', '4121', '건성', ''],
  ['F', '', '', 'emptyType'],
  ['F', '', '건성', 'emptyPersonalColor'],
  ['F', '4121', '', 'emptySkinType'],
])('gender "%s", colour "%s" and skin "%s" make the form "%s"', (gender, personalColor, skinType, status) => {
  // The picks hold no gender, so the profile's own gender alone decides between 'completed' and an
  // empty state.
  const profile = { agePeriod: 0, gender, personalColor, skinType };
  expect(beautyProfileTypeFormType(profile, { agePeriod: 0, gender: '' }, false)).toBe(status);
});

// The last two rows differ only in the type of the pick: the text '1995' replaces 1990, the number
// 1995 doesn't.
test.each<(string | number)[]>([
  ['', 'F', 'F'],
  ['F', '', 'F'],
  [1990, '1995', '1995'],
  [1990, 1995, 1990],
])('of a stored %p and a picked %p, %p counts', (stored, picked, counting) => {
  expect(currentUserProfileType(stored, picked)).toBe(counting);
});

test('codes have names, except those for "unknown"', () => {
  const rows = [{ cdId: '1', cdNm: '봄', cdNote: '봄 웜톤' }];
  expect(['1', '2', '998'].map((code) => personalTagName(rows, code, true))).toEqual([
    '봄 웜톤',
    '',
    undefined,
  ]);
  expect(['봄 웜톤 [라이트]', '여름', ''].map(splitPersonalColorTitle)).toEqual([
    ['봄 웜톤', '라이트'],
    ['여름', ''],
    ['', ''],
  ]);
});
