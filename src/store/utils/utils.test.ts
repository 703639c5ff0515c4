/*
 * Tables of inputs and expected texts cover phone numbers, counts, dates and server data; the
 * later tests cover navigation, waiting, alerts and permissions. The alert and permission modules
 * are mocked, so those tests look at what was passed on or set each answer themselves. The
 * expected texts are Korean, so they also depend on the language that `t` uses here.
 */
import { showAlert } from '@/platform/alert';
import { permissions, type PermissionStatus } from '@/platform/permissions';
import { selectionAlert } from './alerts';
import { getSectionScrollParam, goBack, onChangeWithLineLimit, pageIDToName } from './navigation';
import { bitwise, convertCamelcase, csvToArray, objectToParams, safeJsonParse } from './parse';
import { checkAndRequestPermission } from './platform';
import {
  autoHyphenPhone,
  calendarYMD,
  formatText,
  intersection,
  makeToastMsg,
  isSamePhone,
  readablePhone,
  typedPhone,
  unitNumber,
} from './text';
import { timeOut, waitFor } from './wait';

jest.mock('@/platform/alert');
// Both functions are bare mocks that give undefined until a test sets an answer.
jest.mock('@/platform/permissions', () => ({ permissions: { check: jest.fn(), request: jest.fn() } }));

// The first group has three digits whatever the number, so ten digits split as 021-234-5678;
// `readablePhone` below is the one that knows 02.
test.each([
  ['010', '010'],
  ['010123', '010-123'],
  ['0212345678', '021-234-5678'],
  ['010 1234 5678', '010-1234-5678'],
])('the phone number %s reads %s', (typed, shown) => expect(autoHyphenPhone(typed)).toBe(shown));

// The last two rows differ in how the text grew. Two pasted numbers are cut to the first 13
// characters, while one digit more than fits leaves the old value standing.
test.each([
  ['', ' 010-1234-5678', '010-1234-5678'],
  ['010-1111-2222', '+82 10-1234-5678', '010-1234-5678'],
  ['', '+82 (0)10-1234-5678', '010-1234-5678'],
  ['010-1111-2222', '8210-1234-5678', '010-1234-5678'],
  ['821', '82-10-1234-5678', '010-1234-5678'],
  ['', '010-1234-5678, 010-1111-2222', '010-1234-5678'],
  ['010-1234-5678', '0109-1234-5678', '010-1234-5678'],
])('a field with the number "%s" that gets "%s" holds %s', (old, text, shown) => {
  expect(typedPhone(text, old)).toBe(shown);
  expect(isSamePhone('+82 10 1234 5678', shown)).toBe(true);
});

test('a number that begins with 82 stays as it is typed and corrected, and so does a short one', () => {
  // Each key adds one character, so no step looks like a paste and the leading 82 is never taken
  // for the country code. The limit of 16 leaves room for the 14 characters of the result.
  const type = (keys: string) => Array.from(keys).reduce((old, key) => typedPhone(old + key, old, 16), '');
  expect(type('821012345678')).toBe('821-0123-45678');
  expect(typedPhone('8210-0123-4567', '821-0123-4567', 16)).toBe('821-0012-34567');
  // This is a paste, but after the 1 only five digits follow where the pattern wants eight, so 82
  // stays.
  expect(typedPhone('8210-1234', '')).toBe('821-012-34');
});

// The number from abroad has the digits 82212345678, which begin with neither 0 nor 1, so the text
// comes back untouched.
test.each([
  ['01012345678', '010-1234-5678'],
  ['0212345678', '02-1234-5678'],
  ['0311234567', '031-123-4567'],
  ['050712345678', '0507-1234-5678'],
  ['15881234', '1588-1234'],
  ['+82 2 1234 5678', '+82 2 1234 5678'],
])('a receiver with the number %s is called at %s', (text, shown) => expect(readablePhone(text)).toBe(shown));

// Rounding comes before the choice of unit: 99,999,999 divided by 100,000,000 rounds to 1.0 and so
// takes the largest unit, instead of showing as 10,000 of the next one.
test.each([
  [999, '999+'],
  [1000, '1천+'],
  [12_345, '1.2만+'],
  [99_999_999, '1억+'],
])('%i people are %s', (count, shown) => expect(unitNumber(count)).toBe(shown));

// Midnight stays 0 in the morning and noon stays 12 in the afternoon; from 13 on, 12 is taken off.
test.each([
  ['2026-05-03 00', '5월 3일 오전 0:00'],
  ['2026-05-03 09', '5월 3일 오전 9:00'],
  ['2026-05-03 12', '5월 3일 오후 12:00'],
  ['2026-12-10 21', '12월 10일 오후 9:00'],
])('%s opens at %s', (time, shown) => expect(calendarYMD(time)).toBe(`${shown}에 스탬프방 오픈 예정`));

test('texts of search results and of consents', () => {
  expect(formatText('{1}: {0}원 {2}', '12,000', '립')).toBe('립: 12,000원 {2}');
  // Places are grouped by character of the word: a at 0 and 4, then b at 2 and 5. The space and
  // the second a add nothing.
  expect(intersection('ab a', 'a b ab')).toEqual([0, 4, 2, 5]);
  // The toast carries today's date, so the clock is fixed; month 4 is May.
  jest.useFakeTimers({ now: new Date(2026, 4, 5) });
  expect(makeToastMsg('2N')).toMatch(/^2026년 5월 5일\n.*거부.*\n/);
  expect(makeToastMsg('2Y')).toMatch(/동의/);
  jest.useRealTimers();
});

test('what servers send is read whatever shape it has', () => {
  // Only keys are renamed, so the value 'A_B' keeps its form.
  expect(convertCamelcase({ COLOR_NM: 1, color_img: [{ RgbCd: 2 }], useYn: null, chasu: 'A_B' })).toEqual({
    colorNm: 1,
    colorImg: [{ rgbCd: 2 }],
    useYn: null,
    chasu: 'A_B',
  });
  // 'null' is valid JSON, yet its value gives way to the fallback like a text that can't be
  // parsed.
  expect(['', undefined, 'null', '{"a"', '[1]'].map((text) => safeJsonParse(text, []))).toEqual([
    [],
    [],
    [],
    [],
    [1],
  ]);
  expect([csvToArray(null), csvToArray('a, b')]).toEqual([[], ['a', 'b']]);
  // Page 0 stays in the query, since only null and undefined are left out.
  expect(objectToParams({ word: '립 & 틴트', page: 0, filter: undefined })).toBe(
    'word=%EB%A6%BD%20%26%20%ED%8B%B4%ED%8A%B8&page=0',
  );
  expect([bitwise(5, 1), bitwise('4', 1), bitwise(null, 1)]).toEqual([true, false, false]);
});

test('navigation and lists', () => {
  // The default place is item 1, because the section header takes 0.
  expect(getSectionScrollParam({})).toEqual({ sectionIndex: 0, itemIndex: 1, viewOffset: 0 });
  expect(getSectionScrollParam({ itemIndex: 2, needExtra: false, animated: true })).toEqual({
    sectionIndex: 0,
    itemIndex: 2,
    viewOffset: 0,
    animated: true,
  });
  // The ids are looked up in a Map, so a name that plain objects inherit finds nothing.
  expect([pageIDToName('100100'), pageIDToName('constructor')]).toEqual(['Home', false]);

  const stack = { pop: jest.fn(), goBack: jest.fn() };
  goBack(stack)();
  expect([stack.pop.mock.calls.length, stack.goBack.mock.calls.length]).toEqual([1, 0]);

  const typed: string[] = [];
  const onChange = onChangeWithLineLimit((text) => typed.push(text), 2);
  ['a\nb', 'a\nb\nc'].forEach(onChange);
  expect(typed).toEqual(['a\nb']);
});

test('waiting ends when there is nothing more to wait for', async () => {
  const answers = [false, false, true, true];
  expect(await waitFor(5, () => answers.shift(), 1)).toBe(true);
  // The third answer ended the waiting, so the fourth was never taken.
  expect(answers).toHaveLength(1);
  expect(await waitFor(2, () => false, 1)).toBe(false);
  await expect(timeOut(1)).rejects.toThrow();
});

test('only the second button of a selection acts', () => {
  const onPress = jest.fn();
  selectionAlert('정말 지울까요?', '', '취소', '삭제', onPress);
  expect(showAlert).toHaveBeenCalledWith('정말 지울까요?', '', [
    { text: '취소' },
    { text: '삭제', style: 'destructive', onPress },
  ]);
});

// The 'denied' row expects one call of `ask`, which happens only where `isAndroid()` is true;
// otherwise `permissions.request` would be called instead.
test.each<[PermissionStatus, boolean, number]>([
  ['granted', true, 0],
  ['limited', true, 0],
  ['blocked', false, 0],
  ['unavailable', false, 0],
  ['denied', true, 1],
])('a permission that is %s gives %s after %i requests', async (status, allowed, requests) => {
  jest.mocked(permissions.check).mockResolvedValue(status);
  const ask = jest.fn(async () => true);
  expect(await checkAndRequestPermission('CAMERA', ask)).toBe(allowed);
  expect(ask).toHaveBeenCalledTimes(requests);
});
