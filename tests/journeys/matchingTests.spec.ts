/*
 * Takes the matchings of skin and face from their start to the stored result, with failing
 * requests along the way. start opens the app as a person and grants camera and pictures, and each
 * test then walks through the screens and checks what the back end was asked. Rules that must hit
 * the first requests are set before the app opens. Several checks wait for a certain request
 * first, because only then does the absence of a screen or a second save mean anything.
 */
import type { Page } from '@playwright/test';
import { world } from '../../backend/world';
import { expect, test, type Phone } from './fixture';
import { answerSkinQuestions } from './skinMatchingSteps';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();

async function start(phone: Phone, person: 'fresh member' | 'long-time member') {
  await phone.openAs(person);
  // Granted after the app is open and before a matching begins, so that no question about
  // permissions comes between the steps.
  await phone.page.evaluate(() => {
    window.device.permission('CAMERA', 'granted');
    window.device.permission('READ_MEDIA_IMAGES', 'granted');
  });
}

test('a first skin test ends in a type that the tab then shows, also when requests fail', async ({
  phone,
  page,
  backend,
}) => {
  test.setTimeout(150_000);
  await start(phone, 'fresh member');
  await backend.rule({ path: '/storage/**', method: 'POST', times: 1, status: 500 });
  // The result is stored, and its answer lost.
  await backend.rule({ field: 'saveSkinMatch', times: 1, status: 500, merge: {} });
  // As long as the year of birth isn't known, the proposed one must not take its place.
  await backend.rule({ field: 'userTags', status: 500 });
  const birthYear = async () =>
    (await backend.world('people')).find(({ email }: { email: string }) => email === 'fresh@example.com')
      .birthYear;
  // Read before the test begins, to compare with the value after the result has been saved.
  const before = await birthYear();
  await phone.go('SkinMatching');

  await answerSkinQuestions(phone);
  await phone.alert.getByRole('button', { name: '다시 시도' }).click({ timeout: 30_000 });

  await phone.shows('SkinMatchingResult');
  // The save was answered with an error but not sent again, although the retry went on to the
  // result.
  expect(await backend.asked('saveSkinMatch')).toHaveLength(1);
  // One upload was refused and had to be repeated: 4 pictures and 1 repetition make 5. The test
  // that is left early counts 4 without a failure.
  expect(await backend.requests(/^\/storage\//)).toHaveLength(5);
  expect(await birthYear()).toBe(before);
  await expect(page.getByText('스킨매칭 완료!')).toBeVisible();
  await page.getByText('닫기', { exact: true }).click();
  await expect(page.getByText('내 피부타입으로 저장했어요')).toBeVisible();
  await page.getByText('보러 가기').click();
  await phone.shows('SkinMatchingHistory');
  await phone.back();
  await phone.back();
  await press(page, /피부타입\s*민감지성 속건조/);
  await phone.shows('SkinMatchingResult');
});

test('an old skin test changes nothing by itself, not even for whoever kept no type here', async ({
  phone,
  page,
  backend,
}) => {
  const tests = world.skinMatches.where('userId', 1001);
  world.people.update(1001, { skinType: undefined });
  await page.clock.install();
  await phone.openAs('long-time member');
  await phone.go('SkinMatchingResult', { id: tests[0]!.id });
  const keep = page.getByRole('button', { name: '내 피부타입으로 저장' });
  await expect(keep).toBeVisible();
  // Gives the page two seconds of its own clock in which it could save by itself. The single
  // saveSkinType counted at the end must then come from the press.
  await page.clock.runFor(2000);
  await keep.click();
  await expect(page.getByText('내 피부타입으로 저장했어요')).toBeVisible();
  expect(await backend.asked('saveSkinType')).toHaveLength(1);
});

test('a skin test that was left while it is saved opens nothing', async ({ phone, page, backend }) => {
  test.setTimeout(90_000);
  await backend.rule({ field: 'saveSkinMatch', delayMs: 4000 });
  await start(phone, 'long-time member');
  await backend.rule({ field: 'listSkinMatchHistory', times: 3, status: 500 });
  await phone.go('SkinMatching');
  // Begins listening before the press, so the answer can't slip by, and is awaited only after the
  // person has left.
  const saved = page.waitForResponse(
    (answer) => answer.request().postData()?.includes('saveSkinMatch(') ?? false,
    { timeout: 60_000 },
  );

  await page.getByRole('button', { name: '지난 답변으로 결과 보기' }).click({ timeout: 30_000 });
  // With all four pictures uploaded, the delayed save comes next, and its four seconds leave time
  // to go back while it runs.
  await expect.poll(() => backend.requests(/^\/storage\//), { timeout: 15_000 }).toHaveLength(4);
  await phone.back();
  await press(page, '그만두기');
  await saved;

  await expect
    .poll(async () => (await backend.journal()).at(-1)?.graphql?.fields)
    .toEqual(['listSkinMatchHistory']);
  // Read only after the history was asked for as the last request, so a result page opened by the
  // late answer would show here.
  expect(await page.evaluate(() => window.device.screen())).toBe('Matching');
});

test('a selfie finds a creator, who stays on the tab until the matching is deleted', async ({
  phone,
  page,
}) => {
  test.setTimeout(60_000);
  await start(phone, 'long-time member');
  const box = page.getByRole('button', { name: /^닮은 크리에이터/ });
  const before = await box.textContent();
  await phone.go('SelfieCamera');
  await expect(page.getByText('얼굴을 가이드 안에 맞춰 주세요')).toBeVisible();
  // A phone needs longer for a shot.
  await page.evaluate(() => {
    const toBlob = Reflect.get(HTMLCanvasElement.prototype, 'toBlob');
    // An ordinary function and not an arrow, since this has to be the canvas on which toBlob was
    // called. The delay of 1.5 seconds keeps the progress bar up long enough to be seen.
    HTMLCanvasElement.prototype.toBlob = function later(...given) {
      setTimeout(() => toBlob.apply(this, given), 1500);
    };
  });
  await press(page, '촬영');
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(page.getByRole('button', { name: '촬영' })).toBeDisabled();

  await phone.shows('MatchResult');
  const best = page.getByRole('article').first();
  await expect(best).toContainText('1위');
  // The text of the link may have several lines, and the name is the last of them.
  const name = (await best.getByRole('link').first().innerText()).split('\n').at(-1)!;
  await phone.back();
  await expect(box).toContainText(name);

  await phone.go('FaceMatchHistory');
  async function remove() {
    await press(page, '기록 편집');
    await page.getByRole('checkbox', { name }).first().click();
    await press(page, '삭제');
  }
  // The first deletion fails, so the message must appear, and the same steps are then taken again
  // with success.
  await phone.backend.rule({ field: 'removeMatching', times: 1, status: 500 });
  await remove();
  await expect(page.getByText(await phone.text('error/share'))).toBeVisible();
  await remove();
  await expect(page.getByRole('button', { name: /1위 매칭율/ })).toHaveCount(3);
  await phone.back();
  // With the new matching gone, the tab has to show the text it had before the selfie.
  await expect(box).toHaveText(before!);
});

test('the shortcuts open into cards only once their films could be had', async ({ phone, page, backend }) => {
  await backend.rule({ path: '/api/v4/widget', status: 500 });
  await start(phone, 'long-time member');
  // The words below a shortcut lead where it does.
  await page.getByText('퍼컬매칭', { exact: true }).first().click();
  await phone.shows('PersonalColor');
  await phone.back();
  const card = page.getByRole('button', { name: '퍼컬매칭 하러 가기' });
  const asked = async () =>
    (await backend.requests('/api/v4/widget')).filter(({ query }) => query.id === 'MATCHING');
  // The first request was made without a press, and it failed. Each press while the rule holds may
  // ask once more, but opens nothing.
  await expect.poll(asked).toHaveLength(1);

  await press(page, '매칭 소개 보기');
  await expect.poll(asked).toHaveLength(2);
  await expect(card).toBeHidden();

  await backend.clearRules();
  await press(page, '매칭 소개 보기');
  await expect(page.getByRole('button', { expanded: false, name: '매칭 소개 보기' })).toBeVisible();
  // Sent only when the button says it is collapsed, since a press on an open one would not open
  // it. A ratio of 1 then asks for the whole card to be in view.
  await press(page, '매칭 소개 보기');
  await expect(card).toBeInViewport({ ratio: 1 });
});
