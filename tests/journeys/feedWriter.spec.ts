/*
 * Writes and edits posts through the app's own forms: photo posts, questions, and votes with words
 * or photos. Each test fills a form, sends it through the confirming alert and then checks the
 * screen, and in places the stored post as well. Several make the back end refuse first, to see
 * that what was typed survives and that sending again works without filling the form anew. `send`
 * therefore covers only the two presses, and can be repeated on a form that is still open.
 */
import type { Post } from '../../backend/world/posts';
import { expect, test, type Backend, type Phone } from './fixture';

/**
 * Relies on new posts being put at the end of the world's list. Gives the post as it is at that
 * moment, so it has to be called again after a change.
 */
const newestPost = async (backend: Backend): Promise<Post> => (await backend.world('posts')).at(-1);

/**
 * Sending takes two presses, the form's button and the alert's. Where the form is expected to
 * object, a test presses only the first, because '올리기' would never come.
 */
async function send(phone: Phone) {
  await phone.page.getByRole('button', { name: '등록' }).click();
  await phone.alert.getByRole('button', { name: '올리기' }).click();
}

test('a photo post keeps its cut, its cosmetic and, through a failed upload, its text', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member', 'READ_MEDIA_IMAGES');
  await phone.go('FeedMain');
  await page.getByRole('button', { name: '글쓰기' }).click();
  await page.getByRole('button', { name: '사진 올리기' }).click();
  // Matched exactly, or '사진 1' would also find a '사진 10'.
  const photo = (place: number) => page.getByRole('checkbox', { name: `사진 ${place}`, exact: true });
  const next = page.getByRole('button', { name: '다음' });
  await photo(1).click();
  await photo(2).click();
  const cropArea = page.getByRole('img', { name: '사진 위치 맞추기' });
  // The photo changes under a fade.
  const second = await photo(2).locator('img').getAttribute('src');
  // Measuring before the second photo is in place would take the position of the first.
  await expect(cropArea.locator('img')).toHaveAttribute('src', second ?? '');
  const topOfPhoto = async () => (await cropArea.locator('img').boundingBox())?.y ?? 0;
  const centred = await topOfPhoto();
  await cropArea.hover();
  await page.mouse.down();
  // Moves in eight steps, so that the crop area gets a run of moves as from a hand and not a
  // single jump.
  await page.mouse.move(180, 300, { steps: 8 });
  await page.mouse.up();
  await expect.poll(topOfPhoto).toBeGreaterThan(centred + 20);
  await page.getByRole('radio', { name: '3:4' }).click();
  await next.click();

  // Drops the photo chosen first. Back in the picker, the second must have moved up and carry the
  // number 1.
  await page.getByRole('button', { name: '1번째 사진 빼기' }).click();
  await page.getByRole('button', { name: '화장품 태그하기' }).click();
  await page.getByRole('searchbox').fill('토너');
  await page.getByRole('searchbox').press('Enter');
  await page.getByRole('checkbox', { name: /토너/ }).first().click();
  await page.getByRole('button', { name: '선택 완료' }).click();
  await phone.back();
  await expect(photo(1)).not.toBeChecked();
  await expect(photo(2)).toHaveText('1');
  await next.click();
  await phone.shows('FeedWriterCosmetic');
  await next.click();

  await page.getByRole('textbox').fill('오늘의 화장대');
  // Without `times` the rule refuses every upload until the rules are cleared, so retries by the
  // app can't slip through.
  await backend.rule({ method: 'POST', path: '/storage/**', status: 500 });
  await send(phone);
  await expect(phone.alert).toContainText('게시물을 올리지 못했어요');
  await phone.alert.getByRole('button').click();
  // The post is already in the world although its upload failed. Its id is kept to show that the
  // second sending completes this post and doesn't make another.
  const reserved = await newestPost(backend);

  await backend.clearRules();
  await send(phone);
  await phone.shows('NewFeedDetail');
  const post = await newestPost(backend);
  // The cut chosen as 3:4 must have reached the stored picture: 540 / 720 = 0.75. The single entry
  // also shows that the dropped photo wasn't sent.
  expect(post).toMatchObject({
    id: reserved.id,
    state: 'published',
    note: '오늘의 화장대',
    imageSizes: [[540, 720]],
  });
  expect(post.goods).toHaveLength(1);
  await phone.back();
  await expect(page.getByRole('link', { name: '오늘의 화장대' })).toBeVisible();
});

test('a question is asked and edited, as the newest posts show; a refused edit keeps the form', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await phone.go('FeedMain');
  await phone.go('FeedGeneralForm');
  const next = page.getByRole('button', { name: '다음' });
  const text = page.getByRole('textbox', { name: /궁금한 점/ });
  await text.fill('겨울 크림 추천해 주세요');
  await next.click();
  await send(phone);
  await phone.shows('FeedDetail');

  await page.getByRole('button', { name: '더 보기', exact: true }).click();
  await page.getByRole('button', { name: '수정하기' }).click();
  await expect(text).toHaveValue('겨울 크림 추천해 주세요');
  await text.fill('여름 크림 추천해 주세요');
  await next.click();
  // Refuses one edit. The text isn't filled in again before the second `send`, so that one
  // succeeds only if the form was kept.
  await backend.rule({ field: 'modifyFeeds', status: 500, times: 1 });
  await send(phone);
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await send(phone);
  await phone.shows('FeedDetail');
  await expect(page.getByText('여름 크림 추천해 주세요').last()).toBeVisible();
  await phone.back();
  await expect(page.getByRole('link', { name: '여름 크림 추천해 주세요' })).toBeVisible();
});

test('a vote needs choices that differ, and its question may be one long word', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await phone.go('FeedVoteForm');
  const item = (letter: string) => page.getByRole('textbox', { name: `${letter}. ` });
  await item('A').fill('코랄');
  await item('B').fill('로즈');
  await page.getByRole('button', { name: '항목 추가' }).click();
  await expect(item('C')).toBeFocused();
  // The same words as choice A, which the form must refuse.
  await item('C').fill('코랄');
  // Twelve characters five times over make 60 without a space, so the line offers no gap to break
  // at.
  const worry = '내일바를립색을골라주세요'.repeat(5);
  await page.getByRole('textbox', { name: /고민/ }).fill(worry);
  await page.getByRole('button', { name: '등록' }).click();
  await expect(phone.alert).toContainText('같은 항목');
  await phone.alert.getByRole('button').click();

  await page.getByRole('button', { name: 'C 빼기' }).click();
  await send(phone);
  // A list of texts checks number and order as well: the removed third choice must not be there.
  await expect(page.getByRole('radio')).toHaveText(['코랄', '로즈']);
  // The whole element has to be in view, which fails if the long word pushes it past the edge of
  // the screen.
  await expect(page.getByText(worry).last()).toBeInViewport({ ratio: 1 });
});

test('two photos from the album make a vote', async ({ phone, page }) => {
  await phone.openAs('long-time member', 'READ_MEDIA_IMAGES');
  await phone.go('FeedVoteForm');
  await page.getByRole('tab', { name: '사진 투표' }).click();
  for (const place of [1, 2]) {
    await page.getByRole('button', { name: `${place}번째 사진`, exact: true }).click();
    await page
      .getByRole('dialog')
      .getByRole('button', { name: `사진 ${place}`, exact: true })
      .click();
    await page
      .getByRole('dialog')
      .getByRole('button', { name: /확인|완료|자르기/ })
      .click();
    await expect(page.getByRole('button', { name: `${place}번째 사진 빼기` })).toBeVisible();
  }
  await page.getByRole('textbox').fill('어느 쪽이 더 잘 어울릴까요?');
  await send(phone);
  await expect(page.getByRole('radio', { name: 'B' })).toBeVisible();
});

test("a photo post's text is changed, and stays in the editor when that is refused", async ({
  phone,
  page,
  backend,
}) => {
  // Looks the post up afresh on each call, because an earlier result is a copy that wouldn't show
  // the edit. Both calls use the same conditions, none of which the edit touches.
  const own = async () =>
    ((await backend.world('posts')) as Post[]).find(
      ({ userId, imageSizes, state }) => userId === 1001 && imageSizes.length > 0 && state === 'published',
    )!;
  await phone.openAs('long-time member');
  await phone.go('FeedEditor', { feedId: (await own()).id });
  await page.getByRole('textbox').fill('다시 쓴 오늘의 화장대');
  const save = async () => {
    await page.getByRole('button', { name: '등록' }).click();
    await phone.alert.getByRole('button').last().click();
  };

  // The first save is refused and must leave the new text in the box; the second sends that same
  // text.
  await backend.rule({ field: 'modifyFeeds', status: 500, times: 1 });
  await save();
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await expect(page.getByRole('textbox')).toHaveValue('다시 쓴 오늘의 화장대');
  await save();
  await phone.shows('Matching');
  expect((await own()).note).toBe('다시 쓴 오늘의 화장대');
});
