import type { Page } from '@playwright/test';

type Taste = (code: string) => boolean;

export const allowCamera = (page: Page) => page.evaluate(() => window.device.permission('CAMERA', 'granted'));

const onLips = (page: Page) => page.evaluate(() => window.device.lipShade()?.name ?? '');

/** On each page, tries the chips on until the lips show one that is wanted. */
export async function pickBy(page: Page, pages: number, isWanted: Taste) {
  for (let at = 1; at <= pages; at += 1) {
    const select = page.getByRole('button', { name: `선택 ${at}/${pages}` });
    await select.waitFor({ timeout: 15_000 });
    for (const chip of await page.getByRole('radio').all()) {
      if (isWanted(await onLips(page))) break;
      await chip.click();
    }
    await select.click();
  }
}

export async function judge(page: Page, chips: number, isLiked: Taste) {
  for (let left = chips; left > 0; left -= 1) {
    await page.getByRole('button', { name: '어울려요' }).waitFor({ timeout: 15_000 });
    await page.getByRole('button', { name: isLiked(await onLips(page)) ? '어울려요' : '별로예요' }).click();
  }
}
