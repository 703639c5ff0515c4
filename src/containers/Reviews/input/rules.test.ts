/*
 * Checks the refusal rules, the byte limit and the order of the options. A row of the first table
 * changes a valid review and names the message expected, or false where it passes. Rows that break
 * two rules pin down which one is reported first.
 */
import { onCosmeticSortOptions } from '@/entities/cosmetic/options/rules';
import { onCheckLimitTextBytes, onInvalidInput, type ReviewInput } from './rules';

/**
 * Alternates two letters, so that no run of five trips the badReview rule: letters(3) is '가나가'.
 */
const letters = (count: number) => '가나'.repeat(count).slice(0, count);

test.each<[Partial<ReviewInput>, string | false]>([
  [{}, false],
  [{ lacksOption: true, point: 0 }, 'rozozaReview/selectOption'],
  [{ point: 0, scores: [0] }, 'rozozaReview/rating'],
  [{ shortReview: '좋아아아아아' }, 'mediaReviewInput/alert/shortComment/desc'],
  [{ shortReview: '좋아아아아 아' }, false],
  [{ scores: [3, 0], lacksHashTag: true }, 'rozozaReview/detailItem'],
  [{ scores: [], lacksHashTag: true }, 'rozozaReview/hashTags'],
  [{ text: `${letters(19)} \n\t ` }, 'rozozaReview/article'],
  [{ text: '', optionalUser: true }, false],
  [{ text: `${letters(20)}ㅋㅋㅋㅋㅋ` }, 'rozozaReview/badReview'],
])('%j is refused with %s', (change, message) => {
  const failure = onInvalidInput({
    lacksOption: false,
    point: 4,
    text: letters(20),
    optionalUser: false,
    ...change,
  });
  expect(failure && failure.errorMessage).toBe(message);
});

test('the limit is 3000 bytes without white space', () => {
  // Counted by UTF-16 unit: 1001 letters of 3 bytes make 3003, 1501 of 2 make 3002, and 501 emoji
  // of two units at 3 bytes make 3006. Exactly 3000 still passes.
  const texts = [`${letters(1000)}  `, letters(1001), 'a'.repeat(3000), 'é'.repeat(1501), '😀'.repeat(501)];
  expect(texts.map(onCheckLimitTextBytes)).toEqual([false, true, false, true, true]);
});

test('options go by name, discontinued ones last', () => {
  const options = [
    { colorNm: 'c', useYn: 'Y' },
    { colorNm: 'a', useYn: 'D' },
    { colorNm: 'b', useYn: 'N' },
  ];
  expect(onCosmeticSortOptions(options).map(({ colorNm }) => colorNm)).toEqual(['b', 'c', 'a']);
});
