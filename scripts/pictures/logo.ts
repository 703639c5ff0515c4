import { bloom, centred, circle, picture, pink, rect, stroke, white, type Picture } from './draw';
import { letters } from './lettering';

/** A Q that smiles. */
export const mark = (size: number, paint: string): Picture => {
  const body = [
    circle(50, 48, 33, 'none', `stroke="${paint}" stroke-width="12"`),
    stroke('M73.3 71.3l11.7 12.7', paint, 12),
    stroke('M37 53c6 9 20 9 26 0', paint, 8),
  ].join('');
  return picture(size, size, `<g transform="scale(${size / 100})">${body}</g>`);
};

/** The name: the sign and five more letters, set wide. */
export const wordmark = (width: number, height: number, fill: string) =>
  picture(
    width,
    height,
    mark(height * 1.04, fill).body,
    letters('UORVEL', height * 1.1, height * 0.5, {
      size: height * 0.83,
      fill,
      face: 'number',
      spacing: 0.15,
      anchor: 'start',
    }),
  );

const ground = (size: number, r = 0) =>
  `<defs>${bloom.define}</defs>${rect(0, 0, size, size, r, bloom.paint)}`;
/** The sign in the middle of a square, taking a share of it. */
const signed = (size: number, share: number, paint: string, below = '') =>
  picture(size, size, below, centred(mark(size * share, paint), size / 2, size / 2));

/** What phones and browsers show before anything of the app runs. */
export const appIcons = {
  icon: signed(1024, 0.66, white, ground(1024)),
  // Phones cut the outer third away in shapes of their own.
  foreground: signed(1024, 0.46, white),
  background: picture(1024, 1024, ground(1024)),
  // Phones take only its shape, and paint that themselves.
  notification: signed(96, 1.1, white),
  splash: signed(400, 0.9, pink),
  favicon: signed(64, 0.74, white, ground(64, 16)),
};
