/*
 * Turns stored orders and claims into the records that the shop's API answers with. The order list
 * and both detail views send their lines through toOrderOptions, which pairs each line with its
 * claim and appends the gift. An order's amounts are worked out afresh by totalsOf over its lines,
 * while what a claim pays back is read from the refund stored on it. The predicates on a line's
 * state choose what is shown here and also decide in the order routes what may be claimed.
 */
import { orderPayType } from '../../src/api/shop/constants';
import type { ClaimDetail, OrderDetail, OrderOption } from '../../src/api/shop/records/orders';
import { stamp, world } from '../world';
import type { ShopProduct } from '../world/shop';
import { claimOf } from '../world/shop/orders';
import type { Claim, ClaimState, Order, OrderLine, OrderState } from '../world/shop/orders';
import { toAddressRow } from './addresses';
import { escapeHtml } from './cards';
import { linesOf } from './fulfilment';
import { optionsOfProduct } from './holdings';
import { optionView, partnerView, productView, setOptionsOf } from './items';
import { deliveryOf, gather, parcelsOf, totalsOf } from './pricing';
import { listed } from './search';

/**
 * One record over both unions makes the compiler demand a label for each state, of lines and
 * claims alike.
 */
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

/**
 * For a return, fileClaim passes responsibleObjectType on as the cause of the refund, so it has to
 * stay a RefundCause. A cancellation passes 'cancel' instead, whatever the reason.
 */
export const claimReasonTypes = [
  { claimReasonType: 'CHANGE_MIND', label: '단순변심(색상,사이즈 등)', responsibleObjectType: 'BUYER' },
  { claimReasonType: 'DEFECTIVE_PRODUCT', label: '상품불량/파손', responsibleObjectType: 'SELLER' },
  { claimReasonType: 'WRONG_DELIVERY', label: '배송누락/오배송', responsibleObjectType: 'SELLER' },
  { claimReasonType: 'WRONG_PRODUCT_DETAIL', label: '상품상세 정보와 다름', responsibleObjectType: 'SELLER' },
  { claimReasonType: 'OTHERS_BUYER', label: '기타(구매자 귀책)', responsibleObjectType: 'BUYER' },
] as const;

/**
 * The suffix matches PRODUCT_PREPARE and DELIVERY_PREPARE. A new order state with the same ending
 * would become cancellable too.
 */
export const isCancellable = ({ state }: OrderLine) => state === 'PAY_DONE' || state.endsWith('PREPARE');
/**
 * BUY_CONFIRM is in neither predicate, so confirming a purchase ends the right to return it.
 */
export const isReturnable = ({ state }: OrderLine) => state === 'DELIVERY_ING' || state === 'DELIVERY_DONE';

function toOrderOption(order: Order, line: OrderLine, origin: string): OrderOption {
  // The line keeps its own state beside that of its claim, and both are reported. Any claim makes
  // the line non-refundable, even in a state that could otherwise be returned.
  const claim = claimOf(order, line);
  const isSent = !isCancellable(line);
  // The spreads come first so that the fields written out after them win over any of the same
  // name.
  return {
    ...productView(line, origin),
    ...optionView(line),
    orderNo: order.id,
    orderOptionNo: line.id,
    optionName: optionView(line).optionValue,
    orderStatusType: line.state,
    orderStatusTypeLabel: labels[line.state],
    claimStatusType: claim?.state ?? null,
    claimStatusTypeLabel: claim && labels[claim.state],
    claimNo: claim?.id,
    refundable: !claim && isReturnable(line),
    delivery: isSent ? { invoiceNo: invoiceOf(order, line), deliveryCompanyType: 'POST' } : undefined,
    orderStatusDate: line.confirmedAt ? { buyConfirmYmdt: stamp(line.confirmedAt) } : undefined,
  };
}

/** Of what it gives for free, the shop says little more than what it is. */
function toGift({ id: orderNo, lines }: Order, product: ShopProduct): OrderOption {
  // A gift isn't stored as an order line, so its option is the first of its product, which must
  // have at least one.
  const [option] = optionsOfProduct(product.id);
  // The number is derived from the last line: if that is 41, the gift gets 42. The order therefore
  // needs at least one line.
  return {
    orderNo,
    orderOptionNo: lines.at(-1)!.id + 1,
    productNo: product.id,
    optionNo: option!.id,
    productName: escapeHtml(product.name),
    optionName: '',
    optionValue: '',
    orderCnt: 1,
    optionUsed: false,
    refundable: false,
    setOptions: setOptionsOf(product),
  };
}

/** Some lines of an order. What came for free goes with the first. */
export function toOrderOptions(order: Order, lines: OrderLine[], origin: string) {
  // The test is by identity, so callers must pass the order's own line objects, not copies. As
  // parcels split the lines without overlap, the gift shows in one parcel at most.
  const gift = lines.includes(order.lines[0]!) && world.products.get(order.giftId ?? 0);
  return listed([
    ...lines.map((line) => toOrderOption(order, line, origin)),
    ...(gift ? [toGift(order, gift)] : []),
  ]);
}

function toRefund(order: Order, claim: Claim) {
  // Callers cope with undefined: toOrderDetail drops the entry, and toClaimDetail leaves
  // claimPriceInfo unset.
  if (claim.isUnpriced) return undefined;
  // Only goods and coupon shares are taken from these totals. Their delivery fee would price the
  // claimed lines as if they travelled alone, so delivery comes from the stored refund.
  const { productAmt, productCouponAmt, cartCouponAmt } = totalsOf(linesOf(order, claim));
  return {
    claimNo: claim.id,
    returnInvoiceNo: claim.pickUp && claim.state !== 'RETURN_REQUEST' ? returnInvoiceOf(claim) : undefined,
    refundTypeLabel: orderPayType[order.payType] ?? '',
    refundMainPayAmt: claim.refund.cash,
    refundSubPayAmt: claim.refund.shoppingMoney,
    productAmtInfo: { immediateDiscountedPrice: productAmt, productCouponDiscountAmt: productCouponAmt },
    subtractionAmtInfo: cartCouponAmt ? { cartCouponAmt } : undefined,
    deliveryAmtInfo: { totalAmt: claim.refund.delivery },
  };
}

/** The amounts are those of the whole order, whichever of its lines are shown. */
export function toOrderDetail(order: Order, shown: OrderLine[], origin: string): OrderDetail {
  const { shoppingMoney, payType, to } = order;
  const totals = totalsOf(order.lines, { shoppingMoney, zipCode: to.receiverZipCd });
  // Since paymentAmt already has the shopping money taken off, payAmt adds it back: goods of
  // 20,000 with 2,500 delivery and 3,000 shopping money give a paymentAmt of 19,500 and a payAmt
  // of 22,500. Parcels are formed from all lines before the hidden ones are filtered out, so each
  // fee stays that of the full parcel. An empty claims list differs from a missing one: it still
  // sets refundPayType and adds a zero-fee entry.
  return {
    orderNo: order.id,
    orderYmdt: stamp(order.at),
    payType,
    refundPayType: order.claims && payType,
    deliveryMemo: order.memo || undefined,
    shippingAddress: toAddressRow(to),
    firstOrderAmount: {
      totalProductAmt: totals.productAmt,
      deliveryAmt: totals.deliveryAmt + totals.remoteDeliveryAmt,
      payAmt: totals.paymentAmt + shoppingMoney,
      subPayAmt: shoppingMoney,
      cartCouponDiscountAmt: totals.cartCouponAmt,
      productCouponDiscountAmt: totals.productCouponAmt,
    },
    payInfo:
      payType === 'CREDIT_CARD'
        ? { cardInfo: { cardName: '누리봄카드', installmentPeriod: order.instalments } }
        : undefined,
    orderOptionsGroupByPartner: gather(order.lines, ({ group }) => group.partnerId).map((own) => ({
      ...partnerView(own[0]),
      orderOptionsGroupByDelivery: [
        ...parcelsOf(own).map((parcel) => ({
          deliveryAmt: deliveryOf(parcel, to.receiverZipCd),
          orderOptions: toOrderOptions(
            order,
            parcel.filter((line) => shown.includes(line)),
            origin,
          ),
        })),
        // The parcel of a return that was withdrawn.
        ...(order.claims?.length === 0 ? [{ deliveryAmt: 0 }] : []),
      ],
    })),
    claimReasonTypes: shown.some((line) => isCancellable(line) || isReturnable(line))
      ? [...claimReasonTypes]
      : undefined,
    refundInfos: order.claims?.flatMap((claim) => toRefund(order, claim) ?? []),
  };
}

/**
 * Claiming the first line brings the gift into claimedOptions as well. A cancellation has no
 * pickUp and so no returnAddress.
 */
export const toClaimDetail = (order: Order, claim: Claim, origin: string): ClaimDetail => ({
  claimedOptions: toOrderOptions(order, linesOf(order, claim), origin),
  claimYmdt: stamp(claim.at),
  claimReasonType: claim.reason,
  claimReasonDetail: claim.detail || undefined,
  claimImageUrls: listed(claim.imageUrls),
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
