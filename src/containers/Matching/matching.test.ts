/*
 * Table tests for the pure functions behind the matching screens: goods rows to cards, positions
 * of the shortcuts, skin chips, history members and landmark groups.
 */
import { toMatchingCardProductFrom } from '@/entities/matching/cardProduct';
import type { CommonCodeRow } from '@/store/constants/codes';
import { skinChips } from './cards/chips';
import { toHistoryItem, toLandmarkGroups } from './face/model';
import { distanceOf, frameOf } from './shortcuts/geometry';

// Only the listed fields are compared. An empty `rgbCd` falls back to the image, and a `chasu` of
// 0 still counts as an option.
test.each([
  [
    { id: '12_345', chasu: 7, rgbCd: 'ff0000', colorImg: 'C' },
    { id: '12_345_7', optionColor: { type: 'RGB', value: 'ff0000' } },
  ],
  [{ id: '12_345', chasu: '7', rgbCd: '', colorImg: 'C' }, { optionColor: { type: 'IMAGE_URL' } }],
  [
    { id: '', shopId: 1, goodsNo: 2, chasu: 0 },
    { link: 'app://product?shopId=1&goodsNo=2&selectedOpt=0', reviewCount: '0' },
  ],
  [
    { efficacy: 'A,B C,D/E,F3', personalColor: ',B,C' },
    { efficacyList: ['A', 'F'], tagList: ['B'] },
  ],
])('the goods row %j makes a card', (row, card) => {
  expect(toMatchingCardProductFrom(row)).toMatchObject(card);
});

// Places 1 and 5 look alike because four shortcuts form a ring. As cards, the fourth stands to the
// left of the first, at -158.
test.each([
  ['as tiles', 1, 0, [26, 108, 190, 272]],
  ['as tiles, a round later', 5, 0, [26, 108, 190, 272]],
  ['as cards', 0, 1, [70, 281, 580, -158]],
])('the shortcuts stand %s', (_, place, expansion, lefts) => {
  expect(
    [0, 1, 2, 3].map((index) => Math.round(frameOf(distanceOf(index, place, 4), expansion).left)),
  ).toEqual(lefts);
});

test('the own skin type leads its kin, and shows only once', () => {
  const names = ['튼튼건성', '수부건성', '튼튼지성'];
  // `id >> 3` gives each name eight rows: 0 to 7, 8 to 15 and 16 to 23.
  const rows = Array.from(
    { length: 24 },
    (_, id) => ({ cdId: String(id), cdEtc2: names[id >> 3] }) as CommonCodeRow,
  );
  // Base id 8 comes out as "08", ahead of "00" from the same kin; "16" has a row of its own.
  const chips = skinChips(rows, { baseId: '8', name: '수부건성' });
  expect(chips.map((row) => row.map(({ id }) => id))).toEqual([['08', '00'], ['16']]);
});

// The member with the extra key `IDX` is dropped as a whole, and so is the null.
test.each([
  ['[{"MEM_ID":1},null,{"MEM_ID":2,"IDX":2}]', [1]],
  ['{}', []],
  ['no JSON', []],
])('of the members %s a history keeps %j', (MEM_URL, ids) => {
  expect(toHistoryItem({ CHASU: 1, REG_YMD: '', MEM_URL }).members.map(({ id }) => id)).toEqual(ids);
});

test('landmarks show from the top left, eight at a time', () => {
  // The points arrive in reverse: places 19 and 18 share the smallest y, -9, and the smaller x
  // goes first.
  const groups = toLandmarkGroups(
    Array.from({ length: 20 }, (_, place) => ({ x: -place, y: -(place >> 1) })),
  );
  expect(groups.map(({ length }) => length)).toEqual([8, 8, 4]);
  expect(groups[0]?.slice(0, 3).map(({ x }) => x)).toEqual([-19, -18, -17]);
});
