/*
 * Tries what depends on how a finger, mouse or key moves: slides, tabs, pulling to refresh,
 * sorting rows, sheets, and presses during which the page changes. `drag` sends raw input events
 * in small steps, so one path serves both hands, and the tests judge by the words the showroom
 * prints after each gesture. Other tests press and release by hand to change something in between.
 * Counts in those words carry over from step to step, so an added or dropped gesture changes what
 * later lines must expect.
 */
import type { Locator, Page } from '@playwright/test';
import { world } from '../../backend/world';
import { filmedTint } from './cosmeticSamples';
import { expect, test, type Phone } from './fixture';

const open = async (phone: Phone, section: string) => {
  await phone.openAs('long-time member');
  await phone.go('Showroom', { section });
};

type Hand = 'finger' | 'mouse';

/** Drags from the middle of something, after holding it for `hold` milliseconds. */
async function drag(page: Page, hand: Hand, target: Locator, { x = 0, y = 0, hold = 0 }) {
  // Something still sliding into place would be measured where it no longer is when the press
  // lands.
  await (await target.elementHandle())?.waitForElementState('stable');
  const box = (await target.boundingBox())!;
  // Gives the point a share of the way along the drag: with x = -230, share 0.5 lies 115 pixels
  // left of the middle.
  const at = (share: number) => ({
    x: box.x + box.width / 2 + x * share,
    y: box.y + box.height / 2 + y * share,
  });
  // Playwright's own touchscreen can tap but not drag, so the events go through the DevTools
  // protocol, which needs a Chromium browser.
  const client = await page.context().newCDPSession(page);
  // The step picks the event's type: 0 goes down, 1 moves, 2 lets go. At the end a finger has no
  // touch points left and a mouse no button held.
  const send = (step: 0 | 1 | 2, share: number) =>
    hand === 'finger'
      ? client.send('Input.dispatchTouchEvent', {
          type: (['touchStart', 'touchMove', 'touchEnd'] as const)[step],
          touchPoints: step === 2 ? [] : [at(share)],
        })
      : client.send('Input.dispatchMouseEvent', {
          type: (['mousePressed', 'mouseMoved', 'mouseReleased'] as const)[step],
          ...at(share),
          button: 'left',
          buttons: step === 2 ? 0 : 1,
          clickCount: 1,
        });
  await send(0, 0);
  await page.waitForTimeout(hold);
  // Twelve equal moves; a drag of 115 pixels advances about 9.6 at a time.
  for (let step = 1; step <= 12; step += 1) await send(1, step / 12);
  // Rests again before letting go, so that a held drag ends without speed and its position
  // decides. With `hold` 0 it is let go on the move.
  await page.waitForTimeout(hold);
  await send(2, 1);
}

for (const hand of ['finger', 'mouse'] as const) {
  test(`a ${hand} turns slides and tabs, each by itself, and pulls a list to refresh it`, async ({
    phone,
    page,
  }) => {
    await open(phone, 'sliding');
    const chosenTab = (name: string) => page.getByRole('tab', { name, selected: true });

    // Past the middle, where the finger rests before it lets go.
    await drag(page, hand, page.getByRole('button', { name: '봄' }), { x: -230, hold: 300 });
    // The drag began on a button, yet the count must stay 0: a gesture that turns the slide is no
    // press.
    await expect(page.getByText('2번째 장, 0번 눌렀어요')).toBeVisible();
    await page.getByRole('button', { name: '여름' }).click();
    await expect(page.getByText('2번째 장, 1번 눌렀어요')).toBeVisible();
    // Starts on the text instead of the slide's button, and must turn the tab.
    await drag(page, hand, page.getByText('여름 팔레트'), { x: -170 });
    await expect(chosenTab('Carousel')).toBeVisible();

    await drag(page, hand, page.getByRole('button', { name: '첫 장으로' }), { x: -170 });
    await expect(chosenTab('MasonryList')).toBeVisible();
    // Too short a pull to refresh. Only the one of 160 pixels may count, so the words below say 1
    // and not 2.
    await drag(page, hand, page.getByText('글 1', { exact: true }), { y: 40 });
    await drag(page, hand, page.getByText('글 1', { exact: true }), { y: 160 });
    await expect(page.getByText('당겨서 1번 새로 고쳤어요')).toBeVisible();

    await drag(page, hand, page.getByText('글 1', { exact: true }), { x: 170 });
    await expect(chosenTab('Carousel')).toBeVisible();
    // Coming back to the tab must find the slide and the count as they were left.
    await expect(page.getByText('2번째 장, 1번 눌렀어요')).toBeVisible();
    await page.getByRole('button', { name: '첫 장으로' }).click();
    await expect(page.getByText('1번째 장')).toBeVisible();
  });

  test(`a ${hand} moves a row by its handle`, async ({ phone, page }) => {
    await open(phone, 'sorting');
    // Rows can be picked up only once they are measured, and nothing shows when that is.
    await expect(async () => {
      await drag(page, hand, page.getByLabel('립 옮기기'), { y: 115, hold: 400 });
      await expect(page.getByText('쿠션, 선크림, 립, 향수')).toBeVisible({ timeout: 2000 });
    }).toPass();
  });
}

test('arrow keys move a row, which keeps the focus', async ({ phone, page }) => {
  await open(phone, 'sorting');
  const handle = page.getByRole('slider', { name: '립 옮기기' });
  await handle.focus();
  // Starting from the top, the row goes to second, third and back to second place, which gives the
  // order below.
  for (const key of ['ArrowDown', 'ArrowDown', 'ArrowUp']) await page.keyboard.press(key);
  await expect(page.getByText('쿠션, 립, 선크림, 향수')).toBeVisible();
  await expect(handle).toBeFocused();
});

test('a carousel goes round by itself, but stands while a key has the focus in it', async ({
  phone,
  page,
}) => {
  await open(phone, 'sliding');
  // Slides out of sight are marked with aria-hidden, so this matches a slide only while it is in
  // front.
  const front = (name: string) =>
    page.locator('[data-testid^="__CAROUSEL_ITEM"]:not([aria-hidden=true])', { hasText: `${name}의 색` });
  for (const name of ['여름', '겨울', '봄']) await expect(front(name)).toBeVisible();

  // Focus set by a script is treated like the last input. After this key press it counts as focus
  // from the keyboard.
  await page.keyboard.press('Tab');
  await front('봄').getByRole('link').focus();
  // Nothing on the page tells of a turn that doesn't happen, so the test has to let time pass.
  await page.waitForTimeout(2500);
  // Looks once, without waiting. A waiting check could pass just because the carousel had come
  // round to this slide again.
  expect(await front('봄').isVisible()).toBe(true);
});

test('an action sheet answers with its entry, and with "cancel" however else it goes', async ({
  phone,
  page,
}) => {
  await open(phone, 'writing');
  const sheet = page.getByRole('dialog', { name: '프로필 사진' });
  // Each answer with the way that leads to it. Going back picks no entry, yet must still answer
  // '취소'.
  const ways = [
    ['사진 찍기', () => sheet.getByRole('button', { name: '사진 찍기' }).click()],
    ['취소', () => phone.back()],
  ] as const;
  for (const [answer, close] of ways) {
    await page.getByRole('button', { name: '사진 바꾸기' }).click();
    await expect(sheet).toBeVisible();
    await close();
    await expect(page.getByText(`고른 것: ${answer}`)).toBeVisible();
  }
  await page.getByRole('button', { name: '사진 바꾸기' }).click();
  await expect(sheet).toBeVisible();
  // Leaving for another screen has to take an open sheet along.
  await phone.go('ZZimCosmetics');
  await expect(sheet).toBeHidden();
});

test('only a cut text offers more, and the bar above the keyboard leaves it up', async ({ phone, page }) => {
  await open(phone, 'writing');
  const more = page.getByRole('button', { name: '더 보기', exact: true });
  await more.click();
  await expect(more).toBeHidden();

  const heart = page.getByRole('button', { name: '하트 넣기' });
  const field = page.getByPlaceholder('한 줄 리뷰');
  await expect(heart).toBeHidden();
  await field.fill('좋아요');
  // Once by touch and once by mouse. Each adds a heart, and neither may take the focus from the
  // field.
  await heart.tap();
  await heart.click();
  await expect(field).toHaveValue('좋아요♥♥');
  await expect(field).toBeFocused();
});

test('a vector animation waits, plays and tells of its end', async ({ phone, page }) => {
  await open(phone, 'drawing');
  // The second round shows that the animation can be started again after its end.
  for (const runs of [1, 2]) {
    await page.getByRole('button', { name: '한 번 돌리기' }).click();
    await expect(page.getByText(`${runs}번 돌았어요`)).toBeVisible();
  }
});

test('a press counts for what the finger went down on, or for nothing', async ({ phone, page }) => {
  // Holds the button down while `change` runs, then lets go without moving the mouse. Whatever
  // lies under the pointer by then may differ from what was pressed.
  const pressWhile = async (control: Locator, change: () => Promise<unknown>) => {
    await control.hover();
    await page.mouse.down();
    await change();
    await page.waitForTimeout(400);
    await page.mouse.up();
  };
  await phone.openAs('long-time member');

  await test.step('the page moves under it', async () => {
    // Held back before the screen opens, so the page first stands without its video. Releasing it
    // during the press brings in the player and moves the page.
    const release = await phone.hold('goodsVideos');
    await phone.go('CosmeticsMultiTab', filmedTint(world));
    const pictures = page.getByRole('tab', { name: '상세 정보' });
    await pressWhile(pictures, async () => {
      await release();
      await expect(page.getByRole('button', { name: '일시정지' })).toBeVisible();
      // The player's notice goes first: a mouse that is let go over its words selects text.
      await expect(page.getByText('타임점프', { exact: true })).toHaveCount(1);
    });
    await expect(pictures).toHaveAttribute('aria-selected', 'true');
  });

  await test.step('its row went, and the next one has the same button there', async () => {
    // Builds two rows of its own above the app. The title records which button got a click, and
    // stays empty if none did.
    await page.evaluate(() => {
      const rows = document.createElement('div');
      rows.style.cssText = 'position: fixed; inset: 0; z-index: 99999';
      for (const name of ['first', 'second']) {
        const button = document.createElement('button');
        button.textContent = '지우기';
        button.style.cssText = 'display: block; height: 60px';
        button.addEventListener('click', () => (rows.title = name));
        rows.append(button);
      }
      document.body.append(rows);
    });
    const remove = page.getByRole('button', { name: '지우기' });
    // With the first button gone, the second moves up 60 pixels to where the mouse is held.
    await pressWhile(remove.first(), () => remove.first().evaluate((button) => button.remove()));
    await expect(page.getByTitle('second')).toHaveCount(0);
    // An ordinary press on the remaining button must still work, so the check before it can't pass
    // merely because clicks are dead.
    await remove.click();
    await expect(page.getByTitle('second')).toBeVisible();
  });
});

test('a pull that was refused says so, and the old rows stay', async ({ phone, page, backend }) => {
  await phone.openAs('long-time member');
  const lists = { FeedMain: 'listFeeds', ReviewFeed: 'reviewShared' };
  for (const [route, field] of Object.entries(lists)) {
    await phone.go(route);
    const row = page
      .getByRole('link')
      .filter({ has: page.locator('img') })
      .first();
    await expect(row).toBeVisible();
    // Stays in force, so a repeated request is refused as well. The next list isn't touched by it,
    // as it reads another field.
    await backend.rule({ field, status: 500 });
    await drag(page, 'finger', row, { y: 160 });
    const refusal = page.getByText('새로 불러오지 못했어요. 다시 시도해 주세요');
    await expect(refusal).toBeVisible();
    await expect(row).toBeVisible();
    // Both lists use the same words. A notice left over from the first would satisfy the check for
    // the second.
    await expect(refusal).toBeHidden();
  }
});
