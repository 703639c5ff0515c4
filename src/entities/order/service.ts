import dayjs from 'dayjs';
import * as shop from '@/api/shop';
import { storeOnce } from '@/api/uploads/storeOnce';
import { outdate } from '@/store/queryCache';
import type { BuyLine } from '../cart/service';
import { convertOrders } from './rows';

/** A list that couldn't be read is empty, and says so. */
export async function getOrders(query: shop.OrderQuery | null = null) {
  const result = await shop.orders(query);
  return { orders: result.isOk() ? convertOrders(result.value().items) : [], hasFailed: !result.isOk() };
}

/** All that is read of orders. */
export const ordersKey = ['orders'] as const;

/** Whatever shows the order reads it anew, also after a refusal or a lost answer: its line may have changed before. */
export async function changeOrder(request: Promise<{ isOk: () => boolean }>) {
  const isDone = (await request).isOk();
  void outdate(ordersKey);
  return isDone;
}

export const orderProductConfirm = (orderOptionNo: number) =>
  changeOrder(shop.orderProductConfirm(orderOptionNo));

export const getCurrentBuyConfirmDate = () => dayjs().format(shop.BUY_CONFIRM_DATE_FORMAT);

/** An order sheet for picks that are bought at once, past the cart. */
export async function makeOrderSheet(lines: readonly BuyLine[]) {
  const result = await shop.createOrderSheet(
    lines.flatMap(({ id, option, count }) =>
      option ? { productNo: id, optionNo: option.id ?? 0, orderCnt: count } : [],
    ),
  );
  return result.isOk() ? { success: true, response: result.value() } : { success: false };
}

/** Stores the photo of a claim or an inquiry; a failed upload is tried once more. Failures are the caller's to tell. */
export const registerRefundClaimImage = storeOnce(
  async (path) => {
    const upload = () => shop.uploadImage('/files/images', path, { alertStyle: 'none', canRetry: false });
    const first = await upload();
    return first.isOk() ? first : upload();
  },
  (outcome) => outcome.isOk(),
);
