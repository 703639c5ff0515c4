import type { Region, Size } from '@/platform/photos';

const SHARE = 311 / 360;

/** The square in the middle of a box that starts at the picture's top left corner. */
export function squareIn({ width, height }: Size): Region {
  const side = SHARE * Math.min(width, height);
  return { x: (width - side) / 2, y: (height - side) / 2, width: side, height: side };
}

/** On Android the picture goes on below what the screen shows of it. `windowHeight` is in points of the design. */
export const shownPart = (width: number, windowHeight: number): Size => ({
  width,
  height: ((windowHeight - 180) * width) / 360,
});
