import { imageNames } from './names';

export type ImageName = (typeof imageNames)[number];
export type PackagedImage = { uri: string; width: number; height: number };

const placeholder: PackagedImage = {
  uri: "data:image/svg+xml;utf8,<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 24 24'><rect width='24' height='24' rx='6' fill='#e6e6e6'/></svg>",
  width: 24,
  height: 24,
};

export const images = Object.fromEntries(imageNames.map((name) => [name, placeholder])) as Readonly<
  Record<ImageName, PackagedImage>
>;

/** For names that are put together while the app runs: a name that no picture has gives nothing. */
export const getImage = (name: string): PackagedImage | undefined =>
  Object.hasOwn(images, name) ? images[name as ImageName] : undefined;

/** Numbered badges, yellow and white, from 1 to 10. */
export const imageFonts = {
  number_y_mont: (n: number) => getImage(`number_y_mont_${n}`),
  number_w_mont: (n: number) => getImage(`number_w_mont_${n}`),
};
