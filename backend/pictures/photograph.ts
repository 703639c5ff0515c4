import { renderAsync } from '@resvg/resvg-js';
import { createHash, randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';

const fontFiles = ['Regular', 'Medium', 'Bold'].map((weight) => `asset/fonts/QuorvelText-${weight}.ttf`);
const font = { fontFiles, loadSystemFonts: false, defaultFontFamily: 'QuorvelText-Regular' };

/** Photos stay here for all back ends of this machine, and for their next start. */
const ALBUM = '.cache/photos';
const withFonts = fontFiles.reduce((hash, file) => hash.update(readFileSync(file)), createHash('sha1'));

async function develop(drawing: string, file: string) {
  const photo = (await renderAsync(drawing, { font })).asPng();
  // Nobody shall read half a photo.
  const draft = `${file}.${randomUUID()}`;
  await mkdir(ALBUM, { recursive: true });
  await writeFile(draft, photo);
  await rename(draft, file);
  return photo;
}

/**
 * Turns a drawing into a photo, as a real content network would send it. A browser opens a page of its own
 * for each drawing, so that lists of them jerk.
 */
export function photograph(drawing: string): Promise<Buffer> {
  const file = `${ALBUM}/${withFonts.copy().update(drawing).digest('hex')}.png`;
  return readFile(file).catch(() => develop(drawing, file));
}
