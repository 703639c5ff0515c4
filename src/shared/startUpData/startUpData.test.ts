/*
 * Checks how code rows are split between the two suggestion lists and how the category table
 * unfolds. The lists outlive a call, so the three calls in the first test build on one another.
 */
import { loadCategoryKeywords } from './categoryKeywords';
import { serviceContents, setAutoCompleteKeywords, topPriorityKeywords } from './searchKeywords';

test('rows of the code list become shortcuts and first suggestions', () => {
  const word = { cdId: '1', cdNm: '쿠션', cdEtc1: '-', cdEtc2: '-' };
  const shortcut = { cdId: '2', cdNm: '랭킹', cdNote: 'Rank', cdEtc1: '{"a":1}', cdEtc2: '["순위"]' };

  // No shortcut came, so the next call may still fill the lists.
  expect(setAutoCompleteKeywords([word])).toBe(true);
  expect(setAutoCompleteKeywords([word, shortcut])).toBe(true);
  expect(setAutoCompleteKeywords([word, shortcut])).toBe(false);

  expect(topPriorityKeywords).toEqual([{ name: '쿠션', navigation: '', param: {}, synonym: [] }]);
  expect(serviceContents).toEqual([{ name: '랭킹', navigation: 'Rank', param: { a: 1 }, synonym: ['순위'] }]);
});

test('every category and each of its subcategories but the first has a keyword', () => {
  const keywords = loadCategoryKeywords();
  // Equals the number of subcategories: each category's own keyword makes up for its skipped first
  // one.
  expect(keywords).toHaveLength(73);
  expect(keywords[0]?.query).toEqual([
    '아이팔레트',
    '아이라이너',
    '마스카라',
    '아이브로우',
    '렌즈',
    '글리터',
  ]);
  expect(keywords[1]).toMatchObject({ name: '아이 > 아이팔레트', target: { idx: 0, subIdx: 1 } });
});
