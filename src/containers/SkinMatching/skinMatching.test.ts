/*
 * Checks the skin matching logic without rendering a screen: scoring the answers, cropping the
 * picture, turning scores into axes, reading a report and paging the toners. Most cases are tables
 * of input and expected output, so a new edge case is usually one more row.
 */
import { toScoreArray } from '@/entities/skinType/features';
import { shownPart, squareIn } from './camera/crop';
import {
  calcuateSkinType,
  calculate,
  keyToFeatureType,
  type SkinMatchingScoreRange,
} from './model/calculator';
import { leaningOf, toAxes } from './result/axes';
import { onExtractorSkinData, type ResultParams } from './result/data';
import { getSkinTonerWithPad } from './result/suggestions';

/**
 * Neighbouring bands share their edges at 40 and 70, and texture below lies exactly on one. The
 * last band has no upper end and gives its score as text, while the expected scores are all
 * numbers.
 */
const bands: SkinMatchingScoreRange['skinScoreRange'] = [
  { range: [0, 40], score: 10 },
  { range: [40, 70], score: 30 },
  { range: [70, null], score: '50' },
];
const camera = keyToFeatureType({ acne: 75, texture: 40, age_spot: 20, moisture: 55, wrinkle: 90, pores: 1 });
const asking = (...types: string[]) => types.map((type) => ({ type: `SKIN_${type}` }));

// The third row has two more skin answers than there are questions and expects the same scores as
// the first, so surplus answers must not count.
test.each([
  ['a whole test', [2, 3, 0], [1, 0], [70, 10, 50, 30, 10, 80, 70], 33],
  ['too few old answers', [2], [], [50, 10, 50, 30, 0, 30, 70], 0],
  ['too many old answers', [2, 3, 0], [1, 0, 3, 3], [70, 10, 50, 30, 10, 80, 70], 33],
])('%s is scored', (_, self, skin, scores, skinType) => {
  const config = { questionWeight: 10, textureWeight: 2 };
  const score = calculate(
    camera,
    bands,
    asking('OIL', 'OIL', 'SENSITIVE'),
    self,
    asking('ACNE', 'OIL'),
    skin,
    config,
  );
  expect([toScoreArray(score), calcuateSkinType(score)]).toEqual([scores, skinType]);
});

test('a picture is cut to the middle of what the screen showed', () => {
  // The square lies in the middle of the width: 73.5 + 933 + 73.5 = 1080.
  expect(squareIn(shownPart(1080, 800))).toEqual({ x: 73.5, y: 463.5, width: 933, height: 933 });
});

test.each([
  [30, 'left', 70],
  [50, 'left', 50],
  [51, 'right', 51],
])('the score %i leans %s by %i', (value, side, share) => {
  // For a left lean the share is what is missing to 100, so 30 becomes 70. The tie at 50 belongs
  // to the left.
  expect(leaningOf(value)).toEqual({ side, share });
});

test.each([
  ['40,55,60,45,50,52,48', [40, 55, 60, 45, 50, 52, 48]],
  ['', [50, 50, 50, 50, 50, 50, 50]],
])('the averages "%s" go to their axes', (note, averages) => {
  const { skinMatchingTypeData, skinMatchingConcernData } = toAxes({}, note, () => '');
  // The type axes come before the concern axes, in the same order as the numbers in the text.
  expect([...skinMatchingTypeData, ...skinMatchingConcernData].map(({ average }) => average)).toEqual(
    averages,
  );
});

test('a report opens whether its lists come as text or ready', async () => {
  const efficacy = ['3_round', '7_round'];
  const suggest = { videos: [{ memId: 1, movId: 2, movNm: '아침 세안', movUrl: 'a', memNm: '새벽' }] };
  const reportOf = (content: object) =>
    onExtractorSkinData({
      analyzeResult: { score: {}, pictures: {}, serverResponse: { skinType: 3, content } },
    } as unknown as ResultParams);
  const ready = await reportOf({ efficacy, suggest });
  expect(ready).toMatchObject({ efficacyLists: efficacy, suggestVideos: [{ title: '아침 세안' }] });
  // Comparing whole reports works because the input has a video but no goods, and only cosmetics
  // are shuffled.
  expect(await reportOf({ efficacy: JSON.stringify(efficacy), suggest: JSON.stringify(suggest) })).toEqual(
    ready,
  );
});

test.each([
  ['abc', 'x', ['ax', 'bc']],
  ['abc', '', ['ab']],
  ['abcde', 'vwxyz', ['av', 'bw', 'cx', 'dy']],
])('the toners %s and the pads %s take turns', (toners, pads, pages) => {
  expect(getSkinTonerWithPad(toners.split(''), pads.split('')).map((page) => page.join(''))).toEqual(pages);
});
