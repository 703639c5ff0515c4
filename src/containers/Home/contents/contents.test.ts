/*
 * Tests how Home's list is put together and how the rows of its sections are read. Small helpers
 * build entries and reduce sections to their type names, so that an expected list reads as one
 * line. Error reporting is mocked, which lets a test count the reports.
 */
import { homeCriticalError } from '@/api/logging/errors';
import { stopCommerceService } from '@/api/shop';
import { toCosmetics, toCosmeticsFromTrend } from '@/entities/cosmetic/homeCosmetics';
import { createContents, placeCards, type Section } from './assemble';
import type { HomeDocument } from './document';
import { toFeedGroups } from './editorial';
import { extractHots, getGoodsInfoForLog } from './hots';
import { extractHomeSkinMatchingGoods } from './personal';

jest.mock('@/api/logging/errors');

const goods = { shopId: 3, goodsNo: 512, goodsNm: '세럼', goodsBrand: '무이로' };
/**
 * The rows go in as JSON text, because the extractors parse an entry's content themselves.
 */
const entry = (categ: string, rows: object[], sequence = 1) => ({
  categ,
  sequence,
  title: null,
  content: JSON.stringify(rows),
});
const ranking = entry('qivfluencer', [{ title: '순위', userId: 1, nick: '가' }]);
const typesOf = (sections: readonly Section[]) => sections.map(({ type }) => type).join(' ');

test("the app's own sections stand at fixed places, which empty ones help to count", async () => {
  const video = { video: { movUrl: 'a' }, creator: {}, goods: [] };
  const review = { goods, review: {} };
  // The banner without rows leaves an Empty, while matching without rows leaves nothing, so one
  // place and not two comes before the nine rankings.
  const document = {
    homeContents: [
      ...Array.from({ length: 9 }, () => ranking),
      entry('banner', [], 0),
      entry('matching', [], 0),
    ],
    homeVideo: [video],
    homeReview: [review, review],
  } as unknown as HomeDocument;
  expect(typesOf(await createContents(document, {})).replaceAll('UserRanking', 'E')).toBe(
    'Home QuickMenu Empty Matchings Empty E E E Empty HomeReview E Empty E E E RecommendedVideo E E',
  );
});

test('a section or a row that cannot be read is reported and leaves the others', async () => {
  const unreadable = { homeReview: [{}, {}] } as unknown as HomeDocument;
  const sections = await createContents(
    { ...unreadable, homeVideo: [], homeContents: [entry('versus', [goods]), ranking] },
    {},
  );
  // With no cards, placeCards takes out just the Empty sections, so what remains is what could be
  // read.
  expect(typesOf(placeCards(sections, []))).toBe('Home QuickMenu Matchings UserRanking');
  expect(hotsOf([{ id: 1, goods: 'none' }, { id: 2 }]).map(({ id }) => id)).toEqual([2]);
  // The count takes in the reports from createContents and from hotsOf together.
  expect(homeCriticalError).toHaveBeenCalledTimes(4);
});

test.each([
  [100, 'ACTIVE', 'Home CardView Matchings'],
  [100, 'INACTIVE', 'Home Matchings'],
  [150, 'ACTIVE', 'Home QuickMenu CardView Matchings'],
  [900, 'ACTIVE', 'Home QuickMenu Matchings CardView'],
])('a card at %i that is %s gives %s', (seq, status, types) => {
  // The Empty gets no number, so QuickMenu stands at 100 and Matchings at 200.
  const sections: Section[] = [
    { type: 'Home' },
    { type: 'Empty' },
    { type: 'QuickMenu' },
    { type: 'Matchings' },
  ];
  expect(typesOf(placeCards(sections, [{ seq, status, type: 'SINGLE' }]))).toBe(types);
});

function hotsOf(rows: object[]) {
  const section = extractHots(entry('hot', rows));
  return section.type === 'Hots' ? section.content : [];
}

test('fixed hot contents keep their places among the shuffled ones', () => {
  const fixed = (id: number) => ({ id, isRandom: 'N', sequence: id });
  // Sequences count from 1: the contents with 1 and 3 take the first and third places, and 9, past
  // the end of five, comes last. The other two share the id 0, so shuffling them can't change the
  // result.
  const ids = hotsOf([fixed(9), { id: 0 }, fixed(3), { id: 0 }, fixed(1)]).map(({ id }) => id);
  expect(ids).toEqual([1, 0, 3, 0, 9]);
});

test('a product that sells no cosmetic is left out of the logs', () => {
  const product = [{ id: 1 }, { id: 2, cosmetic: { shopId: 3, goodsNo: 512, goodsName: '세럼' } }];
  // Shop 3 and goods 512 join to 3512, followed by option 0. The product with id 1 has no cosmetic
  // and adds nothing to either list.
  expect(hotsOf([{ isProduct: 1, product }]).map(getGoodsInfoForLog)).toEqual([
    { goodsId: ['3512_0'], goodsName: ['세럼'] },
  ]);
});

test('posts go in fives, the first of each leading', () => {
  const rows = Array.from({ length: 12 }, (_, index) => ({ id: index + 1, image: '', userId: 1, nick: '' }));
  // Twelve posts split into 1 to 5, 6 to 10 and 11 to 12, so the last group has a single
  // thumbnail. Comparing them as an object leaves the order of the groups open.
  const groups = toFeedGroups(rows).map(({ main, thumbnails }) => [main.id, thumbnails.length]);
  expect(Object.fromEntries(groups)).toEqual({ 1: 4, 6: 4, 11: 1 });
});

test('skin-matched cosmetics go by the order of the categories, unknown ones last', () => {
  // The expected order isn't numeric: 4100 comes before 4030 and 8020 before 5000. The unknown
  // 9999 stands first here, so it has to be moved to pass.
  const rows = [9999, 8020, 5000, 4010, 4100, 4030].map((goodsCateId) => ({ ...goods, goodsCateId }));
  const section = extractHomeSkinMatchingGoods(
    { homeSkinMatchGoods: { goods: rows } } as unknown as HomeDocument,
    {},
  );
  const order =
    section.type !== 'Empty' && section.content.cosmeticsGroups.map(({ categoryId }) => categoryId);
  expect(order).toEqual(['4010', '4100', '4030', '8020', '5000', '9999']);
});

test('option "0" is none for a home cosmetic, but is one for a trend', () => {
  // The id "7_8" carries both the shop and the goods number and wins over the 3 and 512 in goods.
  // The plain id 7301 below leaves shop 3 in force.
  expect(toCosmetics({ ...goods, id: '7_8', chasu: '0' })).toMatchObject({
    id: { shopId: 7, goodsNo: 8, chasu: 0 },
    option: undefined,
  });
  expect(toCosmetics({ ...goods, id: 7301, chasu: '12', colorNm: '로즈' })).toMatchObject({
    id: { shopId: 3, chasu: 12 },
    option: { name: '로즈' },
  });
  expect(toCosmeticsFromTrend({ id: '7_8', option: '0', name: '', brandName: '' }).option).toBeDefined();
});

test('a shop that is switched off leaves no section that nobody can fill', async () => {
  const document = { homeVideo: [], homeContents: [entry('shop', [{ title: '', items: [], products: [] }])] };
  // A group without products still makes a section, since its content is an object and not an
  // empty array. This has to be checked before the shop is stopped, as nothing here switches it on
  // again.
  expect(typesOf(await createContents(document, {}))).toContain('Products');
  stopCommerceService();
  expect(typesOf(await createContents(document, {}))).not.toContain('Products');
});
