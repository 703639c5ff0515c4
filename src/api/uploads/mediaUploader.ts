/*
 * Chooses folder, name and bucket for what people attach and hands the file to the bucket upload.
 * Failures come out in two ways: an image, like the support video, resolves to undefined after it
 * is logged, while `uploadVideoToBucket` rejects, so its caller has to catch.
 */
import { isProduction } from '@/config/environment';
import { settings } from '@/config/settings';
import { platformCrypto } from '@/platform/crypto';
import { getFullLogDate } from '@/store/dates';
import { getUserId } from '@/store/session';
import { VIDEO_INPUTS } from '@/store/urls/folders';
import {
  getBackgroundImageName,
  getCommentImageName,
  getImageReviewName,
  getProfileShareName,
  getUserFeedsName,
  getUserMedia,
  getUserSupportName,
  makeProfileSharingUrl,
  makeUserSupportUrl,
} from '@/store/urls/media';
import { logSink } from '../logging/sink';
import { modifyCroppedPath, type PickedImage } from '../media';
import { multipleUploadImageToS3 } from './batch';
import { putIntoBucket, STORED, uploadToBucketPath, UPLOAD_ERROR, type UploadFile } from './bucket';
import { uploadSignedUri } from './signedUri';
import type { OnProgress } from './transfer';

const JPEG = 'image/jpg';
const MP4 = 'video/mp4';

/**
 * The path serves twice, as a folder in the storage key and as the result. Folder `f`, path `12`
 * and file `0.jpg` are stored as `f/12/0.jpg` and give back `12`.
 */
const into = (folder: string) => (file: UploadFile, path: string) =>
  uploadToBucketPath(file, path, `${folder}/${path}/`);

const localFile = (localPath: string, name: string, type = JPEG): UploadFile => ({
  uri: modifyCroppedPath(localPath),
  name,
  type,
});

/** Anyone who knows a name can read the file, so it holds a part that can't be guessed. */
async function uploadUserSupport(localPath: string, extension: string, type: string) {
  // One value for both the key and the address given back. Making it twice would give two random
  // parts that don't match.
  const name = `${getUserId()}/${getFullLogDate()}_${platformCrypto.randomUUID()}${extension}`;
  const url = makeUserSupportUrl(name);
  return uploadToBucketPath(localFile(localPath, name, type), url, `${getUserSupportName()}/`);
}

/** Videos are converted after they have arrived. Rejects when the video isn't stored. */
async function uploadVideoToBucket(file: UploadFile, path: string, onProgress?: OnProgress) {
  const bucket = isProduction() ? settings.VIDEO_PRODUCTION_BUCKET : settings.VIDEO_BUCKET;
  // Nothing is put between path and file name: `a/` with `1.mp4` ends in `a/1.mp4`, but `a` in
  // `a1.mp4`.
  const status = await putIntoBucket(bucket, file, `${VIDEO_INPUTS}/${path}`, onProgress).catch((error) => {
    logSink.error(UPLOAD_ERROR, { error, params: { path, file } });
    throw error;
  });
  if (status !== STORED) throw new Error('Failed to upload video to S3');
  return path;
}

/** Stores what people attach. An image that couldn't be stored gives nothing. */
export const mediaUploader = {
  uploadToReviewImage: into(getImageReviewName()),
  feedsMedia: into(getUserFeedsName()),
  uploadUserMedia: into(getUserMedia()),
  uploadUserSupportImage: (localPath: string) => uploadUserSupport(localPath, '.jpg', JPEG),
  uploadUserSupportVideo: (localPath: string) => uploadUserSupport(localPath, '.mp4', MP4),

  // The name is the same each time, so a new picture takes the key of the person's last one. The
  // result is the fixed word `background`, which tells success and is no address.
  uploadProfileBackgroundImage: (localPath: string) =>
    uploadToBucketPath(
      localFile(localPath, `${getUserId()}_bg.jpg`),
      'background',
      `${getBackgroundImageName()}/`,
    ),

  uploadProfileSharingImage(localPath: string) {
    const name = `${platformCrypto.randomUUID()}.jpg`;
    return uploadToBucketPath(
      localFile(localPath, name),
      makeProfileSharingUrl(name),
      `${getProfileShareName()}/`,
    );
  },

  // Photos are named by their place, such as `0.jpg`. The random folder keeps those of two
  // comments apart.
  multipleUploadToCommentPhoto: (photos: PickedImage[]) =>
    multipleUploadImageToS3(getCommentImageName(), platformCrypto.randomUUID(), photos),
  uploadVideoToBucket,
  uploadSignedUri,
};
