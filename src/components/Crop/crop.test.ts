/*
 * Checks the rectangle arithmetic behind cropping, first function by function and then in one
 * chain from crop to frame.
 */
import { calculateBouncedArea, getCenterFromRect, getFitScale, getMaxCropRect, scaleAtFixedPoint } from '.';

const rect = (x: number, y: number, width: number, height: number) => ({ x, y, width, height });

// Ratio 0.75 keeps the full height: the width is 500 * 0.75 = 375 and x is 500 - 375 / 2 = 312.5.
test.each([
  [1, rect(250, 0, 500, 500)],
  [0.75, rect(312.5, 0, 375, 500)],
  [4, rect(0, 125, 1000, 250)],
])('the largest area of ratio %f in a wide photo', (ratio, area) =>
  expect(getMaxCropRect(rect(0, 0, 1000, 500), ratio)).toEqual(area),
);

test.each([
  ['inside', rect(10, 10, 50, 50), rect(10, 10, 50, 50)],
  ['over two edges', rect(-20, 80, 50, 50), rect(0, 50, 50, 50)],
  ['larger', rect(-20, 20, 300, 50), rect(0, 20, 100, 50)],
])('an area that lies %s', (_, area, bounced) =>
  expect(calculateBouncedArea(area, rect(0, 0, 100, 100))).toEqual(bounced),
);

test('a photo is shown through the frame of its crop', () => {
  const photo = rect(0, 0, 1000, 500);
  const frame = rect(0, 0, 200, 200);
  // The crop is 500 wide and the frame 200, hence the scale 0.4.
  const seen = scaleAtFixedPoint(rect(-250, 0, 1000, 500), 0.4, { x: 0, y: 0 });
  expect(seen).toEqual(rect(-100, 0, 400, 200));

  // The smaller of 1000 / 200 and 500 / 200 is 2.5, so the base measures 400 by 200.
  const scale = getFitScale(frame, photo);
  const base = rect(0, 0, photo.width / scale, photo.height / scale);
  expect(getCenterFromRect(seen).x - getCenterFromRect(base).x).toBe(-100);
  expect(seen.width / base.width).toBe(1);
});
