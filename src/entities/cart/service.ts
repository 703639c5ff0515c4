/*
 * Stands between the cart screens and the shop's API: it reads the cart, has a selection priced,
 * changes lines and makes order sheets. Reading and pricing are separate requests, and `join`
 * merges their answers into the shape the cart functions hand out. Failures come back as flags,
 * false or null, mostly with empty data beside them, so callers must look at the flag before they
 * trust an empty cart or a missing price.
 */
import { requestShopSuggest } from '@/api/partners/recommendations';
import * as shop from '@/api/shop';
import { dispatchStore } from '@/store/rootStore';
import { addInvalidProduct, cartNosOf, getCartByProduct, isValidKey, toConvertedCart } from './convert';
import type { DeliveryAmtByGroup } from './convert';

// The app adds nothing up: every total and fee is the shop's answer for the lines that are priced.

async function readCart() {
  const result = await shop.getCart();
  const cart = result.isOk() ? result.value() : undefined;
  // A failed read gives an empty cart as well; only `isSuccess` tells it from a cart with nothing
  // in it.
  const convertedCart = cart ? toConvertedCart(cart) : {};
  return {
    convertedCart,
    cartNosByProduct: getCartByProduct(convertedCart),
    originCart: cart?.deliveryGroups ?? [],
    isSuccess: result.isOk(),
  };
}

export async function getSelectedCartInfo(cartNos: readonly number[]) {
  const result = await shop.getCartSubset(cartNos.join(','));
  const cart = result.isOk() ? result.value() : undefined;
  const calculatedPrice: Partial<shop.CartPrice> = cart?.price ?? {};
  // Delivery conditions by the number of their template group; should two groups share a number,
  // the later one wins.
  const deliveryAmtByGroup: DeliveryAmtByGroup = Object.fromEntries(
    (cart ? addInvalidProduct(cart) : []).map((group) => [
      group.deliveryTemplateGroupNo,
      group.deliveryCondition,
    ]),
  );
  return { calculatedPrice, deliveryAmtByGroup, isSuccess: result.isOk() };
}

type Read = Awaited<ReturnType<typeof readCart>>;
type Priced = Awaited<ReturnType<typeof getSelectedCartInfo>>;

const join = (
  { convertedCart, cartNosByProduct }: Read,
  { calculatedPrice, deliveryAmtByGroup }: Priced,
) => ({
  usableCartInfo: convertedCart,
  cartNosByProduct,
  priceInfo: calculatedPrice,
  deliveryAmtByGroup,
});

export type PricedCart = ReturnType<typeof join>;

/**
 * Used when the cart couldn't be read, in which case no price is asked for.
 */
const unpriced: Priced = { calculatedPrice: {}, deliveryAmtByGroup: {}, isSuccess: false };

/** The cart with all that can be ordered selected. */
export async function getCartInfo() {
  // These two can't run side by side: the lines to price are known only from the cart that was
  // read.
  const read = await readCart();
  const keys = Object.keys(read.cartNosByProduct).filter(isValidKey);
  const priced = read.isSuccess
    ? await getSelectedCartInfo(cartNosOf(keys, read.cartNosByProduct))
    : unpriced;
  const { isSuccess } = priced;
  return {
    ...join(read, priced),
    selectedProduct: isSuccess ? keys : [],
    originCart: read.originCart,
    isSuccess,
  };
}

export async function getCountModifiedCart(cartNos: readonly number[]) {
  // Here the caller already knows the lines, so both requests run at once, and both must succeed.
  const [read, priced] = await Promise.all([readCart(), getSelectedCartInfo(cartNos)]);
  return { data: join(read, priced), isSuccess: read.isSuccess && priced.isSuccess };
}

export async function getDeletionModifiedCart(deleted: number[], pricedBefore: readonly number[] = []) {
  // The deletion has to be finished before the cart is read again, or the answer could still
  // contain the deleted lines.
  if (!(await shop.deleteCart(deleted)).isOk())
    return { isDeletionSuccess: false, isGetSuccess: false } as const;
  const remaining = pricedBefore.filter((cartNo) => !deleted.includes(cartNo));
  const [cart, priced] = await Promise.all([getCartInfo(), getSelectedCartInfo(remaining)]);
  // `getCartInfo` prices everything that can be ordered. Its price and delivery fees are replaced
  // by those of the lines that were priced before and still exist: [1, 2, 3] without 2 is priced
  // as [1, 3].
  const data = { ...cart, priceInfo: priced.calculatedPrice, deliveryAmtByGroup: priced.deliveryAmtByGroup };
  return { data, isDeletionSuccess: true, isGetSuccess: cart.isSuccess && priced.isSuccess } as const;
}

/** After an add: the products with a new line are priced too. */
export async function calculateAdditionalProductInCart(cartNos: readonly number[], known: readonly number[]) {
  const read = await readCart();
  const additionalProductIds = Object.entries(read.cartNosByProduct)
    .filter(([, own]) => own.some((cartNo) => !known.includes(cartNo)))
    .map(([key]) => key);
  const added = cartNosOf(additionalProductIds, read.cartNosByProduct).filter(
    (cartNo) => !cartNos.includes(cartNo),
  );
  const priced = await getSelectedCartInfo([...cartNos, ...added]);
  return {
    data: { ...join(read, priced), additionalProductIds },
    isSuccess: read.isSuccess && priced.isSuccess,
  };
}

/** Puts these into the cart, and tells whoever counts what is in it. */
export async function addCart(items: shop.BuyingItem[]) {
  // On a refusal the store isn't told and no suggestions are requested.
  if (!(await shop.addCart(items)).isOk()) return false;
  dispatchStore({ type: 'FETCH_CART' });
  // Not awaited, so the caller's answer doesn't have to wait for the suggestions.
  void requestShopSuggest(
    'cart',
    items.map(({ productNo }) => String(productNo)),
  );
  return true;
}

/** An order sheet for these; null when the shop refuses. `cartNos` tells which lines of the cart it takes up. */
export async function makeOrderSheet(items: shop.BuyingItem[], cartNos?: number[]) {
  const result = await shop.createOrderSheet(items, cartNos);
  return result.isOk() ? result.value() : null;
}

/**
 * Hands back the shop's own result, so the caller checks it; `addCart` and `makeOrderSheet` turn
 * theirs into a boolean or null.
 */
export const modifyCart = (cartNo: number, orderCnt: number) =>
  shop.updateCart([{ cartNo, orderCnt, optionInputs: [{ inputLabel: null, inputValue: null }] }]);
