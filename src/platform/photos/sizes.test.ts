/*
 * Checks the arithmetic of cutting regions out of pictures.
 */
import { centred, keepInside } from './sizes';

test.each([
  [720, 960, { x: 0, y: 120, width: 720, height: 720 }],
  [1200, 800, { x: 200, y: 0, width: 800, height: 800 }],
])('the square in the middle of %i by %i', (width, height, square) => {
  expect(centred()({ width, height })).toEqual(square);
});

test('a region that juts out keeps its size where it can', () => {
  // x can be at most 1000 - 933 = 67; the height shrinks to 1200, which leaves only 0 for y.
  const region = keepInside({ x: 73.4, y: 463.5, width: 933, height: 1300 }, { width: 1000, height: 1200 });
  expect(region).toEqual({ x: 67, y: 0, width: 933, height: 1200 });
});
