import * as shop from '@/api/shop';
import { storeOnce } from '@/api/uploads/storeOnce';
import { serverTime } from '@/store/dates';
import { outdate } from '@/store/queryCache';
import { couponsKey } from '../coupon/service';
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
  // What is cancelled gives its coupons back.
  void outdate(couponsKey);
  return isDone;
}

export const orderProductConfirm = (orderOptionNo: number, orderNo: string) =>
  changeOrder(shop.orderProductConfirm(orderOptionNo, orderNo));

export const getCurrentBuyConfirmDate = () => serverTime().format(shop.BUY_CONFIRM_DATE_FORMAT);

/** Stores the photo of a claim or an inquiry; a failed upload is tried once more. Failures are the caller's to tell. */
export const registerRefundClaimImage = storeOnce(
  async (path) => {
    const upload = () => shop.uploadImage('/files/images', path, { alertStyle: 'none', canRetry: false });
    const first = await upload();
    return first.isOk() ? first : upload();
  },
  (outcome) => outcome.isOk(),
);
