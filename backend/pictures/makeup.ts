/*
 * Draws five kinds of make-up as fragments of SVG, for a caller to place inside a picture. In
 * each, the article's color paints the case and its shade the product inside, and the sketch
 * passed in supplies the gradients that the fragments refer to. So a fragment has to end up in a
 * picture made by that same sketch. Parts are painted from back to front, and many overlap by a
 * few units to hide the seams, so neither their order nor their measures can be changed alone.
 */
import { brandMark } from './brandMark';
import { darker, inkOn, isDark, lighter, mix } from './color';
import type { Article } from './containers';
import { box, FLOOR, type Sketch } from './sketch';

/** A stroke of the product itself, so that the colour can be judged. */
const smear = (sketch: Sketch, shade: string, transform: string) => {
  // Light at both ends and deepest at 0.75, which makes the paste look raised and wet.
  const paste = sketch.slanted([
    [0, lighter(shade, 0.35)],
    [0.35, shade],
    [0.75, darker(shade, 0.08)],
    [1, lighter(shade, 0.2)],
  ]);
  // Drawn near the origin and about 150 wide; the caller's transform puts it in place. The two
  // pale lines are the traces of the stroke.
  return (
    `<g transform="${transform}"><path d="M4 26C18 4 60 2 92 8c30 5 44 2 52 12 6 8-8 14-24 16-34 5-60 2-86 8C16 48-6 44 4 26z" fill="${paste}"/>` +
    `<path d="M20 22c26-10 60-8 100-4M28 34c30-6 54-4 84-6" stroke="#fff" stroke-opacity=".28" stroke-width="3" fill="none" stroke-linecap="round"/></g>`
  );
};

export function lipstick(sketch: Sketch, { brand, color, shade }: Article) {
  // Used for the collar around the stick and for the ring at the foot of the cap, so that both
  // look like one metal.
  const metal = sketch.metal('#dcc3a6');
  // Each part hides the lower end of the one before: the coloured stick goes down to 216 behind a
  // collar that starts at 206, and the collar to 248 behind a base that starts at 244. The closed
  // cap stands to the right, with the smear above it.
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
  // The smear comes first, so that the tube lies over its edge. The brand is turned around 168,
  // 266, the middle of the tube, and therefore reads upwards; its width of 104 runs along the
  // tube's height of 140. Its colour depends on the shade and not on the case, because it is
  // printed on the part that shows the product.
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
  // Each ellipse crosses the centre and makes two petals, so four of them at steps of 45 degrees
  // give a flower of eight.
  const petals = [0, 45, 90, 135].map(
    (angle) => `<ellipse cx="164" cy="226" rx="11" ry="50" transform="rotate(${angle} 164 226)"/>`,
  );
  // Behind the lid and the pan's case lies a slightly larger, darker circle, moved a little down
  // and right, which shows as the thickness of the edge. The brand sits to the right of the lid's
  // middle, as the open pan covers its lower left.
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
  // The base is painted after the lid and covers its lower edge, where the two meet. The ellipses
  // then go inwards from the rim to the product, and the pale one on top is a reflection.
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
    // Fills rows of three from the upper left. Index 4, the unchanged shade, comes to 172, 204,
    // the middle of the palette.
    const [x, y] = [112 + (index % 3) * 60, 152 + Math.floor(index / 3) * 52];
    // Steps of 60 and 52 leave 4 units between pans of 56 by 48. The second box adds just a faint
    // outline.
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
  // The lid ends at 136, two units below the top of the base. The darker box is 4 units taller
  // than the light one over it and shows below as the front edge. There is room for three rows of
  // pans: the third ends at 304, the base at 326.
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
