import { formFile } from '../formFile';
import { transfer, type OnProgress } from './transfer';

/**
 * Sends a video to an address that was signed for it. Resolves once the transfer has ended, with whether the
 * storage took it.
 */
export async function upload(
  url: string,
  uri: string,
  name: string,
  onProgress?: OnProgress,
  onDone?: () => void,
): Promise<boolean> {
  const body = await formFile({ uri, name, type: 'video' });
  const stored = await transfer({
    method: 'PUT',
    url,
    body,
    headers: { 'Content-Type': 'video' },
    onProgress,
  }).then(
    ({ status }) => status === 200,
    () => false,
  );
  if (stored) onDone?.();
  return stored;
}
