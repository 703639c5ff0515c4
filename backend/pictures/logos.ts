import type { Brand } from '../world/brands';
import { brandMark } from './brandMark';
import { isDark } from './color';
import { Sketch } from './sketch';

export function drawLogo(brand: Brand): string {
  const isFilled = brand.id % 3 !== 0;
  const ink = isFilled ? (isDark(brand.color) ? '#ffffff' : '#2b2124') : brand.color;
  return new Sketch().svg(
    200,
    200,
    `<rect width="200" height="200" fill="${isFilled ? brand.color : '#ffffff'}"/>` +
      brandMark(brand, 100, 108, { size: 32, color: ink, width: 164 }),
  );
}
