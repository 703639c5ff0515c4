export type OnProgress = (loaded: number, total: number) => void;

interface Transfer {
  method: 'POST' | 'PUT';
  url: string;
  body: Blob | FormData;
  /** A form names its own. */
  contentType?: string;
  onProgress?: OnProgress;
}

/** Sends a file and tells how far it has come. Rejects when the connection broke before an answer came. */
export function transfer({ method, url, body, contentType, onProgress }: Transfer) {
  return new Promise<{ status: number; text: string }>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open(method, url);
    if (contentType) request.setRequestHeader('Content-Type', contentType);
    if (onProgress) {
      request.upload.addEventListener('progress', ({ lengthComputable, loaded, total }) => {
        if (lengthComputable) onProgress(loaded, total);
      });
    }
    request.addEventListener('loadend', () => {
      const { status } = request;
      if (status) resolve({ status, text: request.responseText });
      else reject(new Error('The connection broke during the upload'));
    });
    request.send(body);
  });
}
