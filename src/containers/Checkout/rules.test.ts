import { generateDeliveryAddress, validateDeliveryAddress } from './addresses/address';
import { createBrandRecommendProductIndex } from './cart/recommendations';
import { countAfter } from './cart/rules';
import { isPaid, parseQuery } from './payment/returnAddress';
import { generateCalculateCouponParams, updateCouponStatus } from './sheet/model/coupons';
import { isValidOrdererName } from './sheet/model/orderer';
import { calculatePoint, isValidToApply, spendMaxPoint } from './sheet/model/points';
import type { OrderSheetCoupon } from './sheet/model/types';

test.each([
  [2, 5, false, 3, 1],
  [5, 5, false, 5, 4],
  [1, 5, false, 2, undefined],
  [7, 5, true, 5, 5],
  [2, 0, false, undefined, 1],
])('%i of %i (invalid: %s): plus gives %s, minus %s', (count, stockCount, isInvalid, ...after) => {
  expect(([1, -1] as const).map((step) => countAfter({ count, stockCount, isInvalid }, step))).toEqual(after);
});

test('a product whose first recommendation is in the cart is passed over', () => {
  const pairs = [
    [1, 2],
    [1, 8],
    [2, 9],
  ].map(([productNo = 0, targetNo = 0]) => ({ productNo, targetNo }));
  expect(
    createBrandRecommendProductIndex(
      [
        ['a', [1, 2]],
        ['b', [3]],
      ],
      pairs,
    ),
  ).toEqual([{ partner: 'a', productNo: 2, targetNo: 9 }]);
});

test('shopping money goes in hundreds, up to the limit, the balance and the price', () => {
  const owning = (externalPoint: number) => ({ externalPoint, maxPointLimit: 3000, minPointLimit: 100 });
  const answers = [
    spendMaxPoint(owning(5000), 10_000),
    spendMaxPoint(owning(1250), 10_000),
    spendMaxPoint(owning(5000), 2550),
    spendMaxPoint(owning(5000), 50),
    spendMaxPoint(owning(0), 10_000),
    calculatePoint(owning(1250), '1,300'),
    calculatePoint(owning(1250), '-5'),
    isValidToApply(owning(1250), 1250),
  ];
  expect(answers.map((answer) => (answer.isValid ? answer.result : answer.message))).toEqual([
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

test('a coupon is tried after the one it would replace, and shows as taken for other products', () => {
  const coupon = (targetId: number, couponIssueNo: number) =>
    ({ targetId, couponIssueNo, couponStatus: 'available' }) as OrderSheetCoupon;
  const productCoupons = [coupon(1, 10)];
  expect(
    generateCalculateCouponParams('PRODUCT', coupon(1, 11), { productCoupons, cartCoupons: [] }),
  ).toEqual({
    cartCouponIssueNo: 0,
    productCoupons: [
      { productNo: 1, couponIssueNo: 10 },
      { productNo: 1, couponIssueNo: 11 },
    ],
  });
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

test.each([
  ['key?result=SUCCESS&orderNo=7', true],
  ['key?orderNo=7', true],
  ['key?result=FAIL&orderNo=7', false],
  ['key?result=SUCCESS&orderNo', false],
  ['key', false],
])('the return address %s means paid: %s', (url, paid) => {
  expect(isPaid(parseQuery(url))).toBe(paid);
});
