import type { Page } from '@playwright/test';
import { openSignedIn, type Bench } from './page';

/** The long-time member, who has put away all popups and hints: they would lie over what is measured. */
export async function openAsRegular(bench: Bench) {
  const opened = await openSignedIn(bench);
  await opened.page.request.post(`${bench.backend.url}/__control/rules`, {
    data: { path: '/gateway/core/v1/ad/filter/banner/homeFront', json: [] },
  });
  await opened.page.evaluate(() => {
    const seen = {
      _MatchingFullPopup: Date.now(),
      _fullBannerVisibility: { lock: true, date: Date.now() },
      rankConditions: { isShowTutorial: true, isShowMotionExample: true },
    };
    for (const [key, value] of Object.entries(seen)) localStorage.setItem(key, JSON.stringify(value));
  });
  return opened;
}

export const go = (page: Page, route: string, params?: object) =>
  page.evaluate(([name, given]) => window.device.open(name, given), [route, params] as const);

/** Waits until the script has had nothing to do for a while, as a person looks at a screen before going on. */
export const rest = (page: Page, calm = 400) =>
  page.evaluate(
    (enough) =>
      new Promise<void>((resolve) => {
        const began = performance.now();
        let [last, busyAt] = [began, began];
        const timer = setInterval(() => {
          const now = performance.now();
          if (now - last > 70) busyAt = now;
          last = now;
          if (now - busyAt < enough && now - began < 10_000) return;
          clearInterval(timer);
          resolve();
        }, 20);
      }),
    calm,
  );
