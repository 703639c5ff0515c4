import { centred, circle, emoji, gradient, picture, rect, type Picture } from './draw';

/** Something in a scene: an emoji by name or a picture, where its middle stands, and how wide it is. */
type Thing = [what: string | Picture, x: number, y: number, width: number, turn?: number];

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
