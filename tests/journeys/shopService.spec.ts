/*
 * Journeys through the shop's help and service screens, all walked as the long-time member. The
 * tests act through visible controls and then check the screen, the requests that the back end
 * recorded, or both. Several expected values are read from the imported sample world, so they
 * follow changes to the sample data. Rules set on the back end make chosen paths fail, and the
 * steps after them depend on the rule being used up or cleared first.
 */
import { world } from '../../backend/world';
import { sampleOrder } from '../../backend/world/shop/orders';
import { sampleProducts } from '../../backend/world/shop/products';
import { button } from './controls';
import { expect, test } from './fixture';

test('an inquiry about an order waits for its photo, and then stands in the history', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member', 'READ_MEDIA_IMAGES');
  await phone.go('OneToOneInquiry');
  await button(page, '유형을 골라 주세요').click();
  await button(page, '배송 문의').click();
  await page.getByPlaceholder('제목을 입력해 주세요').fill('언제 오나요');
  await page.getByPlaceholder('문의할 내용을 입력해 주세요').fill('아직 못 받았어요');
  await button(page, '사진 올리기').click();
  await button(page, '사진 1').click();
  await expect(button(page, '사진 빼기')).toBeVisible();
  // Type, title, text and photo are in place, yet the form can not be sent. An order is chosen
  // below before the button is pressed.
  await expect(button(page, '문의 보내기')).toBeDisabled();

  const { orderNo } = sampleOrder('delivered');
  await button(page, '주문 찾기').click();
  await page.getByRole('checkbox', { name: orderNo }).click();
  await button(page, '완료').click();

  // The first press has to use up both failures. Were one left over, the second press would meet
  // it and the history would not open.
  await backend.rule({ path: '/shop/files/images', times: 2, status: 500 });
  await button(page, '문의 보내기').click();
  await expect(phone.alert).toContainText('사진을 올리지 못했어요');
  await phone.alert.getByRole('button').click();
  await button(page, '문의 보내기').click();

  await phone.shows('MyInquiryHistory');
  // Other methods on the same path are left out, so this is the first inquiry that was really
  // sent.
  const [sent] = (await backend.requests('/shop/inquiries')).filter(({ method }) => method === 'POST');
  expect(sent!.body).toMatchObject({ answerEmailSendYn: 'Y', answerSmsSendYn: 'N' });
  await page.getByRole('button', { name: orderNo }).first().click();
  await expect(page.getByText('아직 못 받았어요')).toBeVisible();
  await expect(page.getByRole('img', { name: '사진' })).toBeVisible();
});

test('questions open on their category, and an answer is asked for once', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await phone.go('CommerceFAQ', { categoryNo: 816 });
  const question = page.getByRole('button', { name: /내 리뷰가 숨겨졌어요/ });
  await question.click({ clickCount: 3 });
  await expect(page.frameLocator('iframe[title="답변"]').getByText('신고가 쌓인 글')).toBeVisible();
  // Matching an array also compares its length: exactly one list was asked for, and the number 816
  // arrived as the text '816'.
  expect(await backend.requests(/articles$/)).toMatchObject([{ query: { categoryNo: '816' } }]);
  expect(await backend.requests(/articles\/\d+$/)).toHaveLength(1);

  await phone.back();
  await phone.go('CommerceFAQ', { categoryNo: 1 });
  await expect(page.getByRole('button', { name: /어떤 결제 수단/ })).toBeVisible();
});

test('whoever asked about several products finds each question, with its answer as the seller wrote it', async ({
  phone,
  page,
}) => {
  await phone.openAs('long-time member');
  await phone.go('MyInquiryHistory');
  const own = world.productQuestions.where('userId', 1001);
  // Guards the premise. With a single question the count below would pass without showing that
  // several are listed.
  expect(own.length).toBeGreaterThan(1);
  await expect(page.getByRole('button', { name: /상품문의/ })).toHaveCount(own.length);

  await phone.go('ProductInquiry', { productId: sampleProducts.withCoupons });
  await button(page, /언제까지인가요/)
    .first()
    .click();
  // A b element is found only if the seller's markup is rendered; shown as plain text it would
  // match nothing.
  await expect(page.frameLocator('iframe[title="답변"]').locator('b')).toHaveText('18개월');
});

test('a delivered parcel can be tracked, and its courier and the shop be reached', async ({
  phone,
  page,
}) => {
  // The browser would hand these addresses to other programs.
  const opened: string[] = [];
  // Takes the place of window.open and survives navigation. It is set before the app opens, so no
  // call can slip past it.
  await page.exposeFunction('open', (url: string) => void opened.push(url));
  await phone.openAs('long-time member');
  await phone.go('OrderShipping');
  await button(page, '배송 조회').last().click();
  const parcel = page.frameLocator('iframe[title="배송 조회"]');
  await expect(parcel.getByText(/송장번호 6\d+/)).toBeVisible();
  await parcel.getByRole('link', { name: '기사님께 전화하기' }).click();

  await phone.go('CommerceFAQ');
  await button(page, /영수증이 필요해요/).click();
  await page.frameLocator('iframe[title="답변"]').getByRole('link').click();
  // The calls reach the test asynchronously, hence the poll. The whole array is compared, so the
  // order counts and nothing else may have been opened.
  await expect.poll(() => opened).toEqual(['tel:0200000000', 'mailto:shop@example.com']);
});

test('a list that the shop refuses says so once, and comes at the next try', async ({
  phone,
  page,
  backend,
}) => {
  const retry = button(page, '다시 시도하기');
  await phone.openAs('long-time member');
  for (const [route, path, row] of [
    ['CommerceFAQ', '/shop/boards/*/articles', page.getByRole('button', { name: /어떤 결제 수단/ })],
    ['OrderFinder', '/shop/profile/orders', page.getByRole('checkbox').first()],
    ['MyInquiryHistory', '/shop/profile/product-inquiries', page.getByText(/답변 ?(완료|대기)/).first()],
    ['ShopList', '/shop/events', page.getByRole('link', { name: /기획전 ID/ }).first()],
  ] as const) {
    // Without a number of times the rule holds until it is cleared, so retries by the app itself
    // fail too. It must be cleared before the retry button is pressed.
    await backend.rule({ path, status: 500 });
    await phone.go(route);
    await expect(retry).toBeVisible();
    await expect(phone.alert).toBeHidden();
    await backend.clearRules();
    await retry.click();
    await expect(row).toBeVisible();
    await expect(retry).toBeHidden();
    await phone.back();
  }
});
