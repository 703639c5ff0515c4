/*
 * Walks through comment boards, reply threads and a post in the browser, and holds what the screen
 * shows against the records in `world` and the requests that the backend noted. A screen is opened
 * with `open` or `phone.go`, and a text is sent with `write` or with the field and its send
 * button. Rules and holds must be in place before the press that they are to meet: a rule decides
 * the answer, a hold keeps it back until the returned function is called. Tests that count rows
 * use board 99999, which starts out empty.
 */
import type { Page } from '@playwright/test';
import { world } from '../../backend/world';
import { nicknameOf } from '../../backend/world/derive';
import { button } from './controls';
import { expect, test, type Phone } from './fixture';

const board = { category: 161, bbsId: '10001_501' };
/** The newest first, as the board shows them. */
const roots = () =>
  world.comments
    .where('board', '161/10001_501')
    .filter(({ rootId }) => !rootId)
    .toReversed();

const rows = (page: Page) => page.getByRole('article');
const field = (page: Page) => page.getByRole('textbox');

async function write(page: Page, text: string) {
  await field(page).fill(text);
  await button(page, '댓글 보내기').click();
}

/**
 * Params without a category lead to category 162: `{ bbsId: 99_999 }` is the board that `world`
 * keeps as '162/99999'.
 */
async function open(phone: Phone, params: object = { bbsId: 99_999 }) {
  await phone.openAs('long-time member');
  await phone.go('Comments', params);
  await phone.shows('Comments');
}

test('a comment with an emoticon and a mention is answered, liked and deleted', async ({
  phone,
  page,
  backend,
}) => {
  await open(phone);
  await button(page, '이모티콘').click();
  await button(page, '이모티콘 1-3').click();
  await expect(button(page, '사진 첨부')).toBeDisabled();
  await write(page, '@초코라떼한잔 이거 봐요');
  await expect(rows(page).getByRole('img', { name: '이모티콘 1-3' })).toBeVisible();
  expect(world.notifications.where('userId', 1002).at(-1)).toMatchObject({
    note: expect.stringContaining('@초코라떼한잔 이거 봐요'),
  });

  await button(page, '답글 달기').click();
  // The member answers their own comment here, so the mention that the field starts with is their
  // own nickname.
  await expect(field(page)).toHaveValue('@복숭아결 ');
  await write(page, '덧붙여요');
  await expect(rows(page)).toHaveCount(2);
  await rows(page).first().getByRole('checkbox').click();
  // The checkbox can turn before the server has answered, so the like is read from `world`. Index
  // 0 is the first comment stored on this board, which is the root and not its answer.
  await expect.poll(() => world.comments.where('board', '162/99999')[0]?.likedBy).toEqual([1001]);

  await phone.back();
  await expect(button(page, '답글 더 보기 1')).toBeVisible();
  await expect(rows(page).getByRole('checkbox')).toBeChecked();

  // What the server has deleted goes, also when the board can't be read anew.
  await backend.rule({ field: 'comment', status: 500 });
  await button(page, '댓글 메뉴').click();
  await button(page, '삭제하기').click();
  await phone.alert.getByRole('button', { name: '확인' }).click();
  // Deleting keeps the row and puts this notice in place of its text, so the row is still there to
  // be checked.
  await expect(rows(page)).toContainText('작성자가 삭제한 댓글이에요');
  await phone.back();
  await expect(page.getByText('댓글을 삭제했어요')).toBeVisible();
});

test('cosmetics from the picker become cards under the comment', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await phone.go('ReplyPage', { ...board, idx: roots()[0]!.id, canSearch: true });
  await button(page, '화장품 태그').click();
  await phone.shows('SearchPopup');
  await page.getByRole('searchbox').fill('토너');
  await page.keyboard.press('Enter');
  await page.getByRole('checkbox', { name: /토너/ }).first().click();
  await page.getByRole('button', { name: /선택 완료/ }).click();
  await expect(field(page)).toBeFocused();
  // The test has typed nothing into the field: the chosen cosmetics are enough for a comment to be
  // sent.
  await button(page, '댓글 보내기').click();
  await rows(page).getByRole('link', { name: /토너/ }).click();
  await phone.shows('CosmeticsDetail');
});

test('a board opened in its middle reads on in both directions', async ({ phone, page, backend }) => {
  // Index 35 has 35 newer root comments before it. The page around the pivot is 0, newer ones
  // count down from there and older ones count up.
  await open(phone, { ...board, pivotCommentIndex: roots()[35]!.id });
  const more = button(page, '이전 댓글 더 보기');
  // Collects the page number of each GraphQL request that asked for `comment`; other journal
  // entries add nothing.
  const pages = async () =>
    (await backend.journal()).flatMap(({ graphql }) =>
      graphql?.fields.includes('comment') ? [graphql.variables.page] : [],
    );

  await more.click();
  await expect(page.getByText('작성자가 삭제한 댓글이에요')).toBeVisible();
  // The second press fetches page -2, which reaches the newest comment, and so the button goes
  // away.
  await more.click();
  await expect(more).toBeHidden();
  // The wheel turns whatever lies under the mouse, so the pointer has to be over the list first.
  await rows(page).first().hover();
  // One turn of the wheel may end before the next page is asked for, so turning and checking are
  // repeated together. The sets leave out order and repeated requests: what counts is that pages
  // -2 to 1 were all asked for.
  await expect(async () => {
    await page.mouse.wheel(0, 4000);
    expect(new Set(await pages())).toEqual(new Set([-2, -1, 0, 1]));
  }).toPass();

  const { text, userId } = roots().at(-1)!;
  // Texts can occur more than once on a board, so the nickname narrows the match down to one row,
  // which the strict click below needs.
  const oldest = rows(page)
    .filter({ hasText: text })
    .filter({ hasText: nicknameOf(userId) });
  await oldest.getByRole('button', { name: '답글 달기' }).click();
  await phone.shows('ReplyPage');
  await write(page, '저도 오래 썼어요');
  const own = rows(page).filter({ hasText: '저도 오래 썼어요' });
  await own.getByRole('button', { name: '댓글 메뉴' }).click();
  await button(page, '삭제하기').click();
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await expect(rows(page).last()).toContainText('작성자가 삭제한 댓글이에요');
  await phone.back();
  await phone.shows('Comments');
  await page.getByText('댓글을 삭제했어요').waitFor();
  // The way back must lead to the place where the reader left, here the far end of the board and
  // not its top.
  await expect(oldest).toBeInViewport();
});

test('a notification leads back to the board and the thread that are being answered, with all that was typed', async ({
  phone,
  page,
  backend,
}) => {
  const comments = world.comments.where('board', '162/511');
  // The root is itself among `comments`, so a count of 1 means that no other comment has its text.
  // Without this, `thread` could match several rows and the click on it would fail.
  const isOneOfAKind = (root: number) =>
    comments.filter(({ text }) => text === world.comments.get(root)!.text).length === 1;
  const { id, rootId } = comments.find(({ rootId }) => rootId && isOneOfAKind(rootId))!;
  const thread = rows(page).filter({ hasText: world.comments.get(rootId)!.text });
  await open(phone, { bbsId: 511 });
  // The thread must not lead the board yet, or the check after the notification, that it comes
  // first, would prove nothing.
  await expect(rows(page).first()).not.toContainText(world.comments.get(rootId)!.text);
  await field(page).fill('저도 응모했어요');
  await button(page, '닫기').click();
  await thread.getByRole('button', { name: '답글 달기' }).click();
  await expect(field(page)).toHaveValue(/^@/);
  // `fill` would replace the mention that the field starts with; typing key by key adds to it.
  await field(page).pressSequentially('같이 당첨돼요');

  const push = { link: 'eventdetail', idx: '511', upIdx: String(rootId), bIdx: String(id), push: 'Y' };
  await page.evaluate((payload) => window.device.push(payload, { tap: true }), push);
  // Waits until the app has acted on the notification. Both screens are open already, so without
  // this the next check could pass on the old one.
  await expect
    .poll(() => backend.variablesOf('comment'))
    .toContainEqual(expect.objectContaining({ page: 0, size: 30 }));
  await expect(field(page)).toHaveValue(/^@.+ 같이 당첨돼요$/);
  await phone.back();
  await expect(field(page)).toHaveValue('저도 응모했어요');
  await expect(rows(page).first()).toContainText(world.comments.get(rootId)!.text);
  // One step back from the thread gave the board, and one more gives the home: the notification
  // has not piled up a second board or thread.
  await phone.back();
  await phone.shows('Matching');
});

test('a comment that was begun on a post is still there after a notification about one of its threads', async ({
  phone,
  page,
  backend,
}) => {
  const {
    board: post,
    id,
    rootId,
  } = world.comments.all().find(({ board, rootId }) => rootId && board.startsWith('163/'))!;
  // Cuts off the category and the slash: '163/12' becomes '12'. The post's own screen takes the id
  // as a number, the thread and the notification take it as a string.
  const feedId = post.slice(4);
  await phone.openAs('long-time member');
  await phone.go('NewFeedDetail', { feedId: Number(feedId) });
  await phone.shows('NewFeedDetail');
  await field(page).fill('반쯤 쓴 댓글');
  await phone.go('ReplyPage', { category: 163, bbsId: feedId, idx: rootId });
  await phone.shows('ReplyPage');

  const push = { link: 'image_feeds', feedId, upIdx: String(rootId), bIdx: String(id), push: 'Y' };
  await page.evaluate((payload) => window.device.push(payload, { tap: true }), push);
  // The request for page 0 of this post shows that the notification has been followed; only then
  // does going back say anything about the draft.
  await expect
    .poll(() => backend.variablesOf('comment'))
    .toContainEqual(expect.objectContaining({ bbsId: feedId, page: 0, size: 30 }));
  await phone.back();
  await phone.shows('NewFeedDetail');
  await expect(field(page)).toHaveValue('반쯤 쓴 댓글');
});

test('what the server refuses is not shown as done, and nothing typed is lost', async ({
  phone,
  page,
  backend,
}) => {
  await open(phone, board);
  await backend.rule({ field: 'addLikeComment', status: 500, times: 1 });
  // Holding the answer leaves time to see the like switched on before the refusal switches it off
  // again.
  const release = await phone.hold('addLikeComment');
  const like = rows(page).first().getByRole('checkbox');
  // The second click must be ignored: if it counted, it would take the like back and the box would
  // be unchecked while the answer is still held.
  await like.dblclick();
  await expect(like).toBeChecked();
  await release();
  await expect(like).not.toBeChecked();
  await expect(page.getByText(await phone.text('alertError'))).toBeVisible();

  await page.evaluate(() => window.device.permission('READ_MEDIA_IMAGES', 'granted'));
  await button(page, '사진 첨부').click();
  const picker = page.getByRole('dialog', { name: '이미지 선택' });
  await picker.getByRole('button', { name: '사진 1', exact: true }).click();
  await expect(field(page)).toBeFocused();

  // One press of the send button uses up both failures, as the app tries the upload a second time
  // before it gives up. The next press therefore gets its picture stored.
  await backend.rule({ path: '/storage/**', status: 500, times: 2 });
  await write(page, '오늘의 화장대');
  await expect(page.getByText(await phone.text('error/uploadCommentImageFailed'))).toBeVisible();

  // An answer of 0 counts as a refusal, though it comes as ordinary data and not as an error.
  await backend.rule({ field: 'addComment', json: { data: { addComment: 0 } }, times: 1 });
  await button(page, '댓글 보내기').click();
  await expect(page.getByText(await phone.text('comments/writeFailed'))).toBeVisible();
  await expect(field(page)).toHaveValue('오늘의 화장대');
  await expect(rows(page).filter({ hasText: '오늘의 화장대' })).toHaveCount(0);

  await field(page).click();
  await button(page, '댓글 보내기').click();
  await expect(
    rows(page).filter({ hasText: '오늘의 화장대' }).getByRole('button', { name: '사진 크게 보기' }),
  ).toBeVisible();
  // Two tries that failed and one that stored it: the comment that was sent again did not upload again.
  expect(await backend.requests(/^\/storage\//)).toHaveLength(3);
});

test('a text outlives another choice of whom it answers, and a refusal after its screen was left', async ({
  phone,
  page,
  backend,
}) => {
  const openThread = () => phone.go('ReplyPage', { ...board, idx: roots()[0]!.id });
  await phone.openAs('long-time member');
  await openThread();
  await field(page).fill('써 보고 알려 드릴게요');
  await button(page, '닫기').click();
  await button(page, '답글 달기').first().click();
  // Choosing whom to answer puts the mention in front and leaves the earlier text behind it.
  await expect(field(page)).toHaveValue(/^@\S+ 써 보고 알려 드릴게요$/);
  const text = await field(page).inputValue();

  // The order matters: the answer is held, the refusal is prepared, the comment is sent and the
  // screen is left. Only then is the answer let go, so that it finds no thread to report to.
  const release = await phone.hold('addComment');
  await backend.rule({ field: 'addComment', json: { data: { addComment: 0 } }, times: 1 });
  await button(page, '댓글 보내기').click();
  await phone.back();
  await release();
  await expect(page.getByText(await phone.text('comments/writeFailed'))).toBeVisible();

  await openThread();
  // `text` was read with its mention, so both the words and whom they answer have to come back.
  await expect(field(page)).toHaveValue(text);
  await field(page).click();
  await button(page, '댓글 보내기').click();
  await expect(rows(page).filter({ hasText: '써 보고 알려 드릴게요' })).toBeInViewport();
});

test('a slow comment is seen on its way, and arrives where its board and its thread are open by then', async ({
  phone,
  page,
  backend,
}) => {
  await open(phone);
  const slowly = () => phone.hold('addComment');
  let release = await slowly();
  await write(page, '천천히 가요');
  await phone.back();
  await phone.go('Comments', { bbsId: 99_999 });
  await expect(field(page)).toHaveValue('천천히 가요');
  // While the comment is on its way the reopened board shows its text but no send button, so it
  // can't be sent a second time.
  await expect(button(page, '댓글 보내기')).toBeHidden();
  await release();
  await expect(rows(page)).toContainText('천천히 가요');
  await expect(field(page)).toHaveValue('');

  await button(page, '답글 달기').click();
  await expect(field(page)).toHaveValue(/^@/);
  release = await slowly();
  await write(page, '저도요');
  await phone.back();
  // The first step back leaves the thread, the second the board. The board is then opened anew
  // while the answer is still held, and so knows of no reply yet.
  await phone.back();
  await phone.go('Comments', { bbsId: 99_999 });
  await expect(rows(page)).toHaveCount(1);
  await release();
  // This button is there only once the reply has reached the open board, which was loaded without
  // it.
  await button(page, '답글 더 보기 1').click();
  await expect(rows(page)).toHaveText([/천천히 가요/, /저도요/]);
  expect(await backend.asked('addComment')).toHaveLength(2);
});

test('a comment stays in its field until it has arrived, also where its board is open twice', async ({
  phone,
  page,
  backend,
}) => {
  await open(phone);
  await field(page).fill('저도');
  // Puts another screen between two screens of the same board. The draft belongs to the board and
  // not to the screen, so it shows in the second and is still in the first after two steps back.
  await phone.go('Notification');
  await phone.go('Comments', { bbsId: 99_999 });
  await expect(field(page)).toHaveValue('저도');
  await phone.back();
  await phone.back();
  await phone.shows('Comments');
  await expect(field(page)).toHaveValue('저도');

  const release = await phone.hold('addComment');
  await backend.rule({ field: 'addComment', json: { data: { addComment: 0 } }, times: 1 });
  await write(page, '저도 써 볼게요');
  await expect(page.getByRole('progressbar', { name: '댓글을 보내고 있어요' })).toBeVisible();
  await release();
  await expect(page.getByText(await phone.text('comments/writeFailed'))).toBeVisible();
  // The field is emptied when the comment has arrived, not when it is sent; a refusal therefore
  // leaves the text where it was.
  await expect(field(page)).toHaveValue('저도 써 볼게요');
  await field(page).click();
  await button(page, '댓글 보내기').click();
  await expect(rows(page)).toContainText('저도 써 볼게요');
  await expect(field(page)).toHaveValue('');
});
