import type { SaleStatusType } from '../../../src/api/shop/records/products';
import { DAY } from '../../time';
import type { Cosmetic, CosmeticOption } from '../cosmetics';
import { createRandom, type Random } from '../random';
import { deliveryGroupFor } from './partners';
import { shelf, shelvesOf } from './shelves';

export type ShopProduct = {
  id: number;
  name: string;
  brandId: number;
  /** Who sells it in place of the brand. */
  creatorId?: number;
  /** The cosmetic that this product sells, */
  cosmeticId: string;
  /** and the others in a set. */
  bundledIds: string[];
  /** From the department down to the shelf. */
  categoryNos: number[];
  /** The list price, and what each of its options costs. */
  price: number;
  salePrice: number;
  status: SaleStatusType;
  deliveryGroupId: number;
  /** One for each level of its options; none where there is nothing to choose. */
  optionLabels: string[];
  hasGift: boolean;
  isOnlyHere: boolean;
  isMatchingDiscount: boolean;
  registeredAt: number;
  /** The shop's recommended order, lowest first. */
  recommendedOrder: number;
};

/** What can be bought. A product without a choice has one, with an empty path. */
export type ProductOption = {
  id: number;
  productId: number;
  /** Its name on each level. */
  path: string[];
  /** The cosmetic's shade; 0 for none. */
  chasu: number;
  stock: number;
};

/** Products that each show one case. */
export const sampleProducts = {
  /** 25,000 won in place of 30,000, with two product coupons and a cart coupon. */
  withCoupons: 120_000_001,
  setOfThree: 120_000_002,
  /** Nothing is left under its first option, and two pieces under its second. */
  twoLevels: 120_000_003,
  stopped: 120_000_004,
  /** The first of a cosmetic's six packs, all for sale. */
  firstOfSix: 120_000_011,
  /** The only one of a cosmetic's twelve packs that is still for sale. */
  eleventhOfTwelve: 120_000_031,
  ofCreator: 120_000_304,
  /** Entered in a hurry: without a picture and all else that a product can do without. */
  bare: 120_000_306,
};

/** Its only product is no longer for sale, so the brand has no shop. */
export const BRAND_WITHOUT_SHOP = 329;

const reduced = (price: number, rate: number) => Math.round((price * (100 - rate)) / 1000) * 10;

function createProduct(random: Random, cosmetic: Cosmetic, id: number, start: number): ShopProduct {
  const isMatchingDiscount = cosmetic.flags === 1 && random.chance(0.2);
  // The matching discount is the only one of its product, so that its card and its page name the same price.
  const rate = random.chance(0.7) && !isMatchingDiscount ? random.whole(5, 45) : 0;
  const bundle = random.pick(['', '', '', ' 기획세트', ' 1+1', ' 더블 기획']);
  const price = bundle.includes('1+1') ? cosmetic.price * 2 : cosmetic.price;
  return {
    id,
    name: `${cosmetic.name} ${cosmetic.volume}${bundle}`,
    brandId: cosmetic.brandId,
    creatorId: id === sampleProducts.ofCreator ? 10_004 : undefined,
    cosmeticId: cosmetic.id,
    bundledIds: [],
    categoryNos: shelvesOf(cosmetic.categoryId),
    price,
    salePrice: reduced(price, rate),
    status: cosmetic.brandId === BRAND_WITHOUT_SHOP ? 'STOP' : 'ONSALE',
    deliveryGroupId: deliveryGroupFor(cosmetic.brandId, random.chance(0.6)),
    optionLabels: [],
    hasGift: random.chance(0.15),
    isOnlyHere: random.chance(0.12),
    isMatchingDiscount,
    registeredAt: start - random.whole(1, 300) * DAY,
    recommendedOrder: random.whole(10, 1000),
  };
}

function createSamples(random: Random, cosmetics: Cosmetic[], start: number): ShopProduct[] {
  const first = (categoryId: number, brandId?: number) =>
    cosmetics.find(
      (one) => one.categoryId === categoryId && !one.isDiscontinued && (!brandId || one.brandId === brandId),
    )!;
  const sample = (id: number, cosmetic: Cosmetic, suffix: string, own: Partial<ShopProduct>) => ({
    ...createProduct(random, cosmetic, id, start),
    name: `${cosmetic.name} ${suffix}`,
    isMatchingDiscount: false,
    recommendedOrder: id % 10,
    ...own,
  });
  const serum = first(4030);
  const toner = first(4010);
  const fellows = cosmetics.filter(
    (one) => one.brandId === toner.brandId && one.flags === 1 && one !== toner,
  );
  return [
    sample(sampleProducts.withCoupons, serum, '대용량 & 리필 기획', {
      price: 30_000,
      salePrice: 25_000,
      deliveryGroupId: deliveryGroupFor(serum.brandId, false),
    }),
    sample(sampleProducts.setOfThree, toner, '3종 루틴 세트', {
      price: 72_000,
      salePrice: 54_000,
      bundledIds: fellows.slice(0, 2).map(({ id }) => id),
    }),
    sample(sampleProducts.twoLevels, first(2020), '골라 담는 1+1', { price: 28_000, salePrice: 19_600 }),
    sample(sampleProducts.stopped, first(4020), '한정 에디션', { status: 'STOP' }),
  ];
}

/** Shades are options; those of a 1+1 are chosen twice. */
function createOptions(random: Random, product: ShopProduct, shades: CosmeticOption[]): ProductOption[] {
  const few = shades.slice(0, 3);
  const choices = product.name.endsWith('1+1')
    ? few.flatMap((one) => few.map((other) => ({ path: [one.name, other.name], chasu: one.chasu })))
    : shades.map(({ name, chasu }) => ({ path: [name], chasu }));
  const isSoldOut = product.id > 120_000_100 && !product.isMatchingDiscount && random.chance(0.06);
  return (choices.length ? choices : [{ path: [], chasu: 0 }]).map((choice, index) => ({
    ...choice,
    id: (product.id % 10_000) * 100 + 30_000_001 + index,
    productId: product.id,
    stock:
      product.id === sampleProducts.twoLevels
        ? ([0, 0, 0, 2, 0, 0][index] ?? 40)
        : isSoldOut || (index > 0 && random.chance(0.1))
          ? 0
          : random.whole(20, 400),
  }));
}

const labels = [[], ['색상'], ['첫 번째 색상', '두 번째 색상']];

/** So many products of a shelf are reduced: several pages of the Store's sale, less than one, and none. */
const reducedCounts = [
  [shelf.lips, 20],
  [shelf.sun, 5],
  [shelf.tools, 0],
] as const;

export function seedProducts(cosmetics: Cosmetic[], shades: CosmeticOption[], start: number) {
  const random = createRandom(4);
  const sold = cosmetics.filter(({ isDiscontinued }) => !isDiscontinued && random.chance(0.55));
  const products = [
    ...sold.map((cosmetic, index) => createProduct(random, cosmetic, 120_000_101 + index, start)),
    ...createSamples(random, cosmetics, start),
  ];

  for (const [shelfNo, count] of reducedCounts) {
    const onShelf = products.filter(
      ({ categoryNos, isMatchingDiscount }) => categoryNos.includes(shelfNo) && !isMatchingDiscount,
    );
    for (const [index, product] of onShelf.toReversed().entries()) {
      if (index >= count) product.salePrice = product.price;
      else if (product.salePrice === product.price) product.salePrice = reduced(product.price, 20);
    }
  }

  const options = products.flatMap((product) => {
    const own = createOptions(
      random,
      product,
      shades.filter(({ cosmeticId }) => cosmeticId === product.cosmeticId),
    );
    product.optionLabels = labels[own[0]?.path.length ?? 0] ?? [];
    return own;
  });
  return { products, options };
}

const BODY_CARE = 9060;

/** Two cosmetics that are sold in packs of many sizes, and only so. */
export function seedPacks(cosmetics: Cosmetic[], others: ShopProduct[], start: number) {
  const random = createRandom(41);
  const [six, twelve] = cosmetics.filter(
    ({ id, categoryId, isDiscontinued }) =>
      categoryId >= BODY_CARE && !isDiscontinued && !others.some(({ cosmeticId }) => cosmeticId === id),
  );
  const packs = (cosmetic: Cosmetic, firstId: number, length: number, onlyId?: number) =>
    Array.from({ length }, (_, index): ShopProduct => ({
      ...createProduct(random, cosmetic, firstId + index, start),
      name: `${cosmetic.name} ${cosmetic.volume} ${index + 1}개입`,
      price: cosmetic.price * (index + 1),
      salePrice: cosmetic.price * (index + 1),
      status: !onlyId || onlyId === firstId + index ? 'ONSALE' : 'STOP',
    }));
  const { firstOfSix, eleventhOfTwelve } = sampleProducts;
  const products = [
    ...packs(six!, firstOfSix, 6),
    ...packs(twelve!, eleventhOfTwelve - 10, 12, eleventhOfTwelve),
  ];
  return { products, options: products.flatMap((product) => createOptions(random, product, [])) };
}

/** The numbers of the products for sale on a shelf, in the shop's recommended order. */
export const onShelf = (products: readonly ShopProduct[], shelfNo: number, count = Infinity) =>
  products
    .filter(({ categoryNos, status }) => status === 'ONSALE' && categoryNos.includes(shelfNo))
    .sort((a, b) => a.recommendedOrder - b.recommendedOrder)
    .slice(0, count)
    .map(({ id }) => id);
