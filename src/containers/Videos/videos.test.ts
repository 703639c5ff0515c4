/*
 * Checks the pure functions behind the video page: turning the response into page data, choosing
 * the starting second, moving the chapter bar and summing up options. The first tests share one
 * `detail`, made of unsorted chapters and of two goods rows, one with coded names and one with
 * plain ones.
 */
import type { VideoDetail, VideoGoods } from '@/api/endpoints/videos';
import { toCosmeticId } from '@/entities/cosmetic/identity';
import { clickCateTimeJump, initGoodsFocus, toDetailData, type VideoDetailParams } from './detail/model';
import { summariseOptions } from './goods/options';

/**
 * A row with coded names. The first test fixes what it turns into: `C00` the shop, `C01` the
 * product, `C03` the price, `C07` the person's like.
 */
const older = {
  C00: 10,
  C01: 8,
  C02: '크림',
  C03: 9900,
  C04: '',
  C05: '결',
  C06: 2,
  C07: 1,
};
const detail = toDetailData({
  video: [{}],
  seclist: [95, 12, 40].map((sec) => ({ sec, sepCd: `C${sec}`, sepNm: '' })),
  goodslist: [older, { shopId: 10, goodsNo: 7, chasu: 1, sec: 95 } as VideoGoods],
} as VideoDetail);

test('chapters come in order, and older rows with names', () => {
  expect(detail.seclist.map(({ sec }) => sec)).toEqual([12, 40, 95]);
  expect(detail.goodslist?.[0]).toMatchObject({
    shopId: 10,
    goodsNo: 8,
    goodsName: '크림',
    goodsAmt: 9900,
    me: 1,
    chasu: 0,
    sec: 0,
  });
});

/**
 * Same shop and product as the row at second 95.
 */
const tint = toCosmeticId({ shopId: 10, goodsNo: 7, chasu: 0 });

// A cosmetic alone starts the video at its row's second, 95. A given second wins even when it is
// 0, yet the row stays marked. The text '95' counts as a number and marks the row found there;
// chapter 'C40' starts at 40, where no cosmetic stands.
test.each<
  [Partial<VideoDetailParams['item']>, VideoDetailParams['initialCosmetic'], number, number | undefined]
>([
  [{}, undefined, 0, undefined],
  [{}, tint, 95, 7],
  [{ sec: 0 }, tint, 0, 7],
  [{ sec: '95' }, undefined, 95, 7],
  [{ secCd: 'C40' }, undefined, 40, undefined],
])('opened with %j and %j a video starts at %i and marks %s', (item, initialCosmetic, second, goodsNo) => {
  const { start, goods } = initGoodsFocus(detail, { item: { memId: 1, movId: 2, ...item }, initialCosmetic });
  expect([start, goods?.goodsNo]).toEqual([second, goodsNo]);
});

// Places count from 0, so 5, 6 and 7 are the sixth to eighth of nine buttons, each 70 wide.
test("the bar's offset stops growing after six buttons", () => {
  const [sixth, seventh, eighth] = [5, 6, 7].map((place) => clickCateTimeJump(Array(9).fill(70), place));
  expect(seventh).toBeGreaterThan(sixth!);
  expect(eighth).toBe(seventh);
});

test.each([
  [5, 'aa0000', true, { pictures: [1, 2], more: 3 }],
  [1, 'aa0000', false, { swatches: ['aa0000'], more: 0 }],
  [5, '', false, { named: { chasu: 1 }, more: 4 }],
])('%i options of the colour "%s", pictures loading: %s', (length, rgbCd, picturesLoad, summary) => {
  const options = Array.from({ length }, (_, place) => ({
    chasu: place + 1,
    colorNm: '',
    useYn: 'Y',
    rgbCd,
  }));
  expect(summariseOptions(options, picturesLoad)).toMatchObject(summary);
});
