/*
 * Checks the decisions of the sign-in model without rendering a screen: the next step for an
 * account, the text for a refusal, the splitting of addresses, nicknames and age groups. The
 * expected texts are text keys, so these tests rely on `t` giving back its key.
 */
import { getUserAgeGroup } from '@/entities/person/ageGroup';
import { composeAddress, takeApart } from './address';
import { isPwdError, resetFailure, signInFailure, signUpError } from './errors';
import { nextStep } from './nextStep';
import { getNicknameErrorMessage } from './nickname';

// `nickname.ts` imports this module, but the one function tested from it makes no request, so an
// empty module is enough.
jest.mock('@/api/graphql', () => ({}));

// The second row has a user id as well as an error, which pins the order in `nextStep`: errors are
// looked at before the account.
test.each([
  ['nobody', { userId: '' as const }, undefined],
  ['a failed check, also beside somebody', { userId: 7, error: 'verify-id-token-failed' }, 'failed'],
  ['a check that ended otherwise', { userId: '' as const, error: 'unknown' }, 'unchecked'],
  ['a new account', { userId: 7, nickname: '', useYn: 'Y' }, 'nickname'],
  ['a member', { userId: 7, nickname: '봄밤', useYn: 'Y' }, 'enter'],
  ['a blocked account', { userId: 7, nickname: '봄밤', useYn: 'B' }, 'blocked'],
  ['a sleeping account', { userId: 7, nickname: '봄밤', useYn: 'N' }, 'asleep'],
])('%s', (_, auth, step) => {
  expect(nextStep(auth)).toBe(step);
});

const failure = (code: string) => Object.assign(new Error('refused'), { code: `auth/${code}` });

test('what the sign-in service refuses is told where it belongs', () => {
  const wrongPassword = signInFailure(failure('wrong-password'));
  expect(isPwdError(wrongPassword)).toBe(true);
  expect(isPwdError(signInFailure(failure('user-not-found')))).toBe(false);

  expect(signUpError(failure('weak-password')).about).toBe('password');
  expect(signUpError(failure('email-already-in-use')).about).toBe('email');
});

// `signUpError` returns an object, so it is wrapped to give a bare message like the other two.
test.each([signInFailure, resetFailure, (error: unknown) => signUpError(error).message])(
  'a refusal that nobody knows is told, too',
  (tell) => {
    expect(tell(failure('internal-error'))).toBe('unknownFail');
    expect(tell(failure('network-request-failed'))).toBe('errorOffline');
  },
);

// "Mail.Example" is lowercased first, then counts as written by hand because it isn't offered.
// "member@" brings no domain, so the earlier one stays.
test.each([
  ['member@example.com', 'example.com', false],
  ['member@Mail.Example', 'mail.example', true],
  ['member@', 'before.example', false],
])('"%s" in the first field is understood', (written, domain, isDirect) => {
  const before = { id: written, domain: 'before.example', isDirect: false };
  expect(takeApart(before, ['example.com', 'direct'])).toEqual({ id: 'member', domain, isDirect });
});

// Without "direct" on offer the address isn't split, and `composeAddress` returns a first half
// with an "@" unchanged.
test('an address that nobody may sign up with stays as it was written', () => {
  const written = { id: 'member@other.example', domain: '', isDirect: false };
  expect(composeAddress(takeApart(written, ['example.com']))).toBe('member@other.example');
});

test.each(['Admin7', '봄', '봄 밤', '봄-밤', '봄ㅂ', '봄🌸'])('"%s" is no nickname', (text) => {
  expect(getNicknameErrorMessage(text)).not.toBe('');
});

// With the birth year counted as one, 2026 makes them 23, 20 and 19, so the line falls between
// 2007 and 2008.
test('people of one decade of Korean age belong together', () => {
  expect([2004, 2007, 2008].map((year) => getUserAgeGroup(year, 2026).slice(0, 2))).toEqual([
    '20',
    '20',
    '10',
  ]);
});
