/*
 * Checks which consents are needed, the flags sent for them and the wording of the notice.
 */
import { hasAll, hasRequired, noConsents, pushNotice, toFlags } from './consents';

// The reverse case counts too: reqPush alone doesn't satisfy the requirement.
test('the marketing pushes are a free choice', () => {
  const required = { ...noConsents, toUse: true, toCollect: true, reqAge: true };
  expect([hasRequired(required), hasAll(required), toFlags(required)]).toEqual([
    true,
    false,
    [true, false, true],
  ]);
  expect(hasRequired({ ...noConsents, reqPush: true })).toBe(false);
});

// Months count from zero in Date, so 2 is March.
test('the notice tells the day without leading zeros, and the choice', () => {
  expect(
    pushNotice(false, new Date(2026, 2, 5))
      .split('\n')
      .slice(0, 3),
  ).toEqual(['', '일시: 2026년 3월 5일', '내용: 수신 거부 완료']);
});
