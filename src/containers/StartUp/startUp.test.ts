/*
 * Checks the range of the counter, and how the start's advertisement is chosen, kept and given up.
 * The advertisement tests replace the server call but go through the storage module: they fill the
 * record or leave it empty, run `loadIntroAd`, and look at its result, the requests or the record
 * afterwards.
 */
import type { Initiative } from '@/api/endpoints/events';
import { getInitiativeInformation } from '@/api/rest/events';
import { retriveData, storeData } from '@/store/storage';
import { countingRange } from './countingRange';
import { INTRO_AD_KEY, loadIntroAd, type IntroAdCache } from './introAd';

// Faked timers also hold `Date.now()` still, so the hour margins below stay exact. `setImmediate`
// must stay real, or the wait in the second advertisement test would never end.
jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
jest.mock('@/api/rest/events', () => ({ getInitiativeInformation: jest.fn() }));

// In the first row the text '500' is no integer, so the start falls back to 1,000,000; '100'
// converts to 100, and the two are put in order. In the second, -5 becomes 5 and an end of 0
// counts as missing.
test.each([
  [{ startCount: '500', endCount: '100' }, 100, 1_000_000],
  [{ startCount: -5, endCount: 0 }, 5, 2_923_161],
  [{ startCount: 30, endCount: '20' }, 20, 30],
  [{ startCount: 1.5, endCount: 'many' }, 1_000_000, 2_923_161],
  [{}, 1_000_000, 2_923_161],
])('%j counts from %i to %i', (file, start, end) => {
  expect(countingRange(file)).toEqual({ start, end });
});

const HOUR = 3_600_000;
const ad = (idx: number, more: Partial<Initiative> = {}): Initiative => ({
  idx,
  seq: idx,
  type: INTRO_AD_KEY,
  startDate: Date.now() - HOUR,
  endDate: Date.now() + HOUR,
  status: 'ACTIVE',
  path: `${idx}.png`,
  ...more,
});

const page = (target: Initiative[], lastSeq: number, continuation = false) => ({
  data: { target, lastSeq, continuation },
});
const server = jest.mocked(getInitiativeInformation);
const kept = async () => (await retriveData<IntroAdCache>(INTRO_AD_KEY))?.target.map(({ idx }) => idx);
const keep = (...target: Initiative[]) =>
  storeData(INTRO_AD_KEY, { target, lastSeq: 9, continuation: false });

beforeEach(async () => {
  server.mockReset();
  // An answer without `data` makes `fetchAdIntro` return the record unchanged, so a background
  // request alters nothing unless a test queues a page.
  server.mockResolvedValue({});
  await storeData(INTRO_AD_KEY, null);
});

test('the first start reads every page and shows the first ongoing advertisement', async () => {
  const coming = ad(1, { startDate: Date.now() + HOUR });
  // The first page continues and moves the position from 0 to 5, so a second is asked for after 5.
  // Number 1 hasn't begun, which leaves 2 ahead of 5; it is kept all the same, because merging
  // looks at the end and the status, not the beginning.
  server.mockResolvedValueOnce(page([ad(5), coming], 5, true)).mockResolvedValueOnce(page([ad(2)], 7));
  expect(await loadIntroAd()).toMatchObject({ idx: 2 });
  expect(server.mock.calls.map(([, seq]) => seq)).toEqual([0, 5]);
  expect(await kept()).toEqual([5, 1, 2]);
});

test('a known advertisement shows at once; what has changed counts from the next start on', async () => {
  await keep(ad(1), ad(2), ad(3, { endDate: Date.now() - 1 }));
  // The fresh 1 replaces the kept one and is then dropped as 'ENDED', 3 is already over, and so 2
  // and 4 remain.
  server.mockResolvedValueOnce(page([ad(1, { status: 'ENDED' }), ad(4)], 12));
  expect(await loadIntroAd()).toMatchObject({ idx: 1 });
  // `loadIntroAd` doesn't wait for its background request; this turn of the event loop lets that
  // finish before the record is read.
  await new Promise(setImmediate);
  expect(await kept()).toEqual([2, 4]);
  expect(await loadIntroAd()).toMatchObject({ idx: 2 });
});

test('one without a picture is passed over', async () => {
  await keep(ad(1, { path: '' }));
  expect(await loadIntroAd()).toBeUndefined();
  await keep(ad(1, { path: '' }), ad(2));
  expect(await loadIntroAd()).toMatchObject({ idx: 2 });
});

test('a slow list is given up after three seconds, and a late one is not kept', async () => {
  server.mockImplementationOnce(
    () => new Promise((resolve) => setTimeout(() => resolve(page([ad(1)], 1)), 3500)),
  );
  // The expectation is attached before the clock moves, so the rejection at 3000 ms finds a
  // handler. The page comes at 3500 ms, when the race is already lost.
  const result = expect(loadIntroAd()).rejects.toThrow('3000');
  await jest.advanceTimersByTimeAsync(4000);
  await result;
  expect(await kept()).toBeUndefined();
});
