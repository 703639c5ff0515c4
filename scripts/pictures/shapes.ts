/*
 * Draws the small geometric signs: arrows, crosses, ticks, hearts, stars, and the grounds that
 * carry them. Sizes are mostly shares of the box, so one function serves many sizes, while
 * `weight` picks the line width. Directed shapes are drawn pointing right and then turned about
 * the middle of their square box.
 */
import { circle, path, picture, place, rect, stroke, weight, type Picture } from './draw';

type Direction = 'right' | 'down' | 'left' | 'up';
/**
 * Degrees run clockwise, as SVG rotation does with y growing downwards, so a quarter turn from
 * right is down.
 */
const turns: Record<Direction, number> = { right: 0, down: 90, left: 180, up: 270 };

/** A plain arrow head, opened a little wider in small boxes so that it stays readable. */
export function chevron(size: number, direction: Direction, paint: string, reach = size <= 12 ? 0.34 : 0.3) {
  // `deep` is half of `tall`, and both count from the middle. At size 24 they are 3.6 and 7.2,
  // which puts the tip at x 15.6 and the ends at x 8.4.
  const [deep, tall] = [size * reach * 0.5, size * reach];
  const middle = size / 2;
  const head = stroke(
    `M${middle - deep} ${middle - tall}L${middle + deep} ${middle}L${middle - deep} ${middle + tall}`,
    paint,
    weight(size),
  );
  return picture(size, size, `<g transform="rotate(${turns[direction]} ${middle} ${middle})">${head}</g>`);
}

export function cross(size: number, paint: string, reach = 0.3, width = weight(size)) {
  // `reach` counts from the middle, so it has to stay under 0.5. At size 24 and 0.3 the arms run
  // from 4.8 to 19.2.
  const [near, far] = [size * (0.5 - reach), size * (0.5 + reach)];
  return picture(
    size,
    size,
    stroke(`M${near} ${near}L${far} ${far}M${far} ${near}L${near} ${far}`, paint, width),
  );
}

export function tick(size: number, paint: string, reach = 0.36, width = weight(size) * 1.1) {
  // Takes points from -1 to 1 around the middle, so `reach` resizes the tick without changing its
  // form.
  const at = (x: number, y: number) => `${size * (0.5 + x * reach)} ${size * (0.5 + y * reach)}`;
  return picture(size, size, stroke(`M${at(-1, 0.02)}L${at(-0.3, 0.72)}L${at(1, -0.66)}`, paint, width));
}

/** A small full triangle with soft corners. */
export function triangle(size: number, direction: Direction, paint: string) {
  const at = (x: number, y: number) => `${size * x} ${size * y}`;
  // The outline in the same paint rounds the corners and adds 0.06 of the size on each side, so
  // the points keep clear of the edge.
  const shape = `<path d="M${at(0.36, 0.2)}L${at(0.72, 0.5)}L${at(0.36, 0.8)}Z" fill="${paint}" stroke="${paint}" stroke-width="${size * 0.12}" stroke-linejoin="round"/>`;
  return picture(
    size,
    size,
    `<g transform="rotate(${turns[direction]} ${size / 2} ${size / 2})">${shape}</g>`,
  );
}

/** A picture on a disc. */
export const disc = (size: number, fill: string, mark?: Picture, border?: string) =>
  picture(
    size,
    size,
    border
      ? circle(size / 2, size / 2, size / 2 - 0.5, fill, `stroke="${border}"`)
      : circle(size / 2, size / 2, size / 2, fill),
    mark ? place(mark, (size - mark.width) / 2, (size - mark.height) / 2) : '',
  );

/**
 * Both outlines are drawn on a 24 by 24 grid, which `full` relies on.
 */
const HEART =
  'M12 20.6c-.5 0-.9-.2-1.3-.5C5.9 16 2.6 12.9 2.6 8.9 2.6 5.9 4.9 3.7 7.7 3.7c1.7 0 3.2.8 4.3 2.2 1.1-1.4 2.6-2.2 4.3-2.2 2.8 0 5.1 2.2 5.1 5.2 0 4-3.3 7.1-8.1 11.2-.4.3-.8.5-1.3.5z';
const STAR =
  'M11.1 3.1a1 1 0 0 1 1.8 0l2.25 4.6 5.05.75a1 1 0 0 1 .55 1.7l-3.65 3.6.85 5.05a1 1 0 0 1-1.45 1.05L12 17.45l-4.5 2.4a1 1 0 0 1-1.45-1.05l.85-5.05-3.65-3.6a1 1 0 0 1 .55-1.7l5.05-.75z';

const full = (d: string, size: number, fill: string, border?: string, drawn = size) => {
  // The outline is scaled along with the shape, so its width is divided by that scale first. Drawn
  // at 48, everything doubles, and the width is halved beforehand to end up at `weight(48)`.
  const edge = border
    ? `stroke="${border}" stroke-width="${(weight(drawn) * 24) / drawn}" stroke-linejoin="round"`
    : '';
  // `drawn` shrinks the shape but not its box: 20 in a box of 24 leaves 2 on each side.
  const inset = (size - drawn) / 2;
  return picture(
    size,
    size,
    place({ width: 24, height: 24, body: path(d, fill, edge) }, inset, inset, drawn),
  );
};

export const heart = (size: number, fill: string, border?: string, drawn = size) =>
  full(HEART, size, fill, border, drawn);
export const star = (size: number, fill: string, border?: string, drawn = size) =>
  full(STAR, size, fill, border, drawn);

/** A star of which the left half counts. */
export const halfStar = (size: number, fill: string, rest: string) =>
  picture(
    size,
    size,
    star(size, rest).body,
    `<clipPath id="half"><rect width="${size / 2}" height="${size}"/></clipPath>`,
    `<g clip-path="url(#half)">${star(size, fill).body}</g>`,
  );

/** An icon in a softly rounded square. */
export const tile = (size: number, fill: string, mark: Picture, r = size * 0.3) =>
  picture(
    size,
    size,
    rect(0, 0, size, size, r, fill),
    place(mark, (size - mark.width) / 2, (size - mark.height) / 2),
  );
