/*
 * Checks how trends are labelled, sorted and recognised as videos, with dates built relative to
 * the moment of the run so the cases never age.
 */
import dayjs from 'dayjs';
import { getRecruitingType, getSortedTrends, isVideoFile } from './trend';

const day = (offset: number) => dayjs().add(offset, 'day').format('YYYY-MM-DD HH:mm:ss');
/**
 * Offsets are days from now. Show time defaults to thirty days back, so only a trend given 0
 * counts as today's.
 */
const trend = (contentType: string, start: number, end: number, show = -30) => ({
  contentType,
  startTime: day(start),
  endTime: day(end),
  showTime: day(show),
});

test.each([
  [trend('R', -1, 1), 'recruiting'],
  [trend('P', -1, 1), 'sampling'],
  [trend('N', -1, 1), 'none'],
  [trend('S', 1, 2), 'none'],
  [trend('M', -2, -1), 'finish'],
  [{ ...trend('R', -1, 1), endTime: null }, 'none'],
])('%j is "%s"', (given, state) => expect(getRecruitingType(given)).toBe(state));

test("today's trends lead, open ones follow, magazines come last", () => {
  const classes = [
    [trend('R', -9, -1, 0)],
    [trend('S', -1, 1, 0), trend('R', 2, 5), trend('N', -9, 1)],
    [trend('S', -9, -1, 0), trend('N', -11, 1)],
    [trend('M', -1, 1, 0)],
  ];
  const sorted = getSortedTrends(classes.flat());
  // Each sorted trend is mapped to the index of its class, so the order inside one class is left
  // open.
  expect(sorted.map((one) => classes.findIndex((list) => list.includes(one)))).toEqual([0, 1, 1, 1, 2, 2, 3]);
});

test('a video is known by the end of its name', () => {
  expect(['a.MP4', 'a.mp4?v=1', 'a.webp', ''].map(isVideoFile)).toEqual([true, false, false, false]);
});
