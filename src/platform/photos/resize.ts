import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

export type Size = { width: number; height: number };

/** A JPEG copy of a picture, at the size that is worked out from its own. */
export async function resizePhoto(uri: string, getSize: (own: Size) => Size) {
  const work = ImageManipulator.manipulate(uri);
  const original = await work.renderAsync();
  const resized = await work.resize(getSize(original)).renderAsync();
  const file = await resized.saveAsync({ format: SaveFormat.JPEG, compress: 1 });
  // A phone's photo takes some 50 MB here, too much to wait until memory is tidied up.
  for (const held of [work, original, resized]) held.release();
  return file;
}

/** The size of a picture that is at most so wide. */
export const narrowTo =
  (maxWidth: number) =>
  ({ width, height }: Size): Size => {
    const scale = Math.min(1, maxWidth / width);
    return { width: Math.round(width * scale), height: Math.round(height * scale) };
  };

/** The size of a picture that just fits into a square, also when it has to grow for that. */
export const fitInto =
  (side: number) =>
  ({ width, height }: Size): Size => {
    const scale = side / Math.max(width, height);
    return { width: Math.round(width * scale), height: Math.round(height * scale) };
  };
