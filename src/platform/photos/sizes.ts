export type Size = { width: number; height: number };
export type Region = Size & { x: number; y: number };

/** The size of a picture that is at most so wide. */
export const narrowTo =
  (maxWidth: number) =>
  ({ width, height }: Size): Size => {
    const scale = Math.min(1, maxWidth / width);
    return { width: Math.round(width * scale), height: Math.round(height * scale) };
  };

/** The size of a picture that just fits into a square, also when it has to grow for that. */
export const fitInto =
  (side: number) =>
  ({ width, height }: Size): Size => {
    const scale = side / Math.max(width, height);
    return { width: Math.round(width * scale), height: Math.round(height * scale) };
  };

/** The largest part in the middle of a picture that is so many times wider than high. */
export const centred =
  (ratio = 1) =>
  (own: Size): Region => {
    const width = Math.min(own.width, own.height * ratio);
    const height = width / ratio;
    return {
      x: Math.floor((own.width - width) / 2),
      y: Math.floor((own.height - height) / 2),
      width,
      height,
    };
  };

const between = (least: number, value: number, most: number) =>
  Math.max(least, Math.min(Math.round(value), most));

/** A region in whole pixels that lies in its picture: Android refuses any other. */
export function keepInside(region: Region, picture: Size): Region {
  const width = between(1, region.width, picture.width);
  const height = between(1, region.height, picture.height);
  return {
    x: between(0, region.x, picture.width - width),
    y: between(0, region.y, picture.height - height),
    width,
    height,
  };
}
