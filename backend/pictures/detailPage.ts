/*
 * Composes one page of a cosmetic's long description from four layouts, picked by the page number.
 * The layouts are closures over one sketch and a palette derived from the cosmetic's colour, and
 * only the chosen one is run. The page number is also handed to drawProduct as its `chasu`.
 */
import type { Cosmetic } from '../world/cosmetics';
import { hashtagsOf } from '../world/reviewTexts';
import { darker, lighter } from './color';
import { drawProduct, PRODUCT_SIZE } from './product';
import { box, koreanFonts, Sketch, text } from './sketch';

const WIDTH = 720;
const HEIGHT = 960;
const MIDDLE = WIDTH / 2;

const advice = [
  ['처음이라면', '팔 안쪽에 조금만 써 보세요'],
  ['쓸 때는', '적은 양부터 나눠서 써요'],
  ['쓰고 나서는', '뚜껑을 꼭 닫아 주세요'],
  ['보관은', '햇빛이 들지 않는 서늘한 곳에'],
] as const;

/** A page of the long description that brands write for their cosmetics. */
export function drawDetailPage(cosmetic: Cosmetic, page: number): string {
  const sketch = new Sketch();
  // Shared by all the writing; single calls override size, weight, anchor or width after spreading
  // it.
  const ink = { color: darker(cosmetic.color, 0.8), family: koreanFonts, width: WIDTH - 120 };
  const tint = sketch.down([
    [0, lighter(cosmetic.color, 0.82)],
    [1, lighter(cosmetic.color, 0.45)],
  ]);
  const pale = lighter(cosmetic.color, 0.82);

  const opening = (ground: string, line: string, title: string) =>
    box(0, 0, WIDTH, HEIGHT, 0, ground) +
    text(MIDDLE, 130, line, { ...ink, size: 26 }) +
    text(MIDDLE, 190, title, { ...ink, size: 46, weight: 700 });
  // `x` is the product's middle. The translation is not scaled itself, so half the product's size
  // has to be multiplied by the scale first.
  const product = (x: number, top: number, scale: number, chasu: number) =>
    `<g transform="translate(${x - (PRODUCT_SIZE * scale) / 2} ${top}) scale(${scale})">${drawProduct(sketch, cosmetic, chasu)}</g>`;

  const portrait = () =>
    opening(tint, '매일 쓰고 싶은 이유', cosmetic.name) +
    `<circle cx="${MIDDLE}" cy="590" r="290" fill="#fff" opacity=".45"/>` +
    product(MIDDLE, 232, 1.8, page);

  // Up to four hashtags, 120 apart; with fewer, the lower places stay empty.
  const praise = () =>
    opening('#fff', '써 본 사람들이', '가장 많이 남긴 말') +
    product(190, 310, 1.2, page) +
    hashtagsOf(cosmetic.categoryId)
      .slice(0, 4)
      .map(
        (word, place) =>
          box(390, 330 + place * 120, 280, 88, 44, pale) +
          text(530, 385 + place * 120, `#${word}`, { ...ink, size: 30, weight: 700, width: 240 }),
      )
      .join('');

  // The main product is drawn last so that it stands before the two smaller ones.
  const group = () =>
    opening(tint, '화장대에도, 파우치에도', '손이 먼저 가는 자리에') +
    box(0, 770, WIDTH, HEIGHT - 770, 0, '#fff', 'opacity=".45"') +
    product(150, 430, 1.1, 1) +
    product(570, 430, 1.1, 2) +
    product(MIDDLE, 340, 1.55, page);

  const usage = () =>
    opening('#fff', '끝까지 좋게 쓰려면', '이렇게 써 주세요') +
    advice
      .map(([when, what], place) => {
        // Cards start at 260, 420, 580 and 740. The last ends at 876, so a fifth would run past
        // the page's 960.
        const top = 260 + place * 160;
        return (
          box(60, top, WIDTH - 120, 136, 20, pale) +
          text(124, top + 84, String(place + 1), { ...ink, size: 46, weight: 700 }) +
          text(184, top + 56, when, { ...ink, size: 24, anchor: 'start' }) +
          text(184, top + 98, what, { ...ink, size: 30, weight: 700, anchor: 'start' })
        );
      })
      .join('');

  // usage comes first because page 4 leaves remainder 0; pages 1, 2 and 3 give portrait, praise
  // and group, and page 5 is a portrait again.
  const pages = [usage, portrait, praise, group];
  // The fallback catches a negative or NaN page, whose remainder finds no layout.
  return sketch.svg(WIDTH, HEIGHT, (pages[page % pages.length] ?? portrait)());
}
