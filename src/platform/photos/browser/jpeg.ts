/** A picture of this size in pixels, as a file. */
export function toJpeg(
  width: number,
  height: number,
  draw: (canvas: CanvasRenderingContext2D) => void,
  quality = 0.92,
) {
  const sheet = document.createElement('canvas');
  sheet.width = width;
  sheet.height = height;
  const canvas = sheet.getContext('2d');
  if (canvas) draw(canvas);
  return new Promise<Blob>((resolve, reject) => {
    const take = (blob: Blob | null) => (blob ? resolve(blob) : reject(new Error('The picture is empty')));
    sheet.toBlob(take, 'image/jpeg', quality);
  });
}

let taken = 1000;

/** An address for a file of this page. It ends with a file name, as on a phone. */
export const addressOf = (file: Blob, extension = 'jpg') =>
  `${URL.createObjectURL(file)}#IMG_${(taken += 1)}.${extension}`;
