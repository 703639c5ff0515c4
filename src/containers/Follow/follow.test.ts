/*
 * Pins down the rules for phone numbers, invitable contacts, invite codes, list outlines and gift
 * delivery with small tables of input and result. The API module is replaced by an empty object,
 * so what is tested here has to work without the server.
 */
import type { FollowListRow } from '@/entities/person/follow';
import { generateInviteCode } from '@/entities/person/inviteCode';
import { addTexts } from '@/store/texts';
import { convertPhoneNum, getUnUsingFriends, isReachable, searchContacts } from './contacts/contacts';
import { deliveryLine } from './invite/gifts';
import { idOf, ownEntries } from './lists/entries';
import { texts } from './texts';

jest.mock('@/api/graphql', () => ({}));

// Hyphens are set by position: '0212345678' becomes '021-234-5678'. The third row has no plus sign
// and keeps its 82.
test.each([
  ['+82 10-1234-5678', '010-1234-5678'],
  ['0212345678', '021-234-5678'],
  ['821012345678', '821-0123-45678'],
  [undefined, ''],
])('the number %s is compared as "%s"', (typed, form) => expect(convertPhoneNum(typed)).toBe(form));

// Each refused row breaks one condition: the start '01', the least length of 12, the own number,
// or a name that isn't blank. '010-123-4567' has exactly 12 characters and passes.
test.each([
  ['하람', '010-123-4567', true],
  ['하람', '021-234-5678', false],
  ['하람', '010-1234', false],
  ['하람', '010-0000-1001', false],
  ['  ', '010-123-4567', false],
])('"%s" at %s can be invited: %s', (nick, tel, isShown) => {
  expect(isReachable({ nick, tel }, '01000001001')).toBe(isShown);
});

test('members are known by their first number, and are neither listed nor found', () => {
  const contact = (givenName: string, ...numbers: string[]) => ({
    familyName: '',
    givenName,
    phoneNumbers: numbers.map((number) => ({ number })),
  });
  // The third contact has the member's number in second place and is still listed, because only
  // the first one counts.
  const book = [
    contact('다솜', '01011112222'),
    contact('다인', '01033334444'),
    contact('가온', '01055556666', '01033334444'),
  ];
  const members = [{ nick: '회원', tel: '010-3333-4444' }];
  expect(getUnUsingFriends(members, book).map(({ nick }) => nick)).toEqual(['가온', '다솜']);
  expect(
    ['다', '5555', '다인'].map((text) => searchContacts(book, members, text).map(({ nick }) => nick)),
  ).toEqual([['다솜'], ['가온'], []]);
});

test('an invite code is the last seven digits of an id', () => {
  expect(['12345', '123456789'].map(generateInviteCode)).toEqual(['0012345', '3456789']);
});

const row = (userId: number): FollowListRow => ({
  user: { userId, nick: '', major: null, isFriend: false },
  partner: null,
});

test('suggestions fill an empty list, and shrink to two beside followings', () => {
  const outline = (followings: number[]) =>
    ownEntries(followings.map(row), [7, 8, 9].map(row)).map((entry) =>
      'row' in entry ? idOf(entry.row) : entry.kind,
    );
  // All three suggestions stay when there are no followings; with one following, 9 is cut.
  expect(outline([])).toEqual(['listEmptyText', 7, 8, 9]);
  expect(outline([1])).toEqual(['recommendHeader', 7, 8, 'divider', 1]);
});

// The start is 10 March at noon, so noon on the 11th still shows the date five days before the
// start, and one second later the gift counts as delivered.
test('a gift counts as delivered one day after its delivery starts', () => {
  addTexts(texts);
  // Neither time names a zone, so both are read as local time and the result doesn't depend on the
  // machine's zone.
  const at = (time: string) => deliveryLine('2024-03-10 12:00:00', new Date(`2024-03-11T${time}`).getTime());
  expect(at('12:00:00')).toContain('24.03.05 10');
  expect(at('12:00:01')).toBe(texts['myCoupon/deliverComplete']);
});
