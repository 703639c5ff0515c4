/*
 * Drives `pressHeart` against a faked `updateCosmeticLike` to check which requests a run of
 * presses leads to and when a like counts as taken. Each test queues the server's answers,
 * presses, and lets the 700 ms rest pass before it looks at the calls.
 */
import { updateCosmeticLike } from '@/api/rest';
import { followHeart, pressHeart, type LikedCosmetic } from './hearts';

jest.mock('@/api/rest', () => ({
  isDone: (answer: { result?: boolean }) => answer.result === true,
  updateCosmeticLike: jest.fn(),
}));

const ask = jest.mocked(updateCosmeticLike);
const sent = () => ask.mock.calls.map(([, isLiked]) => isLiked);
const answers = (...results: boolean[]) => {
  for (const result of results) ask.mockResolvedValueOnce({ result });
};

let item: LikedCosmetic;
let liked: number;
const press = () => pressHeart(item, () => (liked += 1));
/**
 * The async form lets promises settle between timers, so queued answers get handled along the way.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  jest.useFakeTimers();
  // A reset also drops queued answers that a test left unused, as a single press leaves the second
  // of two.
  ask.mockReset();
  item = { isLike: false } as LikedCosmetic;
  liked = 0;
});

// The like goes out before the presses come to rest. Two presses end on off, so a second request
// follows; three end on the state already sent, so nothing more goes out.
test.each([
  [1, [true]],
  [2, [true, false]],
  [3, [true]],
  [4, [true, false]],
])('%i quick presses send %o', async (presses, requests) => {
  answers(true, true);
  for (let count = 0; count < presses; count += 1) {
    press();
    await pass(100);
  }
  await pass(700);
  expect(sent()).toEqual(requests);
  expect(liked).toBe(1);
});

test('a refused like turns the heart off again, and the next press asks anew', async () => {
  answers(false, true);
  expect(press()).toBe(true);
  await pass(700);
  expect(liked).toBe(0);
  expect(press()).toBe(true);
  await pass(700);
  expect([sent(), liked]).toEqual([[true, true], 1]);
});

test('a like given on the detail page can be taken back here', async () => {
  answers(true);
  // The row still says `isLike: false`, but the followed state outranks it, so the press turns the
  // heart off.
  followHeart(item, true);
  expect(press()).toBe(false);
  await pass(700);
  expect(sent()).toEqual([false]);
});
