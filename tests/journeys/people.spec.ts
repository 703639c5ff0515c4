/*
 * Drives the app through what people do to one another: following, blocking, sharing a profile,
 * inviting from contacts and naming an inviter. The phone fixture opens the app and its screens by
 * route name, the page is worked through roles and Korean labels, and the backend fixture makes
 * requests fail and tells which ones arrived. The imported world is only read, to choose reviews,
 * comments and posts that suit a test. Order counts: a rule or a hold has to stand before the tap
 * or navigation whose request it is meant to catch.
 */
import { world } from '../../backend/world';
import { button } from './controls';
import { expect, test } from './fixture';
import { loseAnswer } from './loseAnswer';

/**
 * Opens the follow screen on the signed-in member's own followings. The first test looks for the
 * same nickname among the followers of the profile it has just followed.
 */
const ownLists = { tab: 'following', userId: 1001, nickname: '복숭아결', isFromMyQiv: true };

test('a follow on a profile shows in its followers; a block counts only when it was taken', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await phone.go('YourQiv', { yourId: 1003 });
  await button(page, '팔로우').click();
  await expect(button(page, '팔로잉')).toBeVisible();
  // The list opens on top of the profile, so that going back below returns to a profile that was
  // already loaded.
  await phone.go('FollowTab', { tab: 'follower', userId: 1003 });
  await expect(page.getByRole('article')).toHaveText(/복숭아결/);
  // The page shows as it was known until it is read anew.
  const release = await phone.hold('userTags');
  // While userTags is held no fresh answer can arrive, so the button must already read 팔로잉 from
  // what the app knows. The follower count is checked only after the release.
  await phone.back();
  await expect(button(page, '팔로잉')).toBeVisible();
  await release();
  await expect(page.getByRole('link', { name: '팔로워 1' })).toBeVisible();

  await backend.rule({ field: 'blockUser', times: 1, status: 500 });
  // The outcomes stand in the order the rule produces them: the first round uses up the single
  // 500, the second gets through. Both rounds start from the menu again, because a failed block
  // must leave the choice open.
  for (const outcome of ['차단하지 못했어요', '차단했어요']) {
    await button(page, await phone.text('header/more')).click();
    await button(page, '사용자 차단하기').click();
    await phone.alert.getByRole('button', { name: '차단' }).click();
    await expect(phone.alert).toContainText(outcome);
    // No name is given, so Playwright's strict matching also demands that the alert has just one
    // button.
    await phone.alert.getByRole('button').click();
  }

  await phone.go('YourQiv', { yourId: 1003 });
  await button(page, await phone.text('header/more')).click();
  // This wait comes first because toBeHidden also passes while the menu has not opened yet; once
  // reporting is offered, the missing choices mean something.
  await expect(button(page, '사용자 신고하기')).toBeVisible();
  await expect(button(page, '사용자 차단하기')).toBeHidden();
  await expect(button(page, '팔로우')).toBeHidden();
  // One locator serves two lists: the blocked person must be missing among the friends from the
  // contacts and present in the list of blocked users.
  const row = page.getByRole('article').filter({ hasText: '오늘가입했어요' });
  await page.evaluate(() => window.device.permission('READ_CONTACTS', 'granted'));
  await phone.go('UsingFriendList');
  // An empty page would satisfy the next check, so at least one friend has to be on show before
  // the absence counts.
  await expect(page.getByRole('article').first()).toBeVisible();
  await expect(row).toBeHidden();

  await phone.go('BlockedUserlist');
  await row.getByRole('button').click();
  // Without a limit on times, listBlocking fails from here on. The row must therefore go by the
  // unblocking itself and not by a renewed list. The rule comes after the tap on the row, which
  // needed the list to load.
  await backend.rule({ field: 'listBlocking', status: 500 });
  await phone.alert.getByRole('button', { name: '차단 해제' }).click();
  await expect(row).toBeHidden();
});

test('whoever is blocked takes their comments, reviews and posts along', async ({ phone, page }) => {
  // Blocks through the menu of the profile. The last tap waits for the alert that follows the
  // confirmation, so callers go on only once the app has reported an outcome.
  const block = async (userId: number) => {
    await phone.go('YourQiv', { yourId: userId });
    await button(page, await phone.text('header/more')).click();
    await button(page, '사용자 차단하기').click();
    await phone.alert.getByRole('button', { name: '차단' }).click();
    await phone.alert.getByRole('button', { name: '확인' }).click();
  };
  // Cuts the four characters '163/' off the board, so '163/27' gives post 27. It fits only boards
  // with that prefix, which the search for the comment makes sure of.
  const postOf = (board: string) => world.posts.get(Number(board.slice(4)))!;
  // Someone else's review that is the only one of its product.
  const review = world.reviews.find(
    ({ userId, cosmeticId }) => userId !== 1001 && world.reviews.where('cosmeticId', cosmeticId).length === 1,
  )!;
  // The only comment on its post. Its author is not the member signed in, not the reviewer, whose
  // block comes earlier and would already have hidden it, and not the author of the post, which
  // has to outlast this block.
  const comment = world.comments.find(
    ({ board, userId }) =>
      board.startsWith('163/') &&
      ![1001, review.userId, postOf(board).userId].includes(userId) &&
      world.comments.where('board', board).length === 1,
  )!;
  // A cosmeticId joins the shop and the goods number with an underscore, while the route takes
  // them apart.
  const [shopId, goodsNo] = review.cosmeticId.split('_');

  await phone.openAs('long-time member');
  await phone.go('CosmeticsDetail', { shopId, goodsNo });
  await page.getByRole('tab', { name: '리뷰' }).click();
  await expect(page.getByText(review.text)).toBeVisible();
  await block(review.userId);
  // Nothing goes back here: the app itself must leave the blocked profile for the screen it was
  // opened from.
  await phone.shows('CosmeticsDetail');
  await expect(page.getByText(review.text)).toBeHidden();

  const post = postOf(comment.board);
  await phone.go('FeedDetail', { feedId: post.id });
  await expect(page.getByText(comment.text)).toBeVisible();
  await block(comment.userId);
  await phone.shows('FeedDetail');
  await expect(page.getByText(comment.text)).toBeHidden();

  // The screen under this profile is the post of the person now blocked. The app has to pass over
  // it and land on the product opened before.
  await block(post.userId);
  await phone.shows('CosmeticsDetail');
});

test('a profile is shared with its card, and not without a link', async ({ phone, page, backend }) => {
  await phone.openAs('long-time member');
  await phone.go('YourQiv', { yourId: 1006 });
  await expect(page.getByText('탈퇴한 회원이에요')).toBeVisible();

  await phone.go('YourQiv', { yourId: 1010 });
  // An empty object is a successful answer that holds no link. It is given once, so the second tap
  // on the share button gets the real one.
  await backend.rule({ path: '/partners/tracking-link/**', times: 1, json: {} });
  await button(page, '프로필 공유').click();
  await expect(phone.alert).toContainText('프로필을 공유하지 못했어요');
  await phone.alert.getByRole('button').click();
  await button(page, '프로필 공유').click();
  await expect(page.getByRole('dialog')).toBeVisible();
  // The last request belongs to the share that worked; its body must name a stored picture for the
  // card.
  expect(JSON.stringify((await backend.requests(/tracking-link/)).at(-1)?.body)).toMatch(/shares\/.+\.jpg/);
});

test('the tabs of a profile stay on top of its long list', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await phone.go('YourQiv', { yourId: 1010 });
  const reviews = page.getByRole('tab', { name: '리뷰' });
  await reviews.click();
  const toTop = button(page, await phone.text('scroll/top'));
  // Each round scrolls further and looks only briefly, so a list that is still loading gets
  // another turn of the wheel instead of one long wait.
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(toTop).toBeVisible({ timeout: 300 });
  }).toPass();
  await expect(reviews).toBeInViewport();
  await toTop.click();
  await expect(toTop).toBeHidden();
});

test('a suggestion moves into the followings, and the followers load anew once', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await phone.go('FollowTab', ownLists);
  const first = page
    .getByRole('article')
    .filter({ has: button(page, '팔로우') })
    .first();
  // The name is taken before the tap. Afterwards that person no longer has a 팔로우 button, and the
  // locator above would slide on to the next suggestion.
  const name = await first.getByRole('link').innerText();
  const row = page.getByRole('article').filter({ hasText: name.split('\n')[0] });
  await button(page, '팔로우').first().click();
  // The row must be a single match, so this also fails if the person stands among the suggestions
  // and the followings at once.
  await expect(row.getByRole('button')).toHaveText('팔로잉');
  await expect(button(page, '팔로우')).toHaveCount(2);

  // Unfollowing is sent through followUser as well, so this rule meets the tap on 팔로우 취소.
  await backend.rule({ field: 'followUser', times: 1, status: 500 });
  await row.getByRole('button').click();
  await button(page, '팔로우 취소').click();
  // A trial finds out what else lies over it.
  await page.getByText(await phone.text('alertError')).click({ trial: true });
  // The choice is still on the screen after the failure, so the second attempt taps it without
  // opening it again from the row.
  await expect(async () => {
    await button(page, '팔로우 취소').click({ timeout: 500 });
    await expect(button(page, '팔로우 취소')).toBeHidden({ timeout: 1000 });
  }).toPass();
  await expect(row).toBeHidden();

  await page.getByRole('tab', { name: '팔로워' }).click();
  await expect(page.getByRole('article').first()).toBeVisible();
  // The first load and one renewal make two, although a follow and an unfollow came between. It
  // polls because known followers can be on show before the second request arrives.
  await expect.poll(() => backend.asked('listFollower')).toHaveLength(2);
});

test('whoever is followed on another screen stands in the followings on return', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await phone.go('FollowTab', ownLists);
  await page.getByRole('link', { name: '추천 사용자' }).click();
  await phone.shows('RecommendRozoza');
  // Counted from zero, so this is the fifth person who can still be followed. Here too the name is
  // read before the tap changes whom the locator finds.
  const person = page
    .getByRole('article')
    .filter({ has: button(page, '팔로우') })
    .nth(4);
  const name = (await person.getByRole('link').innerText()).split('\n')[0];
  await person.getByRole('button').click();
  await expect(page.getByRole('article').filter({ hasText: name }).getByRole('button')).toHaveText('팔로잉');
  await phone.back();
  await expect(page.getByRole('article').filter({ hasText: name })).toBeVisible();
});

test('contacts are explained, allowed, searched, invited and unlinked', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await phone.go('ContactMain');
  await button(page, '연락처 접근 허용').click();
  // Names match by substring otherwise, and 허용 is also part of the refusal, 허용 안 함.
  await phone.alert.getByRole('button', { name: '허용', exact: true }).click();
  await expect(page.getByText('강누리')).toBeVisible();

  await page.getByRole('searchbox').fill('다인');
  await expect(page.getByText('초대할 수 있는 친구 중에는 없어요')).toBeVisible();
  await page.getByRole('searchbox').fill('시온');
  // One match is left, which makes the invite button below unambiguous.
  await expect(page.getByRole('article')).toHaveCount(1);
  await button(page, '초대').click();
  await expect(page.getByText(/010-0000-9006/)).toBeVisible();
  await button(page, '보내기').click();
  await expect(page.getByText('초대 문자를 보냈어요')).toBeVisible();

  await button(page, await phone.text('header/more')).click();
  await button(page, '연락처 연결 해제').click();
  await phone.alert.getByRole('button', { name: '연결 해제' }).click();
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await expect(button(page, '연결하기')).toBeVisible();
});

test('an inviter is named once: not oneself, and not a stranger', async ({ phone, page, backend }) => {
  await phone.openAs('fresh member');
  await phone.go('InviteCode');
  const field = page.getByRole('textbox', { name: '초대 코드' });
  async function enter(code: string) {
    await field.fill(code);
    await button(page, '등록').click();
    await phone.alert.getByRole('button', { name: '확인' }).click();
  }
  // This is the member's own code, which the alert says; the next one belongs to nobody and is
  // answered on the page, not in an alert.
  await enter('0001003');
  await expect(phone.alert).toContainText('내 초대 코드');
  await phone.alert.getByRole('button').click();
  await enter('9999999');
  await expect(page.getByText('초대 코드 7자리를 다시 확인해 주세요')).toBeVisible();
  // Its answers are lost, and so is the first look whether it was taken.
  await loseAnswer(phone, 'setInviter', 2);
  await backend.rule({ field: 'getInviter', status: 500, times: 1 });
  // The hyphen is dropped on the way: the field ends up with 0001001. This code is taken although
  // its answer is lost, so the 0001002 entered next must not replace it, and the thanks go with
  // the first.
  await enter('000-1001');
  await phone.alert.getByRole('button').click();
  await enter('0001002');
  await expect(page.getByText(await phone.text('codeInput/thanks'))).toBeVisible();
  await expect(field).toHaveValue('0001001');
  await expect(field).not.toBeEditable();

  await phone.reload();
  await expect(phone.tabBar).toBeVisible();
  // The reload has emptied the app's memory, so the inviter must come from the backend; the first
  // read fails and the retry brings it.
  await backend.rule({ field: 'getInviter', status: 500, times: 1 });
  await phone.go('InviteCode');
  await button(page, '다시 시도하기').click();
  await expect(field).toHaveValue('0001001');
});

test('the thanks for a code stay when the first look for an inviter fails after them', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('fresh member');
  // The rule lets every look for an inviter fail, and the hold keeps that failure back until the
  // code has been accepted.
  await backend.rule({ field: 'getInviter', status: 500 });
  const release = await phone.hold('getInviter');
  await phone.go('InviteCode');
  await page.getByRole('textbox', { name: '초대 코드' }).fill('0001001');
  await button(page, '등록').click();
  await phone.alert.getByRole('button', { name: '확인' }).click();
  const thanks = page.getByText(await phone.text('codeInput/thanks'));
  await expect(thanks).toBeVisible();

  // The wait starts before the release, or the answer could pass unnoticed.
  const failure = page.waitForResponse((answer) => answer.status() === 500);
  await release();
  await (await failure).finished();
  // Until the app has read it, the thanks would stand anyway.
  await page.waitForTimeout(500);
  await expect(thanks).toBeVisible();
});

test('a code accepted during the sign-up leads on to the invitation page', async ({ phone, page }) => {
  await phone.open();
  await expect(phone.signInScreen).toBeVisible();
  await page.evaluate(() => window.device.signIn('newcomer@example.com'));
  await page.getByRole('textbox', { name: '닉네임' }).waitFor();
  // Opened over the sign-up form, which is not sent; the nickname travels as a route parameter.
  await phone.go('InviteCode', { nickname: '봄밤' });
  await page.getByRole('textbox', { name: '초대 코드' }).last().fill('0001001');
  await button(page, '등록').click();
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await phone.shows('InviteFriend');
});
