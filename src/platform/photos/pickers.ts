/*
 * Opens the phone's screens for choosing and taking pictures, and turns what comes back into files
 * for the app. Photos pass through `finish`, which makes a resized JPEG and drops the picker's own
 * copy; a video is handed over as it is. A cancelled screen gives an empty list or `undefined`.
 */
import { File } from 'expo-file-system';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
} from 'expo-image-picker';
import { requireCamera } from './camera';
import type { PhotoOptions, PhotoPickers, PickedFile } from './contract';
import { dropCopy } from './copies';
import { resizePhoto } from './edit';
import { narrowTo } from './sizes';

const cropOptions = ({ crop }: PhotoOptions): ImagePickerOptions =>
  crop
    ? { allowsEditing: true, aspect: [crop.width, crop.height], shape: crop.circle ? 'oval' : 'rectangle' }
    : {};

/** The picture as the app wants it: cropped to its frame, and no wider than asked for. */
async function finish(asset: ImagePickerAsset, { crop, maxWidth = Infinity, onChosen }: PhotoOptions) {
  onChosen?.();
  // The tighter limit wins: a crop 400 wide with a `maxWidth` of 300 gives 300. With neither,
  // Infinity leaves the size as it is.
  const width = Math.min(crop?.width ?? Infinity, maxWidth);
  // The picker's copy goes even when resizing fails, but not before the resizing has ended, since
  // it is the source.
  const { uri } = await resizePhoto(asset.uri, narrowTo(width)).finally(() => dropCopy(asset.uri));
  return { uri, fileSize: new File(uri).size };
}

export const photoPickers: PhotoPickers = {
  async pickPhotos({ limit, ...options }) {
    const { assets } = await launchImageLibraryAsync({
      ...cropOptions(options),
      mediaTypes: 'images',
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
      orderedSelection: true,
      quality: 1,
    });
    const files: PickedFile[] = [];
    // Ten photos at once would not fit into the memory of many phones.
    for (const asset of assets ?? []) files.push(await finish(asset, options));
    return files;
  },

  async pickVideo() {
    const [video] = (await launchImageLibraryAsync({ mediaTypes: 'videos' })).assets ?? [];
    return video && { uri: video.uri, fileSize: video.fileSize ?? null };
  },

  async takePhoto(options) {
    // Comes first, so that a refusal rejects before any camera screen opens.
    await requireCamera();
    const [photo] = (await launchCameraAsync({ ...cropOptions(options), quality: 1 })).assets ?? [];
    return photo && finish(photo, options);
  },
};
