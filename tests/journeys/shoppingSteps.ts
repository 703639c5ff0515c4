import { expect, type Page } from '@playwright/test';
import { button } from './controls';
import type { Phone } from './fixture';

export const payButton = (page: Page) => button(page, /원 결제하기/);

/** As the long-time member. */
export async function openCart(phone: Phone) {
  await phone.openAs('long-time member');
  await phone.go('Cart');
  await expect(button(phone.page, '구매하기 (74,480원)')).toBeVisible();
}

export async function openSheet(phone: Phone) {
  await openCart(phone);
  await button(phone.page, /^구매하기/).click();
  await expect(payButton(phone.page)).toHaveText('74,480원 결제하기');
}

/** The page of the payment provider. */
export const provider = (page: Page) => page.frameLocator('iframe[title="주문·결제"]');

/** From the order sheet to the provider's page, with a finger that presses twice. */
export async function pay(page: Page) {
  await page.getByRole('checkbox', { name: '모두 동의해요' }).click();
  await payButton(page).dblclick();
}

export async function findAddress(page: Page) {
  await button(page, '주소 찾기').click();
  await page.getByRole('heading', { name: '주소 찾기' }).hover();
  await page
    .frameLocator('iframe')
    .getByRole('button', { name: /햇살로 12/ })
    .click();
}

/** On the form of a new address for parcels. */
export async function writeAddress(page: Page) {
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  await field('배송지 이름').fill('기숙사');
  await field('받는 분').fill('서하늘');
  await field('연락처').fill('010-0000-9999');
  await findAddress(page);
  await field('상세 주소').fill('204호');
}

/** In an open list of coupons. */
export async function applyCoupon(page: Page, coupon: RegExp) {
  await page.getByRole('radio', { name: coupon }).click();
  await expect(page.getByRole('radio', { name: coupon })).toBeChecked();
  await button(page, '적용하기').click();
}

/** On the form of a cancellation or a return. */
export async function giveReason(page: Page) {
  await page.getByLabel('상세 사유').fill('생각과 달라요');
  await page.getByLabel('상세 사유').blur();
}

/** From a purchase that was just confirmed to the writer of its review. */
export async function goOnToReview(page: Page) {
  await button(page, '리뷰 쓰러 가기').click();
  await page.getByRole('radio').click();
  await button(page, '확인').click();
}

export const fourStars = (page: Page) => page.getByRole('slider').click({ position: { x: 140, y: 20 } });
