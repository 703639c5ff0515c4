/*
 * Plays the video screen through in a browser against a scripted backend, and reads the backend's
 * world object directly for the seconds, titles and comment counts it expects. Before each test
 * the phone is opened as a member with a long history. Tests that need a running player go through
 * watchVideo first. Failures are staged with backend rules, so the order of setting a rule,
 * pressing and clearing the rules matters within a test.
 */
import type { Page } from '@playwright/test';
import { world } from '../../backend/world';
import { formatTime } from '../../src/video-player/controls/time';
import { expect, test, type Phone } from './fixture';

const item = { memId: 10_001, movId: 501 };
/**
 * The key joins memId and movId of the item above, 10001 and 501, so the two must change together.
 * The world is read at each call, not at import.
 */
const video = () => world.videos.get('10001_501')!;
const player = (page: Page) => page.getByRole('img', { name: /^sample-501/ });
/** The player runs on while the journey looks. */
const near = (sec: number) => new RegExp([0, 1, 2, 3].map((late) => formatTime(sec + late)).join('|'));

/**
 * Waits for playback and then for a comment count that holds a digit from 1 to 9. Until both are
 * there, later steps could act on a half-loaded screen.
 */
async function watchVideo({ go, page }: Phone) {
  await go('VideoDetail', { item });
  await expect(player(page)).toHaveAccessibleName(/playing/);
  await expect(page.getByRole('button', { name: '댓글 보기' })).toHaveText(/[1-9]/);
}

test.beforeEach(({ phone }) => phone.openAs('long-time member'));

test('cosmetics and chapters move the player, and one heart shows in line and popup', async ({
  phone,
  page,
  backend,
}) => {
  await watchVideo(phone);
  const lines = page.getByRole('group');
  // The last scene in the world must belong to the last line on the screen, whose button is
  // pressed next.
  const again = video().scenes.at(-1)!;
  await lines
    .last()
    .getByRole('button', { name: /장면 보기/ })
    .click();
  // For a scene at 12 seconds the pattern accepts the formatted times of 12, 13, 14 and 15, so a
  // slow look still matches.
  await expect(player(page)).toHaveAccessibleName(near(again.sec));
  // The first line is the same cosmetic at another second.
  await expect(page.locator('[aria-current=true]')).toHaveCount(1);

  await page.getByRole('tab', { name: '제형 보기' }).click();
  await expect(player(page)).toHaveAccessibleName(
    near(video().chapters.find(({ code }) => code === 'C1')!.sec),
  );
  // A jump to a chapter must leave no cosmetic marked as current, although one was marked just
  // before.
  await expect(page.locator('[aria-current=true]')).toHaveCount(0);

  // This line has the older form, and no option.
  const older = lines.nth(1);
  await older.getByRole('checkbox').click();
  await expect(page.getByText('찜 목록에 담았어요')).toBeVisible();
  // The toast alone doesn't show what was sent, so the body of the first recorded request is
  // checked as well.
  expect((await backend.requests('/api/v3/share/addLike'))[0]?.body).toMatchObject({ p4: 'C', p5: 0 });
  // From here on this path answers 500, and the popup must still show the product's description.
  await backend.rule({ path: '/api/v2.5/goods/videos', status: 500 });
  await older.getByRole('button').first().click();
  const popup = page.getByRole('dialog', { name: '제품 정보' });
  await expect(popup.getByText('제품 설명')).toBeVisible();
  // The heart was pressed in the line, not in the popup, so both have to read the same state.
  await expect(popup.getByRole('checkbox')).toBeChecked();
  await phone.back();
  await expect(popup).toBeHidden();

  // A failed addLike is expected to read as already scraped, and the checkbox must end up
  // unchecked.
  await backend.rule({ path: '/api/v3/share/addLike', status: 500, delayMs: 300 });
  const scrap = page.getByRole('checkbox', { name: '영상 스크랩' });
  await scrap.click();
  await expect(page.getByText(await phone.text('toast/alreadyScraped'))).toBeVisible();
  await expect(scrap).not.toBeChecked();
  // Without this the addLike failure would also meet the next press. The delLike rule can be set
  // at once, because only the press after that one takes the scrap away.
  await backend.clearRules();
  await backend.rule({ path: '/api/v3/share/delLike', status: 500 });
  await scrap.click();
  await expect(page.getByText(await phone.text('toast/scrap'))).toBeVisible();
  await scrap.click();
  await expect(page.getByText(await phone.text('alertError'))).toBeVisible();
  // The removal failed, so the checkbox has to return to checked.
  await expect(scrap).toBeChecked();

  await page.getByRole('link', { name: '솔솔언니', exact: true }).click();
  await phone.shows('Channel');
  // Found by its attribute, because getByRole passes over elements hidden from assistive
  // technology, as a screen lying under another can be.
  await expect(page.locator('[aria-label^="sample-501"]')).toHaveAttribute('aria-label', /paused/);
});

test('a push about a reply opens its thread under the player, and the answer counts on the board', async ({
  phone,
  page,
}) => {
  // Picks the second newest comment that is not itself a reply. The board is expected to list the
  // newest first, so at(-2) here is nth(1) there.
  const root = world.comments
    .where('board', '161/10001_501')
    .filter(({ rootId }) => !rootId)
    .at(-2)!;
  // Counted before the answer is written. With 3 replies the thread shows 4 articles, since the
  // root is one too; after the answer the board's button says 4, which counts replies alone.
  const replies = world.comments.where('rootId', root.id).length;
  const link = {
    link: 'video',
    memId: '10001',
    movId: '501',
    upIdx: `${root.id}`,
    bIdx: `${root.id + 1}`,
    push: 'Y',
  };
  await page.evaluate(
    (data) => window.device.push({ title: '답글', message: '', ...data }, { tap: true }),
    link,
  );

  const thread = page.getByRole('dialog', { name: '답글' });
  await expect(thread.getByRole('article')).toHaveCount(replies + 1);
  await thread.getByRole('textbox').fill('저도 궁금했어요');
  await thread.getByRole('button', { name: '댓글 보내기' }).click();
  await expect(thread.getByRole('article').last()).toContainText('저도 궁금했어요');

  // The push opened the thread directly, yet the back key must lead to the board and not out of
  // the video.
  await phone.back();
  const board = page.getByRole('dialog', { name: '댓글' });
  const second = board.getByRole('article').nth(1);
  await expect(second.getByRole('button', { name: `답글 더 보기 ${replies + 1}` })).toBeVisible();
  await second.getByRole('button', { name: '답글 달기' }).click();
  await expect(thread.getByRole('textbox')).toBeFocused();
  // The field starts with an @ name and a single space, ready for typing on.
  await expect(thread.getByRole('textbox')).toHaveValue(/^@\S+ $/);
  await expect(player(page)).toBeInViewport({ ratio: 1 });
});

test('a video that did not come is asked for again, and one that cannot play says so', async ({
  phone,
  page,
  backend,
}) => {
  await backend.rule({ path: '/api/v2.5/video/detail', drop: true });
  await phone.go('VideoDetail', { item });
  const retry = page.getByRole('button', { name: '다시 시도하기' });
  await expect(retry).toBeVisible();
  // The rule has to go before the press, or the second request would be dropped like the first.
  await backend.clearRules();
  await retry.click();
  await expect(player(page)).toHaveAccessibleName(/playing/);

  await page.evaluate(() => window.device.embeddedVideo({ error: 'embed_not_allowed' }));
  await phone.alert.getByRole('button', { name: '확인' }).click();
  const chapter = page.getByRole('tab', { name: '인트로' });
  await chapter.click();
  // With a player that can't play, a pressed chapter must not claim to be the selected one.
  await expect(chapter).toHaveAttribute('aria-selected', 'false');
});

test('a banner that was opened rises and can be sent away', async ({ phone, page }) => {
  await phone.go('Showroom', { section: 'banner' });
  await page.getByText('배너 열기').click();
  const close = page.getByRole('button', { name: '닫기' });
  // A ratio of 1 asks for the whole button, so the press waits until the banner has risen far
  // enough.
  await expect(close).toBeInViewport({ ratio: 1 });
  await close.click();
  await expect(close).toHaveCount(0);
});

test('a video is shared only with a link, which becomes a card in a comment', async ({
  phone,
  page,
  backend,
}) => {
  await watchVideo(phone);
  const share = page.getByRole('button', { name: await phone.text('header/share') });
  // The empty answer is given once only. The first press therefore fails with a message, and the
  // second gets a real link.
  await backend.rule({ path: '/partners/tracking-link/**', times: 1, json: {} });
  await share.click();
  await expect(page.getByText('공유할 링크를 만들지 못했어요')).toBeVisible();

  await share.click();
  const sheet = page.getByRole('dialog', { name: '공유하기' });
  const link = await sheet.getByText(/^http/).innerText();
  await sheet.getByRole('button', { name: '닫기' }).click();
  await phone.go('Comments', { bbsId: 99_999 });
  await page.getByRole('textbox').fill(`${link} 이 영상 보세요`);
  await page.getByRole('button', { name: '댓글 보내기' }).click();
  const comment = page.getByRole('article');
  await expect(comment.getByRole('link', { name: video().title })).toBeVisible();
  // The card with the video's title replaces the address, while the rest of the text may stay.
  await expect(comment).not.toContainText(link);
});
