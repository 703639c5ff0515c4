import { hashtagsOf } from '../world/reviewTexts';
import type { Cosmetic } from '../world/cosmetics';
import { darker, lighter } from './color';
import { drawProduct, PRODUCT_SIZE } from './product';
import { koreanFonts, Sketch, text } from './sketch';

const WIDTH = 720;
const HEIGHT = 960;

/** A page of the long description that brands write for their cosmetics. */
export function drawDetailPage(cosmetic: Cosmetic, page: number): string {
  const sketch = new Sketch();
  const words = hashtagsOf(cosmetic.categoryId);
  const ink = darker(cosmetic.color, 0.8);
  const ground = sketch.down([
    [0, lighter(cosmetic.color, 0.82)],
    [1, lighter(cosmetic.color, 0.45)],
  ]);
  const title = page === 1 ? cosmetic.name : `#${words[page % words.length]}`;
  const line = page === 1 ? '매일 쓰고 싶은 이유' : '써 본 사람들이 가장 많이 남긴 말';
  const style = { color: ink, family: koreanFonts, width: WIDTH - 120 };

  return sketch.svg(
    WIDTH,
    HEIGHT,
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="${ground}"/>` +
      text(WIDTH / 2, 130, line, { ...style, size: 26 }) +
      text(WIDTH / 2, 190, title, { ...style, size: 46, weight: 700 }) +
      `<circle cx="${WIDTH / 2}" cy="590" r="290" fill="#fff" opacity=".45"/>` +
      `<g transform="translate(${WIDTH / 2 - PRODUCT_SIZE * 0.9} 232) scale(1.8)">${drawProduct(sketch, cosmetic, page)}</g>`,
  );
}
