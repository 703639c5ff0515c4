import { Image } from 'react-native';
import { fitInto, resizePhoto } from '@/platform/photos';
import { modifyCroppedPath } from './paths';

export type ImageSize = { width: number; height: number };

/** A copy that just fits into a square of this size. */
export const createImageThumbnail = async (path: string, size: number) =>
  (await resizePhoto(modifyCroppedPath(path), fitInto(size))).uri;

export const createImageThumbnails = (paths: string[], size: number) =>
  Promise.all(paths.map((path) => createImageThumbnail(path, size)));

/** No picture is shown wider than 2:1 or taller than 1:3. */
export const clampImageSizes = (sizes: ImageSize[]): ImageSize[] =>
  sizes.map(({ width, height }) => ({
    width: Math.min(width, height * 2),
    height: Math.min(height, width * 3),
  }));

/** Rejects when the image can't be read. */
export const getImageSize = (uri: string) =>
  new Promise<ImageSize>((resolve, reject) => {
    Image.getSize(uri, (width, height) => resolve({ width, height }), reject);
  });

/** How urgently an image of a list is loaded: the first ones are in sight. */
export function getImagePriorityWithIndex(index: number, threshold = 3, high = false) {
  if (index >= threshold) return 'low';
  return high ? 'high' : 'normal';
}
