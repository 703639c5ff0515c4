/*
 * Runs the exported checks for nicknames, prohibited words, e-mail addresses and media addresses
 * on tables of accepted and refused input. A further test bounds the time of the e-mail check on
 * very long text.
 */
import { getProhibitionWord, isValidEmail, isValidImageUri, isValidNickName, isValidVideoUri } from '.';

// The lone consonant in the fourth row lies outside the syllable range, and the last row shows
// that a line break at the end is not overlooked.
test.each([
  ['화장하는_곰7', true],
  ['곰', false],
  ['봄 바람', false],
  ['봄ㅂ람', false],
  ['glow✨', false],
  ['ab\n', false],
])('the nickname %j is valid: %s', (nickname, valid) => expect(isValidNickName(nickname)).toBe(valid));

test('an official name is found inside a longer one', () => {
  expect(getProhibitionWord('진짜운영자님')).toBe('운영자');
  expect(getProhibitionWord('봄바람')).toBeUndefined();
});

test.each([
  ['glow.bear-7@mail.example.co.kr', true],
  ['a@example.com', true],
  ['a@b', false],
  ['a@.com', false],
  ['a@mail.example', false],
  ['a..b@example.com', false],
  ['.a@example.com', false],
  ['a@example.com ', false],
  ['a@b@example.com', false],
])('the address %j is valid: %s', (address, valid) => expect(isValidEmail(address)).toBe(valid));

// A pattern that tried many ways to split the repeated groups would run far past the limit before
// it gave up at the "!".
test('a long address that fails in its last character is refused at once', () => {
  const started = performance.now();
  for (const run of ['a', 'a.', 'a-a.', 'a@']) {
    expect(isValidEmail(`${run.repeat(50_000)}!`)).toBe(false);
    expect(isValidEmail(`a@${run.repeat(50_000)}!`)).toBe(false);
  }
  expect(performance.now() - started).toBeLessThan(3000);
});

test('media addresses are safe and end as such files do', () => {
  const urls = ['https://a.example/1.mp4', 'http://a.example/1.mp4', 'https://a.example/1.MP4', 4];
  expect(urls.map(isValidVideoUri)).toEqual([true, false, false, false]);
  expect(['https://a.example/1.jpeg', 'https://a.example/1.gif', null].map(isValidImageUri)).toEqual([
    true,
    false,
    false,
  ]);
});
