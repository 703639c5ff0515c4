import { centred, editPhoto } from '@/platform/photos';
import { PHOTO_SIDE } from './model';

/** The centred square of a photo, as the analysis takes it, and light enough for its time limit; nothing if it can't be cut. */
export const cropImage = (uri: string) =>
  editPhoto(uri, {
    crop: centred(),
    size: { width: PHOTO_SIDE, height: PHOTO_SIDE },
    quality: 0.9,
  }).then(
    (square) => square.uri,
    () => undefined,
  );
