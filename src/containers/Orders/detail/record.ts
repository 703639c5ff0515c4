/*
 * Fetches an order and reshapes the shop's reply into the record that the detail screen renders.
 * The partners and their parcels are converted first, because both the product numbers and the
 * refund split are derived from the resulting lines. Missing pieces of the reply become null,
 * undefined, '' or '-', which the screen then handles block by block.
 */
import * as shop from '@/api/shop';
import { convertOrderOptions, type OrderOptionRow } from '@/entities/order/rows';
import { convertDate } from '@/entities/product/formats';
import { getRefundPrice, isFinished } from '../refunds';

type Reply = shop.OrderDetail;

type Text = string | null | undefined;

/**
 * Missing or empty parts drop out together with their space or brackets: '12345', 'Main Road 1'
 * and null give "[12345] Main Road 1", and three missing parts give ''.
 */
export const addressLine = (zipCode: Text, address: Text, detail: Text) =>
  [zipCode && `[${zipCode}]`, address, detail].filter(Boolean).join(' ');

const getShippingAddress = ({ shippingAddress: to, deliveryMemo }: Reply) => ({
  receiverName: to?.receiverName,
  receiverAddress: addressLine(to?.receiverZipCd, to?.receiverAddress, to?.receiverDetailAddress),
  receiverContact: to?.receiverContact1,
  receiverMemo: deliveryMemo,
});

/** A refund too names the card that paid. */
const cardOf = (code: Text, { payInfo }: Reply) => ({
  cardName: payInfo?.cardInfo?.cardName ?? '',
  installmentPeriod: payInfo?.cardInfo?.installmentPeriod ?? 0,
  isCreditCard: code === shop.creditCardPayType,
});

/**
 * A missing code is looked up as '', since null cannot serve as an index. A code without an entry
 * shows as '-'.
 */
const labelOf = (code: Text) => shop.orderPayType[code ?? ''] ?? '-';

/** Shopping money counts as a discount. */
function getShippingAmount(reply: Reply) {
  // Null makes the screen leave out the whole pay block.
  if (!reply.firstOrderAmount) return null;
  const { totalProductAmt, payAmt, deliveryAmt, cartCouponDiscountAmt, productCouponDiscountAmt, subPayAmt } =
    reply.firstOrderAmount;
  // The name payAmt changes its meaning here: in the reply it is the amount due before shopping
  // money, in the record it is the product total. With a reply of 20,000 and 1500 of shopping
  // money, totalPayAmt is 18,500.
  return {
    payAmt: totalProductAmt,
    totalPayAmt: payAmt - subPayAmt,
    deliveryAmt,
    totalDiscountAmt: cartCouponDiscountAmt + productCouponDiscountAmt + subPayAmt,
    cartCouponDiscountAmt,
    productCouponDiscountAmt,
    subPayAmt,
    payType: labelOf(reply.payType),
    ...cardOf(reply.payType, reply),
  };
}

type DeliveryGroup = Reply['orderOptionsGroupByPartner'][number]['orderOptionsGroupByDelivery'][number];

/**
 * The refunds of the whole order go to every parcel, so that a claimed line can take over details
 * of its claim.
 */
const convertOrderDetailOption = ({ deliveryAmt, orderOptions }: DeliveryGroup, { refundInfos }: Reply) => ({
  orderGroupDeliveryAmt: deliveryAmt,
  orderProductInfos: convertOrderOptions(orderOptions, refundInfos),
});

const getOrderDetailOptions = (reply: Reply) =>
  reply.orderOptionsGroupByPartner.map(({ partnerName, partnerNo, orderOptionsGroupByDelivery }) => ({
    partnerName,
    partnerNo,
    groupByOrder: orderOptionsGroupByDelivery.map((group) => convertOrderDetailOption(group, reply)),
  }));

/** What came back, apart from what is only asked for. */
function getOrderRefundInfo(reply: Reply, lines: OrderOptionRow[]) {
  const { refundInfos, refundPayType } = reply;
  // Only a missing list gives null. An empty one still gives an object, with empty sums.
  if (!refundInfos) return null;
  // Whether a claim is finished is read from the order lines and carried to the refunds by
  // claimNo. A refund whose claim matches no finished line counts as unfinished.
  const finishedClaims = lines
    .filter(({ orderStatusType }) => isFinished(orderStatusType))
    .map(({ claimNo }) => claimNo);
  // With finished claim 5 and refunds for 5, 6 and 7, the first sum takes 5 and the second takes 6
  // and 7. Finished comes first, and the screen keeps that order.
  const sums = [true, false].map((isFinishedClaim) => ({
    isFinishedClaim,
    refunds: refundInfos.filter(({ claimNo }) => finishedClaims.includes(claimNo) === isFinishedClaim),
  }));
  // A side without refunds is dropped, so no total of 0 is shown for it.
  return {
    sums: sums
      .filter(({ refunds }) => refunds.length > 0)
      .map(({ isFinishedClaim, refunds }) => ({ isFinishedClaim, claimPriceInfo: getRefundPrice(refunds) })),
    refundType: labelOf(refundPayType),
    ...cardOf(refundPayType, reply),
  };
}

/** A set counts as its products. */
const convertOrderDetailProduct = ({ setOptionsProductNo, productNo }: OrderOptionRow) =>
  setOptionsProductNo ?? productNo;

/**
 * Lines are flattened across partners and parcels before use. The product numbers need flatMap as
 * well, because a set yields several numbers for one line.
 */
export function convertOrderDetail(reply: Reply) {
  const orderOptions = getOrderDetailOptions(reply);
  const lines = orderOptions
    .flatMap(({ groupByOrder }) => groupByOrder)
    .flatMap(({ orderProductInfos }) => orderProductInfos);
  return {
    orderNo: reply.orderNo,
    orderDate: convertDate(reply.orderYmdt, 'YY.MM.DD'),
    shippingAddress: getShippingAddress(reply),
    orderAmount: getShippingAmount(reply),
    orderOptions,
    orderProductNumbers: lines.flatMap(convertOrderDetailProduct),
    orderRefundInfo: getOrderRefundInfo(reply, lines),
  };
}

export type OrderDetail = ReturnType<typeof convertOrderDetail>;

/**
 * A failed request gives null instead of throwing; the caller passes that null on and skips
 * reading the points.
 */
export async function getOrderDetail(orderNo: string) {
  const result = await shop.orderDetail(orderNo, { orderRequestType: 'ALL' });
  return result.isOk() ? convertOrderDetail(result.value()) : null;
}
