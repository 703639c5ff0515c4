import { getFileExtension } from '@/store/urls/media';
import type { PickedImage } from '../media';
import { uploadToBucketPath } from './bucket';
import { PromisePool } from './promisePool';

const TRANSFERS = 2;

/**
 * Uploads photos into one folder, each named by its place in the list. Gives the paths of those that are
 * stored, in that order.
 */
export async function multipleUploadImageToS3(
  parentPath: string,
  folder: string,
  photos: PickedImage[],
): Promise<string[]> {
  const pool = new PromisePool(TRANSFERS);
  const uploads = photos.map(({ path, filename }, index) =>
    pool.open(async () => {
      const name = `${index}.${getFileExtension(filename)}`;
      const file = { uri: path, name, type: 'image/jpg' };
      return uploadToBucketPath(file, `${folder}/${name}`, `${parentPath}/${folder}/`);
    }),
  );
  return (await Promise.all(uploads)).filter((path) => path !== undefined);
}
