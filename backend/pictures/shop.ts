/*
 * Draws the shop's pictures from nothing but their file names. The first part of a name selects a
 * kind of picture, the second a topic, a coupon or a category. Topics supply words, a tone and the
 * category whose ranking provides the products, so the products shown follow the ranking. Names
 * that lead to nothing yield undefined rather than an empty picture.
 */
import { world } from '../world';
import { ranking } from '../world/rankings';
import { drawBanner } from './banners';
import type { Banner } from './bannerTexts';
import { darker, lighter } from './color';
import { drawProduct, PRODUCT_SIZE } from './product';
import { box, koreanFonts, Sketch, text } from './sketch';

/**
 * The keys are the second part of a file name. `shows` is a category id, passed on to the ranking.
 */
const topics: Record<string, Banner> = {
  serum: {
    title: '속까지 차오르는 수분',
    line: '토너부터 크림까지, 수분 3단계',
    tone: '#9cc8e0',
    shows: '4030',
  },
  lips: { title: '립 위크', line: '입술에 물드는 한 주', tone: '#f0968f', shows: '2020' },
  sun: { title: '햇빛 걱정 끝', line: '바르고 지우는 것까지 선케어', tone: '#f6d37f', shows: '8020' },
  cleansing: { title: '꼼꼼하게 지우기', line: '선크림을 바른 날의 클렌징', tone: '#c4dcc0', shows: '5010' },
  coupons: { title: '이달의 쿠폰', line: '받아 두면 결제할 때 쓸 수 있어요', tone: '#d3c5f2', shows: '9140' },
  zone: { title: '쿠폰 받아 가세요', line: '첫 구매라면 하나 더 드려요', tone: '#d3c5f2', shows: '9140' },
  deal: { title: '타임딜', line: '딱 사흘, 지금만 이 가격', tone: '#f2a3c0', shows: '4020' },
  dealCoupons: {
    title: '타임딜 쿠폰 받기',
    line: '눌러서 두 장을 한 번에 받으세요',
    tone: '#f7c9da',
    shows: '4100',
  },
};

const korean = { family: koreanFonts };

function cosmetic(sketch: Sketch, category: string, place: number, [x, y, side]: [number, number, number]) {
  // `place` counts from 0. A ranking that is too short leaves a gap instead of failing.
  const shown = ranking('C', category)[place];
  return shown
    ? `<g transform="translate(${x} ${y}) scale(${side / PRODUCT_SIZE})">${drawProduct(sketch, shown.cosmetic, shown.chasu)}</g>`
    : '';
}

/** Without words, and dark at the bottom left, where the app writes its own in white. */
function drawMood({ tone, shows }: Banner, width: number, height: number) {
  const sketch = new Sketch();
  // The tighter limit wins: 720 by 348 gives 330.6 from the height, while 656 by 656 gives 446.08
  // from the width.
  const side = Math.min(height * 0.95, width * 0.68);
  const ground = sketch.across([
    [0, darker(tone, 0.55)],
    [1, darker(tone, 0.08)],
  ]);
  // The second in the ranking is drawn first, so that the leader overlaps it. At 720 by 348 the
  // leader starts at x = 720 - 330.6 * 0.8 = 455.52 and the other at about 343.
  const products = [1, 0].map((place) =>
    cosmetic(sketch, shows, place, [width - side * (0.8 + place * 0.34), height * 0.02, side]),
  );
  return sketch.svg(
    width,
    height,
    box(0, 0, width, height, 0, ground) +
      `<circle cx="${width - side * 0.45}" cy="${side * 0.5}" r="${side * 0.52}" fill="#fff" opacity=".18"/>${products.join('')}`,
  );
}

/** The app lays the coupons and their buttons on it. */
function drawGround({ title, line, tone }: Banner, height: number) {
  // Words and ground derive from the same tone, one much darker and one much lighter, which keeps
  // them readable on it.
  const ink = { ...korean, color: darker(tone, 0.8) };
  return new Sketch().svg(
    720,
    height,
    box(0, 0, 720, height, 0, lighter(tone, 0.72)) +
      text(360, 130, title, { ...ink, size: 50, weight: 700 }) +
      text(360, 184, line, { ...ink, size: 26 }),
  );
}

function drawCoupon(couponNo: number) {
  const coupon = world.coupons.get(couponNo);
  if (!coupon) return undefined;
  // Text starts at 30 and is shrunk to about 320, so it ends near 350, within the white part of
  // 384.
  const left = { ...korean, anchor: 'start', width: 320 } as const;
  // A coupon takes off either a sum or a percentage; an amount of 0 or none means that the rate
  // counts.
  const value = coupon.amount ? `${coupon.amount.toLocaleString('ko')}원` : `${coupon.rate}%`;
  // The white box covers the dark one except for a strip of 90 at the right, which holds the
  // download arrow.
  return new Sketch().svg(
    474,
    160,
    box(0, 0, 474, 160, 16, '#3a3a3a') +
      box(0, 0, 384, 160, 16, '#fff') +
      text(30, 76, value, { ...left, size: 52, weight: 700, color: '#222' }) +
      text(30, 122, coupon.name, { ...left, size: 22, color: '#666' }) +
      '<path d="M429 56v36m-15-14 15 15 15-15m-32 28h34" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>',
  );
}

function drawIcon(category: string) {
  const sketch = new Sketch();
  // If the category has no ranked cosmetic, the plain tile remains.
  return sketch.svg(200, 200, box(0, 0, 200, 200, 0, '#f6f1ee') + cosmetic(sketch, category, 0, [0, 0, 200]));
}

const kinds: Record<string, (topic: Banner) => string> = {
  wide: (topic) => drawMood(topic, 720, 348),
  square: (topic) => drawMood(topic, 656, 656),
  title: (topic) => drawBanner('', [720, 640], topic),
  // Just the tone is left of the topic, since words and products are replaced: stories of
  // different topics differ in colour alone.
  story: (topic) =>
    drawBanner('', [720, 400], {
      ...topic,
      title: '겹겹이 쌓는 보습',
      line: '가벼운 것부터 차례대로',
      shows: '4010',
    }),
  strip: (topic) => drawBanner('', [720, 280], topic),
  // This compares identity, not content, so the entry of `topics` itself has to be passed on; a
  // copy of it would get the height 840.
  ground: (topic) => drawGround(topic, topic === topics.zone ? 1140 : 840),
};

/** A picture of the shop is named by its kind and its topic: "wide_serum.jpg", "coupon_15004.png", "icon_4030.png". */
export function drawShopFile(name: string): string | undefined {
  // "wide_serum.jpg" splits into "wide", "serum" and "jpg", and the ending is ignored. A topic can
  // therefore contain neither an underscore nor a dot.
  const [kind = '', topic = ''] = name.split(/[_.]/);
  if (kind === 'coupon') return drawCoupon(Number(topic));
  if (kind === 'icon') return drawIcon(topic);
  // Coupons and icons have left by now, as their second part is a number and no key of `topics`.
  return topics[topic] && kinds[kind]?.(topics[topic]);
}

/** Turns behind the frame of a deal's clock. */
export function drawGradation() {
  // `across` has to run on the same sketch that writes the SVG, and does so while the arguments
  // are evaluated, before the definitions are joined.
  const sketch = new Sketch();
  return sketch.svg(
    360,
    360,
    box(
      0,
      0,
      360,
      360,
      0,
      sketch.across([
        [0, '#f917f9'],
        [0.5, '#ffd36b'],
        [1, '#23b3ff'],
      ]),
    ),
  );
}
