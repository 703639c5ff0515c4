/*
 * Builds the shop's shelves, products, wishes and a first cart from the cosmetics and people it is
 * given. The shelf table yields both the category list and the shelf numbers on each product, so
 * the two agree. Products have to be seeded first, because wishes and cart lines refer to their
 * ids. All times are counted back from `start` in milliseconds.
 */
import { createRandom } from './random';
import type { Cosmetic } from './cosmetics';
import type { Person } from './people';

/**
 * A parentId of 0 marks a top shelf.
 */
export type ShopCategory = { id: number; name: string; parentId: number };

export type ShopProduct = {
  id: number;
  name: string;
  brandId: number;
  /** The cosmetic that this product sells. */
  cosmeticId: string;
  /**
   * The top shelf and the part of it, in this order; empty if no shelf sells the category.
   */
  categoryNos: number[];
  price: number;
  salePrice: number;
  stock: number;
  deliveryFee: number;
  hasGift: boolean;
  isOnlyHere: boolean;
  isMatchingDiscount: boolean;
  registeredAt: number;
  /** The shop's recommended order, lowest first. */
  recommendedOrder: number;
};

export type Wish = { id: string; userId: number; productId: number; at: number };

export type CartLine = { id: number; userId: number; productId: number; count: number; at: number };

const DAY = 24 * 3_600_000;

/** The shop sorts its shelves in its own way; `sells` names the cosmetic categories on a shelf. */
const shelves: { id: number; name: string; sells: [name: string, from: number, to: number][] }[] = [
  {
    id: 811000,
    name: '스킨케어',
    sells: [
      ['토너/패드', 4010, 4010],
      ['크림/로션', 4020, 4020],
      ['세럼/앰플', 4030, 4060],
      ['마스크팩', 4070, 4100],
    ],
  },
  {
    id: 812000,
    name: '메이크업',
    sells: [
      ['아이', 1010, 1070],
      ['립', 2010, 2070],
      ['베이스/치크', 3010, 3120],
    ],
  },
  {
    id: 813000,
    name: '클렌징/선케어',
    sells: [
      ['클렌징', 5010, 5080],
      ['선케어', 8010, 8040],
    ],
  },
  {
    id: 814000,
    name: '헤어/바디',
    sells: [
      ['헤어', 9010, 9050],
      ['바디', 9060, 9110],
      ['네일/향수', 9120, 9150],
    ],
  },
  {
    id: 815000,
    name: '남성/소품',
    sells: [
      ['남성', 6010, 6060],
      ['미용소품', 7010, 7060],
    ],
  },
];

/**
 * Parts are numbered by position: the third part of 811000 is 811003. Inserting a part in the
 * middle therefore renumbers those behind it.
 */
export const shopCategories: ShopCategory[] = shelves.flatMap(({ id, name, sells }) => [
  { id, name, parentId: 0 },
  ...sells.map(([name], index) => ({ id: id + index + 1, name, parentId: id })),
]);

/**
 * Both ends of a range belong to it, and the first match wins. Category 4050 lies in 4030 to 4060,
 * the third range of 811000, and gives [811000, 811003].
 */
function shelfOf(categoryId: number): number[] {
  for (const { id, sells } of shelves) {
    const index = sells.findIndex(([, from, to]) => categoryId >= from && categoryId <= to);
    if (index >= 0) return [id, id + index + 1];
  }
  return [];
}

export function seedProducts(cosmetics: Cosmetic[], start: number): ShopProduct[] {
  // One generator serves the whole function, so adding, removing or moving a draw shifts the
  // values of those that follow.
  const random = createRandom(4);
  const sold = cosmetics.filter(({ isDiscontinued }) => !isDiscontinued && random.chance(0.55));

  return sold.map((cosmetic, index) => {
    // A discount in per cent; 0 leaves the product without one.
    const rate = random.chance(0.7) ? random.whole(5, 45) : 0;
    const bundle = random.pick(['', '', '', ' 기획세트', ' 1+1', ' 더블 기획']);
    // A 1+1 offer holds two, so a cosmetic at 18,000 is listed at 36,000 before the discount.
    const price = bundle.includes('1+1') ? cosmetic.price * 2 : cosmetic.price;
    // The sale price is rounded to tens: 12,900 with 15 per cent off is 10,965 and becomes 10,970.
    // Ids are consecutive over the sold cosmetics, so a change in that selection moves them.
    return {
      id: 120_000_101 + index,
      name: `${cosmetic.name} ${cosmetic.volume}${bundle}`,
      brandId: cosmetic.brandId,
      cosmeticId: cosmetic.id,
      categoryNos: shelfOf(cosmetic.categoryId),
      price,
      salePrice: Math.round((price * (100 - rate)) / 1000) * 10,
      stock: random.chance(0.06) ? 0 : random.whole(3, 400),
      deliveryFee: random.chance(0.6) ? 0 : 2500,
      hasGift: random.chance(0.15),
      isOnlyHere: random.chance(0.12),
      isMatchingDiscount: cosmetic.flags === 1 && random.chance(0.25),
      registeredAt: start - random.whole(1, 300) * DAY,
      recommendedOrder: random.whole(1, 1000),
    };
  });
}

/**
 * The separator keeps pairs apart: 1 and 23 give 1_23, while 12 and 3 give 12_3.
 */
export const wishId = (userId: number, productId: number) => `${userId}_${productId}`;

/** Whoever has been here for a while keeps some products for later. */
export function seedWishes(people: Person[], products: ShopProduct[], start: number): Wish[] {
  const random = createRandom(5);
  const settled = people.filter(({ registeredAt }) => start - registeredAt > DAY);
  return settled.flatMap(({ id: userId }) =>
    products
      .filter(() => random.chance(0.04))
      .map(({ id: productId }) => ({
        id: wishId(userId, productId),
        userId,
        productId,
        at: start - random.whole(1, 60) * DAY,
      })),
  );
}

export function seedCart([person]: Person[], products: ShopProduct[], start: number): CartLine[] {
  // Takes the fourth to sixth product in stock; with fewer in stock the cart gets shorter or stays
  // empty.
  const inStock = products.filter(({ stock }) => stock > 0).slice(3, 6);
  return inStock.map(({ id: productId }, index) => ({
    id: index + 1,
    userId: person?.id ?? 0,
    productId,
    count: index === 0 ? 2 : 1,
    at: start - DAY,
  }));
}
