/*
 * Checks how the shared query client ages its answers, empties itself and keeps a copy on the
 * device. Tests of the device copy save with persistQueryClientSave, empty the memory, then
 * restore, so that whatever turns up afterwards came from storage. The tests share one
 * queryClient, and the sign-out test changes a module flag for good, so their order matters.
 */
import { QueryObserver } from '@tanstack/react-query';
import { persistQueryClientRestore, persistQueryClientSave } from '@tanstack/react-query-persist-client';
import { storage } from '@/platform/storage';
import { logout } from '@/shared/signIn/loginContext';
import { clearQueryCache, hoursToMilliSeconds, persistOptions, queryClient } from './queryCache';

/**
 * Save and restore get the same options as the app: persister, buster and the filter on what is
 * kept.
 */
const persisting = { queryClient, ...persistOptions };

// Empties the memory only; a copy saved to storage outlives the test.
afterEach(() => queryClient.clear());

test('a day is 86,400,000 milliseconds', () => {
  expect(hoursToMilliSeconds(24)).toBe(86_400_000);
});

test('an answer is fresh for five minutes, unless it is of a fast clock that was set right', async () => {
  const read = { queryKey: ['widget'], queryFn: jest.fn(async () => 'cards') };
  await queryClient.fetchQuery(read);
  await queryClient.fetchQuery(read);
  expect(read.queryFn).toHaveBeenCalledTimes(1);
  // With a plain five-minute limit this entry would count as fresh for 24 hours and five minutes.
  // freshFor sees a time ahead of now and returns -Infinity, so the next fetch runs queryFn.
  queryClient.setQueryData(read.queryKey, 'of tomorrow', { updatedAt: Date.now() + hoursToMilliSeconds(24) });
  expect(await queryClient.fetchQuery(read)).toBe('cards');
});

test('a screen that shows when somebody else signs in reads anew', async () => {
  let person = 'first';
  const read = { queryKey: ['orders'], queryFn: async () => person };
  const screen = new QueryObserver(queryClient, read);
  // Subscribing makes the query active, so clearQueryCache resets and refetches it instead of
  // removing it as inactive.
  const leave = screen.subscribe(() => {});
  await queryClient.fetchQuery(read);
  person = 'next';
  await clearQueryCache();
  // clearQueryCache doesn't await the new read that its reset starts; this fetch waits for the
  // answer before the screen's result is checked.
  expect(await queryClient.fetchQuery(read)).toBe('next');
  expect(screen.getCurrentResult().data).toBe('next');
  leave();
});

test('what another version of the app kept is not taken up', async () => {
  queryClient.setQueryData(['orders'], ['old shape']);
  // On restore the stored buster is compared with appVersion; as they differ, the copy is dropped
  // and nothing is hydrated.
  await persistQueryClientSave({ ...persisting, buster: '0.9.0' });
  queryClient.clear();
  await persistQueryClientRestore(persisting);
  expect(queryClient.getQueryData(['orders'])).toBeUndefined();
});

test('what was read while the clock was fast is not taken up once it is right', async () => {
  queryClient.setQueryData(['orders'], ['of tomorrow'], { updatedAt: Date.now() + hoursToMilliSeconds(24) });
  queryClient.setQueryData(['coupons'], ['of today']);
  await persistQueryClientSave(persisting);
  queryClient.clear();
  await persistQueryClientRestore(persisting);
  // The empty filter matches every query, so this also shows that one bad entry doesn't cost the
  // good ones.
  expect(queryClient.getQueriesData({})).toEqual([[['coupons'], ['of today']]]);
});

// Has to stay last: the sign-out sets isKept to false and nothing sets it back, so later saves
// would write nothing.
test('after a sign-out nothing is left of what the last person saw, here or on the device', async () => {
  queryClient.setQueryData(['orders'], ['mine']);
  await persistQueryClientSave(persisting);
  // Proves that saving works before the sign-out; without it the final check could pass for no
  // reason.
  expect(JSON.stringify(await storage.getAllKeys())).toContain('QUERY');

  await logout();
  expect(queryClient.getQueryData(['orders'])).toBeUndefined();
  await persistQueryClientRestore(persisting);
  expect(queryClient.getQueryData(['orders'])).toBeUndefined();

  // Her screens still read until the app has started anew.
  queryClient.setQueryData(['orders'], ['mine']);
  // Clearing alone wouldn't stop this save. The persister's setItem skips the write because isKept
  // is false.
  await persistQueryClientSave(persisting);
  expect(JSON.stringify(await storage.getAllKeys())).not.toContain('QUERY');
});
