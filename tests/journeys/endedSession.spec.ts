/*
 * Ends a member's session while a question is being written and looks at what becomes of the text.
 * If the token check succeeds, the post goes through without the member noticing; if it is
 * refused, an alert asks for a new sign-in and the text stays in the form. Both tests write first
 * and break the session afterwards, so that the sending is what meets the failure.
 */
import { expect, test, type Phone } from './fixture';

const TEXT = '겨울 크림 추천해 주세요';
const CHECK = '/api/v3/auth/verifytoken';

async function writeQuestion(phone: Phone) {
  await phone.openAs('long-time member');
  await phone.go('FeedGeneralForm');
  await phone.page.getByRole('textbox', { name: /궁금한 점/ }).fill(TEXT);
  await phone.page.getByRole('button', { name: '다음' }).click();
}

async function send({ page, alert }: Phone) {
  await page.getByRole('button', { name: '등록' }).click();
  await alert.getByRole('button', { name: '올리기' }).click();
}

test('whose session was ended while they wrote goes on writing, and shopping', async ({ phone, backend }) => {
  await writeQuestion(phone);
  // Opening the app may have checked the token already, so the checks are counted from here.
  const checks = (await backend.requests(CHECK)).length;
  await backend.endTokens();
  await send(phone);
  await phone.shows('FeedDetail');
  // One check is enough to recover, however many requests were refused.
  expect(await backend.requests(CHECK)).toHaveLength(checks + 1);
  const posts: { note: string }[] = await backend.world('posts');
  // The refused attempt and its repetition must leave a single post.
  expect(posts.filter(({ note }) => note === TEXT)).toHaveLength(1);

  // The same once more with a screen that merely reads.
  await backend.endTokens();
  await phone.go('Cart');
  await expect(phone.page.getByRole('checkbox').first()).toBeVisible();
});

test('who has to sign in anew is told so, and keeps the text until they do', async ({ phone, backend }) => {
  await writeQuestion(phone);
  // Only the post is refused: what the app reads meanwhile would ask first.
  await backend.rule({ field: 'preFeeds', status: 401 });
  await backend.rule({ path: CHECK, json: { succ: false, reason: 'refused' } });
  await send(phone);
  await expect(phone.alert).toContainText('다시 로그인해 주세요');
  await phone.alert.getByRole('button', { name: '나중에' }).click();
  await expect(phone.alert).toContainText('게시물을 올리지 못했어요');
  // Closing both alerts must lead back to the form with the text untouched, and from there the
  // same sending can be tried again.
  await phone.alert.getByRole('button').click();
  await expect(phone.page.getByText(TEXT)).toBeVisible();

  await send(phone);
  await phone.alert.getByRole('button', { name: '로그인하기' }).click();
  await expect(phone.signInScreen).toBeVisible();
});
