import { expect, type Locator, type Page } from '@playwright/test';

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** A button ignores a press that follows the last one more closely than a finger could. */
export const pressUntil = (control: Locator, outcome: Locator) =>
  expect(async () => {
    if (!(await outcome.isVisible())) await control.click({ timeout: 2000 });
    await expect(outcome).toBeVisible({ timeout: 500 });
  }).toPass({ timeout: 25_000 });
