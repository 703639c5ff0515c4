/*
 * Checks how a raw match result turns into grades, id lists and finished phrases. A table drives
 * the two status functions, a second test covers bounds and the ids without a name, and the last
 * one runs toReport on a small but whole result.
 */
import { texts as skinTexts } from '@/entities/skinType/texts';
import { addTexts } from '@/store/texts';
import { texts } from '../texts';
import {
  convertMatchingEfficacy,
  getMatchingEfficacyStatus,
  getRequiredIngredientStatus,
  toReport,
  type CheckedResult,
} from './analysis';

// The last test compares finished phrases, so the texts must be registered before it runs.
addTexts(texts, skinTexts);

const entry = (efficacy: number, score = 1, tag = '') => ({ efficacy, score, tag });

// The limits are 5 for the count and 2 and 5 for the sum. The first row shows that no efficacies
// beat even a high sum; the second lies on both limits and gets the lower grade each time.
test.each([
  [0, 9, 'lack', 'lack'],
  [5, 2, 'normal', 'lack'],
  [6, 2.5, 'enough', 'normal'],
  [1, 5, 'normal', 'normal'],
  [1, 6, 'normal', 'enough'],
])('%i efficacies with a sum of %p are %s and %s', (count, sum, efficacy, ingredient) => {
  const ids = Array.from({ length: count }, (_, index) => index + 1);
  expect([getMatchingEfficacyStatus(ids, 5).key, getRequiredIngredientStatus(ids, sum, [2, 5]).key]).toEqual([
    efficacy,
    ingredient,
  ]);
});

test('11 and 12 have a bar but no name, and a score at a bound is of the level below', () => {
  const result = convertMatchingEfficacy(
    [11, 12, 3],
    [entry(11, 1), entry(12, 2), entry(3, 3), entry(4)],
    [1, 2],
  );
  // Against the bounds 1 and 2, a score of 1 is low, 2 is middle and 3 is high. Entry 4 is not
  // among the useful ids, so it gets no bar.
  expect(result.matchingEfficacy.map(({ value }) => value)).toEqual(['low', 'middle', 'high']);
  expect(result).toMatchObject({ matchingEfficacyIds: [3], notMatchingEfficacyIds: [4] });
});

test('a result in words', () => {
  const suggest = [
    { shopId: 1, goodsNo: 23, chasu: 0 },
    { shopId: 12, goodsNo: 3, chasu: 0 },
  ];
  // The groups flatten to 3, 0, 5, 5, 7 and leave 3, 5, 7. Id 7 has no score, so 5 and 3 match, in
  // the order of the scores. Id 1 is bold but not useful, so only 3 counts as enough.
  const result = {
    skinType: 1,
    totalScore: 7,
    totalSum: 4,
    goodsCateId: 4100,
    extCate: 1,
    viewExtCate: 2,
    usefulEfficacy: [{ usefulEfficacy: [3, 0, 5] }, { usefulEfficacy: [5, 7] }],
    scores: [entry(5), entry(3, 3, 'bold'), entry(1, 3, 'bold')],
    scoreValue: { matching: 2, efficacy: [2, 5], score: [1, 2] },
    suggest,
  } as CheckedResult;
  const { info, matchingAnalysis, ingredientAnalysis } = toReport(
    { shopId: 1, goodsNo: 23, brandName: '', goodsName: '', isLiked: false },
    result,
    { skinTypes: [{ cdId: '1', cdNm: '', cdEtc2: '건성' }], warnings: [], clinicalTests: [] },
  );

  expect(info).toMatchObject({
    cosmeticTypeTitle: '#진정 패드',
    cosmetic: { efficacyInfoText: '보습', optionNo: 0 },
  });
  expect(matchingAnalysis).toMatchObject({ matchedEfficacyInfo: '#탄력 #미백', enoughEfficacyInfo: '#미백' });
  expect(ingredientAnalysis.usefulEfficacyIds).toEqual([3, 5, 7]);
  expect(ingredientAnalysis.skinTypeDescriptionTitle).toContain('건성 피부 - 트러블 고민형');
  // Shop 12 with goods 3 is another cosmetic, though its digits are the same.
  expect(ingredientAnalysis.suggestCosmetics.userSuggest).toEqual([suggest[1]]);
});
