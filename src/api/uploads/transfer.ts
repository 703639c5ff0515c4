export type OnProgress = (loaded: number, total: number) => void;

interface Transfer {
  method: string;
  url: string;
  body: Blob | FormData;
  /** A form names its own content type. */
  headers?: Record<string, string>;
  onProgress?: OnProgress;
}

/** However long a file takes: an upload ends once nothing has moved for so many milliseconds. */
export const STANDSTILL = 30_000;

/** Sends a file and tells how far it has come. Rejects when the connection broke, or stood still, before an answer came. */
export function transfer({ method, url, body, headers = {}, onProgress }: Transfer) {
  return new Promise<{ status: number; text: string }>((resolve, reject) => {
    const request = new XMLHttpRequest();
    let timer: ReturnType<typeof setTimeout> | undefined;
    const watch = () => {
      clearTimeout(timer);
      timer = setTimeout(() => request.abort(), STANDSTILL);
    };
    request.open(method, url);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.upload.addEventListener('progress', ({ lengthComputable, loaded, total }) => {
      watch();
      if (lengthComputable) onProgress?.(loaded, total);
    });
    request.addEventListener('progress', watch);
    request.addEventListener('loadend', () => {
      clearTimeout(timer);
      const { status } = request;
      if (status) resolve({ status, text: request.responseText });
      else reject(new Error('The connection broke during the upload'));
    });
    watch();
    request.send(body);
  });
}
