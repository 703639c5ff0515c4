import { centred, circle, emoji, gradient, picture, rect, type Picture } from './draw';

/** Something in a scene: an emoji by name or a picture, where its middle stands, and how wide it is. */
export type Thing = [what: string | Picture, x: number, y: number, width: number, turn?: number];

interface Ground {
  colours?: [string, string];
  r?: number;
  /** Soft discs of light behind the things. */
  lights?: [x: number, y: number, radius: number][];
}

export const things = (list: Thing[]) =>
  list
    .map(([what, x, y, width, turn]) =>
      centred(typeof what === 'string' ? emoji(what, 32) : what, x, y, width, turn),
    )
    .join('');

/** Objects on a calm two-coloured ground, or on none. */
export function scene(
  width: number,
  height: number,
  list: Thing[],
  { colours, r = 0, lights = [] }: Ground = {},
) {
  const ground = colours && gradient(60, ...colours);
  return picture(
    width,
    height,
    ground ? `<defs>${ground.define}</defs>${rect(0, 0, width, height, r, ground.paint)}` : '',
    ...lights.map(([x, y, radius]) => circle(x, y, radius, '#ffffff', 'opacity=".35"')),
    things(list),
  );
}

type Colours = [string, string];

export const grounds = {
  lilac: ['#f3eaff', '#dfccff'] as Colours,
  rose: ['#fff0f8', '#ffd3ee'] as Colours,
  mint: ['#eafaf6', '#bfeadf'] as Colours,
  sea: ['#eaf5ff', '#c3e0ff'] as Colours,
  cream: ['#fff8e8', '#ffe3ad'] as Colours,
};

/** Things side by side. */
export const row = (list: Picture[], y: number, from: number, gap: number, width: number) =>
  list.map((item, index): Thing => [item, from + index * gap, y, width]);
