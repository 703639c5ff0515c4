/*
 * Pins down the small rules of the profile: how names and introductions are cut, which colours a
 * card gets, how account addresses are formed and who sees hidden reviews.
 */
import { collapseIntro, shortName, themeOf } from './card/look';
import { snsPageOf, toSnsList } from './card/sns';
import { convertReview } from './tabs/convertReview';

// Ten characters stay whole and an eleventh brings the dots. The lipstick takes two UTF-16 units
// yet counts as one, so it survives as the tenth.
test.each([
  ['가나다라마바사아자차', '가나다라마바사아자차'],
  ['가나다라마바사아자차카', '가나다라마바사아자차...'],
  ['가나다라마바사아자💄카', '가나다라마바사아자💄...'],
])('the name %s shows as %s', (name, shown) => expect(shortName(name)).toBe(shown));

test('an introduction folds after its second line', () => {
  expect(['하나\n둘', '하나\n둘\n셋'].map(collapseIntro)).toEqual(['하나\n둘', '하나\n둘...']);
});

test('no colour gives the plain card, an unknown one an unpainted card', () => {
  expect([themeOf().backgroundColor, themeOf('4121').theme, themeOf('1')]).toEqual(['#313E4F', 'dark', {}]);
});

// Instagram comes out first although it was given last. Taking the part after the last slash shows
// that the id's own slash was encoded: otherwise only its tail would be left.
test('blank accounts are left out, and a name stays one segment of its address', () => {
  const accounts = toSnsList({ tiktok: ' a.b ', naver: '  ', instagram: '../x?y' });
  expect(accounts.map((account) => snsPageOf(account).split('/').at(-1))).toEqual(['..%2Fx%3Fy', '@a.b']);
});

// 'X' is hidden just like 'N': a visitor sees nothing but 'Y'.
test('only their writer sees hidden reviews', () => {
  const rows = [{ useYn: 'N' }, { useYn: 'Y' }, { useYn: 'X' }];
  expect([convertReview(rows, false), convertReview(rows, true)]).toEqual([[{ useYn: 'Y' }], rows]);
});
