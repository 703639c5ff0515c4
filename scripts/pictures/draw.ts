import fluent from '@iconify-json/fluent-emoji-flat/icons.json';
import lucide from '@iconify-json/lucide/icons.json';
import { color } from '../../src/theme/colors';

/** A drawing in points of the 360-wide design. */
export interface Picture {
  width: number;
  height: number;
  body: string;
  /** It fills whatever place it is given, and has no proportions to keep. */
  isWash?: boolean;
}

export type Pictures = Record<string, Picture>;

export const ink = color.black3;
export const pink = color.primary_pink;
export const sky = color.primary_skyblue;
export const blue = color.blue1;
export const white = color.white;
export const gray = color.gray_400;
export const pale = color.gray_150;
export const yellow = '#ffc329';
export const red = '#ff4d5e';

export const picture = (width: number, height: number, ...parts: string[]): Picture => ({
  width,
  height,
  body: parts.join(''),
});

const round = (value: number) => Number(value.toFixed(2));

/** Draws one picture inside another, as wide as asked. */
export const place = (part: Picture, x: number, y: number, width = part.width, turn = 0) => {
  const scale = round(width / part.width);
  if (!x && !y && !turn && scale === 1) return part.body;
  const turned = turn ? ` rotate(${turn} ${part.width / 2} ${part.height / 2})` : '';
  return `<g transform="translate(${round(x)} ${round(y)}) scale(${scale})${turned}">${part.body}</g>`;
};

export const centred = (part: Picture, x: number, y: number, width = part.width, turn = 0) =>
  place(part, x - width / 2, y - ((part.height / part.width) * width) / 2, width, turn);

export const rect = (
  x: number,
  y: number,
  width: number,
  height: number,
  r: number,
  fill: string,
  more = '',
) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${r}" fill="${fill}" ${more}/>`;

export const circle = (x: number, y: number, r: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`;

export const path = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;

/** Lines grow slower than the picture, so that small icons stay clear and large ones light. */
export const weight = (size: number) => round(0.78 + size * 0.036);

export const stroke = (d: string, paint: string, width: number, fill = 'none') =>
  `<path d="${d}" fill="${fill}" stroke="${paint}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

interface LineOptions {
  /** The size of the drawing within its box. */
  drawn?: number;
  fill?: string;
  width?: number;
}

/** A line icon in a square box. */
export function line(name: string, size: number, paint: string = ink, options: LineOptions = {}): Picture {
  const { drawn = size, fill = 'none', width = weight(drawn) } = options;
  const icon = (lucide.icons as Record<string, { body: string }>)[name];
  if (!icon) throw new Error(`No line icon ${name}`);
  const body = icon.body
    .replaceAll('fill="none"', `fill="${fill}"`)
    .replaceAll('currentColor', paint)
    .replaceAll('stroke-width="2"', `stroke-width="${round((width * 24) / drawn)}"`);
  const inset = (size - drawn) / 2;
  return picture(size, size, place({ width: 24, height: 24, body }, inset, inset, drawn));
}

export function emoji(name: string, size: number, drawn = size): Picture {
  const icon = (fluent.icons as Record<string, { body: string }>)[name];
  if (!icon) throw new Error(`No emoji ${name}`);
  const inset = (size - drawn) / 2;
  return picture(size, size, place({ width: 32, height: 32, body: icon.body }, inset, inset, drawn));
}

let gradients = 0;

/** A gradient and the paint that refers to it. `angle` 0 runs to the right, 90 down. */
export function gradient(angle: number, ...stops: (string | [colour: string, opacity: number])[]) {
  gradients += 1;
  const id = `g${gradients}`;
  const at = (angle * Math.PI) / 180;
  const [x, y] = [Math.cos(at) / 2, Math.sin(at) / 2];
  const list = stops.map((stop, index) => {
    const [colour, opacity] = typeof stop === 'string' ? [stop, 1] : stop;
    const offset = round(index / (stops.length - 1));
    return `<stop offset="${offset}" stop-color="${colour}"${opacity === 1 ? '' : ` stop-opacity="${opacity}"`}/>`;
  });
  const ends = `x1="${round(0.5 - x)}" y1="${round(0.5 - y)}" x2="${round(0.5 + x)}" y2="${round(0.5 + y)}"`;
  return {
    paint: `url(#${id})`,
    define: `<linearGradient id="${id}" ${ends}>${list.join('')}</linearGradient>`,
  };
}

/** The app's two colours, softened where they meet on a large ground. */
export const bloom = gradient(25, '#f558e8', color.purple);
