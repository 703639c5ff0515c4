/*
 * Journeys from the order sheet through the payment provider's page and back. Most open a sheet
 * over 74,480 won, change something in `world` or in the backend's answers, and then check the
 * amount on the pay button, on the provider's page or in an alert. Together they hold the app to
 * two rules: nobody pays another sum than the button said, and a sheet that was paid is not paid
 * again. When a change is made matters, since it must fall between what the sheet has read and the
 * press that relies on it.
 */
import { shoppingMoneyOf } from '../../backend/shop/holdings';
import { now, world } from '../../backend/world';
import { sampleOrder } from '../../backend/world/shop/orders';
import { PAYMENT_RETURN_KEY } from '../../src/api/shop/constants';
import { button } from './controls';
import { expect, test, type Phone } from './fixture';
import { applyCoupon, openCart, openSheet, pay, payButton, provider } from './shoppingSteps';

const MEMBER = 1001;

/** The pay button takes no second press before, in ms. */
const PRESS_APART = 500;

/** Other things, on another device of the account. */
function buyElsewhere() {
  // Copies the paid order under a new id and with the present time, so it looks like a purchase
  // just made. A journey can then check that it isn't mistaken for the payment of its own sheet.
  const order = world.orders.get(sampleOrder('paid').orderNo)!;
  world.orders.add({ ...order, id: `${order.id}0`, at: now() });
}

/**
 * Ends on the sheet again, so a caller can press the pay button next. `shows` is taken out of the
 * phone and called alone, so it must work without `this`.
 */
async function giveUp({ page, alert, shows }: Phone) {
  await provider(page).getByRole('button', { name: '그만두기' }).click();
  await alert.getByRole('button').click();
  await shows('OrderSheet');
}

test('a price that changed under the sheet is told, and can be paid then', async ({ phone, page }) => {
  await openSheet(phone);
  await button(page, '모두 사용').click();
  // The sheet costs 74,480 won, and 3,000 won of shopping money are used.
  await expect(payButton(page)).toHaveText('71,480원 결제하기');
  // Follows the first line of the cart to its option and on to the product, and raises the price
  // by 1,000 won. The sheet doesn't know of it yet and still says 71,480.
  const { productId } = world.productOptions.get(world.cartLines.get(1)!.optionId)!;
  const { salePrice } = world.products.get(productId)!;
  world.products.update(productId, { salePrice: salePrice + 1000 });
  await pay(page);
  await expect(phone.alert).toContainText('결제 금액이 달라졌어요');
  await phone.alert.getByRole('button').click();
  // A second alert follows the first and names both sums: 71,480 + 1,000 = 72,480.
  await expect(phone.alert).toContainText('71,480원에서 72,480원으로');
  await phone.alert.getByRole('button').click();
  // The alerts are closed faster than a person would do it, so the next press would otherwise fall
  // into the time in which the button ignores it.
  await page.waitForTimeout(PRESS_APART);
  await payButton(page).click();
  await expect(provider(page).getByText('72,480원')).toBeVisible();
});

test('coupons that are gone when it comes to paying are gone from the sheet', async ({ phone, page }) => {
  await openSheet(phone);
  const best = page.getByRole('switch', { name: '최대 할인 적용' });
  await best.click();
  // Waits until the coupons have lowered the price; only then does it mean something that they
  // vanish.
  await expect(payButton(page)).not.toHaveText('74,480원 결제하기');
  // Marks all of the member's coupons as used, so none is left that could take the place of
  // another.
  for (const { id } of world.issuedCoupons.where('userId', MEMBER))
    world.issuedCoupons.update(id, { usedAt: Date.now() });
  await pay(page);
  await phone.alert.getByRole('button').click();
  // Back to the full price of the sheet, and the switch must go off with it.
  await expect(phone.alert).toContainText('74,480원으로 바뀌었어요');
  await expect(best).not.toBeChecked();
});

test('shopping money that was spent elsewhere leaves the sheet, though only its address was changed', async ({
  phone,
  page,
}) => {
  await openSheet(phone);
  const best = page.getByRole('switch', { name: '최대 할인 적용' });
  await best.click();
  await button(page, '모두 사용').click();
  await expect(payButton(page)).toHaveText('64,280원 결제하기');
  // A booking that leaves exactly 500 won, whatever was held: with 3,000, for example, it would be
  // -2,500.
  const amount = 500 - shoppingMoneyOf(MEMBER);
  world.moneyEntries.add({
    id: world.moneyEntries.nextId(),
    userId: MEMBER,
    amount,
    reason: '상품 결제',
    at: now(),
  });
  await button(page, '배송지 변경').click();
  const island = page.getByRole('group', { name: '제주 한 달 살이' });
  await island.getByRole('button', { name: '선택' }).click();
  await expect(phone.alert).toContainText('쇼핑머니가 부족해요');
  await phone.alert.getByRole('button').click();
  await expect(page.getByText('보유 500원')).toBeVisible();
  // Only the money is gone; the coupons must outlive the change of address.
  await expect(best).toBeChecked();
  await pay(page);
  // 6,000 won more than the 64,280 from before the money was spent and the address changed.
  await expect(provider(page).getByText('70,280원')).toBeVisible();
});

test('an address that the shop refuses takes away no coupons', async ({ phone, page, backend }) => {
  await openSheet(phone);
  // The shop lists them the other way round.
  for (const [place, coupon] of [
    [2, /메이크업 단골/],
    [1, /스킨케어 단골/],
  ] as const) {
    // The place of the button is given with each coupon, so that each lands on the product it is
    // meant for. Together the two take off 3,200 won.
    await button(page, '쿠폰 적용').nth(place).click();
    await applyCoupon(page, coupon);
  }
  await expect(payButton(page)).toHaveText('71,280원 결제하기');
  const refusal = { status: 400, json: { message: '보낼 수 없는 곳이에요' } };
  // Set after the coupons were applied, since they change the price as well. From here the shop
  // refuses each pricing.
  await backend.rule({ path: '/shop/order-sheets/*/price', ...refusal });
  await button(page, '배송지 변경').click();
  const island = page.getByRole('group', { name: '제주 한 달 살이' });
  await island.getByRole('button', { name: '선택' }).click();
  await phone.alert.getByRole('button').click();
  // Waits for the end of the loading. The total was right before the refusal too, so an early look
  // would prove nothing.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(phone.alert).toHaveCount(0);
  await expect(payButton(page)).toHaveText('71,280원 결제하기');
});

test('a sheet whose best coupons could not be read is priced without them', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  // Puts the sheet straight into the world, because the failure has to be waiting when the page
  // opens and asks for the best coupons.
  world.orderSheets.add({
    id: '7000000001',
    userId: MEMBER,
    items: [world.cartLines.get(1)!],
    cartLineIds: [],
  });
  await backend.rule({ path: '/shop/order-sheets/*/best-coupons', status: 500, times: 1 });
  await phone.go('OrderSheet', { orderSheetNo: '7000000001', applyMaxDiscount: true });
  // The failure must not hold up the pricing: the sheet is still priced, and the switch shows that
  // no discount was applied.
  await expect.poll(() => backend.requests(/\/price$/)).toHaveLength(1);
  await expect(page.getByRole('switch', { name: '최대 할인 적용' })).not.toBeChecked();
});

test('whoever leaves while a payment begins does not land on its page', async ({ phone, page, backend }) => {
  await openSheet(phone);
  await backend.rule({ path: '/api/v2.5/shop/pre-order', delayMs: 1000 });
  // The wait is set up before the press and awaited after leaving; set up later, it could miss the
  // response.
  const begun = page.waitForResponse(/pre-order/);
  await pay(page);
  await phone.back();
  await begun;
  // The answer has arrived while the question about leaving was still open, and confirming it must
  // lead to the cart instead of the provider.
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await phone.shows('Cart');
});

test('leaving while the provider takes the money is asked, and a paid sheet leads to the orders', async ({
  phone,
  page,
  backend,
}) => {
  await openSheet(phone);
  const orders = world.orders.size;
  await pay(page);
  // The provider takes 1.5 seconds, so the back key falls between the press and the end of the
  // payment.
  await backend.rule({ method: 'POST', path: '/shop/payments/pages/*', delayMs: 1500 });
  await provider(page).getByRole('button', { name: '결제하기' }).click();
  await phone.back();
  await expect(phone.alert).toContainText('그만두고 나갈까요?');
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await phone.shows('OrderSheet');
  // Leaving the page doesn't stop the provider: the order comes into being after the sheet is
  // shown again.
  await expect.poll(() => world.orders.size).toBe(orders + 1);

  // The sheet still offers its button, but the press must find the order that was made and not
  // begin a second payment.
  await payButton(page).click();
  await phone.shows('OrderShipping');
  await expect(page.getByText('이미 결제한 주문이에요')).toBeVisible();
  await phone.back();
  await phone.shows('Cart');
});

test('a wallet whose pages post forms is not left unasked, and ends with the order on another site', async ({
  phone,
  page,
}) => {
  await openSheet(phone);
  await page.getByRole('radio', { name: '카카오페이' }).click();
  await pay(page);
  const confirm = provider(page).getByRole('button', { name: '결제하기' });
  // Hovering waits until the wallet's page is there and its button can be reached, so the back key
  // is pressed on that page and not before it.
  await confirm.hover();
  await phone.back();
  // Declining to leave must keep the payment as it was, so that it can still be finished.
  await phone.alert.getByRole('button', { name: '취소' }).click();
  await confirm.click();
  await phone.shows('PaymentResult');
});

test('whoever comes back from a payment whose end was missed is led to the order, not asked to pay again', async ({
  phone,
  page,
  backend,
}) => {
  await openSheet(phone);
  await page.getByRole('radio', { name: '카카오페이' }).click();
  await pay(page);
  // A page that doesn't tell the app of itself.
  await backend.rule({ method: 'POST', path: `/shop/payments/${PAYMENT_RETURN_KEY}`, text: 'Thank you' });
  await provider(page).getByRole('button', { name: '결제하기' }).click();
  // Checks that the text is in the page, not that it can be seen. The payment is over by then,
  // though the app has not been told.
  await expect(provider(page).getByText('Thank you')).toBeAttached();
  const { id, lines } = world.orders.all().at(-1)!;
  // One more of each line than the sheet had, and below an even later order from elsewhere. So
  // neither equal contents nor being the latest would lead to the right order.
  world.orders.update(id, { lines: lines.map((line) => ({ ...line, count: line.count + 1 })) });
  buyElsewhere();
  // The shop may go on showing the sheet.
  for (const { id } of world.orderSheets.all()) world.orderSheets.update(id, { orderNo: undefined });
  await phone.back();
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await phone.shows('OrderShipping');
  await expect(page.getByText('이미 결제한 주문이에요')).toBeVisible();
  await phone.back();
  await phone.shows('Cart');
});

test('a lost page of the provider ends the payment, and an order that can not be looked up is reported', async ({
  phone,
  page,
  backend,
}) => {
  await openSheet(phone);
  // Each page of the provider fails until the rules are cleared, so the payment ends before any
  // money is taken.
  await backend.rule({ path: '/shop/payments/pages/*', status: 503 });
  await pay(page);
  await expect(phone.alert).toContainText('결제가 완료되지 않았어요');
  await phone.alert.getByRole('button').click();
  await phone.shows('OrderSheet');

  await backend.clearRules();
  // This time the payment goes through, and it is the lookup of the order afterwards that fails.
  await backend.rule({ method: 'GET', path: '/shop/profile/orders/*', status: 500 });
  await page.waitForTimeout(PRESS_APART);
  await payButton(page).click();
  await provider(page).getByRole('button', { name: '결제하기' }).click();
  await expect(phone.alert).toContainText('결제 결과를 확인하지 못했어요');
  // The app cannot show the order, so it must at least report the payment, and do so once.
  await expect.poll(() => backend.requests(/post-order/)).toHaveLength(1);
});

test('an order uses the shopping money that its field says', async ({ phone, page }) => {
  await openSheet(phone);
  const money = page.getByRole('textbox', { name: '쇼핑머니' });
  const held = `보유 ${shoppingMoneyOf(MEMBER).toLocaleString('en')}원`;
  await money.fill('550');
  // Leaving the field is what checks the amount. 550 is no multiple of 100, so it is refused and
  // the balance on the screen stays.
  await money.blur();
  await expect(phone.alert).toContainText('100원 단위로');
  await phone.alert.getByRole('button').click();
  await expect(page.getByText(held)).toBeVisible();

  // Pressing twice must set the same amount again and not add to it: 74,480 - 3,000 both times.
  for (let presses = 0; presses < 2; presses += 1) {
    await button(page, '모두 사용').click();
    await expect(payButton(page)).toHaveText('71,480원 결제하기');
  }
  await money.fill('');
  await money.blur();
  await expect(payButton(page)).toHaveText('74,480원 결제하기');

  await page.getByRole('checkbox', { name: '모두 동의해요' }).click();
  // This time the field isn't left before paying, so the press itself meets an amount that was not
  // checked yet. It must end in one alert and an empty field, without a payment.
  await money.fill('550');
  await payButton(page).click();
  await phone.alert.getByRole('button').click();
  await expect(phone.alert).toHaveCount(0);
  await expect(money).toHaveValue('');

  await page.waitForTimeout(PRESS_APART);
  await money.fill('1000');
  await payButton(page).click();
  // 74,480 - 1,000: the amount that was typed just before the press is already taken off.
  await expect(provider(page).getByText('73,480원')).toBeVisible();
});

test('a sheet keeps what was typed when the balance can not be read after an exchange', async ({
  phone,
  page,
  backend,
}) => {
  await openSheet(phone);
  await page.getByLabel('받는 분').fill('윤다인');
  await button(page, '모두 사용').click();
  await expect(payButton(page)).toHaveText('71,480원 결제하기');
  await page.getByRole('link', { name: '쇼핑머니로 전환' }).click();
  await expect(button(page, '전환하기')).toBeVisible();
  // Set while the exchange page is open, so it hits the reading of the balance on the way back to
  // the sheet.
  await backend.rule({ path: '/shop/profile/shopping-money', status: 500 });
  await button(page, '뒤로 가기').last().click();
  await phone.alert.getByRole('button').click();
  // Shopping money that cannot be confirmed is no longer used, which adds the 3,000 won again. The
  // typed recipient must stay.
  await expect(payButton(page)).toHaveText('74,480원 결제하기');
  await expect(page.getByLabel('받는 분')).toHaveValue('윤다인');
});

test('a payment begins though the shop has ended its token early', async ({ phone, page, backend }) => {
  await openSheet(phone);
  // Ends the tokens while the app still holds its own, so the payment has to get through without
  // the member noticing.
  await backend.endTokens();
  await pay(page);
  await expect(provider(page).getByText('74,480원')).toBeVisible();
});

test('a press that meets the renewed sheet still pays, and no more than it said', async ({
  phone,
  page,
  backend,
}) => {
  await openSheet(phone);
  await button(page, '모두 사용').click();
  await expect(payButton(page)).toHaveText('71,480원 결제하기');
  await pay(page);
  // After giving up, the sheet is read again and takes a second for it, so the next press falls
  // into that time.
  await backend.rule({ method: 'GET', path: '/shop/order-sheets/*', delayMs: 1000 });
  await giveUp(phone);
  await payButton(page).click();
  await expect(provider(page).getByText('71,480원')).toBeVisible();

  await giveUp(phone);
  // Waits for the fourth pricing, so that the second half starts from a sheet that has settled.
  await expect.poll(() => backend.requests(/\/price$/)).toHaveLength(4);
  await backend.rule({ path: '/shop/profile/orders', delayMs: 1000 });
  // Empties the field without leaving it. The button still says 71,480 when it is pressed, but
  // without the 3,000 won the sum is 74,480, so the app must ask instead of charging more.
  await page.getByRole('textbox', { name: '쇼핑머니' }).fill('');
  await payButton(page).click();
  await expect(phone.alert).toContainText('71,480원에서 74,480원으로');
});

test('paying again begins before the shop has told whether the last time was for nothing', async ({
  phone,
  page,
  backend,
}) => {
  await openSheet(phone);
  await pay(page);
  await provider(page).getByRole('button', { name: '그만두기' }).waitFor();
  // Holds back the list of orders until `release` is called. It begins after the provider's page
  // has opened, so the first payment isn't slowed down.
  const release = await phone.hold('/shop/profile/orders');
  await giveUp(phone);
  // Pressed while the question whether the first payment led to an order is still unanswered.
  await payButton(page).click();
  // Sooner than it would do without an answer.
  await expect.poll(() => backend.requests(/pre-order/), { timeout: 4000 }).toHaveLength(2);
  await release();
  await expect(provider(page).getByText('74,480원')).toBeVisible();
});

test('a sheet that waits is not taken for paid because another one was', async ({ phone, page }) => {
  await openSheet(phone);
  await pay(page);
  await provider(page).getByRole('button', { name: '그만두기' }).waitFor();
  buyElsewhere();
  await giveUp(phone);

  world.orderSheets.add({ id: 'other', userId: MEMBER, items: [world.cartLines.get(1)!], cartLineIds: [] });
  await phone.go('OrderSheet', { orderSheetNo: 'other' });
  // The first sheet is still in the document beneath this one, hence `last()` here and below.
  await expect(payButton(page).last()).toHaveText('28,000원 결제하기');
  await page.getByRole('checkbox', { name: '모두 동의해요' }).last().click();
  await payButton(page).last().click();
  await provider(page).getByRole('button', { name: '결제하기' }).click();
  await button(page, '주문 상세 보기').click();
  await phone.shows('OrderShippingDetail');
  await phone.back();
  // Back on the first sheet, the only one left. Two orders were made meanwhile, but neither is its
  // own, so it must still be payable at its full price.
  await payButton(page).click();
  await expect(provider(page).getByText('74,480원')).toBeVisible();
});

test('what stops an order comes into view', async ({ phone, page }) => {
  await openCart(phone);
  // Selects everything, including what can't be ordered, which is what the press below stumbles
  // over.
  await page.getByRole('checkbox', { name: '전체 선택' }).click();
  await expect(page.getByRole('checkbox', { name: '전체 선택' })).toBeChecked();
  await button(page, /^구매하기/).click();
  await phone.alert.getByRole('button').click();
  await expect(page.getByText('주문할 수 없는 상품')).toBeInViewport();

  await phone.openAs('fresh member');
  // The sheet needs the id of the member who opens it, which is looked up by e-mail.
  const { id: userId } = world.people.all().find(({ email }) => email === 'fresh@example.com')!;
  world.orderSheets.add({ id: '7000000009', userId, items: [world.cartLines.get(1)!], cartLineIds: [] });
  await phone.go('OrderSheet', { orderSheetNo: '7000000009' });
  await pay(page);
  await expect(phone.alert).toContainText('주문자 정보를 입력해 주세요');
  await phone.alert.getByRole('button').click();
  // The missing field must get the focus and also be scrolled into view; one doesn't prove the
  // other.
  await expect(page.getByLabel('휴대폰 번호')).toBeFocused();
  await expect(page.getByLabel('휴대폰 번호')).toBeInViewport();

  await page.waitForTimeout(PRESS_APART);
  // Filled in, but no valid address, so the check moves on from missing details to wrong ones.
  await page.getByLabel('이메일').fill('abc');
  await payButton(page).click();
  await expect(phone.alert).toContainText('이메일 주소');
  await phone.alert.getByRole('button').click();
  await expect(page.getByLabel('이메일')).toBeFocused();
});
