import { DAY, HOUR } from '../../time';
import type { Person } from '../people';
import { onShelf, sampleProducts, type ShopProduct } from './products';
import { shelf } from './shelves';

export type Coupon = {
  id: number;
  name: string;
  type: 'PRODUCT' | 'CART';
  /** Won off; 0 where it takes off a rate, */
  amount: number;
  /** in per cent, and at most so many won. Infinity reaches the app as null. */
  rate: number;
  maxAmount: number;
  minPrice: number;
  /** Without an end it lasts so many days from its download. */
  endsAt?: number;
  useDays: number;
  /** A cart coupon that goes together with product coupons. */
  isCombinable: boolean;
  /** The products that a product coupon is good for; the pages on which a cart coupon is offered. */
  productIds: number[];
  /** Those for a first order and for a matching score are not given to everybody. */
  condition?: 'firstOrder' | 'matching';
};

/** A person's copy of a coupon. */
export type IssuedCoupon = {
  id: number;
  couponId: number;
  userId: number;
  at: number;
  endsAt: number;
  reason: string;
  usedAt?: number;
};

/** A product's coupons for the matching scores, the best one first. */
export type MatchingEvent = { id: number; productId: number; couponIds: number[]; limit: number };

const KOREA = 9 * HOUR;

/** The last second of a Korean day. */
export const endOfDay = (time: number) => Math.floor((time + KOREA) / DAY + 1) * DAY - KOREA - 1000;

export const matchingGrades = [
  ['찰떡궁합', 20],
  ['딱 좋아요', 18],
  ['잘 맞아요', 15],
  ['괜찮아요', 12],
  ['무난해요', 10],
  ['글쎄요', 8],
  ['아쉬워요', 5],
  ['안 맞아요', 3],
] as const;

export const couponNo = {
  serumRate: 15001,
  serumFixed: 15002,
  cartRate: 15003,
  skinCare: 15004,
  lips: 15005,
  sun: 15006,
  cartFixed: 15007,
  zoneCart: 15008,
  zoneAll: 15009,
  deal: 15010,
  dealCart: 15011,
  firstOrder: 14587,
  firstOrderInProduction: 26041,
};

/** Coupons of earlier campaigns that the long-time member holds. The first ends within a day, the last has ended. */
const earlier: [name: string, amount: number, minPrice: number, days: number][] = [
  ['오늘까지! 깜짝 쿠폰', 1000, 10_000, 0],
  ['생일 축하 쿠폰', 5000, 30_000, 20],
  ['리뷰 감사 쿠폰', 2000, 20_000, 12],
  ['출석 완주 쿠폰', 1500, 15_000, 9],
  ['친구 초대 감사 쿠폰', 3000, 25_000, 25],
  ['다시 만나 반가워요 쿠폰', 4000, 40_000, 14],
  ['큰손 고객 쿠폰', 15_000, 150_000, 40],
  ['지난달 감사 쿠폰', 2000, 20_000, -6],
];

const won = (amount: number, minPrice: number) => ({ amount, rate: 0, maxAmount: amount, minPrice });
const percent = (rate: number, maxAmount: number, minPrice: number) => ({
  amount: 0,
  rate,
  maxAmount,
  minPrice,
});

export function seedCoupons([member]: Person[], products: ShopProduct[], start: number) {
  const inDays = (days: number) => endOfDay(start + days * DAY);
  const coupon = (
    id: number,
    name: string,
    type: Coupon['type'],
    value: ReturnType<typeof won>,
    more: Partial<Coupon>,
  ): Coupon => ({
    id,
    name,
    type,
    ...value,
    useDays: 7,
    isCombinable: true,
    productIds: [],
    ...more,
  });
  const example = [sampleProducts.withCoupons];
  const ordinary = products.filter(
    ({ id, isMatchingDiscount }) => !isMatchingDiscount && !example.includes(id),
  );
  const everything = ordinary.map(({ id }) => id);
  const on = (shelfNo: number) => ({ productIds: onShelf(ordinary, shelfNo), endsAt: inDays(14) });
  const firstOrder = (id: number) =>
    coupon(id, '첫 구매 5,000원 쿠폰', 'CART', won(5000, 15_000), { condition: 'firstOrder' });

  const held = earlier.map(([name, amount, minPrice, days], index) =>
    coupon(15101 + index, name, 'CART', won(amount, minPrice), {
      endsAt: inDays(days),
      isCombinable: amount < 5000,
    }),
  );
  const lipsHeld = coupon(
    15120,
    '메이크업 단골 12% 쿠폰',
    'PRODUCT',
    percent(12, 4000, 10_000),
    on(shelf.makeUp),
  );
  const skinHeld = coupon(
    15121,
    '스킨케어 단골 1,500원 쿠폰',
    'PRODUCT',
    won(1500, 10_000),
    on(shelf.skinCare),
  );
  const coupons = [
    coupon(couponNo.serumRate, '세럼 10% 할인 쿠폰', 'PRODUCT', percent(10, 2000, 10_000), {
      productIds: example,
      endsAt: inDays(8),
    }),
    coupon(couponNo.serumFixed, '세럼 2,000원 할인 쿠폰', 'PRODUCT', won(2000, 20_000), {
      productIds: example,
      endsAt: inDays(7),
    }),
    coupon(couponNo.cartRate, '장바구니 5% 쿠폰', 'CART', percent(5, Infinity, 0), {
      productIds: [...example, ...onShelf(ordinary, shelf.skinCare)],
    }),
    coupon(couponNo.skinCare, '수분 충전 15% 쿠폰', 'PRODUCT', percent(15, 5000, 15_000), on(shelf.skinCare)),
    coupon(couponNo.lips, '립 위크 2,000원 쿠폰', 'PRODUCT', won(2000, 10_000), on(shelf.lips)),
    coupon(couponNo.sun, '선케어 10% 쿠폰', 'PRODUCT', percent(10, 3000, 10_000), on(shelf.sun)),
    coupon(couponNo.cartFixed, '장바구니 3,000원 쿠폰', 'CART', won(3000, 30_000), {
      productIds: everything,
      isCombinable: false,
    }),
    coupon(couponNo.zoneCart, '이달의 장바구니 7,000원 쿠폰', 'CART', won(7000, 60_000), {
      endsAt: inDays(21),
    }),
    coupon(couponNo.zoneAll, '이달의 장바구니 8% 쿠폰', 'CART', percent(8, 6000, 30_000), {
      endsAt: inDays(21),
    }),
    coupon(couponNo.deal, '타임딜 2,000원 쿠폰', 'CART', won(2000, 20_000), { useDays: 2 }),
    coupon(couponNo.dealCart, '타임딜 5,000원 쿠폰', 'CART', won(5000, 50_000), { useDays: 2 }),
    firstOrder(couponNo.firstOrder),
    firstOrder(couponNo.firstOrderInProduction),
    ...held,
    lipsHeld,
    skinHeld,
  ];

  function matchingEvent(index: number, { id: productId, name }: ShopProduct, limit: number): MatchingEvent {
    const own = matchingGrades.map(([, rate], grade) =>
      coupon(16001 + index * 10 + grade, `[매칭할인] ${name}`, 'PRODUCT', percent(rate, 30_000, 5000), {
        productIds: [productId],
        condition: 'matching',
      }),
    );
    coupons.push(...own);
    return { id: 501 + index, productId, couponIds: own.map(({ id }) => id), limit };
  }
  const matched = products.filter(({ isMatchingDiscount }) => isMatchingDiscount);
  const twice = Math.floor(matched.length / 2);
  const matchingEvents = matched.flatMap((product, index) => [
    // One product is in its second round, and another one's next round has no coupons yet.
    ...(index === twice ? [matchingEvent(90, product, 0)] : []),
    ...(index === twice + 1 ? [{ id: 592, productId: product.id, couponIds: [], limit: 300 }] : []),
    // The last event has nothing left to give.
    matchingEvent(index, product, index === matched.length - 1 ? 0 : 300),
  ]);

  const [event] = matchingEvents as [MatchingEvent];
  const owned = [
    ...[...held, lipsHeld, skinHeld].map(({ id, endsAt = 0 }) => ({ couponId: id, endsAt, reason: '' })),
    {
      couponId: event.couponIds[1]!,
      endsAt: inDays(6),
      reason: `${matchingGrades[1][0]}/${event.productId}`,
    },
  ];
  const issuedCoupons = owned.map((copy, index): IssuedCoupon => ({
    ...copy,
    id: 900_001 + index,
    userId: member?.id ?? 0,
    at: start - (20 - index) * DAY,
  }));
  return { coupons, matchingEvents, issuedCoupons };
}
