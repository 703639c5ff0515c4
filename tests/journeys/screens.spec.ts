/*
 * Hands the photo picker a null photo and checks that its way back still leads to a working tab
 * bar.
 */
import { expect, test } from './fixture';

test('a fault in one screen leaves the others alone', async ({ phone, page }) => {
  await phone.openAs('long-time member', 'READ_MEDIA_IMAGES');
  await phone.go('PhotoPicker', { photos: [null] });
  await page.getByRole('button', { name: '돌아가기' }).click();
  await expect(phone.tabBar).toBeVisible();
});
