/*
 * Holds the shared pieces from which the mission pages are drawn, along with the addresses and
 * settings they have in common. Coordinates are points on a page 360 wide; sheet does the
 * doubling, so callers never scale for sharpness themselves.
 */
import { folders } from '../../../src/store/urls/folders';
import { contentAddress } from '../../addresses';
import type { Cosmetic } from '../../world/cosmetics';
import { pictogram } from '../icons';
import { drawProduct, PRODUCT_SIZE } from '../product';
import { box, koreanFonts, Sketch, text } from '../sketch';

export const PINK = '#f917f9';
export const INK = '#222222';
export const GREY = '#666666';

export const address = (name: string) => contentAddress(folders.missions, name);
export const picture = (name: string) => address(`${name}.png`);

export type Drawings = Record<string, (number: number) => string>;

/** Drawn in the points of the page, sent twice as sharp. */
export function sheet(width: number, height: number, draw: (sketch: Sketch) => string[]) {
  // The sketch given to draw is the one that writes the SVG, so fills made on it, such as a fade,
  // belong to the same picture.
  const sketch = new Sketch();
  return sketch.svg(width * 2, height * 2, `<g transform="scale(2)">${draw(sketch).join('')}</g>`);
}

/** As wide as the page, on one colour or on a fade between two. */
export const board = (height: number, [from, to = from]: [string, string?], ...parts: string[]) =>
  sheet(360, height, (sketch) => [
    box(
      0,
      0,
      360,
      height,
      0,
      sketch.down([
        [0, from],
        [1, to],
      ]),
    ),
    ...parts,
  ]);

/**
 * Text above size 15 is bold. The default x is the middle of a full-width page, so narrower sheets
 * pass half their own width, such as 155 for 310.
 */
export const words = (y: number, line: string, size = 15, color = GREY, x = 180) =>
  text(x, y, line, { size, color, family: koreanFonts, weight: size > 15 ? 700 : 400 });

export const halo = (x: number, y: number, radius: number) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="#fff" opacity=".65"/>`;

/**
 * Here x and y are the centre. At 150, 113 with size 240 the corner lands at 30, -7, so the
 * product's square reaches slightly past the top of its sheet.
 */
export const product = (sketch: Sketch, cosmetic: Cosmetic, x: number, y: number, size: number) =>
  `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / PRODUCT_SIZE})">${drawProduct(sketch, cosmetic)}</g>`;

/**
 * Three lines with baselines at y, y + 40 and y + 70: a y of 80 gives 80, 120 and 150.
 */
export const headline = (y: number, kicker: string, title: string, line: string) =>
  words(y, kicker, 16, PINK) + words(y + 40, title, 31, INK) + words(y + 70, line);

/**
 * Half the height as corner radius gives a pill. The label's baseline lies 6 below the middle, at
 * 33 for a height of 54.
 */
export const button = (width: number, height: number, label: string, ground = PINK, ink = '#ffffff') =>
  sheet(width, height, () => [
    box(0, 0, width, height, height / 2, ground),
    words(height / 2 + 6, label, 16, ink, width / 2),
  ]);

/** The small print at the end of a page. */
export const notes = (...lines: string[]) =>
  board(
    84 + lines.length * 22,
    ['#f6f6f6'],
    ...['꼭 읽어 주세요', ...lines.map((line) => `· ${line}`)].map((line, index) =>
      text(24, index ? 46 + index * 22 : 40, line, {
        size: index ? 12 : 14,
        weight: index ? 400 : 700,
        color: GREY,
        family: koreanFonts,
        anchor: 'start',
      }),
    ),
  );

/** A strip that leads somewhere. */
export const strip = (tone: string, thing: string, title: string, line: string) =>
  board(
    110,
    [tone],
    pictogram(thing, 62, 55, 52),
    words(51, title, 17, INK, 210),
    words(74, line, 13, GREY, 210),
  );

/**
 * The lottie is 320 wide with 20 on the left, which centres it on the page.
 */
export const topControls = () => ({
  backButtonImage: picture('back'),
  shareButtonImage: picture('share'),
  lottie: { uri: contentAddress(folders.settings, 'twinkle.json'), top: 150, left: 20, width: 320 },
});

export const versionGate = {
  version: '1.0.0',
  versionPopup: { title: '앱을 업데이트하면 참여할 수 있어요', buttonText: 'confirm' },
};
