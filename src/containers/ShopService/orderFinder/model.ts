import { orders, type Order } from '@/api/shop';
import { toShopImage, unescapeText } from '@/entities/product/formats';
import { rowsOfPage } from '../useShopPages';

/** A product and its option are only ever chosen together with their order. */
export type OrderSelection = {
  orderId?: string;
  productId?: number;
  optionId?: number;
  productName?: string;
};

const toOrderGroup = ({ orderNo, orderYmdt, orderOptions }: Order) => ({
  orderId: orderNo,
  date: orderYmdt,
  products: orderOptions.map(({ productNo, optionNo, orderCnt, productName, optionName, imageUrl }) => ({
    productNo,
    optionNo,
    count: orderCnt,
    name: unescapeText(productName),
    optionName: unescapeText(optionName),
    thumbnail: toShopImage(imageUrl),
  })),
});

export type OrderGroup = ReturnType<typeof toOrderGroup>;

export const getOrderGroups = (pageNumber: number, pageSize: number) =>
  rowsOfPage(orders({ pageNumber, pageSize }), toOrderGroup);

const isSameLine = (a: OrderSelection, b: OrderSelection) =>
  a.orderId === b.orderId && a.productId === b.productId && a.optionId === b.optionId;

/** Pressing what is chosen takes it back: a line leaves its order chosen, an order nothing. */
export function select(selection: OrderSelection, pressed: OrderSelection): OrderSelection {
  if (pressed.productId === undefined) return selection.orderId === pressed.orderId ? {} : pressed;
  return isSameLine(selection, pressed) ? { orderId: pressed.orderId } : pressed;
}
