/*
 * Turns orders as the shop API gives them into flat rows for the screens. `convertOrders` maps
 * whole orders and passes their options to `convertOrderOptions`, which can also be called alone
 * with the refunds of an order. Each option then goes through `toRow`, and the row type is derived
 * from what that returns, so a new field there reaches every user of the type.
 */
import type { Order, OrderOption, Refund } from '@/api/shop';
import { convertDate, toShopImage, unescapeText } from '../product/formats';

type RefundInfos = readonly Pick<Refund, 'claimNo' | 'returnInvoiceNo'>[] | null | undefined;

/**
 * Takes the first refund with the same claim number. Null stands for no refunds, no match and a
 * match without an invoice number alike.
 */
const getRefundInvoiceNo = (refundInfos: RefundInfos, claimNo: OrderOption['claimNo']) =>
  refundInfos?.find((refund) => refund.claimNo === claimNo)?.returnInvoiceNo ?? null;

/**
 * Both lists come from the same array in the same order, so equal positions belong to the same set
 * option. An empty set gives null, not an empty list.
 */
const getSetOptionsInfo = ({ setOptions }: OrderOption) => ({
  setOptionsProductNo: setOptions?.length ? setOptions.map(({ mallProductNo }) => mallProductNo) : null,
  setOptionsOrderNo: setOptions?.length ? setOptions.map(({ mallOptionNo }) => mallOptionNo) : null,
});

const toRow = (option: OrderOption, refundInfos: RefundInfos) => ({
  brandName: option.brandName,
  imageUrl: toShopImage(option.imageUrl)?.uri,
  optionName: option.optionValue,
  orderStatusType: option.claimStatusType ?? option.orderStatusType ?? '',
  orderStatusTypeLabel: option.claimStatusTypeLabel ?? option.orderStatusTypeLabel,
  refundable: option.refundable,
  orderCount: option.orderCnt,
  productName: unescapeText(option.productName),
  invoiceNo: option.delivery?.invoiceNo,
  deliveryCompanyType: option.delivery?.deliveryCompanyType,
  refundInvoiceNo: getRefundInvoiceNo(refundInfos, option.claimNo),
  price: option.price?.buyAmt,
  productNo: option.productNo,
  optionUsed: option.optionUsed,
  claimNo: option.claimNo ?? undefined,
  orderNo: option.orderNo,
  orderOptionNo: option.orderOptionNo,
  buyConfirmYmdt: option.orderStatusDate?.buyConfirmYmdt || null,
  optionNo: option.optionNo,
  ...getSetOptionsInfo(option),
});

/** One ordered option. Where it has a claim, its state and its label are the claim's. */
export type OrderOptionRow = ReturnType<typeof toRow>;

/**
 * Missing options give an empty list. Without `refundInfos`, every row has null as its
 * `refundInvoiceNo`.
 */
export const convertOrderOptions = (
  options: readonly OrderOption[] | null | undefined,
  refundInfos?: RefundInfos,
) => (options ?? []).map((option) => toRow(option, refundInfos));

export interface OrderListEntry {
  orderNo: string;
  orderDate: string;
  orderOptions: OrderOptionRow[];
}

/**
 * Passes no refunds on, so rows in the list of orders carry no return invoice number.
 */
export const convertOrders = (items: readonly Order[]): OrderListEntry[] =>
  items.map(({ orderNo, orderYmdt, orderOptions }) => ({
    orderNo,
    orderDate: convertDate(orderYmdt),
    orderOptions: convertOrderOptions(orderOptions),
  }));
