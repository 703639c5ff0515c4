/*
 * Takes a member from the cart through the order sheet and the payment provider's page to the
 * result, and checks that money, coupons, stock and orders agree at the end. Steps shared by the
 * tests come from `shoppingSteps`; `backend.rule` delays, refuses or drops chosen requests, and
 * `world` is read and changed directly as the shop's own record. Many tests compare exact totals:
 * with the usual selection and no discount the total is 74,480, and the other sums follow from it.
 */
import { shoppingMoneyOf } from '../../backend/shop/holdings';
import { world } from '../../backend/world';
import { button, pressUntil } from './controls';
import { expect, test } from './fixture';
import { loseAnswer } from './loseAnswer';
import {
  applyCoupon,
  findAddress,
  openCart,
  openSheet,
  pay,
  payButton,
  provider,
  writeAddress,
} from './shoppingSteps';

const MEMBER = 1001;

/**
 * A snapshot to compare before and after a payment. Orders, cart lines and used coupons are
 * counted over the whole `world`, and only the money belongs to `MEMBER`. A coupon without
 * `usedAt` counts as unused.
 */
const holdings = () => ({
  orders: world.orders.size,
  cart: world.cartLines.size,
  money: shoppingMoneyOf(MEMBER),
  usedCoupons: world.issuedCoupons.filter(({ usedAt }) => Boolean(usedAt)).length,
});

test('from the cart, with a coupon and shopping money, to an order that is paid once', async ({
  phone,
  page,
  backend,
}) => {
  const before = holdings();
  await openSheet(phone);
  await button(page, '쿠폰 사용').click();
  await applyCoupon(page, /생일 축하 쿠폰/);
  await button(page, '모두 사용').click();
  // From 74,480 the coupon takes 5,000 and the shopping money 3,000, which leaves 66,480. The same
  // sum has to appear at the provider, in the collected revenue and on the order.
  await expect(payButton(page)).toHaveText('66,480원 결제하기');
  // The name contains a closing script tag, which would end an inline script that carried it
  // unescaped. It has to come back letter for letter on the order's details.
  await page.getByLabel('받는 분').fill('</script>소율');

  await pay(page);
  await expect(provider(page).getByText('66,480원')).toBeVisible();
  // Two quick presses may yield one order only, which the count of `before.orders + 1` confirms
  // below.
  await provider(page).getByRole('button', { name: '결제하기' }).dblclick();
  await phone.shows('PaymentResult');
  // The report is not tied to the result screen appearing, so the collected requests are read
  // again until the sum turns up.
  await expect
    .poll(async () => JSON.stringify(await backend.requests(/^\/collect\//)))
    .toContain('"revenue":66480');
  await button(page, '주문 상세 보기').click();

  await expect(page.getByText('66,480원')).toBeVisible();
  await expect(page.getByText('</script>소율')).toBeVisible();
  // `cart` and `usedCoupons` are fixed numbers, not differences, so they hold only if no earlier
  // test has left traces in `world`.
  expect(holdings()).toEqual({
    orders: before.orders + 1,
    cart: 2,
    money: before.money - 3000,
    usedCoupons: 1,
  });
  expect(world.reviewTickets.all()).toMatchObject([{ orderNo: world.orders.all().at(-1)?.id }]);
  // One price for opening the sheet, one for the coupon and one for the money. Typing the
  // receiver's name must not ask for another.
  expect(await backend.requests(/\/price$/)).toHaveLength(3);

  await phone.back();
  await expect(button(page, '구매하기 (0원)')).toBeVisible();
});

test('a payment that is given up or refused says so and moves nothing', async ({ phone, page }) => {
  const before = holdings();
  await openSheet(phone);
  await page.getByRole('switch', { name: '최대 할인 적용' }).click();
  await expect(payButton(page)).not.toHaveText('74,480원 결제하기');
  await pay(page);
  await provider(page).getByRole('button', { name: '그만두기' }).click();
  await expect(phone.alert).toContainText('결제가 완료되지 않았어요');
  await phone.alert.getByRole('button').click();
  // The sheet survives the trip to the provider: the discount chosen before is still on.
  await expect(page.getByRole('switch', { name: '최대 할인 적용' })).toBeChecked();

  // The stock runs out while the sheet is open, so the refusal has to come at the press on pay.
  // Neither attempt may change the snapshot.
  world.productOptions.update(world.cartLines.get(1)!.optionId, { stock: 0 });
  await payButton(page).click();
  await expect(phone.alert).toContainText('품절된 상품');
  expect(holdings()).toEqual(before);
});

test('nothing counts as paid that the shop does not know', async ({ phone, page, backend }) => {
  await openSheet(phone);
  // The provider takes the payment, but the shop answers once that it has no such order. The app
  // then has to say that the result is unconfirmed, and must not send its `post-order` report.
  await backend.rule({ method: 'GET', path: '/shop/profile/orders/*', status: 404, times: 1 });
  await pay(page);
  await provider(page).getByRole('button', { name: '결제하기' }).click();
  await expect(phone.alert).toContainText('결제 결과를 확인하지 못했어요');
  await phone.alert.getByRole('button').click();
  await phone.shows('OrderShipping');
  expect(await backend.requests(/post-order/)).toEqual([]);
  // Going back skips the order sheet, so the same sheet can't be paid a second time from there.
  await phone.back();
  await phone.shows('Cart');
});

test('a refused price takes the change back, and keeps what was typed', async ({ phone, page, backend }) => {
  await openSheet(phone);
  // The opening price must have arrived before the rule is set. The rule has no limit of uses and
  // would otherwise refuse that request as well.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await page.getByLabel('받는 분').fill('윤다인');
  await backend.rule({
    path: '/shop/order-sheets/*/price',
    status: 400,
    json: { message: '쇼핑머니가 부족해요.' },
  });
  await button(page, '모두 사용').click();
  await expect(phone.alert).toContainText('쇼핑머니가 부족해요.');
  await phone.alert.getByRole('button').click();
  await expect(page.getByRole('textbox', { name: '쇼핑머니' })).toHaveValue('');
  await expect(page.getByLabel('받는 분')).toHaveValue('윤다인');
  // The opening request and the refused one. A 400 is not asked again, whereas the next test sees
  // a 500 repeated.
  expect(await backend.requests(/\/price$/)).toHaveLength(2);
});

test('an order goes where it was sent, and costs what that costs, though its price came late', async ({
  phone,
  page,
  backend,
}) => {
  const path = '/shop/order-sheets/*/price';
  async function sendTo(name: string) {
    await button(page, '배송지 변경').click();
    await page.getByRole('group', { name }).getByRole('button', { name: '선택' }).click();
  }
  await openSheet(phone);
  await backend.rule({ path, status: 500, times: 1 });
  await sendTo('회사');
  // Opening the sheet asks once, the new address gets the 500, and a repeat succeeds: three
  // requests. Waiting for the third also makes sure that the rule below meets the press on the
  // money button instead.
  await expect.poll(() => backend.requests(/\/price$/)).toHaveLength(3);
  await backend.rule({ path, status: 400, json: { message: '쇼핑머니가 부족해요.' }, times: 1 });
  await button(page, '모두 사용').click();
  await phone.alert.getByRole('button').click();

  // Without `times` the failure lasts, so repeats don't help and the sheet has no price for the
  // new address. Paying must then stop with an alert until the rules are cleared and the price is
  // asked for again.
  await backend.rule({ path, status: 500 });
  await sendTo('제주 한 달 살이');
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await pay(page);
  await expect(phone.alert).toBeVisible();
  await backend.clearRules();
  await phone.alert.getByRole('button', { name: '다시 시도' }).click();
  await expect(payButton(page)).toHaveText('77,480원 결제하기');

  // The island address costs 3,000 more than this one, so the total falls from 77,480 to 74,480.
  // It still lacks its detail line, which blocks the payment until it is filled in.
  await findAddress(page);
  await expect(payButton(page)).toHaveText('74,480원 결제하기');
  await payButton(page).click();
  await expect(phone.alert).toContainText('배송지 정보를 모두 입력해 주세요');
  await phone.alert.getByRole('button').click();
  await page.getByLabel('상세 주소').fill('204호');
  const take = provider(page).getByRole('button', { name: '결제하기' });
  await pressUntil(payButton(page), take);
  await take.click();
  await phone.shows('PaymentResult');
  // The order must carry the address found last, not one of the two picked from the list before.
  expect(world.orders.all().at(-1)?.to).toMatchObject({
    receiverAddress: expect.stringContaining('햇살로 12'),
    receiverDetailAddress: '204호',
  });
});

test('another number must be proved, and an island costs more', async ({ phone, page }) => {
  await openSheet(phone);
  await button(page, '배송지 변경').click();
  await page.getByRole('group', { name: '제주 한 달 살이' }).getByRole('button', { name: '선택' }).click();
  await expect(payButton(page)).toHaveText('77,480원 결제하기');

  await button(page, /주문자 정보/).click();
  // Typed with a country code and a zero in brackets, the number has to end up in the plain
  // domestic form that `world` is checked for at the end.
  await page.getByLabel('휴대폰 번호').fill('+82 (0)10-0000-9999');
  await pay(page);
  await expect(phone.alert).toContainText('인증해 주세요');
  await phone.alert.getByRole('button').click();
  await button(page, '인증 요청').click();
  // One digit is a wrong code on purpose. The right one is then read from the text on the page,
  // where the pattern picks the first four digits.
  await page.getByLabel('인증번호', { exact: true }).fill('0');
  await button(page, '확인').click();
  await expect(page.getByText('인증번호가 맞지 않아요')).toBeVisible();
  await page
    .getByLabel('인증번호', { exact: true })
    .fill(/\d{4}/.exec(await page.getByText(/인증번호는 \d{4}/).innerText())![0]);
  await button(page, '확인').click();
  await expect(button(page, '인증 완료')).toBeDisabled();
  expect(world.people.get(MEMBER)!.phone).toBe('010-0000-9999');
});

test('who comes back after an hour orders with the number that another phone has proved', async ({
  phone,
  page,
  backend,
}) => {
  await page.clock.install();
  await openCart(phone);
  await page.evaluate(() => window.device.appState('background'));
  world.people.update(MEMBER, { phone: '010-0000-9999' });
  // Moves the page's time one hour on without firing its timers. The app learns of it only on its
  // return to the foreground.
  await page.clock.setSystemTime(Date.now() + 3600_000);
  const checks = async () => (await backend.requests('/api/v3/auth/verifytoken')).length;
  const before = await checks();
  // Without an answer the next return asks again, and none after it.
  await backend.rule({ path: '/api/v3/auth/verifytoken', status: 500, times: 1 });
  const comeBack = () =>
    page.evaluate(() => {
      window.device.appState('background');
      window.device.appState('active');
    });
  // The first return gets the 500 and a later one the answer, which makes two checks. The block
  // comes back as often as needed to reach that number, and a third check would keep it from
  // passing.
  await expect(async () => {
    await comeBack();
    expect(await checks()).toBe(before + 2);
  }).toPass();
  await comeBack();

  await button(page, /^구매하기/).click();
  await button(page, /주문자 정보/).click();
  await expect(page.getByLabel('휴대폰 번호')).toHaveValue('010-0000-9999');
  await expect(button(page, '인증 완료')).toBeDisabled();
  expect(await checks()).toBe(before + 2);
});

test('quick presses on a slow network end with the last count and its price', async ({
  phone,
  page,
  backend,
}) => {
  await openCart(phone);
  await backend.rule({ path: '/shop/cart*', delayMs: 400 });
  const more = page.getByRole('group', { name: /리필 기획/ }).getByRole('button', { name: '수량 늘리기' });
  await more.click();
  // The first count is on its way before the other two presses, so they can't all be merged into
  // one request.
  await page.waitForRequest((request) => request.method() === 'PUT');
  await more.click();
  await more.click();
  // Three presses take the count from 1 to 4. The second piece adds 22,000 (74,480 to 96,480 in
  // another test) and further ones 25,000 each, so 22,000 + 50,000 gives 146,480.
  await expect(button(page, '구매하기 (146,480원)')).toBeVisible();
  expect(world.cartLines.get(1)?.count).toBe(4);

  // Three are wanted and two are left: with two the product can be ordered.
  const scarce = page.getByRole('group', { name: /골라 담는/ });
  await scarce.getByRole('button', { name: '수량 줄이기' }).click();
  await expect(scarce.getByRole('link')).toBeEnabled();
  await scarce.getByRole('checkbox').click();
  await expect(button(page, '구매하기 (185,680원)')).toBeVisible();

  // The cart is left right after the press. The fifth piece must still be counted when it opens
  // again: 185,680 + 25,000 = 210,680.
  await more.click();
  await phone.back();
  await phone.go('Cart');
  await expect(button(page, '구매하기 (210,680원)')).toBeVisible();
});

test('an order waits for the changes that are under way, and stops where one is refused', async ({
  phone,
  page,
  backend,
}) => {
  await openCart(phone);
  const product = page.getByRole('group', { name: /리필 기획/ });
  const chosen = product.getByRole('checkbox');
  // Looks at the first item of each order sheet, which is enough to tell whether this product was
  // ordered and how often.
  const ordered = () => world.orderSheets.all().map(({ items }) => items[0]);
  const buy = () => button(page, /^구매하기/).click();

  // Each change is refused a second after it is made, and buying is pressed in between. The order
  // has to wait for the refusal and then not happen, so no sheet may exist after the loop.
  for (const [change, path] of [
    [chosen, '/shop/cart/subset'],
    [product.getByRole('button', { name: '수량 늘리기' }), '/shop/cart'],
  ] as const) {
    await backend.rule({ path, delayMs: 1000, status: 400, json: { message: '안 돼요.' }, times: 1 });
    await change.click();
    await buy();
    await expect(phone.alert).toContainText('안 돼요.');
    await phone.alert.getByRole('button').click();
  }
  expect(ordered()).toEqual([]);

  // Now the changes are slow but succeed. The order must wait for the new count, or its sheet
  // would hold 1 and not 2.
  await backend.rule({ path: '/shop/cart**', delayMs: 1000 });
  await product.getByRole('button', { name: '수량 늘리기' }).click();
  await buy();
  await expect(payButton(page)).toBeVisible();
  await backend.rule({ method: 'GET', path: '/shop/cart', status: 500, times: 1 });
  await phone.back();
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await phone.shows('Cart');
  await expect(phone.alert).toContainText('(500)');
  await phone.alert.getByRole('button').click();
  // Takes the product out of the selection. The second sheet must begin with another option, which
  // shows that buying waited for this change too.
  await chosen.click();
  await buy();
  await phone.shows('OrderSheet');
  const { optionId } = world.cartLines.get(1)!;
  expect(ordered()).toEqual([{ optionId, count: 2 }, expect.not.objectContaining({ optionId })]);
});

test('what was paid or removed is not offered again, though the answer was lost', async ({
  phone,
  page,
  backend,
}) => {
  await openCart(phone);
  await loseAnswer(phone, '/cart');
  await page
    .getByRole('group', { name: /리필 기획/ })
    .getByRole('button', { name: '삭제' })
    .click();
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await phone.alert.getByRole('button', { name: '돌아가기' }).click();
  await expect(button(page, '구매하기 (46,480원)')).toBeVisible();

  await button(page, /^구매하기/).click();
  await pay(page);
  await provider(page).getByRole('button', { name: '결제하기' }).click();
  await button(page, '주문 상세 보기').click();
  await phone.shows('OrderShippingDetail');
  // After the payment the cart can't be read, and the failure takes two seconds. In that gap the
  // old lines can still be pressed; after a successful reading nothing that was paid may be left
  // in the total.
  await backend.rule({ method: 'GET', path: '/shop/cart', delayMs: 2000, status: 500 });
  await phone.back();
  await page
    .getByRole('group', { name: /골라 담는/ })
    .getByRole('checkbox')
    .click();
  await phone.alert.getByRole('button').click();
  await backend.clearRules();
  await button(page, '다시 시도하기').click();
  await expect(button(page, '구매하기 (0원)')).toBeVisible();
});

test('a changed cart that can not be read is not shown as it was', async ({ phone, page, backend }) => {
  await openCart(phone);
  const product = page.getByRole('group', { name: /리필 기획/ });
  for (const change of ['수량 늘리기', '추천 상품 담기']) {
    await backend.rule({ method: 'GET', path: '/shop/cart', status: 500 });
    // Asked only for what is logged.
    await backend.rule({ field: 'shopProductDetail', delayMs: 14_000 });
    await button(page, change).first().click();
    // The limit of ten seconds is shorter than the 14 that the product details take, so the alert
    // must not wait for a request that serves the log.
    await phone.alert.getByRole('button').click({ timeout: 10_000 });
    await expect(product).toBeHidden();
    await backend.clearRules();
    await button(page, '다시 시도하기').click();
    // Both rounds end with the same sum. The first raises it from 74,480 to 96,480, and the
    // product added in the second appears in the cart without changing it.
    await expect(button(page, '구매하기 (96,480원)')).toBeVisible();
  }
  await expect(page.getByRole('group', { name: /히알루론/ })).toBeVisible();
});

test('a recommended product joins the selection with its picks', async ({ phone, page }) => {
  await openCart(phone);
  await button(page, '추천 상품 담기').last().click();
  await expect(button(page, '장바구니 담기')).toBeDisabled();
  await page.getByRole('menuitem').first().click();
  await page.getByRole('dialog').getByRole('button', { name: '수량 늘리기' }).click();
  // A double press has to add one line. Its count is 2 from the single increase above, and it is
  // the fourth to be checked.
  await button(page, '장바구니 담기').dblclick();

  await expect(page.getByRole('group').getByRole('checkbox', { checked: true })).toHaveCount(4);
  expect(world.cartLines.all().at(-1)?.count).toBe(2);
  await button(page, '선택 삭제').click();
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await expect(button(page, '구매하기 (0원)')).toBeVisible();
  expect(world.cartLines.size).toBe(2);
});

test('a product coupon drives out a cart coupon that stands alone', async ({ phone, page }) => {
  await openSheet(phone);
  await button(page, '쿠폰 사용').click();
  await applyCoupon(page, /생일 축하/);
  await button(page, '쿠폰 적용').last().click();
  await applyCoupon(page, /메이크업 단골/);
  await expect(phone.alert).toContainText('장바구니 쿠폰을 뺐어요');
  await phone.alert.getByRole('button').click();
  // With the cart coupon gone, the product coupon alone takes 1,700 off: 74,480 becomes 72,780.
  await expect(payButton(page)).toHaveText('72,780원 결제하기');
});

test('a pick is bought at once, and the address book is kept from its order sheet', async ({
  phone,
  page,
  backend,
}) => {
  await openCart(phone);
  await button(page, '추천 상품 담기').last().click();
  await page.getByRole('menuitem').first().click();
  await button(page, '바로 구매').click();
  // The sheet holds just the pick, although other lines in the cart are selected.
  await expect(page.getByText('주문 상품 1개')).toBeVisible();

  await button(page, '배송지 변경').click();
  await page.getByRole('group', { name: '회사' }).getByRole('button', { name: '수정' }).click();
  await page.getByLabel('배송지 이름').fill('작업실');
  await button(page, '저장하기').click();
  await page.getByRole('group', { name: '작업실' }).getByRole('button', { name: '삭제' }).click();
  // The address is deleted, but reading the list again fails once. The four others must stay on
  // show with an offer to renew, and the deleted one must not return.
  await backend.rule({ method: 'GET', path: '/shop/profile/addresses', status: 500, times: 1 });
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await expect(button(page, '선택')).toHaveCount(4);
  await button(page, await phone.text('list/notRenewed')).click();
  await expect(button(page, await phone.text('list/notRenewed'))).toBeHidden();
  await expect(button(page, '선택')).toHaveCount(4);
});

test('a line that is in stock again is not charged for until it is selected', async ({ phone, page }) => {
  await openCart(phone);
  const scarce = page.getByRole('group', { name: /골라 담는/ }).getByRole('checkbox');
  // Marked while more pieces are wanted than are left. Once the stock is raised, the line could be
  // ordered, and an old mark would silently add it to the total.
  await scarce.click();
  await expect(scarce).toBeChecked();
  await phone.go('RecentAddress');
  for (const { optionId } of world.cartLines.all()) world.productOptions.update(optionId, { stock: 9 });
  await phone.back();
  await expect(scarce).not.toBeChecked();
  await expect(button(page, '구매하기 (74,480원)')).toBeVisible();
});

test('a first order proves a number, adds an address, and is told as paid after an interruption', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('fresh member');
  const { id: userId } = world.people.all().find(({ email }) => email === 'fresh@example.com')!;
  // Puts an order sheet straight into `world` for a member who has not shopped yet. It borrows the
  // item of an existing cart line but names no cart lines of its own.
  world.orderSheets.add({ id: '7000000001', userId, items: [world.cartLines.get(1)!], cartLineIds: [] });
  await phone.go('OrderSheet', { orderSheetNo: '7000000001' });
  await page.getByLabel('휴대폰 번호').fill('01000009999');
  await button(page, '인증 요청').click();
  await page
    .getByLabel('인증번호', { exact: true })
    .fill(/\d{4}/.exec(await page.getByText(/인증번호는 \d{4}/).innerText())![0]);
  await button(page, '확인').click();
  await expect(button(page, '인증 완료')).toBeDisabled();

  await button(page, '배송지 변경').click();
  await button(page, '배송지 추가').click();
  await writeAddress(page);
  await button(page, '저장하기').click();
  await button(page, '선택').click();
  await expect(page.getByRole('textbox', { name: '우편번호', exact: true })).toHaveValue('04101');

  await backend.rule({ path: '/api/v2.5/shop/pre-order', drop: true });
  await pay(page);
  await phone.alert.getByRole('button', { name: await phone.text('system/back') }).click();
  await backend.clearRules();
  await backend.rule({ path: '/api/v2.5/shop/post-order', delayMs: 1000 });
  // The first attempt was cut off on purpose, so paying is pressed again until the provider's
  // button shows.
  await expect(async () => {
    await payButton(page).click({ timeout: 1000 });
    await expect(provider(page).getByRole('button', { name: '결제하기' })).toBeVisible({ timeout: 3000 });
  }).toPass();

  // Waiting starts before the press, as a request sent in between would be missed.
  const reported = page.waitForRequest(/post-order/);
  await provider(page).getByRole('button', { name: '결제하기' }).click();
  const report = await reported;
  // Another screen is opened while the report is still unanswered, since its answer is delayed by
  // a second. The result has to be there on the way back all the same.
  await phone.go('RecentAddress');
  await report.response();
  await expect(page.getByRole('group', { name: '기숙사' })).toHaveCount(1);
  await phone.back();
  await phone.shows('PaymentResult');
});
