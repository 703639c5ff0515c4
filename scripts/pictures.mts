import { Resvg } from '@resvg/resvg-js';
// Draws every picture that is packaged with the app: `npm run pictures`.
// A name and its drawing stand in scripts/pictures/tables, one file a family of names.
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import type { Picture } from './pictures/draw';
import { appIcons } from './pictures/logo';
import { onEveryScreen } from './pictures/onEveryScreen';
import { pictures } from './pictures/tables';

const PHONES = 'asset/images';
const BROWSERS = 'public/pictures';
const APP = 'asset/app';

/** The same ids whatever else is drawn, and no sums with fifteen decimals. */
function tidy(body: string) {
  const ids = [...new Set(body.match(/\bg\d+\b/g))];
  return body
    .replace(/\bg\d+\b/g, (id) => `g${ids.indexOf(id)}`)
    .replace(/\d+\.\d{5,}/g, (value) => String(Number(Number(value).toFixed(4))));
}

const svg = ({ width, height, body, isWash }: Picture) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"${isWash ? ' preserveAspectRatio="none"' : ''}>${tidy(body)}</svg>`;

const png = (text: string, scale: number) =>
  new Resvg(text, { fitTo: { mode: 'zoom', value: scale } }).render().asPng();

for (const folder of [PHONES, BROWSERS, APP]) {
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
}

/** Names that show the same drawing share its file. */
const fileOf = new Map<string, string>();
const browsers: string[] = [];
const phones: string[] = [];
const names = Object.keys(pictures).sort();
const atOnce = new Set(onEveryScreen.map((name) => svg(pictures[name] as Picture)));

for (const name of names) {
  const drawing = pictures[name] as Picture;
  const { width, height } = drawing;
  const text = svg(drawing);
  const file = fileOf.get(text) ?? name;
  if (file === name) {
    fileOf.set(text, name);
    // Small icons need every dot of a sharp screen; large, soft pictures don't.
    const scale = width > 150 ? 2 : 3;
    writeFileSync(`${PHONES}/${name}@${scale}x.png`, png(text, scale));
    if (!atOnce.has(text)) writeFileSync(`${BROWSERS}/${name}.svg`, text);
  }
  const shared = file === name ? [] : [file];
  const source = file === name && atOnce.has(text) ? [tidy(drawing.body)] : shared;
  const size = height === width && source.length === 0 ? [width] : [width, height];
  browsers.push(`  ${name}: ${JSON.stringify([...size, ...source])},`);
  phones.push(`  get ${name}() {\n    return require('../../../asset/images/${file}.png') as number;\n  },`);
}

const write = (file: string, ...lines: string[]) =>
  writeFileSync(`src/theme/images/${file}`, ['// Written by scripts/pictures.mts.', ...lines, ''].join('\n'));

write(
  'files.ts',
  '/** Its size, and the name whose file it shares, or the drawing itself. */',
  'export type Packaged = readonly [width: number, height?: number, source?: string];',
  '',
  'export const files = {',
  ...browsers,
  '} satisfies Record<string, Packaged>;',
);
write('packaged.native.ts', 'export const images = {', ...phones, '};');
for (const [name, drawing] of Object.entries(appIcons))
  writeFileSync(`${APP}/${name}.png`, png(svg(drawing), 1));

console.log(`${names.length} names, ${fileOf.size} drawings`);
