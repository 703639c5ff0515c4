/*
 * Runs the periodic tick and the return to the front on a faked clock, with network, store and
 * session mocked, and counts the requests and actions that come out. `person` sets who is signed
 * in and whether the app is active, `pass` moves the clock and counts, and `started` lists the
 * dispatched action types. The tick count, the last check and the forced flag live in
 * `./background` and outlast a test, so within a test each step builds on the ones before it.
 */
import { checkVersion } from '@/api/gateway';
import { fetchRemoteConfig, isSuccessRemoteConfig } from '@/api/remoteConfig';
import { checkShopAuth, stopCommerceService } from '@/api/shop';
import { flushContentActions } from '@/shared/contentActions';
import { dispatchStore } from '@/store/rootStore';
import { getUserId, isAppActive } from '@/store/session';
import { activateApp, forceCheckDaily, initBackgroundHandler } from './background';

jest.mock('@/api/gateway', () => ({ checkVersion: jest.fn() }));
// `tick` calls `catch` on what `fetchRemoteConfig` returns, so this mock has to give a promise; a
// bare `jest.fn()` would make the tick throw.
jest.mock('@/api/remoteConfig', () => ({
  fetchRemoteConfig: jest.fn(async () => undefined),
  isSuccessRemoteConfig: jest.fn(),
}));
jest.mock('@/api/shop', () => ({ checkShopAuth: jest.fn(), stopCommerceService: jest.fn() }));
jest.mock('@/shared/contentActions', () => ({ flushContentActions: jest.fn() }));
jest.mock('@/shared/sagas/postLogin', () => ({ loadHomeAds: jest.fn(async () => undefined) }));
jest.mock('@/shared/signIn/renewal', () => ({ renewPerson: jest.fn() }));
jest.mock('@/shared/startUpData', () => ({ renewCommonCodes: jest.fn(async () => undefined) }));
jest.mock('@/store/rootStore', () => ({ dispatchStore: jest.fn() }));
jest.mock('@/store/session', () => ({ getUserId: jest.fn(), isAppActive: jest.fn() }));
jest.mock('@/video-player/movieTimer', () => ({ stopMovieTimer: jest.fn() }));

const MINUTE = 60_000;
const started = () => jest.mocked(dispatchStore).mock.calls.map(([{ type }]) => type as string);
const person = (userId: number, active = true) => {
  jest.mocked(getUserId).mockReturnValue(userId);
  jest.mocked(isAppActive).mockReturnValue(active);
};

/** Lets ticks go by and tells what they did. */
function pass(ticks: number) {
  // Clearing drops the recorded calls but keeps the return values, so what `person` has set still
  // holds while the ticks pass.
  jest.clearAllMocks();
  jest.advanceTimersByTime(ticks * 10 * MINUTE);
  return {
    userChecks: started().filter((type) => type === 'FETCH_USER_CHECKING').length,
    flushes: jest.mocked(flushContentActions).mock.calls.length,
    shopChecks: jest.mocked(checkShopAuth).mock.calls.length,
    configReads: jest.mocked(fetchRemoteConfig).mock.calls.length,
  };
}

const work = (userChecks: number, configReads: number) => ({
  userChecks,
  flushes: userChecks,
  shopChecks: userChecks,
  configReads,
});

// The clock is faked before the handler starts, or its interval would run on real time and `pass`
// could not move it.
jest.useFakeTimers();
initBackgroundHandler();
// A second start must add no second interval. With two of them, the first `pass(2)` would count
// four configuration reads.
initBackgroundHandler();

test('ten ticks look after the person, the eleventh after the configuration', () => {
  person(0);
  jest.mocked(isSuccessRemoteConfig).mockReturnValue(false);
  expect(pass(2)).toEqual(work(0, 2));
  jest.mocked(isSuccessRemoteConfig).mockReturnValue(true);
  expect(pass(2)).toEqual(work(0, 0));

  person(7);
  // Ticks without a person left the count at 0. Ten ticks bring it to 10, which is not above the
  // threshold; the eleventh makes 11, reads the configuration and sets it back to 0. Inactive
  // ticks return before counting, so the five further down change nothing.
  expect(pass(10)).toEqual(work(10, 0));
  expect(pass(1)).toEqual(work(0, 1));
  person(7, false);
  expect(pass(5)).toEqual(work(0, 0));
  person(7);
  expect(pass(10)).toEqual(work(10, 0));
  expect(pass(1)).toEqual(work(0, 1));
});

const DAILY = ['FETCH_ALL_MISSIONS', 'FETCH_ACTION_ACHIEVEMENTS'];
const NEW_DAY = [...DAILY, 'STORE_STATUS'];

test('missions are loaded anew after an hour and when asked for, after midnight all that is of a day', async () => {
  person(7);
  jest.mocked(checkVersion).mockResolvedValue({ data: {} });
  const comeBack = async (time: string) => {
    jest.setSystemTime(new Date(time));
    jest.clearAllMocks();
    await activateApp();
    // `activateApp` doesn't wait for `beginDay`, so the pending promises get a turn here before
    // STORE_STATUS can be seen.
    await jest.advanceTimersByTimeAsync(0);
    return started();
  };
  expect(await comeBack('2031-03-01T10:00:00')).toEqual(NEW_DAY);
  // 3599 seconds after the last check is not yet more than 3600; 11:00:01 makes it 3601.
  expect(await comeBack('2031-03-01T10:59:59')).toEqual([]);
  expect(await comeBack('2031-03-01T11:00:01')).toEqual(DAILY);
  expect(await comeBack('2031-03-01T23:59:00')).toEqual(DAILY);
  expect(await comeBack('2031-03-02T00:01:00')).toEqual(NEW_DAY);
  forceCheckDaily();
  expect(await comeBack('2031-03-02T00:02:00')).toEqual(DAILY);
  expect(await comeBack('2031-03-02T00:03:00')).toEqual([]);
});

// The numbers are the user id, the expected stops of the shop and the expected shop checks.
// Without an answer or a person `activateApp` returns early, so even `withCommerce: false` stops
// nothing then.
test.each([
  ['the shop is off', { data: {}, service: { withCommerce: false } }, 7, 1, 1],
  ['all is on', { data: {}, service: { withCommerce: true } }, 7, 0, 1],
  ['nobody is signed in', { data: {}, service: { withCommerce: false } }, 0, 0, 0],
  ['no answer', null, 7, 0, 0],
])('back in front, %s', async (_, reply, userId, stops, shopChecks) => {
  jest.clearAllMocks();
  person(userId);
  jest.mocked(checkVersion).mockResolvedValue(reply);
  await activateApp();
  expect(stopCommerceService).toHaveBeenCalledTimes(stops);
  expect(checkShopAuth).toHaveBeenCalledTimes(shopChecks);
});
