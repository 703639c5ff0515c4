import { orderPayType } from '../../src/api/shop/constants';
import type { ClaimDetail, OrderDetail, OrderOption } from '../../src/api/shop/records/orders';
import { stamp } from '../world';
import { claimOf } from '../world/shop/orders';
import type { Claim, ClaimState, Order, OrderLine, OrderState } from '../world/shop/orders';
import { linesOf } from './fulfilment';
import { optionView, partnerView, productView } from './items';
import { deliveryOf, gather, parcelsOf, totalsOf } from './pricing';

const labels: Record<OrderState | ClaimState, string> = {
  PAY_DONE: '결제완료',
  PRODUCT_PREPARE: '상품준비중',
  DELIVERY_PREPARE: '배송준비중',
  DELIVERY_ING: '배송중',
  DELIVERY_DONE: '배송완료',
  BUY_CONFIRM: '구매확정',
  CANCEL_REQUEST: '취소신청',
  CANCEL_DONE: '취소완료',
  RETURN_REQUEST: '반품신청',
  RETURN_PROC_BEFORE_RECEIVE: '반품수거중',
  RETURN_DONE: '반품완료',
};

export const claimReasonTypes = [
  { claimReasonType: 'CHANGE_MIND', label: '단순변심(색상,사이즈 등)', responsibleObjectType: 'BUYER' },
  { claimReasonType: 'DEFECTIVE_PRODUCT', label: '상품불량/파손', responsibleObjectType: 'SELLER' },
  { claimReasonType: 'WRONG_DELIVERY', label: '배송누락/오배송', responsibleObjectType: 'SELLER' },
  { claimReasonType: 'WRONG_PRODUCT_DETAIL', label: '상품상세 정보와 다름', responsibleObjectType: 'SELLER' },
  { claimReasonType: 'OTHERS_BUYER', label: '기타(구매자 귀책)', responsibleObjectType: 'BUYER' },
] as const;

export const isCancellable = ({ state }: OrderLine) => state === 'PAY_DONE' || state.endsWith('PREPARE');
export const isReturnable = ({ state }: OrderLine) => state === 'DELIVERY_ING' || state === 'DELIVERY_DONE';

export function toOrderOption(order: Order, line: OrderLine, origin: string): OrderOption {
  const claim = claimOf(order, line);
  const isSent = !isCancellable(line);
  return {
    ...productView(line, origin),
    ...optionView(line),
    orderNo: order.id,
    orderOptionNo: line.id,
    optionName: optionView(line).optionValue,
    orderStatusType: line.state,
    orderStatusTypeLabel: labels[line.state],
    claimStatusType: claim?.state ?? null,
    claimStatusTypeLabel: claim ? labels[claim.state] : null,
    claimNo: claim?.id ?? null,
    refundable: !claim && isReturnable(line),
    delivery: {
      invoiceNo: isSent ? invoiceOf(order, line) : null,
      deliveryCompanyType: isSent ? 'POST' : null,
    },
    orderStatusDate: { buyConfirmYmdt: line.confirmedAt ? stamp(line.confirmedAt) : null },
    setOptions: null,
  };
}

function toRefund(order: Order, claim: Claim) {
  const { productAmt, productCouponAmt, cartCouponAmt } = totalsOf(linesOf(order, claim));
  return {
    claimNo: claim.id,
    returnInvoiceNo: claim.pickUp && claim.state !== 'RETURN_REQUEST' ? returnInvoiceOf(claim) : null,
    refundTypeLabel: orderPayType[order.payType] ?? '',
    refundMainPayAmt: claim.refund.cash,
    refundSubPayAmt: claim.refund.shoppingMoney,
    productAmtInfo: { immediateDiscountedPrice: productAmt, productCouponDiscountAmt: productCouponAmt },
    subtractionAmtInfo: { cartCouponAmt },
    deliveryAmtInfo: { totalAmt: claim.refund.delivery },
  };
}

/** The amounts are those of the whole order, whichever of its lines are shown. */
export function toOrderDetail(order: Order, shown: OrderLine[], origin: string): OrderDetail {
  const { shoppingMoney, payType, to } = order;
  const totals = totalsOf(order.lines, { shoppingMoney, zipCode: to.receiverZipCd });
  return {
    orderNo: order.id,
    orderYmdt: stamp(order.at),
    payType,
    refundPayType: payType,
    deliveryMemo: order.memo,
    shippingAddress: to,
    firstOrderAmount: {
      totalProductAmt: totals.productAmt,
      deliveryAmt: totals.deliveryAmt + totals.remoteDeliveryAmt,
      payAmt: totals.paymentAmt + shoppingMoney,
      subPayAmt: shoppingMoney,
      cartCouponDiscountAmt: totals.cartCouponAmt,
      productCouponDiscountAmt: totals.productCouponAmt,
    },
    payInfo: {
      cardInfo:
        payType === 'CREDIT_CARD' ? { cardName: '누리봄카드', installmentPeriod: order.instalments } : null,
    },
    orderOptionsGroupByPartner: gather(shown, ({ group }) => group.partnerId).map((own) => ({
      ...partnerView(own[0]),
      orderOptionsGroupByDelivery: parcelsOf(own).map((parcel) => ({
        deliveryAmt: deliveryOf(
          order.lines.filter(({ group }) => group.id === parcel[0].group.id),
          to.receiverZipCd,
        ),
        orderOptions: parcel.map((line) => toOrderOption(order, line, origin)),
      })),
    })),
    claimReasonTypes: [...claimReasonTypes],
    refundInfos: order.claims?.map((claim) => toRefund(order, claim)) ?? null,
  };
}

export const toClaimDetail = (order: Order, claim: Claim, origin: string): ClaimDetail => ({
  claimedOptions: linesOf(order, claim).map((line) => toOrderOption(order, line, origin)),
  claimYmdt: stamp(claim.at),
  claimReasonType: claim.reason,
  claimReasonDetail: claim.detail,
  claimImageUrls: claim.imageUrls,
  claimPriceInfo: toRefund(order, claim),
  returnAddress: claim.pickUp && {
    name: claim.pickUp.receiverName,
    contact1: claim.pickUp.receiverContact1,
    zipCd: claim.pickUp.receiverZipCd,
    address: claim.pickUp.receiverAddress,
    detailAddress: claim.pickUp.receiverDetailAddress,
    note: '',
  },
});

/** The lines of one delivery group travel in one parcel. */
export const invoiceOf = (order: Order, line: OrderLine) => `6${order.id.slice(-8)}${line.group.id}`;
export const returnInvoiceOf = (claim: Claim) => `7000${claim.id}`;
