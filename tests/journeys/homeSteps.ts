import type { Phone } from './fixture';

/** As on a day on which all of Home's popups were put away. Call it before Home first opens. */
export async function withoutPopups({ page, backend }: Phone) {
  await backend.rule({ path: '/gateway/core/v1/ad/filter/banner/homeFront', json: [] });
  await page.evaluate(() => {
    localStorage.setItem('_MatchingFullPopup', String(Date.now()));
    localStorage.setItem('_fullBannerVisibility', JSON.stringify({ lock: true, date: Date.now() }));
  });
}
