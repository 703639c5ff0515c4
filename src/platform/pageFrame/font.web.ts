import { fontFace } from './scripts';

export const FONT_FILE = '/fonts/QuorvelText-Regular.woff2';

/** The font itself, for pages given as text: they share nothing with the app, its files neither. */
export async function readFont() {
  const file = await (await fetch(FONT_FILE)).blob();
  return new Promise<string>((resolve) => {
    const reader = new FileReader();
    reader.addEventListener('load', () => resolve(fontFace(reader.result as string)));
    reader.readAsDataURL(file);
  });
}
