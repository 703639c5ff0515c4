import { expect, test } from './fixture';

test('a signed-in person is still signed in tomorrow, until somebody else takes the phone', async ({
  phone,
  page,
}) => {
  await phone.openAs('long-time member');
  await phone.reload();
  await expect(phone.tabBar).toBeVisible();
  await phone.openAs('friend');
  await phone.reload();
  await expect(phone.tabBar).toBeVisible();
  await page.screenshot({ path: '.cache/tabs.png' });
});
