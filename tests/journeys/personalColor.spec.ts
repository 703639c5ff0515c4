/*
 * Takes the personal colour test from the first chip to the stored report, then through its
 * failures. A full run is 15 pages of picking, 15 chips to judge and 4 last pages of picking,
 * after which the result is sent. pickBy and judge decide by the code of the shade that the
 * simulated lips show, so a test steers its result with a condition on that code. Where the intro
 * is skipped, camera access is granted beforehand. Rules for a failing result must be set before
 * the last picks, since these set off the request.
 */
import { expect, test } from './fixture';
import { withoutPopups } from './homeSteps';
import { allowCamera, judge, pickBy } from './personalColorSteps';

test('the colours picked on the lips give the report, whose colour is kept and shared', async ({
  phone,
  page,
  backend,
}) => {
  // The test pauses for 17 seconds by design.
  test.slow();
  await phone.openAs('long-time member');
  await phone.go('PersonalColor');
  await page.getByRole('button', { name: '진단 시작하기' }).click();
  await phone.alert.getByRole('button', { name: '허용', exact: true }).click();

  // Any code beginning with C will do on these pages; judging then likes CWT alone, and the last
  // picks settle on CWB.
  await pickBy(page, 15, (code) => code.startsWith('C'));
  await judge(page, 3, (code) => code === 'CWT');
  // Leaving halfway asks first. Choosing to go on must keep the three judgements made, so 12 more
  // complete the 15.
  await phone.back();
  await phone.alert.getByRole('button', { name: '계속하기' }).click();
  await judge(page, 12, (code) => code === 'CWT');
  // The result is stored, and its answer lost.
  await backend.rule({ field: 'personalColor', times: 1, status: 500, merge: {} });
  await pickBy(page, 4, (code) => code === 'CWB');
  await phone.alert.getByRole('button', { name: '다시 시도' }).click();

  await phone.shows('PersonalColorResult');
  await expect(page.getByRole('heading', { name: '겨울 쿨톤 브라이트', exact: true })).toBeVisible();
  // The share is in the name of the image and in its text: the last three characters of '쿨톤 95%'
  // are '95%'.
  for (const name of ['쿨톤 95%', '겨울 93%', '브라이트 90%'])
    await expect(page.getByRole('img', { name })).toContainText(name.slice(-3));
  // One request in all, though the retry was tapped: the result stored the first time is found
  // again, not stored twice.
  expect(await backend.asked('personalColor')).toHaveLength(1);

  await page.getByRole('button', { name: '내 퍼스널컬러로 설정하기' }).click();
  await expect(page.getByText('퍼스널컬러를 저장했어요')).toBeVisible();

  // The share bar comes for whoever scrolls back.
  await page.getByRole('link', { name: '다시 진단하기' }).hover();
  // The wheel acts where the pointer is, and the hover before has put it on the page, down at the
  // link.
  await page.mouse.wheel(0, -300);
  await page.getByRole('button', { name: /친구에게/ }).click();
  await page.getByRole('button', { name: '링크 복사' }).click();
  // The copied link is looked up in what the app sent to the backend: all bodies are joined, and
  // the match runs from http through personalColorMatch up to the closing quote.
  const sent = (await backend.journal()).map(({ body }) => JSON.stringify(body)).join();
  const [shared = ''] = /http[^"]+personalColorMatch[^"]+/.exec(sent) ?? [];
  // Fetched by the test itself, outside the app, as someone who receives the link would open it.
  expect(await (await fetch(shared)).text()).toContain('복숭아결님은 겨울 쿨톤 브라이트');

  await page.getByRole('link', { name: '겨울 쿨톤 브라이트 랭킹 더 보기' }).click();
  await phone.shows('Rank');
  await page.getByText('내 퍼스널컬러 결과 보기').click();
  await phone.shows('PersonalColorResult');

  await withoutPopups(phone);
  await phone.reload();
  await expect(phone.tabBar).toBeVisible();
  await phone.go('PersonalColorHistory');
  // The label holds no colour itself, so the locator climbs two levels to the box around both.
  await expect(page.getByText('내 퍼컬').locator('../..')).toContainText('겨울 쿨톤 브라이트');
});

test('a finished test whose person has left is saved all the same, and a failure told wherever they are', async ({
  phone,
  page,
  backend,
}) => {
  test.slow();
  await phone.openAs('long-time member');
  await allowCamera(page);
  await phone.go('PersonalColor', { skipIntro: true });
  // Everything is wanted, so no chip is tapped and each page is confirmed with the shade already
  // on the lips.
  await pickBy(page, 15, () => true);
  await judge(page, 15, () => true);
  const earlier = (await backend.world('colorTests')).length;
  // The delay leaves time to go back before the failure arrives. Unlike in the test above, the
  // failed request stores nothing, so the retry has to add the one new result.
  await backend.rule({ field: 'personalColor', times: 1, delayMs: 1000, status: 500 });
  await pickBy(page, 4, () => true);
  // Leaving any earlier could interrupt the test before its result is on the way.
  await page.getByText('곧 결과를 보여 드릴게요').waitFor();
  await phone.back();
  await phone.shows('Matching');

  await phone.alert.getByRole('button', { name: '다시 시도' }).click();
  await expect(page.getByText(await phone.text('personalColor/saved'))).toBeVisible();
  expect(await backend.world('colorTests')).toHaveLength(earlier + 1);
  await phone.shows('Matching');
});

test('an earlier colour is kept from its report or from the list, and results are deleted', async ({
  phone,
  page,
  backend,
}) => {
  const kept = page.getByText('내 퍼컬').locator('../..');
  // Matches a tone followed somewhere by four digits and a dot, as in a dated result; buttons that
  // merely mention the colour have no such digits.
  const rows = page.getByRole('button', { name: /톤 .*\d{4}\./ });
  await phone.openAs('long-time member');
  await phone.go('PersonalColor');
  await page.getByRole('button', { name: '이전 결과 보기' }).click();

  // The client holds the latest result meanwhile, which is another.
  await rows.filter({ hasText: '여름 쿨톤 라이트' }).click();
  // Fails once, so the same button works on the second tap, without leaving the report.
  await backend.rule({ field: 'updateUserPersonalColor', times: 1, status: 500 });
  await page.getByRole('button', { name: '내 퍼스널컬러로 설정하기' }).click();
  await expect(page.getByText(await phone.text('error/setMatching'))).toBeVisible();
  await page.getByRole('button', { name: '내 퍼스널컬러로 설정하기' }).click();
  await page.getByRole('button', { name: '닫기' }).click();
  await expect(kept).toContainText('여름 쿨톤 라이트');

  await page.getByRole('button', { name: '변경' }).click();
  await expect(page.getByRole('radio')).toHaveCount(3);
  await page.getByRole('radio', { name: '봄 웜톤 브라이트' }).click();
  await page.getByRole('button', { name: '완료' }).click();
  await expect(kept).toContainText('봄 웜톤 브라이트');

  await page.getByRole('button', { name: '기록 편집' }).click();
  // Ticks every result of this colour that is listed at this moment; all() does not wait for more.
  for (const row of await page.getByRole('checkbox', { name: /봄 웜톤 라이트/ }).all()) await row.click();
  // The deletion succeeds, but the list cannot be read afterwards. The deleted rows must be gone
  // even so, with an offer to load again.
  await backend.rule({ field: 'listPersonalColorHistory', status: 500 });
  await page.getByRole('button', { name: '삭제' }).click();
  const again = page.getByRole('button', { name: await phone.text('list/notRenewed') });
  await expect(again).toBeVisible();
  await expect(rows).toHaveCount(2);
  // The rule has no limit and would fail the reload too, so it is lifted before the tap. The count
  // stays at two, now confirmed by the backend.
  await backend.clearRules();
  await again.click();
  await expect(rows).toHaveCount(2);
});

test('a refused permission, a dead camera and a lost result each lead back', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await phone.go('PersonalColorHistory');

  await page.evaluate(() => window.device.permission('CAMERA', 'blocked'));
  await page.getByRole('button', { name: '다시 매칭하기' }).click();
  await expect(phone.alert).toContainText('카메라 권한', { timeout: 15_000 });
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await phone.shows('PersonalColorHistory');

  await allowCamera(page);
  // Set before the screen opens, because the camera starts with it. The app then goes back on its
  // own, with no alert to confirm.
  await page.evaluate(() => window.device.camera({ fails: 'start' }));
  await phone.go('PersonalColor', { skipIntro: true });
  await expect(page.getByText('카메라를 켜지 못했어요')).toBeVisible();
  await phone.shows('PersonalColorHistory');

  // No result has this id, so the report can only say so and return.
  await phone.go('PersonalColorResult', { id: 9999 });
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await phone.shows('PersonalColorHistory');
});

test('a test keeps its answers when its camera does not come back', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await allowCamera(page);
  await phone.go('PersonalColor', { skipIntro: true });
  // Answers the first two pages with whatever shade is on.
  for (const at of [1, 2]) await page.getByRole('button', { name: `선택 ${at}/15` }).click();

  await phone.go('PersonalColorHistory');
  // The test screen is covered by now, so it is the restart on the way back that fails.
  await page.evaluate(() => window.device.camera({ fails: 'start' }));
  await phone.back();
  const again = phone.alert.getByRole('button', { name: '다시 시도' });
  await again.click();
  // The first retry fails as well and must offer another; only then is the camera mended.
  await again.waitFor();
  await page.evaluate(() => window.device.camera({ fails: false }));
  await again.click();
  // The third page comes next, so the two answers from before are still there.
  await page.getByRole('button', { name: '선택 3/15' }).click();
  await expect(page.getByRole('button', { name: '선택 4/15' })).toBeVisible();
  expect(await page.evaluate(() => window.device.lipShade())).toBeTruthy();
});

test('a catalogue that gives no chips is reported once and leads back; the next visit tries anew', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await allowCamera(page);
  // The test does not lift this failure before the second visit, which has to succeed all the
  // same.
  await page.evaluate(() => window.device.failMakeupSdk({ list: 4 }));
  await phone.go('PersonalColorHistory');
  await phone.go('PersonalColor', { skipIntro: true });
  await phone.alert.getByRole('button', { name: '확인' }).click({ timeout: 20_000 });
  await phone.shows('PersonalColorHistory');
  // Keeps the requests to a log path that mention MakeupSdk. A request without a body counts as an
  // empty text, since stringify would return undefined and includes would throw.
  const reports = (await backend.journal()).filter(
    ({ path, body }) => /log/i.test(path) && JSON.stringify(body ?? '').includes('MakeupSdk'),
  );
  expect(reports).toHaveLength(1);

  await phone.go('PersonalColor', { skipIntro: true });
  await expect(page.getByRole('button', { name: '선택 1/15' })).toBeVisible();
  await expect(phone.alert).toHaveCount(0);
});
