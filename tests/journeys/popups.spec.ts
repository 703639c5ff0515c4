import { expect, test } from './fixture';

test('start-up popups come one at a time', async ({ phone, page, backend }) => {
  await backend.rule({ path: '/api/v2.5/user/agree/load', merge: { exists: false } });
  await phone.openAs('long-time member');
  await page.waitForTimeout(1500);
  await page.screenshot({ path: '.cache/p0.png' });
  await phone.tab('홈');
  await page.waitForTimeout(3000);
  await page.screenshot({ path: '.cache/p1.png' });
});
test('two', async ({ phone, page, backend }) => {
  await phone.openAs('long-time member');
  await phone.tab('홈');
  await page.waitForTimeout(3000);
  await page.screenshot({ path: '.cache/p2.png' });
  await page.getByTestId('closeFullBanner').click();
  await page.waitForTimeout(1000);
  await page.screenshot({ path: '.cache/p3.png' });
});
