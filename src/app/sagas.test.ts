/*
 * Runs the app's own store and sagas against mocked servers: each test sets the answers,
 * dispatches an action and reads the state that comes of it. The store is imported once, so red
 * dots, the cart count and the timestamp of the last check carry over from one step to the next.
 * Some expectations rest on that, such as a failed check that must leave the earlier timestamp in
 * place.
 */
import { filterAd } from '@/api/gateway';
import { graphqlApi } from '@/api/graphql';
import { commerceCriticalError, logError } from '@/api/logging/errors';
import { getCartCount, shopAuth } from '@/api/shop';
import { makeErrorHandler } from '@/api/shop/result';
import { setUserLoginContext } from '@/shared/signIn/loginContext';
import { serverTimeSec } from '@/store/dates';
import { isLoadUserAll } from '@/store/session';
import type { StoreAction } from '@/store/state';
import store from './store';

// The reducer passes through unwrapped, so nothing is restored into the store or saved from it
// here.
jest.mock('redux-persist', () => ({
  persistReducer: (_: unknown, reducer: unknown) => reducer,
  persistStore: () => undefined,
}));
// Starts empty and is filled by the tests. Jest lifts these mocks above the imports, so the
// store's code gets the same object that the tests change.
jest.mock('@/api/graphql', () => ({ graphqlApi: {} }));
jest.mock('@/api/gateway', () => ({ filterAd: jest.fn() }));
jest.mock('@/api/shop', () => ({ getCartCount: jest.fn(), shopAuth: jest.fn() }));
jest.mock('@/api/rest/missions', () => ({}));
jest.mock('@/api/files', () => ({}));
jest.mock('@/api/logging/errors', () => ({ logError: jest.fn(), commerceCriticalError: jest.fn() }));
jest.mock('@/api/logging/analytics', () => ({
  amplitudeLogger: { setUser: jest.fn(), setUserProfileAttachObject: jest.fn() },
}));
// Waits made with yieldFor end at once, so that a run fits into the few milliseconds of finished.
jest.mock('@/store/utils/wait', () => ({ yieldFor: async () => undefined }));

/**
 * A dispatch returns before the sagas have their answers. The timer lets the pending promise
 * callbacks run first.
 */
const finished = () => new Promise((resolve) => setTimeout(resolve, 5));

async function run(action: StoreAction) {
  store.dispatch(action);
  await finished();
  return store.getState();
}

/** The answers that the servers give from now on. */
const answers = (given: Partial<Record<keyof typeof graphqlApi, unknown>>) =>
  Object.assign(
    graphqlApi,
    Object.fromEntries(Object.entries(given).map(([name, answer]) => [name, async () => answer])),
  );

// Forgets the recorded calls only. Answers set with mockResolvedValue and methods put on
// graphqlApi stay for the next test.
beforeEach(() => jest.clearAllMocks());

test('a failed user check looks back just as far the next time', async () => {
  const ask = jest.fn();
  Object.assign(graphqlApi, { userChecking: ask });

  ask.mockResolvedValueOnce({
    serverTime: '2026-01-01 10:00:00',
    notification: [0, ''],
    redDot: ['trendNew'],
  });
  const { persistContent } = await run({ type: 'FETCH_USER_CHECKING' });
  const { timestamp } = persistContent.notification;
  expect(persistContent.redDot).toEqual({ trendNew: true });
  expect(serverTimeSec() - Number(timestamp)).toBeLessThan(2);
  expect(timestamp).toBeLessThanOrEqual(serverTimeSec());

  ask.mockResolvedValueOnce({ error: 'timeout' });
  await run({ type: 'FETCH_USER_CHECKING' });
  ask.mockRejectedValueOnce(new Error('offline'));
  await run({ type: 'FETCH_USER_CHECKING' });
  ask.mockResolvedValueOnce({ serverTime: '2026-01-01 10:05:00', notification: [2, ''], redDot: [] });
  const later = await run({ type: 'FETCH_USER_CHECKING' });

  // The first check asks from 0. The fourth still sends the timestamp of the first answer, as
  // neither the error answer nor the rejected call moved it.
  expect(ask.mock.calls).toEqual([[0], [timestamp], [timestamp], [timestamp]]);
  // Dots add up: the empty redDot list takes trendNew away no more than the failures did.
  expect(later.persistContent.redDot).toEqual({ trendNew: true, notification: true });

  // Once the user has changed, the next check has to start from 0 again.
  for (const userId of [1, 2]) {
    setUserLoginContext(userId, 'token', {});
    await finished();
  }
  await run({ type: 'FETCH_USER_CHECKING' });
  expect(ask).toHaveBeenLastCalledWith(0);
});

test('after a sign-in what can not be read costs nothing else', async () => {
  // 'oops' is no JSON and gives the SyntaxError expected below, while fullRedDot can be parsed and
  // must still reach the state.
  answers({
    allCategories: 'oops',
    postLoginQuery: { fullRedDot: '{"a":["1","x"]}' },
    userChecking: undefined,
  });
  jest.mocked(shopAuth).mockResolvedValue('refused');
  jest.mocked(getCartCount).mockResolvedValue(makeErrorHandler<{ count: number }>({ count: 2 }));

  const broken = await run({ type: 'FETCH_POST_LOGIN' });

  expect(logError).toHaveBeenCalledWith('post-login', expect.any(SyntaxError));
  expect(commerceCriticalError).toHaveBeenCalledWith('auth', 'refused');
  expect([broken.user.allLoaded, isLoadUserAll(), broken.serverData.redDot]).toEqual([
    true,
    true,
    { a: ['1', 'x'] },
  ]);

  // Replaces allCategories alone; postLoginQuery goes on giving the same red dots.
  answers({ allCategories: '{}' });
  jest.mocked(filterAd).mockResolvedValue(null);
  const sound = await run({ type: 'FETCH_POST_LOGIN' });

  expect([sound.serverData.redDot, sound.ad.home]).toEqual([{ a: ['1', 'x'] }, []]);
  expect(sound.commerce.cart.count).toBe(2);
});

test('the cart keeps its count while the shop can not be reached', async () => {
  const counts: number[] = [];
  // The error status and the null leave the 3 in place, but an answer without a count sets 0.
  for (const answer of [{ count: 3 }, { status: 500 }, null, {}]) {
    jest.mocked(getCartCount).mockResolvedValueOnce(makeErrorHandler<{ count: number }>(answer));
    counts.push((await run({ type: 'FETCH_CART' })).commerce.cart.count);
  }

  expect(counts).toEqual([3, 3, 3, 0]);
});
