import { formFile } from '../formFile';

/**
 * Sends a video to an address that was signed for it. Resolves once the transfer has ended, with whether the
 * storage took it.
 */
export async function upload(
  url: string,
  uri: string,
  name: string,
  onProgress?: (loaded: number, total: number) => void,
  onDone?: () => void,
): Promise<boolean> {
  const file = await formFile({ uri, name, type: 'video' });
  const request = new XMLHttpRequest();
  request.open('PUT', url);
  request.setRequestHeader('Content-Type', 'video');
  request.upload.addEventListener('progress', ({ lengthComputable, loaded, total }) => {
    if (lengthComputable) onProgress?.(loaded, total);
  });
  const ended = new Promise((resolve) => request.addEventListener('loadend', resolve));
  request.send(file);
  await ended;
  const stored = request.status === 200;
  if (stored) onDone?.();
  return stored;
}
