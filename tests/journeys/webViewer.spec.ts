/*
 * Opens web pages in the app's viewer, which shows them in a frame, and checks which of them may
 * steer the app. The service's own pages and a further site named in the settings are heard; a
 * stranger's page is shown but ignored. Messages are posted from inside the frame, so the app sees
 * them come from the page under test.
 */
import type { Page } from '@playwright/test';
import { onOtherSite } from '../../backend/addresses';
import { expect, test } from './fixture';

const shown = (page: Page) => page.getByTitle('웹 페이지').contentFrame();

/**
 * The callback runs in the frame, where parent is the app's window. Posting from the test's own
 * page would give the message another source and origin.
 */
const tell = (page: Page, kind: 'message' | 'leave', text: string) =>
  shown(page)
    .locator('body')
    .evaluate((_, note) => parent.postMessage(note, '*'), { kind, text });

const send = (page: Page, message: object) => tell(page, 'message', JSON.stringify(message));

test('the terms can be read signed out, and the back key walks back through them', async ({
  phone,
  page,
  backend,
}) => {
  await phone.open();
  await expect(phone.signInScreen).toBeVisible();
  await phone.go('WebViewer', { url: `${backend.url}/web/policy`, isActiveBackBtn: true });
  await shown(page).getByRole('link', { name: '개인정보 처리방침' }).click();
  await expect(shown(page).getByText('1. 수집하는 정보')).toBeVisible();
  await expect(shown(page).locator('p').first()).toHaveCSS('margin-top', '0px');
  // The first press goes back from the privacy page to the terms inside the frame, and only the
  // second leaves the viewer.
  await phone.back();
  await expect(shown(page).getByText('제1조 (목적)')).toBeVisible();
  await phone.back();
  await expect(phone.signInScreen).toBeVisible();
});

test('a page of the service steers the app, unless it needs a newer one', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await phone.go('WebViewer', { url: `${backend.url}/web/playguide` });
  await shown(page).getByRole('button', { name: '친구에게 공유하기' }).click();
  await expect(page.getByRole('dialog', { name: '공유하기' })).toContainText('쿼벨 사용법');
  await phone.back();

  // The slash must be encoded, so that the score stays one segment of the path and can't climb out
  // of it.
  await send(page, { data: 'beginnerShare', score: '../7' });
  await expect(page.getByRole('dialog', { name: '공유하기' })).toContainText('/quiz/share/..%2F7');
  await phone.back();

  // The message also says close, but the version it asks for comes first. The viewer must survive,
  // since the next message is sent from its frame.
  await send(page, { androidVersion: '99.0.0', data: 'close' });
  await phone.alert.getByRole('button', { name: '다음에 할게요' }).click();
  await expect(phone.alert).toBeHidden();
  // Link and close work together: the viewer gives way to the event, so a single back press
  // reaches the tab bar.
  await send(page, { link: 'eventdetail', idx: 1, data: 'close' });
  await phone.shows('EventDetail');
  await phone.back();
  await expect(phone.tabBar).toBeVisible();
});

test('a page under a further site of the service steers the app, too', async ({ phone, page, backend }) => {
  const address = onOtherSite(`${backend.url}/web/playguide`);
  await phone.open();
  // The settings need a loaded page to run in, and are in place before the member is signed in.
  await page.evaluate((settings) => window.device.settings(settings), {
    OWN_SITES: `https://pages.example, ${address}`,
    HOME_URL: `${backend.url}/web/`,
  });
  await phone.openAs('long-time member');
  await phone.go('WebViewer', { url: address });
  await expect(shown(page).getByRole('button', { name: '친구에게 공유하기' })).toBeVisible();
  await send(page, { data: 'beginnerShare', score: 7 });
  const dialog = page.getByRole('dialog', { name: '공유하기' });
  // The shared address is built on HOME_URL, not on the other site that sent the message.
  await expect(dialog).toContainText(`${backend.url}/web/quiz/share/7`);
});

test("a stranger's page is shown under its name but not heard, and a script address is not opened", async ({
  phone,
  page,
}) => {
  const body = `<script>
    try { document.write(parent.localStorage.length) } catch { document.write('locked out') }
  </script>`;
  // The Punycode form of the address opened below. Shown this way, the name can't pass for the
  // Latin spelling.
  const host = 'xn--strnger-4fg.example';
  await page.route(`http://${host}/`, (route) => route.fulfill({ contentType: 'text/html', body }));
  await phone.openAs('long-time member');
  // The "a" is a Cyrillic one.
  await phone.go('WebViewer', { url: 'http://str\u0430nger.example/' });
  await expect(shown(page).getByText('locked out')).toBeVisible();
  // Starts listening before anything is sent. The timeout lets the app's own listeners handle the
  // event first, so the checks after it don't pass merely because they came too early.
  const delivered = page.evaluate(
    () => new Promise((resolve) => addEventListener('message', () => setTimeout(resolve))),
  );
  await expect(page.getByText(host, { exact: true })).toBeVisible();
  await shown(page).locator('body').click();
  await tell(page, 'leave', 'vellumix://share?qiv_link=rank');
  await send(page, { data: 'close' });
  await delivered;
  // Nor does it lose itself when it calls an app.
  for (const app of ['vellumix://share?qiv_link=rank', 'cardapp://pay'])
    await shown(page)
      .locator('body')
      .evaluate((_, address) => location.assign(address), app);
  await expect(shown(page).getByText('locked out')).toBeVisible();
  expect(await page.evaluate(() => window.device.screen())).toBe('WebViewer');

  // Led back to the app, the frame stays empty: the app in it would open this page again.
  await page.frames()[1]!.goto(page.url());
  await expect(shown(page).locator('body')).toBeEmpty();

  await phone.back();
  await phone.go('WebViewer', { url: 'javascript:alert(1)' });
  await expect(page.getByRole('button', { name: await phone.text('error/retry') })).toBeVisible();
  // No frame may be made for a script address, not even beside the error.
  await expect(page.locator('iframe')).toHaveCount(0);
});
