/*
 * Draws makeup tools and contact lenses as SVG fragments without the svg element around them,
 * which is left to the caller. The functions take gradients from the Sketch they are given, so the
 * result belongs in a picture finished by that same Sketch. Shapes are joined back to front: what
 * comes later in the string covers what came before. The article's color paints the object itself,
 * while shade, where it is used, is the makeup or the iris.
 */
import { brandMark } from './brandMark';
import { darker, inkOn, lighter } from './color';
import type { Article } from './containers';
import { box, FLOOR, type Sketch } from './sketch';

export function pencil(sketch: Sketch, { brand, color, shade }: Article) {
  const line = `M92 300c50-26 90 20 136-8s60-4 84-22`;
  // The stroke of colour lies under the pencil, with a thin pale line on it as shine. The pencil
  // is drawn upright and then turned as a group. Its parts overlap by 2 so that no gap shows: the
  // body ends at 258 and the wood starts at 256, the wood ends at 288 and the point starts at 286.
  return (
    `<path d="${line}" stroke="${shade}" stroke-width="9" fill="none" stroke-linecap="round"/>` +
    `<path d="${line}" stroke="#fff" stroke-opacity=".15" stroke-width="2" fill="none" stroke-linecap="round"/>` +
    `<ellipse cx="214" cy="216" rx="150" ry="9" transform="rotate(-38 214 216)" fill="#4a342e" opacity=".16"/>` +
    `<g transform="rotate(52 200 190)">` +
    box(188, 62, 26, 196, 4, sketch.cylinder(color, 0.5)) +
    box(188, 128, 26, 5, 0, sketch.metal('#dcc3a6')) +
    `<path d="M188 256h26l-8 32h-10z" fill="${sketch.cylinder('#e7cfb4', 0.4)}"/>` +
    `<path d="M196 286h10l-5 14z" fill="${shade}"/>` +
    `<g transform="rotate(-90 201 194)">${brandMark(brand, 201, 198, { size: 12, color: inkOn(color), width: 96 })}</g></g>`
  );
}

export function mascara(sketch: Sketch, { brand, color, shade }: Article) {
  // Half a sine wave makes the bristles longest in the middle: reach is 9 at index 0, 15 at index
  // 8 and 9 again at index 16. Each line falls by 3 on its way across, which gives the slant.
  const bristles = Array.from({ length: 17 }, (_, index) => {
    const y = 92 + index * 5.4;
    const reach = 9 + Math.sin((index / 16) * Math.PI) * 6;
    return `M${262 - reach} ${y}l${reach * 2} 3`;
  });
  // The right-hand cap comes last because it hides the foot of the wand: the rod ends at y 212,
  // the cap begins at 208.
  return (
    sketch.shadow(156, FLOOR, 62) +
    box(130, 92, 52, 244, 14, sketch.cylinder(color, 0.5)) +
    box(130, 196, 52, 6, 0, sketch.metal('#dcc3a6')) +
    `<g transform="rotate(-90 156 268)">${brandMark(brand, 156, 273, { size: 15, color: inkOn(color), width: 110 })}</g>` +
    sketch.shadow(262, FLOOR, 62) +
    `<path d="M262 88v124" stroke="#6b6562" stroke-width="4" stroke-linecap="round"/>` +
    `<path d="${bristles.join('')}" stroke="${shade}" stroke-width="2.6" stroke-linecap="round"/>` +
    box(238, 208, 48, 128, 12, sketch.cylinder(color, 0.5))
  );
}

export function brush(sketch: Sketch, { brand, color }: Article) {
  // Metal is painted over the hair and the handle over the metal, each overlapping by 2. The hair
  // has a fixed brown; only the handle takes the article's color.
  return (
    `<ellipse cx="222" cy="228" rx="160" ry="12" transform="rotate(-52 222 228)" fill="#4a342e" opacity=".14"/>` +
    `<g transform="rotate(38 200 200)">` +
    `<path d="M166 136q-14-58 34-86 48 28 34 86z" fill="${sketch.cylinder('#8a6a58', 0.35)}"/>` +
    `<path d="M170 78q30-36 60 0-4-18-30-28-26 10-30 28z" fill="#f2ddd0" opacity=".75"/>` +
    `<path d="M166 134h68l-12 62h-44z" fill="${sketch.metal('#dcc3a6')}"/>` +
    `<path d="M178 194h44l-10 162q-12 12-24 0z" fill="${sketch.cylinder(color, 0.5)}"/>` +
    `<g transform="rotate(-90 200 266)">${brandMark(brand, 200, 270, { size: 13, color: inkOn(color), width: 90 })}</g></g>`
  );
}

export function sponge(sketch: Sketch, { color }: Article) {
  const foam = sketch.glow(
    [
      [0, lighter(color, 0.5)],
      [0.6, color],
      [1, darker(color, 0.16)],
    ],
    'cx=".36" cy=".5"',
  );
  // Both sponges share one gradient and end at y 336. The small one is painted second, as the two
  // overlap between x 222 and 226.
  return (
    sketch.shadow(166, FLOOR, 118) +
    `<path d="M166 112c9 0 13 10 19 24 14 34 41 70 41 124 0 46-28 76-60 76s-60-30-60-76c0-54 27-90 41-124 6-14 10-24 19-24z" fill="${foam}"/>` +
    sketch.shadow(266, FLOOR, 96) +
    `<path d="M266 190c7 0 10 8 14 18 10 22 30 40 30 74 0 34-20 54-44 54s-44-20-44-54c0-34 20-52 30-74 4-10 7-18 14-18z" fill="${foam}"/>`
  );
}

/** Two lenses on a wet surface: the ring of colour is what people choose. */
export function lens(sketch: Sketch, { brand, color, shade }: Article) {
  // The third number of a stop is its opacity. The centre is clear like a real lens, the colour
  // sits between 0.46 and 0.82, and a pale rim closes it.
  const iris = sketch.glow([
    [0, shade, 0],
    [0.4, shade, 0.05],
    [0.46, lighter(shade, 0.35), 0.9],
    [0.74, shade, 0.95],
    [0.82, darker(shade, 0.5), 0.9],
    [0.86, '#dfe9ef', 0.75],
    [1, '#ffffff', 0.9],
  ]);
  // The size is the radius; shadow and highlight scale with it, but the highlight's stroke stays 6
  // wide.
  const one = (x: number, y: number, size: number) =>
    sketch.shadow(x, y + size * 0.86, size * 1.7, size * 0.22) +
    `<circle cx="${x}" cy="${y}" r="${size}" fill="${iris}" stroke="#b9c8d2" stroke-opacity=".7"/>` +
    `<path d="M${x - size * 0.62} ${y - size * 0.44}q${size * 0.26}-${size * 0.36} ${size * 0.62}-${size * 0.4}" stroke="#fff" stroke-width="6" fill="none" stroke-linecap="round" opacity=".85"/>`;
  return (
    box(
      96,
      84,
      208,
      74,
      10,
      sketch.slanted([
        [0, lighter(color, 0.5)],
        [1, color],
      ]),
    ) +
    brandMark(brand, 200, 128, { size: 20, color: inkOn(color), width: 170 }) +
    one(146, 252, 62) +
    one(262, 266, 54)
  );
}
