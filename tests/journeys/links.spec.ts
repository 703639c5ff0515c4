/*
 * Drives the app on an emulated phone through links and push messages and checks which screen each
 * one ends on. A journey opens the app as some person, hands a URL to window.device.link or a
 * payload to window.device.push inside the page, then waits with phone.shows. The same kinds of
 * input are tried on an app that is running, one that has come back to the front and one that is
 * closed. Steps back count the pages that were opened, because a page too many or too few would
 * change what they uncover.
 */
import { world } from '../../backend/world';
import { expect, test, type Phone } from './fixture';

const product = 'https://go.example/?link=product&shopId=1&goodsNo=2';
/**
 * The URL goes in as an argument because the callback runs inside the page, where the variables of
 * this module don't exist.
 */
const follow = ({ page }: Phone, url: string) => page.evaluate((link) => window.device.link(link), url);

test('links of every kind open their screen in the running app', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  const roads = [
    ['CosmeticsDetail', () => follow(phone, product)],
    ['ProductDetail', () => follow(phone, 'vellumix://share?qiv_link=productDetail&qiv_productId=120000001')],
    ['FeedDetail', () => follow(phone, 'https://go.example/?type=feed&feedId=4')],
    ['WebViewer', () => follow(phone, 'https://go.example/?link=web&target=http%3A%2F%2Fstranger.example')],
    [
      'WebViewer',
      () => follow(phone, 'vellumix://share?qiv_link=web&qiv_target=http%3A%2F%2Fstranger.example'),
    ],
    [
      'EventDetail',
      () => page.evaluate(() => window.device.push({ link: 'eventdetail', idx: '5' }, { tap: true })),
    ],
  ] as const;
  for (const [screen, road] of roads) {
    await road();
    await phone.shows(screen);
    // One step back has to uncover Matching. This shows that the link put a single page on top,
    // and gives the next road the same start.
    await phone.back();
    await phone.shows('Matching');
  }
});

test('after three returns to the front one link, pressed three times, opens one screen', async ({
  phone,
  page,
}) => {
  await phone.openAs('long-time member');
  // A link listener added again at each return would be there several times by now, and would open
  // several screens for one link.
  for (const _ of [1, 2, 3]) {
    await page.evaluate(() => {
      window.device.appState('background');
      window.device.appState('active');
    });
  }
  // The three presses share one evaluate and have no await between them, so the app can't finish
  // opening the first screen before the third press comes.
  await page.evaluate((link) => {
    for (const _ of [1, 2, 3]) window.device.link(link);
  }, product);
  await phone.shows('CosmeticsDetail');
  await phone.back();
  await phone.shows('Matching');
});

test('shared links that follow each other quickly each open their own page', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  const products = world.products.all().slice(0, 2);
  // With products A and B the order is A, B, A. The last link repeats an address that was already
  // followed, but not directly before, so it must count as a new wish.
  for (const { id, name } of [...products, products[0]!]) {
    await follow(phone, `vellumix://share?qiv_link=productDetail&qiv_productId=${id}`);
    await expect(page.getByText(name).last()).toBeInViewport();
  }
  // Three pages lie on the stack. Two steps back, one for each product, leave the first
  // ProductDetail, and the third step reaches Matching. Had the second link to A only returned to
  // its old page, the stack would run out earlier.
  for (const _ of products) await phone.back();
  await phone.shows('ProductDetail');
  await phone.back();
  await phone.shows('Matching');
});

test('a link offers a matching, and only a press makes it', async ({ phone, page, backend }) => {
  await phone.openAs('long-time member');
  const { shopId, goodsNo } = world.cosmetics.find(({ flags }) => Boolean(flags))!;
  await follow(phone, `https://go.example/?link=goingCosmeticMatching&shopId=${shopId}&goodsNo=${goodsNo}`);
  const begin = page.getByRole('button', { name: '매칭해 보기' });
  await expect(begin).toBeVisible();
  // Checked once the button is visible, when the link has done its work: following it must not
  // have saved anything yet.
  expect(await backend.asked('saveGoodsMatch')).toEqual([]);
  await begin.click();
  await phone.shows('CosmeticMatchingResult');
});

test('links lead to every tab, also from a page that covers them; unknown ones end on Matching without a message', async ({
  phone,
  page,
}) => {
  await phone.openAs('long-time member');
  const roads = [
    ['Store', 'vellumix://share?qiv_page=Store'],
    ['Rank', 'vellumix://share?qiv_page=Rank'],
    ['Home', 'https://go.example/?type=homescroll&scrollTo=3'],
    ['Rank', 'https://go.example/?type=navigation&page=Rank'],
    ['Matching', 'https://go.example/?link=unheard'],
  ] as const;
  for (const [tab, url] of roads) {
    await follow(phone, url);
    await phone.shows(tab);
    // Covers the tab before the next link, so from the second road on, and for the push after the
    // loop, the app has to leave a page that lies on top.
    await phone.go('FeedDetail', { feedId: 3063 });
  }
  await page.evaluate(() => window.device.push({ link: 'unheard' }, { tap: true }));
  await phone.shows('Matching');
  await expect(phone.alert).toBeHidden();
});

test('what opens a closed app leads on after the start', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  const roads = [
    ['CosmeticsDetail', () => follow(phone, product)],
    ['TrendDetail', () => follow(phone, 'vellumix://share?qiv_link=trendDetail&qiv_trendId=3')],
    [
      'YourQiv',
      () => page.evaluate(() => window.device.push({ link: 'yourqiv', yourId: '5' }, { tap: true })),
    ],
  ] as const;
  for (const [screen, road] of roads) {
    // Closing again in every round makes each road start the app, and the screen of the road
    // before can't satisfy the check.
    await page.evaluate(() => window.device.close());
    await road();
    await phone.shows(screen);
  }
});

test('a link outlives a start that fails, but not the person who followed it', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await page.evaluate(() => window.device.close());
  // Set while the app is closed, so the start caused by the link meets the failure. It holds for
  // one request, so the start after the alert gets through.
  await backend.rule({ path: '/api/v3/auth/checkversion', status: 500, times: 1 });
  await follow(phone, product);
  // The link isn't followed a second time here, so CosmeticsDetail can only come from the link
  // kept since the failed start.
  await phone.alert.getByRole('button').click();
  await phone.shows('CosmeticsDetail');

  await phone.signOut();
  const registrations = async () =>
    (await backend.variablesOf('updateUserPushToken')).map(({ pushToken }) => pushToken);
  const before = await registrations();
  await phone.openAs('friend');
  // From then on every link has been followed.
  await expect.poll(async () => (await registrations()).length).toBeGreaterThan(before.length);
  // What is still sent to the one who left reaches nobody.
  expect(before).not.toContain((await registrations()).at(-1));
  // CosmeticsDetail here would mean that the link of the person who left was followed for the
  // friend.
  expect(await page.evaluate(() => window.device.screen())).toBe('Matching');
});

test('a message that comes while the app is in front waits in the tray', async ({ phone, page, backend }) => {
  await phone.openAs('long-time member');
  // From then on the server knows where messages go.
  const registered = async () =>
    (await backend.requests(/graphql/)).some(({ graphql }) =>
      graphql?.fields.includes('updateUserPushToken'),
    );
  await expect.poll(registered).toBe(true);

  const payload = { title: '새 댓글', message: '답글이 달렸어요', push_id: 'p7', link: 'feeds', feedId: '3' };
  // Without the tap option the message isn't opened on arrival. It shows up as a notification, and
  // pressing that is what follows its link.
  await page.evaluate((data) => window.device.push(data), payload);
  await page.getByRole('status', { name: '알림' }).getByRole('button', { name: '새 댓글' }).click();
  await phone.shows('FeedDetail');
});
