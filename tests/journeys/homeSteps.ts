import type { Phone } from './fixture';

/** As on a day on which all of Home's popups were put away. Call it before Home first opens. */
export async function withoutPopups({ page, backend }: Phone) {
  await backend.rule({ path: '/gateway/core/v1/ad/filter/banner/homeFront', json: [] });
  await page.evaluate(() => {
    localStorage.setItem('_MatchingFullPopup', String(Date.now()));
    localStorage.setItem('_fullBannerVisibility', JSON.stringify({ lock: true, date: Date.now() }));
  });
}

/** The two that greet the first visit of a day. */
async function putPopupsAway({ page }: Phone) {
  for (const name of ['오늘의 소식', '매칭할인 소식'])
    await page.getByRole('dialog', { name }).getByRole('button', { name: '오늘은 그만 볼래요' }).click();
}

export async function visitHome(phone: Phone) {
  await phone.tab('홈');
  await putPopupsAway(phone);
}
