import { logError } from '@/api/logging/errors';
import { PromisePool } from '@/api/uploads/promisePool';
import { isVideoAsset, type LibraryAsset } from '@/components/PhotoAlbums/library';
import { editPhoto, fitInto, type Size } from '@/platform/photos';
import { MIN_REVIEW_IMAGE_SIZE, REVIEW_CROP_SIZE } from '@/store/constants/app';
import { isAndroid } from '@/store/utils/platform';

export interface ReviewUploadFile {
  /** The library's address of what was picked. */
  originUri: string;
  /** The file to show and to upload. */
  path: string;
  width: number;
  height: number;
  type: 'image' | 'video';
}

const shrink = (own: Size) => fitInto(Math.min(REVIEW_CROP_SIZE, Math.max(own.width, own.height)))(own);

/**
 * Always a copy: the camera writes place, time and phone into its files. A heavy photo, or one of unknown weight,
 * gets a smaller one.
 */
async function getConvertedImageCropUri(uri: string, fileSize: number | null) {
  const isLight = fileSize !== null && fileSize <= MIN_REVIEW_IMAGE_SIZE;
  return (await editPhoto(uri, isLight ? { quality: 0.9 } : { size: shrink })).uri;
}

/** As it lies in the library. */
export function toUploadFile(asset: LibraryAsset): ReviewUploadFile {
  const { uri, width, height } = asset;
  return { originUri: uri, path: uri, width, height, type: isVideoAsset(asset) ? 'video' : 'image' };
}

async function convertUploadFiles(asset: LibraryAsset): Promise<ReviewUploadFile | undefined> {
  const file = toUploadFile(asset);
  if (file.type === 'video') return file;
  try {
    return { ...file, path: await getConvertedImageCropUri(asset.uri, asset.fileSize) };
  } catch (error) {
    logError(isAndroid() ? 'mediaReview_convert_aos_image_error' : 'review_upload_convertFile_Error', error);
    return undefined;
  }
}

// Ten photos at once would not fit into the memory of many phones.
const pool = new PromisePool(2);
const conversions = new WeakMap<LibraryAsset, Promise<ReviewUploadFile | undefined>>();

/** The picked items as files, in their order; what can't be converted is left out. None is converted twice. */
export async function onExtractorUploadFiles(assets: readonly LibraryAsset[]) {
  const files = await Promise.all(
    assets.map((asset) => {
      const conversion = conversions.get(asset) ?? pool.open(() => convertUploadFiles(asset));
      conversions.set(asset, conversion);
      return conversion;
    }),
  );
  return files.filter((file) => file !== undefined);
}

export const hasUploadImage = (files: readonly ReviewUploadFile[]) =>
  files.some(({ type }) => type === 'image');
export const hasUploadVideo = (files: readonly ReviewUploadFile[]) =>
  files.some(({ type }) => type === 'video');
