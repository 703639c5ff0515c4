import { darker, lighter } from './color';

/** Where things stand in a square of 400. */
export const FLOOR = 336;

type Stop = [offset: number, color: string, opacity?: number];

/** Collects the gradients of one drawing. The light always falls from the upper left. */
export class Sketch {
  private defs: string[] = [];

  private define(tag: string, attributes: string, stops: Stop[]): string {
    const id = `g${this.defs.length}`;
    const list = stops
      .map(
        ([offset, color, opacity]) =>
          `<stop offset="${offset}" stop-color="${color}"${opacity === undefined ? '' : ` stop-opacity="${opacity}"`}/>`,
      )
      .join('');
    this.defs.push(`<${tag} id="${id}" ${attributes}>${list}</${tag}>`);
    return `url(#${id})`;
  }

  across(stops: Stop[]) {
    return this.define('linearGradient', '', stops);
  }

  down(stops: Stop[]) {
    return this.define('linearGradient', 'x2="0" y2="1"', stops);
  }

  slanted(stops: Stop[]) {
    return this.define('linearGradient', 'x2="1" y2="1"', stops);
  }

  glow(stops: Stop[], center = 'cx=".5" cy=".5"') {
    return this.define('radialGradient', `${center} r=".5"`, stops);
  }

  /** An upright cylinder of plastic or glass in soft daylight. */
  cylinder(color: string, gloss = 0.5) {
    return this.across([
      [0, darker(color, 0.2)],
      [0.07, darker(color, 0.06)],
      [0.2, lighter(color, gloss)],
      [0.3, lighter(color, gloss * 0.4)],
      [0.55, color],
      [0.88, darker(color, 0.2)],
      [1, darker(color, 0.08)],
    ]);
  }

  metal(color: string) {
    return this.across([
      [0, darker(color, 0.35)],
      [0.12, lighter(color, 0.25)],
      [0.24, lighter(color, 0.75)],
      [0.38, color],
      [0.62, darker(color, 0.25)],
      [0.8, lighter(color, 0.35)],
      [1, darker(color, 0.35)],
    ]);
  }

  /** Where a thing stands: dark at the contact, fading to the right, away from the light. */
  shadow(x: number, y: number, width: number, height = 22) {
    const soft = this.glow([
      [0, '#4a342e', 0.32],
      [0.55, '#4a342e', 0.14],
      [1, '#4a342e', 0],
    ]);
    const core = this.glow([
      [0, '#33211d', 0.5],
      [1, '#33211d', 0],
    ]);
    return (
      `<ellipse cx="${x + width * 0.12}" cy="${y}" rx="${width * 0.78}" ry="${height}" fill="${soft}"/>` +
      `<ellipse cx="${x}" cy="${y}" rx="${width * 0.54}" ry="${height * 0.3}" fill="${core}"/>`
    );
  }

  svg(width: number, height: number, body: string) {
    return (
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">` +
      `<defs>${this.defs.join('')}</defs>${body}</svg>`
    );
  }
}

export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  fill: string,
  more = '',
) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${more}/>`;

const escape = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

export const koreanFonts = 'Noto Sans KR, Noto Sans CJK KR, Apple SD Gothic Neo, Malgun Gothic, sans-serif';

type TextStyle = {
  size: number;
  color: string;
  family?: string;
  weight?: number;
  spacing?: number;
  width?: number;
  anchor?: 'start' | 'middle';
};

/** Text, centred unless `anchor` says otherwise; with `width` it is set smaller rather than wider than that. */
export function text(x: number, y: number, words: string, style: TextStyle) {
  const {
    color,
    family = 'Helvetica, Arial, sans-serif',
    weight = 400,
    spacing = 0,
    width,
    anchor = 'middle',
  } = style;
  const letters = Array.from(words).reduce((sum, letter) => sum + widthOf(letter), 0);
  const fit = width ? Math.min(1, width / (letters * style.size + words.length * spacing)) : 1;
  return (
    `<text x="${x}" y="${y}" text-anchor="${anchor}" font-family="${family}" font-size="${(style.size * fit).toFixed(1)}" ` +
    `font-weight="${weight}" letter-spacing="${(spacing * fit).toFixed(1)}" fill="${color}">${escape(words)}</text>`
  );
}

/** About, in units of the type size: SVG can't measure without a browser. */
function widthOf(letter: string) {
  if (/[가-힣]/.test(letter)) return 0.98;
  return /[A-Z]/.test(letter) ? 0.75 : 0.56;
}
