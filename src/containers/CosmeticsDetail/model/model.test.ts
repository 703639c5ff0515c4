/*
 * Checks the rules behind the detail page: option order, review completion, ranks, tabs, review
 * lists, banners, price search, paging of products and the like prompt. The rules are called
 * directly, without rendering, and only the platform check and the product request are mocked.
 * Those mocks are shared by the whole file, so a test that uses one sets its answer first.
 */
import type { Option } from '@/entities/cosmetic/options/rules';
import { fetchProducts } from '@/entities/product/homeProducts';
import type { Review } from '@/entities/review/record';
import { isAndroid } from '@/store/utils/platform';
import { afterPick, afterPlay, type LikeGuide } from '../multiTab/likeGuide';
import { priceSearchUrl } from '../summary/priceSearch';
import { isVisibleBanner } from './banners';
import { getFilterType } from './logs';
import { makeCosmeticHigherRank, makePersonalColorOptions, onCompletedOptionsReview } from './options';
import { readOnSale } from './products';
import { convertCosmeticReview, convertedSummaryReviewInfo, isShowReadMoreText, toColumns } from './reviews';
import { firstTab } from './tabs';

// The rest of the platform module stays real; only isAndroid is replaced, so that one test can run
// both branches.
jest.mock('@/store/utils/platform', () => ({
  ...jest.requireActual<object>('@/store/utils/platform'),
  isAndroid: jest.fn(),
}));
jest.mock('@/entities/product/homeProducts', () => ({ fetchProducts: jest.fn() }));

const upTo = (count: number) => Array.from({ length: count }, (_, index) => index + 1);
/**
 * The cast hides that just two fields are set, so a rule that reads another field of an option
 * finds undefined here.
 */
const option = (chasu: number, personalColor = '') => ({ chasu, personalColor }) as Option;

// Option 9 stands at index 8, past the last visible index 6, and moves there. Option 6 at index 5
// stays, and 0 matches no option. With no personal colours there is a single group, hence the one
// order.
test.each([
  [9, [1, 2, 3, 4, 5, 6, 9, 7, 8]],
  [6, upTo(9)],
  [0, upTo(9)],
])('with option %i chosen, all nine stand as %j', (chosen, order) => {
  const groups = makePersonalColorOptions(
    upTo(9).map((chasu) => option(chasu)),
    chosen,
  );
  expect(groups?.map(({ options }) => options.map(({ chasu }) => chasu))).toEqual([order]);
});

// '뮤트' names none of the first three seasons, so the lookup gives -1 and at(-1) picks winter.
// Option 2 names spring twice yet counts once, and option 3 has no colour, so it is only among
// all. The empty summer and autumn go before numbering, which makes winter 2.
test('seasons that have options are numbered in their order, and list an option once', () => {
  const groups = makePersonalColorOptions(
    [option(1, '뮤트'), option(2, '봄 라이트,봄 브라이트'), option(3)],
    0,
  );
  expect(groups?.map(({ idx, title, options }) => [idx, title, options.length])).toEqual([
    [0, '전체', 3],
    [1, '봄 웜', 1],
    [2, '겨울 쿨', 1],
  ]);
});

// A cosmetic without options counts as done once there is any review, hence the pair of rows with
// a count of 0.
test.each([
  [0, 3, [1, 2], false],
  [0, 3, [1, 2, 3], true],
  [2, 3, [2], true],
  [0, 0, [7], true],
  [0, 0, [], false],
  [1, 3, undefined, false],
])('option %i of %i with reviews of %j is done: %s', (chasu, count, done, isDone) => {
  expect(onCompletedOptionsReview(chasu, upTo(count), done)).toBe(isDone);
});

// Option 0 takes the best rank of all, 4. Rank 10 is the last one shown, so option 5 with rank 11
// has none.
test.each([
  [0, 4],
  [3, 10],
  [5, undefined],
])('option %i shows rank %s', (chasu, rank) => {
  const ranks = [
    [3, 10],
    [2, 4],
    [5, 11],
  ].map(([of = 0, place = 0]) => ({ chasu: of, rank: place, cateNm: '틴트' }));
  expect(makeCosmeticHigherRank(chasu, ranks)?.rank).toBe(rank);
});

test('a tab that the cosmetic does not have opens the first', () => {
  expect([null, '', 'ingredient', 'youtubeReview'].map((tab) => firstTab(tab, false))).toEqual([
    'basic',
    'basic',
    'basic',
    'youtubeReview',
  ]);
});

test('the tapped review leads its own page, and deleted photos are none', () => {
  const reviews = upTo(13).map((id) => ({ id, images: [id === 2 ? 'a.del' : 'a.jpg'] }) as Review);
  // Review 13 moves from index 12 to 10, the head of its page, ahead of 11. The move comes before
  // the photo filter: if review 2 were dropped first, 13 would land behind 11.
  expect(convertCosmeticReview(reviews, true, 13).map(({ id }) => id)).toEqual([
    1, 3, 4, 5, 6, 7, 8, 9, 10, 13, 11, 12,
  ]);
  expect(toColumns(upTo(5))).toEqual([
    [1, 2],
    [3, 4],
  ]);
  // The deleted video no longer counts, so the picture is used instead.
  expect(convertedSummaryReviewInfo([{ ...reviews[0]!, video: ['v.del'] }])).toMatchObject([
    { isVideoReview: false, imageUri: expect.stringContaining('a.jpg') },
  ]);
});

// In the third row the last line is as long as the second, which means hidden text on iOS, while
// Android needs a fourth line. A line break in the third line counts on both.
test.each([
  [['하나', '둘\n'], false, false],
  [['하나', '두울', '셋'], false, false],
  [['하나', '두울', '세엣'], false, true],
  [['하나', '두울', '셋', '넷'], true, false],
  [['하나', '두우울', '셋\n'], true, true],
])('the lines %j go on: on Android %s, on iOS %s', (texts, onAndroid, onIOS) => {
  const lines = texts.map((text) => ({ text }));
  jest.mocked(isAndroid).mockReturnValueOnce(true);
  expect(isShowReadMoreText(lines)).toBe(onAndroid);
  // The first row returns before it asks for the platform, so the Android answer is still queued;
  // the reset drops it, or the iOS check would receive it.
  jest.mocked(isAndroid).mockReset().mockReturnValue(false);
  expect(isShowReadMoreText(lines)).toBe(onIOS);
});

test('filters are reported in one order, whichever was chosen first', () => {
  const choice = (label: string) => ({ value: label, label });
  expect(getFilterType({ point: [choice('4')], age: [choice('20'), choice('30')] })).toEqual({
    types: ['age_group', 'point'],
    names: ['20', '30', '4'],
  });
});

// The brand id "7" is a string and must still match the number 7. The last row shares the shop but
// neither the goods number nor the brand, so it stays hidden.
test.each([
  ['', true],
  ['{"shopId":0,"goodsNo":0,"brandId":0}', true],
  ['{"brandId":"7"}', true],
  ['{"shopId":10,"goodsNo":5}', true],
  ['{"shopId":10,"goodsNo":6,"brandId":8}', false],
])('a banner aimed at %s shows: %s', (cdNm, shows) => {
  expect(isVisibleBanner({ cdNm }, { shopId: 10, goodsNo: 5, brandId: 7 })).toBe(shows);
});

// Parsing the address back proves that &, % and # stay inside the one query value. The two spaces
// are expected.
test('a name cannot change the price search', () => {
  expect([...new URL(priceSearchUrl('A&B (C)', '100% #1')).searchParams]).toEqual([
    ['query', 'A&B  100% #1'],
  ]);
});

// With 12 ids the first page of ten has nothing on sale and the second finds 11. With 10 ids the
// reading ends with an empty list, whereas a failed answer must reject.
test('products are read on until one is on sale, and a failure is not "none"', async () => {
  const shop = fetchProducts as jest.Mock;
  shop.mockImplementation(async (ids: number[]) => ({
    success: true,
    response: ids.map((id) => ({ id, saleState: id === 11 ? 'ONSALE' : 'STOP' })),
  }));
  expect(await readOnSale(upTo(12), 0)).toMatchObject({ products: [{ id: 11 }] });
  expect(await readOnSale(upTo(10), 0)).toMatchObject({ products: [] });
  shop.mockResolvedValue({ success: false });
  await expect(readOnSale(upTo(12), 0)).rejects.toThrow('did not answer');
});

test('the heart asks for a like on the way back to an option, or at the second video', () => {
  const start: LikeGuide = { isPlayMotion: false, visited: [5], plays: 0 };
  const back = afterPick(start, 5, [], true);
  expect(
    [back, afterPick(back, 7, [], true), afterPick(start, 5, [5], true)].map((guide) => guide.isPlayMotion),
  ).toEqual([true, false, false]);
  // Plays the same option twice: 5 asks on the second play, but option 0 and option 3, which is in
  // the list passed along, do not.
  const twice = (option: number) => afterPlay(afterPlay(start, option, [3]), option, [3]).isPlayMotion;
  expect([5, 0, 3].map(twice)).toEqual([true, false, false]);
});
