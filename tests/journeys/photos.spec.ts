/*
 * Picks photos from a simulated library, shrinks them and uploads them, and checks that their
 * order and number survive each step. Tests about chosen photos start at the showroom with access
 * already granted; those about reading the library or refusing access open the picker directly.
 * What choose leaves in the list 고른 사진 is what shrinking and uploading then work on. Failures are
 * set on the device, as a library that cannot be read or a picture that is gone, and not on the
 * backend.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test, type Phone } from './fixture';

/**
 * Without exact, '사진 1' would also match '사진 10' and '사진 11'.
 */
const photo = (page: Page, place: number) =>
  page.getByRole('checkbox', { name: `사진 ${place}`, exact: true });

async function openShowroom(phone: Phone) {
  await phone.openAs('long-time member', 'READ_MEDIA_IMAGES');
  await phone.go('Showroom', { section: 'photos' });
}

const pictures = (page: Page, list: string): Locator => page.getByRole('list', { name: list }).locator('img');

/**
 * The natural width stays 0 until a picture has loaded, and for one that cannot be loaded, so a
 * positive width proves that it arrived.
 */
const isDrawn = (picture: Locator) =>
  expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0);

/**
 * Picks in the order of the places given, and returns only when the page lists that many pictures.
 * The confirm button carries the count: for [4, 1, 2] it reads '확인 3/10'.
 */
async function choose(page: Page, places: number[]) {
  await page.getByRole('button', { name: '여러 장 고르기' }).click();
  const picker = page.getByRole('dialog', { name: '이미지 선택' });
  for (const place of places)
    await picker.getByRole('button', { name: `사진 ${place}`, exact: true }).click();
  await picker.getByRole('button', { name: `확인 ${places.length}/10` }).click();
  await expect(pictures(page, '고른 사진')).toHaveCount(places.length);
}

test('ten photos keep the order of the taps, and an eleventh is refused', async ({ phone, page }) => {
  await openShowroom(phone);
  await page.getByRole('button', { name: '사진첩에서 고르기' }).click();
  await expect(photo(page, 1)).toBeVisible();
  // Place 3 is tapped first and so bears the number 1, place 1 bears 2, and place 10 comes last
  // with 10.
  for (const place of [3, 1, 2, 4, 5, 6, 7, 8, 9, 10]) await photo(page, place).click();
  await expect(photo(page, 3)).toHaveText('1');
  await expect(photo(page, 10)).toHaveText('10');

  await photo(page, 11).click();
  await expect(page.getByText(await phone.text('rozozaReview/maxLimitToastMsg'))).toBeVisible();
  await expect(photo(page, 11)).not.toBeChecked();

  // Taking out the first pick moves the others up: place 1 goes from 2 to 1, and nine are left.
  await photo(page, 3).click();
  await expect(photo(page, 1)).toHaveText('1');
  await page.getByRole('button', { name: '9 완료' }).click();
  await expect(pictures(page, '고른 사진')).toHaveCount(9);
});

test('a library that could not be read is read again, to its end', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await page.evaluate(() => {
    window.device.permission('READ_MEDIA_IMAGES', 'granted');
    window.device.photoLibrary({ failures: 1 });
  });
  await phone.go('PhotoPicker');
  await expect(page.getByText('No photos.')).toBeVisible();
  await page.getByRole('button', { name: '다시 시도하기' }).click();
  await expect(photo(page, 1)).toBeVisible();

  // Set once the first photos are up, so that the failure meets the part of the library that
  // scrolling asks for.
  await page.evaluate(() => window.device.photoLibrary({ failures: 1 }));
  await photo(page, 10).hover();
  await page.mouse.wheel(0, 9000);
  await page.getByRole('button', { name: '다시 시도하기' }).click();
  // Scrolling on loads further photos, so the wheel turns again until number 68 comes into view.
  await expect(async () => {
    await page.mouse.wheel(0, 9000);
    await expect(photo(page, 68)).toBeVisible({ timeout: 500 });
  }).toPass();

  await phone.go('FeedWriterImage');
  await expect(page.getByRole('button', { name: '전체 사진' })).toBeVisible();
  await expect(photo(page, 1)).toBeVisible();
  // The photos are already there, so the failures fall on the list of albums opened next.
  await page.evaluate(() => window.device.photoLibrary({ failures: 3 }));
  await page.getByRole('button', { name: '전체 사진' }).click();
  await page.getByRole('button', { name: '다시 시도하기' }).click();
  await expect(page.getByRole('button', { name: /^셀카/ })).toBeVisible();
});

test('two fast taps on the way back leave the screen below open', async ({ phone, page }) => {
  await openShowroom(phone);
  await page.getByRole('button', { name: '사진첩에서 고르기' }).click();
  await expect(photo(page, 1)).toBeVisible();
  // The second click lands while the picker is closing or just after; it must not close the
  // showroom as well. The last back button is the one of the screen on top.
  await page.getByRole('button', { name: '뒤로 가기' }).last().dblclick();
  await phone.shows('Showroom');
});

test('who refuses access to the photos sees why, and the way back', async ({ phone, page }) => {
  // No permission is passed here, so the picker has to ask for it.
  await phone.openAs('long-time member');
  await phone.go('PhotoPicker');
  await phone.alert.getByRole('button', { name: '허용 안 함' }).click();
  await expect(phone.alert).toContainText(await phone.text('albumPermission'));
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await page.getByRole('button', { name: '뒤로 가기' }).last().click();
  await expect(phone.tabBar).toBeVisible();
});

test('small copies keep the shape of their photos', async ({ phone, page }) => {
  await openShowroom(phone);
  await choose(page, [4, 1]);
  await page.getByRole('button', { name: '작게 만들기' }).click();
  const sizes = () =>
    pictures(page, '고른 사진').evaluateAll((all) =>
      all.map((image) => [
        (image as HTMLImageElement).naturalWidth,
        (image as HTMLImageElement).naturalHeight,
      ]),
    );
  // The order is that of the picks, photo 4 before photo 1. One stays 4:3 and the other 3:4, both
  // with a longer side of 400. It polls until the small copies have replaced the originals.
  await expect.poll(sizes).toEqual([
    [400, 300],
    [300, 400],
  ]);
});

test('photos that were stored are shown from the server, without the one that failed', async ({
  phone,
  page,
}) => {
  await openShowroom(phone);
  await choose(page, [4, 1, 2]);

  // The second photo is gone from the phone before it is sent.
  await pictures(page, '고른 사진')
    .nth(1)
    .evaluate((image: HTMLImageElement) => URL.revokeObjectURL(image.src.replace(/#.*/, '')));
  await page.getByRole('button', { name: '올리기' }).click();
  const stored = pictures(page, '올린 사진');
  await expect(stored).toHaveCount(2);
  // Files are numbered from zero by their place among the picks. The lost second photo would have
  // been 1, so 0 and 2 remain, with no renumbering.
  await expect(stored.first()).toHaveAttribute('src', /\/0\.jpg$/);
  await expect(stored.last()).toHaveAttribute('src', /\/2\.jpg$/);
  await isDrawn(stored.last());
});
