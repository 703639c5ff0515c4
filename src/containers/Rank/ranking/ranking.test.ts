/*
 * Checks the path from server rows to list lines, and from a selection to its request, without
 * fetching anything. One cosmetic serves as the pattern, and the tests change the fields they are
 * about. The tests of the Pick go through `getHomeRankList` and partly on through `toRows`, so
 * their expected names and orders also rest on the order tables in the constants.
 */
import type { RankRow } from '@/api/endpoints/cosmetics';
import type { ProductRow } from '@/api/shop';
import type { CommonCodeRow } from '@/store/constants/codes';
import { getGoodsChasuColorUrl, getGoodsChasuUrl, getProductImgUri } from '@/store/urls/content';
import { convertDefaultRankList, getHomeRankList } from './converters';
import { askFor } from './requests';
import { toRows } from './rows';

/**
 * `star` 45 should come out as 4.5. An empty `chasuImg` asks for the product's picture instead of
 * the option's.
 */
const row: RankRow = {
  shopId: 1,
  goodsNo: 20,
  chasu: 3,
  chasuNm: '03 살구',
  chasuImg: '',
  colorImg: '',
  rgbCd: 'f2a080',
  goodsNm: '벨벳 틴트',
  goodsBrand: '소이담',
  goodsBrandId: 7,
  star: 45,
  reviews: 1200,
  movCnt: 0,
  melikeCnt: 1,
  goodsCateId: 2020,
  goodsCateNm: '틴트',
  flags: 0,
  rankDitc: 'C',
  cateId: '2020',
};
/**
 * Ranking and category are what the sections are grouped, named and sorted by, so the rest of the
 * cosmetic can stay the same.
 */
const ranked = (rankDitc: string, cateId: string) => ({ ...row, rankDitc, cateId });
const code = (cdId: string, cdNm: string, cdNote = ''): CommonCodeRow => ({ cdId, cdNm, cdNote });

test('a ranked cosmetic shows its option as a colour or as a picture, never both', () => {
  const [plain, pictured, whole] = convertDefaultRankList([
    row,
    { ...row, chasuImg: 'Y', colorImg: 'C' },
    { ...row, chasu: -1, chasuNm: '', star: 0, melikeCnt: 0 },
  ]);
  expect(plain).toMatchObject({
    goodsId: '120_3',
    goodsImage: getProductImgUri(1, 20),
    starRate: 4.5,
    isLike: true,
  });
  expect(pictured).toMatchObject({
    goodsImage: getGoodsChasuUrl(1, 20, 3),
  });
  // The pictured row still has its `rgbCd`, so this shows that the picture wins over the colour.
  // The row without an option name has no swatch.
  expect([plain, pictured, whole].map((item) => item?.option)).toEqual([
    { name: '03 살구', color: 'f2a080' },
    { name: '03 살구', image: { uri: getGoodsChasuColorUrl(1, 20, 3) } },
    undefined,
  ]);
  // A `chasu` of -1 becomes 0, in the identity and in the id built from it.
  expect(whole).toMatchObject({ chasu: 0, goodsId: '120_0', starRate: 0, isLike: false });
});

describe('the Pick', () => {
  // The third value is the parent's id. '3001' has the name that stands for a whole category, and
  // 'WSL' has a slash, so both ways of naming are covered.
  const codes = [
    code('2000', '립'),
    code('2020', '틴트', '2000'),
    code('3000', '페이스'),
    code('3001', '전체', '3000'),
    code('D1', '봄 웜톤'),
    code('WSL', '라이트/밝고 화사한', 'D1'),
    code('K1', '수분부족 건성'),
    code('E0', '신상'),
  ];
  const product = {
    productNo: 5,
    productName: '',
    imageUrls: [],
    stickerLabels: [],
  } as unknown as ProductRow;
  const pick = (...rows: RankRow[]) => getHomeRankList({ items: [product] }, rows, codes);
  const names = (...rows: RankRow[]) => pick(...rows).map(({ categoryName }) => categoryName);
  // The rows are out of order on purpose, and 'gone' has no code. Five rows therefore give four
  // sections, and the shop's makes five.
  const others = [
    ranked('E', 'E0'),
    ranked('K', 'K1'),
    ranked('C', '2020'),
    ranked('C', 'gone'),
    ranked('C', '3001'),
  ];

  test('is ordered for people with a personal colour, and for others', () => {
    // The added D row switches the order table: the shop now stands before '#신상' and '#수분부족 건성'
    // moves up.
    expect(names(...others, ranked('D', 'WSL'))).toEqual([
      '#틴트',
      '#페이스',
      '#봄 웜톤 라이트',
      '#수분부족 건성',
      '#shopping',
      '#신상',
    ]);
    expect(names(...others)).toEqual(['#틴트', '#페이스', '#신상', '#shopping', '#수분부족 건성']);
  });

  test('has advertisements after its first category, and invites people to find their colour', () => {
    const lines = (hasColor: boolean, ...rows: RankRow[]) =>
      toRows(
        pick(...rows).map((item) => ({ kind: 'section', item })),
        'H',
        hasColor,
      ).map((line) => (line.kind === 'section' ? line.item.mainCategoryId : line.kind));
    // Two sections belong to C, but the advertisements follow the one with index 0.
    expect(lines(true, ...others, ranked('D', 'WSL'))).toEqual(['C', 'ads', 'C', 'D', 'K', 'I', 'E']);
    // Without a colour the D section gives its place to the invitation.
    expect(lines(false, ranked('C', '2020'), ranked('D', 'WSL'))).toEqual(['C', 'ads', 'personalColor', 'I']);
    // With no D section the invitation goes to the end. There are no advertisements, as index 0
    // belongs to E.
    expect(lines(false, ranked('E', 'E0'))).toEqual(['E', 'I', 'personalColor']);
  });
});

test('products stand in pairs, and nothing is left of an earlier ranking that looks different', () => {
  const products = [1, 2, 3].map((productId) => ({ kind: 'product', item: { productId } }) as never);
  expect(toRows(products, 'I', false)).toMatchObject([
    { items: [{ productId: 1 }, { productId: 2 }] },
    { items: [{ productId: 3 }] },
  ]);
  // Lines of another kind are dropped, and a Pick without sections doesn't show the invitation
  // either.
  expect(toRows(products, 'C', false)).toEqual([]);
  expect(toRows(products, 'H', false)).toEqual([]);
});

const sorts = { cosmetics: 'C', shop: 'MD_RECOMMEND' } as const;
// The columns are main category, first and second subcategory, then the expected ranking, category
// and sort. K has no second choice and falls back to the first; F has neither and uses its own
// letter. Sort 'A' in place of the given 'C' shows the rankings that ignore the chosen sort.
test.each([
  ['C', '4000', '4010', 'C', '4010', 'C'],
  ['D', 'D1', 'WSL', 'D', 'WSL', 'C'],
  ['K', 'K1', '', 'K', 'K1', 'A'],
  ['E', 'E0', '', 'E', 'E0', 'A'],
  ['F', '', '', 'F', 'F', 'A'],
  ['I', 'I10', '', 'I', 'I10', 'MD_RECOMMEND'],
  ['H', '', '', 'H', 'own colour', 'A'],
])('%s > %s > %s asks for ranking %s of %s by %s', (mainCategory, first, second, rankType, cateId, sort) => {
  const selection = { mainCategory, firstSubCategory: first, secondSubCategory: second };
  expect(askFor(selection, sorts, 'own colour')).toEqual({ rankType, cateId, sort });
});
