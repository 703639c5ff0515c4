import { getFileExtension } from '@/store/urls/media';
import { timeOut } from '@/store/utils/wait';
import { logSink } from '../logging/sink';
import type { PickedImage } from '../media';
import { uploadToBucketPath, UPLOAD_ERROR } from './bucket';
import { PromisePool } from './promisePool';

const TRANSFERS = 2;
const TIME_LIMIT = 300_000;

/**
 * Uploads photos into one folder, each named by its place in the list. Gives the paths of those that are
 * stored, in that order; slower ones than the time limit go on without anybody waiting for them.
 */
export async function multipleUploadImageToS3(
  parentPath: string,
  folder: string,
  photos: PickedImage[],
): Promise<string[]> {
  const pool = new PromisePool(TRANSFERS);
  const paths: (string | undefined)[] = photos.map(() => undefined);
  const uploads = photos.map(({ path, filename }, index) =>
    pool.open(async () => {
      const name = `${index}.${getFileExtension(filename)}`;
      const file = { uri: path, name, type: 'image/jpg' };
      paths[index] = await uploadToBucketPath(file, `${folder}/${name}`, `${parentPath}/${folder}/`);
    }),
  );
  try {
    await Promise.race([Promise.all(uploads), timeOut(TIME_LIMIT)]);
  } catch (error) {
    logSink.error(UPLOAD_ERROR, { error, params: { parentPath, folder, photos } });
  }
  return paths.filter((path) => path !== undefined);
}
