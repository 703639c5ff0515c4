/*
 * Takes one member through a whole purchase: search, likes, coupons, payment, delivery, review,
 * points, and the return of a different order. The backend moves the orders along where a shop and
 * a carrier would. Most checks are sums: a count read in one step must have changed by the right
 * amount in a later one, so the steps depend on their order. Two values travel between them, the
 * number of liked items and the number of the new order.
 */
import { sampleOrder } from '../../../backend/world/shop/orders';
import { expect, test } from '../fixture';
import { fourStars, giveReason, goOnToReview, pay, payButton, provider } from '../shoppingSteps';
import { signInByEmail } from '../signInSteps';
import { answer, backThrough, button, expectLinks, leaveSearch, link, searchFor, tab } from './steps';

const PALETTE = '슬로우 로즈 9구 팔레트';
const SHADE = '03 올리브숲';
const REVIEW = '자연광에서 보면 더 맑은 색이고 저녁까지 그대로 남아 있어요';

test('a member goes from a search to a review, and returns another order', async ({
  phone,
  page,
  backend,
}) => {
  // Looked up anew at each use: first to like the shade, and in the last step to see that the like
  // is still there.
  const heart = page.getByRole('toolbar').getByRole('checkbox');
  // The number is left open, because the same locator has to find the link before and after the
  // like.
  const pouch = link(phone, /^화장품 \d+$/);
  const order = (orderNo: string) => page.getByRole('group', { name: orderNo });
  let [liked, orderNo] = [0, ''];

  await test.step('looks at what she has', async () => {
    await phone.open();
    await signInByEmail(phone, 'long-time member');
    await phone.tab('마이');
    await expectLinks(phone, '리뷰 117');
    // Reading the text does not wait, so a count other than 0 has to be on the screen first.
    await expect(pouch).toContainText(/[1-9]/);
    // The match is an array with one entry, which Number turns into a figure: 화장품 12 gives 12.
    liked = Number(/\d+/.exec(await pouch.innerText()));
    await tab(phone, '마이 쇼핑').click();
    await expectLinks(phone, '10 쿠폰', '1,250 큅포인트', '4,780 쇼핑머니', '4 결제완료');
    await phone.tab('스토어');
    await expect(button(phone, '장바구니 보기 6')).toBeVisible();
  });

  await test.step('searches, reads reviews and likes a shade', async () => {
    await button(phone, '검색하기').click();
    await searchFor(phone, PALETTE);
    await link(phone, new RegExp(`${PALETTE}.* 4.6 \\(43\\)`)).click();
    await page.getByRole('radio', { name: SHADE }).click();
    await tab(phone, '리뷰 43').click();
    // The chosen shade decides which reviews come first.
    await expect(page.getByRole('article').first()).toContainText(SHADE);
    await heart.click();
    await expect(page.getByText('찜 목록에 담았어요')).toBeVisible();
  });

  await test.step('buys it with her best coupons', async () => {
    await page.getByRole('toolbar').getByRole('button', { name: '구매하기' }).click();
    // The product screen has a 구매하기 of its own. Its tab has to be there before the next press, or
    // the press could still meet the screen before.
    await expect(tab(phone, '상품 정보')).toBeAttached();
    await button(phone, '구매하기').click();
    await page.getByRole('menuitem', { name: SHADE }).click();
    await button(phone, '바로 구매').click();
    await expect(payButton(page)).toHaveText('19,900원 결제하기');
    await pay(page);
    await provider(page).getByRole('button', { name: '결제하기' }).click();
    await button(phone, '주문 상세 보기').click();
    // Only the digits are kept: 주문번호 123 becomes 123. The backend and the order's group on the
    // list are both addressed by this number.
    orderNo = (await page.getByText(/^주문번호/).innerText()).replace(/\D/g, '');
    await expect(page.getByText('19,900원')).toBeVisible();

    // The back key goes from the finished order straight to the product; the payment must not be
    // uncovered again.
    await backThrough(phone, 'ProductDetail', 'CosmeticsDetail', 'Search');
    await leaveSearch(phone);
    // Still 6, as buying at once goes past the cart.
    await expect(button(phone, '장바구니 보기 6')).toBeVisible();
    await phone.tab('마이');
    // Two coupons of the 10 are spent, and the paid orders rise from 4 to 5.
    await expectLinks(phone, '8 쿠폰', '5 결제완료', '2 배송완료');
  });

  await test.step('gets it delivered, confirms, and reviews it with a photo', async () => {
    // Four moves bring the order from paid to delivered. The screen has not been read anew, so the
    // link below still carries the old count of 2.
    for (let steps = 0; steps < 4; steps += 1) await backend.advanceOrder(orderNo);
    await link(phone, '2 배송완료').click();
    await order(orderNo).getByRole('button', { name: '구매확정하기' }).click();
    await goOnToReview(page);
    await fourStars(page);
    await page.getByRole('radio', { name: SHADE }).click();
    await page.getByRole('textbox', { name: '리뷰 내용' }).fill(REVIEW);
    await button(phone, '사진·영상 올리기').click();
    await expect(phone.alert).toContainText('사진·동영상 권한');
    await answer(phone, '허용');
    await expect(page.getByRole('dialog', { name: '사진 가이드' })).toBeVisible();
    // Closes the guide, not the picker beneath it, where the photo is chosen next.
    await phone.back();
    await page.getByRole('checkbox', { name: '사진' }).first().click();
    await button(phone, '완료').click();
    await button(phone, '리뷰 등록하기').click();
    await answer(phone, '등록');
    await phone.shows('OrderShippingDetail');
    await backThrough(phone, 'OrderShipping', 'MyQiv');
    // 1,250 points and 300 for a review with a photo. The confirmed order has left both lists, so
    // they read 4 and 2.
    await expectLinks(phone, '1,550 큅포인트', '4 결제완료', '2 배송완료', '상품 리뷰 4');
  });

  await test.step('exchanges the points', async () => {
    await link(phone, '1,550 큅포인트').click();
    await expect(page.getByRole('article').first()).toContainText(/300P.*사진 리뷰 작성/);
    await button(phone, '쇼핑머니로 전환').click();
    await expect(page.getByText('1,550P').last()).toBeVisible();
    await page.getByRole('checkbox', { name: '모두 전환' }).click();
    await button(phone, '전환하기').click();
    await answer(phone, '확인');
    await phone.shows('MyQivPoint');
    await backThrough(phone, 'MyQiv');
    // Of the 1,550 points 1,500 are exchanged although all were ticked: 4,780 + 1,500 = 6,280, and
    // 50 stay behind.
    await expectLinks(phone, '50 큅포인트', '6,280 쇼핑머니', '취소·반품 내역 5');
  });

  await test.step('returns another order', async () => {
    const other = sampleOrder('onItsWay').orderNo;
    await link(phone, '1 배송중').click();
    await order(other).getByText('주문 상세').click();
    await button(phone, '반품 신청').click();
    await button(phone, '사유를 선택해 주세요').click();
    await page.getByText(/^단순변심/).click();
    await giveReason(page);
    await button(phone, '반품 신청하기').click();
    await button(phone, '반품 내역 보기').click();
    // Kept word for word, to be compared with what is paid in the end: 환불 예정 금액 9,000원 has to turn
    // into 환불 완료 금액 9,000원.
    const promised = await page.getByText(/^환불 예정 금액/).innerText();
    await backThrough(phone, 'OrderShippingDetail', 'OrderShipping', 'MyQiv');
    await expectLinks(phone, '0 배송중', '취소·반품 내역 6');

    for (let steps = 0; steps < 2; steps += 1) await backend.advanceOrder(other);
    await link(phone, '취소·반품 내역 6').click();
    await order(other).getByRole('button', { name: '반품 상세' }).click();
    await expect(page.getByText(promised.replace('예정', '완료'))).toBeVisible();
    await backThrough(phone, 'OrderShipping', 'MyQiv');
  });

  await test.step('finds the shade in her pouch, and her review on its page', async () => {
    await tab(phone, '마이 뷰티').click();
    // One more than at the start in both places: 117 reviews have become 118, and the like adds
    // one to the count noted in the first step.
    await expectLinks(phone, '리뷰 118', `화장품 ${liked + 1}`);
    await pouch.click();
    await link(phone, `${PALETTE} ${SHADE}`).click();
    await expect(heart).toBeChecked();
    await tab(phone, '리뷰 44').click();
    // Found by its text, as its place among the 44 is not fixed.
    const own = page.getByRole('article').filter({ hasText: REVIEW });
    await expect(own).toContainText(new RegExp(`복숭아결.*${SHADE}`));
    await expect(own.getByRole('button', { name: '크게 보기' })).toBeVisible();
  });
});
