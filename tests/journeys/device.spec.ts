/*
 * Plays the part of the device around the app: it delivers a push while the app is in the
 * background, and lets time pass while it is open.
 */
import { expect, test } from './fixture';

test('a message that arrives in the background waits in the tray', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await page.evaluate(() => {
    window.device.appState('background');
    window.device.push({ title: '새 댓글', message: '<b>좋아요!</b>' });
  });
  const note = page.getByRole('status', { name: '알림' });
  // The tags are expected as plain text; rendered as markup they would vanish from it.
  await expect(note).toContainText('<b>좋아요!</b>');
  await note.getByRole('button').first().click();
  await expect(note).toBeHidden();
});

test('an open app asks for news every ten minutes', async ({ phone, page, backend }) => {
  const checks = async () =>
    (await backend.journal()).filter(({ graphql }) => graphql?.fields.includes('serverTime')).length;
  // Installed before the app opens, so that the app's timers run on the clock that is moved
  // forward.
  await page.clock.install();
  await phone.openAs('long-time member');
  await expect.poll(checks).toBe(1);
  await page.clock.fastForward('10:01');
  await expect.poll(checks).toBe(2);
});
