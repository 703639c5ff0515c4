/*
 * Pins how ad rows are matched, reshaped and grouped, and how efficacy names become chips.
 */
import { toEfficacyChips } from './efficacy';
import { convertAdCosmeticForCosmeticMatching, filterAdBySkinType } from './sponsored';

/**
 * Entries are stringified because real rows carry JSON text; `filter` stays raw so that a test can
 * pass broken text.
 */
const row = (filter: string, entries: object[]) => ({
  id: 7,
  data: '',
  json: JSON.stringify(entries),
  filter,
  context: 'goods',
  sequence: 1,
  info: '광고',
});

test('a row shows only for the very values of its filter, and a broken one for none', () => {
  const entry = {
    shopId: 1,
    goodsNo: 234,
    categoryName: '패드',
    star: 45,
    personalColor: 'a,b,c',
    rgbCd: 'fff',
  };
  // The filter holds the number 3, so asking for the string '3' finds nothing.
  const rows = [row('["건성",3]', [entry]), row('{broken', [entry])];
  expect(filterAdBySkinType(rows, '3')).toEqual({});
  expect(filterAdBySkinType(rows, '건성')).toMatchObject({
    패드: [{ goodsId: '1234_0', starRate: 45, personalColorTags: '#a #b', option: undefined }],
  });
});

test('matching lists take every row, and only flags of exactly 2 mean a discount', () => {
  // 3 contains the bit of 2 and still gives no discount: the whole number is compared.
  const items = convertAdCosmeticForCosmeticMatching([
    row('', [{ flags: 2 }, { flags: 3, categoryId: 4010 }]),
  ]);
  expect(items).toMatchObject([
    { isMatchingDiscountItem: true, goodsCategory: '' },
    { isMatchingDiscountItem: false, goodsCategory: '4010' },
  ]);
});

test('efficacy chips lose Latin letters and digits, and unknown names make room', () => {
  expect(toEfficacyChips('abc,1_보습,없는것,진정,미백', 2).map(({ name }) => name)).toEqual(['보습', '진정']);
});
