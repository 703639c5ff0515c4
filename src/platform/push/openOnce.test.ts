/*
 * Plays through restarts of the app to check that `openOnce` lets each id through a single time.
 */
import type * as Module from './openOnce';

/**
 * Outlives the module resets, as the device's storage outlives a restart.
 */
const mockKept = new Map<string, string>();
jest.mock('../storage', () => ({
  storage: {
    getItem: async (key: string) => mockKept.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockKept.set(key, value),
  },
}));

test('a notification opens once, whoever names it again and after any restart', async () => {
  const open = jest.fn();
  for (const id of ['launch', 'later', 'launch']) {
    // Empties the set in memory, so the second `launch` can only be stopped by storage.
    jest.resetModules();
    const { openOnce } = require('./openOnce') as typeof Module;
    await Promise.all([openOnce(id, () => open(id)), openOnce(id, () => open(id))]);
  }
  expect(open.mock.calls).toEqual([['launch'], ['later']]);
});
