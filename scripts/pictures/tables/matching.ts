/*
 * Draws the pictures around matching: round icons for each kind, a score gauge, skin type cards
 * and larger intro scenes. The gauge is made of layers that share one middle: coloured sectors, a
 * white mask, pale numbers and one highlighted number per score. Its geometry comes from on, which
 * turns a share of the circle into a point, and step, which finds the place of a score's number.
 * Skin cards take their emoji and colours from two lists by the same index.
 */
import { color } from '../../../src/theme/colors';
import { centred, circle, ink, path, picture, white, type Picture, type Pictures } from '../draw';
import { letters } from '../lettering';
import { mascot } from '../mascot';
import { dropper, lipstick, pump } from '../products';
import { scene, things } from '../scene';
import { bubble } from '../signs';

/** What members can be matched by, each with its own calm colour. */
const kinds = {
  cosmetic: { thing: pump('#ffa9e6', '#9262ff'), ground: '#fff0ff', scale: 0.42 },
  personal: { thing: 'artist-palette', ground: '#f1ecff', scale: 0.64 },
  skin: { thing: 'droplet', ground: '#e6f5ff', scale: 0.6 },
  face: { thing: 'woman', ground: '#fff3e1', scale: 0.66 },
} as const;

/**
 * The thing is centred and sized as a share of the disc, so one entry in kinds serves each size:
 * cosmetic at 48 gives a pump of 20.16.
 */
const round = (kind: keyof typeof kinds, size: number): Picture => {
  const { thing, ground, scale } = kinds[kind];
  return picture(
    size,
    size,
    circle(size / 2, size / 2, size / 2, ground),
    things([[thing, size / 2, size / 2, size * scale]]),
  );
};

/**
 * One colour per score, from 1 to 8, so score 1 has index 0. The number 8 is also written into the
 * sector angles and into step, so adding a colour means changing those too. Sectors reach 2
 * percent into the next one to hide hairlines between them, and the last is capped at 8 so that it
 * does not run over the first.
 */
const scoreColours = ['#fc4f6f', '#ff78b5', '#fb6eff', '#ca63ff', '#9262ff', '#644eff', '#3f8cff', '#2067ff'];
/**
 * Gives a point on a circle as SVG path text. A turn of 0 is the top and 1 is back there,
 * clockwise because y grows downwards. With radius and middle 105, turn 0 gives 105.0 0.0 and turn
 * 0.25 gives 210.0 105.0.
 */
const on = (turn: number, radius: number, middle: number) => {
  const angle = (turn * 2 - 0.5) * Math.PI;
  return `${(middle + radius * Math.cos(angle)).toFixed(1)} ${(middle + radius * Math.sin(angle)).toFixed(1)}`;
};
/**
 * Middle of a score's sector on the 264 canvas, whose centre is 132. Score 1 lies at turn 0.0625,
 * which with radius 121 gives 178.3, 20.2. That radius is outside the white ring of the mask,
 * which ends at 113.
 */
const step = (score: number, radius: number) => {
  // The zeros only satisfy the type checker, as on always returns two numbers.
  const [x = 0, y = 0] = on((score - 0.5) / 8, radius, 132)
    .split(' ')
    .map(Number);
  return { x, y };
};

/** The gauge: coloured sectors, and a mask that leaves a ring of them. */
const gauge: Pictures = {
  cosmetics_matching_gauge_background: picture(
    210,
    210,
    ...scoreColours.map((fill, index) =>
      path(
        `M105 105L${on(index / 8, 105, 105)}A105 105 0 0 1 ${on(Math.min(index + 1.02, 8) / 8, 105, 105)}Z`,
        fill,
      ),
    ),
  ),
  cosmetics_matching_gauge_foreground: picture(
    264,
    264,
    circle(132, 132, 108, 'none', `stroke="${white}" stroke-width="10"`),
    circle(132, 132, 82, white),
  ),
  cosmetics_matching_title_off: picture(
    264,
    264,
    ...scoreColours.map((_, index) => {
      // The pale numbers all go into one picture.
      const { x, y } = step(index + 1, 121);
      return letters(`${index + 1}`, x, y, { size: 11, fill: '#c5d9ff', face: 'number' });
    }),
  ),
  ...Object.fromEntries(
    scoreColours.map((fill, index) => {
      // Uses the same radius as the pale numbers, so when this picture is laid over them its white
      // disc covers the pale number exactly.
      const { x, y } = step(index + 1, 121);
      return [
        `cosmetics_matching_gauge_title_on_${index + 1}`,
        picture(
          264,
          264,
          circle(x, y, 10, white),
          letters(`${index + 1}`, x, y, { size: 12, fill, face: 'number' }),
        ),
      ];
    }),
  ),
  wait_result: picture(
    40,
    8,
    circle(6, 4, 3.5, '#cccccc'),
    circle(20, 4, 3.5, '#cccccc'),
    circle(34, 4, 3.5, '#cccccc'),
  ),
};

/**
 * Matched by index with grounds below. Keep both at eight entries, because the names skinIntro_00
 * to skinIntro_07 also come from the index.
 */
const skins = [
  'droplet',
  'sun',
  'herb',
  'snowflake',
  'cherry-blossom',
  'hot-springs',
  'leaf-fluttering-in-wind',
  'sparkles',
];
const grounds: [string, string][] = [
  ['#dff1ff', '#a9d8ff'],
  ['#fff4d6', '#ffd98c'],
  ['#e6f7e4', '#b2e2b0'],
  ['#eef2ff', '#bccbff'],
  ['#ffeef5', '#ffc2dc'],
  ['#ffece4', '#ffbfa6'],
  ['#eafaf4', '#a9e6cf'],
  ['#f5ecff', '#d3b8ff'],
];
/**
 * One card for a skin type. An even index gets the happy mascot, an odd one the proud. Places are
 * shares of the card: at 220 by 300, the emoji sits at 176, 66 with size 48.4. Only cards wider
 * than 200 get round corners, so the 220 wide ones do and the 170 wide ones do not.
 */
const skin = (index: number, width: number, height: number) =>
  scene(
    width,
    height,
    [
      [mascot(index % 2 ? 'proud' : 'happy', 120), width / 2, height * 0.55, width * 0.66],
      [skins[index] as string, width * 0.8, height * 0.22, width * 0.22],
    ],
    {
      colours: grounds[index],
      r: width > 200 ? 20 : 0,
      lights: [[width * 0.2, height * 0.16, width * 0.24]],
    },
  );

/**
 * In the skinmatching names the number is just a label. Its position in the list picks the emoji
 * and colours, so 15 takes index 0 and 63 index 1; reordering the list would swap the cards.
 */
export const matching: Pictures = {
  ...gauge,
  cosmetic_matching_icon: round('cosmetic', 48),
  goodsMatch_icon: round('cosmetic', 80),
  cosmeticMatching_icon: round('cosmetic', 30),
  icon_cosmetics_matching: round('cosmetic', 28),
  cosmetic_matching_flag: picture(
    26,
    26,
    circle(13, 13, 13, color.purple),
    centred(mascot('happy', 22), 13, 12.5, 22),
  ),
  personal_color_matching_icon: round('personal', 48),
  personalColorMatch_icon: round('personal', 80),
  personalColor_updating_icon: round('personal', 99),
  skin_matching_icon_2: round('skin', 48),
  skin_icon: round('skin', 80),
  face_matching_icon: round('face', 48),
  faceMatch_icon: round('face', 80),
  icon_fmatch_mark: mascot('curious', 70),
  ai_msg: bubble(220, 44, 'AI가 얼굴을 살펴보고 있어요', { fill: ink, size: 14 }),

  ...Object.fromEntries(skins.map((_, index) => [`skinIntro_0${index}`, skin(index, 220, 300)])),
  ...Object.fromEntries(
    [15, 63, 39, 47, 31, 55, 7, 23].map((type, index) => [`skinmatching_${type}`, skin(index, 170, 180)]),
  ),

  matching_dynamic_img_1: scene(160, 160, [[pump('#ffa9e6', '#9262ff'), 80, 84, 74]], {
    colours: ['#fff0ff', '#ffd5ff'],
    r: 20,
  }),
  matching_dynamic_img_2: scene(160, 160, [[dropper('#a9d8ff', '#3f7fff'), 80, 84, 74]], {
    colours: ['#eaf6ff', '#c4e4ff'],
    r: 20,
  }),
  matching_dynamic_img_3: scene(160, 160, [[lipstick('#ff5d8f', '#3a2a4d'), 80, 84, 74]], {
    colours: ['#fff1f3', '#ffcdd8'],
    r: 20,
  }),
  matching_dynamic_img_4: scene(160, 160, [['sparkles', 80, 80, 84]], {
    colours: ['#f5efff', '#dccbff'],
    r: 20,
  }),
  cosmetic_matching_intro: scene(
    360,
    500,
    [
      [mascot('proud', 120), 180, 110, 150],
      [pump('#ffa9e6', '#9262ff'), 56, 110, 52, -10],
      [dropper('#a9d8ff', '#3f7fff'), 304, 116, 50, 10],
      [lipstick('#ff5d8f', '#3a2a4d'), 290, 380, 52, 14],
      ['sparkles', 76, 372, 54],
    ],
    { lights: [[180, 250, 240]] },
  ),
};
