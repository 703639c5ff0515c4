import type { Brand } from '../world/brands';
import { brandMark } from './brandMark';
import { darker, isDark } from './color';
import { Sketch } from './sketch';

const LINE = 84;

/** A word without a ground, so that it fits wide tiles as well as circles. */
export function drawLogo(brand: Brand): string {
  const color = isDark(brand.color) ? brand.color : darker(brand.color, 0.3);
  const lines = brand.englishName.split(' ');
  const marks = lines.map((englishName, place) =>
    brandMark({ ...brand, englishName }, 210, 128 + (place - (lines.length - 1) / 2) * LINE, {
      size: 86,
      color,
      width: 376,
    }),
  );
  return new Sketch().svg(420, 200, marks.join(''));
}
