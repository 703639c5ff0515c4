/*
 * Reshapes the shop's cart for the screen and answers questions about what is selected.
 * `toConvertedCart` adds a group for the invalid products, gathers the groups by partner name and
 * renames the fields. The helpers below flatten that result again and work with product keys, from
 * which they derive cart numbers or the items of an order.
 */
import type * as Shop from '@/api/shop';
import { t } from '@/store/texts';
import { groupBy } from '@/store/utils/lists';
import { unescapeText } from '../product/formats';

/** One line of the cart. */
export interface CartOptionEntry {
  name: string;
  /** Of all its pieces. */
  price: number;
  count: number;
  stockCount: number;
  soldOut: boolean;
  cartNo: number;
  optionNo: number;
  isInvalid: boolean;
}

/**
 * `isInvalid` is repeated from the group on the product and its options, so they can still be told
 * apart once `productsIn` has dropped the groups.
 */
export interface CartProductEntry extends Omit<Shop.CartProduct, 'imageUrl' | 'orderProductOptions'> {
  thumbnail: Shop.CartProduct['imageUrl'];
  isInvalid: boolean;
  options: CartOptionEntry[];
}

/**
 * Only the amount is certain, because the group for invalid products has no other condition to
 * give.
 */
export type DeliveryCondition = Partial<Shop.DeliveryCondition> & { deliveryAmt: number };

export interface CartDeliveryGroup {
  partnerNo: number;
  deliveryGroupNo: number;
  deliveryCondition: DeliveryCondition;
  /** Holds what can't be ordered. */
  isInvalid: boolean;
  products: CartProductEntry[];
}

/** By the partner's name. */
export type ConvertedCart = Record<string, CartDeliveryGroup[]>;
/** By product key. */
export type CartNosByProduct = Record<string, number[]>;
export type DeliveryAmtByGroup = Record<number, DeliveryCondition | undefined>;

type PlatformGroup = Omit<Shop.CartDeliveryGroup, 'deliveryCondition'> & {
  deliveryCondition: DeliveryCondition;
  isInvalid?: boolean;
};

/** What can't be ordered becomes a last group of its own. */
export function addInvalidProduct({ deliveryGroups, invalidProducts }: Shop.Cart): PlatformGroup[] {
  // With nothing invalid the shop's own array is returned, not a copy, so callers mustn't change
  // it.
  if (!invalidProducts.length) return deliveryGroups;
  // The partner's name here is a translated label, and it becomes this group's key in the
  // converted cart. The zeros are fillers: no partner, no template, no delivery cost.
  const invalid = {
    partnerNo: 0,
    partnerName: t('cart/invalid/product'),
    deliveryTemplateGroupNo: 0,
    deliveryCondition: { deliveryAmt: 0 },
    orderProducts: invalidProducts,
    isInvalid: true,
  };
  return [...deliveryGroups, invalid];
}

/**
 * The shop's groups carry no `isInvalid` and get false by default. Product names are unescaped
 * here, once, so nothing after this should do it again.
 */
const convertCart = (groups: PlatformGroup[]): CartDeliveryGroup[] =>
  groups.map(
    ({ partnerNo, deliveryTemplateGroupNo, deliveryCondition, orderProducts, isInvalid = false }) => ({
      partnerNo,
      deliveryGroupNo: deliveryTemplateGroupNo,
      deliveryCondition,
      isInvalid,
      products: orderProducts.map(({ imageUrl, orderProductOptions, ...product }) => ({
        ...product,
        productName: unescapeText(product.productName),
        thumbnail: imageUrl,
        isInvalid,
        options: orderProductOptions.map(
          ({ optionValue, price, orderCnt, stockCnt, soldOut, cartNo, optionNo }) => ({
            name: optionValue,
            price: price.buyAmt,
            count: orderCnt,
            stockCount: stockCnt,
            soldOut,
            cartNo,
            optionNo,
            isInvalid,
          }),
        ),
      })),
    }),
  );

/**
 * Several delivery groups of one partner end up in one array, in their original order, under the
 * partner's name.
 */
export const toConvertedCart = (cart: Shop.Cart): ConvertedCart =>
  Object.fromEntries(
    Object.entries(groupBy(addInvalidProduct(cart), ({ partnerName }) => partnerName)).map(
      ([name, groups]) => [name, convertCart(groups)],
    ),
  );

/** What the cart selects by. A product of which only some lines can be ordered has two. */
export const productKeyOf = ({ productNo, isInvalid }: CartProductEntry) =>
  `${productNo}${isInvalid ? '_invalid' : '_valid'}`;

/**
 * Relies on the ending that `productKeyOf` writes; the two must change together.
 */
export const isValidKey = (key: string) => !key.includes('_invalid');

export const productsIn = (cart: ConvertedCart) =>
  Object.values(cart)
    .flat()
    .flatMap(({ products }) => products);

export function getCartByProduct(cart: ConvertedCart) {
  const byProduct: CartNosByProduct = {};
  for (const product of productsIn(cart))
    (byProduct[productKeyOf(product)] ??= []).push(...product.options.map(({ cartNo }) => cartNo));
  return byProduct;
}

/**
 * The numbers follow the order of `keys`. A key whose product has left the cart adds nothing.
 */
export const cartNosOf = (keys: readonly string[], byProduct: CartNosByProduct) =>
  keys.flatMap((key) => byProduct[key] ?? []);

/**
 * Here the order is that of the cart, and every option of a selected product becomes an item of
 * its own. It goes by the keys alone and doesn't look at stock or validity, so `keys` has to be
 * narrowed beforehand.
 */
export const getOrderProducts = (cart: ConvertedCart, keys: readonly string[]): Shop.BuyingItem[] =>
  productsIn(cart)
    .filter((product) => keys.includes(productKeyOf(product)))
    .flatMap(({ productNo, options }) =>
      options.map(({ count, optionNo }) => ({ orderCnt: count, productNo, optionNo })),
    );
