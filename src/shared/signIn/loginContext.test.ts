/*
 * Signs people in and out against the real session and reads the result back through its getters,
 * with spies on analytics, the log file and push. Nothing resets the session between tests, so
 * each one signs in with the values it needs. `userChanged` is registered once for the whole file
 * and counts how often a change of person is told.
 */
import dayjs from 'dayjs';
import { amplitudeLogger } from '@/api/logging/analytics';
import { logFile } from '@/api/logging/logFile';
import { push } from '@/platform/push';
import { loggingDate, setServerTime } from '@/store/dates';
import {
  clearUserId,
  getEventEndTime,
  getRegisteredDate,
  getUserId,
  isNewUserIn24Hour,
  isNewUserInDay,
  isNewUserInOffsetHour,
  onUserChange,
  session,
  userUploadUUID,
} from '@/store/session';
import { getAccountTypeKorean, getUserAccessToken } from '@/store/session/authData';
import { logout, setUserLoginContext } from './loginContext';

const format = 'YYYY-MM-DD HH:mm:ss';
const registered = (hoursAgo: number) => dayjs().subtract(hoursAgo, 'hour').format(format);
/**
 * setUserLoginContext returns before the device is handed over and gives no promise for it, so the
 * test has to let that work run out.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 5));

const userChanged = jest.fn();
onUserChange(userChanged);

test('a sign-in fills the session and names the person to analytics', () => {
  const attach = jest.spyOn(amplitudeLogger, 'setUserProfileAttachObject');

  setUserLoginContext(7, 'token', { regDate: '2026-03-04 05:06:07', authYn: 'Y', nickname: '보라' });

  expect(session()).toMatchObject({ userId: 7, regDate: '20260304', regFullDate: '2026-03-04', postDays: 0 });
  expect(getRegisteredDate()).toBe('2026-03-04');
  // 48 hours after 05:06:07 on 4 March is the same time on 6 March.
  expect(getEventEndTime(48)).toBe('2026-03-06 05:06:07');
  expect(getUserAccessToken()).toBe('token');
  expect(attach).toHaveBeenCalledWith({
    joinedData: '20260304',
    contact_link: 'Y',
    signup_year: '2026',
    signup_month: '03',
    signup_day: '04',
  });
});

test('without a registration time a person counts as registered today', () => {
  // An empty string must count as missing, just as null does.
  setUserLoginContext(7, 'token', { regDate: '' });

  expect(getRegisteredDate()).toBe(loggingDate());
  expect(isNewUserInDay()).toBe(true);
});

test('how long somebody is new follows the clock of the server', () => {
  setUserLoginContext(7, 'token', { regDate: registered(23) });
  // 23 hours is within 24 but beyond 22.
  expect([isNewUserIn24Hour(), isNewUserInOffsetHour(22)]).toEqual([true, false]);

  // With the server two hours ahead the same registration is 25 hours old: past 24, still within
  // 48.
  setServerTime(dayjs().add(2, 'hour').toISOString());
  expect([isNewUserIn24Hour(), isNewUserInOffsetHour(48)]).toEqual([false, true]);

  clearUserId();
  expect([getUserId(), isNewUserInOffsetHour(48)]).toEqual([0, false]);
});

test('what the last person saw is forgotten when they leave or somebody else comes', async () => {
  const signIn = async (userId: number) => {
    userChanged.mockClear();
    setUserLoginContext(userId, 'token', {});
    await settled();
    return userChanged.mock.calls.length;
  };

  const onlyWhenLeaving = [jest.spyOn(logFile, 'empty'), jest.spyOn(push, 'forgetToken')];
  // The second sign-in of person 1 tells nobody, as the device is already theirs.
  expect([await signIn(1), await signIn(1), await signIn(2)]).toEqual([1, 0, 1]);
  // The listener in lastPerson returns early for an id other than 0, so a change from 1 to 2 keeps
  // the log and the push token.
  for (const step of onlyWhenLeaving) expect(step).not.toHaveBeenCalled();

  userChanged.mockClear();
  // One listener that fails must neither make logout reject nor keep the other listeners from
  // their work.
  userChanged.mockRejectedValueOnce(new Error('full'));
  await logout();
  expect(userChanged).toHaveBeenCalledTimes(1);
  for (const step of onlyWhenLeaving) expect(step).toHaveBeenCalledTimes(1);
  expect(getUserId()).toBe(0);
});

test('uploads get names of their own; an unknown way to sign in keeps its name', () => {
  expect(userUploadUUID('r12')).toMatch(/^r12/);
  expect(userUploadUUID('r12')).not.toBe(userUploadUUID('r12'));
  expect([getAccountTypeKorean('kakao'), getAccountTypeKorean('email')]).toEqual(['카카오톡', 'email']);
});
