/*
 * Composes square scenes that pass for photos: products on a table, or strokes of colour on an
 * arm. The name of a photo is hashed into the seed of a random source, so the same name gives the
 * same scene as long as the data stays the same. One sketch and one random source are handed
 * through all helpers, and each draw moves the source on; reordering the draws changes existing
 * pictures.
 */
import { world } from '../world';
import type { Cosmetic } from '../world/cosmetics';
import { optionsOf } from '../world/derive';
import { createRandom, type Random } from '../world/random';
import { darker, lighter } from './color';
import { drawProduct, PRODUCT_SIZE } from './product';
import { Sketch } from './sketch';

const SIZE = 800;

const tables = ['#e7d8c9', '#d9e0da', '#efe3e0', '#cfd6dd', '#f1e9dc', '#dccfc6', '#e3d9e6'];
const skins = ['#f3d3bd', '#ecc4a8', '#e2b493'];

/** A number that stays the same for the same text. */
export const hash = (words: string) =>
  Array.from(words).reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) | 0, 7);

/** Light through a window, which makes a plain table look like a photo. */
const windowLight = (sketch: Sketch, random: Random) => {
  const light = sketch.slanted([
    [0, '#ffffff', 0.55],
    [1, '#ffffff', 0.05],
  ]);
  // Each pane runs from 150 wide at the top to 190 at the bottom, leaning right. With x = 0 the
  // first one spans 0 to 150 above and 220 to 410 below.
  const x = random.whole(-80, 160);
  return [0, 190, 380]
    .map((shift) => `<path d="M${x + shift} 0h150l260 800h-190z" fill="${light}"/>`)
    .join('');
};

function table(sketch: Sketch, random: Random) {
  const color = random.pick(tables);
  const ground = sketch.slanted([
    [0, lighter(color, 0.3)],
    [1, darker(color, 0.14)],
  ]);
  return `<rect width="${SIZE}" height="${SIZE}" fill="${ground}"/>${windowLight(sketch, random)}`;
}

/**
 * SVG applies these from right to left: the product is scaled, turned about its own scaled centre,
 * then moved. At scale 1.7 that centre is 200 * 1.7 = 340.
 */
const place = (drawn: string, x: number, y: number, scale: number, angle = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${angle} ${(PRODUCT_SIZE * scale) / 2} ${(PRODUCT_SIZE * scale) / 2}) scale(${scale})">${drawn}</g>`;

function onTable(sketch: Sketch, random: Random, cosmetics: Cosmetic[]) {
  // The first cosmetic is the large one in front. It is painted last, because SVG has no other
  // depth than its order.
  const [first, ...others] = cosmetics;
  // These stand at x = -60 and 360. At 1.15 a product's square is 460 wide, so the second reaches
  // 820, a little past the edge.
  const behind = others.map((cosmetic, index) =>
    place(drawProduct(sketch, cosmetic), index * 420 - 60, 90, 1.15, random.whole(-3, 3)),
  );
  return (
    table(sketch, random) +
    behind.join('') +
    (first
      ? place(drawProduct(sketch, first), 60 + random.whole(-40, 40), 120, 1.7, random.whole(-7, 7))
      : '')
  );
}

/** Strokes on an arm: how people show each other colours. */
function onSkin(sketch: Sketch, random: Random, shades: string[]) {
  const skin = random.pick(skins);
  const arm = sketch.down([
    [0, darker(skin, 0.12)],
    [0.3, lighter(skin, 0.25)],
    [0.75, skin],
    [1, darker(skin, 0.2)],
  ]);
  // Six strokes are the limit: the last one starts at y = 190 + 5 * 76 = 570, and the arm ends at
  // 680 before it is turned.
  const strokes = shades.slice(0, 6).map((shade, index) => {
    const paste = sketch.across([
      [0, darker(shade, 0.06)],
      [0.6, lighter(shade, 0.1)],
      [1, shade, 0.6],
    ]);
    // Each stroke also shifts 14 to the right, so that they don't stand in a strict column.
    const [x, y] = [210 + index * 14, 190 + index * 76];
    return `<path d="M${x} ${y}c60-14 240-10 330-4 26 4 20 44-6 46-90 8-250 10-326 2-24-4-22-38 2-44z" fill="${paste}"/>`;
  });
  return (
    table(sketch, random) +
    `<g transform="rotate(-12 400 400)"><rect x="-120" y="120" width="1060" height="560" rx="200" fill="${arm}"/>${strokes.join('')}</g>`
  );
}

/** A photo that someone took for a review. */
export function drawReviewPhoto(cosmetic: Cosmetic, name: string): string {
  // For the name "A" the seed is 7 * 31 + 65 = 282.
  const random = createRandom(hash(name));
  const sketch = new Sketch();
  const shades = optionsOf(cosmetic.id).map(({ rgb }) => `#${rgb}`);
  // A single shade has nothing to compare, so it goes on the table, and no random number is spent
  // on the choice.
  const showsColors = shades.length > 1 && random.chance(0.5);
  return sketch.svg(
    SIZE,
    SIZE,
    showsColors ? onSkin(sketch, random, shades) : onTable(sketch, random, [cosmetic]),
  );
}

/** A photo for everything else that people and editors show: some cosmetics on a table. */
export function drawStillLife(name: string): string {
  // The three are picked from all cosmetics, so changing that list can change still lifes under
  // unchanged names.
  const random = createRandom(hash(name));
  const sketch = new Sketch();
  return sketch.svg(SIZE, SIZE, onTable(sketch, random, random.some(world.cosmetics.all(), 3)));
}
