/*
 * Checks how channel counts are shortened, how broken goods groups are dropped and how tags are
 * split by order.
 */
import { groupTags } from './manage/tags';
import { convertNumber, toChannel } from './model';

// 949 stays under the step, 999 rounds up to a thousand, and 12,300 keeps one decimal of ten
// thousand.
test('counts turn into thousands where they round to one', () => {
  expect([949, 999, 12_300].map(convertNumber)).toEqual(['949', '1천', '1.2만']);
});

test('groups that are empty or unreadable show nothing, and leave the others alone', () => {
  const goodsTop3list = ['no json', '[{"goodsNo":1}]', '[]', '{}'].map((cateList, cateId) => ({
    cateId,
    cateNm: '',
    cateList,
  }));
  expect(toChannel({ goodsTop3list })).toMatchObject({
    rankGoods: [],
    pouch: [{ cateId: 1 }],
    chips: [{ cateNm: '전체' }],
  });
  expect(toChannel(undefined).chips).toEqual([]);
});

// 100 opens the first group and 599 closes the fifth; 99 and 600 fall outside.
test('tags are grouped by the hundreds of their order', () => {
  const groups = groupTags([99, 100, 250, 599, 600].map((ord) => ({ ord })));
  expect(groups.map((group) => group.map(({ ord }) => ord))).toEqual([[100], [250], [], [], [599]]);
});
