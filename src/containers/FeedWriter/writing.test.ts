/*
 * Checks the arithmetic and the text rules behind writing a post: crops, output sizes, text
 * length, vote messages and photo orientation. The tables hold inputs beside the expected results.
 */
import { largestCrop, moveCrop, outputSize, toStyleTransform } from './imageViewer/crop';
import { calculateExifOrientation, getRotationAngle } from './imageViewer/orientation';
import { takeText, validationVoteFeed, withoutBlanks } from './rules';

// An empty module takes its place, so the helpers load without the platform's photo code.
jest.mock('@/platform/photos', () => ({}));

const photo = { width: 4000, height: 3000 };

// At ratio 1 the crop is 3000 wide and starts at (4000 - 3000) / 2 = 500. Shown 200 high, the
// photo shrinks by 15, so it shifts left by 500 / 15 = 33.33.
test.each([
  [1, { x: 500, width: 3000 }, -33.33],
  [3 / 4, { x: 875, width: 2250 }, -58.33],
  [4 / 3, { x: 0, width: 4000 }, 0],
])('a photo of 4000 by 3000 is cut in its middle at the ratio %d', (ratio, part, x) => {
  const crop = largestCrop(photo, ratio);
  expect(crop).toEqual({ ...part, y: 0, height: 3000 });
  expect(toStyleTransform(photo, crop, { width: 200 * ratio, height: 200 })).toEqual({
    x: expect.closeTo(x),
    y: expect.closeTo(0),
    scale: expect.closeTo(1),
  });
});

// The middle crop starts at 500. Its left edge can go no further than 4000 - 3000 = 1000. Zoom 2
// halves the sides around the centre 2000, 1500, which gives 1250 and 750.
test.each([
  ['stops at the edge', { x: 9000, y: -50 }, 1, { x: 1000, y: 0, width: 3000, height: 3000 }],
  ['zooms into its middle', { x: 0, y: 0 }, 2, { x: 1250, y: 750, width: 1500, height: 1500 }],
  ['never grows beyond the photo', { x: 0, y: 0 }, 0.1, { x: 500, y: 0, width: 3000, height: 3000 }],
])('a crop %s', (_, by, zoom, crop) => {
  expect(moveCrop(photo, largestCrop(photo, 1), by, zoom)).toEqual(crop);
});

// Larger crops shrink with their ratio kept: 3000 by 2250 is divided by 3.75. The 600 by 450 crop
// isn't enlarged.
test.each([
  [600, 450, 600, 450],
  [3000, 2250, 800, 600],
  [1125, 1500, 600, 800],
])('a crop of %i by %i becomes %i by %i', (width, height, wide, high) => {
  expect(outputSize({ width, height })).toEqual({
    width: expect.closeTo(wide),
    height: expect.closeTo(high),
  });
});

// A jump from 980 past 1000 leaves the old text, yet a text of 1200 can still become 1201.
test.each([
  [980, 1030, 980],
  [999, 1000, 1000],
  [1200, 1201, 1201],
])('a text of %i that is changed to %i has %i', (before, typed, after) => {
  expect(takeText('가'.repeat(before), '가'.repeat(typed))).toHaveLength(after);
});

// Nine letters are too few. A line break counts as the tenth character, a space doesn't. The photo
// matters only after the text passes.
test.each([
  ['가나다 라마바 사아자 ', 'a', 'feed/text/alert'],
  ['가나다 라마바 사아자\n', '', 'feed/vote/valid2/alert'],
  ['가나다 라마바 사아자\n', 'a', 'feed/vote/valid3/alert'],
])('a vote with the text %j and the photo %j is told %s', (text, path, alert) => {
  expect(validationVoteFeed.image(withoutBlanks(text), [{ path }])).toBe(alert);
});

// For orientation 8 the new x is 4000 - 200 - 1200 = 2600 and the old x becomes y. Orientation 5
// leaves the crop as it is.
test.each([
  [8, 90, { x: 2600, y: 100, width: 1200, height: 900 }],
  [3, 180, { x: 2000, y: 2600, width: 900, height: 1200 }],
  [6, 270, { x: 200, y: 2000, width: 1200, height: 900 }],
  [5, 0, { x: 100, y: 200, width: 900, height: 1200 }],
])(
  'a photo of the orientation %i is stored turned by %i degrees, and its crop with it',
  (orientation, angle, stored) => {
    expect(getRotationAngle(orientation)).toBe(angle);
    expect(calculateExifOrientation(100, 200, 900, 1200, 3000, 4000, orientation)).toEqual(stored);
  },
);
