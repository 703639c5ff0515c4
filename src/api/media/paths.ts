import { isIOS } from '@/store/utils/platform';
import type { LocalFile } from '../formFile';

const hasScheme = /^[a-z][a-z\d+.-]*:/i;

/** The address of a picked file. Pickers give some files as bare paths. */
export const modifyCroppedPath = (path: string) => (hasScheme.test(path) ? path : `file:///${path}`);

export const modifyOsImagePath = (path: string) => (isIOS() ? path.replace('file://', '') : path);

/** A photo as the photo endpoints take it. */
export const localPathUploadContext = (path: string): LocalFile => ({
  uri: modifyOsImagePath(path),
  name: 'pic.jpg',
  type: 'image/jpg',
});
