/*
 * Covers what surrounds the screens: the tab bar, the back key, the notice of a new version, the
 * reports to analytics, and starts with damaged or full storage. The journeys sign in first and
 * then move by tabs, by `phone.go` or by the back key, checking after each move which screen
 * shows. Several of them depend on waiting for the app to have listened, stored or reported
 * something before the next step.
 */
import { expect, test, type Backend } from './fixture';

test('five tabs lie at the bottom, and the one that shows says so', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  const tabs = phone.tabBar.getByRole('tab');
  const chosen = phone.tabBar.getByRole('tab', { selected: true });
  expect(await tabs.evaluateAll((all) => all.map((tab) => tab.ariaLabel))).toEqual([
    '홈',
    '랭킹',
    '매칭',
    '스토어',
    '마이',
  ]);
  await expect(chosen).toHaveAccessibleName('매칭');

  // News of the shop are marked until the tab was entered, also tomorrow.
  const news = tabs.nth(3).locator('img[src*="gnb_new"]');
  await expect(news).toBeVisible();
  await phone.tab('스토어');
  await phone.shows('Store');
  await expect(chosen).toHaveAccessibleName('스토어');
  await expect(news).toBeHidden();
  await phone.reload();
  // An enabled tab proves that the bar is back after the reload. Without this wait, the mark would
  // count as hidden on a page that is still empty.
  await expect(tabs.nth(3)).toBeEnabled();
  await expect(news).toBeHidden();

  await phone.tab('랭킹');
  await page.getByText('눌러서 닫기').click();
  const best = page.getByRole('link', { name: /^1 / });
  await expect(best).toBeInViewport();
  // The wheel turns whatever lies under the pointer, so the mouse has to be over the list first.
  await page.mouse.move(180, 450);
  await page.mouse.wheel(0, 1400);
  await expect(best).not.toBeInViewport();
  // Pressing the tab that is already open takes its list back to the top.
  await phone.tab('랭킹');
  await expect(best).toBeInViewport();
});

test('screens above the tabs can carry the same bar', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await phone.go('Showroom', { section: 'tabs' });
  // More than one bar can be in the page at once, so only a visible tab is taken.
  await page.getByRole('tab', { name: '마이' }).locator('visible=true').first().click();
  await phone.shows('MyQiv');
  await expect(phone.tabBar.getByRole('tab', { selected: true })).toHaveAccessibleName('마이');
});

test('the back key asks on the first tab, and for two seconds a second press closes the app', async ({
  phone,
  page,
}) => {
  await phone.openAs('long-time member');
  // The app listens to the key a moment after its start, just before it keeps its options.
  await page.waitForFunction(() => localStorage.getItem('options'));
  await phone.go('Notification');
  await phone.shows('Notification');
  // The browser's own button is the same key.
  await page.goBack();
  await phone.shows('Matching');

  // It passes over an entry of history that nobody has touched, as Playwright doesn't: a touch adds one, which stays.
  const client = await page.context().newCDPSession(page);
  // Gives the id of the browser's current history entry, which tells entries apart even when their
  // addresses are the same.
  const entry = async () => {
    const { entries, currentIndex } = await client.send('Page.getNavigationHistory');
    return entries[currentIndex]?.id;
  };
  const untouched = await entry();
  await phone.tab('매칭');
  // The entry is added a moment after the touch, so its id is read only once it has changed.
  await expect.poll(entry).not.toBe(untouched);
  const touched = await entry();
  for (const name of ['Notification', 'Recent']) await phone.go(name);
  // From Recent the way back leads over Notification to Matching. After each step the browser must
  // stand on the touched entry again, so that the next press still reaches the app.
  for (const name of ['Notification', 'Matching']) {
    await page.goBack();
    await phone.shows(name);
    await expect.poll(entry).toBe(touched);
  }

  const question = page.getByText('한 번 더 누르면 앱이 종료돼요');
  // After 2.1 seconds the question is gone and the press forgotten, so the second round starts
  // afresh and asks again instead of closing the app.
  for (const _ of ['first', 'too late to be the second']) {
    await phone.back();
    await expect(question).toBeInViewport();
    await page.waitForTimeout(2100);
    await expect(question).not.toBeInViewport();
  }
  await phone.back();
  await phone.back();
  await page.getByRole('dialog').getByRole('button', { name: '다시 열기' }).click();
  await expect(phone.tabBar).toBeVisible();
});

test('a new version is told above every screen, and can wait', async ({ phone }) => {
  await phone.openAs('long-time member');
  await phone.go('Showroom', { section: 'notices' });
  await phone.page.getByRole('button', { name: '새 버전 알리기' }).click();
  await expect(phone.alert).toContainText('새 버전에서 만날 수 있어요');
  // The back key neither answers this notice nor leaves the screen below it.
  await phone.back();
  await expect(phone.alert).toBeVisible();
  await phone.alert.getByRole('button', { name: '다음에 할게요' }).click();
  await expect(phone.alert).toBeHidden();
  await phone.shows('Showroom');
});

type Event = { name?: string; properties?: { screen_name?: string } };

/**
 * Lists the reported screen names in the order in which their requests and events arrived.
 */
const screenViews = async (backend: Backend) =>
  (await backend.requests('/collect/analytics'))
    .flatMap(({ body }): Event[] => body.events)
    .filter(({ name }) => name === 'screen_view')
    .map(({ properties }) => properties?.screen_name);

test('analytics hear of every screen, but not of a second cosmetic above the first', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await phone.tab('스토어');
  await phone.shows('Store');
  for (const goodsNo of [10001, 10002]) {
    await phone.go('CosmeticsDetail', { shopId: 10, goodsNo });
    // Leaves the app time to report the first cosmetic before the second covers it, so a report
    // too many would show in the list.
    await page.waitForTimeout(300);
  }
  for (const under of ['CosmeticsDetail', 'Store']) {
    await phone.back();
    await phone.shows(under);
  }

  // Two cosmetics are opened and one is uncovered again, yet CosmeticsDetail appears once, while
  // Store appears a second time on the return. The list is compared whole, so an extra report
  // fails the test.
  await expect
    .poll(() => screenViews(backend))
    .toEqual(['SocialLogin', 'Matching', 'Store', 'CosmeticsDetail', 'Store']);
});

// Every key that the app writes, the record of the query cache among them.
const keys =
  `persist:root options history search_cosmetic_history timejumpevent AUTH_RESULT first_open rankConditions
  _banner _fullBannerVisibility _MatchingFullPopup INTRO_BANNER_FULL_SIZE userId settings tutorial dev watchedVideos
  REACT_QUERY_OFFLINE_CACHE`.split(/\s+/);

test('the app starts whatever it finds on the phone', async ({ phone, page }) => {
  // Four starts, each with all keys spoiled, and a fifth after them need more than the usual time;
  // `slow` triples it.
  test.slow();
  await phone.openAs('long-time member');
  for (const junk of [
    '{"a":',
    '7',
    '[null]',
    '{"target":{},"persistContent":"{\\"redDot\\":{\\"commonCodeRedDot\\":3}}"}',
  ]) {
    // The function runs in the page and can't see the test's variables, so keys and text are
    // handed over. The texts range from broken JSON to valid JSON of an unexpected shape.
    await page.evaluate(([names, text]) => names.forEach((name) => localStorage.setItem(name, text)), [
      keys,
      junk,
    ] as const);
    await phone.reload();
    await phone.tab('홈');
    await phone.shows('Home');
  }

  // This record is kept out of the keys above because losing it has another outcome: the app
  // starts, but nobody is signed in.
  await page.evaluate(() => localStorage.setItem('auth.user', '{'));
  await phone.reload();
  await expect(phone.signInScreen).toBeVisible();
});

test('a full phone keeps nobody out', async ({ phone, page }) => {
  await page.addInitScript(() => {
    // Replacing the method on the prototype reaches both local and session storage. Reading goes
    // on working; only writing fails.
    Storage.prototype.setItem = () => {
      throw new DOMException('full', 'QuotaExceededError');
    };
  });
  await phone.openAs('long-time member');
  await phone.tab('홈');
  await phone.shows('Home');
});

test('the column follows a window that is made narrower', async ({ phone, page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await phone.openAs('long-time member');
  // The window shrinks without a reload, so the layout must follow the resize itself. The ratio of
  // 0.99 leaves room for rounding.
  for (const width of [700, 360]) {
    await page.setViewportSize({ width, height: 800 });
    await expect(phone.tabBar).toBeInViewport({ ratio: 0.99 });
  }
});
