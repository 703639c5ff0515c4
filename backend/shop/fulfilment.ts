/*
 * Turns a paid reservation into an order and moves orders and claims through their states.
 * checkReservation does the refusing first; placeOrder then writes the order and takes stock,
 * money, coupons and cart lines. advanceClaim does the reverse for the claimed lines once a claim
 * is done, using the same helpers with the opposite sign or an undefined use time. advanceOrder
 * takes one step for the lines and then one for the claims.
 */
import type { PaymentReservation } from '../../src/api/shop/records/cart';
import { YEAR } from '../time';
import { now, world } from '../world';
import { claimOf, lineIdOf, orderNoOf, orderStates } from '../world/shop/orders';
import type { Claim, ClaimState, Order, OrderLine } from '../world/shop/orders';
import { askedDestination, rememberAddress } from './addresses';
import { checkSold } from './items';
import { askedSheet, payTypes, quote } from './orderSheets';
import { refuse } from './refusal';

// The life of an order, and all that moves with it: stock, coupons, shopping money and the cart.

/** Refuses a reservation that can't be paid as it stands. */
export function checkReservation(sent: PaymentReservation, userId: number) {
  // The sheet may be old by now, so stock and status are checked again and the bill is worked out
  // anew. The sum the buyer saw must equal it exactly; a changed price or delivery fee ends in a
  // refusal.
  const sheet = askedSheet(sent.orderSheetNo, userId);
  checkSold(sheet.items);
  const to = askedDestination(sent.shippingAddress);
  if (!payTypes.includes(sent.payType)) refuse('결제 수단을 확인해 주세요.');
  const bill = quote(sheet, sent.coupons, sent.subPayAmt, to.receiverZipCd);
  if (bill.totals.paymentAmt !== sent.paymentAmtForVerification)
    refuse('결제 금액이 달라졌어요. 주문서를 다시 확인해 주세요.');
  return { sheet, to, ...bill };
}

/**
 * Stock is read afresh for each line, so two lines of one option add up. With a stock of 5 and a
 * count of 2, sign -1 leaves 3 and sign 1 brings it back to 5.
 */
function moveStock(lines: OrderLine[], sign: 1 | -1) {
  for (const { optionId, count } of lines)
    world.productOptions.update(optionId, {
      stock: world.productOptions.get(optionId)!.stock + sign * count,
    });
}

function moveMoney({ id: orderNo, userId }: Order, amount: number, reason: string) {
  // Money that is given gets an end a year away; money that is spent has none. An amount of 0
  // leaves no entry.
  const expiresAt = amount > 0 ? now() + YEAR : undefined;
  if (amount)
    world.moneyEntries.add({
      id: world.moneyEntries.nextId(),
      userId,
      amount,
      reason,
      orderNo,
      at: now(),
      expiresAt,
    });
}

const copiesOf = (lines: OrderLine[]) => lines.map(({ couponCopyId }) => couponCopyId);

/**
 * Lines without a coupon give undefined and are skipped. An undefined usedAt makes a copy unused
 * again, though it keeps its old end date.
 */
function markCoupons(copyIds: (number | undefined)[], usedAt: number | undefined) {
  for (const id of copyIds) if (id) world.issuedCoupons.update(id, { usedAt });
}

export function placeOrder(sent: PaymentReservation, userId: number): Order {
  // Must stay ahead of the writes below: a refusal here leaves stock, money and coupons as they
  // were.
  const { sheet, to, lines, chosen } = checkReservation(sent, userId);
  // The serial comes from the number of orders, so it stays unique only while orders are not
  // removed.
  const serial = world.orders.size + 1;
  const order = world.orders.add({
    id: orderNoOf(serial),
    userId,
    at: now(),
    lines: lines.map((line, index) => ({
      ...line,
      id: lineIdOf(serial, index),
      state: 'PAY_DONE',
      couponCopyId: chosen.productCoupons.get(line.productId)?.copy.id,
    })),
    to,
    memo: sent.deliveryMemo ?? '',
    shoppingMoney: sent.subPayAmt,
    cartCouponCopyId: chosen.cartCoupon?.copy.id,
    payType: sent.payType,
    savesPayType: sent.savesLastPayType,
    instalments: 0,
  });
  // The order number marks the sheet as paid, and askedSheet refuses it from then on. Without it
  // the same sheet could be ordered twice.
  world.orderSheets.update(sheet.id, { orderNo: order.id });
  moveStock(order.lines, -1);
  moveMoney(order, -order.shoppingMoney, '상품 결제');
  markCoupons([...copiesOf(order.lines), order.cartCouponCopyId], now());
  for (const id of sheet.cartLineIds) world.cartLines.remove(id);
  if (sent.saveAddressBook) rememberAddress(userId, to);
  return order;
}

export const linesOf = (order: Order, { lineIds }: Claim) =>
  order.lines.filter(({ id }) => lineIds.includes(id));

/**
 * States without an entry are final, which is what stops advanceClaim from giving goods and money
 * back a second time.
 */
const nextClaimStates: Partial<Record<ClaimState, ClaimState>> = {
  CANCEL_REQUEST: 'CANCEL_DONE',
  RETURN_REQUEST: 'RETURN_PROC_BEFORE_RECEIVE',
  RETURN_PROC_BEFORE_RECEIVE: 'RETURN_DONE',
};

/** One step on. At its end goods and money go back, and each coupon of which nothing is kept. */
export function advanceClaim(order: Order, claim: Claim) {
  const next = nextClaimStates[claim.state];
  if (!next) return;
  // The new state has to be set before the kept lines are worked out below, as they are the lines
  // whose claim is not done. Set later, the lines of this claim would still count as kept and
  // their coupons would not return.
  claim.state = next;
  claim.isUnpriced = undefined;
  if (!next.endsWith('DONE')) return;

  const lines = linesOf(order, claim);
  const kept = order.lines.filter((line) => !claimOf(order, line)?.state.endsWith('DONE'));
  moveStock(lines, 1);
  moveMoney(order, claim.refund.shoppingMoney, next === 'CANCEL_DONE' ? '주문 취소 환불' : '반품 환불');
  // Lines of one product share a coupon copy. If two options were bought with copy 7 and one is
  // returned, the other still holds copy 7 and it stays used.
  markCoupons(
    copiesOf(lines).filter((id) => !copiesOf(kept).includes(id)),
    undefined,
  );
  // The cart coupon applies to the order as a whole, so it returns only when the last line has
  // gone.
  if (!kept.length) markCoupons([order.cartCouponCopyId], undefined);
}

/** What the seller and the courier do next. The last step, the confirmation, is the buyer's. */
export function advanceOrder(order: Order) {
  // A line with a claim stays where it is, since the claim now decides its course.
  for (const line of order.lines) {
    const next = orderStates[orderStates.indexOf(line.state) + 1];
    if (next && next !== 'BUY_CONFIRM' && !claimOf(order, line)) line.state = next;
  }
  for (const claim of order.claims ?? []) advanceClaim(order, claim);
}
