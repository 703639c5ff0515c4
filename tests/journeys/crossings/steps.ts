import { expect, type Phone } from '../fixture';

type Name = string | RegExp;

export const button = ({ page }: Phone, name: Name) => page.getByRole('button', { name, exact: true });
export const link = ({ page }: Phone, name: Name) => page.getByRole('link', { name });
export const tab = ({ page }: Phone, name: Name) => page.getByRole('tab', { name });

export const answer = ({ alert }: Phone, name: string) =>
  alert.getByRole('button', { name, exact: true }).click();

/** Presses the back key once for each screen that it should uncover. */
export async function backThrough(phone: Phone, ...routes: string[]) {
  for (const route of routes) {
    await phone.back();
    await phone.shows(route);
  }
}

export async function searchFor({ page }: Phone, keyword: string) {
  await page.getByRole('searchbox').fill(keyword);
  await page.keyboard.press('Enter');
}

/** The back key undoes a search one step at a time: the results, the keyboard, the screen. */
export const leaveSearch = (phone: Phone) =>
  expect(async () => {
    if (await phone.page.getByRole('searchbox').isVisible()) await phone.back();
    await expect(phone.page.getByRole('searchbox')).toBeHidden({ timeout: 300 });
  }).toPass({ intervals: [0], timeout: 25_000 });

/** Counts and balances are links to what they count. */
export async function expectLinks({ page }: Phone, ...names: string[]) {
  for (const name of names) await expect(page.getByRole('link', { name, exact: true })).toBeVisible();
}
