/*
 * Checks the product helpers on small made-up data: text formats, the category tree, the search
 * request, options and the matching discount. The texts are registered first, because expected
 * values contain them. Factories and a shared event fill in the fields that a case doesn't care
 * about, so what differs between the cases is what decides the result.
 */
import type { ProductCard, ProductOption, SummaryCategory } from '@/api/shop';
import { addTexts } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import type { CouponInfo } from '../coupon/coupon';
import { flatTreeByDepth, toCommerceCategoryFromSummary } from './categories';
import {
  applyThousandSeparator,
  attachHttpsToHtml,
  convertDate,
  floorNumberOnUnit,
  getUnbuyable,
} from './formats';
import {
  eventOf,
  getMatchedCoupon,
  getMatchingDiscountContextData,
  offerOf,
  toEventItemDetail,
} from './matchingDiscount';
import { createOptionNodes } from './options';
import { getProductSearchRequest } from './search';
import { texts } from './texts';

// The table below is evaluated while the file loads, so the texts must be in place before it and
// not in a hook.
addTexts(texts);

// Each row has called its function before the test runs. Among the cases: the separator drops the
// sign and the point and keeps the digits, 99 stays as it is while 250 is floored to 200, only
// `src` gets https, and READY gives the reason although the product is sold out too.
test.each([
  [toCommaNumber(-1234567), '-1,234,567'],
  [applyThousandSeparator('-1,234.50'), '123,450'],
  [[250, 99].map((amount) => floorNumberOnUnit(amount)).join(), '200,99'],
  [convertDate('2024-05-31 09:05:00', 'MM월DD일 HH시mm분'), '05월31일 09시05분'],
  [convertDate(undefined), ''],
  [attachHttpsToHtml('<a href="//a"><img src="//b">'), '<a href="//a"><img src="https://b">'],
  [getUnbuyable({ saleStatusType: 'READY', soldout: true }).unbuyableReason, '판매 준비 중'],
])('%s is written as %s', (written, expected) => expect(written).toBe(expected));

test('the children of a summary come by their counts', () => {
  const category = (count: number, childCategories: SummaryCategory[] = []) => ({
    categoryNo: count,
    parentCategoryNo: 0,
    label: '',
    count,
    displayOrder: 1,
    childCategories,
  });
  const tree = [toCommerceCategoryFromSummary(category(16, [category(5), category(2), category(9)]))];
  // The children go in as 5, 2, 9 and come out rising. The root with its 16 is not part of level
  // 2.
  expect(flatTreeByDepth(tree, 2).map(({ productCount }) => productCount)).toEqual([2, 5, 9]);
  expect(flatTreeByDepth(tree, 0)).toEqual([]);
});

test('a search names its sort and its categories as the platform does', () => {
  const condition = {
    keyword: '',
    sort: 'Latest',
    categories: [{ categoryId: 10 }, { categoryId: 20 }],
    isDiscountedOnly: false,
    isFreeDeliveryOnly: false,
  } as const;
  // The condition has no isAscending, hence DESC. Brands left out and a filter that is off both
  // become ''.
  expect(getProductSearchRequest(condition, 1, 20)).toMatchObject({
    'order.by': 'SALE_YMD',
    'order.direction': 'DESC',
    categoryNos: '10,20',
    brandNos: '',
    'filter.deliveryConditionType': '',
  });
});

test('an option is sold out when all below it are, but only in a tree', () => {
  const option = (saleType: string, ...children: ProductOption[]) => ({
    optionNo: 1,
    value: '',
    buyPrice: 1,
    saleType,
    stockCnt: 1,
    images: [],
    children,
  });
  const [gone, left] = [option('SOLDOUT'), option('AVAILABLE')];
  // In order: everything two levels down is gone, one child is left, sold out itself despite a
  // child that is left, and a plain option that is left.
  const options = [
    option('AVAILABLE', option('AVAILABLE', gone, gone)),
    option('AVAILABLE', gone, left),
    option('SOLDOUT', left),
    left,
  ];
  // Both lists get the same options, so the difference in the results comes from selectType alone.
  const soldOut = (selectType: 'MULTI' | 'FLAT') =>
    createOptionNodes({
      selectType,
      type: '',
      labels: [],
      multiLevelOptions: options,
      flatOptions: options,
    }).map((node) => node.soldOut);
  expect(soldOut('MULTI')).toEqual([true, false, true, false]);
  // In a flat list only an option's own saleType counts, so the first is no longer sold out.
  expect(soldOut('FLAT')).toEqual([false, false, true, false]);
});

describe('the matching discount', () => {
  // One of ten is taken here; a case with pubCount 10 has reached the limit.
  const open = { productNo: 1, pubCount: 1, pubLimit: 10, couponNos: [71, 72, 73], info: '[10,15]' };

  test('events with something to get come first', () => {
    const entries = [
      { ...open, id: 1, myCoupon: 71 },
      { ...open, id: 2 },
      { ...open, id: 3, pubCount: 10 },
    ];
    const statuses = (isQualified: boolean) =>
      getMatchedCoupon(entries, isQualified).map(({ adminId, status }) => `${adminId} ${status}`);
    // Event 1 is issued because myCoupon is set. Without the qualification, 1 and 2 keep their
    // given order, while 3 stays sold out.
    expect(statuses(true)).toEqual(['2 onGoing', '1 issued', '3 soldOut']);
    expect(statuses(false)).toEqual(['1 unqualified', '2 unqualified', '3 soldOut']);
  });

  test('of two events for one product the one that has run out does not count', () => {
    const rounds = [
      { ...open, id: 1, pubCount: 10, couponNos: [61] },
      { ...open, id: 2 },
    ];
    const coupon = (couponId: number, used = false) => ({ couponId, used, discountValue: 7 }) as CouponInfo;
    // Both orders are tried, so the result can't hang on which event comes first. toReversed
    // copies and leaves `rounds` alone.
    for (const events of [rounds, rounds.toReversed()]) {
      // The used coupon 61 belongs to the round that ran out, so the offer is open at 15, the
      // highest rate of '[10,15]'. Unused, the same coupon is held at its own 7. A used 71 belongs
      // to the running event, so that offer is gone.
      expect(offerOf(events, [coupon(61, true)])).toMatchObject({ standing: 'open', rate: 15 });
      expect(offerOf(events, [coupon(61)])).toMatchObject({ standing: 'held', rate: 7 });
      expect(offerOf(events, [coupon(71, true)])?.standing).toBe('gone');
      expect(eventOf(getMatchedCoupon(events, true), 1)?.adminId).toBe(2);
    }
  });

  test('its lowest price takes the highest rate off the reduced price', () => {
    const product = {
      baseInfo: { imageUrls: [], productName: '아침 &amp; 저녁 세트' },
      price: { salePrice: 20_000, immediateDiscountAmt: 2000, additionDiscountValue: 0 },
      status: {},
    } as unknown as ProductCard;
    // 20,000 less 2,000 is 18,000, and 15% off that is 15,300. Against the 20,000 this saves
    // 4,700, or 23.5%, which is given as 24.
    expect(toEventItemDetail(getMatchedCoupon([{ ...open, id: 1 }], true)[0]!, product)).toMatchObject({
      name: '아침 & 저녁 세트',
      maxExpectedDiscountedPrice: 15_300,
      maxExpectedDiscountRate: 24,
      couponMeta: [
        { discountValue: 10, score: 8 },
        { discountValue: 15, score: 7 },
        { discountValue: 0, score: 6 },
      ],
    });
    expect(getMatchingDiscountContextData(undefined).discountPercent).toBe('~0% ');
  });
});
