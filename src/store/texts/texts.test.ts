import { addTexts, changeLocale, languageCode, limitNicknameLength, t } from '.';

test('the app speaks Korean, whatever it is asked for', async () => {
  // The second key holds a full stop and a colon, at which i18next would split it by default.
  addTexts({ 'rank/title': '{{month}}월 랭킹' }, { 'my.page: title': '마이' });
  await changeLocale('en');
  expect([languageCode(), limitNicknameLength()]).toEqual(['ko', 10]);
  expect(t('rank/title', { month: '<5>' })).toBe('<5>월 랭킹');
  expect(t('my.page: title')).toBe('마이');
  // Zero is filled in, since only undefined counts as no value.
  expect(t('commerce/priceWon', 0)).toBe('0원');
  expect(t('ok')).toBe('확인');
  expect(t('no/such/key')).toBe('no/such/key');
});
