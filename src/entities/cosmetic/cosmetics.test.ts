/*
 * Checks how server codes and columns turn into the warnings, clinical tests, efficacies, colours
 * and pictures of a cosmetic. The converters are called directly with small tables, while the
 * ingredient request is replaced by a spy on `graphqlApi` whose answers are queued before each
 * call.
 */
import { graphqlApi } from '@/api/graphql';
import { getCosmeticEfficacyInfo } from './efficacy';
import { getGoodsRepImage, getOptionColor, getShowCosmeticMatchingStatus } from './goods';
import {
  convertClinicalTestList,
  convertWarningIngredient,
  fetchEfficaciesAndIngredients,
} from './ingredients';

/**
 * Ids are compared as numbers, so '01' is found by the code 1.
 */
const codes = [
  { cdId: '01', cdNm: '알레르기 주의' },
  { cdId: '2', cdNm: '자극 주의' },
];

test('warnings are counted by name, and unknown numbers left out', () => {
  // 2 comes first and occurs twice, 1 occurs once, and 9 has no row in `codes`.
  const carried = [2, 1, 2, 9].map((warnCateId) => ({ warnCateId }));
  expect(convertWarningIngredient(codes, carried)).toEqual([
    ['자극 주의', 2],
    ['알레르기 주의', 1],
  ]);
  expect(convertWarningIngredient([], carried)).toEqual([]);
  expect(convertClinicalTestList(codes, [2, 2, 9])).toEqual(['자극 주의']);
});

test('each efficacy of the ingredients is named once; a failed request names none', async () => {
  const request = jest.spyOn(graphqlApi, 'goodsIngredients');
  const row = (efficacyCd: number | null) => ({ ingredNm: '물', efficacyCd, tag: null });
  // null is looked up as 0, and neither 0 nor 99 has an entry in the dictionary. The second 2 adds
  // nothing, so the names are those of 2 and then 1.
  request.mockResolvedValueOnce({
    goodsIngredients: [row(2), row(null), row(99), row(1), row(2)],
    goodsWarnIngredients: [],
    goodsClinical: [],
  });
  const found = await fetchEfficaciesAndIngredients(1, 2);
  expect(found?.efficacies.map(({ name }) => name)).toEqual(['진정', '보습']);

  request.mockResolvedValueOnce({ error: 'offline' });
  expect(await fetchEfficaciesAndIngredients(1, 2)).toBeUndefined();
});

test('what a cosmetic offers', () => {
  expect(getShowCosmeticMatchingStatus('4010', 3)).toBe(true);
  expect(getShowCosmeticMatchingStatus(4010, 2)).toBe(true);
  expect([getShowCosmeticMatchingStatus(4010, 4), getShowCosmeticMatchingStatus(9999, 1)]).toEqual([
    false,
    false,
  ]);
  expect([getCosmeticEfficacyInfo([]), getCosmeticEfficacyInfo([1])?.[0]?.efficacyName]).toEqual([
    null,
    '보습',
  ]);
  // The first run of six hex digits is kept in its own case; an empty text has none and falls back
  // to white.
  expect(['#FF8396', 'ff8396', ''].map(getOptionColor)).toEqual(['FF8396', 'ff8396', 'ffffff']);
  expect(getGoodsRepImage(1, 2, '')).toMatch(/12_0\.jpg$/);
  expect(getGoodsRepImage(1, 2, '3.jpg, 3_2.jpg')).toMatch(/12_3\.jpg$/);
});
