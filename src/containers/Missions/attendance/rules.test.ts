/*
 * Pins down the attendance rules as pure functions: when a dated picture shows, what the popup
 * says for a number of stamps, and which links lead somewhere.
 */
import { hasLink, popupOf, showsOn } from './rules';

// The cases are the first day, a day between, the last day, one date alone and no dates. Both ends
// are excluded, and a single date hides the picture.
test.each([
  ['20260301', '20260301', '20260305', false],
  ['20260302', '20260301', '20260305', true],
  ['20260305', '20260301', '20260305', false],
  ['20260302', undefined, '20260305', false],
  ['20260302', undefined, undefined, true],
])('on %s a picture from %s to %s shows: %s', (today, startDate, endDate, shows) => {
  expect(showsOn(today, { uri: '', startDate, endDate })).toBe(shows);
});

test('the popup follows the number of stamps', () => {
  const popup = {
    prizeDays: [3],
    prizePopupImageUri: 'prize_',
    defaultPopupImageUri: 'plain.png',
    mainTitle: '{0}일째',
    customMainTitle: { 3: '사흘' },
    defaultSubTitle: '내일 봐요',
    prizeNewSubTitle: { 3: '선물' },
    defaultButtonText: '확인',
  };
  // `toEqual` passes over undefined keys, so the absent `prize` need not be listed.
  expect(popupOf(popup, 2)).toEqual({ imageUri: 'plain.png', mainTitle: '2일째', subTitle: '내일 봐요' });
  expect(popupOf(popup, 3)).toEqual({ imageUri: 'prize_3.webp', mainTitle: '사흘', subTitle: '선물' });
});

test('an empty link, or a number, leads nowhere', () => {
  // A number has no keys, while the string 'alarm' has five, one for each letter.
  expect([undefined, '', {}, [], 7].some(hasLink)).toBe(false);
  expect(['alarm', { link: 'rank' }].every(hasLink)).toBe(true);
});
