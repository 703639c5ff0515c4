import { brandMark } from './brandMark';
import type { Article } from './containers';
import { darker, isDark, lighter, mix } from './color';
import { box, type Sketch } from './sketch';

const FLOOR = 336;

const inkOn = (color: string) => (isDark(color) ? '#f6e9df' : '#5a4541');

/** A stroke of the product itself, so that the colour can be judged. */
const smear = (sketch: Sketch, shade: string, transform: string) => {
  const paste = sketch.slanted([
    [0, lighter(shade, 0.35)],
    [0.35, shade],
    [0.75, darker(shade, 0.08)],
    [1, lighter(shade, 0.2)],
  ]);
  return (
    `<g transform="${transform}"><path d="M4 26C18 4 60 2 92 8c30 5 44 2 52 12 6 8-8 14-24 16-34 5-60 2-86 8C16 48-6 44 4 26z" fill="${paste}"/>` +
    `<path d="M20 22c26-10 60-8 100-4M28 34c30-6 54-4 84-6" stroke="#fff" stroke-opacity=".28" stroke-width="3" fill="none" stroke-linecap="round"/></g>`
  );
};

export function lipstick(sketch: Sketch, { brand, color, shade }: Article) {
  const metal = sketch.metal('#dcc3a6');
  return (
    sketch.shadow(162, FLOOR, 74) +
    `<path d="M142 216v-74q4-30 40-44v118z" fill="${sketch.cylinder(shade, 0.45)}"/>` +
    `<path d="M142 142q4-30 40-44-6 30-40 44z" fill="${lighter(shade, 0.3)}" opacity=".8"/>` +
    box(137, 206, 50, 42, 2, metal) +
    box(130, 244, 64, 92, 4, sketch.cylinder(color, 0.5)) +
    brandMark(brand, 162, 296, { size: 10, color: inkOn(color), width: 54 }) +
    sketch.shadow(252, FLOOR, 74) +
    box(220, 192, 64, 144, 5, sketch.cylinder(color, 0.5)) +
    box(220, 322, 64, 6, 0, metal) +
    smear(sketch, shade, 'translate(226 96) rotate(-14) scale(.8)')
  );
}

export function tint(sketch: Sketch, { brand, color, shade }: Article) {
  return (
    smear(sketch, shade, 'translate(204 216) rotate(-18)') +
    sketch.shadow(168, FLOOR, 66) +
    box(140, 196, 56, 140, 9, sketch.cylinder(shade, 0.5)) +
    // The thick clear wall of the tube.
    box(140, 196, 56, 140, 9, 'none', 'stroke="#fff" stroke-opacity=".55" stroke-width="4"') +
    box(140, 322, 56, 14, 7, '#ffffff', 'opacity=".45"') +
    box(143, 78, 50, 120, 6, sketch.cylinder(color, 0.55)) +
    box(143, 190, 50, 6, 0, sketch.metal('#dcc3a6')) +
    `<g transform="rotate(-90 168 266)">${brandMark(brand, 168, 271, { size: 15, color: isDark(shade) ? '#fff5f0' : '#5b2f31', width: 104 })}</g>`
  );
}

/** A pan of pressed powder, seen from above. */
const pan = (sketch: Sketch, [x, y, radius]: [number, number, number], shade: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius + 3}" fill="${sketch.slanted([
    [0, '#a99c93'],
    [1, '#ffffff'],
  ])}"/>` +
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${sketch.slanted([
    [0, lighter(shade, 0.25)],
    [0.5, shade],
    [1, darker(shade, 0.08)],
  ])}"/>`;

export function compact(sketch: Sketch, { brand, color, shade }: Article) {
  const petals = [0, 45, 90, 135].map(
    (angle) => `<ellipse cx="164" cy="226" rx="11" ry="50" transform="rotate(${angle} 164 226)"/>`,
  );
  return (
    sketch.shadow(176, 318, 200, 30) +
    // The closed lid lies behind the open pan.
    `<circle cx="252" cy="152" r="78" fill="${darker(color, 0.22)}"/>` +
    `<circle cx="250" cy="149" r="77" fill="${sketch.slanted([
      [0, lighter(color, 0.5)],
      [0.5, color],
      [1, darker(color, 0.12)],
    ])}"/>` +
    brandMark(brand, 262, 140, { size: 17, color: inkOn(color), width: 112 }) +
    `<circle cx="166" cy="230" r="94" fill="${darker(color, 0.25)}"/>` +
    `<circle cx="164" cy="226" r="93" fill="${sketch.slanted([
      [0, lighter(color, 0.4)],
      [1, darker(color, 0.1)],
    ])}"/>` +
    pan(sketch, [164, 226, 76], shade) +
    `<g fill="none" stroke="${darker(shade, 0.16)}" stroke-opacity=".55" stroke-width="1.6">${petals.join('')}<circle cx="164" cy="226" r="64"/></g>`
  );
}

export function cushion(sketch: Sketch, { brand, color, shade }: Article) {
  return (
    sketch.shadow(190, 322, 220, 26) +
    // The mirror lid, standing open.
    `<circle cx="200" cy="134" r="92" fill="${darker(color, 0.15)}"/>` +
    `<circle cx="200" cy="136" r="88" fill="${lighter(color, 0.3)}"/>` +
    `<circle cx="200" cy="138" r="77" fill="${sketch.slanted([
      [0, '#dfe7ec'],
      [0.45, '#f9fbfc'],
      [0.55, '#e3eaee'],
      [1, '#cfd9df'],
    ])}"/>` +
    `<path d="M108 236h184v34q0 52-92 52t-92-52z" fill="${sketch.cylinder(color, 0.55)}"/>` +
    `<ellipse cx="200" cy="238" rx="92" ry="40" fill="${lighter(color, 0.35)}"/>` +
    `<ellipse cx="200" cy="238" rx="78" ry="32" fill="${darker(shade, 0.12)}"/>` +
    `<ellipse cx="200" cy="240" rx="76" ry="30" fill="${sketch.slanted([
      [0, lighter(shade, 0.3)],
      [0.6, shade],
      [1, darker(shade, 0.05)],
    ])}"/>` +
    `<ellipse cx="178" cy="232" rx="36" ry="10" fill="#fff" opacity=".22"/>` +
    brandMark(brand, 200, 303, { size: 14, color: inkOn(color), width: 110 })
  );
}

export function palette(sketch: Sketch, { brand, color, shade }: Article) {
  const pans = paletteShades(shade).map((own, index) => {
    const [x, y] = [112 + (index % 3) * 60, 152 + Math.floor(index / 3) * 52];
    return (
      box(
        x,
        y,
        56,
        48,
        5,
        sketch.slanted([
          [0, lighter(own, 0.22)],
          [0.5, own],
          [1, darker(own, 0.08)],
        ]),
      ) + box(x, y, 56, 48, 5, 'none', 'stroke="#2a1a1c" stroke-opacity=".14"')
    );
  });
  return (
    sketch.shadow(204, 330, 230, 20) +
    box(
      94,
      66,
      212,
      70,
      10,
      sketch.slanted([
        [0, lighter(color, 0.5)],
        [0.6, color],
        [1, darker(color, 0.1)],
      ]),
    ) +
    brandMark(brand, 200, 108, { size: 20, color: inkOn(color), width: 160 }) +
    box(94, 134, 212, 196, 10, darker(color, 0.22)) +
    box(94, 134, 212, 192, 10, lighter(color, 0.18)) +
    pans.join('')
  );
}

/** Nine colours that go together, from the lightest to the deepest. */
export const paletteShades = (shade: string): string[] => [
  lighter(shade, 0.72),
  mix(lighter(shade, 0.5), '#f3d9c8', 0.4),
  lighter(shade, 0.32),
  mix(shade, '#e9b9a6', 0.5),
  shade,
  mix(shade, '#c98d7c', 0.5),
  darker(shade, 0.22),
  mix(darker(shade, 0.3), '#8a5a4a', 0.4),
  darker(shade, 0.58),
];

export function pencil(sketch: Sketch, { brand, color, shade }: Article) {
  const line = `M92 300c50-26 90 20 136-8s60-4 84-22`;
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
  const bristles = Array.from({ length: 17 }, (_, index) => {
    const y = 92 + index * 5.4;
    const reach = 9 + Math.sin((index / 16) * Math.PI) * 6;
    return `M${262 - reach} ${y}l${reach * 2} 3`;
  });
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
  return (
    sketch.shadow(166, FLOOR, 118) +
    `<path d="M166 112c9 0 13 10 19 24 14 34 41 70 41 124 0 46-28 76-60 76s-60-30-60-76c0-54 27-90 41-124 6-14 10-24 19-24z" fill="${foam}"/>` +
    sketch.shadow(266, FLOOR, 96) +
    `<path d="M266 190c7 0 10 8 14 18 10 22 30 40 30 74 0 34-20 54-44 54s-44-20-44-54c0-34 20-52 30-74 4-10 7-18 14-18z" fill="${foam}"/>`
  );
}

/** Two lenses on a wet surface: the ring of colour is what people choose. */
export function lens(sketch: Sketch, { brand, color, shade }: Article) {
  const iris = sketch.glow([
    [0, shade, 0],
    [0.4, shade, 0.05],
    [0.46, lighter(shade, 0.35), 0.9],
    [0.74, shade, 0.95],
    [0.82, darker(shade, 0.5), 0.9],
    [0.86, '#dfe9ef', 0.75],
    [1, '#ffffff', 0.9],
  ]);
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
