import type { ClaimDetail, OrderDetail } from '@/api/shop';
import { convertCancelClaim } from './claimDetail/record';
import { convertOrderDetail } from './detail/record';

const option = {
  imageUrl: '//pictures/1',
  productName: 'A &amp; B',
  delivery: {},
  price: {},
  orderStatusType: 'PAY_DONE',
  orderStatusTypeLabel: '결제완료',
};
const orderOptions = [
  { ...option, productNo: 1, setOptions: [], claimNo: 5, claimStatusType: 'RETURN_DONE' },
  { ...option, productNo: 2, setOptions: [{ mallProductNo: 3 }, { mallProductNo: 4 }] },
];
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

test('an order counts shopping money as a discount, and a set as its products', () => {
  expect(order(null)).toMatchObject({
    orderAmount: { totalPayAmt: 18_500, totalDiscountAmt: 4500, payType: '-' },
    orderProductNumbers: [1, 3, 4],
    orderRefundInfo: null,
  });
  expect(order([]).orderRefundInfo).toMatchObject({ refundAmt: 0 });
});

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

test('a claim without amounts and lines is unfinished and counts 0', () => {
  expect(convertCancelClaim({ claimReasonType: 'NEW' } as ClaimDetail)).toMatchObject({
    isFinishedClaim: false,
    cancelInfo: { claimReason: '' },
    refundPriceInfo: { refundPayAmt: 0, refundDeliveryAmt: 0 },
  });
});
