import { fetchWithin } from './ask';
import type { LocalFile } from './formFile';

async function read(answer: Response) {
  if (!answer.ok) throw new Error(`There is no file, but status ${answer.status}`);
  return answer.blob();
}

/** A file of the device as a part of a form. */
export const formFile = async ({ uri, name, type }: LocalFile): Promise<Blob> =>
  new File([await fetchWithin(uri, {}, read)], name, { type });
