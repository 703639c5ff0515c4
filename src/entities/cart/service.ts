import { requestShopSuggest } from '@/api/partners/recommendations';
import { createOrderSheet, deleteCart, getCart, getCartSubset, registerCart, updateCart } from '@/api/shop';
import type { CartPrice } from '@/api/shop';
import { dispatchStore } from '@/store/rootStore';
import {
  addInvalidProduct,
  cartNosOf,
  getCartByProduct,
  getOrderProducts,
  isValidKey,
  toConvertedCart,
} from './convert';
import type { CartNosByProduct, ConvertedCart, DeliveryAmtByGroup } from './convert';

// The app adds nothing up: every total and fee is the shop's answer for the lines that are priced.

async function readCart() {
  const result = await getCart();
  const cart = result.isOk() ? result.value() : undefined;
  const convertedCart = cart ? toConvertedCart(cart) : {};
  return {
    convertedCart,
    cartNosByProduct: getCartByProduct(convertedCart),
    originCart: cart?.deliveryGroups ?? [],
    isSuccess: result.isOk(),
  };
}

export async function getSelectedCartInfo(cartNos: readonly number[]) {
  const result = await getCartSubset(cartNos.join(','));
  const cart = result.isOk() ? result.value() : undefined;
  const calculatedPrice: Partial<CartPrice> = cart?.price ?? {};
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

const unpriced: Priced = { calculatedPrice: {}, deliveryAmtByGroup: {}, isSuccess: false };

/** The cart with all that can be ordered selected. */
export async function getCartInfo() {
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
  const [read, priced] = await Promise.all([readCart(), getSelectedCartInfo(cartNos)]);
  return { data: join(read, priced), isSuccess: read.isSuccess && priced.isSuccess };
}

export async function getDeletionModifiedCart(deleted: number[], pricedBefore: readonly number[] = []) {
  if (!(await deleteCart(deleted)).isOk()) return { isDeletionSuccess: false, isGetSuccess: false } as const;
  const remaining = pricedBefore.filter((cartNo) => !deleted.includes(cartNo));
  const [cart, priced] = await Promise.all([getCartInfo(), getSelectedCartInfo(remaining)]);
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

/** An order sheet for the selected products; null when the shop refuses. */
export async function makeOrderSheet(
  cart: ConvertedCart,
  keys: readonly string[],
  byProduct: CartNosByProduct,
) {
  const result = await createOrderSheet(getOrderProducts(cart, keys), cartNosOf(keys, byProduct));
  return result.isOk() ? result.value() : null;
}

/** A product by its number, with the chosen option. */
export type BuyLine = { id: number; count: number; option?: { id?: number } };

export async function addCart(items: readonly BuyLine[]) {
  const lines = items.flatMap(({ id, option, count }) =>
    option ? { productNo: id, optionNo: option.id ?? 0, orderCount: count } : [],
  );
  const success = (await registerCart(lines)).isOk();
  if (success) {
    dispatchStore({ type: 'FETCH_CART' });
    void requestShopSuggest(
      'cart',
      lines.map(({ productNo }) => String(productNo)),
    );
  }
  return { success };
}

export const modifyCart = (cartNo: number, orderCnt: number) =>
  updateCart([{ cartNo, orderCnt, optionInputs: [{ inputLabel: null, inputValue: null }] }]);
