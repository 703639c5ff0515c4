/*
 * Checks that two calls of signOut share one run: the shop is told once and the restart fires
 * once, although the shop's answer here is a rejection.
 */
import { shopSignout } from '@/api/shop';
import { app } from '@/platform/restart';
import { signOut } from './signOut';

jest.mock('@/api/shop', () => ({ shopSignout: jest.fn(async () => Promise.reject(new Error('away'))) }));
jest.mock('@/platform/restart', () => ({ app: { restart: jest.fn() } }));

test('who presses again before the app has started anew signs out once', async () => {
  jest.useFakeTimers();
  await signOut();
  await signOut();
  jest.runAllTimers();

  expect(shopSignout).toHaveBeenCalledTimes(1);
  expect(app.restart).toHaveBeenCalledTimes(1);
});
