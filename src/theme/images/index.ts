import { images, type ImageName, type PackagedImage } from './packaged';

export { images, type ImageName, type PackagedImage };

/** For names that are put together while the app runs: a name that no picture has gives nothing. */
export const getImage = (name: string): PackagedImage | undefined =>
  Object.hasOwn(images, name) ? images[name as ImageName] : undefined;

/** Numbered badges, yellow and white, from 1 to 10. */
export const imageFonts = {
  number_y_mont: (n: number) => getImage(`number_y_mont_${n}`),
  number_w_mont: (n: number) => getImage(`number_w_mont_${n}`),
};
