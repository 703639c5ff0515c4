/*
 * Journeys through the member's own pages: exchanging points for shopping money, histories with
 * values that the app doesn't know, and pages whose data changes or cannot be read. The backend's
 * records are altered directly or its answers replaced by rules, and the screen must then neither
 * lose what it knew nor claim what it doesn't know. Where a rule is set after a page has loaded,
 * it is meant for the next read alone, so these lines cannot trade places.
 */
import { world } from '../../backend/world';
import { expect, test } from './fixture';

test('an exchange shows in both balances and both histories, once', async ({ phone, page, backend }) => {
  await phone.openAs('long-time member');
  await phone.go('MyQiv', { tab: 1 });
  await page.getByRole('link', { name: '1,250 큅포인트' }).click();
  await page.getByRole('button', { name: '쇼핑머니로 전환' }).click();
  await expect(page.getByText('1,250P').last()).toBeVisible();

  // Goes through the form once and closes the alert with the outcome. The first two outcomes leave
  // the form open, so the next call can start from the same place.
  async function exchangeAll(outcome: string) {
    await page.getByRole('checkbox', { name: '모두 전환' }).click();
    await page.getByRole('button', { name: '전환하기' }).click();
    await expect(phone.alert).toContainText(outcome);
    await phone.alert.getByRole('button').click();
  }
  // Spent on another phone.
  const spent = { userId: 1001, amount: -100, reason: 'exchange', at: Date.now() };
  // The form still counts on 1,250 points while the backend now has 1,250 - 100 = 1,150, so the
  // exchange is refused and the balance has to be read again.
  world.pointEntries.add({ id: world.pointEntries.nextId(), ...spent });
  await exchangeAll('전환을 마치지 못했어요');
  await expect(page.getByText('1,150P').last()).toBeVisible();
  // After a server error the app cannot know whether the points are gone, so it must say just
  // that.
  await backend.rule({ field: 'shopExchangePoint', times: 1, status: 500 });
  await exchangeAll('전환됐는지 확인하지 못했어요');
  // Of the 1,150 points 1,100 are exchanged; the other 50 remain and are looked for further down.
  await exchangeAll('1,100원');

  await phone.shows('MyQivPoint');
  await page.getByRole('tab', { name: '사용' }).click();
  // One entry for three attempts: neither the refused nor the failed one may appear in the
  // history.
  await expect(page.getByRole('article').filter({ hasText: '-1,100P' })).toHaveCount(1);
  await phone.back();
  // Without `exact` this would also match a balance such as 1,250 or 1,150, which ends in the same
  // characters.
  await expect(page.getByRole('link', { name: '50 큅포인트', exact: true })).toBeVisible();
  await page.getByRole('link', { name: '5,880 쇼핑머니' }).click();
  await expect(page.getByRole('article').first()).toContainText(/\+1,100원.*큅포인트에서 전환/);
});

test('money that went in a new way, and what was hidden for a new reason, are told in known words', async ({
  phone,
  page,
  backend,
}) => {
  // The status group is one that the app has no words for. The entry must nevertheless be listed
  // as 3,000 won spent.
  const entry = {
    accumulationAmt: 3000,
    registerYmdt: '2026-01-05 10:00:00',
    accumulationStatusGroupType: 'NEW',
  };
  await backend.rule({ path: '/shop/profile/shopping-money/history', json: { totalAmt: 0, items: [entry] } });
  // Gives every post of the member the new reason, which the page must show as "other".
  for (const { id } of world.posts.where('userId', 1001)) world.posts.update(id, { useYn: 'H' });
  await phone.openAs('long-time member');
  await phone.go('ShoppingMoney');
  await page.getByRole('tab', { name: '사용' }).click();
  await expect(page.getByText('-3,000원')).toBeVisible();
  await phone.go('MyWrite');
  await expect(page.getByText('사유: 기타').first()).toBeVisible();
});

test('the own profile stays when it cannot be read again', async ({ phone, page, backend }) => {
  await phone.openAs('long-time member');
  await phone.go('MyQiv');
  await page.getByRole('link', { name: '최근 본 영상' }).click();
  await expect(page.getByRole('link', { name: /조회수/ }).first()).toBeVisible();
  // Set without `times`, so every read of the count from now on fails, while the number on the
  // page comes from before.
  await backend.rule({ field: 'myFeedsCount', status: 500 });
  await phone.back();
  // Waits until the failed answer has really been given; otherwise the check below could pass
  // before the new read had any effect.
  await expect.poll(async () => (await backend.journal()).some(({ status }) => status === 500)).toBe(true);
  // The count must begin with 1 to 9, so falling back to zero would fail.
  await expect(page.getByRole('link', { name: /^피드 [1-9]/ })).toBeVisible();
});

test('a look at another tab brings the own page up to date, however short it was', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await phone.tab('마이');
  await expect(page.getByRole('link', { name: /^피드 [1-9]/ })).toBeVisible();
  // Changes one number in the otherwise real answer. 321 can therefore only appear if the page has
  // read its count again.
  await backend.rule({ field: 'myFeedsCount', merge: { data: { myFeedsCount: 321 } } });
  // A slow phone takes the second press right after it has drawn what the first one did.
  await phone.tabBar.evaluate((bar) => {
    const [away, back] = [2, 4].map((index) => bar.querySelectorAll<HTMLElement>('[role=tab]')[index]!);
    // The observer runs inside the page, right after the own tab has lost its selection, which is
    // sooner than a press sent from the test could arrive. It disconnects first, because the press
    // changes the same attribute again.
    const drawn = new MutationObserver(() => {
      drawn.disconnect();
      back!.click();
    });
    drawn.observe(back!, { attributeFilter: ['aria-selected'] });
    away!.click();
  });
  await expect(page.getByRole('link', { name: '피드 321' })).toBeVisible();
});

test('what could not be read is not shown as nothing owned', async ({ phone, page, backend }) => {
  await phone.openAs('long-time member');
  // Each row holds a page, the request that fails for it and the text that shows what is owned.
  // The texts demand a real amount, so an empty or zero page doesn't pass.
  for (const [route, request, owned] of [
    ['MyQivPoint', { field: 'shopPointHistory' }, /^1,250P$/],
    ['MyCoupon', { path: '/shop/profile/coupons' }, /보유 쿠폰 [1-9]/],
    ['MyShopping', { field: 'shopUserPoints' }, /^1,250$/],
    ['PersonalColorHistory', { field: 'listPersonalColorHistory' }, /^기록 편집$/],
  ] as const) {
    await backend.rule({ ...request, status: 500 });
    await phone.go(route);
    const retry = page.getByRole('button', { name: await phone.text('error/retry') });
    await expect(retry).toBeVisible();
    // The failure has no limit, so it must be lifted before the retry.
    await backend.clearRules();
    await retry.click();
    await expect(page.getByText(owned).last()).toBeVisible();
    await phone.back();
  }
  // One request can carry several events, hence the flattening. The shopping page was loaded
  // twice, once in vain, but must count as shown once.
  const shows = (await backend.requests('/collect/analytics'))
    .flatMap(({ body }) => body.events)
    .filter(({ name }) => name === 'Myshopping_show_main');
  expect(shows).toHaveLength(1);
});
