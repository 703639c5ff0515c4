/*
 * Draws a single cosmetic, either bare for use in larger scenes or on a backdrop as a finished
 * SVG. The category picks the drawing function, and the chosen option gives the shade. All parts
 * of a picture register their gradients in the same sketch, which is turned into SVG last.
 */
import { world } from '../world';
import type { ProductKind } from '../world/categories';
import type { Cosmetic } from '../world/cosmetics';
import { optionsOf } from '../world/derive';
import { mix } from './color';
import * as containers from './containers';
import * as makeup from './makeup';
import { Sketch } from './sketch';
import * as tools from './tools';

/**
 * The type demands an entry for each `ProductKind`, so a new kind doesn't compile until it has a
 * drawing.
 */
const drawings: Record<ProductKind, (sketch: Sketch, article: containers.Article) => string> = {
  bottle: containers.bottle,
  pump: containers.pump,
  dropper: containers.dropper,
  jar: containers.jar,
  pads: containers.pads,
  tube: containers.tube,
  spray: containers.spray,
  mask: containers.sachet,
  stick: containers.stick,
  perfume: containers.perfume,
  nail: containers.nail,
  lipstick: makeup.lipstick,
  tint: makeup.tint,
  compact: makeup.compact,
  cushion: makeup.cushion,
  palette: makeup.palette,
  pencil: tools.pencil,
  mascara: tools.mascara,
  brush: tools.brush,
  sponge: tools.sponge,
  lens: tools.lens,
};

/**
 * Callers divide by this or multiply it to scale and turn a product, so it has to match the square
 * in which the drawing functions work.
 */
export const PRODUCT_SIZE = 400;

/** White at its upper and lower edge, as the cards are on which it stands. */
function backdrop(sketch: Sketch, tone: string) {
  const wall = sketch.down([
    [0, '#ffffff'],
    [0.35, mix('#f7f5f3', tone, 0.05)],
    [0.7, mix('#f2efed', tone, 0.07)],
    [1, '#ffffff'],
  ]);
  return `<rect width="${PRODUCT_SIZE}" height="${PRODUCT_SIZE}" fill="${wall}"/>`;
}

const shadeOf = (cosmetic: Cosmetic, chasu: number) => {
  const options = optionsOf(cosmetic.id);
  // An unknown `chasu` falls back to the first option. Without options, or without a colour on the
  // one found, the result is undefined and each caller picks its own substitute.
  const option = options.find((option) => option.chasu === chasu) ?? options[0];
  return option?.rgb ? `#${option.rgb}` : undefined;
};

/** A cosmetic without its surroundings, in a square of `PRODUCT_SIZE`. */
export function drawProduct(sketch: Sketch, cosmetic: Cosmetic, chasu = 0): string {
  // The brand has to exist, whereas a missing category is drawn as a bottle.
  const brand = world.brands.get(cosmetic.brandId)!;
  const kind = world.categories.get(cosmetic.categoryId)?.kind ?? 'bottle';
  return drawings[kind](sketch, { ...cosmetic, brand, shade: shadeOf(cosmetic, chasu) ?? '#e9b3a2' });
}

/** A cosmetic as the shop shows it; without a shade in the one that comes first. */
export function drawCosmetic(cosmetic: Cosmetic, chasu = 0): string {
  // Gradient ids count up within one sketch. A second sketch for the backdrop would begin at g0
  // again, and its definitions would be missing from the output.
  const sketch = new Sketch();
  const drawn = drawProduct(sketch, cosmetic, chasu);
  // The body is evaluated before `svg` runs, so the backdrop's gradient still gets into the
  // definitions. The enlargement keeps the middle in place across: 200 * 1.21 - 42 = 200.
  return sketch.svg(
    PRODUCT_SIZE,
    PRODUCT_SIZE,
    `${backdrop(sketch, shadeOf(cosmetic, chasu) ?? cosmetic.color)}<g transform="translate(-42 -47) scale(1.21)">${drawn}</g>`,
  );
}
