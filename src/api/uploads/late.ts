import { IMAGE_UPLOAD_TIMEOUT } from '@/store/constants/app';
import { yieldFor } from '@/store/utils/wait';
import { logSink } from '../logging/sink';
import { UPLOAD_ERROR } from './bucket';

/**
 * Waits for uploads as long as a person does. When they take longer it gives the way to go on with them: this waits for
 * them, or sends again what is missing, and tells whether all is done.
 */
export async function untilLate(underWay: Promise<boolean>, again: () => Promise<boolean>, params: object) {
  const isLate = await Promise.race([
    underWay.then(() => false),
    yieldFor(IMAGE_UPLOAD_TIMEOUT).then(() => true),
  ]);
  if (!isLate) return undefined;
  logSink.error(UPLOAD_ERROR, { error: new Error('Uploads timed out'), params });
  let first: Promise<boolean> | undefined = underWay;
  return async () => {
    const attempt = first ?? again();
    first = undefined;
    return attempt.catch(() => false);
  };
}
