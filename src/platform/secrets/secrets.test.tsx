/*
 * Checks how a secret moves from the ordinary storage to the key store, which a map plays here.
 * Every test begins with the map empty and a value in the ordinary storage, so its first read has
 * to take the moving path.
 */
import { storage } from '../storage';
import { secrets } from './index';

const mockSafe = new Map<string, string>();
const mockSet = jest.fn();
// Jest lifts this call above the imports, and its factory may only use outer variables whose names
// begin with "mock". They are read inside functions, because they have no value yet when the
// factory runs.
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockSafe.get(key) ?? null,
  setItemAsync: (...entry: [string, string]) => mockSet(...entry),
  deleteItemAsync: async (key: string) => mockSafe.delete(key),
}));

const places = async () => [mockSafe.get('auth.user') ?? null, await storage.getItem('auth.user')];

beforeEach(async () => {
  mockSafe.clear();
  // Also undoes the rejection that a test may have set.
  mockSet.mockImplementation(async (key, value) => void mockSafe.set(key, value));
  await storage.setItem('auth.user', 'of an earlier version');
});

test('what an earlier version stored in the open moves to the safe place, and out of both on leaving', async () => {
  expect(await secrets.getItem('auth.user')).toBe('of an earlier version');
  expect(await places()).toEqual(['of an earlier version', null]);

  await storage.setItem('auth.user', 'left over');
  await secrets.removeItem('auth.user');
  expect(await places()).toEqual([null, null]);
  expect(await secrets.getItem('auth.user')).toBeNull();
});

test('nobody is signed out because the safe place takes nothing', async () => {
  mockSet.mockRejectedValue(new Error('The key store is broken'));
  expect(await secrets.getItem('auth.user')).toBe('of an earlier version');
  expect(await places()).toEqual([null, 'of an earlier version']);
});
