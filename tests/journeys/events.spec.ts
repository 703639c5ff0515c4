/*
 * Covers the event screens, mostly at the points where a request fails, is repeated or comes back
 * late. The tests set rules on the backend that refuse or alter an answer, often just once, so
 * that the next press shows whether the app has recovered. Where something may be given out a
 * single time, they also count the requests or look for the message of a second attempt. Each test
 * opens the app for itself and depends on no other.
 */
import { DAY } from '../../backend/time';
import { sampleEvents } from '../../backend/world/events/drafts';
import { button, pressUntil } from './controls';
import { expect, test } from './fixture';

test('an event takes one application from its page, and a lost one is not called a second', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await phone.go('EventBoard', { idx: String(sampleEvents.tint) });
  const apply = page.frameLocator('iframe[title="이벤트"]').getByRole('button', { name: '응모하기' });

  // Refuses the first application only. It must not be remembered as made, so the next press
  // succeeds and the one after it is told that it has already applied.
  await backend.rule({ path: '/api/v2.5/event/apply', times: 1, status: 500 });
  await apply.click();
  await expect(page.getByText(await phone.text('error/share'))).toBeVisible();
  for (const outcome of ['응모를 마쳤어요', '이미 응모한']) {
    await apply.click();
    await expect(phone.alert).toContainText(outcome);
    await button(page, '확인').click();
  }

  await phone.go('EventApply', { tab: 'reg' });
  await expect(page.getByRole('listitem').first()).toContainText('인생 틴트');
});

test('a web event copies its code, though its page lies on a site of its own', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await phone.go('EventDetail', { idx: sampleEvents.palette, stsCd: 'M' });
  // The button lies in the frame, while the message that confirms the copy is shown by the app
  // around it.
  await page.frameLocator('iframe[title="이벤트"]').getByRole('button', { name: 'PALETTE' }).click();
  await expect(page.getByText(await phone.text('copyLink/completed'))).toBeVisible();
});

test('comments that could not be counted are no 0, and are counted on return', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await backend.rule({ field: 'countComment', status: 500, times: 1 });
  await phone.go('EventDetail', { idx: sampleEvents.pouch });
  // Waits until the one refusal is used up. Otherwise it could hit the count that is asked for on
  // return.
  await expect.poll(async () => (await backend.asked('countComment')).length).toBe(1);
  await button(page, '댓글').click();
  await phone.shows('Comments');
  await phone.back();
  // Needs a number that does not start with 0, so neither a missing count nor a false 0 passes.
  await expect(button(page, /^댓글 [1-9]\d*$/)).toBeVisible();
});

test('a winner finds their name, and their prize', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await phone.go('EventBoard');
  await button(page, '당첨자 확인하기').first().click();
  await expect(page.getByText('・ 복숭아결')).toBeVisible();
  await button(page, '내 당첨 결과 확인하기').click();
  await button(page, '경품 확인하기').click();
  await expect(page.getByRole('tab', { name: '당첨' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('listitem').filter({ hasText: '신분증 제출' })).toContainText('스킨케어 박스');
});

test('one cookie a day, still there after a restart', async ({ phone, page, backend }) => {
  await phone.openAs('long-time member');
  await phone.go('FortuneCookieEvent');
  // The first try fails with a message from the server, which has to reach the member as it is.
  await backend.rule({
    path: '/api/v4/fortune-cookie',
    times: 1,
    status: 503,
    json: { message: '쿠키를 굽고 있어요.' },
  });
  await button(page, '쿠키 열기').click();
  await expect(phone.alert).toContainText('쿠키를 굽고 있어요.');
  await button(page, '확인').click();

  // The phone's clock is a day slow.
  const createDate = new Date(Date.now() + DAY).toISOString();
  // Only the date is replaced; the rest of the answer stays real. The delay keeps the request open
  // while the second half of the double click arrives.
  await backend.rule({ path: '/api/v4/fortune-cookie', delayMs: 300, merge: { data: { createDate } } });
  await button(page, '쿠키 열기').dblclick();
  await backend.rule({ path: '/api/v4/fortune-cookie/favorite', times: 1, status: 500 });
  await button(page, '마음에 들어요').click();
  await expect(page.getByText('문제가 생겼어요')).toBeVisible();
  // Three quick clicks after the failed one may send a single request more. The expected 1, 1 also
  // shows that no click has taken the heart back.
  await button(page, '마음에 들어요').click({ clickCount: 3 });
  const fortune = await page.getByRole('status').innerText();
  await expect
    .poll(async () => (await backend.requests(/favorite$/)).map(({ body }) => body.favorite))
    .toEqual([1, 1]);
  // The refused try and one for the double click.
  expect(await backend.requests('/api/v4/fortune-cookie')).toHaveLength(2);

  await phone.reload();
  await expect(phone.tabBar).toBeVisible();
  await phone.go('FortuneCookieEvent');
  // Compared with the text from before the restart, so a newly drawn cookie would fail.
  await expect(page.getByRole('status')).toHaveText(fortune);
  await expect(button(page, '내일 또 만나요')).toBeDisabled();
  await expect(button(page, '마음에 담았어요')).toBeVisible();
});

test('a cookie event that is over says so and closes', async ({ phone, page, backend }) => {
  await phone.openAs('long-time member');
  await phone.go('EventBoard');
  // Set after the board has loaded, so that there is a screen to return to when the cookie event
  // closes itself.
  await backend.rule({ field: 'listScheduleEvents', json: { data: { listScheduleEvents: [] } } });
  await phone.go('FortuneCookieEvent');
  await expect(phone.alert).toContainText('이벤트가 끝났어요');
  await button(page, '확인').click();
  await phone.shows('EventBoard');
});

test("a partner's coupon is issued once; a failure keeps what was typed", async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await phone.go('SpecialEvent');
  await button(page, '아이디 남기기').click();
  await page.getByRole('textbox').fill('peach');
  await button(page, '입력완료').click();
  await phone.alert.getByRole('button').click();
  // The first application went through, so this press is answered by an alert and not by the field
  // for the ID.
  await button(page, '아이디 남기기').click();
  await expect(phone.alert).toContainText('이미 참여 완료한');
  await phone.alert.getByRole('button').click();
  await phone.back();

  await phone.go('CollaborationEvent');
  await button(page, '아이디 남기기').click();
  await page.getByRole('textbox').fill('peach');
  // The ID alone is not enough; the button waits for the consent as well.
  await expect(button(page, '쿠폰 받기')).toBeDisabled();
  await page.getByRole('checkbox', { name: '모두 동의해요' }).click();
  await backend.rule({ field: 'applyEventCoupon', times: 1, status: 500 });
  // Waiting starts together with the press, so the answer cannot slip by. Without it the next
  // check would pass before the failure had arrived, when the field is naturally still filled.
  await Promise.all([
    page.waitForResponse((answer) => answer.status() === 500),
    button(page, '쿠폰 받기').click(),
  ]);
  await expect(page.getByRole('textbox')).toHaveValue('peach');
  await button(page, '쿠폰 받기').click();
  await expect(page.getByRole('textbox')).toBeHidden();
  await button(page, '쿠폰번호 복사').click();
  await expect(page.getByText('쿠폰번호를 복사했어요.')).toBeVisible();
});

test('a partner whose coupons have run out asks for no ID any more', async ({ phone, page, backend }) => {
  await phone.openAs('long-time member');
  // Has no limit on its use, so it answers on both event pages of this test.
  await backend.rule({ field: 'applyEventCoupon', json: { data: { applyEventCoupon: { result: -1 } } } });
  const idField = page.getByRole('textbox');

  await phone.go('CollaborationEvent');
  await button(page, '아이디 남기기').click();
  await idField.fill('peach');
  await page.getByRole('checkbox', { name: '모두 동의해요' }).click();
  await button(page, '쿠폰 받기').click();
  await expect(page.getByText('준비한 쿠폰이 모두 나갔어요')).toBeVisible();
  await phone.back();
  await expect(page.getByText('준비한 쿠폰이 모두 나갔어요')).toBeHidden();
  // The app has to remember the outcome: the same message comes again, without the field for the
  // ID.
  await button(page, '쿠폰번호 복사').click();
  await expect(page.getByText('준비한 쿠폰이 모두 나갔어요')).toBeVisible();
  await expect(idField).toBeHidden();
  // One press closes the message, the other leaves the page.
  await phone.back();
  await phone.back();

  await phone.go('SpecialEvent');
  await button(page, '아이디 남기기').click();
  await idField.fill('peach');
  await button(page, '입력완료').click();
  await expect(page.getByText(/조기 종료 되었습니다/)).toBeVisible();
  await expect(idField).toBeHidden();
});

test('people learn which of the coupons in one picture is missing, and why', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await phone.go('EventCoupon', { template: 1 });
  const firstOrderOnly = '첫 구매 고객만 받을 수 있는 쿠폰이에요.';
  // The two coupons fail differently. On the first press one breaks down and the other is refused
  // with a reason, so the alert gives the reason and asks for another try. On the second press the
  // first coupon is issued and the other is refused again, so the reason stands alone. By the
  // third press both rules are used up.
  await backend.rule({ method: 'POST', path: '**/coupons/15010', times: 1, status: 500 });
  await backend.rule({
    method: 'POST',
    path: '**/coupons/15011',
    times: 2,
    status: 400,
    json: { message: firstOrderOnly },
  });
  const received = page.getByText('쿠폰을 받았어요');

  await button(page, '쿠폰 받기').click();
  await expect(phone.alert).toContainText(`${firstOrderOnly} 잠시 후 다시 눌러 주세요.`);
  await phone.alert.getByRole('button').click();
  // Nothing is announced as received while another try is still asked for.
  await expect(received).toBeHidden();

  // A press this soon may count as the second half of a double tap.
  await pressUntil(button(page, '쿠폰 받기'), phone.alert);
  await expect(phone.alert).toContainText(firstOrderOnly);
  await expect(phone.alert).not.toContainText('다시 눌러');
  await phone.alert.getByRole('button').click();
  await expect(received).toBeVisible();
  // The message has to be gone before the last press, or the check after it would be met by the
  // old one.
  await expect(received).toBeHidden();

  // The one that they hold by now is not missing.
  await button(page, '쿠폰 받기').click();
  await expect(received).toBeVisible();
  await expect(phone.alert).toBeHidden();
});
