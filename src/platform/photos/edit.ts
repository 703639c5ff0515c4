import { FlipType, ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { keepInside, type Region, type Size } from './sizes';

/** Done in this order, in pixels of the picture as it is seen: whatever way it is stored, it is read upright. */
export interface PhotoEdit {
  /** The part that stays, or how it follows from the picture's size. What juts out is moved inside. */
  crop?: Region | ((own: Size) => Region);
  /** The size to stretch to, or how it follows from the size after the crop. */
  size?: Size | ((own: Size) => Size);
  /** Swaps left and right. */
  mirror?: boolean;
  /** Of a JPEG, from 0 to 1. */
  quality?: number;
  /** Makes a PNG and hands it over as `base64` too. */
  asPng?: boolean;
}

export interface Photo extends Size {
  uri: string;
  base64?: string;
}

/** A changed copy of a picture, as JPEG. Takes files, library photos and data addresses. */
export async function editPhoto(
  uri: string,
  { crop, size, mirror, quality = 1, asPng }: PhotoEdit = {},
): Promise<Photo> {
  const work = ImageManipulator.manipulate(uri);
  const held: { release: () => void }[] = [work];
  try {
    const original = await work.renderAsync();
    held.push(original);
    let own: Size = { width: original.width, height: original.height };
    if (crop) {
      const { x, y, ...part } = keepInside(typeof crop === 'function' ? crop(own) : crop, own);
      work.crop({ originX: x, originY: y, ...part });
      own = part;
    }
    if (size) {
      const { width, height } = typeof size === 'function' ? size(own) : size;
      work.resize({ width: Math.round(width), height: Math.round(height) });
    }
    if (mirror) work.flip(FlipType.Horizontal);
    const edited = await work.renderAsync();
    held.push(edited);
    return await edited.saveAsync(
      asPng ? { format: SaveFormat.PNG, base64: true } : { format: SaveFormat.JPEG, compress: quality },
    );
  } finally {
    // A phone's photo takes some 50 MB here, too much to wait until memory is tidied up.
    for (const each of held) each.release();
  }
}

/** A JPEG copy of a picture, at the size that is worked out from its own. */
export const resizePhoto = (uri: string, size: (own: Size) => Size) => editPhoto(uri, { size });
