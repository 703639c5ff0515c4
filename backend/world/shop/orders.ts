import type { PaymentReservation } from '../../../src/api/shop/records/cart';
import { price, refundOf, type PricedItem, type Refund, type RefundCause } from '../../shop/pricing';
import { DAY } from '../../time';
import type { Person } from '../people';
import { homeOf, type Destination } from './addresses';
import type { Coupon } from './coupons';
import { deliveryGroups } from './partners';
import { sampleProducts, type ProductOption, type ShopProduct } from './products';

/** The road of a line, in its order. */
export const orderStates = [
  'PAY_DONE',
  'PRODUCT_PREPARE',
  'DELIVERY_PREPARE',
  'DELIVERY_ING',
  'DELIVERY_DONE',
  'BUY_CONFIRM',
] as const;
export type OrderState = (typeof orderStates)[number];

export type ClaimState =
  | 'CANCEL_REQUEST'
  | 'CANCEL_DONE'
  | 'RETURN_REQUEST'
  | 'RETURN_PROC_BEFORE_RECEIVE'
  | 'RETURN_DONE';

/** Keeps the prices and the terms of delivery of the day on which it was bought. */
export type OrderLine = PricedItem & {
  id: number;
  state: OrderState;
  confirmedAt?: number;
  /** The copy of a coupon that its product was bought with. */
  couponCopyId?: number;
};

export type Claim = {
  id: number;
  lineIds: number[];
  state: ClaimState;
  reason: string;
  detail: string;
  imageUrls: string[];
  pickUp?: Destination;
  refund: Refund;
  /** The seller hasn't said yet what comes back. */
  isUnpriced?: boolean;
  at: number;
};

export type Order = {
  id: string;
  userId: number;
  at: number;
  lines: OrderLine[];
  to: Destination;
  memo: string;
  shoppingMoney: number;
  cartCouponCopyId?: number;
  payType: string;
  savesPayType: boolean;
  /** Months; 0 for all at once. */
  instalments: number;
  /** Unset until the first claim, and empty where that was withdrawn. */
  claims?: Claim[];
  /** A product that was put into the parcel for free. */
  giftId?: number;
};

export type OrderSheet = {
  id: string;
  userId: number;
  items: { optionId: number; count: number }[];
  cartLineIds: number[];
  /** Set once it is paid. */
  orderNo?: string;
};

/** A payment that waits for the person's word. Whoever knows its id may give it. */
export type Payment = { id: string; userId: number; reservation: PaymentReservation };

/** Lets the reviews of an order earn points. */
export type ReviewTicket = { id: number; userId: number; orderNo?: string };

export const orderNoOf = (serial: number) => String(202_600_000_000 + serial);
export const lineIdOf = (serial: number, index: number) => 40_000_000 + serial * 1000 + index;

export const claimOf = ({ claims }: Order, line: OrderLine) =>
  claims?.find(({ lineIds }) => lineIds.includes(line.id));

export const refundFor = (order: Order, claimed: OrderLine[], cause: RefundCause) =>
  refundOf(
    {
      ...order,
      zipCode: order.to.receiverZipCd,
      kept: order.lines.filter((line) => !claimOf(order, line)),
      refunds: order.claims?.map(({ refund }) => refund) ?? [],
    },
    claimed,
    cause,
  );

type Sample = [days: number, state: OrderState, groupIds: number[], own?: Partial<Order>, claim?: ClaimState];

/** The long-time member's orders: one in each state, more than a page of them, and one too old to be listed. */
const samples = {
  confirmedWithDiscounts: [90, 'BUY_CONFIRM', [712, 712], { shoppingMoney: 1500, instalments: 3 }],
  paid: [0.1, 'PAY_DONE', [711, 712, 712, 722]],
  preparing: [1, 'PRODUCT_PREPARE', [722], { payType: 'KAKAO_PAY', memo: '' }],
  packing: [2, 'DELIVERY_PREPARE', [711]],
  onItsWay: [3, 'DELIVERY_ING', [721]],
  delivered: [5, 'DELIVERY_DONE', [712, 711]],
  cancelRequested: [2.5, 'PRODUCT_PREPARE', [712], {}, 'CANCEL_REQUEST'],
  returnRequested: [7, 'DELIVERY_DONE', [721], {}, 'RETURN_REQUEST'],
  returning: [9, 'DELIVERY_DONE', [711], { payType: 'PAYCO' }, 'RETURN_PROC_BEFORE_RECEIVE'],
  confirmed: [16, 'BUY_CONFIRM', [721], { claims: [], giftId: sampleProducts.setOfThree }],
  cancelled: [30, 'PAY_DONE', [722], {}, 'CANCEL_DONE'],
  returned: [45, 'DELIVERY_DONE', [712], {}, 'RETURN_DONE'],
  old: [400, 'BUY_CONFIRM', [711]],
} satisfies Record<string, Sample>;

/** The number of a sample order, and that of its first line. */
export function sampleOrder(name: keyof typeof samples) {
  const serial = Object.keys(samples).indexOf(name) + 1;
  return { orderNo: orderNoOf(serial), orderOptionNo: lineIdOf(serial, 0) };
}

type Stock = { products: ShopProduct[]; options: ProductOption[]; coupons: Coupon[] };

export function seedOrders(
  [member]: Person[],
  { products, options, coupons }: Stock,
  start: number,
): Order[] {
  const unsold = products.filter(
    ({ isMatchingDiscount, salePrice }) => !isMatchingDiscount && salePrice >= 10_000,
  );
  const take = (groupId: number, index: number) => {
    const [product] = unsold.splice(
      unsold.findIndex(({ deliveryGroupId }) => deliveryGroupId === groupId),
      1,
    );
    return {
      productId: product!.id,
      optionId: options.find(({ productId }) => productId === product!.id)!.id,
      count: index === 1 ? 2 : 1,
      unitPrice: product!.salePrice,
      group: deliveryGroups.find(({ id }) => id === groupId)!,
    };
  };
  const small = (type: Coupon['type']) =>
    coupons.find((one) => one.type === type && one.amount > 0 && one.minPrice <= 10_000)!;

  return Object.values<Sample>(samples).map(([days, state, groupIds, own, claim], index) => {
    const at = start - days * DAY;
    const items = groupIds.map(take);
    const terms = {
      productCoupons: new Map([[items[0]!.productId, small('PRODUCT')]]),
      cartCoupon: small('CART'),
    };
    const order: Order = {
      id: orderNoOf(index + 1),
      userId: member!.id,
      at,
      lines: price(items, days >= 30 ? terms : {}).lines.map((line, place) => ({
        ...line,
        id: lineIdOf(index + 1, place),
        state,
        confirmedAt: state === 'BUY_CONFIRM' ? at + 10 * DAY : undefined,
      })),
      to: homeOf(member!),
      memo: '문 앞에 놓아 주세요',
      shoppingMoney: 0,
      payType: 'CREDIT_CARD',
      savesPayType: true,
      instalments: 0,
      ...structuredClone(own),
    };
    if (claim) order.claims = [sampleClaim(order, claim)];
    return order;
  });
}

function sampleClaim(order: Order, state: ClaimState): Claim {
  const isReturn = state.startsWith('RETURN');
  return {
    id: order.lines[0]!.id,
    lineIds: order.lines.map(({ id }) => id),
    state,
    reason: 'CHANGE_MIND',
    detail: isReturn ? '받아 보니 생각한 색과 달라요.' : '다른 상품과 함께 다시 주문할게요.',
    imageUrls: [],
    pickUp: isReturn ? order.to : undefined,
    refund: refundFor(order, order.lines, isReturn ? 'BUYER' : 'cancel'),
    isUnpriced: state === 'CANCEL_REQUEST' || undefined,
    at: order.at + (isReturn ? 4 : 0.5) * DAY,
  };
}
