import { t } from '@/store/texts';
import {
  requestChange,
  requestDelete,
  requestGet,
  requestGetSilently,
  requestGetWithoutAlert,
  requestPost,
} from './client';
import { Http_Conflict } from './constants';
import { shopEndpoints } from './endpoints';
import { filled } from './filled';
import type {
  BuyingItem,
  Cart,
  CartCountChange,
  CouponChoice,
  FinalPriceRequest,
  RaggedCart,
} from './records/cart';
import { needed } from './result';

let written: Promise<unknown> = Promise.resolve();

/** Ends once nothing is being written to the cart, also from a screen that was left. */
export async function cartWritten() {
  let seen;
  do {
    seen = written;
    await seen;
  } while (seen !== written);
}

/** For the writes of the cart, which a later reading waits for. */
export function writingCart<Answer>(write: Promise<Answer>) {
  written = Promise.allSettled([written, write]);
  return write;
}

/** The lines of the cart, for whoever sends a change again after a lost answer. */
async function readLines() {
  const cart = await needed(filled(requestGetSilently(shopEndpoints.cart, {}), fillCart));
  const products = [
    ...cart.deliveryGroups.flatMap(({ orderProducts }) => orderProducts),
    ...cart.invalidProducts,
  ];
  return products.flatMap((one) => one.orderProductOptions);
}

/** How often the cart was shown. */
let looks = 0;

/** Whoever has seen the cart after a lost answer, or was told to look there, adds anew. */
export const addCart = (items: BuyingItem[]) =>
  writingCart(
    requestChange(shopEndpoints.addToCart, items, {
      once: JSON.stringify(['cart', items, looks]),
      async find() {
        const lines = await readLines();
        // It may have been there before.
        if (!lines.some((line) => items.some(({ optionNo }) => optionNo === line.optionNo))) return undefined;
        return { status: Http_Conflict, message: t('toast/addCart/unknown') };
      },
    }),
  );

type Registration = { productNo: number; optionNo: number; orderCount: number };
export const registerCart = (items: Registration[]) =>
  addCart(items.map(({ orderCount, ...item }) => ({ ...item, orderCnt: orderCount })));

const fillCart = ({ deliveryGroups, invalidProducts, price }: RaggedCart): Cart => ({
  deliveryGroups: deliveryGroups ?? [],
  invalidProducts: invalidProducts ?? [],
  price: price ?? {},
});

export async function getCart() {
  const cart = await filled(requestGet(shopEndpoints.cart, {}), fillCart);
  if (cart.isOk()) looks += 1;
  return cart;
}

/** The cart with the prices of some lines only; their numbers are joined by ",". */
export const getCartSubset = (cartNos: string) =>
  filled(requestGet(shopEndpoints.cartSubset, { cartNo: cartNos }), fillCart);

/** Read in the background, for the badge. */
export const getCartCount = () => requestGetSilently(shopEndpoints.cartCount, {});

export const updateCart = (changes: CartCountChange[]) =>
  writingCart(requestChange(shopEndpoints.updateCart, changes));
export const deleteCart = (cartNos: number[]) =>
  writingCart(
    requestDelete(shopEndpoints.deleteCart, { cartNo: cartNos.join() }, async () =>
      (await readLines()).some(({ cartNo }) => cartNos.includes(cartNo)) ? undefined : {},
    ),
  );

/** Opens an order sheet for these lines; the cart numbers tell which cart lines it takes up. */
export const createOrderSheet = (products: BuyingItem[], cartNos?: number[]) =>
  requestPost(shopEndpoints.createOrderSheet, { products, cartNos });

export const getOrderSheet = (orderSheetNo: string) => requestGet(shopEndpoints.orderSheet, { orderSheetNo });

/** Whether the shop still has the sheet, and how it stands by now. A refusal is the caller's to tell. */
export const findOrderSheet = (orderSheetNo: string) =>
  requestGetWithoutAlert(shopEndpoints.orderSheet, { orderSheetNo });

// From here on the order sheet tells of refusals by itself.
const quiet = { alertStyle: 'none' } as const;

/** The coupons that take off the most. */
export const calculateMaxDiscountPrice = (orderSheetNo: string) =>
  requestGetSilently(shopEndpoints.bestCoupons, { orderSheetNo });

export const getOrderSheetCoupons = (orderSheetNo: string) =>
  requestGetWithoutAlert(shopEndpoints.orderSheetCoupons, { orderSheetNo });

/** What the sheet would cost with these coupons. */
export const calculateCouponAppliedPrice = (orderSheetNo: string, choice: CouponChoice) =>
  requestPost(shopEndpoints.tryCoupons, { orderSheetNo, ...choice }, quiet);

export const getFinalOrderSheetPrice = (orderSheetNo: string, request: FinalPriceRequest) =>
  requestPost(shopEndpoints.orderSheetPrice, { orderSheetNo, ...request }, { ...quiet, canRetry: false });
