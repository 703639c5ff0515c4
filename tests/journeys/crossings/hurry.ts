import type { Page, Request } from '@playwright/test';

/**
 * The skin and colour tests pause for most of a minute by design. During the steps handed to the function that
 * this gives, the phone's clock runs fast, but never while an answer is awaited. Call it before the app opens.
 */
export async function fastClock(page: Page) {
  const awaited = new Set<Request>();
  page.on('request', (request) => request.resourceType() !== 'media' && awaited.add(request));
  page.on('requestfinished', (request) => awaited.delete(request));
  page.on('requestfailed', (request) => awaited.delete(request));
  await page.clock.install();

  return async function hurry(steps: () => Promise<unknown>) {
    const done = steps().then(() => true);
    const moment = () => new Promise<false>((resolve) => setTimeout(resolve, 80, false));
    while (!(await Promise.race([done, moment()]))) if (!awaited.size) await page.clock.fastForward(400);
  };
}
