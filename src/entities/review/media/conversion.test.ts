/*
 * Checks on fake timers when the wait for a video's thumbnail ends and when the video is reported
 * as finished.
 */
import { webFileExists } from '@/api/files';
import { finishReviewVideo } from '@/api/graphql/reviews';
import { waitForUploading } from './conversion';

jest.mock('@/api/files', () => ({ webFileExists: jest.fn() }));
jest.mock('@/api/graphql/reviews', () => ({ finishReviewVideo: jest.fn() }));
jest.useFakeTimers();

// A check returns what earlier requests found, so even a present thumbnail takes 1000 ms. A
// missing one ends the wait at 5000 ms, and the timer reports 12,000 ms later.
test.each([
  [true, 1000, 1000],
  [false, 5000, 17_000],
])(
  'a thumbnail that is there (%s) ends the wait at %i ms and is reported at %i ms',
  async (exists, ends, reports) => {
    jest.mocked(webFileExists).mockResolvedValue(exists);
    const start = Date.now();
    const times: Record<string, number> = {};
    jest.mocked(finishReviewVideo).mockImplementation(async () => (times.reports = Date.now() - start) > 0);

    void waitForUploading(7, 'r7').then(() => (times.ends = Date.now() - start));
    await jest.runAllTimersAsync();
    expect(times).toEqual({ ends, reports });
  },
);
