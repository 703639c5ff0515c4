/*
 * Checks what the store keeps across runs of the app and that it starts on damaged or failing
 * storage. Each start resets the module registry, fills the storage and requires the store anew,
 * because the store is built while its module loads. For that reason the imports here are of types
 * only. A restart carries the stored text over to the next start by hand.
 */
import type { RootStore } from '@/store/state';
import type { persistor as Persistor } from './store';

jest.mock('@/api/logging/analytics', () => ({}));
// An empty generator, since the saga middleware needs something to run; no saga then changes the
// state under test.
jest.mock('./rootSaga', () => ({ *rootSaga() {} }));

const pause = (ms = 0) => new Promise((resolve) => setTimeout(resolve, ms));

interface Device {
  /**
   * Raw text by storage key, just as it would lie on the device.
   */
  holds?: Record<string, string>;
  failing?: 'getItem' | 'setItem';
}

/** Starts the store as a new run of the app would, on what the device holds. */
async function start({ holds = {}, failing }: Device = {}) {
  // Has to come before both requires, so that the storage filled here is the one the new store
  // reads.
  jest.resetModules();
  const storage = require('@react-native-async-storage/async-storage');
  await storage.multiSet(Object.entries(holds));
  // Set after the storage is filled and before the store is required, as building the store
  // already begins to read.
  if (failing) storage[failing].mockRejectedValue(new Error('QuotaExceededError'));
  const { default: store, persistor } = require('./store') as {
    default: RootStore;
    persistor: typeof Persistor;
  };
  // Restoring is asynchronous. The loop gives up after 50 turns without failing, so a test that
  // depends on it checks bootstrapped itself.
  for (let turn = 0; turn < 50 && !persistor.getState().bootstrapped; turn += 1) await pause();
  // Writes are delayed, so flush has to finish before the text is read; otherwise the last actions
  // could be missing from it.
  const restart = async () => {
    await persistor.flush();
    return start({ holds: { 'persist:root': await storage.getItem('persist:root') } });
  };
  return { store, restart, persistor };
}

/**
 * The text is JSON twice over: each slice is a string of its own inside the outer object.
 */
const keptBy = (persistContent: unknown, done: unknown = {}) =>
  JSON.stringify({ persistContent: JSON.stringify(persistContent), done: JSON.stringify(done) });

beforeAll(() => {
  // The persistence layer sets an alarm of some seconds that would hold up the end of the tests.
  const { setTimeout: set } = globalThis;
  jest
    .spyOn(globalThis, 'setTimeout')
    .mockImplementation((run: () => void, ms?: number) => set(run, ms).unref());
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
});

test('red dots and what was done outlive the app, nothing else does', async () => {
  const { store, restart } = await start();
  store.dispatch({ type: 'SAVE_RED_DOT', data: { notification: true } });
  store.dispatch({ type: 'SYSTEM_DONE_CHALLENGE', data: [3] });
  // The cart lies outside the two persisted slices, so its count is 0 again after the restart.
  store.dispatch({ type: 'STORE_CART', data: { count: 2 } });

  const { persistContent, done, commerce } = (await restart()).store.getState();

  expect([persistContent.redDot, done.challenges, commerce.cart.count]).toEqual([
    { notification: true },
    [3],
    0,
  ]);
});

test('a stored slice is laid over the first one, member by member', async () => {
  // Wrong kinds, here null, 'closed' and the 7 for quests, give way to the first values, while
  // trendNew and missions are kept. Members that are absent, such as dailyGoods, are filled in.
  const old = { redDot: { trendNew: true }, notification: null, event: 'closed' };
  const { store } = await start({ holds: { 'persist:root': keptBy(old, { quests: 7, missions: [1] }) } });

  const { persistContent, done } = store.getState();

  expect(persistContent).toMatchObject({
    redDot: { trendNew: true },
    notification: {},
    event: {},
    dailyGoods: {},
  });
  expect(done).toMatchObject({ quests: [], missions: [1], achievements: [] });
});

test.each<[string, Device]>([
  ['broken JSON', { holds: { 'persist:root': '{"done":' } }],
  ['a broken slice', { holds: { 'persist:root': '{"done":"{]","persistContent":"{}"}' } }],
  ['another kind of value', { holds: { 'persist:root': '7' } }],
  ['slices of another kind', { holds: { 'persist:root': keptBy(null, ['x']) } }],
  [
    'another version',
    { holds: { 'persist:root': '{"_persist":"{\\"version\\":99,\\"rehydrated\\":true}"}' } },
  ],
  ['a full storage', { failing: 'setItem' }],
  ['a storage that can not be read', { failing: 'getItem' }],
])('the app starts on %s', async (_, device) => {
  const { store, persistor } = await start(device);
  store.dispatch({ type: 'SYSTEM_DONE_MISSIONS', data: [1] });

  expect(persistor.getState().bootstrapped).toBe(true);
  expect(store.getState().done.missions).toEqual([1]);
  expect(store.getState().persistContent.redDot).toEqual({});
  // Has to settle even where setItem rejects, or the full storage case would fail here.
  await persistor.flush();
});
