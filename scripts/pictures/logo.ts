import { circle, bloom, picture, rect, stroke, white, type Picture } from './draw';
import { letters } from './lettering';

/** A Q that smiles. */
export const mark = (size: number, paint: string): Picture => {
  const body = [
    circle(50, 48, 33, 'none', `stroke="${paint}" stroke-width="12"`),
    stroke('M70 69l14 15', paint, 12),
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

/** The app's icon; `inner` is how much of it the mark takes. */
export const appIcon = (size: number, inner: number, ground = true) =>
  picture(
    size,
    size,
    ground ? `<defs>${bloom.define}</defs>${rect(0, 0, size, size, 0, bloom.paint)}` : '',
    `<g transform="translate(${(size * (1 - inner)) / 2} ${(size * (1 - inner)) / 2})">${mark(size * inner, white).body}</g>`,
  );
