/*
 * Tries the shared widgets in the app's showroom, one section to a test: sheets, tooltips, popups,
 * scrolling lists, anchors and texts. Each test signs in and opens its section through one helper,
 * then works with real clicks, keys and finger pulls. Many checks rest on a counter or on a single
 * back press, which show that a widget closed exactly once and left nothing behind. Layers move
 * while they open, so several steps wait for them to stand before pressing.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test, type Phone } from './fixture';

const open = async (phone: Phone, section: string) => {
  await phone.openAs('long-time member');
  await phone.go('Showroom', { section });
};

/**
 * Reads the focus in the page itself. The layer counts as inside too, since an element contains
 * itself.
 */
const isInside = (layer: Locator) => layer.evaluate((element) => element.contains(document.activeElement));

/** Pulls with a finger, once what it pulls lies still and in sight. On a busy machine this is no throw. */
async function pull(page: Page, target: Locator, distance: number) {
  await target.scrollIntoViewIfNeeded();
  const box = (await target.boundingBox())!;
  const x = box.x + box.width / 2;
  // Twelve pixels below the upper edge, so that a sheet is taken by its top.
  const y = box.y + 12;
  // Playwright's touchscreen only taps, so the drag goes through the DevTools protocol, which ties
  // it to Chromium.
  const client = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', at?: number) =>
    client.send('Input.dispatchTouchEvent', { type, touchPoints: at === undefined ? [] : [{ x, y: at }] });
  await touch('touchStart', y);
  // Ten equal moves: a distance of -200 goes up 20 pixels at a time. A single jump could be taken
  // for a throw.
  for (let step = 1; step <= 10; step += 1) await touch('touchMove', y + (distance * step) / 10);
  await touch('touchEnd');
}

/** A layer takes no press until it stands. */
const stands = (layer: Locator) => layer.hover({ position: { x: 5, y: 20 } });

test('a sheet takes the focus and gives it back, whatever closes it', async ({ phone, page }) => {
  await open(phone, 'sheets');
  const button = page.getByRole('button', { name: '정렬 고르기' });
  const sheet = page.getByRole('dialog', { name: '정렬' });
  // These are functions, so nothing runs before the loop calls it. The pull measures the sheet at
  // that moment, because a closed one has no box.
  const waysToClose = [
    () => page.keyboard.press('Escape'),
    () => page.mouse.click(180, 60),
    async () => pull(page, sheet, (await sheet.boundingBox())!.height / 2),
  ];

  for (const [index, close] of waysToClose.entries()) {
    await button.click();
    await expect(sheet).toBeVisible();
    expect(await isInside(sheet)).toBe(true);
    // Five tabs try to lead the focus out of the sheet, and it has to stay inside.
    for (let times = 0; times < 5; times += 1) await page.keyboard.press('Tab');
    expect(await isInside(sheet)).toBe(true);
    await stands(sheet);

    await close();
    await expect(sheet).toBeHidden();
    await expect(button).toBeFocused();
    // The section counts its closings. After the second way it must say 2, so a sheet that reports
    // one closing twice fails here.
    await expect(page.getByText(`${index + 1}번 닫혔어요`)).toBeVisible();
  }
});

test('sheets under fast fingers', async ({ phone, page }) => {
  await open(phone, 'sheets');
  const sort = page.getByRole('dialog', { name: '정렬' });

  await test.step('the second of two quick presses on its opener decides nothing', async () => {
    // Measured before the sheet covers the button. Raw mouse clicks then hit the same spot twice,
    // where a locator's click would wait for the button to be free.
    const { x, y, width, height } = (await page.getByRole('button', { name: '정렬 고르기' }).boundingBox())!;
    await page.mouse.click(x + width / 2, y + height / 2);
    await expect(sort.getByRole('textbox')).toBeInViewport({ ratio: 1 });
    await page.mouse.click(x + width / 2, y + height / 2);
    // Hovering needs the sheet to be there still, so the second press has neither closed it nor
    // chosen anything that would.
    await stands(sort);
    await phone.back();
    await expect(sort).toBeHidden();
  });

  await test.step('one opens while another closes', async () => {
    await page.getByRole('button', { name: '정렬 고르기' }).click();
    await page.getByRole('button', { name: '닫고 안내 읽기' }).click();
    await expect(page.getByRole('dialog', { name: '안내' })).toBeVisible();
    await expect(sort).toBeHidden();
    // One press must be enough, although two sheets were opened; the closed one may not leave a
    // step behind for the back key.
    await phone.back();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });

  await test.step('one lies over another, and the back key takes the upper one first', async () => {
    await page.getByRole('button', { name: '정렬 고르기' }).click();
    await page.getByRole('textbox', { name: '검색어' }).pressSequentially('립밤');
    await page.getByRole('button', { name: '옵션도 고르기' }).click();
    await expect(page.getByRole('dialog', { name: '옵션' })).toBeVisible();
    await phone.back();
    await expect(page.getByRole('dialog', { name: '옵션' })).toBeHidden();
    // The lower sheet keeps its typed text while the other one lies over it.
    await expect(page.getByRole('textbox', { name: '검색어' })).toHaveValue('립밤');
    await phone.back();
    await expect(sort).toBeHidden();
  });

  await test.step('opened and closed many times before it is there, it ends as it was told last', async () => {
    const open = page.getByRole('button', { name: '정렬 고르기' });
    for (let times = 0; times < 5; times += 1) {
      // A dispatched event reaches the button even while the sheet covers it, where an ordinary
      // click would wait.
      await open.dispatchEvent('click');
      await phone.back();
    }
    await expect(sort).toBeHidden();
    // Open, back, open: the last order wins, so the sheet has to end up in full view.
    await open.dispatchEvent('click');
    await phone.back();
    await open.dispatchEvent('click');
    await expect(sort.getByRole('textbox')).toBeInViewport({ ratio: 1 });
    await phone.back();
  });

  await test.step('a screen that opens takes the sheet away', async () => {
    await page.getByRole('button', { name: '정렬 고르기' }).click();
    await phone.go('Announce');
    await expect(sort).toBeHidden();
    await phone.back();
    await expect(page.getByRole('button', { name: '정렬 고르기' })).toBeVisible();
  });
});

test('a long list scrolls inside its sheet, and only its top pulls the sheet down', async ({
  phone,
  page,
}) => {
  await open(phone, 'sheets');
  await page.getByRole('button', { name: '옵션 고르기' }).click();
  const sheet = page.getByRole('dialog', { name: '긴 목록' });
  // Exact, because the same words are also part of the rows numbered 13 and 23.
  const row = sheet.getByText('3호 로즈 피치', { exact: true });
  await stands(sheet);
  // The list draws its first rows at once and the others a moment later.
  await expect(sheet.getByText('20호 로즈 피치', { exact: true })).toBeAttached();
  // A key that is pressed while the list still glides is lost.
  const glide = async (key: string) => {
    // The mark of an earlier glide is removed first, and the listener stands before the key is
    // pressed. The event of an inner scroller doesn't bubble, so the sheet catches it in the
    // capture phase.
    await sheet.evaluate((element) => {
      element.removeAttribute('data-rests');
      element.addEventListener('scrollend', () => element.setAttribute('data-rests', 'yes'), {
        capture: true,
        once: true,
      });
    });
    await page.keyboard.press(key);
    await expect(sheet).toHaveAttribute('data-rests', 'yes');
  };
  await glide('End');
  await expect(row).not.toBeInViewport();
  await glide('Home');
  await expect(row).toBeInViewport();

  // An upward pull moves the list and takes the row out of sight.
  await pull(page, row, -200);
  await expect(row).not.toBeInViewport();
  // Now the list is away from its top, so a pull down of 60 may only scroll it back and must leave
  // the sheet open.
  await pull(page, sheet.getByText('9호 로즈 피치', { exact: true }), 60);
  await expect(sheet).toBeVisible();
});

test('an address is found in a page that can not reach the app', async ({ phone, page }) => {
  await open(phone, 'sheets');
  await page.getByRole('button', { name: '주소 찾기' }).click();
  // Inside the frame nobody notices that the sheet is still on its way up.
  await page.getByRole('heading', { name: '주소 찾기' }).hover();
  const frame = page.frameLocator('iframe');
  await frame.getByRole('searchbox').fill('나래동 702');

  // Only the frame is heard.
  await page.evaluate(() => window.postMessage('{"zonecode":"00000","address":"다른 곳"}', '*'));
  // The message above came from the app's own window and must be ignored; the address chosen here
  // has to be the one that appears.
  await frame.getByRole('button', { name: /나래로 301/ }).click();

  await expect(
    page.getByText(/^\(13544\) 경기 다온시 나래로 301 .* · 경기 다온시 나래동 702$/),
  ).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a tooltip closes with a tap outside, once', async ({ phone, page }) => {
  await open(phone, 'hints');
  await page.getByRole('button', { name: '랭킹 기준' }).click();
  const tooltip = page.getByRole('tooltip');
  await expect(tooltip).toBeVisible();
  // The first click closes the tooltip. The second must not count as another closing, so the
  // counter stays at 1.
  await page.mouse.dblclick(300, 700);
  await expect(tooltip).toBeHidden();
  await expect(page.getByText('1번 닫혔어요')).toBeVisible();
});

test('a popup stays until it is answered', async ({ phone, page }) => {
  await open(phone, 'notices');
  await page.getByRole('button', { name: '팝업 보기' }).click();
  const popup = page.getByRole('alertdialog', { name: '리뷰를 그만 쓸까요?' });
  await expect(popup).toBeVisible();
  // Neither a press beside the popup nor the back key may answer it.
  await page.mouse.click(20, 700);
  await phone.back();
  await expect.poll(() => isInside(popup)).toBe(true);

  // The second press of the pair must not reach the screen below; its heading is still expected
  // afterwards.
  await popup.getByRole('button', { name: '계속 쓰기' }).dblclick();
  await expect(popup).toBeHidden();
  await expect(page.getByRole('heading', { name: '쇼룸' })).toBeVisible();
});

test('a list hides its footer on the way down and leads back to its top', async ({ phone, page }) => {
  await open(phone, 'scrolling');
  const footer = page.getByText('내려가면 숨고, 올라가면 보여요');
  const list = page.getByText('12번째 줄');
  await pull(page, list, -300);
  await expect(footer).toBeHidden();
  // A short pull down brings the footer back, long before the list is at its top again.
  await pull(page, page.getByText('18번째 줄'), 60);
  await expect(footer).toBeVisible();

  await page.getByText('80번째 줄').scrollIntoViewIfNeeded();
  await page.getByRole('button', { name: '맨 위로 가기' }).click();
  // Exact, since the eleventh and twenty-first lines contain the same words.
  await expect(page.getByText('1번째 줄', { exact: true })).toBeInViewport();
  await expect(page.getByRole('button', { name: '맨 위로 가기' })).toHaveCount(0);
});

test('lists lead to one of their children and to an anchor', async ({ phone, page }) => {
  await open(phone, 'anchors');
  await expect(page.getByText('보이는 것: header, card@1, card@2')).toBeVisible();
  await page.getByRole('button', { name: '12번 카드로' }).click();
  // The pattern has no end, so further cards may be in view after these two.
  await expect(page.getByText(/보이는 것: card@12, card@13/)).toBeVisible();

  await page.getByRole('button', { name: '사유 적는 곳으로' }).click();
  await expect(page.getByText('사유를 적어 주세요')).toBeInViewport();
});

test('mentions lead to profiles, a home button leads home', async ({ phone, page, backend }) => {
  await open(phone, 'texts');
  await page.getByRole('link', { name: '@소연' }).dblclick();
  // Two quick presses on a mention may ask for the profile only once. The helper below is a const,
  // which is fine because the test runs after the module has loaded.
  await expect.poll(async () => (await lookups(backend)).length).toBe(1);

  await phone.go('Showroom', { section: 'headers' });
  await page.getByRole('button', { name: '홈으로 가기' }).first().click();
  await expect(phone.tabBar.getByRole('tab', { name: '홈' })).toHaveAttribute('aria-selected', 'true');
});

/**
 * Journal entries without a graphql part yield undefined here and drop out.
 */
const lookups = async (backend: { journal: () => Promise<{ graphql?: { fields: string[] } }[]> }) =>
  (await backend.journal()).filter(({ graphql }) => graphql?.fields.includes('findUserByNickname'));
