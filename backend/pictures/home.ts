/*
 * Draws the scenes of the home screen as SVG: cosmetics on a podium, photos of single cosmetics,
 * and speech bubbles. A file name is split into an id and a photo number, a callback looks up the
 * stage, tone and cosmetics for that id, and the scene or photo is drawn from these. One Sketch
 * per picture supplies the gradients and then wraps the finished content. An unknown id or hint
 * gives undefined.
 */
import { productsOf } from '../graphql/resolvers/homeContents';
import { world } from '../world';
import { firstShade } from '../world/home/shelves';
import { darker, lighter } from './color';
import { drawProduct, PRODUCT_SIZE } from './product';
import { drawReviewPhoto } from './scenes';
import { box, FLOOR, koreanFonts, Sketch, text } from './sketch';

/** Where the cosmetics stand, clear of the words that the app writes over the picture. */
type Stage = {
  width: number;
  height: number;
  /**
   * The middle of the podium; with the floor it becomes the origin of everything that stands
   * there.
   */
  x: number;
  /**
   * Height of the podium's top, measured from the picture's upper edge.
   */
  floor: number;
  scale: number;
  /** Dark steps lead down from the podium, where a picture shows both whole and under words. */
  hasSteps?: boolean;
};

/**
 * The keys banner, hot and story are looked up by a feature's kind. The podium is 380 units wide
 * before scaling, so the banner's reaches from 570 to 950 and leaves the left side free.
 */
const stages = {
  banner: { width: 990, height: 540, x: 760, floor: 440, scale: 1 },
  hot: { width: 720, height: 1400, x: 360, floor: 640, scale: 1.35 },
  story: { width: 800, height: 800, x: 400, floor: 630, scale: 1.6 },
  trend: { width: 800, height: 800, x: 400, floor: 440, scale: 1.15, hasSteps: true },
  battle: { width: 720, height: 420, x: 360, floor: 350, scale: 0.95 },
} satisfies Record<string, Stage>;

/**
 * The wall is 52 high and darker than the top by 0.2, which makes the edge visible.
 */
const drawStep = (sketch: Sketch, tone: string, rx: number, y: number, shade: number) => {
  const ry = rx * 0.22;
  const [top, side] = [darker(tone, shade), darker(tone, shade + 0.2)];
  return (
    `<path d="M${-rx} ${y}v52a${rx} ${ry} 0 0 0 ${2 * rx} 0v-52z" fill="${sketch.cylinder(side, 0.08)}"/>` +
    `<ellipse cy="${y}" rx="${rx}" ry="${ry}" fill="${top}"/>`
  );
};

/** Cosmetics on a podium before a lit arch, on a ground deep enough for white words. */
function drawStage(
  { width, height, x, floor, scale, hasSteps }: Stage,
  tone: string,
  cosmeticIds: readonly string[],
) {
  const sketch = new Sketch();
  const wall = sketch.slanted([
    [0, darker(tone, 0.12)],
    [1, lighter(tone, 0.28)],
  ]);
  const ground = sketch.down([
    [0, tone],
    [1, darker(tone, 0.38)],
  ]);
  const arch = sketch.down([
    [0, lighter(tone, 0.82)],
    [1, lighter(tone, 0.45)],
  ]);
  const pearl = sketch.glow(
    [
      [0, '#ffffff', 0.85],
      [1, '#ffffff', 0.12],
    ],
    'cx=".35" cy=".3"',
  );

  // The first cosmetic stands in the middle at full size, the second to its left and the third to
  // its right, both at 0.74. Further ids are ignored.
  const cosmetics = cosmeticIds.slice(0, 3).map((id, index) => {
    const { cosmetic, chasu } = firstShade(id);
    const [shift, size] = index === 0 ? [0, 1] : [index === 1 ? -112 : 112, 0.74];
    // Moves a product's own picture so that its middle lies at the shift and its FLOOR line at y
    // 6, or at -10 for the two that stand further back.
    const place = `${shift - (PRODUCT_SIZE / 2) * size} ${(index === 0 ? 6 : -10) - FLOOR * size}`;
    return `<g transform="translate(${place}) scale(${size})">${drawProduct(sketch, cosmetic, chasu)}</g>`;
  });
  const pearls = [
    [-196, -250, 17],
    [188, -300, 11],
    [204, -150, 22],
    [-172, -318, 7],
  ].map(([cx, cy, r]) => `<circle cx="${cx}" cy="${cy}" r="${r}" fill="${pearl}"/>`);
  // The arch's foot lies at -26 inside the scaled group, so this puts the horizon exactly under
  // it: 414 for the banner, where the floor is at 440.
  const horizon = floor - 26 * scale;
  // The wide lower step is painted first, so that the upper one covers its back.
  const steps = hasSteps
    ? [drawStep(sketch, tone, 470, 112, 0.2), drawStep(sketch, tone, 300, 52, 0.08)]
    : [];
  // SVG paints in the order of the text: wall, ground, arch, steps, pearls, podium, cosmetics.
  // Those are reversed, so that the first one comes last and stands in front.
  return sketch.svg(
    width,
    height,
    box(0, 0, width, height, 0, wall) +
      box(0, horizon, width, height, 0, ground) +
      `<g transform="translate(${x} ${floor}) scale(${scale})">` +
      `<path d="M-150-26v-170a150 150 0 0 1 300 0v170z" fill="${arch}"/>${steps.join('')}${pearls.join('')}` +
      sketch.shadow(0, 40, 330, 34) +
      `<path d="M-190 0v30a190 32 0 0 0 380 0v-30z" fill="${sketch.cylinder(lighter(tone, 0.55), 0.3)}"/>` +
      `<ellipse rx="190" ry="32" fill="${lighter(tone, 0.8)}"/>${cosmetics.toReversed().join('')}</g>`,
  );
}

/** "7001.jpg" is the stage of a feature or trend, "7001_2.jpg" a photo inside it. */
function drawFile(name: string, find: (id: number) => [Stage, string, string[]] | undefined) {
  const [id = 0, photo] = name.split('_').map((part) => Number.parseInt(part, 10));
  const found = find(id);
  // A photo number that is missing, zero or not a number means the stage itself.
  if (!found || !photo) return found && drawStage(...found);
  const [, , cosmeticIds] = found;
  // Photo numbers start at 1 and wrap around: with three cosmetics, "7001_4.jpg" shows the first
  // again.
  return drawReviewPhoto(firstShade(cosmeticIds[(photo - 1) % cosmeticIds.length]!).cosmetic, name);
}

export const drawFeatureFile = (name: string) =>
  drawFile(name, (id) => {
    const feature = world.features.get(id);
    if (!feature) return undefined;
    const sold = productsOf(feature).map(({ cosmeticId }) => cosmeticId);
    // A feature without products on sale shows the cosmetics listed on the feature itself.
    return [stages[feature.kind], feature.tone, sold.length > 0 ? sold : feature.cosmeticIds];
  });

export const drawTrendFile = (name: string) =>
  drawFile(name, (id) => {
    const trend = world.trends.get(id);
    return trend && [stages.trend, trend.tone, trend.cosmeticIds];
  });

/**
 * Shows the first cosmetic of each battle, of which the stage takes three. It needs no name, so
 * any file in its folder gets this picture.
 */
export const drawBattleHeader = () =>
  drawStage(
    stages.battle,
    '#6d58b8',
    world.battles.all().map(({ cosmeticIds: [id = ''] }) => id),
  );

/** What a hint says, and where along its width it points. */
const hints: Record<string, [words: string, width: number, pointer: number] | undefined> = {
  tip_daily_event: ['쇼핑머니 받기', 300, 0.72],
  matching_discount_tip: ['매칭하고 할인!', 274, 0.5],
};

export function drawHint(name: string) {
  const hint = hints[name];
  if (!hint) return undefined;
  const [words, width, pointer] = hint;
  // The pointer's tip is at 0.72 × 300 = 216 for the daily event. Its base ends at y 20, two units
  // inside the bubble that starts at 18, so that no gap shows between them.
  return new Sketch().svg(
    width,
    84,
    `<path d="M${width * pointer} 2l14 18h-28z" fill="#2c2c2c"/>` +
      box(0, 18, width, 66, 33, '#2c2c2c') +
      text(width / 2, 63, words, {
        size: 33,
        color: '#ffffff',
        family: koreanFonts,
        weight: 700,
        width: width - 40,
      }),
  );
}
