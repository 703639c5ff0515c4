/*
 * Walks through trend campaigns from the list to the application and the like button, with server
 * failures on the way. Rules on the backend make a chosen field fail a set number of times, and
 * `backend.asked` then counts what was really requested. Those counts carry the main promises: one
 * application per person, a comment after it, and likes that match the server.
 */
import type { Locator } from '@playwright/test';
import { world } from '../../backend/world';
import { button, pressUntil } from './controls';
import { expect, test } from './fixture';
import { loseAnswer } from './loseAnswer';

test('an application that got lost keeps its form; the next one is filed once', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await phone.go('Trend', { trendTab: 'open' });
  await expect(page.getByRole('tab', { name: '모집중' })).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('link', { name: /장벽 크림/ }).click();
  // The press waits for the button's image to be in place.
  await expect(button(page, '체험단 신청하기').locator('img')).toBeAttached();
  await button(page, '체험단 신청하기').click();

  const comment = page.getByRole('textbox', { name: '기대평' });
  // Nine characters with the space, one short of the ten that the first refusal below asks for.
  await comment.fill('아홉 글자입니다요');
  await page.getByRole('radio', { name: '사용감' }).click();
  await page.getByRole('textbox', { name: /고민/ }).fill('속당김');
  await page.getByRole('button', { name: /제3자.*내용 보기/ }).click();
  await expect(page.getByText('제공받는 곳')).not.toContainText('OOOOO');
  await button(page, '닫기').click();
  // Open consents keep the button disabled. The short comment does not: the first round below can
  // press it and gets an alert.
  await expect(button(page, '신청하기')).toBeDisabled();
  // `all()` takes the checkboxes present at that moment without waiting, which is fine because the
  // form has been in use since the lines above.
  for (const consent of await page.getByRole('checkbox', { name: /필수/ }).all()) await consent.click();

  await backend.rule({ field: 'applyTrendTrial', times: 1, status: 500 });
  // A press that follows another too soon is dropped.
  const submitUntil = (answer: Locator) =>
    expect(async () => {
      // Checks for the answer before pressing, so a retry does not submit again once the answer is
      // showing.
      if (!(await answer.isVisible())) await button(page, '신청하기').click({ timeout: 3000 });
      await expect(answer).toBeVisible({ timeout: 1000 });
    }).toPass();
  // Round one meets the length check. The longer comment is then filled in, and round two reaches
  // the server, where the single 500 is spent. Filling it again leaves a valid form for the next
  // submit.
  for (const refusal of ['10자 이상', '보내지 못했어요']) {
    await submitUntil(phone.alert);
    await expect(phone.alert).toContainText(refusal);
    await phone.alert.getByRole('button').click();
    await comment.fill('겨울 내내 기다린 크림이에요');
  }
  // The comment is not sent while the application has failed.
  expect(await backend.asked('addComment')).toHaveLength(0);

  // A promise runs its executor at once, so `letThrough` is set before anything uses it.
  let letThrough!: () => void;
  const held = new Promise<void>((resolve) => (letThrough = resolve));
  await page.route(`${backend.url}/**`, async (route) => {
    // Holds back just the application; other requests to the backend pass straight on. While it is
    // held the form stays in its sending state, which the next steps depend on.
    if (route.request().postData()?.includes('applyTrendTrial')) await held;
    await route.fallback();
  });
  await submitUntil(page.getByRole('progressbar'));
  // `dispatchEvent` skips the checks a normal click makes, so the event reaches the button even if
  // it is disabled or covered. The count of two further down shows that it sent nothing.
  await button(page, '신청하기').dispatchEvent('click');
  // Who waits long may leave.
  await expect(async () => {
    // Repeats going back until the alert about the unfinished application appears.
    await phone.back();
    await expect(phone.alert).toContainText('아직 신청서를 보내고 있어요', { timeout: 500 });
  }).toPass();
  await phone.alert.getByRole('button', { name: '계속하기' }).click();
  // Released only after choosing to stay, so the answer arrives while the form is still open.
  letThrough();
  await phone.alert.getByRole('button', { name: '다음에 할게요' }).click();
  await expect(page.getByRole('listitem').first()).toContainText('선정 결과는');
  // One request failed with 500 and one was let through; the nine-character attempt and the extra
  // click added none.
  expect(await backend.asked('applyTrendTrial')).toHaveLength(2);
  expect(await backend.asked('addComment')).toHaveLength(1);

  await phone.back();
  await phone.shows('Trend');
});

test('an application is made once, and the photo that its campaign demands arrives or is told of', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member', 'READ_MEDIA_IMAGES');
  // Picks the first campaign that asks for a photo, so the test does not depend on a fixed id.
  await phone.go('TrendDetail', { trendId: world.trends.find(({ asksPhoto }) => !!asksPhoto)!.id });
  await expect(button(page, '체험단 신청하기').locator('img')).toBeAttached();
  await button(page, '체험단 신청하기').click();
  await page.getByRole('textbox', { name: '기대평' }).fill('겨울 내내 기다린 틴트예요');
  await page.getByRole('radio', { name: '사용감' }).click();
  await page.getByRole('textbox', { name: /고민/ }).fill('속당김');
  for (const consent of await page.getByRole('checkbox', { name: /필수/ }).all()) await consent.click();
  await button(page, '제품을 선택해 주세요').click();
  await page.getByRole('dialog').getByRole('radio').nth(1).click();
  await button(page, '사진 올리기').click();
  await button(page, '사진 1').click();
  await expect(button(page, '사진 빼기')).toBeVisible();

  // Once by itself, and once more for the person.
  await backend.rule({ field: 'addComment', times: 3, status: 500 });
  await button(page, '신청하기').click();
  // Three failures make two alerts: the first submit uses up two, the first '다시 시도' the third. The
  // second '다시 시도' gets through.
  for (let tries = 0; tries < 2; tries += 1) {
    await expect(phone.alert).toContainText('사진이 전해지지 않았어요');
    // Nothing would keep the photo for later.
    await expect(phone.alert.getByRole('button')).toHaveText(['사진 없이 신청', '다시 시도']);
    await phone.alert.getByRole('button', { name: '다시 시도' }).click();
  }
  await phone.shows('TrendStatus');
  const written = world.comments.filter(({ text }) => text === '겨울 내내 기다린 틴트예요');
  // An array of one must match in length too, so a comment written twice fails here, as does one
  // without its picture.
  expect(written).toMatchObject([{ image: expect.stringContaining('.jpg') }]);
  // Trying again repeats the photo's comment, not the application.
  expect(await backend.asked('applyTrendTrial')).toHaveLength(1);
});

test('a new member who gives their tags goes on to the application', async ({ phone, page, backend }) => {
  await phone.openAs('fresh member');
  await phone.go('Trend', { trendTab: 'open' });
  await page.getByRole('link', { name: /장벽 크림/ }).click();
  await expect(button(page, '체험단 신청하기').locator('img')).toBeAttached();
  await button(page, '체험단 신청하기').click();
  await expect(button(page, '완료')).toBeVisible();
  // The groups are listed without waiting, so the visible '완료' button above has to come first.
  // Each group gets its last choice.
  for (const choices of await page.getByRole('radiogroup').all())
    await choices.getByRole('radio').last().click();
  await button(page, '완료').click();
  // The form opens by itself after the tags; the apply button is not pressed a second time.
  await phone.shows('TrendApplyForm');
  expect(await backend.requests('/api/v2.5/user/collect/add')).toHaveLength(1);
});

test('a like counts once the server took it, on the page and in the list', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await phone.go('Trend');
  const card = page.getByRole('link', { name: /물빛 틴트/ });
  // Reads the digits before the label: '12기대돼요' gives 12. Without a match the count is NaN, and
  // the comparisons below fail.
  const count = Number(/(\d+)\s*기대돼요/.exec((await card.innerText()) ?? '')?.[1]);
  await card.click();

  const like = page.getByRole('checkbox', { name: '기대돼요' });
  await backend.rule({ field: 'likeTrend', times: 1, status: 500 });
  await like.click();
  await expect(page.getByText(await phone.text('error/share'))).toBeVisible();
  // After the refused like the number is back where it began, not one higher.
  await expect(like).toHaveText(String(count));
  await like.click();
  await expect(like).toBeChecked();
  await phone.back();
  // The list has to agree with the detail page: 12 before, 13 now.
  await expect(card).toContainText(`${count + 1}기대돼요`);

  await pressUntil(card, like);
  // From here the like is withdrawn while its answer goes missing. The list must still come back
  // to the starting number, 12 in the example.
  await loseAnswer(phone, 'likeTrend');
  await like.click();
  await phone.back();
  await expect(card).toContainText(`${count}기대돼요`);

  // The wheel acts where the mouse is, so the pointer is put over the list first.
  await card.hover();
  await expect(async () => {
    // Wheel scrolling does not wait for the page to settle, hence the repeats until the button
    // shows.
    await page.mouse.wheel(0, 6000);
    await expect(button(page, '더 보기')).toBeVisible({ timeout: 500 });
  }).toPass();
  await button(page, '더 보기').click();
  await expect(button(page, '더 보기')).toBeHidden();
  // The button's disappearance alone would not prove a load, so the latest list request must ask
  // for page 2.
  expect((await backend.asked('listTrends')).at(-1)?.graphql?.variables).toMatchObject({ page: 2 });
});

test('a link to a trend that is gone says so, and offers no second try', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await phone.go('TrendDetail', { trendId: 99_999 });
  await expect(page.getByText(await phone.text('error/contentTitle'))).toBeVisible();
  // An absent button counts as hidden, so this comes after the error title; earlier it would pass
  // on a page still loading.
  await expect(button(page, await phone.text('error/retry'))).toBeHidden();
});
