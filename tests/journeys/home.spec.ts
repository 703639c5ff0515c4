/*
 * Drives Home in a browser against a backend whose answers the tests can fail, delay or hold. Most
 * tests enter through openHome, which puts the popups away before the tab first opens; those that
 * need a rule, a reload or a popup in between take these steps themselves. scrollTo brings
 * sections that are drawn late into view, and events reads back the analytics that the app has
 * sent. Rules and holds have to stand before the step that sends the request they are meant for.
 */
import type { Locator } from '@playwright/test';
import { expect, test, type people, type Phone } from './fixture';
import { withoutPopups } from './homeSteps';

/**
 * Returns once the shortcuts are drawn and no progress bar is left, so that a test does not scroll
 * through a page that is still filling.
 */
async function openHome(phone: Phone, person: keyof typeof people = 'long-time member') {
  await phone.openAs(person);
  await withoutPopups(phone);
  await phone.tab('홈');
  await expect(phone.page.getByRole('link', { name: '스킨매칭', exact: true })).toBeVisible();
  await expect(phone.page.getByRole('progressbar')).toHaveCount(0);
}

/**
 * Repeats until the target is in view: a wheel turn of 300 px while the target is not in the page
 * yet, a direct scroll once it is. The zero interval retries without a pause.
 */
async function scrollTo({ page }: Phone, target: Locator) {
  // The wheel acts on what lies under the pointer, so the pointer goes to the left edge of the
  // list first, clear of rows that scroll sideways.
  await page.mouse.move(5, 400);
  await expect(async () => {
    // On a busy machine the wheel would run past a row that is drawn late.
    if (await target.count()) await target.first().scrollIntoViewIfNeeded({ timeout: 2000 });
    else await page.mouse.wheel(0, 300);
    await expect(target.first()).toBeInViewport({ timeout: 300 });
  }).toPass({ intervals: [0] });
}

/**
 * Flattens the batches in which analytics arrive and keeps the events of one name. The result
 * covers the whole test so far, so callers compare totals.
 */
const events = async ({ backend }: Phone, name: string) =>
  (await backend.requests('/collect/analytics'))
    .flatMap(({ body }) => body.events)
    .filter((event) => event.name === name);

test('Home scrolls through all its sections, and a second tap on its tab leads back up', async ({
  phone,
  page,
}) => {
  await openHome(phone);
  await scrollTo(phone, page.getByRole('heading', { name: /매칭해 보세요/ }));

  const chip = (name: string) => page.getByRole('tab', { name });
  await scrollTo(phone, chip('스킨/토너'));
  await expect(chip('에센스/앰플/세럼')).toHaveAttribute('aria-selected', 'true');
  // The name must carry a rating with one decimal and a count in brackets, such as 4.5(12).
  await expect(page.getByRole('button', { name: /주름개선.*\d\.\d\(\d+\)/ })).toBeVisible();
  await chip('스킨/토너').click();
  await expect(chip('스킨/토너')).toHaveAttribute('aria-selected', 'true');

  for (const words of [
    /생생한 리뷰/,
    /보습 크림/,
    /지금 신청할 수 있는/,
    /큅플루언서/,
    /인기 크리에이터/,
    /All rights reserved/,
  ]) {
    await scrollTo(phone, page.getByText(words));
  }
  await phone.tab('홈');
  await expect(page.getByRole('button', { name: '검색하기' })).toBeInViewport();
});

test('Home waits neither for the shop nor for what stands on other screens', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await withoutPopups(phone);
  // A minute is far beyond the 8 seconds that Home gets below, so Home can show its shortcuts in
  // time only without these answers. The rules come before the reload, which makes the app ask
  // afresh.
  for (const path of ['/shop/**', '/api/v2.5/user/profile/**', '/api/v2.5/user/agree/**'])
    await backend.rule({ path, delayMs: 60_000 });
  await phone.reload();
  await phone.tab('홈');
  await expect(page.getByRole('link', { name: '스킨매칭', exact: true })).toBeVisible({ timeout: 8000 });
  // The delayed requests would keep the page's connections from the next journey.
  await page.close();
});

test('a Home that could not be loaded says so and can be asked for again', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await withoutPopups(phone);
  // Fails a single request. The next one is answered normally unless another rule is set, as
  // happens below.
  await backend.rule({ field: 'homeContents', status: 500, times: 1 });
  // Home does without cards that are late.
  await backend.rule({ path: '/api/v4/card-view', delayMs: 12_000 });
  await phone.tab('홈');
  await phone.alert.getByRole('button', { name: '취소' }).click();
  // On a slow line the answer comes after the limit, whenever it is asked for.
  await backend.rule({ field: 'homeContents', delayMs: 7000 });
  await page.getByRole('button', { name: /다시/ }).click();
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await expect(page.getByRole('link', { name: '스킨매칭', exact: true })).toBeVisible();
  // Two requests in the whole test: the one that failed and the one that came late. Confirming the
  // alert must not cost a third.
  expect(await backend.asked('homeContents')).toHaveLength(2);
});

test('a Home that opened with the code lists of the last visit gets its banners with the new ones', async ({
  phone,
  page,
}) => {
  await phone.openAs('long-time member');
  await withoutPopups(phone);
  // The reload has to find stored lists, otherwise Home would open without any and the test would
  // miss its case.
  await page.waitForFunction(() => 'codeLists' in localStorage);
  // Held from before the reload, so that Home has just the stored lists to draw from until release
  // is called.
  const release = await phone.hold('codeList');
  await phone.reload();
  await phone.tab('홈');
  await expect(page.getByRole('link', { name: '스킨매칭', exact: true })).toBeVisible();
  await release();
  // Below what shows: they come while nobody reads there.
  await expect(page.getByRole('link', { name: '배너 보기 (1/3)' })).toBeAttached();

  // They also bring another shortcut before the one that the hint points at.
  const hint = page.locator('img[src*="tip_daily_event"]');
  await expect(hint).toBeVisible();
  // The horizontal centre in pixels: a box at x 100 with a width of 40 gives 120. A thing that is
  // not drawn has no box and makes this throw.
  const middle = async (thing: Locator) => {
    const { x, width } = (await thing.boundingBox())!;
    return x + width / 2;
  };
  const target = page.getByRole('link', { name: '출석체크', exact: true });
  // Polled, because the hint has to follow its shortcut when the new one pushes that aside. Less
  // than 50 px between the centres counts as pointing at it.
  await expect.poll(async () => Math.abs((await middle(hint)) - (await middle(target)))).toBeLessThan(50);
});

test('a card of a new kind leaves no gap, and one that cannot be drawn takes nothing along', async ({
  phone,
  page,
  backend,
}) => {
  const card = (seq: number, item: object) => ({ seq, status: 'ACTIVE', type: 'SINGLE', itemList: [item] });
  // The first card has a type of its own, the second a string where a list of tags belongs. The
  // shortcuts must still be in view without scrolling.
  const cardList = [card(150, { type: 'NEW' }), card(160, { type: 'USER_CONTENT', tagList: 'tags' })];
  await backend.rule({ path: '/api/v4/card-view', json: { data: { cardList } } });
  await openHome(phone);
  await expect(page.getByRole('link', { name: '스킨매칭', exact: true })).toBeInViewport();
});

test('the advertising sheet waits for the banners, and a banner that was opened stays away', async ({
  phone,
  page,
}) => {
  const sheet = page.getByRole('dialog', { name: '오늘의 추천' });
  const banners = page.getByRole('dialog', { name: '오늘의 소식' });
  await phone.openAs('long-time member');
  // Puts away just one of the popups that withoutPopups deals with, as this test needs the banners
  // to appear.
  await page.evaluate(() => localStorage.setItem('_MatchingFullPopup', String(Date.now())));
  await phone.tab('홈');
  await expect(banners).toBeVisible();
  await expect(sheet).toBeHidden();
  await banners.getByRole('button', { name: '오늘은 그만 볼래요' }).click();
  await sheet.getByRole('button', { name: '배너 보기 (1/2)' }).click();
  await phone.shows('CommerceHome');
  await page.waitForFunction(() => /homeBannerHistory.*?@1@\d/.test(JSON.stringify(localStorage)));

  await phone.reload();
  await phone.tab('홈');
  // One banner is left of the two, hence 1/1 after 1/2.
  await expect(sheet.getByRole('button', { name: '배너 보기 (1/1)' })).toBeVisible();
  await sheet.getByRole('button', { name: '닫기' }).click();
  await expect(sheet).toBeHidden();
});

test('hot contents play when they are scrolled to, and turn like a magazine', async ({ phone, page }) => {
  await openHome(phone);
  await page.getByRole('button', { name: /달라지는 아침/ }).hover();
  // A sideways turn of the wheel over the card moves the row. Exactly one video may be in the page
  // afterwards.
  await page.mouse.wheel(190, 0);
  await expect(page.locator('video')).toHaveCount(1);

  await page.getByRole('button', { name: /과즙 입술/ }).click();
  await expect(page.getByRole('heading', { name: /과즙 입술/ })).toBeInViewport({ ratio: 1 });
  // Two presses, up and down, yet the check further down expects one volume event.
  await page.evaluate(() => ['up' as const, 'down' as const].forEach((key) => window.device.volumeKey(key)));

  // A drag from x 40 to x 330 turns back to the content before. The gesture is repeated as a
  // whole, since one made too early may go unnoticed.
  await expect(async () => {
    await page.mouse.move(40, 250);
    await page.mouse.down();
    await page.mouse.move(330, 250, { steps: 8 });
    await page.mouse.up();
    await expect(page.getByRole('heading', { name: /달라지는 아침/ })).toBeInViewport({ timeout: 2000 });
  }).toPass();
  // One event for the content that was opened and one for the content turned to. Polled, as
  // analytics arrive later than the screen.
  await expect.poll(async () => (await events(phone, 'Home_show_hotcontents_detail')).length).toBe(2);
  expect(await events(phone, 'Home_click_hotcontents_detail_volume')).toHaveLength(1);

  await page.getByRole('link', { name: '보러 가기' }).click();
  await phone.shows('ShopEvent');
});

test('a page view shares itself, keeps a wish, and follows no id to another address', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  // Put into an address as it is, this id would climb one step and reach card-view instead of a
  // page view.
  await phone.go('PageView', { contentId: '../card-view' });
  await page.getByRole('button', { name: '확인' }).click();
  await phone.shows('Matching');
  // Counts from the start of the test, so Home, which loads its cards from that path, must not be
  // opened before this line.
  expect(await backend.requests(/card-view/)).toEqual([]);

  await phone.go('PageView', { contentId: 7201 });
  const heart = page.getByRole('checkbox', { name: '찜하기' }).first();
  await expect(heart).not.toBeChecked();
  // The first wish fails and has to leave the heart unchecked; the second tap goes through. The
  // single wish_product event below shows that the failed try was not counted.
  await backend.rule({ method: 'POST', path: '/shop/profile/wishes', status: 500, times: 1 });
  await heart.click();
  await phone.alert.getByRole('button').click();
  await expect(heart).not.toBeChecked();
  await heart.click();
  await expect.poll(async () => (await events(phone, 'wish_product')).length).toBe(1);

  await page.getByRole('button', { name: await phone.text('header/share') }).click();
  await expect(page.getByRole('dialog')).toContainText('보습 크림 이야기');
});

test('sections lead to their screens, and Home offers a new skin result once', async ({ phone, page }) => {
  await openHome(phone);
  for (const [name, route] of [
    [/구매하기/, 'ProductDetail'],
    [/베스트 리뷰/, 'RozozaReviewDetail'],
  ] as const) {
    // The text serves for scrolling and the button around it for the press, because the words
    // alone need not be the button's whole name.
    const press = page.getByText(name).first();
    await scrollTo(phone, press);
    await page.getByRole('button').filter({ hasText: name }).first().click();
    await phone.shows(route);
    await expect(phone.alert).toBeHidden();
    await phone.back();
    await phone.shows('Home');
  }

  const offer = page.getByText('내 스킨매칭 결과 보기');
  await phone.go('Home', { skinResultId: 1 });
  await offer.click();
  await phone.shows('SkinMatchingResult');
  await phone.back();
  await phone.shows('Home');
  // Holds both when the offer is gone from the page and when it merely lies out of view.
  await expect(offer).not.toBeInViewport();
});

test('a new member can reach both floating buttons, and is greeted at the first return', async ({
  phone,
  page,
}) => {
  await openHome(phone, 'fresh member');
  const cross = page.getByRole('button', { name: '웰컴 파우치 그만 보기' });
  const cookie = page.getByRole('button', { name: '포춘쿠키 열러 가기' });
  await expect(cookie).toBeVisible();
  const { y, height } = (await cross.boundingBox())!;
  // The lower edge of the cross may touch the top of the cookie but not pass it: a cross at y 500
  // with a height of 24 needs the cookie at 524 or below.
  expect(y + height).toBeLessThanOrEqual((await cookie.boundingBox())!.y);

  const greeting = page.locator('img[src*="toast_2"]');
  await expect(greeting).toHaveCount(0);
  await page.getByRole('link', { name: '출석체크' }).click();
  await expect(page.getByRole('button', { name: '출석 도장 찍기' })).toBeVisible();
  await phone.back();
  await expect(greeting).toBeAttached();
});

test('who comes back the next day finds the campaigns, banners and rankings of that day', async ({
  phone,
  page,
  backend,
}) => {
  // Installed before the app opens, so that the page runs on the clock that is moved on below.
  await page.clock.install();
  await openHome(phone);
  const daysLeft = page.getByText(/^D-\d+$/);
  await scrollTo(phone, daysLeft);
  const [days] = await daysLeft.allInnerTexts();
  const rankings = async () => (await backend.requests('/api/v2.5/user/rankGoods')).length;
  await phone.tab('랭킹');
  await expect.poll(rankings).toBeGreaterThan(0);
  await page.getByText('눌러서 닫기').click();
  await phone.tab('홈');

  await page.evaluate(() => window.device.appState('background'));
  // Backend and page move on by the same 24 hours; with one of them left behind, the two would
  // disagree about the day.
  await backend.passHours(24);
  // Sets the page's date without firing its timers, so the refresh has to come from the return to
  // the foreground.
  await page.clock.setSystemTime(Date.now() + 24 * 3600_000);
  // Counted while the app is in the background, so that a rise afterwards belongs to the return.
  const before = await rankings();
  await page.evaluate(() => window.device.appState('active'));
  await scrollTo(phone, daysLeft);
  // From D-12, slice(2) leaves 12, and the text must now read D-11.
  await expect(daysLeft.first()).toHaveText(`D-${Number(days?.slice(2)) - 1}`);
  await expect.poll(rankings).toBeGreaterThan(before);
});
