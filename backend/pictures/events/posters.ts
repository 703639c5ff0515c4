/*
 * Supplies the layouts shared by the event pictures: grounds, product displays, headings, cards,
 * strips, buttons and small print. Most layouts go through onGround, which makes the sketch, lets
 * a callback draw on it and puts the tone underneath. Ink is derived from the tone with inkOf, so
 * a caller chooses one colour and gets readable writing. Measures are fixed for a width of 720,
 * and heights vary with the content.
 */
import { ranking } from '../../world/rankings';
import { darker, isDark, lighter } from '../color';
import { pictogram } from '../icons';
import { drawProduct, PRODUCT_SIZE } from '../product';
import { box, FLOOR, koreanFonts, Sketch, text } from '../sketch';

// Everything here is twice the size in which it is shown.
export const WIDE = 720;

/**
 * White on dark tones; otherwise the tone itself, darkened by 80%, so that the writing keeps its
 * tinge.
 */
export const inkOf = (tone: string) => (isDark(tone) ? '#ffffff' : darker(tone, 0.8));

/**
 * Weight falls back to 700 in write(). Leave `anchor` out to give the middle of a line as x, or
 * use 'start' to give its left end.
 */
type Writing = { size: number; color: string; weight?: number; anchor?: 'start'; width?: number };

/** One or more lines; `y` is the foot of the first. */
export const write = (x: number, y: number, words: string, style: Writing) =>
  words
    .split('\n')
    .map((line, index) =>
      text(x, y + index * style.size * 1.3, line, { family: koreanFonts, weight: 700, ...style }),
    )
    .join('');

/**
 * The callback must draw with the sketch it is given, because that one also wraps the finished
 * picture. The ground goes in front of the body in the string, and so lies beneath it.
 */
export function onGround(width: number, height: number, tone: string, draw: (sketch: Sketch) => string) {
  const sketch = new Sketch();
  const body = draw(sketch);
  return sketch.svg(width, height, box(0, 0, width, height, 0, tone) + body);
}

/** The two best cosmetics of a rank category before a disc, with a pictogram over their shoulder. */
export function display(
  sketch: Sketch,
  x: number,
  floor: number,
  scale: number,
  { shows, icon }: { shows: string; icon: string },
) {
  // Centres the two at -65 and 65 and lifts them by FLOOR, so that their feet stand on y 0 of the
  // group. A category with a single ranked cosmetic shows just that one, left of the middle.
  const products = ranking('C', shows)
    .slice(0, 2)
    .map(
      ({ cosmetic, chasu }, index) =>
        `<g transform="translate(${index * 130 - 65 - PRODUCT_SIZE / 2} ${-FLOOR})">${drawProduct(sketch, cosmetic, chasu)}</g>`,
    );
  // Scaling happens around the point (x, floor), so the products stay on the floor at any scale.
  // At floor 280 and scale 0.68 the disc's centre is about 88 above it.
  return (
    `<g transform="translate(${x} ${floor}) scale(${scale})"><circle cy="-130" r="190" fill="#fff" opacity=".4"/>` +
    `${products.join('')}${pictogram(icon, 130, -262, 104)}</g>`
  );
}

/**
 * Covers its whole area and hides what was drawn before, so call it first.
 */
export const shine = (sketch: Sketch, width: number, height: number, tone: string) =>
  box(
    0,
    0,
    width,
    height,
    0,
    sketch.down([
      [0, lighter(tone, 0.55)],
      [1, tone],
    ]),
  );

/** A small line over a large one, in the middle of a band. */
export const headline = (height: number, tone: string, over: string, title: string, top = height * 0.32) =>
  onGround(WIDE, height, tone, () => {
    const color = inkOf(tone);
    return (
      write(360, top, over, { size: 27, color, weight: 500 }) +
      write(360, top + 72, title, { size: 50, color, width: 640 })
    );
  });

export type Step = [icon: string, title: string, line: string];

/** White cards under a heading. */
export function steps(tone: string, heading: string, rows: Step[], height = 206 + rows.length * 168) {
  // The default height gives a pitch of 168. A height passed in spreads the cards, up to 204: four
  // rows in 1040 would get 208.5 and are held at 204, leaving more room below.
  const pitch = Math.min(204, (height - 206) / rows.length);
  const cards = rows.map(([icon, title, line], index) => {
    const top = 170 + index * pitch;
    // A card is 24 shorter than the pitch, which makes the gap. For a pitch of 168 the first runs
    // from 170 to 314, with its middle at 242.
    const middle = top + (pitch - 24) / 2;
    return (
      box(40, top, 640, pitch - 24, 24, '#ffffff') +
      pictogram(icon, 118, middle, 80) +
      write(190, middle - 6, title, { size: 31, color: '#2c2c2c', anchor: 'start', width: 460 }) +
      write(190, middle + 36, line, { size: 25, color: '#767676', weight: 400, anchor: 'start', width: 460 })
    );
  });
  return onGround(
    WIDE,
    height,
    tone,
    () => write(360, 112, heading, { size: 42, color: inkOf(tone), width: 640 }) + cards.join(''),
  );
}

/**
 * The writing's foot lies 11 below the middle, which centres letters of size 31 by eye. No ground
 * is laid, so nothing is painted outside rounded corners.
 */
export const buttonPicture = (width: number, height: number, radius: number, fill: string, words: string) =>
  new Sketch().svg(
    width,
    height,
    box(0, 0, width, height, radius, fill) +
      write(width / 2, height / 2 + 11, words, { size: 31, color: inkOf(fill) }),
  );

/** A strip that invites a press. */
export const strip = (height: number, tone: string, icon: string, title: string, line: string) =>
  onGround(WIDE, height, tone, () => {
    // Writing may reach from 48 to 548; the pictogram, 92 wide around 620, begins at 574.
    const style = { color: inkOf(tone), anchor: 'start', width: 500 } as const;
    return (
      write(48, height / 2 - 6, title, { ...style, size: 32 }) +
      write(48, height / 2 + 36, line, { ...style, size: 25, weight: 400 }) +
      pictogram(icon, 620, height / 2, 92)
    );
  });

/**
 * Grows by 44 per line, so the space under the last stays 62. Each entry should be one row without
 * a line break, as the next entry's place does not allow for a second.
 */
export const smallPrint = (lines: string[]) =>
  onGround(WIDE, 150 + lines.length * 44, '#f3f3f3', () => {
    const style = { color: '#5c5c5c', anchor: 'start', width: 640 } as const;
    return (
      write(40, 76, '유의 사항', { ...style, size: 28 }) +
      lines
        .map((line, index) => write(40, 132 + index * 44, `· ${line}`, { ...style, size: 24, weight: 400 }))
        .join('')
    );
  });
