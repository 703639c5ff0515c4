/*
 * Checks whether the app holds on to memory from screens that were left. One page walks through
 * the same routes twice, and the heap is read before, between and after. The first walk also loads
 * each screen's code, so its growth is expected; growth in the second walk points to something
 * that is kept. Both walks must share one page, since a new one would start with a fresh heap.
 */
import { world } from '../../backend/world';
import { sampleProducts } from '../../backend/world/shop/products';
import { filmedTint, matchableToner } from '../../tests/journeys/cosmeticSamples';
import { go, openAsRegular, rest } from './member';
import { heap, slowDown, type Bench } from './page';
import { megabytes, type Row } from './table';

/** Those that show one of many things show another in each round. */
const screens = (round: number): [route: string, params?: object][] => [
  ['CosmeticsDetail', (round ? matchableToner : filmedTint)(world)],
  ['ProductDetail', { productId: sampleProducts.withCoupons + round }],
  ['Search', { searchText: ['틴트', '토너'][round] }],
  ['Brand', { brandNo: 301 + round }],
  ['YourQiv', { yourId: 1013 + round }],
  ['VideoDetail', { item: { memId: 10_001, movId: 501 + round } }],
  ['Comments', { category: 161, bbsId: `10001_${501 + round}` }],
  ['HotsDetail', { initialId: 7101 + round }],
  ['PageView', { contentId: 7201 }],
  ['ShopEvent', { eventNo: 1 }],
  ['ProductSection', { sectionNo: 301 }],
  ['SearchCreator', { keyword: '토너' }],
  ...[
    'Feed',
    'FeedMain',
    'FeedFollowing',
    'FeedWorryCategory',
    'Cart',
    'Notification',
    'MyCoupon',
    'RecentProducts',
    'CommerceHome',
    'OnBoardingEventPage',
    'EventPageChallenge',
    'ReviewListPage',
    'ProfileSetting',
    'EditUserInfo',
    'BeautyProfile',
    'Announcelist',
    'MyInquiryHistory',
    'SearchBrandWithRecommendations',
  ].map((route): [string] => [route]),
];

/** Memory that thirty different screens keep after they were left. */
export async function memoryAfterScreens(bench: Bench): Promise<Row[]> {
  const opened = await openAsRegular(bench);
  const { page } = opened;
  // Speed changes nothing here.
  await slowDown(opened.session, 1);
  async function heapAfter(round: number) {
    for (const [route, params] of screens(round)) {
      // The wait for the screen's name comes before the rest: a calm page alone could still be
      // showing the previous screen. Going to `Matching` then leaves the screen, so that it can be
      // let go before the next one opens.
      await go(page, route, params);
      await page.waitForFunction((name) => window.device.screen() === name, route);
      await rest(page, 300);
      await go(page, 'Matching');
    }
    await rest(page);
    return heap(opened);
  }
  // The elements are awaited from left to right, so the cold heap is read before the first round
  // begins. Running them at once would mix the rounds in one page.
  const [cold, first, second] = [await heap(opened), await heapAfter(0), await heapAfter(1)];
  await opened.close();
  // From 40 to 44 million bytes is `44 / 40 - 1`, shown as "10 % more". A heap that shrank gives a
  // negative figure.
  const growth = (before: number, after: number) =>
    `${((after / before - 1) * 100).toFixed(0)} % more (${megabytes(before)} → ${megabytes(after)})`;
  return [
    { what: 'memory after thirty different screens', app: '', note: 'aim: within 10 %' },
    { what: '  the first time, with their code', app: '', note: growth(cold, first) },
    { what: '  once their code is there', app: '', note: growth(first, second) },
  ];
}
