/*
 * Journeys through notifications and through what members send in: ID cards, inquiries and
 * reports. The pages are driven through the phone, and the outcome is then read from `world`,
 * which shows whether something was really stored, and how often. Failing or slow answers are set
 * up so that the app has to tell a failure from a success and must neither lose nor repeat what
 * was entered.
 */
import { world } from '../../backend/world';
import { hasReported } from '../../backend/world/reported';
import { button } from './controls';
import { expect, test } from './fixture';

test('a follow reaches the other person, leads to the follower and is then read', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await phone.go('YourQiv', { yourId: 1003 });
  await button(page, '팔로우').click();
  // The follow must have reached the backend before the app is opened as another member, or its
  // notification might be missing from the list.
  await expect.poll(() => world.notifications.where('userId', 1003).length).toBe(1);

  await phone.openAs('fresh member');
  await phone.go('Notification');
  await page.getByRole('link', { name: /복숭아결.*팔로우해요/ }).click();
  await phone.shows('YourQiv');
  // Pressing the notification leads away at once, while the mark as read arrives on its own, so it
  // is polled.
  await expect.poll(() => world.notifications.where('userId', 1003)[0]?.isRead).toBe(true);
});

test('a page of notifications that fails leaves the others, and can be asked for again', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await phone.go('Notification');
  // The hover waits for the first page of the list and puts the mouse over it, so that the wheel
  // below scrolls this list. The rule comes afterwards and therefore hits the following page, not
  // the first.
  await page.getByRole('link', { name: /팔로우해요/ }).hover();
  await backend.rule({ path: '/api/v2.5/notification/list', status: 500 });
  await page.mouse.wheel(0, 9000);
  const retry = page.getByRole('button', { name: /다시/ });
  await expect(retry).toBeVisible();
  // An entry from the page that did load: the failure must not clear the list.
  await expect(page.getByRole('link', { name: /좋아해요/ }).first()).toBeVisible();
  await backend.clearRules();
  await retry.click();
  await expect(retry).toBeHidden();
});

test('an ID card counts as handed in only with its photo and the word of the server', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member', 'READ_MEDIA_IMAGES');
  await phone.go('UploadIdCard');
  await page.getByPlaceholder('제목을 입력해 주세요').fill('당첨 확인');
  await page.getByPlaceholder('내용을 입력해 주세요').fill('신분증 보내요');
  await button(page, '보내기').click();
  // Title and text are filled in, so the missing photo is the one thing that holds the form back.
  await expect(page.getByText('신분증 사진을 먼저 올려 주세요')).toBeVisible();
  await button(page, '신분증 사진 올리기').click();
  await button(page, '앨범에서 고르기').click();
  await button(page, '사진 1').click();
  await expect(button(page, '사진 빼기')).toBeVisible();

  // The storage fails twice, yet just one press may end in the upload error, since the second
  // already gets as far as the refused question. So a single press has to try the upload twice.
  await backend.rule({ path: '/storage/**', times: 2, status: 500 });
  await backend.rule({ path: '/api/v2.5/question/help', times: 1, status: 400, json: { message: 'no' } });
  for (const outcome of ['파일을 올리지 못했어요', '보내지 못했어요', '잘 전달했어요']) {
    // A press right after the last one is ignored.
    await expect(async () => {
      // An alert that names the member's address comes before the sending. The wait for it is
      // short, so an ignored press is soon repeated.
      await button(page, '보내기').click();
      await expect(phone.alert).toContainText('member@example.com', { timeout: 300 });
    }).toPass();
    await phone.alert.getByRole('button', { name: '확인' }).click();
    await expect(page.getByText(outcome)).toBeVisible();
  }
  // The array has one element, so the two failed attempts may have left no question behind. The
  // stored path starts with the member's id, followed by a date, a time and 36 further characters.
  expect(world.questions.where('type', 'R')).toMatchObject([
    { fileUrl: expect.stringMatching(/^1001\/\d{8}_\d{6}_.{36}\.jpg$/) },
  ]);
});

test('an inquiry keeps the type that it was opened with, and takes no changes while it is sent', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  // The list of types stays unreadable during the whole journey, so the type stored at the end can
  // only be the one that the page was opened with.
  await backend.rule({ path: '/api/v2.5/question/types', status: 500 });
  // Keeps the inquiry under way for 1.5 seconds, the time in which the form is checked to be
  // locked.
  await backend.rule({ path: '/api/v2.5/question/help', delayMs: 1500 });
  await phone.go('Question', { type: 'B', bcId: 5 });
  const title = page.getByPlaceholder('제목을 입력해 주세요');
  await title.fill('영상 문의');
  await page.getByPlaceholder('내용을 입력해 주세요').fill('다음 영상은 언제 올라오나요');
  await button(page, '보내기').click();
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await expect(title).not.toBeEditable();
  await expect(button(page, '보내기')).toBeDisabled();
  await expect(page.getByText('잘 전달했어요')).toBeVisible();
  expect(world.questions.where('type', 'B')).toMatchObject([{ title: '영상 문의' }]);
});

test('a post is reported once', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  for (const outcome of ['신고를 접수했어요', '이미 접수된 신고예요']) {
    // The same post both times. The text of the report differs, so the second is recognised by its
    // post and not by equal words.
    await phone.go('CommonReport', { item: { type: 'L', id1: 3002 } });
    await page.getByRole('radio', { name: '도배' }).click();
    await page.getByPlaceholder(/신고 내용/).fill(`같은 글이 계속 올라와요 ${outcome}`);
    await button(page, '보내기').click();
    await expect(page.getByText(outcome).last()).toBeVisible();
    // The form must have closed before the next round opens it again, or its button could be taken
    // for the new one.
    await expect(button(page, '보내기')).toBeHidden();
  }
  expect(hasReported(1001, 'post', 3002)).toBe(true);
  expect(world.questions.where('type', 'L')).toHaveLength(1);
});

test('a notification without a link leads to Home', async ({ phone, page, backend }) => {
  // The row carries no target of any kind, which leaves Home as the place to go.
  const row = {
    id: 1,
    categ: 'R',
    category: 'M',
    mark: 'Y',
    note: '점검을 마쳤어요',
    updDatm: '2024-03-05 10:00:00',
  };
  await phone.openAs('long-time member');
  await backend.rule({ path: '/api/v2.5/notification/list', json: { response: [row] } });
  await phone.go('Notification');
  await page.getByRole('link', { name: row.note }).click();
  await phone.shows('Home');
});
