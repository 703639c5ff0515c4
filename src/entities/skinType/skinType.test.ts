/*
 * Checks the edges of the skin type arithmetic: where base types begin and end, which bits and
 * scores name a concern, and that type 0 is not taken for a missing one.
 */
import { addTexts } from '@/store/texts';
import { getHistoryPicture } from './features';
import {
  calculateTypeNo,
  getConvertedSkinConcern,
  getSkinConcernTextFromSkinType,
  getUserSkinTypeText,
} from './skinType';
import { texts } from './texts';

// The concern functions look their words up with `t`, so the texts must be registered before the
// tests run.
addTexts(texts);

// Each base type spans eight numbers, so 7 ends type 0 and 8 begins type 1. Only upper bounds are
// compared, which is why -3 still gives 0.
test.each([
  [0, 0],
  [7, 0],
  [8, 1],
  [63, 7],
  [64, -1],
  [-3, 0],
  ['12', 1],
  [undefined, -1],
  [null, -1],
])('skin type %p has the type number %i', (skinType, typeNo) =>
  expect(calculateTypeNo(skinType)).toBe(typeNo),
);

test('concerns are the lower bits, or scores above 50', () => {
  // 7 is 000111 in binary and has all three concern bits; 56 is 111000 and has none.
  expect([7, 56].map(getSkinConcernTextFromSkinType)).toEqual(['트러블, 잡티, 탄력', '']);
  // Exactly 50 is not present, 50.5 is. The four scores of 90 belong to features that are no
  // concerns.
  expect(getConvertedSkinConcern([50, 50.5, 0, 90, 90, 90, 90])).toBe('잡티');
  expect([getHistoryPicture('SKIN_TEXTURE'), getHistoryPicture('SKIN_OIL')]).toEqual([3, undefined]);
});

test('skin type 0 is a skin type', () => {
  const rows = [{ cdId: '0', cdNm: '', cdEtc2: '건성', cdEtc3: 'dry' }];
  expect(getUserSkinTypeText(rows, 0, '{0}')).toMatchObject({ showUserSkinType: true, userSkinType: '건성' });
  expect(getUserSkinTypeText(rows, null, '{0}')).toMatchObject({ showUserSkinType: false, userSkinType: '' });
});
