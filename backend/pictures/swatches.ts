import { darker, lighter } from './color';
import { paletteShades } from './makeup';
import { Sketch } from './sketch';

/** The colour of an option, small: a smooth pan, or the pans of a palette. */
export function drawChip(shade: string, isMixed: boolean): string {
  const sketch = new Sketch();
  if (isMixed) {
    const pans = paletteShades(shade).map(
      (own, index) =>
        `<rect x="${(index % 3) * 20}" y="${Math.floor(index / 3) * 20}" width="20" height="20" fill="${own}"/>`,
    );
    return sketch.svg(60, 60, pans.join(''));
  }
  const fill = sketch.slanted([
    [0, lighter(shade, 0.18)],
    [0.5, shade],
    [1, darker(shade, 0.06)],
  ]);
  return sketch.svg(60, 60, `<rect width="60" height="60" fill="${fill}"/>`);
}
