/*
 * Checks the text and validation functions behind the notices screens: reply address, missing form
 * fields, report text and notification wording. The texts are registered before the tests run,
 * because the expected Korean wording depends on them.
 */
import { addTexts } from '@/store/texts';
import { checkEmail, validateSubmitRequest } from './inquiry/rules';
import { findNickname, makeDescriptionText } from './notifications/messages';
import { reportText } from './report/report';
import { texts } from './texts';

// The null address below makes `checkEmail` log an event, which must not reach the real analytics.
jest.mock('@/api/logging/analytics', () => ({ logEvent: jest.fn() }));
addTexts(texts);

test.each([
  ['me@example.com', 'me@example.com'],
  ['me@test', 'me@test'],
  ['me@a.b', ''],
  ['kakao_1@example.com', ''],
  [null, ''],
])('signed in as %s, the reply goes to "%s"', (email, prefilled) => {
  expect(checkEmail(email)).toBe(prefilled);
});

test('a form names the first thing that it lacks', () => {
  expect(validateSubmitRequest(false, '', false)).toBe('warningQuestion');
  expect(validateSubmitRequest(true, 'me@', false)).toBe('errorEmail');
  expect(validateSubmitRequest(true, 'me@example.com', false)).toBe('alert/address/contact');
});

test('a report joins letter, label, prefix and the note as typed', () => {
  expect(reportText({ type: 'I' }, 'B', ' 심한 말 ', false)).toBe('B-욕설·비방-- 심한 말 ');
});

test.each([
  [{ categ: 'FL', cd1: 1 }, '[[라임]]님이 내 게시물을 좋아해요'],
  [{ categ: 'CL', cd1: 2, note: '예뻐요' }, '[[라임]]님 등 2명이 내 댓글을 좋아해요 : 예뻐요'],
  [{ categ: 'FV', cd1: 3, note: '뭐 살까' }, '3명이 내 투표에 참여했어요. “뭐 살까”'],
  [{ categ: 'R' }, ''],
])('%j reads "%s"', (row, text) => {
  // `rest` is spread first, so a field given in the row wins over these fillers.
  const rest = { id: 1, category: 'A', mark: 'N', updDatm: '', params: { fromNick: '라임' } };
  expect(makeDescriptionText({ ...rest, ...row })).toBe(text);
});

// A name in double brackets is recognised here even when it differs from the given one, but the
// other bracketed word and the colour tags are not.
test('only the name of the sender is emphasised, and nothing around it is lost', () => {
  expect(findNickname('어제 [[라임]]님이', '라임')).toEqual({
    before: '어제 ',
    nickname: '라임',
    after: '님이',
  });
  expect(findNickname('[[옛라임]]님이', '라임')).toEqual({ before: '', nickname: '옛라임', after: '님이' });
  expect(findNickname('이거 [[진짜]] 좋아요', '라임')).toBeUndefined();
  expect(findNickname('[[color=red]]새 소식[[/color]]', '')).toBeUndefined();
});
