import type { Locator, Page } from '@playwright/test';

type Taste = (code: string) => boolean;

export const allowCamera = (page: Page) => page.evaluate(() => window.device.permission('CAMERA', 'granted'));

/** The code of a chip, once the lips show its colour: they follow it a moment later. */
const onLips = (chip: Locator) =>
  chip.evaluate(async (view) => {
    const { style: lips } = document.createElement('div');
    for (;;) {
      const shade = window.device.lipShade();
      lips.color = shade?.color ?? '';
      if (shade && lips.color === getComputedStyle(view).backgroundColor) return shade.name;
      await new Promise(requestAnimationFrame);
    }
  });

/** On each page, tries the chips on until the lips show one that is wanted. */
export async function pickBy(page: Page, pages: number, isWanted: Taste) {
  const chosen = page.getByRole('radio', { checked: true }).locator('div').last();
  for (let at = 1; at <= pages; at += 1) {
    const select = page.getByRole('button', { name: `선택 ${at}/${pages}` });
    await select.waitFor({ timeout: 15_000 });
    for (const chip of await page.getByRole('radio').all()) {
      if (isWanted(await onLips(chosen))) break;
      await chip.click();
    }
    await select.click();
  }
}

export async function judge(page: Page, chips: number, isLiked: Taste) {
  const chip = page.getByText(/^\d+\/15$/).locator('..');
  for (let left = chips; left > 0; left -= 1) {
    await page.getByRole('button', { name: '어울려요' }).waitFor({ timeout: 15_000 });
    await page.getByRole('button', { name: isLiked(await onLips(chip)) ? '어울려요' : '별로예요' }).click();
  }
}
