/*
 * Draws banners as SVG text from a name and a size. The name picks the words and the colour, the
 * proportions pick one of three layouts (tall, thin or in between), and the ranking supplies the
 * cosmetics. All measures are fractions of width and height, so a new size needs no new numbers.
 */
import { ranking } from '../world/rankings';
import { banners } from './bannerTexts';
import { darker, isDark, lighter } from './color';
import { drawProduct } from './product';
import { hash } from './scenes';
import { koreanFonts, Sketch, text } from './sketch';

const tones = ['#efc9c4', '#cfe0d2', '#d8cdf0', '#f7ddb0', '#c9dfec'];

type Size = [width: number, height: number];

/**
 * The first prefix in the order of the object wins, so a longer prefix has to stand before a
 * shorter one that it begins with.
 */
const sizeOf = (sizes: Record<string, Size>, name: string, usual: Size) =>
  Object.entries(sizes).find(([start]) => name.startsWith(start))?.[1] ?? usual;

/** Banners of the code lists, by how their names begin; twice the size in which they are shown. */
export const bannerSize = (name: string) =>
  sizeOf(
    {
      full_: [720, 392],
      slide_: [660, 120],
      detail_: [720, 140],
      invite_: [672, 120],
      noti_: [672, 120],
      matching_discount_popup: [600, 720],
    },
    name,
    [660, 360],
  );

/**
 * For example, search_new gets 660 by 160, and rank_lip, which matches no prefix, 660 by 120.
 */
export const adSize = (name: string) =>
  sizeOf({ home_: [720, 560], search_: [660, 160], intro_: [1080, 2340] }, name, [660, 120]);

/** A banner of any size: words on the left, or on top where it is tall, and cosmetics beside them. */
export function drawBanner(name: string, [width, height]: Size, banner = banners[name]): string {
  // The tone follows from the name's hash, so a banner keeps its colour from one drawing to the
  // next. Math.abs is needed because a negative remainder would index nothing.
  const fallback = {
    title: '오늘의 발견',
    line: '지금 둘러보기',
    tone: tones[Math.abs(hash(name)) % tones.length]!,
    shows: '4030',
  };
  const { title, line, tone, shows } = banner ?? fallback;
  const sketch = new Sketch();
  // 600 by 720 is tall (720 > 360), 660 by 120 is thin (120 < 165), and 660 by 360 is neither.
  const isTall = height > width * 0.6;
  const isThin = height < width * 0.25;
  const ink = isDark(tone) ? '#ffffff' : darker(tone, 0.78);

  const ground = sketch.slanted([
    [0, lighter(tone, 0.45)],
    [1, tone],
  ]);
  const side = isTall ? Math.min(height * 0.62, width * 0.85) : height * (isThin ? 1.08 : 0.98);
  const shown = ranking('C', shows).slice(0, isThin ? 1 : 2);
  const products = shown.map(({ cosmetic, chasu }, index) => {
    // Tall banners place the cosmetics from the left, others from the right edge inwards: at 660
    // by 360 the side is 352.8 and the centres lie near 512 and 371, so the two overlap.
    const center = isTall ? width * (0.33 + index * 0.38) : width - side * (0.42 + index * 0.4);
    const y = height - side * (isThin ? 0.92 : 0.98);
    return `<g transform="translate(${center - side / 2} ${y}) scale(${side / 400})">${drawProduct(sketch, cosmetic, chasu)}</g>`;
  });

  const size = isTall ? width * 0.075 : Math.min(height * (isThin ? 0.27 : 0.13), width * 0.06);
  const left = width * (isThin ? 0.055 : 0.06);
  const top = isTall ? height * 0.15 : height * (isThin ? 0.46 : 0.26);
  const style = {
    color: ink,
    family: koreanFonts,
    anchor: 'start',
    width: width * (isTall ? 0.86 : isThin ? 0.6 : 0.42),
  } as const;
  const words =
    text(left, top, title, { ...style, size, weight: 700 }) +
    text(left, top + size * 1.35, line, { ...style, size: size * 0.66, width: style.width * 0.9 });

  // SVG paints later elements over earlier ones. Reversing the products puts the best-ranked in
  // front, and the words come last so that nothing covers them.
  return sketch.svg(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="${ground}"/>` +
      `<circle cx="${width * 0.82}" cy="${height * 0.5}" r="${Math.min(width, height) * 0.62}" fill="#fff" opacity=".28"/>` +
      products.toReversed().join('') +
      words,
  );
}
