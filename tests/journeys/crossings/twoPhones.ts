import { Phone, test as base, expect } from '../fixture';

/** A second device in the same world, as it comes out of its box. */
export const test = base.extend<{ otherPhone: Phone }>({
  otherPhone: async ({ browser, phone: { url, backend } }, run) => {
    const page = await browser.newPage();
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    await page.addInitScript((BACKEND_URL) => {
      if (window === top) localStorage.setItem('device.settings', JSON.stringify({ BACKEND_URL }));
    }, backend.url);
    await run(new Phone(page, url, backend));
    await page.close();
    expect(errors).toEqual([]);
  },
});
