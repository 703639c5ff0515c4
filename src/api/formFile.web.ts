import { TIME_LIMIT, within } from './ask';
import type { LocalFile } from './formFile';

/** A file of the device as a part of a form. */
export const formFile = async ({ uri, name, type }: LocalFile): Promise<Blob> => {
  const content = await within(TIME_LIMIT, async (signal) => (await fetch(uri, { signal })).blob());
  return new File([content], name, { type });
};
