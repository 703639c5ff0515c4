import { requireCamera } from '../camera';
import type { LibraryItem, PhotoOptions, PhotoPickers, PickedFile } from '../contract';
import { chooseItems } from './chooseItems';
import { cropPicture } from './cropPicture';
import { addressOf, toJpeg } from './jpeg';
import { shoot } from './shoot';

/** The picture as the app wants it, or nothing when the person leaves the cropper. */
async function finish(
  { uri, fileSize }: Pick<LibraryItem, 'uri' | 'fileSize'>,
  { crop, maxWidth = Infinity, onChosen }: PhotoOptions,
): Promise<PickedFile | undefined> {
  const picture = new Image();
  picture.src = uri;
  await picture.decode();
  const { naturalWidth, naturalHeight } = picture;
  const whole = { x: 0, y: 0, width: naturalWidth, height: naturalHeight };
  const part = crop ? await cropPicture(picture, crop) : whole;
  if (!part) return undefined;
  onChosen?.();

  const width = Math.round(Math.min(part.width, maxWidth, crop?.width ?? Infinity));
  const height = Math.round((width * part.height) / part.width);
  const blob = await toJpeg(width, height, (canvas) =>
    canvas.drawImage(picture, part.x, part.y, part.width, part.height, 0, 0, width, height),
  );
  // A sample that only claims to be heavy stays so, or nobody could see what happens to heavy photos.
  const { size } = await (await fetch(uri)).blob();
  return { uri: addressOf(blob), fileSize: fileSize !== null && fileSize > size ? fileSize : blob.size };
}

export const photoPickers: PhotoPickers = {
  async pickPhotos({ limit, ...options }) {
    const items = await chooseItems({ assetType: 'Photos', limit });
    const files: PickedFile[] = [];
    // One after the other, as on a phone: after a lost photo no other one may say that it was chosen.
    for (const item of items) {
      const file = await finish(item, options);
      if (file) files.push(file);
    }
    return files;
  },

  async pickVideo() {
    const [video] = await chooseItems({ assetType: 'Videos', limit: 1 });
    return video;
  },

  async takePhoto(options) {
    await requireCamera();
    const shot = await shoot();
    return shot && finish({ uri: addressOf(shot), fileSize: shot.size }, options);
  },
};
