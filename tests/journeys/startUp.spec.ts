/*
 * Drives the app through its start under differing conditions: a remembered or refused sign-in,
 * blocked storage, a slow or closed service, updates, an advertisement and a lost chunk of code. A
 * journey sets its rules on the back end first, then opens or reloads the phone, and looks at
 * which of alert, sign-in screen or tab bar comes up. Where a second start needs other answers,
 * the first rule is limited by `times: 1` or removed by `clearRules`. The requests that the back
 * end has recorded show what the app asked for and how often.
 */
import { button } from './controls';
import { expect, test } from './fixture';

const SETTINGS = '/content/settings/start.json';
const VERSION = '/api/v3/auth/checkversion';
const AD_LIST = '/api/v4/client/initiative';

/**
 * Makes a rule for the version check only. Callers can spread it to add `times: 1`, as the update
 * journey does.
 */
const version = (data: object) => ({ path: VERSION, merge: { data: { version: data } } });

test('a signed-in person is still signed in tomorrow, until somebody else takes the phone', async ({
  phone,
  backend,
}) => {
  await phone.openAs('long-time member');
  await phone.reload();
  await expect(phone.tabBar).toBeVisible();

  await phone.openAs('friend');
  await phone.reload();
  await expect(phone.tabBar).toBeVisible();
  const checks = await backend.requests('/api/v3/auth/verifytoken');
  // A token is three parts joined by dots. The middle one holds its claims as JSON in Base64, and
  // the email among them says whose session was checked.
  const people = checks.map(({ body }) => JSON.parse(atob(body.idToken.split('.')[1])).email);
  // The Set drops repeats but keeps the order of first appearance, so a person may be checked
  // several times as long as the member comes before the friend.
  expect([...new Set(people)]).toEqual(['member@example.com', 'friend@example.com']);
});

test('a browser that blocks site data opens the app all the same, and what is allowed counts', async ({
  phone,
  page,
  backend,
}) => {
  // An init script runs before the page's own scripts at each navigation, so the app never gets
  // hold of working storage, not even while its modules load.
  await page.addInitScript(() => {
    // Parsing this text throws, so merely reading `window.localStorage` fails, as it does in a
    // browser that blocks site data. A getter that gave null would test something milder.
    const blocked = { get: () => JSON.parse('blocked') };
    Object.defineProperties(window, { localStorage: blocked, sessionStorage: blocked });
  });
  // Where the servers are is otherwise kept there.
  const server = 'http://localhost:4000';
  // Without storage the app turns to this fixed server, so its requests are sent on to the test's
  // own back end, with only the host swapped, and answered from there.
  await page.route(`${server}/**`, async (route, request) =>
    route.fulfill({ response: await route.fetch({ url: request.url().replace(server, backend.url) }) }),
  );
  await phone.open();
  await expect(phone.signInScreen).toBeVisible();

  await phone.openAs('long-time member');
  await phone.go('SelfieCamera');
  await expect(phone.alert).toContainText('카메라 권한');
  // The alert moving on from the camera to the pictures shows that the first permission counted,
  // although nothing can be stored.
  await button(page, '허용').click();
  await expect(phone.alert).toContainText('사진·동영상 권한');
  await phone.signOut();
});

test('a member waits for nothing that the first screen does not need', async ({ phone, backend }) => {
  await phone.openAs('long-time member');
  // Everything is held for ten seconds except the four paths below. If the start waited for any
  // further request, the tab bar would be that late.
  await backend.rule({ delayMs: 10_000 });
  const needed = [SETTINGS, VERSION, '/securetoken.googleapis.com/v1/token', '/api/v3/auth/verifytoken'];
  for (const path of needed) await backend.rule({ path, delayMs: 0 });
  await phone.reload();
  await expect(phone.tabBar).toBeVisible();
  // The delayed requests would keep the page's connections from the next journey.
  await phone.page.close();
});

test('whom the back end does not let in may try again, and so may others', async ({
  phone,
  page,
  backend,
}) => {
  await phone.open();
  await page.evaluate(() => window.device.signIn('unverified@example.com'));
  await expect(page.getByText(await phone.text('verify-id-token-failed'))).toBeVisible();
  await page.evaluate(() => window.device.signIn('refused@example.com'));
  await expect(phone.alert).toContainText(await phone.text('system/restart'));
  await phone.alert.getByRole('button').click();
  await expect(phone.signInScreen).toBeVisible();

  await phone.openAs('long-time member');
  // One check each for the unverified, the refused and the long-time member makes three.
  expect(await backend.requests('/api/v3/auth/verifytoken')).toHaveLength(3);

  // Set after the count and for one request only, this meets the check that the reload makes for a
  // person who is already signed in.
  await backend.rule({ path: '/api/v3/auth/verifytoken', times: 1, json: { reason: 'busy' } });
  await phone.reload();
  await expect(page.getByText(await phone.text('verify-id-token-failed'))).toBeVisible();
});

test('on a new phone the sign-in screen counts to the number of the settings file', async ({
  phone,
  page,
  backend,
}) => {
  // The end count of 100 is read out as 1,000,000, ten thousand times as much. The start lies
  // above the end here, so the counter has to cope with going down.
  await backend.rule({ path: SETTINGS, json: { startCount: '500', endCount: '100' } });
  await phone.open();
  await expect(phone.signInScreen).toBeVisible();
  await expect(page.getByLabel(/1,?000,?000/)).toBeVisible();
});

test('maintenance keeps the app closed', async ({ phone, page, backend }) => {
  const off = { serverStatus: 'offline', maintenanceMsg: '오늘 밤 3시까지 점검해요' };
  await backend.rule({ path: SETTINGS, json: off });
  await phone.open();
  await expect(phone.alert).toContainText('오늘 밤 3시까지 점검해요');
  // The back key must not take the notice away, as its OK button is pressed right afterwards.
  await phone.back();
  await phone.alert.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('쿼벨을 닫았어요')).toBeVisible();
  // The settings file alone decides on maintenance, before the app asks for its version.
  expect(await backend.requests(VERSION)).toEqual([]);

  // The rule has to go before the app is opened again, or the same notice would return.
  await backend.clearRules();
  await page.getByRole('button', { name: '다시 열기' }).click();
  await expect(phone.signInScreen).toBeVisible();
});

test('while the service is being checked, the app says so and closes', async ({ phone, page, backend }) => {
  // C00 at 9.0.0 would call for an update as well, as 1.0.1 does in the next journey. The message
  // shown proves that the check goes first.
  await backend.rule(version({ checked: true, checkMessage: '서비스를 살펴보고 있어요', C00: '9.0.0' }));
  await phone.open();
  await expect(phone.alert).toContainText('서비스를 살펴보고 있어요');
  await phone.alert.getByRole('button').click();
  await expect(page.getByText('쿼벨을 닫았어요')).toBeVisible();
});

test('a needed update leads to the store only, an offered one can wait', async ({
  phone,
  page,
  context,
  backend,
}) => {
  // A blank page on the app's own server stands in as the store, so the address that gets opened
  // can be compared exactly.
  const store = `${phone.url}/blank`;
  const offered = { C10: '1.10.0', C11: store, C13: '새 랭킹을 만나 보세요' };
  // Both an offer and a need are sent, and the need must win: its text shows and the button for
  // later stays hidden.
  await backend.rule({ ...version({ ...offered, C00: '1.0.1', C01: store, C03: '꼭 필요해요' }), times: 1 });
  await phone.open();
  await expect(page.getByText('꼭 필요해요')).toBeVisible();
  const later = page.getByRole('button', { name: await phone.text('update/freeSkip') });
  await expect(later).toBeHidden();
  // The wait begins before the click, since the new page could otherwise open before anybody
  // listens.
  const opened = context.waitForEvent('page');
  await page.getByRole('button', { name: await phone.text('version/app/update') }).click();
  expect((await opened).url()).toBe(store);

  await context.route('**/store/apps/**', (route) => route.fulfill({ body: 'The store' }));
  // A browser has no use for a `market:` address, so the app must open the store's web page
  // instead, which the route above answers without the network.
  await backend.rule({ ...version({ C00: '1.0.1', C01: 'market://details' }), times: 1 });
  await phone.reload();
  const onTheWeb = context.waitForEvent('page');
  await page.getByRole('button', { name: await phone.text('version/app/update') }).click();
  await expect((await onTheWeb).getByText('The store')).toBeVisible();

  await backend.rule(version(offered));
  await phone.reload();
  await expect(page.getByText('새 랭킹을 만나 보세요')).toBeVisible();
  await later.click();
  await expect(phone.signInScreen).toBeVisible();
});

test('on a slow line the app shows its sign until it may open', async ({ phone, page, backend }) => {
  await backend.rule({ path: VERSION, delayMs: 4000 });
  await phone.open();
  // Once the request has arrived, its answer is still up to four seconds away, which is the time
  // in which the sign must lie on top.
  await expect.poll(() => backend.requests(VERSION)).toHaveLength(1);
  // Only what nothing covers can be pressed.
  await page.locator('#intro').click({ trial: true });
  await expect(phone.signInScreen).toBeVisible();
});

test('an advertisement has its time before the app opens', async ({ phone, page, backend }) => {
  // Taken as milliseconds, the dates run from 1970 to 2096, so the advertisement is current
  // whenever the test runs.
  const ad = { seq: 1, type: 'INTRO_BANNER_FULL_SIZE', status: 'ACTIVE', startDate: 0, endDate: 4e12 };
  // The first entry has neither a picture nor any time, and must not keep the second from its 500
  // milliseconds.
  const target = [
    { ...ad, idx: 1, duration: 0 },
    { ...ad, idx: 2, seq: 2, path: 'intro_spring.png', duration: 500 },
  ];
  await backend.rule({ path: AD_LIST, json: { data: { target, lastSeq: 2, continuation: false } } });
  await phone.open();
  const picture = page.locator('img[src*="intro_spring"]');
  await expect(picture).toBeVisible();
  await expect(phone.signInScreen).toBeVisible();
  await expect(picture).toBeHidden();

  // Known by now, it shows without waiting for the server; its picture is not waited for without end.
  await backend.clearRules();
  await backend.rule({ path: AD_LIST, drop: true });
  await backend.rule({ path: '/content/ad/**', delayMs: 20_000 });
  await phone.reload();
  // Being attached is enough here: the file is held back for 20 seconds, and an image without its
  // data may have no size and so not count as visible.
  await expect(picture).toBeAttached();
  await expect(phone.signInScreen).toBeVisible();
});

test('a screen whose code got lost on the way comes at the second try', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  // Only the first request for the chunk fails. The retry must therefore really ask for the code
  // again instead of repeating the failure it remembers.
  await page.route('**/assets/SignIn-*', (route) => route.abort(), { times: 1 });
  await phone.go('SignIn');
  await page.getByRole('button', { name: await phone.text('error/retry') }).click();
  await expect(page.getByRole('textbox').first()).toBeVisible();
});
