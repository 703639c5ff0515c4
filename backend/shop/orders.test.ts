/*
 * Runs orders through the app's real routes, from order sheet to reservation, payment and
 * cancellation, and checks both the answers and the shared world behind them. The reserve helper
 * builds a valid reservation that a test can spoil in one field, and holdings takes a snapshot to
 * compare before and after.
 */
import { app } from '../app';
import { createAccessToken } from '../caller';
import { resetWorld, world } from '../world';
import { homeOf } from '../world/shop/addresses';
import { sampleOrder } from '../world/shop/orders';
import { shoppingMoneyOf } from './holdings';
import { toItem } from './items';
import { price } from './pricing';
import { chooseBest } from './sheetCoupons';

const [member, friend] = world.people.all();
beforeEach(() => resetWorld(Date.now()));

/**
 * A 204 has no body and JSON.parse would throw on it, hence the fallback to an empty object.
 */
async function post(path: string, body: object, person = member!) {
  const headers = { accessToken: createAccessToken(person.id), 'Content-Type': 'application/json' };
  const answer = await app.request(path, { method: 'POST', headers, body: JSON.stringify(body) });
  return {
    status: answer.status,
    ...(JSON.parse((await answer.text()) || '{}') as Record<string, string>),
  } as Record<string, string> & { status: number };
}

/** For the first line of the cart, with the best coupons and 3,000 won of shopping money. */
async function reserve(own: object = {}) {
  const { id, productId, optionId } = world.cartLines.get(1)!;
  const { orderSheetNo } = await post('/shop/order-sheets', {
    products: [{ productNo: productId, optionNo: optionId, orderCnt: 1 }],
    cartNos: [id],
  });
  const sheet = world.orderSheets.get(orderSheetNo!)!;
  const best = chooseBest(sheet);
  // The amount is priced with the same coupon, shopping money and postcode that are sent. The
  // overrides come last so that they replace these defaults.
  const reservation = {
    orderSheetNo,
    shippingAddress: homeOf(member!),
    payType: 'CREDIT_CARD',
    coupons: { cartCouponIssueNo: best.cartCoupon?.copy.id, productCoupons: [] },
    subPayAmt: 3000,
    paymentAmtForVerification: price(sheet.items.map(toItem), {
      cartCoupon: best.cartCoupon,
      shoppingMoney: 3000,
      zipCode: member!.postNo,
    }).totals.paymentAmt,
    ...own,
  };
  // The reservation route reads the token from the body, not from the header that post adds.
  return post('/shop/payments/reserve', { accessToken: createAccessToken(member!.id), reservation });
}

const holdings = () => ({
  money: shoppingMoneyOf(member!.id),
  usedCoupons: world.issuedCoupons.filter(({ usedAt }) => Boolean(usedAt)).length,
  stock: world.productOptions.all().reduce((all, { stock }) => all + stock, 0),
});

const cancel = (orderProductOptionNo: number, person = member) =>
  post(
    '/shop/profile/claims/cancel',
    { claimReasonType: 'CHANGE_MIND', claimedProductOptions: [{ orderProductOptionNo, productCnt: 1 }] },
    person,
  );

test('a payment moves stock, coupon and money once, and a cancellation moves them back once', async () => {
  const before = holdings();
  // Both reservations are made before either is paid, so each passes its check while coupon and
  // stock are still there.
  const [first, rival] = [await reserve(), await reserve()];
  const paid = await post(first.pageUrl!, {});
  // The second call finds the order number on the sheet and returns the same address without
  // placing another order.
  expect(await post(first.pageUrl!, {})).toEqual(paid);
  expect((await post(rival.pageUrl!, {})).returnUrl).toContain('result=FAIL');
  expect(holdings()).toEqual({ money: before.money - 3000, usedCoupons: 1, stock: before.stock - 1 });

  const line = world.orders.all().at(-1)!.lines[0]!;
  // The order matters: a stranger doesn't find the line, the owner cancels it, and the repeat
  // meets the existing claim.
  expect([
    (await cancel(line.id, friend)).status,
    (await cancel(line.id)).status,
    (await cancel(line.id)).status,
  ]).toEqual([404, 204, 400]);
  // The line was still PAY_DONE, so fileClaim advanced the claim at once, and everything is back
  // without a further step.
  expect(holdings()).toEqual(before);
});

test.each([
  ['another amount', { paymentAmtForVerification: 100 }],
  ['more shopping money than an order takes', { subPayAmt: 4000 }],
  ['shopping money below nothing', { subPayAmt: -100 }],
  ['no address', { shippingAddress: {} }],
])('a reservation with %s is refused', async (_, own) => {
  expect((await reserve(own)).status).toBe(400);
});

test('what is on its way can no longer be cancelled', async () => {
  const { orderNo, orderOptionNo } = sampleOrder('packing');
  await post(`/__control/orders/${orderNo}/advance`, {});
  // A 400 instead of a 404 shows that the line was found as the member's own and turned down for
  // its state.
  expect((await cancel(orderOptionNo)).status).toBe(400);
});
