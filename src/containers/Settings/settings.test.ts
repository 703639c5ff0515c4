/*
 * Pins down the edge cases of the settings rules, the announcement helpers and the link converter.
 * Most cases sit right at a limit, so a change from `<=` to `<` in a rule shows up here.
 */
import dayjs from 'dayjs';
import { checkDuplication, formatHTML, isAnnouncementNumber, legacyAddress } from './announcements/model';
import { convertToAFLinkFormat } from './developer/convertToAFLinkFormat';
import { addressAction, canEnterInviteCode, isActiveButton, isValidSnsId, limited } from './rules';

// Growing from 9 to exactly 10 is taken, growing to 11 is refused, and 12 may shrink to 11 though
// that is still too long.
test.each([
  ['123456789', '1234567890', true],
  ['123456789', '12345678901', false],
  ['123456789012', '12345678901', true],
])('a field of ten that holds %s takes %s: %s', (present, next, isTaken) => {
  const change = jest.fn();
  limited(10, present, change)(next);
  expect(change.mock.calls).toEqual(isTaken ? [[next]] : []);
});

test('social ids are empty, or 2 to 30 small letters, digits and signs', () => {
  // 'a' is too short, 31 letters are too long, and the capital and the Korean letters fall outside
  // the pattern.
  const ids = ['', 'a', 'a.b_c-9', 'Abc', '한글', 'a'.repeat(30), 'a'.repeat(31)];
  expect(ids.filter(isValidSnsId)).toEqual(['', 'a.b_c-9', 'a'.repeat(30)]);
});

test('an invite code can be entered until the third day after signing up', () => {
  // Dates are counted back from today, so the test does not depend on the day it runs.
  const daysAgo = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD');
  expect([0, 3, 4].map(daysAgo).map(canEnterInviteCode)).toEqual([true, true, false]);
});

// A postcode alone still means deletion, because only the two address lines are looked at first.
// With one part missing there is no action.
test.each([
  ['', '', '04001', 'delete'],
  ['꽃길 1', '2층', '04001', 'save'],
  ['꽃길 1', '', '04001', undefined],
  ['꽃길 1', '2층', '', undefined],
])('the address "%s", "%s", "%s" would %s', (newAddress, detailAddress, postNo, action) => {
  expect(addressAction({ newAddress, detailAddress, postNo })).toBe(action);
});

// 'F' needs a note, and a single space is enough, as the rule only compares with an empty string.
test.each([
  [undefined, '', false],
  ['B', '', true],
  ['F', '', false],
  ['F', ' ', true],
] as const)('leaving for reason %s with "%s": %s', (reason, note, isActive) => {
  expect(isActiveButton(reason, note)).toBe(isActive);
});

describe('announcements', () => {
  test('only the oldest get line breaks, and none keeps a full height', () => {
    // The limit for line breaks lies between 147, where the newline is replaced, and 148, where it
    // stays.
    const C02 = 'a\nb height:100%; height:100%;';
    expect(formatHTML({ C02, C04: 147 })).toBe('a<br/>b height:100%;');
    expect(formatHTML({ C02, C04: 148 })).toBe('a\nb height:100%;');
  });

  test('a number that comes again keeps its first place', () => {
    // `C00` records the original place. The second 3, at place 2, is dropped, which leaves 0, 1
    // and 3.
    const rows = [3, 2, 3, 1].map((C04, place) => ({ C00: String(place), C01: '', C02: '', C03: '', C04 }));
    expect(checkDuplication(rows).map(({ C00 }) => C00)).toEqual(['0', '1', '3']);
  });

  test('nothing from outside can lead the token to another address', () => {
    // Both a number and a string of digits pass. In the address, the slash of 'a/b' is encoded, so
    // it stays within one path segment.
    expect([12, '120', '../x', '1?a', '-1', '', null].filter(isAnnouncementNumber)).toEqual([12, '120']);
    expect(legacyAddress('ko', 12, 'a/b')).toMatch(/\/web\/announcement\/ko\/12\/a%2Fb$/);
  });
});

test('a link value loses colons and typographic quotes, and keeps straight ones', () => {
  // Curly quotes become square brackets and the colon a hyphen.
  expect(convertToAFLinkFormat(`{‘page’:‘Home’}'"`)).toBe(`{[page]-[Home]}'"`);
});
