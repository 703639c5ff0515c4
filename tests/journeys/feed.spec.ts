/*
 * Walks through the feed as a reader meets it: voting, scrolling, liking, following, deleting and
 * arriving from a notification, with refusals and a lost answer in between. The tests act on the
 * page, then check what it shows or which requests the back end has journalled. Where something
 * must change behind the app's back, they write to `world` directly, which works because the
 * worker's back end runs in the same process. A one-time refusal is set before the step it is
 * meant for, since an earlier request for the same field would use it up.
 */
import { world } from '../../backend/world';
import { boardKey, type Comment } from '../../backend/world/comments';
import type { Post } from '../../backend/world/posts';
import { expect, test, type Backend } from './fixture';
import { loseAnswer } from './loseAnswer';

/**
 * Finds a post by its exact text, so no test depends on a fixed id. The result came over HTTP as
 * JSON and is a copy: changing it changes nothing in the world, which is why tests call
 * `world.posts.update` for that.
 */
const postWith = async (backend: Backend, note: string): Promise<Post> =>
  (await backend.world('posts')).find((post: Post) => post.note === note);

test('a vote shows in the list behind it, and can be taken back', async ({ phone, page, backend }) => {
  await phone.openAs('long-time member');
  await phone.go('FeedWorryCategory');
  const row = page.getByRole('link', { name: '아침 세안 어떻게 하세요?' });
  await row.click();

  await page.getByRole('radio', { name: '약산성 클렌저' }).click();
  await page.getByRole('button', { name: '투표하기', exact: true }).click();
  await expect(page.getByRole('button', { name: '다시 투표하기' })).toBeVisible();
  await phone.back();
  await expect(row).toContainText('명');
  // Still the one reading from before the vote: the list must have got its new count without being
  // asked for again.
  expect(await backend.variablesOf('listFeeds')).toHaveLength(1);

  await row.click();
  await page.getByRole('button', { name: '다시 투표하기' }).click();
  await expect(page.getByRole('radio', { name: '약산성 클렌저' })).not.toBeChecked();
});

test('the popular posts go on to their end, and a tag of a post filters the newest', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await phone.go('Feed');
  // The wheel acts on whatever lies under the mouse, so the pointer has to be over the feed first.
  await page.getByRole('heading', { name: '지금 인기 있는 피드' }).hover();
  // One turn of the wheel may end at rows that are still loading. Each try scrolls further and
  // gives the closing words 300 ms to come into view.
  await expect(async () => {
    await page.mouse.wheel(0, 4000);
    await expect(page.getByText('인기 피드를 모두 봤어요')).toBeInViewport({ timeout: 300 });
  }).toPass();
  // An array has to match in length too, so this allows exactly two readings, the second starting
  // at 60. A repeated or needless third one would fail.
  expect(await backend.variablesOf('listFeeds')).toMatchObject([{ offset: 0 }, { offset: 60 }]);

  const { id, hashtags } = await postWith(backend, '오늘 립 뭐냐고 세 번이나 들은 날');
  await phone.go('FeedMain');
  await phone.go('NewFeedDetail', { feedId: id });
  await page.getByRole('link', { name: `#${hashtags[0]}` }).click();
  await expect(page.getByRole('button', { name: `#${hashtags[0]}` })).toBeVisible();
  // The filtered reading may reach the journal after the button shows, so the newest entry is
  // polled for.
  await expect
    .poll(async () => (await backend.variablesOf('listFeeds')).at(-1))
    .toMatchObject({ sort: 'new', hashTag: hashtags[0] });
  await phone.back();
  await phone.shows('Feed');
});

test('a like and a follow are still there after a restart', async ({ phone, page, backend }) => {
  const { id } = await postWith(backend, '오늘 립 뭐냐고 세 번이나 들은 날');
  await phone.openAs('fresh member');
  await phone.go('NewFeedDetail', { feedId: id });
  const like = page.getByRole('checkbox', { name: /^좋아요/ }).first();
  // Kept as a number to compare after the restart: a post that reads 12 here must read 13 then,
  // neither 12 nor 14.
  const before = Number(await like.innerText());
  await like.click();
  await page.getByRole('button', { name: '팔로우', exact: true }).click();
  await expect(page.getByRole('button', { name: '팔로잉' })).toBeVisible();

  await phone.reload();
  await expect(phone.tabBar).toBeVisible();
  await phone.go('NewFeedDetail', { feedId: id });
  await expect(like).toBeChecked();
  await expect(like).toHaveText(String(before + 1));

  // Opened again it shows as it was last known, whatever becomes of the reading.
  await phone.back();
  await backend.rule({ field: 'detailFeeds', status: 500, times: 1 });
  await phone.go('NewFeedDetail', { feedId: id });
  await expect(like).toBeChecked();
  await page.getByRole('button', { name: '팔로잉' }).click();
  await phone.alert.getByRole('button', { name: '팔로우 취소' }).click();
  await expect(page.getByRole('button', { name: '팔로우', exact: true })).toBeVisible();
});

test('a post goes only when the server has deleted it', async ({ phone, page, backend }) => {
  await phone.openAs('long-time member');
  await phone.go('FeedMain');
  await page.getByRole('link', { name: '세 병째 비웠어요' }).first().click();
  async function deleteIt() {
    await page.getByRole('button', { name: '더 보기', exact: true }).first().click();
    await page.getByRole('button', { name: '삭제하기' }).click();
    await phone.alert.getByRole('button', { name: '삭제' }).click();
  }

  // Refuses one deletion only. The first try must leave the post open with a message, and the
  // second goes through under the same rule.
  await backend.rule({ field: 'commandFeeds', status: 500, times: 1 });
  await deleteIt();
  await expect(page.getByText('삭제하지 못했어요')).toBeVisible();
  await phone.shows('NewFeedDetail');

  await deleteIt();
  await phone.shows('FeedMain');
  await expect(page.getByRole('link', { name: '세 병째 비웠어요' })).toHaveCount(0);
});

test('a vote that was ended meanwhile says that it took no voice', async ({ phone, page, backend }) => {
  const { id } = await postWith(backend, '아침 세안 어떻게 하세요?');
  await phone.openAs('long-time member');
  await phone.go('FeedDetail', { feedId: id });
  await page.getByRole('radio', { name: '약산성 클렌저' }).click();
  // Closes the vote while the page still shows it as open, so the press below sends a voice that
  // comes too late.
  world.posts.update(id, { isOpen: false });
  await page.getByRole('button', { name: '투표하기', exact: true }).click();
  await expect(page.getByText('투표하지 못했어요')).toBeVisible();
  await expect(page.getByText(/명이 참여했어요/)).toBeVisible();
});

test('a vote whose answer is lost counts, and shows that it is on its way', async ({
  phone,
  page,
  backend,
}) => {
  const { id } = await postWith(backend, '아침 세안 어떻게 하세요?');
  await phone.openAs('long-time member');
  await phone.go('FeedDetail', { feedId: id });
  await page.getByRole('radio', { name: '약산성 클렌저' }).click();
  await loseAnswer(phone, 'voteFeeds');
  // Slows the answer by 1.5 seconds, long enough for the progress bar in the button to be seen.
  await backend.rule({ field: 'voteFeeds', delayMs: 1500 });
  const send = page.getByRole('button', { name: '투표하기', exact: true });
  await send.click();
  await expect(send.getByRole('progressbar')).toBeVisible();
  await expect(page.getByRole('button', { name: '다시 투표하기' })).toBeVisible();
  await expect(page.getByText('투표하지 못했어요')).toBeHidden();
});

test('a notification of a comment on a photo post leads to the comment', async ({ phone, page, backend }) => {
  const photos = (await backend.world('posts')).filter(
    ({ section, state, useYn }: Post) => section === 0 && state === 'published' && useYn === 'Y',
  );
  // Takes the last comment that has text, answers no other comment and stands on one of the photo
  // posts. Posts that are unpublished or not in use were left out above, as the notification has
  // to open a post that can be shown.
  const { id, text, board } = (await backend.world('comments')).findLast(
    ({ board, rootId, text }: Comment) =>
      !rootId && text && photos.some((post: Post) => board === boardKey(163, post.id)),
  );
  await phone.openAs('long-time member');
  // The comments come two seconds late, so the screen opens without its target and has to bring it
  // into view afterwards.
  await backend.rule({ field: 'commentList', delayMs: 2000 });
  // A board reads like '163/12', so the part after the slash is the post's id, here '12'.
  const link = { link: 'image_feeds', feedId: board.split('/')[1], upIdx: id, bIdx: id };
  await page.evaluate((payload) => window.device.push(payload, { tap: true }), link);
  await expect(page.getByText(text).first()).toBeInViewport({ ratio: 1 });
});

test('a question that was deleted meanwhile says so once, and leaves its list', async ({
  phone,
  page,
  backend,
}) => {
  // Installed before the app loads, so that the page runs on this clock from its start and the
  // time can be moved later.
  await page.clock.install();
  await phone.openAs('long-time member');
  await phone.go('FeedWorryCategory');
  const row = page.getByRole('link', { name: '아침 세안 어떻게 하세요?' });
  await expect(row).toBeVisible();
  // Deleted only after the row is on screen; otherwise the list would come without it and there
  // would be nothing to tap.
  world.posts.update((await postWith(backend, '아침 세안 어떻게 하세요?')).id, { state: 'deleted' });
  await row.click();
  await phone.alert.waitFor();
  await page.evaluate(() => window.device.appState('background'));
  // Two minutes pass while the app is in the background, and its return must bring a second
  // reading of the deleted question.
  await page.clock.setSystemTime(Date.now() + 120_000);
  // Starts listening before the app wakes, or a quick answer could be missed.
  const isReadAgain = page.waitForResponse(
    (response) => !!response.request().postData()?.includes('detailFeeds'),
  );
  await page.evaluate(() => window.device.appState('active'));
  await isReadAgain;
  // The locator is strict: if the second reading had put up another alert beside the first, two
  // buttons would match and the click would fail.
  await phone.alert.getByRole('button').click();
  await phone.shows('FeedWorryCategory');
  await expect(row).toHaveCount(0);
});

test('refused reviews are asked for again, and the posts below them stay', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await backend.rule({ field: 'reviewShared', status: 500, times: 1 });
  await phone.go('Feed');
  const refused = page.getByText('리뷰를 불러오지 못했어요');
  await expect(refused).toBeVisible();
  // Keeps the new request hanging, so the checks up to the release see the state in between: no
  // refusal any more, and the posts still in place.
  const release = await phone.hold('reviewShared');
  await page.getByRole('button', { name: '다시 시도하기' }).click();
  await expect(refused).toBeHidden();
  await expect(page.getByRole('heading', { name: '지금 인기 있는 피드' })).toBeVisible();
  await release();

  await page.getByRole('button', { name: '전체' }).click();
  await backend.rule({ field: 'reviewShared', status: 500, times: 1 });
  await page.getByRole('radio', { name: '립' }).click();
  await expect(refused).toBeVisible();
  await page.getByRole('button', { name: '다시 시도하기' }).click();
  await expect(refused).toBeHidden();
  // The chosen filter has to outlive both the refusal and the retry.
  await expect(page.getByRole('button', { name: '립' })).toBeVisible();
});

test('a long text of a post or of a comment is folded, and can be read', async ({ phone, page }) => {
  // Sixty short lines, from '0번째 줄' to '59번째 줄'. They are written into the world before the app
  // opens, so its first reading already has them.
  const long = Array.from({ length: 60 }, (_, line) => `${line}번째 줄`).join('\n');
  const [post] = world.posts.where('room', 0);
  world.posts.update(post!.id, { note: long });
  const comment = world.comments.where('board', `163/${post!.id}`).findLast(({ rootId }) => !rootId);
  world.comments.update(comment!.id, { text: long });

  await phone.openAs('long-time member');
  await phone.go('NewFeedDetail', { feedId: post!.id });
  // Filters by the text inside the button, not by its accessible name, so a button that is merely
  // labelled this way isn't counted.
  const more = page.getByRole('button').filter({ hasText: /^더 보기$/ });
  // One for the post and one for the comment. Unfolding the first must leave the other folded.
  await expect(more).toHaveCount(2);
  await more.first().click();
  await expect(more).toHaveCount(1);
});
