import { renderAsync } from '@resvg/resvg-js';

const fontFiles = ['Regular', 'Medium', 'Bold'].map((weight) => `asset/fonts/QuorvelText-${weight}.ttf`);
const font = { fontFiles, loadSystemFonts: false, defaultFontFamily: 'QuorvelText-Regular' };

/** So many photos are kept, some 50 kB each. */
const KEPT = 1000;
const photos = new Map<string, Promise<Buffer>>();

/**
 * Turns a drawing into a photo, as a real content network would send it. A browser opens a page of its own
 * for each drawing, so that lists of them jerk.
 */
export function photograph(drawing: string): Promise<Buffer> {
  const known = photos.get(drawing);
  if (known) return known;
  const photo = renderAsync(drawing, { font }).then((image) => image.asPng());
  photos.set(drawing, photo);
  const [oldest] = photos.keys();
  if (photos.size > KEPT && oldest) photos.delete(oldest);
  return photo;
}
