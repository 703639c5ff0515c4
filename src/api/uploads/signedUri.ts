import { formFile } from '../formFile';
import { logSink } from '../logging/sink';
import { UPLOAD_ERROR } from './bucket';
import { transfer, type OnProgress } from './transfer';

const JPEG = 'image/jpeg';

/** Sends an image to an address that was signed for it. Only a stored image is told of. */
export async function uploadSignedUri(
  signedUrl: string,
  uri: string,
  name: string,
  onProgress?: OnProgress,
  onDone?: () => void,
): Promise<void> {
  try {
    const body = await formFile({ uri, name, type: JPEG });
    const answer = await transfer({
      method: 'PUT',
      url: signedUrl,
      body,
      headers: { 'Content-Type': JPEG },
      onProgress,
    });
    if (answer.status === 200) onDone?.();
    else throw answer;
  } catch (error) {
    // Whoever has the query may upload too.
    const params = { signedUrl: signedUrl.replace(/\?.*/s, ''), filename: name, filePath: uri };
    logSink.error(UPLOAD_ERROR, { error, params });
  }
}
