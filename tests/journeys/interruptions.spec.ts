/*
 * Interrupts people who are writing, taking a test or paying, and checks that nothing is lost
 * without a question. Most interruptions are a tapped notification that leads to Rank; a link or
 * the way back does the same elsewhere. The answers to phone.alert then decide whether the screen
 * stays, with its text, or gives way. For payments, the order in which the tests open screens
 * matters, since they check what lies below once the payment is left.
 */
import type { Page } from '@playwright/test';
import { world } from '../../backend/world';
import { sampleOrder } from '../../backend/world/shop/orders';
import { button } from './controls';
import { expect, test, type Phone } from './fixture';
import { allowCamera } from './personalColorSteps';
import { TONER, unreviewed } from './reviewSamples';
import { openSheet, pay, provider } from './shoppingSteps';

const TEXT = '겨울 내내 기다린 크림이에요';

const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', { name });
/**
 * Delivers the push as already tapped, so the app tries to go to Rank at once.
 */
const tapNotification = ({ page }: Phone) =>
  page.evaluate(() => window.device.push({ link: 'rank' }, { tap: true }));

/**
 * One test is made from each row. The params are functions, so that a row's sample is looked up
 * when its test runs and not while the file loads.
 */
const writers: [name: string, route: string, params: () => object, name: string | RegExp][] = [
  ['a review', 'MediaReview', () => unreviewed(world, TONER), '리뷰 내용'],
  ['a question', 'FeedGeneralForm', () => ({}), /./],
  ['a trial application', 'TrendApplyForm', () => ({ trendId: 1 }), '기대평'],
  ['an inquiry', 'Question', () => ({}), /^내용/],
  ['an inquiry to the shop', 'OneToOneInquiry', () => ({}), /내용/],
  ['an inquiry about a product', 'ProductInquiryWriter', () => ({ productId: 120000001 }), /내용/],
  ['the profile', 'EditUserProfile', () => ({}), '소개'],
  ['the whole profile', 'EditProfile', () => ({}), '소개'],
  ['an address for parcels', 'RegistrationAddress', () => ({}), '배송지 이름'],
  ['a report', 'CommonReport', () => ({ item: { type: 'L', id1: 3002 } }), /신고 내용/],
  ['a wish for a cosmetic', 'ProductRequest', () => ({ keyword: '없는말' }), /요청/],
  ['an application to a channel', 'CreatorManage', () => ({ bcId: 10_002, name: '온유한톤' }), /./],
  ['an introduction', 'EditUserIntro', () => ({}), '소개'],
  ['a cancellation', 'OrderCancel', () => ({ ...sampleOrder('paid'), partnerNo: 71 }), '상세 사유'],
];

for (const [name, route, params, label] of writers) {
  test(`whoever writes ${name} is asked before a notification leads away`, async ({ phone, page }) => {
    await phone.openAs('long-time member');
    await phone.go(route, params());
    // Some labels are as loose as /./ and match several fields; the last match is the one written
    // in.
    const text = field(page, label).last();
    await text.fill(TEXT);
    await text.blur();
    // Both ways out must ask. The first button of the alert stays, and the text has to survive
    // that twice in a row.
    for (const leave of [() => tapNotification(phone), () => phone.back()]) {
      await leave();
      await phone.alert.getByRole('button').first().click();
      await expect(phone.alert).toBeHidden();
      await expect(text).toHaveValue(TEXT);
      await text.blur();
    }

    // A link with a name that leads nowhere comes in just before the notification. It must not
    // hold up the notification or leave a second question behind: one answer leads to Rank.
    await page.evaluate(() => window.device.link('https://go.example/?link=unheard'));
    await tapNotification(phone);
    // The last button is the one that leaves, against the first one used above.
    await phone.alert.getByRole('button').last().click();
    await phone.shows('Rank');
    await expect(phone.alert).toBeHidden();
  });
}

test('a test is gone back to before a notification ends it', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await allowCamera(page);
  await phone.go('PersonalColor', { skipIntro: true });
  const select = page.getByRole('button', { name: '선택 1/15' });
  await select.waitFor();
  // This one opens a screen on top of the test without ending it, so the next notification finds
  // the test covered.
  await page.evaluate(() => window.device.push({ link: 'eventdetail', idx: '5' }, { tap: true }));
  await phone.shows('EventDetail');
  await tapNotification(phone);
  await phone.alert.getByRole('button', { name: '계속하기' }).click();
  // The button can be pressed only if the answer has brought the covered test back to the front.
  await select.click();

  await phone.go('SkinMatching');
  await page.getByRole('button', { name: '닫기' }).waitFor();
  // Two unfinished tests are open now, one above the other, and each asks for itself. Rank opens
  // after both were given up.
  await tapNotification(phone);
  // The first question still fades when the second one asks.
  for (const _ of ['the skin test', 'the colour test'])
    await phone.alert.getByRole('button', { name: '그만두기' }).last().click();
  await phone.shows('Rank');
});

test('whoever keeps a post can ask again for what failed above it', async ({ phone, page, backend }) => {
  await phone.openAs('long-time member');
  await phone.go('FeedGeneralForm');
  await field(page, /./).last().fill(TEXT);
  // Without a times limit the failure lasts until clearRules, so the screen cannot recover by
  // itself before the retry button is pressed.
  await backend.rule({ field: 'homeContents', status: 500 });
  await phone.go('HotsDetail');
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await phone.alert.getByRole('button', { name: '취소' }).click();
  await backend.clearRules();
  // The post below is still unsaved while this is pressed. Asking again must reload the failed
  // screen and not be taken for leaving the post.
  await page.getByRole('button', { name: '다시 시도하기' }).click();
  await expect(page.getByRole('heading').first()).toBeVisible();
  await expect(page.getByRole('button', { name: '다시 시도하기' })).toBeHidden();
});

test('a comment that a notification interrupted is there on the next visit', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  // Runs the same visit twice. The field is empty at first, and on the second round it holds what
  // the first one left without sending.
  for (const text of ['', TEXT]) {
    await phone.go('Comments', { bbsId: 99_999 });
    await expect(field(page, /./)).toHaveValue(text);
    await field(page, /./).fill(TEXT);
    await tapNotification(phone);
    await phone.shows('Rank');
  }
});

test('whoever leaves a payment for good is asked about the question below it', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await phone.go('FeedGeneralForm');
  await field(page, /./).last().fill(TEXT);
  await phone.go('Cart');
  await button(page, /^구매하기/).click();
  await pay(page);
  await provider(page).getByRole('button', { name: '결제하기' }).waitFor();
  await tapNotification(phone);
  // Two questions follow each other. Confirming gives up the payment, cancelling keeps the post,
  // so the way to Rank ends at the cart.
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await phone.alert.getByRole('button', { name: '취소' }).click();
  await phone.shows('Cart');
  // The post lies right below the cart, still with its text.
  await phone.back();
  await expect(field(page, /./).last()).toHaveValue(TEXT);
});

test('a link to a video that lies below a payment leads back to it', async ({ phone, page }) => {
  // The link further down is built from the same two ids, so it names the very video that is
  // already open.
  const { memId, movId } = world.videos.all()[0]!;
  await phone.openAs('long-time member');
  await phone.go('VideoDetail', { item: { memId, movId } });
  await phone.shows('VideoDetail');
  await phone.go('Cart');
  await button(page, /^구매하기/).click();
  await pay(page);
  await provider(page).getByRole('button', { name: '결제하기' }).waitFor();
  await page.evaluate(
    (link) => window.device.link(link),
    `https://go.example/?type=video&memId=${memId}&movId=${movId}`,
  );
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await expect(phone.alert).toBeHidden();
  await phone.shows('VideoDetail');
  await phone.back();
  // One step back from the video reaches Matching. A second copy of the video, or a cart left in
  // between, would show here instead.
  await phone.shows('Matching');
});

test('a payment is not left by accident, and who has paid is told so', async ({ phone, page, backend }) => {
  await openSheet(phone);
  await pay(page);
  const confirm = provider(page).getByRole('button', { name: '결제하기' });
  await confirm.waitFor();
  await tapNotification(phone);
  await expect(phone.alert).toContainText('결제를 그만두고');
  await phone.alert.getByRole('button', { name: '취소' }).click();

  // Holds the order's answer, which keeps the payment between paid and confirmed while the
  // notification comes in.
  const release = await phone.hold('/shop/profile/orders');
  // Begins to listen before the press, as a request sent in between would be missed. The dots in
  // the pattern also match the slashes of the address.
  const paid = page.waitForRequest(/shop.profile.orders/);
  await confirm.click();
  await paid;
  await tapNotification(phone);
  await release();
  // The result wins over the notification that came during the wait, and the order was sent just
  // once.
  await phone.shows('PaymentResult');
  expect(await backend.requests(/post-order/)).toHaveLength(1);
  // With the payment done there is nothing left to lose, so this tap leads to Rank without a
  // question.
  await tapNotification(phone);
  await phone.shows('Rank');
});
