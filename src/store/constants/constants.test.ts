/*
 * Checks who sees a banner, and what the saved server code lists turn into. The new-user check is
 * mocked, so each test row can be judged for both kinds of user.
 */
import { isNewUserIn24Hour } from '../session/newUser';
import { isBannerVisible } from './banners';
import { bannerNameLog, contentCode } from './codes';
import { getQuickMenuLink, isOpenShop, saveServerContentCodes } from './contentCodes';

jest.mock('@/store/session/newUser', () => ({ isNewUserIn24Hour: jest.fn() }));

// The "watch" row passes because an unknown platform filters nothing, and its empty version counts
// as 0.0.0. The "ios" row is hidden from both, so these expectations hold only where `isIOS()` is
// false.
test.each([
  // audience, platform, version, seen by a new user, by another
  ['new', 'all', '0.0.0', true, false],
  ['old', 'android', undefined, false, true],
  [undefined, 'watch', '', true, true],
  ['all', 'ios', '0.0.0', false, false],
  ['all', 'all', '99.0.0', false, false],
])('a banner for %s on %s from version %s', (showType, platform, version, byNew, byOld) => {
  const seen = [true, false].map((isNew) => {
    jest.mocked(isNewUserIn24Hour).mockReturnValue(isNew);
    return isBannerVisible(showType, platform, version);
  });
  expect(seen).toEqual([byNew, byOld]);
});

test('the shop closes only by its first row', () => {
  const open = { cdId: '1', cdNm: 'OPEN' };
  const closed = { cdId: '2', cdNm: 'CLOSE' };
  // The closed list goes first: the empty one after it then proves that a list without rows opens
  // the shop again.
  const states = [[closed], [], [open, closed]].map((rows) => {
    saveServerContentCodes(contentCode.shopContent, rows);
    return isOpenShop();
  });
  expect(states).toEqual([false, true, true]);
});

test('quick-menu links keep their order, and a broken one its place', () => {
  saveServerContentCodes(contentCode.QuickMenuLink, [
    { cdId: '1', cdNm: '', cdNote: 'rank', cdEtc1: '{"page":"Rank"}' },
    { cdId: '2', cdNm: '', cdNote: 'event', cdEtc1: '{' },
  ]);
  // The text "{" can't be parsed, so its data is undefined, but the link keeps its id and
  // position.
  expect(getQuickMenuLink()).toEqual([
    { id: 'rank', data: { page: 'Rank' } },
    { id: 'event', data: undefined },
  ]);
  expect(bannerNameLog[10030]).toBeUndefined();
});
