/*
 * Follows the two ways to the store review: the tenth liked cosmetic and the entry in the
 * settings. The first journey plants and reads the app's options in `localStorage`, with a reload
 * between so that the app takes them in; the second counts the events that reach the analytics
 * back end.
 */
import { button } from './controls';
import { expect, test } from './fixture';

test('ten liked cosmetics bring up the store review, once', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  // Nine likes are planted, so the single one given below makes ten.
  await page.evaluate(() => localStorage.setItem('options', JSON.stringify({ likeCosmetics: 9 })));
  await phone.reload();
  // The app keeps its options again once it has read them.
  await page.waitForFunction(() => localStorage.getItem('options')?.includes('tooltip'));
  await phone.tab('랭킹');
  await page.getByText('눌러서 닫기').click();
  const prompt = page.getByRole('dialog').last();
  await expect(prompt).toBeHidden();
  await page.getByRole('checkbox', { name: '좋아요', checked: false }).first().click();
  // The tabs are changed only after the tenth like has been kept, because the prompt is expected
  // on the next tab.
  await page.waitForFunction(() => localStorage.getItem('options')?.includes('"likeCosmetics":10'));

  await phone.tab('스토어');
  await expect(prompt).toContainText('마음에 드세요?');
  await prompt.getByRole('button', { name: '네, 정말 좋아요!' }).click();
  await prompt.getByRole('button', { name: '리뷰 남기러 가기' }).click();
  await expect(page.getByRole('button', { name: '별점 5점' })).toBeVisible();
  await page.getByRole('button', { name: '별점 5점' }).click();

  await phone.tab('랭킹');
  await expect(prompt).toBeHidden();
  const kept = await page.evaluate(() => JSON.parse(localStorage.getItem('options') ?? '{}'));
  // The count is back at 0, so the next like gives 1 and not 11.
  expect(kept).toMatchObject({
    likeCosmetics: 0,
    write: 1,
    showReviewDate: expect.stringMatching(/^\d{8}$/),
  });
});

test('the settings ask for the store review, too, and it is asked for once', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await phone.go('ProfileSetting');
  await button(page, '앱 평가하기').click();
  await button(page, '잘 모르겠어요').click();
  await page.getByRole('dialog').getByRole('button', { name: '의견 보내기' }).click();
  await phone.shows('Question');
  const isShowing = ({ name }: { name: string }) => name === 'show_store_review_popup';
  // One request carries a batch of events, so the batches are flattened before counting.
  const shown = async () =>
    (await backend.requests('/collect/amplitude')).flatMap(({ body }) => body.events).filter(isShowing);
  await expect.poll(shown).toHaveLength(1);
});
