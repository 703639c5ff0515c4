import { expect, test } from './fixture';

test('the five tabs', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await expect(phone.tabBar).toBeVisible();
  await page.screenshot({ path: '.cache/tabs.png' });
});
