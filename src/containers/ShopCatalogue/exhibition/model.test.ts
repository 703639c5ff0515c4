/*
 * Checks the conversion of an exhibition and the choice of the marked tab, on one small event that
 * each test changes where it needs to.
 */
import type { ShopEvent } from '@/api/shop';
import { convertShopEvent } from './model';
import { currentTabIndexToScroll, makeViewMinMaxHeight } from './spans';

const section = (label: string, imageUrl = '') => ({ label, imageUrl, mobilePerRow: 2, products: [] });
/**
 * One picture is nested and the texts stand between pictures, so the order of the document is
 * tested too.
 */
const event: ShopEvent = {
  eventNo: 7,
  label: '',
  mobileimageUrl: '',
  top: { mobile: { url: '<div><img src="//a"><img src="//b"></div><p>하나</p><img src="//c"><p>둘</p>' } },
  coupon: { coupons: [{ couponNo: 1, imageUrl: '', downloadable: true }] },
  section: [section('첫째/[단독] 30% 할인!🔥/버림'), section('둘째'), section('셋째')],
  orders: ['TOP', 'COUPONS', 'SECTIONS'],
};
/**
 * The notice row has an empty title, which is why the joined names end in a comma.
 */
const titlesOf = (changed: Partial<ShopEvent>) =>
  convertShopEvent({ ...event, ...changed }, {}, false)
    .eventOrders.map(({ title }) => title)
    .join();

test('three sections without pictures get tabs, named without ornaments', () => {
  expect(titlesOf({})).toBe('TOP,tab,SECTIONS,SECTIONS,SECTIONS,');
  expect(titlesOf({ section: [section('a'), section('b'), section('c', '//d')] })).toBe(
    'TOP,SECTIONS,SECTIONS,SECTIONS,',
  );
  expect(titlesOf({ orders: ['SECTIONS', 'TOP'] })).toBe('tab,SECTIONS,SECTIONS,SECTIONS,TOP,');
  // The part after the first slash wins and the third is dropped. Brackets, the exclamation mark
  // and the emoji go, while the percent sign stays.
  expect(convertShopEvent(event, {}, false).eventTabs.map(({ tabName }) => tabName)).toEqual([
    '단독 30% 할인',
    '둘째',
    '셋째',
  ]);
});

test('the last picture is the ground of the coupons, if there are any', () => {
  // Holds where isStaging() is false, since a staging build reads firstCouponQAId.
  expect(convertShopEvent(event, { 7: { firstCouponId: 1 } }, false)).toMatchObject({
    eventHtmlImages: ['https://a', 'https://b'],
    eventCouponBackgroundImage: 'https://c',
    eventNotice: ['하나', '둘'],
    firstCoupons: [{ couponNo: 1 }],
    eventCoupons: [],
  });
  expect(convertShopEvent({ ...event, coupon: { coupons: [] } }, {}, false)).toMatchObject({
    eventCouponBackgroundImage: null,
    eventCoupons: null,
  });
});

test('the tab of the section under the reading line is marked', () => {
  const spans = makeViewMinMaxHeight([500, 50, 300, 300]);
  expect([100, 520, 550, 850, 1150].map((line) => currentTabIndexToScroll(line, spans, 1))).toEqual([
    -2, -1, 0, 1, -2,
  ]);
  expect(makeViewMinMaxHeight([500, undefined, 300])).toEqual([]);
});
