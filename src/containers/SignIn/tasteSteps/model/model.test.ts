/*
 * Checks the step machine and the pure list helpers without drawing a screen. The machine runs on
 * fake timers, so its waits of one and two seconds pass at once.
 */
import { mapToOptionItem, mapToProductItem, pressed } from './options';
import { SceneFsm } from './SceneFsm';

describe('steps change one at a time', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('a further press waits for the change, longer forwards than back', () => {
    const scenes = new SceneFsm();
    // The calls run from left to right on one machine. The first prev fails at scene 0 without
    // starting a wait, next moves and locks for 2000 ms, and the second next meets that lock.
    expect([scenes.prev(), scenes.next(), scenes.next()]).toEqual([false, true, false]);
    jest.advanceTimersByTime(2000);
    expect([scenes.prev(), scenes.prev()]).toEqual([true, false]);
    jest.advanceTimersByTime(1000);
    expect(scenes.next()).toBe(true);
  });

  test('past the last scene it is over for good', () => {
    const scenes = new SceneFsm();
    // Five moves lead from index 0 to the last scene at index 5. The sixth reaches index 6, where
    // there is no scene, so it completes the machine and returns false.
    const moves = Array.from({ length: 6 }, () => {
      const moved = scenes.next();
      jest.advanceTimersByTime(2000);
      return moved;
    });
    expect(moves).toEqual([true, true, true, true, true, false]);
    expect([scenes.isCompleted(), scenes.prev()]).toEqual([true, false]);
  });
});

test('a press takes an item, leaves it, and is refused when there is no room', () => {
  const [a, b, c] = [{ id: 'a' }, { id: 'b' }, { id: 'c' }];
  expect(pressed([a], b, 2)).toEqual([a, b]);
  expect(pressed([a, b], a, 2)).toEqual([b]);
  expect(pressed([a, b], c, 2)).toEqual([a, b]);
});

test('options come from the rows in use, with a swatch where there is one', () => {
  const rows = [
    { cdId: '1', cdNm: '코랄', cdEtc2: '컬러', cdEtc3: '/coral.png', useYn: 'Y' },
    { cdId: '2', cdNm: '건성', cdEtc2: '피부타입', useYn: 'Y' },
    { cdId: '3', cdNm: '옛것', useYn: 'N' },
  ];
  const [coral, dry, ...more] = mapToOptionItem(rows);
  expect(coral).toMatchObject({ id: '1', name: '코랄', colorImg: expect.stringMatching(/\/coral\.png$/) });
  // A row without cdEtc3 must leave the key out altogether, not hold it as undefined.
  expect(dry).not.toHaveProperty('colorImg');
  expect(more).toEqual([]);
});

test('every suggested product is offered once', () => {
  const goods = [1, 2, 3].map((goodsNo) => ({
    shopId: 9,
    goodsNo,
    chasu: 1,
    goodsBrand: '미유토',
    goodsNm: '틴트',
    goodsBrandId: 4,
    goodsChasuImg: null,
  }));
  // The ids are sorted first because mapToProductItem shuffles its result.
  expect(
    mapToProductItem(goods)
      .map(({ id }) => id)
      .toSorted(),
  ).toEqual(['9_1_1', '9_2_1', '9_3_1']);
});
