import { expect, test } from './fixture';

test('the back key goes back, asks on the first tab, and then closes the app', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  // The app listens to the key a moment after its start, just before it keeps its options.
  await page.waitForFunction(() => localStorage.getItem('options'));
  await phone.go('Notification');
  await phone.shows('Notification');

  // The browser's own button is the same key.
  await page.goBack();
  await phone.shows('Matching');

  await phone.back();
  await expect(phone.tabBar).toBeVisible();
  await phone.back();
  await page.getByRole('dialog').getByRole('button', { name: '다시 열기' }).click();
  await expect(phone.tabBar).toBeVisible();
});

test('a message that arrives in the background waits in the tray', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await page.evaluate(() => {
    window.device.appState('background');
    window.device.push({ title: '새 댓글', message: '<b>좋아요!</b>' });
  });
  const note = page.getByRole('status', { name: '알림' });
  await expect(note).toContainText('<b>좋아요!</b>');
  await note.getByRole('button').first().click();
  await expect(note).toBeHidden();
});
