import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

export type Size = { width: number; height: number };

/** A JPEG copy of a picture, at the size that is worked out from its own. */
export async function resizePhoto(uri: string, getSize: (own: Size) => Size) {
  const original = await ImageManipulator.manipulate(uri).renderAsync();
  const resized = await ImageManipulator.manipulate(original).resize(getSize(original)).renderAsync();
  return resized.saveAsync({ format: SaveFormat.JPEG, compress: 1 });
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
