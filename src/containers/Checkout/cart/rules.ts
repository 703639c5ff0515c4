/*
 * Derives cart numbers, counts, texts and log entries from the cart without changing what it is
 * given. The cart state uses these functions for pricing, for logging and to show a new count
 * before it is written; the count buttons get that new count from `countAfter`.
 */
import type { CartDeliveryGroup as PlatformGroup } from '@/api/shop';
import { cartNosOf, isValidKey, productsIn } from '@/entities/cart/convert';
import type {
  CartNosByProduct,
  CartOptionEntry,
  ConvertedCart,
  DeliveryCondition,
} from '@/entities/cart/convert';
import { moneyWon } from '@/entities/product/formats';
import { t } from '@/store/texts';

/**
 * Keys that fail `isValidKey` are not priced; deleting the selection takes the unfiltered lines
 * instead.
 */
export const makeSelectedValidCarts = (keys: readonly string[], byProduct: CartNosByProduct) =>
  cartNosOf(keys.filter(isValidKey), byProduct);

/**
 * "123_4" gives "123", a string, so a numeric `productNo` has to be converted before it is
 * compared.
 */
export const productNoOf = (key: string) => key.split('_')[0];

/**
 * Copies each level down to the options, so the earlier state stays intact; an unknown `cartNo`
 * changes no count.
 */
export const withCount = (cart: ConvertedCart, cartNo: number, count: number): ConvertedCart =>
  Object.fromEntries(
    Object.entries(cart).map(([partner, groups]) => [
      partner,
      groups.map((group) => ({
        ...group,
        products: group.products.map((product) => ({
          ...product,
          options: product.options.map((line) => (line.cartNo === cartNo ? { ...line, count } : line)),
        })),
      })),
    ]),
  );

type Line = Pick<CartOptionEntry, 'count' | 'stockCount' | 'isInvalid'>;

export const isInExcess = ({ count, stockCount }: Line) => stockCount !== 0 && stockCount < count;

/** The count after a press on plus or minus; nothing where that would be none. */
export function countAfter({ count, stockCount, isInvalid }: Line, step: 1 | -1) {
  if (step === -1 && count <= 1) return undefined;
  // An invalid line drops straight to the stock: from 5 with 3 left, minus gives 3, where a valid
  // line would give 4.
  const lowered = isInvalid ? stockCount : count - 1;
  // Plus is capped by the stock, so at 5 of 5 it gives 5 again; a result of 0 becomes undefined.
  return (step === 1 ? Math.min(count + 1, stockCount) : lowered) || undefined;
}

export const getStyleForInvalid = (isInvalid: boolean) => ({ opacity: isInvalid ? 0.25 : 1 });

export function getDeliveryCondition({
  deliveryConditionType,
  aboveDeliveryAmt = 0,
}: Partial<DeliveryCondition> = {}) {
  if (deliveryConditionType === 'FREE') return t('cart/delivery/free');
  return deliveryConditionType === 'CONDITIONAL'
    ? t('cart/delivery/conditional', moneyWon(aboveDeliveryAmt))
    : '';
}

/**
 * A partner is named as soon as one of its groups is valid.
 */
export const makeCartLog = (cart: ConvertedCart) => ({
  brand_name: Object.keys(cart).filter((partner) => cart[partner]?.some(({ isInvalid }) => !isInvalid)),
  product_id: [...new Set(productsIn(cart).map(({ productNo }) => productNo))],
  product_name: [...new Set(productsIn(cart).map(({ productName }) => productName))],
});

/** The names are those of the cart as it was first read. */
export function makeOrderLog(keys: readonly string[], originCart: readonly PlatformGroup[]) {
  // Ids follow the selection and names the cart, so entries at the same position need not belong
  // together.
  const product_id = keys.map(productNoOf);
  const ordered = originCart
    .flatMap(({ partnerName, orderProducts }) =>
      orderProducts.map((product) => ({ ...product, partnerName })),
    )
    .filter(({ productNo }) => product_id.includes(String(productNo)));
  return {
    product_id,
    brand_name: ordered.map(({ partnerName }) => partnerName),
    product_name: ordered.map(({ productName }) => productName),
  };
}
