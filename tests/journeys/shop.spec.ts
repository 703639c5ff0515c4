/*
 * Walks through the Store, product pages, exhibitions, categories and the timed deal in a browser,
 * and checks prices, coupons and the number of requests. The test person is signed in before each
 * test, so a test can go straight to its screen. Failures come from backend rules, and
 * `phone.hold` keeps chosen traffic back until the function it returns is called, which lets a
 * test act in between. Several tests check that something is absent or unchanged; they first wait
 * for a sign that the late or failed answer has arrived, since the check would otherwise pass too
 * early.
 */
import type { Locator, Page } from '@playwright/test';
import { world } from '../../backend/world';
import { couponNo } from '../../backend/world/shop/coupons';
import { sampleProducts } from '../../backend/world/shop/products';
import { shelf } from '../../backend/world/shop/shelves';
import { button } from './controls';
import { expect, test } from './fixture';

/** Lists draw their rows only when these come near. */
async function scrollTo(page: Page, target: Locator) {
  // The wheel turns what lies under the pointer, so the pointer has to be over the list.
  await page.mouse.move(180, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 900);
    // A short wait per turn, and no pause between turns, keeps a long list from using up the time
    // of the test.
    await expect(target).toBeAttached({ timeout: 200 });
  }).toPass({ intervals: [0] });
  // At least one turn is made even if the target was there from the start, so it may have been
  // passed. This brings it back into view.
  await target.scrollIntoViewIfNeeded();
}

test.beforeEach(({ phone }) => phone.openAs('long-time member'));

test('a product costs on its page what its card said, and its coupons go into the coupon box', async ({
  phone,
  page,
}) => {
  await phone.tab('스토어');
  await page
    .getByRole('link', { name: /리필 기획 17% 25,000/ })
    .first()
    .click();
  await expect(page.getByText('17% 25,000원')).toBeVisible();
  await expect(page.getByRole('button', { name: '38% 18,850원' })).toBeVisible();

  await page.getByRole('button', { name: '쿠폰 받기' }).click();
  await page.getByRole('button', { name: '쿠폰 모두 받기' }).click();
  await expect(page.getByText('받은 쿠폰')).toHaveCount(3);
  await expect(page.getByRole('button', { name: '쿠폰 모두 받기' })).toBeDisabled();

  await phone.go('MyCoupon');
  await expect(page.getByText('보유 쿠폰 13장')).toBeVisible();
});

test('the best price leaves out coupons that the person has used', async ({ phone, page, backend }) => {
  const productId = sampleProducts.withCoupons;
  // Marks the issued copies of one coupon type as used. A copy whose coupon is not found matches
  // no type and is left alone.
  const use = (type: string) => {
    for (const copy of world.issuedCoupons.all())
      if (world.coupons.get(copy.couponId)?.type === type)
        world.issuedCoupons.update(copy.id, { usedAt: Date.now() });
  };
  // Opens the page anew each time, so that the price is worked out from the coupons as they stand
  // by then.
  const visit = async (best: string) => {
    await phone.go('ProductDetail', { productId });
    await expect(page.getByRole('button', { name: best })).toBeVisible();
  };
  await visit('38% 18,850원');
  await page.getByRole('button', { name: '쿠폰 받기' }).click();
  await page.getByRole('button', { name: '쿠폰 모두 받기' }).click();
  await expect(page.getByText('받은 쿠폰')).toHaveCount(3);
  use('PRODUCT');
  // The first step back closes the coupon sheet, the second leaves the product. Later visits open
  // no sheet and need one step.
  await phone.back();
  await phone.back();
  // The best price climbs as coupons go: 18,850 with all of them, 20,750 without the PRODUCT ones,
  // 22,000 without the CART ones as well. That is still 3,000 below the 25,000 of the page.
  await visit('31% 20,750원');
  use('CART');
  await phone.back();
  await visit('27% 22,000원');
  await phone.back();
  // When the person's own coupons cannot be read, nothing is known to be used, and the price
  // counts them all again.
  await backend.rule({ path: '/shop/profile/coupons', status: 500 });
  await visit('38% 18,850원');
});

test('coupons that were just taken stay so when an older reading of the page comes late', async ({
  phone,
  page,
}) => {
  const productId = sampleProducts.withCoupons;
  // The first visit gives the app a copy of the page to show. Without it, the second visit would
  // have nothing to draw while the new reading is held.
  await phone.go('ProductDetail', { productId });
  await expect(page.getByRole('button', { name: '쿠폰 받기' })).toBeVisible();
  await phone.back();

  const release = await phone.hold('shopProductDetail');
  // The new name marks the late reading: once it is on the screen, that reading has been taken in.
  world.products.update(productId, { name: '새 이름의 토너' });
  const coupons = page.waitForResponse(/coupons/);
  await phone.go('ProductDetail', { productId });
  // The coupons have to be read before they are taken, so that this answer cannot arrive
  // afterwards and blur what the test is about.
  await coupons;
  await page.getByRole('button', { name: '쿠폰 받기' }).click();
  await page.getByRole('button', { name: '쿠폰 모두 받기' }).click();
  await expect(page.getByText('받은 쿠폰')).toHaveCount(3);
  await release();
  await expect(page.getByRole('heading', { name: '새 이름의 토너' })).toBeAttached();
  // The same count as before the release. A late reading that overwrote the sheet would bring it
  // down.
  await expect(page.getByText('받은 쿠폰')).toHaveCount(3);
});

test('a seller and reviews that come later than their product move neither its coupons nor its tabs', async ({
  phone,
  page,
}) => {
  const release = await phone.hold('shopProductDetail');
  await phone.go('ProductDetail', { productId: sampleProducts.twoLevels });
  const reviews = page.getByRole('tab', { name: '리뷰' });
  // A box holds the width and height as well as the position, so a control that merely grew would
  // be noticed too.
  const places = () =>
    Promise.all([button(page, '쿠폰 받기'), reviews].map((control) => control.boundingBox()));
  await expect(reviews).toBeVisible();
  const before = await places();
  await release();
  // The number in the tab and the link to the seller are the late parts. Measuring before both are
  // drawn would compare the page with itself.
  await expect(reviews).toHaveText(/\d/);
  await expect(page.getByRole('link', { name: '바로가기' })).toBeVisible();
  expect(await places()).toEqual(before);
});

test('a product opens without reviews that stay away, and keeps those that it had', async ({
  phone,
  page,
  backend,
}) => {
  // Used twice: first while the app has no reviews yet, later when it already shows some.
  const lost = { field: 'shopProductDetail', status: 500 };
  await backend.rule(lost);
  await phone.go('ProductDetail', { productId: sampleProducts.withCoupons });
  await page.getByRole('tab', { name: '리뷰' }).click();
  await backend.clearRules();
  await page.getByRole('button', { name: '다시 시도하기' }).click();
  const reviews = page.getByRole('tab', { name: /리뷰 \d/ });
  await expect(reviews).toBeVisible();

  // Set while the reviews are on the screen. Returning from the cart makes the app read them
  // again, and this time it fails.
  await backend.rule(lost);
  await phone.go('Cart');
  await phone.shows('Cart');
  await phone.back();
  // Three requests: the first failure, the retry that worked, and the failure after the cart.
  // Waiting for the third makes sure that the reviews have outlived it.
  await expect.poll(() => backend.asked('shopProductDetail')).toHaveLength(3);
  await expect(reviews).toBeVisible();
});

test('the Store reads again only while a block is missing', async ({ phone, page, backend }) => {
  const section = page.getByRole('heading', { name: 'MD가 매일 쓰는 스킨케어' });
  const matching = page.getByRole('heading', { name: '잘 맞을수록 더 할인' });
  // Both rules hold for one request, so the two blocks are missing from the first reading and can
  // be had in the second.
  await backend.rule({ path: '/shop/product-sections/301', status: 404, times: 1 });
  await backend.rule({ field: 'shopListMatchCoupon', status: 500, times: 1 });
  // Only the exhibition's own page needs it.
  await backend.rule({ path: '/content/settings/shopEventCouponLayout.json', status: 500 });
  const release = await phone.hold('shopRoot');
  // Leaves the Store and comes back while its first reading is held. This must not start another
  // one.
  for (const name of ['스토어', '마이', '스토어']) await phone.tab(name);
  await release();
  // A block that does come shows that the page is drawn. The two missing ones would be absent from
  // a blank page as well.
  await expect(page.getByRole('heading', { name: '파우치에 꼭 하나, 메이크업' })).toBeAttached();
  await expect(section.or(matching)).toHaveCount(0);

  for (let visits = 0; visits < 2; visits += 1) {
    await phone.go('ShopList');
    await phone.shows('ShopList');
    await phone.back();
    await expect(section).toBeAttached();
    await expect(matching).toBeVisible();
  }
  // One reading for the first opening and one for the first return, which fills the gaps. The
  // second return finds nothing missing and asks for nothing.
  expect(await backend.asked('shopRoot')).toHaveLength(2);
});

test('a Store that the shop does not answer asks once, and offers the rest again', async ({
  phone,
  page,
  backend,
}) => {
  await backend.rule({ path: '/shop/**', drop: true });
  await phone.tab('스토어');
  // A single press has to be enough: an alert for each failed block would cover the button needed
  // next.
  await phone.alert.getByRole('button', { name: '돌아가기' }).click();
  const rest = page.getByRole('button', { name: await phone.text('list/brokenOff') });
  await expect(rest).toBeVisible();
  await backend.clearRules();
  // The sale above the shelves searches as well.
  await page.route(/search\/products\?.*onlySaleProduct=false/, (route) => route.abort(), { times: 1 });
  await rest.click();
  await expect(page.getByRole('heading', { name: 'MD가 매일 쓰는 스킨케어' })).toBeAttached();

  // One shelf is still missing. The others stand.
  await rest.scrollIntoViewIfNeeded();
  await expect(page.getByRole('heading', { name: '남성/소품 인기 상품' })).toBeAttached();
  // The second press has to fetch what is still missing, after which the offer goes away.
  await rest.click();
  await expect(rest).toBeHidden();
});

test('a shelf chosen while another is drawn has its reduced products too', async ({ phone, page }) => {
  await phone.tab('스토어');
  // Held before scrolling, because the sale is drawn, and searches, only when it comes near.
  const release = await phone.hold('search/products?');
  const heading = page.getByRole('heading', { name: await phone.text('commerce/sale/title') });
  await scrollTo(page, heading);
  // Goes up two elements from the heading to the block that also holds the tabs and cards, so that
  // links elsewhere in the Store are not counted.
  const sale = heading.locator('../..');
  await sale.getByRole('tab', { name: '크림/로션' }).click();
  await release();
  // Six cards, and the way to all of them.
  await expect(sale.getByRole('link')).toHaveCount(7);
});

test('reduced products that could not be drawn are told of in the Store, not on another screen', async ({
  phone,
  page,
  backend,
}) => {
  await phone.tab('스토어');
  const release = await phone.hold('search/products?');
  await scrollTo(page, page.getByRole('heading', { name: await phone.text('commerce/sale/title') }));
  await phone.go('ShopList');
  await phone.shows('ShopList');
  // Set while the search is held and the Store is out of sight, so that the failure comes when
  // another screen is open.
  await backend.rule({ path: '/shop/search/products', status: 500 });
  const answer = page.waitForResponse(/search\/products\?/);
  await release();
  await answer;
  const toast = page.getByText(await phone.text('alert/exceptionTitle'));
  // An absence cannot be waited for: without this pause the count of zero would pass before a
  // wrongly shown message had time to appear.
  await page.waitForTimeout(500);
  await expect(toast).toHaveCount(0);
  await phone.back();
  // The message is put off, not dropped: it has to appear on returning to the Store.
  await expect(toast).toBeVisible();
});

test("an exhibition's tabs lead to its sections, and its coupons are given once", async ({ phone, page }) => {
  // One millisecond after the epoch is long past, so one coupon of the exhibition has run out
  // while the others can still be given.
  world.coupons.update(couponNo.cartRate, { endsAt: 1 });
  await phone.go('ShopEvent', { eventNo: 1 });
  const all = page.getByRole('button', { name: '쿠폰 한번에 다운받기' });
  await all.click();
  // One press brings both answers: an alert for the coupon that has run out, and a message for
  // those that were received.
  await expect(phone.alert).toContainText('기간이 지난 쿠폰');
  await phone.alert.getByRole('button').click();
  await expect(page.getByText('쿠폰을 받았어요')).toBeVisible();
  await expect(async () => {
    // A press can fail because the alert from an earlier round already covers the button. The
    // failure is let go, and the line below decides.
    await all.click({ timeout: 500 }).catch(() => undefined);
    await expect(phone.alert).toContainText('이미 받은 쿠폰', { timeout: 500 });
  }).toPass();
  await phone.alert.getByRole('button').click();

  // The other one begins with its sections.
  for (const [eventNo, name] of [
    [1, '장벽 크림'],
    [4, '바디'],
  ] as const) {
    await phone.go('ShopEvent', { eventNo });
    const third = page.getByRole('tab', { name });
    await third.click();
    await expect(third).toHaveAttribute('aria-selected', 'true');
    // The tab row has to follow the choice, and the page has to move to the matching section,
    // whose heading is checked next.
    await expect(third).toBeInViewport();
    await expect(page.getByRole('heading', { name: new RegExp(name) })).toBeInViewport();
  }
});

test('a category is narrowed by its tabs and filters', async ({ phone, page, backend }) => {
  // Gives the query of the newest search, or undefined while there is none, which the poll simply
  // tries again.
  const lastSearch = async () => (await backend.requests('/shop/search/products')).at(-1)?.query;
  await phone.go('CommerceCategory', { categoryId: shelf.tint, discount: true });
  await expect(page.getByRole('tab', { name: '틴트' })).toHaveAttribute('aria-selected', 'true');
  // Moves from the tint shelf up to the whole of make-up: the tint tab disappears, and the search
  // below asks for `shelf.makeUp`.
  await page.getByRole('tab', { name: '전체' }).first().click();
  await expect(page.getByRole('tab', { name: '틴트' })).toBeHidden();
  // The route came with `discount: true`, so this press turns the filter off and the query has to
  // say 'false'. Query values are text, hence the `String` around the shelf number.
  await page.getByRole('checkbox', { name: '할인상품' }).click();
  await expect.poll(lastSearch).toMatchObject({
    categoryNos: String(shelf.makeUp),
    onlySaleProduct: 'false',
    'order.by': 'MD_RECOMMEND',
  });
});

test('a section keeps its grid when a further page fails', async ({ phone, page, backend }) => {
  await phone.go('ProductSection', { sectionNo: 301 });
  await expect(page.getByRole('checkbox', { name: '찜하기' }).first()).toBeVisible();
  // Set after the first page is drawn, so that it strikes a further page.
  await backend.rule({ path: '/shop/product-sections/301', status: 500 });
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 9000);
  // Waits until the failed request is on record. The grid would be visible before the failure in
  // any case.
  await expect
    .poll(async () => (await backend.requests('/shop/product-sections/301')).at(-1)?.status)
    .toBe(500);
  await expect(page.getByRole('checkbox', { name: '찜하기' }).last()).toBeVisible();
});

test("a creator's product leads to the creator, and to no brand", async ({ phone, page }) => {
  await phone.go('ProductDetail', { productId: sampleProducts.ofCreator });
  const creator = page.getByRole('link', { name: '결이네화장대 바로가기' });
  await expect(creator).toBeVisible();
  // Asked after the creator's link is visible, as a page not yet drawn has no such box either.
  await expect(page.getByRole('checkbox', { name: '브랜드 찜하기' })).toHaveCount(0);
  await creator.click();
  await phone.shows('BCMain');
  await expect(page.getByText('결이네화장대', { exact: true }).first()).toBeVisible();
});

test('a product that is gone leads back', async ({ phone }) => {
  await phone.go('ShopList');
  // The list is opened first so that there is a screen to lead back to.
  await phone.go('ProductDetail', { productId: 1 });
  await phone.shows('ShopList');
});

test("a link's coupon is asked for once, when the sheet first opens", async ({ phone, page, backend }) => {
  // The product's number is given as text here, and the page has to open with it as it does with a
  // number.
  await phone.go('ProductDetail', { productId: String(sampleProducts.withCoupons), couponId: 15002 });
  for (let openings = 0; openings < 2; openings += 1) {
    await page.getByRole('button', { name: '쿠폰 받기', exact: true }).click();
    // Just the link's own coupon has been received, not the three that '쿠폰 모두 받기' would bring.
    await expect(page.getByText('받은 쿠폰')).toHaveCount(1);
    await phone.back();
    // The sheet has to be gone before the next round, or the second opening would not be a new
    // one.
    await expect(page.getByRole('dialog')).toBeHidden();
  }
  expect(await backend.requests('/shop/coupons/15002')).toHaveLength(1);
});

test('an encore that failed can be asked again, one that worked is not sent twice', async ({
  phone,
  page,
  backend,
}) => {
  await backend.rule({ field: 'shopEncoreProduct', status: 500, times: 1 });
  await phone.go('CommerceHome');
  await expect(page.getByRole('timer')).toContainText(/01일 2\d시간/);
  const encore = page.getByRole('button', { name: '앙코르 요청하기' });
  await scrollTo(page, encore);
  // Presses until the message appears: the first press meets the rule that fails once, a later one
  // gets through.
  await expect(async () => {
    await encore.click();
    await expect(page.getByText('앙코르를 요청했어요')).toBeVisible({ timeout: 500 });
  }).toPass();
  await encore.click({ delay: 350 });
  await scrollTo(page, page.getByRole('heading', { name: '지난 타임딜' }));
  // Two requests: the one that failed and the one that worked. The extra press after the message
  // adds none.
  expect(await backend.asked('shopEncoreProduct')).toHaveLength(2);
});

test("a product's page puts it into the cart, unless its sale is stopped", async ({
  phone,
  page,
  backend,
}) => {
  await phone.go('ProductDetail', { productId: sampleProducts.withCoupons });
  await page.getByRole('button', { name: '구매하기' }).click();
  await expect(page.getByRole('dialog')).toContainText('25,000');
  await page.getByRole('button', { name: '장바구니 담기' }).click();
  // The cart is polled on the backend, since the press returns before the line is stored.
  await expect
    .poll(() => backend.world('cartLines'))
    .toContainEqual(expect.objectContaining({ productId: sampleProducts.withCoupons }));
  await expect(page.getByLabel('장바구니 보기')).toHaveText(/\d/);

  await phone.go('ProductDetail', { productId: sampleProducts.stopped });
  await expect(page.getByRole('button', { name: '판매 중지' })).toBeDisabled();
});

test('a product is shared, and bought at once at the price of its page less its coupons', async ({
  phone,
  page,
}) => {
  await phone.go('ProductDetail', { productId: sampleProducts.withCoupons });
  await expect(page.getByText('17% 25,000원')).toBeVisible();
  await page.getByRole('button', { name: await phone.text('header/share') }).click();
  // An address on the screen shows that the share sheet is open with something to share.
  await expect(page.getByText(/^https?:\/\//)).toBeVisible();
  await page.getByRole('button', { name: '닫기' }).click();

  await page.getByRole('button', { name: '쿠폰 받기' }).click();
  await page.getByRole('button', { name: '쿠폰 모두 받기' }).click();
  await expect(page.getByText('받은 쿠폰')).toHaveCount(3);
  await phone.back();

  await page.getByRole('button', { name: '구매하기' }).click();
  await page.getByRole('button', { name: '바로 구매' }).click();
  await phone.shows('OrderSheet');
  await expect(page.getByText('25,000원').filter({ visible: true }).first()).toBeVisible();
  // The sheet starts from the 25,000 of the page, and its coupons take off 1,000, which leaves
  // 24,000 to pay.
  await expect(page.getByRole('button', { name: '24,000원 결제하기' })).toBeVisible();
});

test('a closed shop shows its notice, and its shelves once it has opened', async ({
  phone,
  page,
  backend,
}) => {
  const meta = { open: false, url: `${phone.url}/pictures/past_deal_banner.svg` };
  // Closes the shop for one reading. Leaving the Store and returning makes the app read again and
  // find it open.
  await backend.rule({ field: 'shopRoot', merge: { data: { shopRoot: { meta } } }, times: 1 });
  await phone.tab('스토어');
  await expect(page.getByRole('img', { name: '스토어를 점검하고 있어요' }).first()).toBeVisible();
  await phone.go('ShopList');
  await phone.shows('ShopList');
  await phone.back();
  await expect(page.getByRole('tab', { name: '립 위크' })).toBeVisible();
});

test('a deal that ends while it is open offers its prices no longer', async ({ phone, page, backend }) => {
  await page.clock.install();
  // The new clock stood still for a moment, and the app may have set itself by that.
  await phone.reload();
  await expect(phone.tabBar).toBeVisible();
  await phone.go('CommerceHome');
  const offer = page.getByText('이 가격에 사기').first();
  await expect(offer).toBeAttached();
  // The backend's time moves first, so that when the page's timers run out and it asks again, the
  // deal is over there too.
  await backend.passHours(72);
  // 72 hours are 259,200,000 milliseconds, the same span that the backend has just passed.
  await page.clock.fastForward(72 * 3600_000);
  await expect(page.frameLocator('iframe').getByText('다음 딜을 준비하고 있어요')).toBeVisible();
  await expect(offer).toBeHidden();
});
