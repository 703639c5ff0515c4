/*
 * Serves a member's orders: listing, counting and showing them, confirming purchases, and filing
 * cancellations and returns. Each route first finds the order or line among the member's own and
 * refuses otherwise, then reads it through the order views or changes it in place. The three
 * routes that file claims meet in fileClaim, which makes its checks before it writes. Photos for a
 * claim are uploaded beforehand by a separate route, and the return request then names their
 * addresses.
 */
import { Hono } from 'hono';
import { randomUUID } from 'node:crypto';
import { MAX_COMMERCE_IMAGE_SIZE } from '../../src/api/shop/constants';
import { shopEndpoints } from '../../src/api/shop/endpoints';
import type { ClaimRequest } from '../../src/api/shop/records/orders';
import { settings } from '../../src/config/settings';
import { answerMember } from '../answer';
import { caller } from '../caller';
import { keepFile } from '../storage/files';
import { YEAR } from '../time';
import { now, stamp, world } from '../world';
import { claimOf, refundFor, type Claim, type Order, type OrderLine } from '../world/shop/orders';
import { askedDestination } from './addresses';
import { originOf } from './cards';
import { advanceClaim } from './fulfilment';
import { ordersOf } from './holdings';
import {
  claimReasonTypes,
  isCancellable,
  isReturnable,
  toClaimDetail,
  toOrderDetail,
  toOrderOptions,
} from './orderViews';
import { refuse } from './refusal';
import { isInPeriod, toShopPage } from './search';

export const orderRoutes = new Hono();

/**
 * Someone else's order gets the same 404 as one that doesn't exist, so the answer doesn't reveal
 * which numbers are taken.
 */
function askedOrder(orderNo: string | undefined, userId: number) {
  const order = world.orders.get(orderNo ?? '');
  return order?.userId === userId ? order : refuse('주문을 찾을 수 없어요.', 404);
}

/**
 * Searching only the member's orders is also the ownership check. Number() lets path strings and
 * body numbers both work, and a missing value becomes NaN, which equals no id and ends in the 404.
 */
function askedLine(orderOptionNo: string | number | undefined, userId: number) {
  for (const order of ordersOf(userId)) {
    const line = order.lines.find(({ id }) => id === Number(orderOptionNo));
    if (line) return { order, line };
  }
  return refuse('주문한 상품을 찾을 수 없어요.', 404);
}

/** The state under which a line is listed and counted: all steps of a running claim are one. */
const listedAs = (order: Order, line: OrderLine) =>
  claimOf(order, line)?.state.replace(/_(REQUEST|PROC_BEFORE_RECEIVE)$/, '_PROCESSING') ?? line.state;

answerMember(orderRoutes, shopEndpoints.orders, (asked, person, c) => {
  // These are compared with listedAs, so a requested claim is found under CANCEL_PROCESSING, not
  // CANCEL_REQUEST. Without the parameter, all lines match.
  const states = asked.orderRequestTypes?.split(',');
  // Orders left without lines are dropped before paging, so they take up no place on a page.
  const found = ordersOf(person.id)
    .filter(isInPeriod(asked))
    .map((order) => ({
      order,
      lines: order.lines.filter((line) => states?.includes(listedAs(order, line)) ?? true),
    }))
    .filter(({ lines }) => lines.length);
  return toShopPage(found, asked, ({ order, lines }) => ({
    orderNo: order.id,
    orderYmdt: stamp(order.at),
    orderOptions: toOrderOptions(order, lines, originOf(c)),
  }));
});

answerMember(orderRoutes, shopEndpoints.orderStatus, (_, person) => {
  // Lines are counted, not orders: one order with three lines under way adds 3 to deliveryIngCnt.
  const states = ordersOf(person.id)
    .filter(({ at }) => at > now() - YEAR)
    .flatMap((order) => order.lines.map((line) => listedAs(order, line)));
  const count = (state: string) => states.filter((one) => one === state).length;
  return {
    payDoneCnt: count('PAY_DONE'),
    productPrepareCnt: count('PRODUCT_PREPARE'),
    deliveryPrepareCnt: count('DELIVERY_PREPARE'),
    deliveryIngCnt: count('DELIVERY_ING'),
    deliveryDoneCnt: count('DELIVERY_DONE'),
    buyConfirmCnt: count('BUY_CONFIRM'),
    cancelProcessingCnt: count('CANCEL_PROCESSING'),
    cancelDoneCnt: count('CANCEL_DONE'),
    returnProcessingCnt: count('RETURN_PROCESSING'),
    returnDoneCnt: count('RETURN_DONE'),
  };
});

answerMember(orderRoutes, shopEndpoints.order, ({ orderNo, orderRequestType }, person, c) => {
  if (!orderRequestType) refuse('orderRequestType is missing');
  const order = askedOrder(orderNo, person.id);
  // NORMAL hides claimed lines, and any other value shows all of them. The amounts cover the whole
  // order either way.
  const shown = order.lines.filter((line) => orderRequestType !== 'NORMAL' || !claimOf(order, line));
  return toOrderDetail(order, shown, originOf(c));
});

answerMember(orderRoutes, shopEndpoints.confirmPurchase, ({ orderOptionNo }, person) => {
  const { order, line } = askedLine(orderOptionNo, person.id);
  // A claimed line can't be confirmed even if its own state is still DELIVERY_DONE.
  if (claimOf(order, line) || line.state !== 'DELIVERY_DONE') refuse('구매확정할 수 없는 상품이에요.');
  line.state = 'BUY_CONFIRM';
  line.confirmedAt = now();
  return null;
});

/** With an address to collect the goods from it is a return, otherwise a cancellation. */
function fileClaim(
  order: Order,
  lines: OrderLine[],
  own: Pick<Claim, 'reason' | 'detail' | 'imageUrls' | 'pickUp'>,
) {
  // Each check from here to the refund ends the request by throwing, and the order is changed only
  // afterwards, so a refused claim leaves no trace.
  const reason =
    claimReasonTypes.find((one) => one.claimReasonType === own.reason) ?? refuse('사유를 선택해 주세요.');
  // A line takes one claim at most; a second would refund the same goods again.
  if (lines.some((line) => claimOf(order, line))) refuse('이미 취소하거나 반품한 상품이 있어요.');
  if (own.pickUp && !lines.every(isReturnable)) refuse('반품할 수 없는 상품이 있어요.');
  if (!own.pickUp && !lines.every(isCancellable)) refuse('이미 배송이 시작된 상품은 취소할 수 없어요.');
  // Worked out before the claim joins the order, so that it can't count among the earlier claims.
  const refund = refundFor(order, lines, own.pickUp ? reason.responsibleObjectType : 'cancel');
  // A return can cost more than it gives back: goods of 2,000 less 5,000 for delivery would leave
  // -3,000, and such a claim isn't filed.
  if (refund.cash < 0) refuse('환불 금액이 배송비보다 적어요. 1:1 문의로 알려 주세요.');

  const lineIds = lines.map(({ id }) => id);
  const state = own.pickUp ? 'RETURN_REQUEST' : 'CANCEL_REQUEST';
  // The spread comes first so that the fields set here win. The first line's id can serve as the
  // claim's because no other claim may hold that line.
  const claim: Claim = { ...own, id: lineIds[0]!, lineIds, state, refund, at: now() };
  (order.claims ??= []).push(claim);
  // What the seller hasn't touched yet needs no consent.
  if (lines.every((line) => line.state === 'PAY_DONE')) advanceClaim(order, claim);
  return null;
}

function claimedLines({ claimedProductOptions }: ClaimRequest, userId: number) {
  // The first entry settles which order is meant, and the others are looked up in that order
  // alone, so a claim can't span two orders. An empty list ends in a 404.
  const { order } = askedLine(claimedProductOptions[0]?.orderProductOptionNo, userId);
  // Lines are claimed whole: asking for 1 of a line with a count of 3 is refused.
  const lines = claimedProductOptions.map(
    ({ orderProductOptionNo, productCnt }) =>
      order.lines.find(({ id, count }) => id === orderProductOptionNo && count === productCnt) ??
      refuse('상품과 수량을 확인해 주세요.'),
  );
  // A line named twice is kept once, or its price would be refunded twice.
  return [order, [...new Set(lines)]] as [Order, OrderLine[]];
}

const reasonOf = (sent: ClaimRequest) => ({ reason: sent.claimReasonType, detail: sent.claimReasonDetail });

// Leaving pickUp out is what makes fileClaim treat this as a cancellation.
answerMember(orderRoutes, shopEndpoints.claimCancellation, (sent, person) =>
  fileClaim(...claimedLines(sent, person.id), { ...reasonOf(sent), imageUrls: [] }),
);

answerMember(orderRoutes, shopEndpoints.claimReturn, (sent, person) =>
  fileClaim(...claimedLines(sent, person.id), {
    ...reasonOf(sent),
    imageUrls: sent.claimImageUrls ?? [],
    pickUp: askedDestination(sent.returnAddress),
  }),
);

answerMember(orderRoutes, shopEndpoints.cancelOrder, ({ orderNo }, person) => {
  const order = askedOrder(orderNo, person.id);
  // It is all or nothing: one line already sent or claimed refuses the whole request.
  return fileClaim(order, order.lines, { reason: 'CHANGE_MIND', detail: '', imageUrls: [] });
});

answerMember(orderRoutes, shopEndpoints.claim, ({ orderOptionNo }, person, c) => {
  const { order, line } = askedLine(orderOptionNo, person.id);
  return toClaimDetail(order, claimOf(order, line) ?? refuse('신청 내역이 없어요.', 404), originOf(c));
});

orderRoutes.post(shopEndpoints.uploadImage.path, async (c) => {
  // This route is registered directly and not through answerMember, so it has to check the login
  // itself.
  if (!caller(c)) refuse('로그인이 필요해요.');
  const { file } = await c.req.parseBody();
  // The Blob test also turns away a missing field or plain text, and must come before type and
  // size are read.
  if (
    !(file instanceof Blob) ||
    !/^image\/(jpeg|png|webp)$/.test(file.type) ||
    file.size > MAX_COMMERCE_IMAGE_SIZE
  )
    refuse('올릴 수 없는 사진이에요.');
  const key = `shop-files/${randomUUID()}.jpg`;
  // Awaited so that the address is given out only once the file is stored.
  await keepFile(settings.IMAGE_BUCKET, key, file);
  return c.json({ imageUrl: `${originOf(c)}/content/${key}` });
});
