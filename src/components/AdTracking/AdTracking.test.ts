/*
 * Tests the tracker's batching through its public calls, with the request mocked and the clock
 * faked, and then the geometry of isInWindow. The tracker keeps its counters and its timer in
 * module variables that outlive a test, so each test has to leave them empty for the next.
 */
import { multiLogAdCtr } from '@/api/rest/reports';
import { isInWindow } from './isInWindow';
import { AdTracking, viewHomeBannerAd } from './tracker';

jest.mock('@/api/rest/reports', () => ({ multiLogAdCtr: jest.fn().mockResolvedValue({}) }));
jest.mock('@/shared/toasts', () => ({}));

const sent = jest.mocked(multiLogAdCtr);
/**
 * Without a context the report lands in the counter for 'default'.
 */
const seen = (adId: number | string, context?: string) =>
  AdTracking.startTracking([{ adId, location: 'ranking', context }]);
const pressed = (adId: number) => AdTracking.startTracking([{ adId, location: 'ranking' }], true);
const counter = { location: 'ranking', context: 'default' };

beforeEach(() => jest.useFakeTimers());
// Running the timers first sends what still waits; clearing the mock before that would leave the
// late call to the next test.
afterEach(() => {
  jest.runAllTimers();
  sent.mockClear();
});

// 4000 + 1999 is one millisecond short of 6000, and later reports don't restart the timer. Ids are
// compared strictly, so 1 and '1' keep separate counters, as does another context; an undefined
// home banner id counts nothing.
test('a burst of reports goes out once, six seconds after the first', () => {
  seen(1);
  jest.advanceTimersByTime(4000);
  seen(1, 'default');
  pressed(2);
  seen('1');
  seen(1, 'hotsBrand');
  viewHomeBannerAd(undefined);
  jest.advanceTimersByTime(1999);
  expect(sent).not.toHaveBeenCalled();

  jest.advanceTimersByTime(1);
  expect(sent.mock.calls).toEqual([
    [
      [
        { ...counter, adId: 1, view: 2, click: 0 },
        { ...counter, adId: 2, view: 0, click: 1 },
        { ...counter, adId: '1', view: 1, click: 0 },
        { ...counter, adId: 1, context: 'hotsBrand', view: 1, click: 0 },
      ],
    ],
  ]);
});

// Eighty views still wait and the 81st sends. That also cancels the timer, so the view of 2 starts
// its own and there are two calls, not three.
test('a full batch goes out at once, and nothing of it a second time', () => {
  for (let view = 0; view < 80; view += 1) seen(1);
  expect(sent).not.toHaveBeenCalled();
  seen(1);
  expect(sent).toHaveBeenCalledWith([{ ...counter, adId: 1, view: 81, click: 0 }]);

  seen(2);
  jest.runAllTimers();
  expect(sent).toHaveBeenCalledTimes(2);
  expect(sent).toHaveBeenLastCalledWith([{ ...counter, adId: 2, view: 1, click: 0 }]);
});

const at = (x: number | undefined, y: number) => ({ x, y, width: 100, height: 60 });
test.each([
  [at(10, 100), [true, true]],
  [at(0, 100), [true, false]],
  [at(undefined, 100), [true, false]],
  [at(260, 100), [true, false]],
  [at(10, 50), [false, true]],
  [at(10, 660), [true, true]],
  [at(10, 661), [false, true]],
  [{ x: 0, y: 0, width: 0, height: 0 }, [false, false]],
])('%o in a window with a header and a tab bar: %o', (box, visible) => {
  // The free height runs from 50 to 780 - 60 = 720: a box of 60 at 660 ends on 720 and passes, at
  // 661 it doesn't. The top and both sides are strict, so y = 50, x = 0 and 260 + 100 = 360 fail.
  const covered = { top: 50, bottom: 60, sides: 0 };
  expect(isInWindow(box, { width: 360, height: 780 }, covered)).toEqual(visible);
});

// The column runs from 400 to 1200 - 400 = 800: a box of 100 at 690 ends at 790 and is seen, at
// 750 it ends at 850 and is not.
test('what lies beside the column of a wide window is not seen', () => {
  const covered = { top: 0, bottom: 0, sides: 400 };
  const isSeen = (x: number) => isInWindow(at(x, 100), { width: 1200, height: 780 }, covered)[1];
  expect([300, 401, 690, 750].map(isSeen)).toEqual([false, true, true, false]);
});
