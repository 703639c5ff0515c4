/*
 * Draws the SVG pictures of the skin types: portraits in two sizes, a cosmetics banner and three
 * guide pages. The two exported drawing functions read the wanted picture from the file name and
 * start a fresh Sketch. That one Sketch goes through the helpers, which take their gradients from
 * it, and finally wraps the joined shapes with svg(). The type's number is an index shared by
 * looks, skinTypes and skinPortraits, so these three lists must keep the same order.
 */
import { world } from '../world';
import { skinTypes } from '../world/codes/traits';
import { skinPortraits } from '../world/skinTexts';
import { darker, lighter } from './color';
import { drawIcon } from './icons';
import { drawProduct } from './product';
import { at, disc, INK, stroke, words } from './shapes';
import { box, Sketch } from './sketch';

/** A drop with a face, around its own middle; some 260 high. */
export function drop(sketch: Sketch, tone: string) {
  const body = sketch.slanted([
    [0, lighter(tone, 0.75)],
    [1, tone],
  ]);
  // The outline runs from y -140 to 122 and from x -102 to 102, so callers place it by its middle
  // and scale it with at(). Eyes and cheeks are mirrored by side: the eyes land at x -32 and 32.
  return (
    `<path d="M0-140C34-88 102-40 102 26A102 96 0 0 1-102 26C-102-40-34-88 0-140Z" fill="${body}" stroke="#fff" stroke-width="7" stroke-linejoin="round"/>` +
    stroke('M-70 8Q-66-28-38-56', '#ffffffcc', 10) +
    [-1, 1].map((side) => disc(side * 32, 30, 9, INK) + disc(side * 58, 54, 14, '#ff7fa8', 0.5)).join('') +
    stroke('M-15 54Q0 70 15 54', INK, 6)
  );
}

/**
 * The place in this list is the type's number. The guide shows 0 to 3 as the dry types and 4 to 7
 * as the oily ones, so moving an entry changes both its picture and its page.
 */
const looks = [
  ['#ffa8d2', 'cloud'],
  ['#7fd49a', 'cactus'],
  ['#ffae94', 'peach'],
  ['#d3a8ff', 'cherry-blossom'],
  ['#6cc4ff', 'sparkles'],
  ['#ffc861', 'croissant'],
  ['#ff8a9b', 'cherries'],
  ['#8fa6ff', 'cloud-with-rain'],
] as const;

/** A banner whose middle also fills an upright card: the cosmetics at its sides are cut off there. */
function drawCosmeticGuide(sketch: Sketch, tone: string, icon: string) {
  const lines = ['내 피부에는', '어떤 화장품?'].map((line, place) =>
    words(330, 66 + place * 46, line, 38, darker(tone, 0.78)),
  );
  // Takes the first cosmetic of each category, so both categories need at least one. The first
  // stands at x -30, partly off the left edge.
  const beside = [4010, 4030].map((categoryId, place) =>
    at(
      place ? 440 : -30,
      104,
      drawProduct(sketch, world.cosmetics.where('categoryId', categoryId)[0]!),
      0.64,
    ),
  );
  // Later shapes cover earlier ones: the drop comes after the cosmetics so that it stands in front
  // of them.
  return sketch.svg(
    660,
    360,
    box(0, 0, 660, 360, 0, lighter(tone, 0.65)) +
      disc(330, 240, 130, '#fff', 0.45) +
      beside.join('') +
      at(330, 246, drop(sketch, tone), 0.66) +
      at(404, 136, drawIcon(icon, 62)) +
      lines.join(''),
  );
}

/** "3" is the picture of a base type, "3_s" the small one, "3_cosmetics" its banner. */
export function drawSkinType(file: string) {
  // parseInt stops at the first character that is no digit, so "3_s" gives 3, where Number would
  // give NaN. A name without a leading number, or one above 7, finds no look and yields undefined.
  const look = looks[Number.parseInt(file, 10)];
  if (!look) return undefined;
  const [tone, icon] = look;
  const sketch = new Sketch();
  if (file.endsWith('_cosmetics')) return drawCosmeticGuide(sketch, tone, icon);
  if (file.endsWith('_s'))
    return sketch.svg(
      160,
      160,
      box(0, 0, 160, 160, 0, lighter(tone, 0.7)) + at(80, 84, drop(sketch, tone), 0.46),
    );
  const ground = sketch.down([
    [0, lighter(tone, 0.45)],
    [1, '#ffffff'],
  ]);
  return sketch.svg(
    720,
    760,
    box(0, 0, 720, 760, 0, ground) +
      disc(360, 410, 270, '#fff', 0.4) +
      sketch.shadow(340, 630, 230) +
      at(360, 420, drop(sketch, tone), 1.65) +
      at(490, 170, drawIcon(icon, 140)) +
      at(100, 460, drawIcon('sparkles', 80)),
  );
}

/** "skinTypeGuide_2_v1": how the types come about, then the dry and the oily ones. */
export function drawSkinTypeGuide(file: string) {
  const page = Number(file.split('_')[1]);
  const sketch = new Sketch();
  if (page === 1) {
    const lines = ['유분, 민감도, 수분 세 가지로 타입을 나누고', '트러블, 잡티, 탄력 고민을 더해 살펴봐요.'];
    return sketch.svg(
      720,
      300,
      words(360, 90, '여덟 가지 피부타입', 56, '#fff') +
        lines.map((line, place) => words(360, 170 + place * 46, line, 30, '#fff', 500)).join(''),
    );
  }
  const rows = [0, 1, 2, 3].map((row) => {
    // Row 2 is type 2 on page 2 and type 6 on page 3. Any page other than 1 and 2 gets the oily
    // types.
    const type = (page === 2 ? 0 : 4) + row;
    const [[tone], [call, mean]] = [looks[type]!, skinPortraits[type]!];
    return at(
      30,
      90 + row * 210,
      box(0, 0, 660, 190, 32, '#fff') +
        disc(105, 95, 70, lighter(tone, 0.7)) +
        at(105, 99, drop(sketch, tone), 0.4) +
        words(205, 58, call, 25, darker(tone, 0.4), 700, 'start') +
        words(205, 106, skinTypes[type]![0], 38, '#222', 700, 'start') +
        words(205, 150, mean, 26, '#666', 400, 'start'),
    );
  });
  return sketch.svg(
    720,
    960,
    words(360, 56, page === 2 ? '건성 타입' : '지성 타입', 38, '#fff') + rows.join(''),
  );
}
