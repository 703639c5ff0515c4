/*
 * Playwright journeys through the welcome matchings, the daily quest, the attendance stamp, the
 * pouch and encore requests. A journey opens the app as a known member, presses what a user would
 * press, and then compares the screen with what the test backend has booked or been asked.
 * Failures and delays are set as rules before the press that should meet them, and a rule with
 * `times` is used up after that many requests. Some journeys also change `world` directly, so the
 * order of such a change and the presses around it decides what is tested.
 */
import type { Page } from '@playwright/test';
import { now, world } from '../../backend/world';
import { challenge, dayOf, quest } from '../../backend/world/missions';
import { takeStep } from '../../backend/world/missions/progress';
import { expect, test, type Backend, type Phone } from './fixture';
import { withoutPopups } from './homeSteps';
import { loseAnswer } from './loseAnswer';

/**
 * The user id of the fresh member, under which the backend books its prizes.
 */
const FRESH = 1003;
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/**
 * Gives the amounts one by one and not their sum, so a prize that was paid twice shows as an extra
 * element, and an empty list means that nothing was paid.
 */
const moneyOf = async (backend: Backend, id: number) =>
  ((await backend.world('moneyEntries')) as { userId: number; amount: number }[])
    .filter(({ userId }) => userId === id)
    .map(({ amount }) => amount);

async function openHome(phone: Phone) {
  await phone.openAs('fresh member');
  await withoutPopups(phone);
  await phone.tab('홈');
}

test.describe('with the buttons for testers', () => {
  // Holds for this group alone. The completion buttons that `finish` presses are used in no other
  // journey.
  test.use({ settings: { STAGE: 'staging' } });

  test('four matchings earn 2,000 won and one celebration on Home', async ({ phone, page, backend }) => {
    test.slow();
    await openHome(phone);
    await page.getByRole('link', { name: '2,000원 받기' }).click();
    const gauge = page.getByRole('progressbar', { name: '모은 쇼핑머니' });
    // `points` is the running total and not the prize of this matching: 500, then 500 + 1,000 =
    // 1,500, then 1,900, then 2,000. Waiting for the gauge keeps the next press from overtaking
    // the booking of this one.
    const finish = async (name: string, points: number) => {
      await page.getByText(`${name}매칭 완료`, { exact: true }).click();
      await expect(gauge).toHaveAttribute('aria-valuenow', String(points));
    };
    await finish('스킨', 500);
    await finish('화장품', 1500);
    await finish('퍼컬', 1900);
    await phone.back();
    // With 1,900 of 2,000 won earned, the face matching is the one left, for 100. An array of one
    // text also demands that exactly one such invitation is found.
    await expect(page.getByText(/매칭하면|찾으면/)).toHaveText(['페이스매칭하면 100원']);
    await page.getByRole('link', { name: '100원 받기' }).click();
    await finish('페이스', 2000);
    const celebration = page.getByRole('dialog', { name: '웰컴 이벤트' });
    // The total is complete, but the celebration belongs to Home and must not open over the
    // event's page.
    await expect(celebration).toBeHidden();

    await phone.back();
    await celebration.getByRole('button', { name: '쇼핑머니 확인하기' }).click();
    await phone.shows('ShoppingMoney');
    await expect(page.getByRole('link', { name: /웰컴 이벤트/ })).toBeVisible();
    // The four prizes in the order of the presses, 2,000 won together; the celebration itself
    // books nothing.
    expect(await moneyOf(backend, FRESH)).toEqual([500, 1000, 400, 100]);
    await expect(celebration).toBeHidden();
    await phone.back();
    await phone.shows('Home');
    // Coming back to Home a second time must not celebrate again.
    await expect(celebration).toBeHidden();
  });
});

test('a quest done by using the app opens the giveaway, once a prize', async ({ phone, page, backend }) => {
  test.slow();
  await openHome(phone);
  await page.getByRole('link', { name: '2,000원 받기' }).waitFor();
  await phone.go('EventPageChallenge');
  await button(page, '응모하기').click();
  await expect(phone.alert).toContainText('오늘의 미션이 남았어요');
  // The quest is still unfinished, and the app says so by itself: no application has reached the
  // backend.
  expect(await backend.asked('joinTimeEvent')).toEqual([]);
  await button(page, '확인').click();

  await button(page, '미션 하러 가기').last().click();
  await page
    .getByRole('checkbox', { name: await phone.text('feed/like') })
    .first()
    .click();
  // The count of quest requests is awaited after the like, the search and the first heart, so that
  // going to the next page cannot cut off a request. The second heart is checked by the finished
  // quest on Home.
  await expect.poll(() => backend.asked('applyQuestAction')).toHaveLength(1);

  await phone.go('Search');
  await page.getByRole('searchbox').fill('토너');
  await page.keyboard.press('Enter');
  await expect.poll(() => backend.asked('applyQuestAction')).toHaveLength(2);

  await phone.go('Rank');
  const hearts = page.getByRole('checkbox', { name: '좋아요' });
  // Sends the event straight to the element, without the scrolling and the checks for visibility
  // that a normal click makes.
  await hearts.nth(0).dispatchEvent('click');
  await expect.poll(() => backend.asked('applyQuestAction')).toHaveLength(3);
  await hearts.nth(1).dispatchEvent('click');

  await phone.go('Home');
  await page.getByRole('link', { name: /오늘의 미션 완료/ }).click();
  // The double press stands for an impatient user. Together with the later press on the finished
  // button that makes three presses, yet the backend is asked twice and one prize of 100 won is
  // booked.
  await button(page, '응모하기').dblclick();
  await expect(phone.alert).toContainText('응모 완료!');
  await button(page, '확인').click();
  await button(page, '응모 완료').click();
  await expect(phone.alert).toContainText('이미 응모했어요');
  expect(await backend.asked('joinTimeEvent')).toHaveLength(2);
  expect(await moneyOf(backend, FRESH)).toEqual([100]);
});

test("one stamp a server's day, with its prize; a failed alarm can be asked for again", async ({
  phone,
  page,
  backend,
}) => {
  // Nothing of the start's events is known, as after a push.
  await backend.rule({ field: 'listScheduleEvents', times: 1, status: 500 });
  await phone.openAs('fresh member');
  // The failing answer has to be used up by the start of the app. Going on earlier could let the
  // event's page run into it instead.
  await expect.poll(() => backend.asked('listScheduleEvents')).not.toEqual([]);
  await phone.go('OnBoardingEventPage');
  const stamp = button(page, '출석 도장 찍기');
  await stamp.click();
  await expect(page.getByRole('dialog', { name: '1일째 출석 완료!' })).toBeVisible();
  // Polled, because the money is booked by a request of its own that may come after the dialog.
  await expect.poll(() => moneyOf(backend, FRESH)).toEqual([100]);
  await button(page, '닫기').click();
  await expect(stamp).toBeDisabled();

  await backend.rule({ field: 'applyUserSubscribe', times: 1, status: 500 });
  const alarm = button(page, '다음 출석 이벤트 알림 받기');
  await alarm.click();
  await expect(page.getByText(await phone.text('alert/exceptionTitle'))).toBeVisible();
  // Repeats press and check together, as a single press may have no effect. The short timeout
  // gives up on a vain press after a second instead of using up the whole wait.
  await expect(async () => {
    await alarm.click();
    await expect(page.getByText('알림을 신청했어요')).toBeVisible({ timeout: 1000 });
  }).toPass();

  // Moves the backend's clock to the next day; the reload lets the app start anew on it.
  await backend.passHours(24);
  await phone.reload();
  await expect(phone.tabBar).toBeVisible();
  await phone.go('OnBoardingEventPage');
  await stamp.click();
  await button(page, '오늘의 미션 보기').click();
  await phone.shows('EventPageChallenge');
  // The second day's stamp brings no money: the 100 won are still those of the first day.
  expect(await moneyOf(backend, FRESH)).toEqual([100]);

  // The pouch has closed meanwhile.
  await phone.go('DailyGoodsEvent');
  await phone.shows('EventPageChallenge');
});

test('a prize that was earned arrives, though its page was left and its answer lost', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('fresh member');
  await phone.go('OnBoardingEventPage');
  const stamp = button(page, '출석 도장 찍기');
  // The slow check leaves a second in which to leave the page, so the request for the money falls
  // into the time after it and meets the failure set below.
  await backend.rule({ field: 'applyDailyCheck', times: 1, delayMs: 1000 });
  await backend.rule({ path: '/api/v2.5/shop/event-money', times: 1, status: 500 });
  await stamp.click();
  await phone.back();
  await expect.poll(() => backend.requests('/api/v2.5/shop/event-money')).toHaveLength(1);
  // The request was made but failed, so nothing is booked yet. Opening the page again has to fetch
  // the prize.
  expect(await moneyOf(backend, FRESH)).toEqual([]);

  await phone.go('OnBoardingEventPage');
  await expect.poll(() => moneyOf(backend, FRESH)).toEqual([100]);
});

test('events whose first answer was lost are on Home nevertheless', async ({ phone, page, backend }) => {
  await backend.rule({ field: 'listScheduleEvents', times: 1, status: 500 });
  await phone.openAs('long-time member');
  await withoutPopups(phone);
  await phone.tab('홈');
  // The first list was answered with an error, so this link can only come from asking again.
  await page.getByRole('link', { name: /매일 출석체크/ }).waitFor();
});

test('an application is for the prize on the card, and counts though its answer was lost', async ({
  phone,
  page,
}) => {
  const member = world.people.get(1001)!;
  const today = dayOf(now());
  // Takes every action of today's quest to its goal before the app opens: an action with a goal of
  // 3, for instance, gets three steps.
  for (const { id, goal } of quest.actions)
    for (let count = 0; count < goal; count += 1) takeStep(member, `quest_${today}_${id}`, goal);
  world.attendances.add({ id: `1001_${today}`, userId: 1001, day: today });
  await phone.openAs('long-time member');
  await withoutPopups(phone);
  await phone.tab('홈');
  await page.getByRole('link', { name: /지금 열린 경품.*응모하기/ }).click();

  const apply = button(page, '응모하기');
  // The card must be drawn for the prize that is open now. Were the round moved before that, the
  // app would simply show the next prize and nothing would be refused.
  await apply.waitFor();
  // The next prize is open. The clock stays: near midnight the quest would begin anew.
  world.eventsBeganAt -= challenge.round;
  await apply.click();
  await expect(page.getByText('이미 끝난 이벤트예요')).toBeVisible();
  expect(world.giveawayEntries.where('userId', 1001)).toHaveLength(1);

  // From here the answer to the application gets lost, and both the alert and the card on Home
  // must still tell that it counted.
  await loseAnswer(phone, 'joinTimeEvent', 2);
  await apply.click();
  await expect(phone.alert).toContainText('응모 완료!');
  await button(page, '확인').click();
  await phone.back();
  await page.getByRole('link', { name: /지금 열린 경품.*응모 완료/ }).waitFor();
});

test('a pouch is filled on the pages of three cosmetics, and handed in once', async ({
  phone,
  page,
  backend,
}) => {
  test.slow();
  await openHome(phone);
  // Names match by substring unless `exact` is set, so a longer name that contains this one would
  // be found too.
  await page.getByRole('button', { name: await phone.text('home/pouch'), exact: true }).click();
  for (const news of ['파우치에 담았어요', '파우치에 담았어요', '파우치를 다 채웠어요']) {
    // The anchors keep out the button for choosing a colour, whose name ends in the same word.
    await button(page, /^고르기$/)
      .first()
      .click();
    // The first visit waits for the countdown of the introduction.
    await button(page, '컬러 고르기').first().click({ timeout: 60_000 });
    await page.getByRole('radio', { name: /^01 / }).click();
    await button(page, '내 파우치에 담기').click();
    await expect(phone.alert).toContainText(news);
    await phone.alert.getByRole('button').click();
  }
  // Pressed twice, but the backend must be asked once, as is checked below.
  await button(page, '파우치 응모하기').dblclick();
  await page.getByRole('dialog', { name: '응모했어요!' }).getByRole('button').click();
  await phone.shows('OnBoardingEventPage');
  expect(await backend.asked('applyDailyGoods')).toHaveLength(1);

  await phone.back();
  await expect(button(page, '파우치 응모하기')).toBeDisabled();
  await button(page, '응모 내역 보기').click();
  // It still fades in: the key is not for the page behind it.
  await phone.back();
  // The third item must be wholly in view, which shows that the dialog with all three cosmetics
  // survived the back key.
  await expect(page.getByRole('dialog').getByRole('listitem').nth(2)).toBeInViewport({ ratio: 1 });
});

test('an encore is asked for until the server has it, and then no more', async ({ phone, page, backend }) => {
  await phone.openAs('long-time member');
  await phone.go('EventHistory');
  await page.getByRole('link', { name: /환절기 보습 타임딜/ }).click();
  await backend.rule({ field: 'shopEncoreProduct', times: 1, status: 500 });
  const encore = button(page, '앙코르 요청').first();
  await encore.click();
  await expect(page.getByText(await phone.text('alert/exceptionTitle'))).toBeVisible();
  await expect(async () => {
    await encore.click();
    await expect(page.getByText(await phone.text('deal/encore/toast'))).toBeVisible({ timeout: 1000 });
  }).toPass();
  // Holds the button down for 400 ms. The two requests counted below are the failed one and the
  // one that succeeded, so this press sends none.
  await encore.click({ delay: 400 });
  expect(await backend.asked('shopEncoreProduct')).toHaveLength(2);
});
