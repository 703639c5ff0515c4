/*
 * Checks how order and claim replies become records, above all the sums of money. One small order
 * with two lines, a claimed one and a set, serves the first three tests, which vary only its
 * refunds. The last test covers a cancelled claim on its own.
 */
import type { ClaimDetail, OrderDetail } from '@/api/shop';
import { convertCancelClaim } from './claimDetail/record';
import { convertOrderDetail } from './detail/record';

/**
 * Holds an HTML entity and an image address without a scheme, both of which the conversion is
 * expected to resolve.
 */
const option = {
  imageUrl: '//pictures/1',
  productName: 'A &amp; B',
  delivery: {},
  price: {},
  orderStatusType: 'PAY_DONE',
  orderStatusTypeLabel: '결제완료',
};
/**
 * Only the first line has a claim, number 5, and it is finished. The second is a set, so 3 and 4
 * stand in for its own number 2.
 */
const orderOptions = [
  { ...option, productNo: 1, setOptions: [], claimNo: 5, claimStatusType: 'RETURN_DONE' },
  { ...option, productNo: 2, setOptions: [{ mallProductNo: 3 }, { mallProductNo: 4 }] },
];
/**
 * The cast lets the reply leave out most fields. Amounts missing here, such as totalProductAmt,
 * come out undefined, so the tests don't assert them.
 */
const order = (refundInfos: object[] | null) =>
  convertOrderDetail({
    shippingAddress: {},
    payInfo: {},
    firstOrderAmount: {
      payAmt: 20_000,
      subPayAmt: 1500,
      cartCouponDiscountAmt: 1000,
      productCouponDiscountAmt: 2000,
    },
    orderOptionsGroupByPartner: [{ orderOptionsGroupByDelivery: [{ orderOptions }] }],
    refundInfos,
  } as unknown as OrderDetail);

// 20,000 less 1500 is 18,500, and 1000 + 2000 + 1500 is 4500. The reply names no pay type, hence
// '-'. Null and an empty list of refunds are told apart.
test('an order counts shopping money as a discount, and a set as its products', () => {
  expect(order(null)).toMatchObject({
    orderAmount: { totalPayAmt: 18_500, totalDiscountAmt: 4500, payType: '-' },
    orderProductNumbers: [1, 3, 4],
    orderRefundInfo: null,
  });
  expect(order([]).orderRefundInfo).toMatchObject({ sums: [] });
});

test('what an order gave back is summed apart from what is only asked for', () => {
  // The product price is built as cash, coupon and 100 of shopping money, so the expected parts
  // add up to the product amount.
  const refund = (claimNo: number, cash: number, coupon: number) => ({
    claimNo,
    refundMainPayAmt: cash,
    refundSubPayAmt: 100,
    productAmtInfo: { immediateDiscountedPrice: cash + coupon + 100, productCouponDiscountAmt: coupon },
  });
  // Claim 5 is finished through its line; 6 and 7 have no line and count as open. Their products
  // make 2400 + 3100 = 5500, their cash 2000 + 3000 = 5000 and their shopping money 200. Cart
  // coupon and delivery are absent from the refunds and give 0.
  expect(order([refund(5, 900, 0), refund(6, 2000, 300), refund(7, 3000, 0)]).orderRefundInfo?.sums).toEqual([
    { isFinishedClaim: true, claimPriceInfo: expect.objectContaining({ refundPayAmt: 900 }) },
    {
      isFinishedClaim: false,
      claimPriceInfo: {
        refundProductPayAmt: 5500,
        refundProductCouponAmt: 300,
        refundCartCouponAmt: 0,
        refundDeliveryAmt: 0,
        refundSubPayAmt: 200,
        refundPayAmt: 5000,
      },
    },
  ]);
});

// The claim state RETURN_DONE replaces PAY_DONE, while the label stays that of the line. The
// unclaimed line gets null as its refund invoice, not undefined.
test('a claimed line takes the state and the parcel of its claim, and keeps its label where that has none', () => {
  const refund = { claimNo: 5, returnInvoiceNo: '77', productAmtInfo: {}, deliveryAmtInfo: {} };
  expect(order([refund]).orderOptions[0]?.groupByOrder[0]?.orderProductInfos).toMatchObject([
    {
      orderStatusType: 'RETURN_DONE',
      orderStatusTypeLabel: '결제완료',
      refundInvoiceNo: '77',
      productName: 'A & B',
      imageUrl: 'https://pictures/1',
    },
    { orderStatusType: 'PAY_DONE', refundInvoiceNo: null },
  ]);
});

// The claim reason and the delivery amount are left out or unlisted on purpose of the case: they
// must come out as '' and 0.
test('a claim without lines is unfinished, and an amount that it leaves out counts 0', () => {
  const claimPriceInfo = { refundMainPayAmt: 900, refundSubPayAmt: 0 };
  expect(convertCancelClaim({ claimReasonType: 'NEW', claimPriceInfo } as ClaimDetail)).toMatchObject({
    isFinishedClaim: false,
    cancelInfo: { claimReason: '' },
    refundPriceInfo: { refundPayAmt: 900, refundDeliveryAmt: 0 },
  });
});
