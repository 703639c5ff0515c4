import { settings } from '@/config/settings';
import { formFile, type LocalFile } from '../formFile';
import { logSink } from '../logging/sink';
import { signForm } from './signature';
import { transfer, type OnProgress } from './transfer';

/** One file to upload. The name ends the name under which it is stored. */
export type UploadFile = LocalFile;

export const UPLOAD_ERROR = 'S3_UPLOAD_ERROR';

/** What the storage answers when it has kept a file. */
export const STORED = 201;

/** Puts a file into a bucket and gives the status of the answer. Rejects when none came. */
export async function putIntoBucket(
  bucket: string,
  file: UploadFile,
  keyPrefix: string,
  onProgress?: OnProgress,
) {
  const body = new FormData();
  const fields = await signForm(bucket, `${keyPrefix}${file.name}`, file.type);
  for (const [name, value] of Object.entries(fields)) body.append(name, value);
  // The storage ignores whatever follows the file.
  body.append('file', await formFile(file));

  const url = settings.STORAGE_URL.replace('{bucket}', bucket);
  const { status } = await transfer({ method: 'POST', url, body, onProgress });
  return status;
}

/** Puts an image into its bucket. Gives the path back once it is stored, and nothing when it isn't. */
export async function uploadToBucketPath(
  file: UploadFile,
  path: string,
  keyPrefix: string,
): Promise<string | undefined> {
  try {
    const status = await putIntoBucket(settings.IMAGE_BUCKET, file, keyPrefix);
    if (status === STORED) return path;
    throw new Error(`Failed to upload image to S3 status: ${status}`);
  } catch (error) {
    logSink.error(UPLOAD_ERROR, { error, params: { path, file, s3path: keyPrefix } });
    return undefined;
  }
}
