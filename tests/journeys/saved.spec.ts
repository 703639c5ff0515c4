/*
 * These tests work on what a member has saved: cosmetics, products, videos, brands and their
 * folders. Most measure the total shown on the screen before and after a step, so they don't
 * depend on how much the sample member starts with. Some change `world` behind the app's back, or
 * make one request fail, to see whether screen and server still agree afterwards.
 */
import type { Page } from '@playwright/test';
import { world } from '../../backend/world';
import { button } from './controls';
import { expect, test } from './fixture';
import { loseAnswer } from './loseAnswer';

/**
 * Screens that lie under the current one may carry a total too, hence only the visible one counts.
 */
const total = (page: Page) => page.getByText(/^총 \d+개$/).filter({ visible: true });
/**
 * Drops all but the digits, so '총 45개' becomes 45.
 */
const countOn = async (page: Page) => Number((await total(page).innerText()).replace(/\D/g, ''));

/**
 * Starts editing and ticks from the top. The list must not be in editing mode yet, as the button
 * for it is pressed first.
 */
async function tick(page: Page, count: number) {
  await button(page, '편집').click();
  for (let place = 0; place < count; place += 1) await page.getByRole('checkbox').nth(place).click();
}

test('cosmetics move into a new folder, and come back when it is deleted', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await phone.go('ZZimCosmetics');
  const before = await countOn(page);
  await tick(page, 2);
  await button(page, '폴더 이동').click();
  await button(page, '폴더 추가').click();
  const name = page.getByRole('textbox', { name: '폴더 이름' });
  await name.fill('여행 파우치');
  // Twelve characters with the spaces, too long for a folder name: the field has to keep the
  // earlier name whole, not a cut version of the new one.
  await name.fill('열한 글자나 되는 이름');
  await expect(name).toHaveValue('여행 파우치');
  await button(page, '저장').click();
  await expect(page.getByRole('radio', { name: '여행 파우치' })).toBeVisible();

  await button(page, '폴더 이동').click();
  await button(page, '여행 파우치 (0)').click();
  await expect(page.getByText('폴더로 옮겼어요')).toBeVisible();
  // The two that moved are no longer counted here but in the folder, and return to this total when
  // the folder is deleted.
  await expect(total(page)).toHaveText(`총 ${before - 2}개`);
  await page.getByRole('radio', { name: '여행 파우치' }).click();
  await expect(total(page)).toHaveText('총 2개');

  await phone.go('ZZimFolder');
  await button(page, '여행 파우치 삭제').click();
  await phone.alert.getByRole('button', { name: '삭제' }).click();
  await expect(button(page, '여행 파우치')).toBeHidden();
  await phone.back();
  await expect(total(page)).toHaveText(`총 ${before}개`);
});

test('saved cosmetics keep their place, but for the one that was let go on its page', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await phone.go('ZZimCosmetics');
  const before = await countOn(page);
  await total(page).hover();
  // More than two loads mean that the list has grown by further pages, so the place to be kept
  // lies far from the top.
  const end = async () => {
    await page.mouse.wheel(0, 5000);
    expect((await backend.requests(/profile\/load$/)).length).toBeGreaterThan(2);
  };
  await expect(end).toPass({ intervals: [300] });
  const cards = page.getByRole('link').filter({ visible: true });
  // The last but one is let go and the last one serves as a landmark: it has to be in view after
  // the return.
  const [name, neighbour] = [await cards.nth(-2).innerText(), await cards.last().innerText()];
  await cards.nth(-2).click();
  await phone.shows('CosmeticsDetail');
  await page.getByRole('toolbar').getByRole('checkbox').click();
  await phone.back();
  await expect(page.getByRole('link', { name })).toBeHidden();
  await expect(page.getByRole('link', { name: neighbour })).toBeInViewport();
  await button(page, await phone.text('scroll/top')).click();
  await expect(total(page)).toHaveText(`총 ${before - 1}개`);

  await phone.back();
  // Removes one more like without the app's knowledge, so the next opening has to count anew.
  const { id } = world.likes.where('userId', 1001).find(({ kind, folder }) => kind === 'C' && !folder)!;
  world.likes.remove(id);
  await phone.go('ZZimCosmetics');
  const reported = async () =>
    (await backend.requests('/collect/analytics'))
      .flatMap(({ body }) => body.events)
      .filter((event) => event.name === 'Save_wish_cosmetics_detail')
      .map(({ properties }) => properties.cosmetics_count);
  // One event for each opening: with 30 at first it would be 30 and then 28, one let go on its
  // page and one removed in `world`.
  await expect.poll(reported).toEqual([before, before - 2]);
});

test('folders keep the order into which they were dragged, and one whose deletion lost its answer is gone', async ({
  phone,
  page,
}) => {
  await phone.openAs('long-time member');
  await phone.go('MyPouch');
  await button(page, '폴더 관리').click();
  // The whole drag is repeated if it had no effect, and the handle is measured anew each time.
  await expect(async () => {
    const { x, y } = (await page.getByLabel('인생템 순서 바꾸기').boundingBox())!;
    await page.mouse.move(x + 10, y + 20);
    await page.mouse.down();
    // The handle wants a long press.
    await page.waitForTimeout(400);
    // Moves 120 pixels down in twelve steps, so that the list sees a drag and not a jump.
    await page.mouse.move(x + 10, y + 140, { steps: 12 });
    await page.mouse.up();
    await expect(button(page, '저장')).toBeEnabled({ timeout: 1500 });
  }).toPass();
  await button(page, '저장').click();
  // Disabled again means that the new order has been taken as the saved one.
  await expect(button(page, '저장')).toBeDisabled();

  await loseAnswer(phone, 'deleteFolder');
  await button(page, '선물 후보 삭제').click();
  await phone.alert.getByRole('button', { name: '삭제' }).click();
  await expect(button(page, '선물 후보')).toBeHidden();
  await phone.back();
  await expect(page.getByRole('radio').nth(1)).toHaveText('다음에 살 것');
});

test('of two deletions the refused one stays, ticked and counted', async ({ phone, page, backend }) => {
  await phone.openAs('long-time member');
  await phone.go('ZZimCosmetics');
  const before = await countOn(page);
  await tick(page, 2);
  // Hits just one of the two deletions. The other goes through, so the total falls by one and one
  // tick remains.
  await backend.rule({ path: '/api/v3/share/delLike', times: 1, json: { result: false } });
  await button(page, '삭제').click();
  await expect(total(page)).toHaveText(`총 ${before - 1}개`);
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1);
});

test('deleting a product that was unwished elsewhere does not wish it again', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await phone.go('ZZimProducts');
  await expect(button(page, '편집')).toBeVisible();
  await tick(page, 2);
  // Empties the wishes on the server while two are ticked on the screen. A request that merely
  // toggled would wish those two again.
  for (const { id } of world.wishes.where('userId', 1001)) world.wishes.remove(id);
  await button(page, '삭제').click();
  await expect(total(page)).toHaveText('총 0개');
});

test('the hub removes videos and brands, and a change of tab ends editing', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await phone.go('MyPouch', { tab: 'video' });
  await tick(page, 2);
  await button(page, '삭제').click();
  await expect(page.getByText('총 7개')).toBeInViewport();

  // Editing is left open on purpose: the change of tab has to end it, and `tick` can then start it
  // anew among the brands.
  await tick(page, 1);
  await page.getByRole('tab', { name: '브랜드' }).click();
  await expect(button(page, '취소')).toBeHidden();
  await tick(page, 1);
  await button(page, '삭제').click();
  await expect(page.getByText('총 15개')).toBeInViewport();
});

test('a page of wishes that failed keeps the count, and is asked for again', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('friend');
  await phone.go('ZZimProducts');
  await expect(total(page)).toHaveText('총 45개');
  // Takes the path from the journal, by the query that asks for the total, so that the rule hits
  // exactly this list.
  const { path } = (await backend.journal()).findLast(({ query }) =>
    JSON.stringify(query).includes('hasTotalCount'),
  )!;
  await backend.rule({ path, times: 1, status: 400 });
  await total(page).hover();
  await page.mouse.wheel(0, 5000);
  await button(page, await phone.text('list/brokenOff')).click();
  // The press on the button moved the pointer there; the wheel only scrolls what lies under it.
  await page.mouse.move(180, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    // First page, the refused second, the same again at the press, then the third.
    expect((await backend.requests(path)).map(({ status }) => status)).toEqual([200, 400, 200, 200]);
  }).toPass({ intervals: [200] });
  await expect(total(page)).toHaveText('총 45개');
});
