/*
 * Follows the dialogs that greet a member after start-up and checks that each waits for its turn:
 * consents or another open question first, then the full banner, then the discount news. Server
 * rules are set before the app opens, because the first answers decide what appears.
 * `phone.reload()` is used where a choice has to outlive the running app.
 */
import { expect, test, type Phone } from './fixture';

const dialog = ({ page }: Phone, name: string) => page.getByRole('dialog', { name });
const fullBanner = (phone: Phone) => dialog(phone, '오늘의 소식');
const discount = (phone: Phone) => dialog(phone, '매칭할인 소식');

test('start-up popups come one at a time, in order', async ({ phone, page, backend }) => {
  // Makes the server say that this member has no consents on record, which puts that question
  // ahead of the banners.
  await backend.rule({ path: '/api/v2.5/user/agree/load', merge: { exists: false } });
  await phone.openAs('long-time member');
  await expect(page.getByText('약관 전체동의')).toBeVisible();
  await phone.go('Home');
  await phone.shows('Home');
  // `toBeHidden` passes at once for a dialog that hasn't come yet, so a popup out of turn gets a
  // second to show itself.
  await page.waitForTimeout(1000);
  await expect(fullBanner(phone)).toBeHidden();
  await expect(discount(phone)).toBeHidden();

  await page.getByText('약관 전체동의').click();
  await page.getByRole('button', { name: '확인' }).click();
  await phone.alert.getByRole('button').click();
  await expect(fullBanner(phone)).toBeVisible();
  await expect(discount(phone)).toBeHidden();

  await fullBanner(phone).getByRole('button', { name: '닫기' }).click();
  await expect(discount(phone)).toBeVisible();
  await discount(phone).getByRole('button', { name: '오늘은 그만 볼래요' }).click();
  await expect(discount(phone)).toBeHidden();
});

test('a quest that was done elsewhere is celebrated when the banners are gone', async ({
  phone,
  page,
  backend,
}) => {
  const done = { done: 1, progress: [[2, 2, 2]] };
  await backend.rule({ field: 'applyQuestAction', json: { data: { applyQuestAction: done } } });
  await phone.openAs('long-time member');
  await phone.go('Rank');
  await page.getByText('눌러서 닫기').click();
  await page.getByRole('checkbox', { name: '좋아요' }).first().click();
  // The request has to be out before the tab changes, since its answer is what brings the
  // celebration.
  await expect.poll(() => backend.asked('applyQuestAction')).toHaveLength(1);

  await phone.tab('홈');
  const celebration = dialog(phone, '오늘의 미션 완료');
  // This order is the point: banner, celebration, and only then the discount.
  await fullBanner(phone).getByRole('button', { name: '닫기' }).click();
  await celebration.getByRole('button', { name: '닫기' }).click({ position: { x: 5, y: 5 } });
  await expect(celebration).toBeHidden();
  await expect(discount(phone)).toBeVisible();
});

test('banners put away for the day make room for the next popup', async ({ phone }) => {
  await phone.openAs('long-time member');
  await phone.tab('홈');
  await fullBanner(phone).getByRole('button', { name: '오늘은 그만 볼래요' }).click();
  await expect(discount(phone)).toBeVisible();

  await phone.reload();
  await phone.tab('홈');
  // Waiting for the discount first gives the next check its meaning: the banner's turn has passed
  // by then.
  await expect(discount(phone)).toBeVisible();
  await expect(fullBanner(phone)).toBeHidden();
});

test('a member is not asked for consents again because the server refuses to name them', async ({
  phone,
  page,
  backend,
}) => {
  await backend.rule({ path: '/api/v2.5/user/agree/load', status: 500 });
  await phone.openAs('long-time member');
  await phone.tab('홈');
  await phone.alert.getByRole('button').click();
  await expect(fullBanner(phone)).toBeVisible();
  await expect(page.getByText('약관 전체동의')).toBeHidden();
});

test('a banner that was opened stays away', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await phone.tab('홈');
  // One of two banners is opened here; after the reload the count is (1/1), so only the other one
  // is left.
  await fullBanner(phone).getByRole('button', { name: '배너 보기 (1/2)' }).click();
  await phone.shows('Rank');
  await expect(fullBanner(phone)).toBeHidden();
  // Nothing lies over the page that was asked for; the next popup waits at home.
  await expect(discount(phone)).toBeHidden();
  await page.getByText('눌러서 닫기').click();
  await phone.tab('홈');
  await expect(discount(phone)).toBeVisible();

  await phone.reload();
  await phone.tab('홈');
  await expect(fullBanner(phone).getByRole('button', { name: '배너 보기 (1/1)' })).toBeVisible();
});

test('banners whose pictures are slow leave the screen free until they come', async ({
  phone,
  page,
  backend,
}) => {
  await backend.rule({ path: '/content/event/Top_banner/**', delayMs: 6000 });
  await phone.openAs('long-time member');
  // Listening starts before the tab is pressed, so a quick request can't slip by.
  const asked = page.waitForRequest(/Top_banner/);
  await phone.tab('홈');
  await asked;
  // Two of the six seconds of delay pass, so the pictures are still on their way at the next
  // check.
  await page.waitForTimeout(2000);
  await expect(fullBanner(phone)).toBeHidden();
  await phone.tab('홈');
  await expect(fullBanner(phone)).toBeVisible();
});

test('popups wait for the question that came before them', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  // Only a reload makes the app read this record. It lacks 'tooltip', so that word can appear in
  // storage only after the app has written its options back.
  await page.evaluate(() => localStorage.setItem('options', JSON.stringify({ likeCosmetics: 10 })));
  await phone.reload();
  // The app keeps its options again once it has read them.
  await page.waitForFunction(() => localStorage.getItem('options')?.includes('tooltip'));
  await phone.tab('홈');
  await page.waitForTimeout(1500);
  await expect(fullBanner(phone)).toBeHidden();
  // The name must match a single button, so a banner with its own '닫기' on the screen would make
  // this press fail.
  await page.getByRole('button', { name: '닫기' }).click();
  await expect(fullBanner(phone)).toBeVisible();
});
