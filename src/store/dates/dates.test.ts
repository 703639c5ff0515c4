import {
  diffDays,
  expired,
  getDateOfLastTargetDay,
  isAfterServerHour,
  isBeforeFullDate,
  isBetween,
  isInvalidDate,
  isSameDay,
  modifyServerTimeString,
  playDuration,
  remainDays,
  serverDateString,
  serverTimeSec,
  setServerTime,
} from '.';

// A Tuesday, five minutes before midnight.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 5, 23, 55) }));
afterEach(() => {
  setServerTime('2026-05-05 23:55:00');
  jest.useRealTimers();
});

test('the server decides what day it is', () => {
  expect(serverDateString()).toBe('20260505');
  setServerTime('2026-05-06 00:00:30');
  expect(serverDateString()).toBe('20260506');
  expect(serverTimeSec()).toBe(new Date(2026, 4, 6, 0, 0, 30).getTime() / 1000);
  expect(modifyServerTimeString('2026-05-06 00:00:30')).toBe('2026-05-05 23:55:00');
  expect(isAfterServerHour('2026-05-05 00:00:00', 24)).toBe(true);

  for (const missing of ['', undefined, null, 'soon']) setServerTime(missing);
  expect(serverDateString()).toBe('20260506');
});

test.each([
  [undefined, true],
  ['20260504', true],
  ['20260505', false],
])('%s has expired: %s', (date, result) => expect(expired(date)).toBe(result));

test('days are counted as people count them', () => {
  expect([2, 1, 3].map((weekday) => getDateOfLastTargetDay(weekday))).toEqual([
    '2026-05-05',
    '2026-05-04',
    '2026-04-29',
  ]);
  expect(remainDays('260507', 'YYMMDD')).toBe(2);
  expect(diffDays('2026-05-07')).toBe(1);
  expect([isBeforeFullDate(3, '2026-05-08'), isBeforeFullDate(2, '2026-05-08')]).toEqual([false, true]);
});

test('only real dates are compared', () => {
  const today = new Date();
  expect([isSameDay(today, new Date(2026, 4, 5)), isSameDay(today, '2026-05-05')]).toEqual([true, false]);
  expect(isBetween({ now: today, begin: today, end: today })).toBe(true);
  expect(isBetween({ now: today, begin: today, end: '2027-01-01' })).toBe(false);
  expect(['', '0000-00-00 00:00:00', '2026-05-05'].map(isInvalidDate)).toEqual([true, true, false]);
});

test.each([
  [59.9, '0:59'],
  [60, '1:00'],
  [3600, '01:00:00'],
  [13 * 3600 + 61, '13:01:01'],
  [Number.NaN, '0:00'],
])('a video of %f seconds shows %s', (seconds, text) => expect(playDuration(seconds)).toBe(text));
