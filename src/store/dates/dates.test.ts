/*
 * Checks the date helpers under a faked device clock, with the server's time set against it and
 * the process moved between time zones. The clock's delay is module state that outlives a test, so
 * it is set anew before each one, and the zone is put back afterwards.
 */
import dayjs from 'dayjs';
import { runInThisContext } from 'node:vm';
import {
  diffDays,
  expired,
  getDateOfLastTargetDay,
  isAfterServerHour,
  isBeforeFullDate,
  isBetween,
  isInvalidDate,
  isSameDay,
  isToday,
  millisecondsBetween,
  millisecondsUntil,
  modifyServerTimeString,
  playDuration,
  remainDays,
  serverDateString,
  serverTime,
  serverTimeSec,
  setEventEndTime,
  setServerTime,
  trueNow,
} from '.';

/** What a test sets in its own `process.env` never reaches the clock. */
const travelTo = (zone: string) => runInThisContext(`process.env.TZ = '${zone}'`);

// A Tuesday, five minutes before midnight.
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 4, 5, 23, 55) });
  setServerTime('2026-05-05 23:55:00');
});
afterEach(() => {
  jest.useRealTimers();
  travelTo('Asia/Seoul');
});

test('the server decides what day it is', () => {
  expect(serverDateString()).toBe('20260505');
  // The device still says 23:55:00, so the delay becomes 330 seconds, and the server's day is
  // already the next one.
  setServerTime('2026-05-06 00:00:30');
  expect(serverDateString()).toBe('20260506');
  expect(serverTimeSec()).toBe(new Date(2026, 4, 6, 0, 0, 30).getTime() / 1000);
  expect(modifyServerTimeString('2026-05-06 00:00:30')).toBe('2026-05-05 23:55:00');
  // Midnight plus 24 hours passed 30 seconds ago by the server's time.
  expect(isAfterServerHour('2026-05-05 00:00:00', 24)).toBe(true);

  // None of these gives a moment, so the delay learned before stays in force.
  for (const missing of ['', undefined, null, 'soon']) setServerTime(missing);
  expect(serverDateString()).toBe('20260506');
});

// Where the clocks go forward, Los Angeles has no 02:30 on 8 March, and London none at 01:30 on 29 March.
test.each([
  ['America/Los_Angeles', '2026-03-08 02:30:00'],
  ['America/Los_Angeles', '2026-11-01 01:30:00'],
  ['Europe/London', '2026-03-29 01:30:00'],
  ['Pacific/Kiritimati', '2026-05-06 04:30:00'],
  ['Asia/Seoul', '2026-05-06 04:30:00'],
])('in %s it is %s in Korea', (zone, text) => {
  const moment = Date.parse(`${text.replace(' ', 'T')}+09:00`);
  travelTo(zone);
  // Had the zone not changed, the rows would pass without testing anything new.
  expect(Intl.DateTimeFormat().resolvedOptions().timeZone).toBe(zone);
  // A right clock needs no word of a server.
  for (const slow of [0, 40 * 60_000]) {
    // In the second round the device is 40 minutes slow, and only the server's time can make up
    // for it.
    jest.setSystemTime(moment - slow);
    if (slow) setServerTime(text);
    expect([trueNow(), serverTimeSec()]).toEqual([moment, moment / 1000]);
    expect(serverDateString()).toBe(text.slice(0, 10).replaceAll('-', ''));
    expect(serverTime().diff(text)).toBe(0);
    // The result is in the device's own time, so it is behind the true moment by exactly the
    // delay.
    expect(dayjs(modifyServerTimeString(text)).valueOf()).toBe(moment - slow);
    // Five hours before any of these times it was still the previous day in Korea, whatever the
    // phone's zone says.
    expect([0, 5].map((hours) => isToday(new Date(Date.now() - hours * 3_600_000)))).toEqual([true, false]);
  }
});

test('an end is as far away where the clocks change before it', () => {
  const [start, end] = ['2026-03-08 01:00:00', '2026-03-10 01:00:00'];
  jest.setSystemTime(Date.parse('2026-03-08T01:00:00+09:00'));
  setServerTime(start);
  travelTo('America/Los_Angeles');
  // Read as Los Angeles times, these two would be only 47 hours apart, since an hour is skipped
  // there on 8 March.
  const hours = [millisecondsUntil(end), millisecondsBetween(start, end)].map((left) => left / 3_600_000);
  expect([...hours, setEventEndTime(start, 48)]).toEqual([48, 48, end]);
  expect([setEventEndTime(''), millisecondsUntil('')]).toEqual(['', NaN]);
});

test.each([
  [undefined, true],
  ['20260504', true],
  ['20260505', false],
])('%s has expired: %s', (date, result) => expect(expired(date)).toBe(result));

test('days are counted as people count them', () => {
  // From Tuesday (2) back to Wednesday (3) is (2 - 3 + 7) % 7 = 6 days, which gives 29 April.
  expect([2, 1, 3].map((weekday) => getDateOfLastTargetDay(weekday))).toEqual([
    '2026-05-05',
    '2026-05-04',
    '2026-04-29',
  ]);
  // This counts from the start of today, hence 2. `diffDays` counts from 23:55, and the 24 hours
  // and 5 minutes left make one whole day.
  expect(remainDays('260507', 'YYMMDD')).toBe(2);
  expect(diffDays('2026-05-07')).toBe(1);
  // Three days before 8 May is 5 May at midnight, already past at 23:55; two days before is still
  // to come.
  expect([isBeforeFullDate(3, '2026-05-08'), isBeforeFullDate(2, '2026-05-08')]).toEqual([false, true]);
});

test('only real dates are compared', () => {
  const today = new Date();
  // A text is refused even when it names the same day.
  expect([isSameDay(today, new Date(2026, 4, 5)), isSameDay(today, '2026-05-05')]).toEqual([true, false]);
  expect(isBetween({ now: today, begin: today, end: today })).toBe(true);
  expect(isBetween({ now: today, begin: today, end: '2027-01-01' })).toBe(false);
  expect(['', '0000-00-00 00:00:00', '2026-05-05'].map(isInvalidDate)).toEqual([true, true, false]);
});

// Parts of a second are dropped, hours appear from 3600 seconds on, and NaN counts as zero.
test.each([
  [59.9, '0:59'],
  [60, '1:00'],
  [3600, '01:00:00'],
  [13 * 3600 + 61, '13:01:01'],
  [Number.NaN, '0:00'],
])('a video of %f seconds shows %s', (seconds, text) => expect(playDuration(seconds)).toBe(text));
