/*
 * Runs the real module against a fake service that holds two sets of values: `getAll` reads
 * `active`, and only `activate` moves `published` there. What reaches the store is read from the
 * mocked dispatch. The tests share the fake and the module's success flag, so their order matters.
 */
import { isJudge } from '@/config/environment';
import { settings } from '@/config/settings';
import { dispatchStore } from '@/store/rootStore';
import {
  fetchRemoteConfig,
  getValueInt,
  getValueString,
  initRemoteConfig,
  isSuccessRemoteConfig,
} from './remoteConfig';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only when
 * their names begin with `mock`.
 */
const mockService = { published: {} as Record<string, string>, active: {} as Record<string, string> };
jest.mock('@/platform/remoteConfigSource', () => ({
  remoteConfigSource: {
    fetch: jest.fn(async () => {}),
    activate: jest.fn(async () => {
      mockService.active = mockService.published;
      return true;
    }),
    getAll: jest.fn(async () => mockService.active),
  },
}));
jest.mock('@/store/rootStore', () => ({
  dispatchStore: jest.fn(),
  getRootStoreState: () => ({ remoteConfig: { limit: '12', mode: 'optional' } }),
}));

const judge = JSON.stringify({ android: settings.ANDROID_VERSION, ios: '0.0.1' });
const copied = () => jest.mocked(dispatchStore).mock.lastCall?.[0];

test('a first start has the first values, a later one keeps what was active until the refresh', async () => {
  // Nothing is active yet, so the first copy fails for want of `judge`; the module then waits for
  // the activation and copies again.
  mockService.published = { judge, home_preview: 'first' };
  await initRemoteConfig();
  expect(copied()).toEqual({ type: 'SAVE_REMOTE_CONFIG', data: { judge, home_preview: 'first' } });
  expect(isSuccessRemoteConfig()).toBe(true);
  expect(isJudge()).toBe(true);

  // This time the first copy succeeds with the old values. The activation makes "second" active,
  // but only the refresh copies it.
  mockService.published = { judge, home_preview: 'second' };
  await initRemoteConfig();
  expect(copied()).toMatchObject({ data: { home_preview: 'first' } });
  await fetchRemoteConfig();
  expect(copied()).toMatchObject({ data: { home_preview: 'second' } });
});

test('a broken "judge" still copies all keys and leaves the next tick to ask again', async () => {
  // Parsing fails after the dispatch: the values are stored, yet the flag falls back to false.
  mockService.active = { judge: '{android', suggest: '{}' };
  await fetchRemoteConfig();
  expect(copied()).toEqual({ type: 'SAVE_REMOTE_CONFIG', data: { judge: '{android', suggest: '{}' } });
  expect(isSuccessRemoteConfig()).toBe(false);
});

test.each([
  ['limit', '12', 12],
  ['mode', 'optional', Number.NaN],
  ['unknown', '', Number.NaN],
])('%s reads as "%s" and as %d', (key, text, number) => {
  expect([getValueString(key), getValueInt(key)]).toEqual([text, number]);
});
