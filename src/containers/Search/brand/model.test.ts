/*
 * Checks how counts by category name become the tabs of a brand and the choices of the category
 * sheet, on a small table of two main categories and their subcategories.
 */
import { offerCategories, toCategoryEntries } from '@/entities/cosmetic/categories/entries';
import { getConvertedCosmeticCategoryTab, getConvertedSkinMatchingPossibleCategoryTab } from './model';

const names = { 4000: '스킨케어', 4020: '크림', 4040: '오일', 4100: '패드', 5000: '클렌징', 5010: '폼' };
const rows = Object.entries(names).map(([cdId, cdNm]) => ({
  cdId,
  cdNm,
  cdNote: cdId.endsWith('000') ? '0' : '1',
}));

// In the first case 4 + 4 = 8 puts skin care before the 7 of cleansing, and a name that is in no
// row is dropped. In the second, the main category's own 1 is added to the 2 of its subcategory,
// and 3 comes before 2.
test.each([
  [{ 크림: 4, 패드: 4, 폼: 7, 모름: 9 }, ['스킨케어 8 크림,패드', '클렌징 7 폼']],
  [{ 크림: 2, 폼: 2, 클렌징: 1 }, ['클렌징 3 클렌징,폼', '스킨케어 2 크림']],
  [{}, []],
])('the counts %j give a brand the tabs %j', (counts, expected) => {
  const tabs = getConvertedCosmeticCategoryTab(counts, rows);
  expect(tabs.map((tab) => `${tab.categoryName} ${tab.productCount} ${tab.subCategories.join()}`)).toEqual(
    expected,
  );
});

// The 1 stands before the 9, so size plays no part, and the category with 3 gets no tab.
test('matching has tabs only for its categories, in its own order', () => {
  const tabs = getConvertedSkinMatchingPossibleCategoryTab({ 크림: 9, 오일: 3, 패드: 1 }, rows);
  expect(tabs.map(({ subCategories }) => subCategories)).toEqual([['패드'], ['크림']]);
});

test.each([
  [{ 폼: 1 }, ['클렌징', '폼']],
  [{ 모름: 1 }, Object.values(names)],
])('after the counts %j the category sheet offers %j', (counts, expected) => {
  expect(offerCategories(toCategoryEntries(rows), counts).map(({ categoryName }) => categoryName)).toEqual(
    expected,
  );
});
