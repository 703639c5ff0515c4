/*
 * Pins down small checkout rules, mostly as tables of inputs and answers: cart counts,
 * recommendations, shopping money, coupons, addresses and the end of a payment. The rules are
 * called directly, with no screen and no shop, and the tests share no state, so each can be
 * changed alone.
 */
import { generateDeliveryAddress, validateDeliveryAddress } from './addresses/address';
import { createBrandRecommendProductIndex } from './cart/recommendations';
import { countAfter } from './cart/rules';
import { isReturnAddress, namesOrder, parseQuery } from './payment/returnAddress';
import { OrderSheetPointUIController, takeTyped } from './sheet/controllers/OrderSheetPointUIController';
import { updateCouponStatus } from './sheet/coupons/CouponPopupController';
import { isValidOrdererName } from './sheet/model/orderer';
import type { OrderSheetCoupon } from './sheet/model/types';
import { generateCalculateCouponParams } from './sheet/parsers/OrderSheetCouponParser';

// A count stops at the stock, so plus on 5 of 5 stays 5, and minus on 1 gives undefined, not 0. An
// invalid 7 of 5 goes to 5 with either step. With no stock, plus gives undefined but minus still
// works.
test.each([
  [2, 5, false, 3, 1],
  [5, 5, false, 5, 4],
  [1, 5, false, 2, undefined],
  [7, 5, true, 5, 5],
  [2, 0, false, undefined, 1],
])('%i of %i (invalid: %s): plus gives %s, minus %s', (count, stockCount, isInvalid, ...after) => {
  expect(([1, -1] as const).map((step) => countAfter({ count, stockCount, isInvalid }, step))).toEqual(after);
});

// Product 1 recommends 2 first, which is in the cart, so all of product 1 is passed over, 8
// included. Product 2 then supplies 9 for partner 'a'. Partner 'b' has no recommendation and gets
// no entry.
test('a product whose first recommendation is in the cart is passed over', () => {
  expect(
    createBrandRecommendProductIndex({
      brandProduct: [
        ['a', [1, 2]],
        ['b', [3]],
      ],
      productProduct: { 1: [2, 8], 2: [9] },
    }),
  ).toEqual([{ partner: 'a', origin: 2, targetNo: 9 }]);
});

test('shopping money goes in hundreds, up to the limit, the balance and the price', () => {
  const owning = (externalPoint: number) => new OrderSheetPointUIController(externalPoint, 3000, 100);
  // spendMaxPoint takes the least of balance, limit and price and rounds down to hundreds: 1250
  // held gives 1200, a price of 2550 gives 2500. calculatePoint only caps what is typed, so
  // '1,300' becomes 1250, and applyPoint then refuses that as no full hundred.
  const answers = [
    owning(5000).spendMaxPoint(10_000),
    owning(1250).spendMaxPoint(10_000),
    owning(5000).spendMaxPoint(2550),
    owning(5000).spendMaxPoint(50),
    owning(0).spendMaxPoint(10_000),
    owning(1250).calculatePoint('1,300'),
    owning(1250).calculatePoint('-5'),
    owning(1250).applyPoint(1250),
  ];
  expect(answers.map((answer) => (answer.isValid ? answer.result.enteredPoint : answer.message))).toEqual([
    3000,
    1200,
    2500,
    'payment/minPriceLimit',
    'payment/notAvailablePoint',
    1250,
    0,
    'payment/minPriceLimit',
  ]);
});

// The typed sum is capped by the balance first and checked for full hundreds after that: 3000
// typed with 1200 held passes as 1200, but with 1250 held it fails. Zero is valid, as it means
// using none.
test.each([
  [3000, 5000, 3000],
  [0, 5000, 0],
  [5, 5000, 'payment/minPriceLimit'],
  [1005, 5000, 'payment/minPriceLimit'],
  // The field shows no more than there is, also when the balance has shrunk since.
  [3000, 1200, 1200],
  [3000, 1250, 'payment/minPriceLimit'],
  [3000, 0, 0],
])('with %i in the field and %i held, an order uses %s', (typed, externalPoint, used) => {
  const points = { externalPoint, appliedExternalPoint: 500, maxPointLimit: 3000, minPointLimit: 100 };
  const answer = takeTyped(typed, points);
  expect(answer.isValid ? answer.result.enteredPoint : answer.message).toBe(used);
});

test('a coupon is tried after the one it would replace, and shows as taken for other products', () => {
  const coupon = (targetId: number, couponIssueNo: number) =>
    ({ targetId, couponIssueNo, couponStatus: 'available' }) as OrderSheetCoupon;
  const productCoupons = [coupon(1, 10)];
  // Coupon 10 stays in the list and 11 follows it for the same product; a cart without a coupon is
  // sent as 0.
  expect(
    generateCalculateCouponParams('PRODUCT', coupon(1, 11), { productCoupons, cartCoupons: [] }),
  ).toEqual({
    cartCouponIssueNo: 0,
    productCoupons: [
      { productNo: 1, couponIssueNo: 10 },
      { productNo: 1, couponIssueNo: 11 },
    ],
  });
  // Coupon 10 is applied to product 1, so it shows as used there and as taken for product 2.
  // Coupon 11 isn't applied anywhere and keeps its state.
  const states = updateCouponStatus([coupon(1, 10), coupon(2, 10), coupon(2, 11)], productCoupons);
  expect(states.map(({ couponStatus }) => couponStatus)).toEqual([
    'useInCurrentTarget',
    'useInOtherTarget',
    'available',
  ]);
});

test('names and numbers', () => {
  const names = ['한소율', 'so_yul7', '', '!!', '한 소율', '소율!', '가'.repeat(11)];
  expect(names.filter(isValidOrdererName)).toEqual(['한소율', 'so_yul7', '', '!!']);

  // Every other field is filled, so only the contact number decides. Eleven digits pass after 010
  // and 011 but not after 016, and 010 with ten digits fails.
  const address = {
    ...generateDeliveryAddress(),
    addressName: '집',
    receiver: '한',
    zipCode: '1',
    address: '길',
    detailAddress: '1층',
  };
  const numbers = ['01000001001', '01100001001', '01600001001', '0100000100'];
  expect(
    numbers.map((contactNumber) => validateDeliveryAddress({ ...address, contactNumber }).isValid),
  ).toEqual([true, true, false, false]);
});

// The key in the path is enough; in the query it counts only beside a result. The third address
// merely hands the key on, and the last has the key but isn't a web address.
test.each([
  ['https://shop.example/quorvelPaymentResult?orderNo=7', true],
  ['https://shop.example/return?to=quorvelPaymentResult&result=FAIL', true],
  ['https://provider.example/pay?orderNo=7&next=https://shop.example/quorvelPaymentResult', false],
  ['vellumix://quorvelPaymentResult?orderNo=7', false],
])('%s ends a payment: %s', (url, ends) => {
  expect(isReturnAddress(url)).toBe(ends);
});

// A missing result doesn't matter as long as there is an order number, while FAIL overrules one.
// An orderNo without '=' parses to undefined and so names nothing.
test.each([
  ['key?result=SUCCESS&orderNo=7', true],
  ['key?orderNo=7', true],
  ['key?result=FAIL&orderNo=7', false],
  ['key?result=SUCCESS&orderNo', false],
  ['key', false],
])('the return address %s names an order: %s', (url, paid) => {
  expect(namesOrder(parseQuery(url))).toBe(paid);
});
