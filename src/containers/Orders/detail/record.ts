import * as shop from '@/api/shop';
import { convertOrderOptions, type OrderOptionRow } from '@/entities/order/rows';
import { convertDate } from '@/entities/product/formats';
import { getRefundPrice, isFinished } from '../refunds';

type Reply = shop.OrderDetail;

export const addressLine = (zipCode: string, address: string, detail: string | null | undefined) =>
  `[${zipCode}] ${address} ${detail ?? ''}`;

const getShippingAddress = ({ shippingAddress: to, deliveryMemo }: Reply) => ({
  receiverName: to.receiverName ?? null,
  receiverAddress: addressLine(to.receiverZipCd, to.receiverAddress, to.receiverDetailAddress),
  receiverContact: to.receiverContact1 ?? null,
  receiverMemo: deliveryMemo,
});

/** A refund too names the card that paid. */
const cardOf = (code: string, { payInfo }: Reply) => ({
  cardName: payInfo.cardInfo?.cardName ?? '',
  installmentPeriod: payInfo.cardInfo?.installmentPeriod ?? 0,
  isCreditCard: code === shop.creditCardPayType,
});

const labelOf = (code: string) => shop.orderPayType[code] ?? '-';

/** Shopping money counts as a discount. */
function getShippingAmount(reply: Reply) {
  const { totalProductAmt, payAmt, deliveryAmt, cartCouponDiscountAmt, productCouponDiscountAmt, subPayAmt } =
    reply.firstOrderAmount;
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
function getOrderRefundInfo(reply: Reply) {
  const { refundInfos, refundPayType } = reply;
  if (!refundInfos) return null;
  const finishedClaims = reply.orderOptionsGroupByPartner
    .flatMap(({ orderOptionsGroupByDelivery }) => orderOptionsGroupByDelivery)
    .flatMap(({ orderOptions }) => orderOptions.filter(isFinished))
    .map(({ claimNo }) => claimNo);
  const sums = [true, false].map((isFinishedClaim) => ({
    isFinishedClaim,
    refunds: refundInfos.filter(({ claimNo }) => finishedClaims.includes(claimNo) === isFinishedClaim),
  }));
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

const getOrderDetailProductNumbers = (partners: ReturnType<typeof getOrderDetailOptions>) =>
  partners
    .flatMap(({ groupByOrder }) => groupByOrder)
    .flatMap(({ orderProductInfos }) => orderProductInfos.flatMap(convertOrderDetailProduct));

export function convertOrderDetail(reply: Reply) {
  const orderOptions = getOrderDetailOptions(reply);
  return {
    orderNo: reply.orderNo,
    orderDate: convertDate(reply.orderYmdt, 'YY.MM.DD'),
    shippingAddress: getShippingAddress(reply),
    orderAmount: getShippingAmount(reply),
    orderOptions,
    orderProductNumbers: getOrderDetailProductNumbers(orderOptions),
    orderRefundInfo: getOrderRefundInfo(reply),
  };
}

export type OrderDetail = ReturnType<typeof convertOrderDetail>;

export async function getOrderDetail(orderNo: string) {
  const result = await shop.orderDetail(orderNo, { orderRequestType: 'ALL' });
  return result.isOk() ? convertOrderDetail(result.value()) : null;
}
