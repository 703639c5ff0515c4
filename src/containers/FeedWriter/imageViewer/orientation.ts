import type { Rect } from '@/components/Crop';

// For whatever reads a photo's pixels as they are stored. `editPhoto` turns them upright by itself.

/** The EXIF orientations that turn a photo. All others, the flipped ones too, count as upright. */
export const AOS_IMAGE_ROTATE = { DEGREE_90: 8, DEGREE_180: 3, DEGREE_270: 6 };
const { DEGREE_90, DEGREE_180, DEGREE_270 } = AOS_IMAGE_ROTATE;

const angles = { [DEGREE_90]: 90, [DEGREE_180]: 180, [DEGREE_270]: 270 };

export const getRotationAngle = (orientation = 1) => angles[orientation] ?? 0;

export const needSwapSize = (orientation = 1) => orientation === DEGREE_90 || orientation === DEGREE_270;

/** Where a rectangle of the upright photo lies among the stored pixels. */
export function calculateExifOrientation(
  x: number,
  y: number,
  width: number,
  height: number,
  visibleWidth: number,
  visibleHeight: number,
  orientation = 1,
): Rect {
  const fromRight = visibleWidth - x - width;
  const fromBottom = visibleHeight - y - height;
  const size = needSwapSize(orientation) ? { width: height, height: width } : { width, height };
  if (orientation === DEGREE_90) return { x: fromBottom, y: x, ...size };
  if (orientation === DEGREE_180) return { x: fromRight, y: fromBottom, ...size };
  if (orientation === DEGREE_270) return { x: y, y: fromRight, ...size };
  return { x, y, ...size };
}
