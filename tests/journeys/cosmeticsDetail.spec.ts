/*
 * Walks through the page of a cosmetic, and the dark page of its videos, as a signed-in member.
 * The tests read and change the same world that the backend answers from, so a check may look at
 * the screen, at the requests that were recorded, or at the tables themselves. Refusals and slow
 * answers are staged with backend.rule, and where a retry has to succeed, clearRules comes before
 * it.
 */
import type { Page } from '@playwright/test';
import { world } from '../../backend/world';
import { withdrawnDuplicate } from '../../backend/world/cosmetics';
import { sortReviews } from '../../backend/world/reviewViews';
import { sampleProducts } from '../../backend/world/shop/products';
import { button } from './controls';
import { filmedTint, matchableToner, mostReviewed, soldAs } from './cosmeticSamples';
import { expect, test } from './fixture';
import { richReview } from './reviewSamples';

const barHeart = (page: Page) => page.getByRole('toolbar').getByRole('checkbox');

/**
 * Turns the wheel and runs the check, over and over, until the check passes. The pointer is moved
 * first because wheel events go to whatever lies under it. A check that waits long by itself holds
 * up the next turn of the wheel, so it should give up quickly.
 */
const scrollsUntil = (page: Page, check: () => Promise<void>) =>
  expect(async () => {
    await page.mouse.move(180, 500);
    await page.mouse.wheel(0, 3000);
    await check();
  }).toPass({ intervals: [200] });

test.beforeEach(({ phone }) => phone.openAs('long-time member'));

test('shades are liked one by one, survive a reload, and lead to the shop', async ({
  phone,
  page,
  backend,
}) => {
  const tint = filmedTint(world);
  // Options are filed under shopId and goodsNo joined by an underscore, so shop 3 and goods 12
  // would be "3_12". The order of the table matters: the second and third names are the ones whose
  // likes are expected as 2 and 3 below.
  const [first, second, third] = world.options
    .where('cosmeticId', `${tint.shopId}_${tint.goodsNo}`)
    .map(({ name }) => name);
  await phone.go('CosmeticsDetail', tint);
  // The shade is chosen on one tab and has to hold on another, where the first video names it.
  await page.getByRole('radio', { name: first }).click();
  await page.getByRole('tab', { name: /영상/ }).click();
  await expect(page.getByRole('article').first()).toContainText(first!);

  await button(page, first!).click();
  await page.getByRole('checkbox', { name: second }).click();
  await page.getByRole('checkbox', { name: third }).click();
  // A click returns before its request is recorded, hence the poll. The exact list also shows that
  // each shade went out in a request of its own, and only once.
  await expect
    .poll(async () => (await backend.requests(/addLike/)).map(({ body }) => body.p5))
    .toEqual([2, 3]);
  await expect(page.getByText('찜 목록에 담았어요', { exact: true })).toBeVisible();

  await phone.reload();
  await expect(phone.tabBar).toBeVisible();
  // Here the ids are strings and lie under data, a second form of parameters that the route has to
  // understand. Shade 2 was liked before the reload, so a checked heart shows that the like was
  // stored.
  await phone.go('CosmeticsDetail', {
    data: { shopId: String(tint.shopId), goodsNo: String(tint.goodsNo) },
    selectedOpt: 2,
  });
  await expect(barHeart(page)).toBeChecked();
  // The heart changes at once and turns back when the request fails. The 300 ms leave time to see
  // it unchecked; without them it could be checked again before the first look.
  await backend.rule({ path: '**/delLike', drop: true, delayMs: 300 });
  await barHeart(page).click();
  await expect(barHeart(page)).not.toBeChecked();
  await expect(barHeart(page)).toBeChecked();

  await button(page, '구매하기').click();
  await phone.shows('ProductDetail');
});

test('reviews come in pages, a failed one is asked for again, and the last order chosen wins', async ({
  phone,
  page,
  backend,
}) => {
  const pages = async () => (await backend.variablesOf('reviewFilterList')).map((asking) => asking.page);
  await phone.go('CosmeticsDetail', { ...mostReviewed(world), cosmeticTab: 'rozozaReview' });
  await expect(page.getByRole('article').first()).toBeInViewport({ timeout: 30_000 });
  // Set only after the first reviews are in view, so that page 1 succeeds and page 2 is the one
  // that breaks.
  await backend.rule({ field: 'reviewFilterList', status: 500 });
  const brokenOff = button(page, await phone.text('list/brokenOff'));
  // With 200 ms a failed look ends soon and the scrolling goes on.
  await scrollsUntil(page, () => expect(brokenOff).toBeVisible({ timeout: 200 }));
  await backend.clearRules();
  await brokenOff.click();
  // Page 1, page 2 that failed, and page 2 again after the press. Only the first three count,
  // since further scrolling may already have asked for page 3.
  await expect.poll(async () => (await pages()).slice(0, 3)).toEqual([1, 2, 2]);
  await expect(page.getByRole('tab', { name: /리뷰/ })).toBeInViewport();

  await page.getByRole('tab', { name: /리뷰/ }).click();
  // Only the first of the two new orders is delayed, so its answer comes after that of the second,
  // and a page that simply takes the latest answer would show the wrong order.
  await backend.rule({ field: 'reviewFilterList', delayMs: 1500, times: 1 });
  // Listening starts before the clicks, and the test waits for this answer before it looks,
  // because until then the outdated list has had no chance to replace the right one.
  const slow = page.waitForResponse((answer) => !!answer.request().postData()?.includes('h-point'));
  // The button bears the order in force, so the second pair starts with what the first one chose.
  for (const [now, next] of [
    ['최신순', '별점 높은순'],
    ['별점 높은순', '별점 낮은순'],
  ] as const) {
    await button(page, now).click();
    await page.getByRole('radio', { name: next }).click();
  }
  await slow;
  const { shopId, goodsNo } = mostReviewed(world);
  // With points 5, 3 and 1 this is 1, and the first review must then carry the image "별점 1점".
  const lowest = Math.min(
    ...world.reviews.where('cosmeticId', `${shopId}_${goodsNo}`).map(({ point }) => point),
  );
  await expect(
    page
      .getByRole('article')
      .first()
      .getByRole('img', { name: `별점 ${lowest}점` }),
  ).toBeVisible();
});

test('what could not be read is neither 0 nor "none", and a press asks for it again', async ({
  phone,
  page,
  backend,
}) => {
  // The rules stand before the page opens, so the very first reading of all three fields fails.
  for (const field of ['goodsIngredients', 'reviewMeta', 'shopGoodsProducts'])
    await backend.rule({ field, status: 500 });
  await phone.go('CosmeticsDetail', matchableToner(world));
  const rating = button(page, '별점 다시 불러오기');
  await expect(rating).toBeVisible();
  await page.getByRole('tab', { name: '성분' }).click();
  const again = button(page, '다시 시도하기');
  await expect(again).toBeVisible();
  await expect(page.getByText('0개')).toHaveCount(0);

  await backend.clearRules();
  await again.click();
  // Now the same text is right, because this zero was really read.
  await expect(page.getByText('0개').first()).toBeVisible();
  await page.getByRole('tab', { name: '기본 정보' }).click();
  await rating.click();
  // Matches one digit from 1 to 5, a point and one more digit: "4.3" passes, "0.0" does not.
  await expect(page.getByText(/^[1-5]\.\d$/).first()).toBeVisible();
  await button(page, '구매하기').click();
  await phone.shows('ProductDetail');

  // An answer that succeeds with empty lists is a third case beside failure and a count: it gets a
  // sentence of its own, with neither a retry nor "0개".
  const none = { goodsIngredients: [], goodsWarnIngredients: [], goodsClinical: [] };
  await backend.rule({ field: 'goodsIngredients', json: { data: none } });
  await phone.go('CosmeticsDetail', { ...matchableToner(world), cosmeticTab: 'ingredient' });
  await expect(page.getByText('아직 성분 정보가 없어요')).toBeVisible();
  await expect(page.getByText('0개')).toHaveCount(0);
});

test('a video of a review plays at the first press, and a reported review is gone everywhere', async ({
  phone,
  page,
}) => {
  const { shopId, goodsNo, id, text } = richReview(world);
  // The exact name matters, since "신고하기" is also part of "사용자 신고하기" and would otherwise match both
  // items.
  async function report(what: string) {
    await button(page, '리뷰 메뉴').last().click();
    await page.getByRole('menuitem', { name: what, exact: true }).click();
    await page.getByRole('radio').first().click();
    await page.getByRole('textbox').first().fill('제품과 상관없는 이야기만 있어요');
    await button(page, '보내기').click();
  }
  await phone.go('CosmeticsDetail', { shopId, goodsNo, cosmeticTab: 'rozozaReview', reviewId: id });
  // A locator is looked up anew at each use, so this one finds the review now and must find
  // nothing after the report.
  const review = page.getByRole('article').filter({ hasText: text.slice(0, 20) });
  await review.getByRole('button', { name: '리뷰 영상' }).click();
  await expect(review.locator('video')).toBeVisible();

  await phone.go('RozozaReviewDetail', { shopId, goodsNo, id });
  await report('사용자 신고하기');
  // Reporting the person leaves the review open, and only reporting the review itself leads back
  // to the cosmetic.
  await phone.shows('RozozaReviewDetail');
  await report('신고하기');
  await phone.shows('CosmeticsDetail');
  await expect(review).toHaveCount(0);
  await expect(phone.alert).toHaveCount(0);
});

test('a review that a notification names comes first, and a shade without reviews offers all', async ({
  phone,
  page,
}) => {
  const { shopId, goodsNo } = mostReviewed(world);
  const cosmeticId = `${shopId}_${goodsNo}`;
  const reviews = world.reviews.where('cosmeticId', cosmeticId).filter(({ useYn }) => useYn === 'Y');
  // The last by popularity is taken on purpose: it would not come first by itself, so its place
  // can only be due to reviewId.
  const { id, text } = sortReviews(reviews, 'pop').at(-1)!;
  const first = page.getByRole('article').first();
  const start = { shopId, goodsNo, cosmeticTab: 'rozozaReview' };
  await phone.go('CosmeticsDetail', { ...start, reviewId: id });
  await expect(first).toContainText(text.slice(0, 20));
  await phone.back();

  // Hides each review of shade 2 directly in the world, while those of other shades stay for "전체
  // 옵션 보기" to show.
  for (const { id } of reviews.filter(({ chasu }) => chasu === 2)) world.reviews.update(id, { useYn: 'X' });
  await phone.go('CosmeticsDetail', { ...start, selectedOpt: 2 });
  await expect(page.getByText('이 옵션에는 아직 리뷰가 없어요')).toBeVisible();
  await button(page, '전체 옵션 보기').click();
  await expect(first).toBeVisible();
});

test('a cosmetic that is unknown or withdrawn says so and leads back', async ({ phone }) => {
  await phone.go('CosmeticsDetail', { shopId: 1, goodsNo: 1 });
  await phone.alert
    .filter({ hasText: await phone.text('alertError') })
    .getByRole('button')
    .click();
  await expect(phone.tabBar).toBeVisible();

  await phone.go('CosmeticsDetail', withdrawnDuplicate);
  await phone.alert.filter({ hasText: '삭제된 제품' }).getByRole('button').click();
  await expect(phone.tabBar).toBeVisible();
});

test('a sixth product is behind "more", and an eleventh is found when it alone is for sale', async ({
  phone,
  page,
}) => {
  await phone.go('CosmeticsDetail', soldAs(world, sampleProducts.firstOfSix));
  await button(page, await phone.text('readMore')).click();
  await expect(page.getByRole('dialog').getByRole('link', { name: /개입/ })).toHaveCount(6);
  await phone.back();

  await phone.go('CosmeticsDetail', soldAs(world, sampleProducts.eleventhOfTwelve));
  await button(page, '구매하기').last().click();
  await phone.shows('ProductDetail');
  await expect(page.getByText(/11개입/).first()).toBeVisible();
});

test('the dark page plays the first video, keeps a helpful mark, and says "saved" only when it is', async ({
  phone,
  page,
  backend,
}) => {
  await phone.go('CosmeticsMultiTab', filmedTint(world));
  const row = page.getByRole('article').first();
  await expect(row.getByRole('radio')).toBeChecked();
  // The number is taken before the press, so the check holds however many marks the world starts
  // with.
  const marks = world.usefulMarks.all().length;
  await row.getByRole('checkbox', { name: '도움돼요' }).click();
  await expect.poll(() => world.usefulMarks.all().length).toBe(marks + 1);

  const scrap = row.getByRole('checkbox', { name: '스크랩' });
  await expect(scrap).toHaveAttribute('aria-checked', 'false');
  // As with the heart above, the delay makes the short checked state visible before the dropped
  // request turns it back.
  await backend.rule({ path: '**/addLike', drop: true, delayMs: 300 });
  await scrap.click();
  await expect(scrap).toBeChecked();
  await expect(scrap).not.toBeChecked();
  await expect(page.getByText('영상을 스크랩했어요')).toBeHidden();
  await backend.clearRules();
  await scrap.click();
  await expect(page.getByText('영상을 스크랩했어요')).toBeVisible();

  // Two requests, ten videos apart. The exact list would also fail if one offset were asked for
  // twice.
  await scrollsUntil(page, async () =>
    expect((await backend.variablesOf('goodsVideos')).map(({ offset }) => offset)).toEqual([0, 10]),
  );
  await button(page, '펼치기').click();
  await page.getByRole('dialog').getByRole('radio').nth(1).click();
  // Another shade starts its list from the beginning, so the offset returns to 0 instead of going
  // on from 10.
  await expect
    .poll(async () => (await backend.variablesOf('goodsVideos')).at(-1))
    .toMatchObject({ option: 2, offset: 0 });
});
