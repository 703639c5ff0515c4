/*
 * Follows a cosmetic from the search through its matching to the result, the coupon and the order,
 * with the home, advertisements and sharing around it. `GoingCosmeticMatching` ties much of this
 * together: given a shop and a product number, it saves a match and gives way to the result, asks
 * for a skin type first if the member has none, or offers a request if the cosmetic can't be
 * matched. Outcomes are read from the screen and also from the backend's requests and stored
 * records, where a repeated call would show. Failures are set as rules before the step that is to
 * meet them.
 */
import { productsSelling } from '../../backend/shop/holdings';
import { world } from '../../backend/world';
import { expect, test } from './fixture';
import { pay, payButton, provider } from './shoppingSteps';

/** It suits the long-time member best, and has a matching discount. */
const discounted = { shopId: 10, goodsNo: 10004 };
/**
 * Matching this one ends at a button that requests it, not at a result.
 */
const withoutIngredients = { shopId: 10, goodsNo: 10005 };

test('a search leads to one stored result, whose score earns one coupon', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  // The world holds matches from the start, so the test counts from here: exactly one more must be
  // there at the end.
  const earlier = (await backend.world('goodsMatches')).length;
  // The matching is stored, and its answer lost.
  await backend.rule({ field: 'saveGoodsMatch', times: 1, status: 500, merge: {} });
  // The first request for the coupon fails, which brings up the alert below. Its retry is the
  // second of the two requests counted later.
  await backend.rule({ field: 'shopRequestMatchCoupon', times: 1, status: 500 });
  // The result finds the discount that the matching did without.
  await backend.rule({ field: 'shopGoodsMatchCoupon', times: 1, status: 500 });
  await phone.go('CosmeticMatching');
  await page.getByRole('button', { name: '제품 검색' }).click();
  await page.getByRole('searchbox').fill('흑효모 퍼스트 토너');
  await page.keyboard.press('Enter');
  await phone.shows('MatchingSearch');
  await page
    .getByRole('button', { name: /흑효모 퍼스트 토너.*매칭$/ })
    .first()
    .waitFor();
  await phone.go('GoingCosmeticMatching', discounted);

  await expect(phone.alert).toContainText('쿠폰을 받았는지 확인하지 못했어요');
  await phone.alert.getByRole('button', { name: '다시 시도' }).click();
  const sheet = page.getByRole('dialog', { name: /찰떡궁합.*쿠폰/ });
  await sheet.getByRole('button', { name: '장바구니 담기' }).click({ timeout: 15_000 });
  await expect(page.getByText('장바구니에 담았어요')).toBeVisible();
  await expect(page.getByRole('link', { name: /쿠폰을 받았어요/ })).toBeAttached();
  expect(await backend.asked('shopRequestMatchCoupon')).toHaveLength(2);
  // One request is enough although its answer failed: the app reaches the stored result without
  // saving the match again. Where nothing was stored, as in the test of a matching that fails
  // twice, it does ask a second time.
  expect(await backend.asked('saveGoodsMatch')).toHaveLength(1);
  expect(await backend.world('goodsMatches')).toHaveLength(earlier + 1);
  // The id joins the shop and the product number of `discounted`: 10 and 10004 give '10_10004'.
  expect((await backend.world('goodsMatches')).at(-1)).toMatchObject({
    cosmeticId: '10_10004',
    skinType: 13,
  });

  // The step in between is gone, and the result leads the history.
  await phone.back();
  await phone.shows('MatchingSearch');
  await phone.go('MatchedCosmeticHistory');
  await page
    .getByRole('button', { name: /찰떡궁합.*흑효모 퍼스트 토너/ })
    .first()
    .click();
  await page.getByRole('button', { name: '전성분 보기' }).click();
  await page.getByRole('link', { name: '정보 수정 요청하기' }).click();
  await phone.shows('Question');
});

test('of a matched product in several scents people choose one, and pay for one', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  const [product] = productsSelling(`${discounted.shopId}_${discounted.goodsNo}`);
  const productId = product!.id;
  // The options are added before the screen opens, so that the app reads the product with them.
  // The ids follow the index: 990_000_001 is 무향, 990_000_002 라벤더 and 990_000_003 시트러스, and the
  // second is what the order sheet must hold.
  world.products.update(productId, { optionLabels: ['향'] });
  for (const [index, scent] of ['무향', '라벤더', '시트러스'].entries())
    world.productOptions.add({ id: 990_000_001 + index, productId, path: [scent], chasu: 0, stock: 5 });
  await phone.go('GoingCosmeticMatching', discounted);
  await page
    .getByRole('dialog', { name: /찰떡궁합.*쿠폰/ })
    .getByRole('button', { name: '바로 구매' })
    .click({ timeout: 15_000 });
  await page.getByRole('menuitem', { name: '라벤더' }).click();
  await page.getByRole('dialog', { name: '옵션 선택' }).getByRole('button', { name: '바로 구매' }).click();
  await phone.shows('OrderSheet');
  await expect(page.getByText('향: 라벤더')).toBeVisible();
  expect(world.orderSheets.all().at(-1)?.items).toEqual([{ optionId: 990_000_002, count: 1 }]);
  await expect(page.getByRole('switch', { name: '최대 할인 적용' })).toBeChecked();
});

test('a matching coupon lowers the price until an order uses it, and is offered to nobody twice', async ({
  phone,
  page,
}) => {
  await phone.openAs('long-time member');
  const card = (name: string) => page.getByRole('link', { name }).first();
  await phone.go('CosmeticMatching');
  // The full price is 31,900, and 20% less makes 25,520. The ~ marks a price that still needs a
  // matching; the next card, whose coupon waits at the order sheet, must start with its percentage
  // and have no such mark.
  await expect(card('흑효모 퍼스트 토너 200ml')).toContainText('~20% 25,520');
  await expect(card('장미수 윤기 스킨')).toContainText(/^18% 17,960/);
  for (const [name, hint] of [
    ['장미수 윤기 스킨', '쿠폰 할인은 주문서에서'],
    ['흑효모 퍼스트 토너 200ml', '하면 할인 쿠폰을 드려요'],
  ] as const) {
    await card(name).click();
    await page.getByRole('button', { name: '구매하기' }).click();
    await expect(page.getByRole('dialog', { name: '옵션 선택' })).toContainText(hint);
    // The first step back closes the dialog with the options, the second leaves the product.
    await phone.back();
    await phone.back();
    await phone.shows('CosmeticMatching');
  }
  await phone.go('CosmeticsDetail', discounted);
  await expect(card('흑효모 퍼스트 토너 200ml')).toContainText('~20% 25,520원');
  await phone.back();

  await phone.go('GoingCosmeticMatching', discounted);
  await page
    .getByRole('dialog', { name: /찰떡궁합.*쿠폰/ })
    .getByRole('button', { name: '바로 구매' })
    .click({ timeout: 15_000 });
  // This is 3,000 less than the coupon price of 25,520, so the order sheet takes off more than the
  // matching coupon alone.
  await expect(payButton(page)).toHaveText('22,520원 결제하기');
  await pay(page);
  await provider(page).getByRole('button', { name: '결제하기' }).click();
  await page.getByRole('button', { name: '주문 상세 보기' }).click();
  await phone.shows('OrderShippingDetail');

  // One step back from the finished order leads to the result: the order sheet and the payment are
  // no longer in between.
  await phone.back();
  await phone.shows('CosmeticMatchingResult');
  await expect(page.getByText('매칭할인 쿠폰가')).toBeHidden();
  await expect(page.getByText('31,900원')).toBeAttached();
  await phone.back();
  // The pattern is tied to the start of the card, so a percentage or a ~ before the price would
  // fail. The coupon is used up, and no new one is promised.
  await expect(card('흑효모 퍼스트 토너 200ml')).toContainText(/^31,900/);
  await card('흑효모 퍼스트 토너 200ml').click();
  await expect(page.getByText('최대 혜택가')).toBeAttached();
  await expect(page.getByText('화장품매칭을 하면 쿠폰을 드려요')).toBeHidden();
});

test('a discounted product that came without its cosmetic asks for it at the press', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  // The rule has no limit, so the lookup keeps failing while the list loads and at the first
  // press. The second press works without a reload, which shows that the press itself asks for the
  // cosmetic.
  await backend.rule({ field: 'shopProductGoods', status: 500 });
  await phone.go('CosmeticMatching');
  const match = page.getByRole('button', { name: '쿠폰 받기' }).first();
  await match.click();
  const notFound = page.getByText('매칭할 화장품을 찾지 못했어요');
  await expect(notFound).toBeVisible();
  await backend.clearRules();
  // A press right after another doesn't count.
  await expect(notFound).toBeHidden();
  await match.click();
  await phone.shows('CosmeticMatchingResult');
});

test('coming back to an advertisement in sight counts one more view', async ({ phone, backend }) => {
  await phone.openAs('long-time member');
  // One request can report several views at once, so the entries of all requests are put together
  // before those of this advertisement are counted.
  const views = async () => {
    const sent = await backend.requests('/api/v1/user/ad_ctr_multi');
    return sent.flatMap(({ body }) => body.data).filter(({ adId }) => adId === 9030).length;
  };
  await phone.go('CosmeticMatching');
  await expect.poll(views).toBe(1);
  // Another screen has to cover the advertisement, or coming back would not bring it into sight
  // anew.
  await phone.go('Announce');
  await phone.shows('Announce');
  await phone.back();
  await expect.poll(views).toBe(2);
});

test('a result is shared with its picture', async ({ phone, page, backend }) => {
  await phone.openAs('long-time member');
  await phone.go('CosmeticMatchingResult', { id: 1 });
  await page.getByRole('button', { name: '결과 공유하기' }).click();
  await expect(page.getByRole('dialog')).toContainText('이 제품, 내 피부에는');
  // Searches the whole journal as text, whichever request and field carry the name of the event.
  expect(JSON.stringify(await backend.journal())).toContain('share_cosmeticmatch');
});

test('without a skin type one answer is enough, and leaving drops a late outcome', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('fresh member');
  // Only the log names the product of the discount.
  await backend.rule({ path: '/shop/products/**', status: 500 });
  // Declines to find out the skin type, then picks one by name. The double click checks that a
  // second press sends no second match.
  async function answer(name: string) {
    await phone.go('GoingCosmeticMatching', discounted);
    await page.getByRole('button', { name: '다음에 할게요' }).click();
    await page.getByRole('button', { name, exact: true }).dblclick();
  }

  await backend.rule({ field: 'saveGoodsMatch', times: 1, delayMs: 800 });
  // Listening starts before the press, or a quick answer could be missed. Waiting for it after the
  // way back gives the late outcome its chance to open a result; checked earlier, the home would
  // prove nothing.
  const answered = page.waitForResponse((response) =>
    /saveGoodsMatch/.test(response.request().postData() ?? ''),
  );
  await answer('수분부족 지성');
  await phone.back();
  await answered;
  await phone.shows('Matching');

  // Of two choices the last one counts.
  const release = await phone.hold('saveGoodsMatch');
  await answer('수분부족 지성');
  await page.getByRole('button', { name: '건성', exact: true }).click();
  await release();
  await expect(page.getByText(/매칭할인 쿠폰까지/)).toBeAttached();
  // The first 40 comes from the match that was left, the second 40 and the 0 from the two choices
  // after it. The lists must be equally long, so a request from a second click would fail here. 0
  // is a real skin type and has to be sent like the others.
  expect((await backend.asked('saveGoodsMatch')).map(({ graphql }) => graphql?.variables)).toMatchObject([
    { skinType: 40 },
    { skinType: 40 },
    { skinType: 0 },
  ]);
});

test('whoever finds out their skin type after a guess is matched anew, and gets the coupon', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('fresh member');
  await phone.go('GoingCosmeticMatching', discounted);
  await page.getByRole('button', { name: '다음에 할게요' }).click();
  await page.getByRole('button', { name: '건성', exact: true }).click();
  await phone.shows('CosmeticMatchingResult');

  // The words for the type are missing, which the report can do without.
  const content = { skinType: 13, typeMeans: null, desc: '', efficacy: '[]', suggest: '{}' };
  // Opens the report with a finished analysis as its parameter, so nothing has to be measured.
  // Closing it saves type 13, which differs from the guess of 건성.
  await phone.go('SkinMatchingResult', {
    analyzeResult: { pictures: {}, score: {}, type: 13, serverResponse: { id: 1, skinType: 13, content } },
  });
  await page.getByText('닫기', { exact: true }).click();
  await page.getByText('내 피부타입으로 저장했어요').waitFor();
  await phone.back();

  // No button is pressed for the second match: coming back with another skin type than the one
  // matched is what sets it off.
  await expect.poll(() => backend.variablesOf('saveGoodsMatch')).toHaveLength(2);
  await page
    .getByText(/매칭 결과/)
    .first()
    .waitFor();
  // The coupon is issued, though its product can't be read again.
  await backend.rule({ field: 'shopProductMatchCoupon', status: 500 });
  await expect(page.getByRole('dialog', { name: /쿠폰/ })).toBeVisible({ timeout: 15_000 });
});

test('a matching that fails twice says so and leads back, also when its discount can not be looked up', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  // The lookup of the discount gets no answer at all, while each try to save the match gets an
  // error. The alert has to come from the match alone and must not wait for the lookup.
  await backend.rule({ field: 'shopGoodsMatchCoupon', drop: true });
  await backend.rule({ field: 'saveGoodsMatch', status: 500 });
  await phone.go('GoingCosmeticMatching', discounted);
  await expect(page.getByText('화장품매칭 중')).toBeVisible();
  await phone.back();

  await phone.alert.getByRole('button').click();
  await phone.shows('Matching');
  // The app tries once more by itself before it tells; no press in this test asks for the second
  // try.
  expect(await backend.asked('saveGoodsMatch')).toHaveLength(2);
});

test('a cosmetic without ingredients is asked for, and only a yes counts', async ({
  phone,
  page,
  backend,
}) => {
  await phone.openAs('long-time member');
  await phone.go('GoingCosmeticMatching', withoutIngredients);
  async function request(answer: string) {
    await page.getByRole('button', { name: '이 제품 매칭 요청하기' }).click();
    await expect(phone.alert).toContainText(await phone.text(answer));
    await phone.alert.getByRole('button').click();
  }

  await backend.rule({ path: '/api/v2.5/question', times: 1, status: 500, json: { message: 'down' } });
  // The failed request must leave the button in place and must not count as made: the next one is
  // told 'complete'. Only the request after that, for the same cosmetic, hears that it is already
  // registered.
  await request('error/share');
  await request('cosmeticsMatchingMissing/complete/alert');
  await phone.shows('Matching');

  await phone.go('GoingCosmeticMatching', withoutIngredients);
  await request('cosmeticsMatchingMissing/alreadyRegisters');
  await phone.shows('Matching');
});

test('the latest search wins, and earlier keywords survive it', async ({ phone, page, backend }) => {
  // An init script runs before the page's own scripts, so the app finds the earlier keyword in
  // storage when it starts.
  await page.addInitScript(() => localStorage.setItem('search_cosmetic_history', '["어성초"]'));
  await phone.openAs('long-time member');
  // The delay applies to the first search alone, so the answer for 토너 comes after the search for
  // 선스틱 has been sent.
  await backend.rule({ path: '/api/v3/share/search', times: 1, delayMs: 1500 });
  const slow = page.waitForRequest('**/share/search');
  await phone.go('MatchingSearch', { keyword: '토너' });
  const request = await slow;
  await page.getByRole('searchbox').fill('선스틱');
  await page.keyboard.press('Enter');
  // Waits for the slow answer, so that it has had its chance to replace the newer list before the
  // rows are checked.
  await request.response();

  await expect(page.getByRole('button', { name: /스틱.*매칭$/ }).first()).toBeVisible();
  await expect(page.getByRole('button', { name: /토너.*매칭$/ })).toHaveCount(0);
  // The typed keyword goes to the front of the history. 토너 came as a parameter of the screen and
  // is not kept.
  expect(await page.evaluate(() => localStorage.getItem('search_cosmetic_history'))).toBe(
    '["선스틱","어성초"]',
  );
});

test('the home opens at a category, and each tab keeps its own', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await phone.go('CosmeticMatching', { cateId: 8010 });
  const tab = (name: string | RegExp) => page.getByRole('tab', { name });
  // The home scrolls once its discounts have unfolded.
  await page.getByText('매칭할인 알아보기').waitFor();
  await expect(tab('선스틱')).toBeInViewport();

  // Chooses 패드 under the second tab, then returns to the first, where 선스틱 must still be selected:
  // a single shared choice would have been overwritten.
  await tab('수부건성 인기').click();
  await tab('패드').click();
  await expect(page.getByRole('button', { name: /패드.*매칭$/ }).first()).toBeInViewport();
  await tab('전체 인기 매칭').click();
  await expect(tab('선스틱')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('button', { name: /스틱.*매칭$/ }).first()).toBeInViewport();
});
