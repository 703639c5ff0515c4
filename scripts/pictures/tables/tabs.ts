/*
 * Draws the tab bar icons in a plain, a chosen and a dark version, plus the round button for
 * matching. Each entry in drawings holds path data for a 24 by 24 canvas, and tab strokes these
 * paths in the right order and colours. The names are built from the keys of drawings, so renaming
 * a key renames its three pictures.
 */
import { color } from '../../../src/theme/colors';
import { centred, circle, bloom, ink, picture, stroke, white, type Picture, type Pictures } from '../draw';

/** Everything in the tab bar smiles: a body that fills when chosen, and a curve on it. */
const drawings = {
  home: {
    body: 'M3.8 10.9c0-.8.4-1.5 1-2l5.5-4.3c1-.8 2.4-.8 3.4 0l5.5 4.3c.6.5 1 1.2 1 2v7c0 1.5-1.2 2.7-2.7 2.7h-11c-1.5 0-2.7-1.2-2.7-2.7z',
    smile: 'M8.9 14.6c1.7 1.7 4.5 1.7 6.2 0',
  },
  ranking: {
    body: 'M3 8.2c-.2-1.2 1.1-2 2.1-1.3l3 2.3 2.7-4.4c.6-.9 1.8-.9 2.4 0l2.7 4.4 3-2.3c1-.7 2.3.1 2.1 1.3l-1.5 8.5c-.2 1.3-1.3 2.1-2.6 2.1H7.1c-1.3 0-2.4-.8-2.6-2.1z',
    smile: 'M9.2 14.5c1.6 1.4 4 1.4 5.6 0',
  },
  store: {
    body: 'M5.6 8h12.8c.9 0 1.6.6 1.7 1.5l.8 8.4c.2 1.6-1.1 2.9-2.7 2.9H5.8c-1.6 0-2.9-1.3-2.7-2.9l.8-8.4C4 8.6 4.7 8 5.6 8z',
    smile: 'M8.7 12.2c.6 1.6 1.8 2.5 3.3 2.5s2.7-.9 3.3-2.5',
    over: 'M8.4 8V7c0-2 1.6-3.6 3.6-3.6S15.6 5 15.6 7v1',
  },
  my: {
    body: 'M12 3.3c5 0 8.7 3.7 8.7 8.7s-3.7 8.7-8.7 8.7S3.3 17 3.3 12 7 3.3 12 3.3z',
    smile: 'M8.2 13.7c2 2.5 5.6 2.5 7.6 0',
    eyes: 'M9.2 9.7v.3M14.8 9.7v.3',
  },
};

/**
 * Only store has a part over the body and only my has eyes, so both are optional.
 */
type Drawing = { body: string; smile: string; over?: string; eyes?: string };

/**
 * Passing chosen fills the body with paint and gives the smile and eyes the chosen colour. Without
 * it the body stays hollow and everything takes paint.
 */
function tab({ body, smile, over = '', eyes = '' }: Drawing, paint: string, chosen?: string): Picture {
  const marks = chosen ?? paint;
  // The body goes before the smile and eyes, or its fill would cover them. A missing part is an
  // empty string and adds nothing.
  return picture(
    24,
    24,
    over && stroke(over, paint, 1.65),
    stroke(body, paint, 1.65, chosen ? paint : 'none'),
    stroke(smile, marks, 1.65),
    eyes && stroke(eyes, marks, 1.9),
  );
}

/**
 * Four drawings with three versions each make twelve entries, such as icon_home, icon_home_on and
 * icon_home_dark.
 */
const tabs: Pictures = Object.fromEntries(
  Object.entries(drawings).flatMap(([name, drawing]) => [
    [`icon_${name}`, tab(drawing, ink)],
    [`icon_${name}_on`, tab(drawing, color.purple, white)],
    [`icon_${name}_dark`, tab(drawing, white)],
  ]),
);

const round = picture(38, 38, `<defs>${bloom.define}</defs>`, circle(19, 19, 19, bloom.paint));
const smile = picture(22, 22, stroke('M5 12c2.7 4.8 9.3 4.8 12 0M7 6.5v.6M15 6.5v.6', white, 2.2));

/**
 * The disc and the smile are also offered apart. The joined picture reuses the disc's body, which
 * already carries the gradient definition, and centres the smile at 19 on the 38 canvas.
 */
export const tabBar: Pictures = {
  ...tabs,
  icon_matchings_round: round,
  icon_matchings_smile: smile,
  icon_matchings_on: picture(38, 38, round.body, centred(smile, 19, 19)),
};
