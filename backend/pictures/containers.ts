/*
 * Turns an article's colours and words into the SVG of its container, with one exported function
 * per shape. The strings are painted in the order they are joined, so the shadow comes first and
 * later parts cover earlier ones. Simple upright vessels share body, cap and label, while the
 * others draw their own outline. Bodies are measured up from FLOOR, but lids, print and the
 * special outlines have fixed coordinates, so a change of FLOOR would pull them apart.
 */
import { brandMark } from './brandMark';
import { darker, inkOn, isDark, lighter, mix } from './color';
import { box, FLOOR, type Sketch, text } from './sketch';

export type Article = {
  /**
   * The id picks the lettering in brandMark; the brand's own colour is not used by the drawings
   * here, which take the article's colours.
   */
  brand: { id: number; englishName: string; color: string };
  /** The colour of the packaging. */
  color: string;
  /** The colour of what is inside. */
  shade: string;
  /**
   * Spaces matter: label() breaks the words into two rows at them, while jar and perfume print
   * them as one row.
   */
  label: string;
  /**
   * Printed by label() only, after Hangul syllables are taken out. Jar, perfume and nail leave it
   * off.
   */
  volume: string;
};

/**
 * Prints brand, rule, words and volume downwards from `top`, centred on x = 200. `width` is the
 * room on the vessel, and the margins of 16 and 18 keep the print off its edges.
 */
function label({ brand, label: words, volume }: Article, top: number, width: number, ink: string) {
  const lines = words.toUpperCase().split(' ');
  // Rounding up gives the first row the extra word: three words become two and one. A single word
  // leaves the second row empty, and the filter drops it.
  const half = Math.ceil(lines.length / 2);
  const rows = [lines.slice(0, half).join(' '), lines.slice(half).join(' ')].filter(Boolean);
  // The volume follows the number of rows: with top 212 and two rows, the words stand at 242 and
  // 253 and the volume at 272.
  return (
    brandMark(brand, 200, top, { size: 17, color: ink, width: width - 16 }) +
    `<path d="M${200 - width * 0.12} ${top + 13}h${width * 0.24}" stroke="${ink}" stroke-width=".8" opacity=".6"/>` +
    rows
      .map((row, index) =>
        text(200, top + 30 + index * 11, row, { size: 8, color: ink, spacing: 0.8, width: width - 18 }),
      )
      .join('') +
    text(200, top + 38 + rows.length * 11, volume.replace(/[가-힣]+/g, ''), {
      size: 7,
      color: ink,
      spacing: 0.5,
    })
  );
}

/**
 * Shadow, vessel and a darker foot, standing on FLOOR and centred on 200. It must come before caps
 * and labels, since it would cover them.
 */
const body = (sketch: Sketch, article: Article, [width, height]: [number, number], radius: number) => {
  // A width of 104 starts at x 148.
  const [x, y] = [200 - width / 2, FLOOR - height];
  return (
    sketch.shadow(200, FLOOR, width) +
    box(x, y, width, height, radius, sketch.cylinder(article.color)) +
    // The bottom turns away from the light.
    box(
      x,
      FLOOR - 26,
      width,
      26,
      radius,
      sketch.down([
        [0, '#2a1a1c', 0],
        [1, '#2a1a1c', 0.16],
      ]),
    )
  );
};

/**
 * A lid with a highlight near its top and a dark line one unit above its lower edge, which sets it
 * off from the vessel. The highlight stops 3 units short of either side, so the width must stay
 * above 6.
 */
const cap = (
  sketch: Sketch,
  color: string,
  [x, y, width, height]: [number, number, number, number],
  radius = 5,
) =>
  box(x, y, width, height, radius, sketch.cylinder(color, 0.6)) +
  `<ellipse cx="${x + width / 2}" cy="${y + 3}" rx="${width / 2 - 3}" ry="2.4" fill="#fff" opacity=".35"/>` +
  `<path d="M${x} ${y + height - 1}h${width}" stroke="#2a1a1c" stroke-opacity=".28" stroke-width="1.5"/>`;

/**
 * Keeps the lid apart from the packaging: beige on dark colours, nearly white on light ones.
 */
const capColor = ({ color }: Article) => (isDark(color) ? '#d9c7b6' : '#fbfaf8');

export function bottle(sketch: Sketch, article: Article) {
  return (
    body(sketch, article, [104, 196], 16) +
    cap(sketch, capColor(article), [168, 94, 64, 48]) +
    label(article, 212, 104, inkOn(article.color))
  );
}

export function pump(sketch: Sketch, article: Article) {
  const color = capColor(article);
  // One fill serves collar, neck and head, so that they look like a single piece.
  const metal = sketch.cylinder(color, 0.6);
  return (
    body(sketch, article, [116, 178], 14) +
    box(193, 104, 14, 36, 3, metal) +
    box(170, 138, 60, 22, 5, metal) +
    `<path d="M150 92q0-12 14-12h54q14 0 14 12v6q0 8-10 8h-52l-12 4q-8 2-8-6z" fill="${metal}"/>` +
    `<path d="M160 84h56" stroke="#fff" stroke-width="2" stroke-linecap="round" opacity=".5"/>` +
    label(article, 218, 116, inkOn(article.color))
  );
}

export function dropper(sketch: Sketch, article: Article) {
  // The vessel is a little paler than the packaging colour. The body gets a copy of the article
  // with this colour, and the ink is chosen against it too, so that the contrast is judged on what
  // is really painted.
  const glass = mix(article.color, '#ffffff', 0.12);
  return (
    body(sketch, { ...article, color: glass }, [96, 138], 15) +
    // The serum shows through the glass above the label.
    `<path d="M160 206q40 8 80 0v12q-40 8-80 0z" fill="#fff" opacity=".22"/>` +
    box(176, 180, 48, 20, 4, sketch.cylinder(glass, 0.5)) +
    box(170, 154, 60, 34, 4, sketch.metal('#d8c3a2')) +
    `<path d="M181 156q-3-54 19-56t19 56z" fill="${sketch.cylinder(isDark(article.color) ? '#efe7df' : '#fbfaf8', 0.7)}"/>` +
    label(article, 244, 96, inkOn(glass))
  );
}

/**
 * Too low for label(): only the brand and one row of words go on the front, without rule or
 * volume.
 */
export function jar(sketch: Sketch, article: Article) {
  return (
    body(sketch, article, [176, 92], 20) +
    cap(sketch, capColor(article), [108, 192, 184, 56], 9) +
    brandMark(article.brand, 200, 284, { size: 18, color: inkOn(article.color), width: 140 }) +
    text(200, 302, article.label.toUpperCase(), {
      size: 8,
      color: inkOn(article.color),
      spacing: 0.8,
      width: 140,
    })
  );
}

/**
 * The label is given 150 of the vessel's 164 units.
 */
export function pads(sketch: Sketch, article: Article) {
  return (
    body(sketch, article, [164, 124], 16) +
    cap(sketch, capColor(article), [112, 176, 176, 40], 8) +
    label(article, 252, 150, inkOn(article.color))
  );
}

/**
 * Has no body() because its sides taper: 108 wide at y 78, 84 wide at y 294. The cap has that
 * lower width and starts at 292, overlapping by 2 so that no gap shows. The label may take 96, as
 * the tube is still 100 wide at y 150.
 */
export function tube(sketch: Sketch, article: Article) {
  const fill = sketch.cylinder(article.color, 0.55);
  return (
    sketch.shadow(200, FLOOR, 84) +
    `<path d="M146 78h108l-12 216h-84z" fill="${fill}"/>` +
    // The pressed end has fine teeth.
    box(144, 66, 112, 16, 2, sketch.cylinder(lighter(article.color, 0.15), 0.4)) +
    `<path d="M148 70v9M156 70v9M164 70v9M172 70v9M180 70v9M188 70v9M196 70v9M204 70v9M212 70v9M220 70v9M228 70v9M236 70v9M244 70v9M252 70v9" stroke="#2a1a1c" stroke-opacity=".1"/>` +
    cap(sketch, capColor(article), [158, 292, 84, 44], 7) +
    label(article, 150, 96, inkOn(article.color))
  );
}

export function spray(sketch: Sketch, article: Article) {
  // The nozzle has to be drawn before the clear overcap, whose half-transparent stops let it show
  // through.
  return (
    body(sketch, article, [82, 176], 12) +
    box(184, 138, 32, 24, 3, sketch.cylinder('#ffffff', 0.5)) +
    `<path d="M166 164v-58q0-12 12-12h44q12 0 12 12v58z" fill="${sketch.across([
      [0, '#b9c4cc', 0.5],
      [0.2, '#ffffff', 0.85],
      [0.5, '#e6ecef', 0.35],
      [1, '#a9b5bd', 0.55],
    ])}"/>` +
    label(article, 216, 82, inkOn(article.color))
  );
}

export function sachet(sketch: Sketch, article: Article) {
  const { color } = article;
  // Light falls from one corner to the other, with the true colour at 45% of the way.
  const front = sketch.slanted([
    [0, lighter(color, 0.45)],
    [0.45, color],
    [1, darker(color, 0.1)],
  ]);
  // The shadow stays outside the rotated group, so it lies level while the sachet leans by 4
  // degrees. The label is inside and leans along.
  return (
    sketch.shadow(200, FLOOR, 190) +
    `<g transform="rotate(-4 200 200)">` +
    box(112, 66, 176, 266, 5, front) +
    `<path d="M112 84h176M112 314h176" stroke="#fff" stroke-opacity=".5" stroke-width="2"/>` +
    `<path d="M112 74h176M112 323h176" stroke="#2a1a1c" stroke-opacity=".12" stroke-width="7" stroke-dasharray="2 2"/>` +
    `<path d="M112 92l176 96v-70l-86-34z" fill="#fff" opacity=".14"/>` +
    `<ellipse cx="200" cy="246" rx="44" ry="54" fill="#fff" opacity=".85"/>` +
    `<path d="M178 236q8 6 16 0M206 236q8 6 16 0M190 266q10 7 20 0M200 244v10" stroke="${darker(color, 0.3)}" fill="none" stroke-width="2" stroke-linecap="round"/>` +
    label(article, 124, 150, inkOn(color)) +
    `</g>`
  );
}

/**
 * Two objects side by side, each with its own shadow: the case centred on 176 and the cap on 272.
 * label() centres on 200, hence the shift by -24.
 */
export function stick(sketch: Sketch, article: Article) {
  const { color } = article;
  return (
    sketch.shadow(176, FLOOR, 88) +
    // The balm stands out of its case, the cap beside it.
    `<path d="M142 190v-44q0-40 34-40t34 40v44z" fill="${sketch.cylinder('#fbf7ee', 0.7)}"/>` +
    box(136, 186, 80, 150, 12, sketch.cylinder(color)) +
    box(136, 186, 80, 12, 5, sketch.cylinder(darker(color, 0.08), 0.3)) +
    `<g transform="translate(-24 0)">${label(article, 246, 80, inkOn(color))}</g>` +
    sketch.shadow(272, FLOOR, 84) +
    box(230, 214, 84, 122, 16, sketch.cylinder(lighter(color, 0.15), 0.6))
  );
}

export function perfume(sketch: Sketch, article: Article) {
  // The liquid takes the packaging colour, thinned with 35% white, and not the article's shade.
  const juice = mix(article.color, '#ffffff', 0.35);
  // The liquid's box sits 12 units inside the glass at the sides, which leaves a thick clear wall.
  // The print has its own pale plate, so its ink is fixed and need not follow the article's
  // colour.
  return (
    sketch.shadow(200, FLOOR, 160) +
    box(
      126,
      178,
      148,
      158,
      12,
      sketch.slanted([
        [0, '#ffffff', 0.95],
        [0.5, '#e9ecee', 0.8],
        [1, '#c9d0d4', 0.9],
      ]),
    ) +
    box(
      138,
      196,
      124,
      126,
      7,
      sketch.slanted([
        [0, lighter(juice, 0.5)],
        [0.6, juice],
        [1, darker(juice, 0.12)],
      ]),
    ) +
    `<path d="M146 202l22-2-18 116h-6z" fill="#fff" opacity=".4"/>` +
    box(184, 158, 32, 22, 3, sketch.metal('#d8c3a2')) +
    box(168, 96, 64, 66, 6, sketch.cylinder('#3a302e', 0.35)) +
    box(160, 232, 80, 56, 2, '#fffdf9', 'opacity=".92"') +
    brandMark(article.brand, 200, 256, { size: 13, color: '#3a302e', width: 70 }) +
    text(200, 272, article.label.toUpperCase(), { size: 6.5, color: '#3a302e', spacing: 0.5, width: 70 })
  );
}

export function nail(sketch: Sketch, article: Article) {
  // The lacquer is seen through the bottle, so the shade colours it and decides the ink; the
  // packaging colour plays no part.
  const { shade } = article;
  return (
    sketch.shadow(200, FLOOR, 104) +
    box(148, 226, 104, 110, 22, sketch.cylinder(shade, 0.65)) +
    `<path d="M158 244q4-10 12-10v84q-10-4-12-16z" fill="#fff" opacity=".35"/>` +
    `<path d="M176 232l5-134q1-10 19-10t19 10l5 134z" fill="${sketch.cylinder('#2b2728', 0.4)}"/>` +
    brandMark(article.brand, 200, 294, { size: 12, color: isDark(shade) ? '#fff' : '#4a2f30', width: 82 })
  );
}
