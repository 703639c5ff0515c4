// Makes the app's fonts from open ones: `npm run fonts`. Run it again when many texts were added.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import subsetFont from 'subset-font';
import { figures, frequent, rare, text } from './fonts/letters';
import { lineMetrics, retouch } from './fonts/sfnt';

/**
 * Unpacks a whole face without dropping glyphs. It has to be `sfnt`, because `lineMetrics` and
 * `retouch` read the table directory byte by byte, which a compressed woff2 doesn't offer.
 */
const source = (family: string, weight: number) =>
  subsetFont(
    readFileSync(`node_modules/@fontsource/${family}/files/${family}-latin-${weight}-normal.woff2`),
    undefined,
    { keepAllGlyphs: true, targetFormat: 'sfnt' },
  );

const weights = { Regular: 400, Medium: 500, Bold: 700 };
const options = { noHinting: true, keepFeatures: ['kern', 'ccmp', 'locl'] };

mkdirSync('asset/fonts', { recursive: true });
mkdirSync('public/fonts', { recursive: true });

/**
 * Writes one ttf for phones and a woff2 for each entry of `forBrowsers`, whose key ends the file
 * name: `-Rare` gives `QuorvelText-Bold-Rare.woff2`.
 */
async function write(font: Buffer, name: string, forPhones: string, forBrowsers: Record<string, string>) {
  const whole = await subsetFont(font, forPhones, { ...options, targetFormat: 'sfnt' });
  writeFileSync(`asset/fonts/${name}.ttf`, whole);
  for (const [suffix, letters] of Object.entries(forBrowsers)) {
    const part = await subsetFont(font, letters, { ...options, targetFormat: 'woff2' });
    writeFileSync(`public/fonts/${name}${suffix}.woff2`, part);
    console.log(`${name}${suffix}`, `${letters.length} letters`, `${Math.round(part.length / 1024)} KB`);
  }
}

for (const [style, weight] of Object.entries(weights)) {
  const letters = await source('pretendard', weight);
  // Both faces stand equally high in their lines, so figures line up with the words beside them.
  const metrics = lineMetrics(letters);
  // `frequent` and `rare` split the everyday syllables without overlap, so the two browser files
  // together cover the same letters as `text`.
  await write(
    retouch(letters, {
      ...metrics,
      family: 'Quorvel Text',
      style,
      copyright: 'Copyright 2021 Kil Hyung-jin, 2014-2021 Adobe. SIL Open Font License 1.1',
    }),
    `QuorvelText-${style}`,
    text,
    { '': frequent, '-Rare': rare },
  );
  // The metrics are fractions of the font's size, and `retouch` turns them into this font's own
  // units: an ascent of 0.95 becomes 950 at 1000 units and 1946 at 2048.
  await write(
    retouch(await source('montserrat', weight), {
      ...metrics,
      family: 'Quorvel Number',
      style,
      copyright: 'Copyright 2011 The Montserrat Project Authors. SIL Open Font License 1.1',
    }),
    `QuorvelNumber-${style}`,
    figures,
    { '': figures },
  );
}

/**
 * Both licences go into one file beside the phone fonts.
 */
const licences = ['pretendard', 'montserrat'].map((family) =>
  readFileSync(`node_modules/@fontsource/${family}/LICENSE`, 'utf8'),
);
writeFileSync('asset/fonts/LICENSE.txt', licences.join('\n\n'));
