/*
 * Journeys through orders after the purchase: cancelling, returning, confirming and reviewing.
 * `sampleOrder` supplies an order in the wanted state, the phone works on it, and `world.orders`
 * tells which claims were really made. The later journeys change the order's lines in `world`
 * while the list is on the screen, so the list has to be drawn first for the change to go
 * unnoticed by the app.
 */
import { world } from '../../backend/world';
import { sampleOrder } from '../../backend/world/shop/orders';
import { button } from './controls';
import { expect, test } from './fixture';
import { fourStars, giveReason, goOnToReview } from './shoppingSteps';

test('a cancellation shows the line that was chosen, with its refund', async ({ phone, page }) => {
  const { orderNo } = sampleOrder('paid');
  await phone.openAs('long-time member');
  await phone.go('OrderShippingDetail', { orderNo });
  await button(page, '주문 취소').first().click();
  // The last checkbox belongs to the order's third line, which is the line that the claim must
  // name below.
  await page.getByRole('checkbox').last().click();
  await giveReason(page);
  // Pressed twice, while the check below allows a single claim.
  await button(page, '취소 신청하기').dblclick();
  await phone.shows('ClaimCompletedPage');
  await button(page, '취소 내역 보기').click();

  const { claims, lines } = world.orders.get(orderNo)!;
  expect(claims).toMatchObject([{ lineIds: [lines[2]?.id], state: 'CANCEL_DONE' }]);
  // The refund is taken from the claim itself and written with commas, so 28000 would be looked
  // for as 28,000.
  await expect(
    page.getByText(`환불 완료 금액 ${claims![0]!.refund.cash.toLocaleString('en')}원`),
  ).toBeVisible();
  await phone.back();
  await button(page, '다시 담기').click();
  await expect(page.getByText('장바구니에 담았어요')).toBeVisible();
});

test('review points that could not be read are asked for again', async ({ phone, page, backend }) => {
  await phone.openAs('long-time member');
  await backend.rule({ field: 'shopProductPoints', status: 500, times: 1 });
  await phone.go('OrderShippingDetail', sampleOrder('packing'));
  // Just one answer fails, so the 600 points can only come from a second read.
  await button(page, /예상 적립 포인트/).click();
  await expect(page.getByText('최대 600P')).toBeVisible();
});

test('a return waits for its photo', async ({ phone, page, backend }) => {
  const { orderNo } = sampleOrder('onItsWay');
  await phone.openAs('long-time member', 'READ_MEDIA_IMAGES');
  await phone.go('OrderShippingDetail', { orderNo });
  await button(page, '반품 신청').click();
  await button(page, '사유를 선택해 주세요').click();
  await page.getByText('상품불량/파손').click();
  await giveReason(page);
  await button(page, await phone.text('rozozaReview/inputPageUploadPictureTitle')).click();
  await page.getByText(await phone.text('editProfile/edit')).click();
  await button(page, '사진 1').click();
  // The button that finishes the cropping may bear any of these three names; the anchors keep out
  // longer ones.
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^(완료|확인|자르기)$/ })
    .click();
  await expect(button(page, '사진 빼기')).toBeVisible();

  // Two failures for one failing press: the upload is tried twice before the alert, and the next
  // press goes through.
  await backend.rule({ path: '/shop/files/images', status: 500, times: 2 });
  await button(page, '반품 신청하기').click();
  await expect(phone.alert).toContainText('사진을 올리지 못했어요');
  // A return without its photo must not reach the shop at all, not even as an unfinished claim.
  expect(world.orders.get(orderNo)?.claims).toBeUndefined();
  await phone.alert.getByRole('button').click();

  await button(page, '반품 신청하기').click();
  await button(page, '반품 내역 보기').click();
  await expect(page.getByText(/환불 예정 금액/)).toBeVisible();
  expect(world.orders.get(orderNo)?.claims?.[0]?.imageUrls).toHaveLength(1);
});

test('a confirmed purchase leads to its review, and the list follows', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await phone.go('OrderShipping');
  // A locator is looked up anew at each use, so it still finds the order after the list was left
  // and drawn again.
  const order = page.getByRole('group', { name: sampleOrder('delivered').orderNo });
  await page.getByRole('group', { name: sampleOrder('packing').orderNo }).scrollIntoViewIfNeeded();
  await order.getByRole('button', { name: '구매확정하기' }).first().click();
  await goOnToReview(page);
  await fourStars(page);
  await page
    .getByRole('textbox', { name: '리뷰 내용' })
    .fill('일주일 동안 아침저녁으로 써 보니 당김 없이 촉촉해요');
  await button(page, '리뷰 등록하기').click();
  await phone.alert.getByRole('button', { name: '등록', exact: true }).click();
  await phone.shows('OrderShippingDetail');

  await phone.back();
  // Without `first()` a click fails if several buttons match. So exactly one line of the order may
  // offer a review, the one that was confirmed.
  await order.getByRole('button', { name: '리뷰 쓰기' }).click();
  await expect(page.getByRole('radio', { name: /작성 완료/ })).toBeDisabled();
});

test('the list learns of a purchase that was confirmed on another phone', async ({ phone, page }) => {
  const { orderNo } = sampleOrder('delivered');
  await phone.openAs('long-time member');
  await phone.go('OrderShipping');
  const order = page.getByRole('group', { name: orderNo });
  await page.getByRole('group', { name: sampleOrder('packing').orderNo }).scrollIntoViewIfNeeded();
  const confirm = order.getByRole('button', { name: '구매확정하기' });
  // The buttons must be on the screen before the lines change, or the list would load the new
  // state and there would be nothing to learn.
  await expect(confirm.first()).toBeVisible();
  // Confirms every line behind the app's back, so the button pressed next is out of date. The app
  // has to tell this and then show no such button for the order.
  for (const line of world.orders.get(orderNo)!.lines)
    Object.assign(line, { state: 'BUY_CONFIRM', confirmedAt: Date.now() });

  await confirm.first().click();
  await phone.alert.getByRole('button').click();
  await expect(order.getByRole('button', { name: '리뷰 쓰기' }).first()).toBeVisible();
  await expect(confirm).toHaveCount(0);
});

test('who comes back to the app after an hour sees what became of their orders', async ({ phone, page }) => {
  const { orderNo } = sampleOrder('delivered');
  // The clock is taken over before the app starts, so that the app runs on it from the beginning.
  await page.clock.install();
  await phone.openAs('long-time member');
  await phone.go('OrderShipping');
  const order = page.getByRole('group', { name: orderNo });
  await page.getByRole('group', { name: sampleOrder('packing').orderNo }).scrollIntoViewIfNeeded();
  await expect(order.getByRole('button', { name: '구매확정하기' }).first()).toBeVisible();

  await page.evaluate(() => window.device.appState('background'));
  for (const line of world.orders.get(orderNo)!.lines)
    Object.assign(line, { state: 'BUY_CONFIRM', confirmedAt: Date.now() });
  // Moves the date on by 3,600,000 ms, one hour, without firing the timers in between. What brings
  // the list up to date is therefore the return to the app, not a timer that came due.
  await page.clock.setSystemTime(Date.now() + 3600_000);
  await page.evaluate(() => window.device.appState('active'));
  await expect(order.getByRole('button', { name: '리뷰 쓰기' }).first()).toBeVisible();
});
