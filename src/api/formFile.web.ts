import { fetchWithin } from './ask';
import type { LocalFile } from './formFile';

/** A file of the device as a part of a form. */
export const formFile = async ({ uri, name, type }: LocalFile): Promise<Blob> =>
  new File([await fetchWithin(uri, {}, (answer) => answer.blob())], name, { type });
