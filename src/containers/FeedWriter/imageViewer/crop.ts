import { logError } from '@/api/logging/errors';
import {
  calculateBouncedArea,
  getCenterFromRect,
  getFitScale,
  getMaxCropRect,
  scaleAtFixedPoint,
  type Point,
  type Rect,
} from '@/components/Crop';
import { editPhoto, type Size } from '@/platform/photos';
import { FEED_CROP_SIZE } from '@/store/constants/app';

export const supportAspectRatios: readonly Size[] = [
  { width: 1, height: 1 },
  { width: 3, height: 4 },
  { width: 4, height: 3 },
];

const MAX_ZOOM = 5;

/** A photo of the library. Sizes and crops are in pixels of the upright picture, as the cropper reads it too. */
export type LibraryPhoto = Size & { uri: string };
export type CroppingPhoto = LibraryPhoto & { cropData: Rect };
export type CroppedImage = Size & { uri: string; originalUri: string };

const boundsOf = ({ width, height }: Size): Rect => ({ x: 0, y: 0, width, height });

export const largestCrop = (photo: Size, ratio: number) => getMaxCropRect(boundsOf(photo), ratio);

/** Moves the crop by pixels and zooms into its middle; it stays inside the photo and keeps its shape. */
export function moveCrop(photo: Size, crop: Rect, by: Point, zoom = 1): Rect {
  const widest = largestCrop(photo, crop.width / crop.height).width;
  const width = Math.min(widest, Math.max(widest / MAX_ZOOM, crop.width / zoom));
  const zoomed = scaleAtFixedPoint(crop, width / crop.width, getCenterFromRect(crop));
  return calculateBouncedArea({ ...zoomed, x: zoomed.x + by.x, y: zoomed.y + by.y }, boundsOf(photo));
}

/** The photo at the smallest size that covers the frame. */
export function baseBox(photo: Size, frame: Size): Size {
  const fit = getFitScale(boundsOf(frame), boundsOf(photo));
  return { width: photo.width / fit, height: photo.height / fit };
}

/** How the base box, laid at the frame's corner, is moved and scaled so that the crop fills the frame. */
export function toStyleTransform(photo: Size, crop: Rect, frame: Size) {
  const drawn = scaleAtFixedPoint(
    { ...boundsOf(photo), x: -crop.x, y: -crop.y },
    frame.height / crop.height,
    { x: 0, y: 0 },
  );
  const base = baseBox(photo, frame);
  const centre = getCenterFromRect(drawn);
  return { x: centre.x - base.width / 2, y: centre.y - base.height / 2, scale: drawn.width / base.width };
}

/** No side is longer than a post's photo may be, and nothing is enlarged. */
export function outputSize({ width, height }: Size): Size {
  const scale = Math.min(1, FEED_CROP_SIZE / Math.max(width, height));
  return { width: width * scale, height: height * scale };
}

/** Null when the photo can't be cut. */
export async function toCroppedImage({
  uri: originalUri,
  cropData,
}: CroppingPhoto): Promise<CroppedImage | null> {
  const size = outputSize(cropData);
  try {
    const { uri } = await editPhoto(originalUri, { crop: cropData, size, quality: 0.9 });
    return { originalUri, uri, ...size };
  } catch (error) {
    logError('ImageCrop_failed', error);
    return null;
  }
}
