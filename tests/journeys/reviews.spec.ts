/*
 * The tests drive the review screens as a member would and check the outcome twice: on the page
 * and in `world`, the data the backend serves. They also write to `world` directly to stand for
 * another phone, and use `backend.rule` to refuse, delay or cut off chosen requests. A rule with
 * `times` wears off by itself; one without it lasts until `clearRules`, so the order of rules and
 * presses matters. Samples come from `world` as it is at that moment, which is why they are looked
 * up inside the tests.
 */
import type { Page } from '@playwright/test';
import { world } from '../../backend/world';
import { removeLike } from '../../backend/world/derive';
import { likeOfReview } from '../../backend/world/reviewViews';
import { button } from './controls';
import { expect, test, type Phone } from './fixture';
import { loseAnswer } from './loseAnswer';
import { ownOpenReview, richReview, TINT, TONER, unreviewed } from './reviewSamples';
import { fourStars } from './shoppingSteps';

/**
 * 34 characters long, 25 without the spaces, which gets it past the alert about 20자.
 */
const TEXT = '자연광에서 보면 더 맑은 색이고 점심을 먹어도 꽤 남아 있어요';

/**
 * Gives the whole list instead of the first match, so that comparing it with a list of one also
 * proves that nothing was saved twice.
 */
const written = (text: string) =>
  world.reviews.filter((review) => review.text === text && review.useYn === 'Y');

/** Presses a button that leads to an alert. Of presses that follow each other closely only the first counts. */
async function ask(phone: Phone, name: string, question: string, answer: string) {
  // Narrowed to the question, so that another alert that is still open is not answered by mistake.
  const alert = phone.alert.filter({ hasText: question });
  await expect(async () => {
    // Pressed again only while the alert is missing, as a press may have been swallowed. The short
    // timeout ends a blocked click early enough for another round within the 15 seconds.
    if (!(await alert.isVisible())) await button(phone.page, name).click({ timeout: 2000 });
    await expect(alert).toBeVisible({ timeout: 500 });
  }).toPass({ timeout: 15_000 });
  // Without `exact` a name also matches as a part of a longer one.
  await alert.getByRole('button', { name: answer, exact: true }).click();
}

/**
 * Leaves out the recommendation on purpose: callers choose it themselves, and one test checks that
 * nothing can be sent before that.
 */
async function answerQuestions(page: Page) {
  for (const name of [/만족/, /촉촉함/, /제형/])
    await page.getByRole('group', { name }).getByRole('radio').last().click();
  for (const name of ['겨울', '순해요']) await page.getByRole('checkbox', { name }).click();
}

// Each test starts as the member whose reviews `unreviewed` leaves out, so a sample it returns can
// still be reviewed by this person.
test.beforeEach(({ phone }) => phone.openAs('long-time member'));

test('a review with photos and a video survives a cut connection, is saved once, and shows in the feed', async ({
  phone,
  page,
  backend,
}) => {
  // Has to happen before the picker opens further down, which needs photos and videos to choose
  // from.
  await page.evaluate(() => {
    window.device.permission('READ_MEDIA_IMAGES', 'granted');
    window.device.permission('READ_MEDIA_VIDEO', 'granted');
  });
  // No `option` is passed, so the first press below must ask for one.
  await phone.go('MediaReview', unreviewed(world, TINT));
  await ask(phone, '리뷰 등록하기', '옵션을 골라', '확인');
  await fourStars(page);
  // The second radio, which the saved review shows as `chasu: 2`.
  await page.getByRole('dialog').getByRole('radio').nth(1).click();
  await ask(phone, '리뷰 등록하기', '20자', '확인');
  await page.getByRole('textbox', { name: '리뷰 내용' }).fill(TEXT);

  await button(page, '사진·영상 올리기').click();
  await expect(page.getByRole('dialog', { name: '사진 가이드' })).toBeVisible();
  // Closes only the guide; the picker beneath it has to stay for the next steps.
  await phone.back();
  const photo = (place: number) => page.getByRole('checkbox', { name: '사진' }).nth(place);
  // Four are picked, the last fails to load and one more is taken out below: 4 - 1 - 1 leaves the
  // two images of the saved review.
  for (const place of [0, 1, 2, 3]) await photo(place).click();
  await page.getByRole('checkbox', { name: '영상' }).first().click();
  // Gone from the phone before it could be converted.
  await photo(3)
    .locator('img')
    .evaluate((image: HTMLImageElement) => URL.revokeObjectURL(image.src.replace(/#.*/, '')));
  await button(page, '완료').click();
  await expect(page.getByText('사진을 불러오지 못했어요')).toBeVisible();
  // The photo that could not be read is dropped alone, and the other three stay.
  await expect(button(page, '사진 빼기')).toHaveCount(3);
  await button(page, '사진 빼기').nth(2).click();

  // A pre-check answered with 0 means that the cosmetic has been reviewed already. It holds for
  // one request, so the next press gets the backend's own answer.
  await backend.rule({ field: 'preReview', json: { data: { preReview: 0 } }, times: 1 });
  await ask(phone, '리뷰 등록하기', '등록할까요', '등록');
  await phone.alert.filter({ hasText: '이미 리뷰를 남긴' }).getByRole('button').click();

  // Cuts off the uploads only. The review itself must then not be sent, as it would point to files
  // that never arrived.
  await backend.rule({ path: '/storage/**', drop: true });
  await ask(phone, '리뷰 등록하기', '등록할까요', '등록');
  await expect(page.getByText('리뷰를 올리지 못했어요')).toBeVisible();
  await button(page, '확인').click();
  expect(await backend.variablesOf('endReview')).toEqual([]);

  // The storage rule has no `times` and would cut off this attempt too.
  await backend.clearRules();
  await ask(phone, '리뷰 등록하기', '등록할까요', '등록');
  await expect(page.getByText('리뷰를 등록했어요')).toBeVisible({ timeout: 15_000 });
  // Three confirmed presses but two pre-checks: one refused, one passed before the uploads broke
  // off. The last attempt does not ask again.
  expect(await backend.variablesOf('preReview')).toHaveLength(2);
  // `toMatchObject` compares the length of lists as well, so a second review with this text, or a
  // third image, would fail here.
  expect(written(TEXT)).toMatchObject([
    {
      point: 4,
      chasu: 2,
      images: [expect.stringMatching(/\/0.jpg$/), expect.stringMatching(/\/1.jpg$/)],
      video: [expect.stringContaining('r')],
    },
  ]);
  // Keys are paths, of which only the last part matters here. `arrayContaining` lets other files
  // be there too.
  const stored = [...world.files.keys()].map((name) => name.split('/').at(-1));
  expect(stored).toEqual(
    expect.arrayContaining(['0.jpg', 'TH_0.jpg', '1.jpg', 'TH_1.jpg', expect.stringMatching(/\.mp4$/)]),
  );

  await phone.go('ReviewFeed');
  await page.getByRole('link', { name: TEXT }).click();
  await button(page, '리뷰 영상').click();
  // Being attached is enough: the pause button exists once the video plays, whether or not it is
  // visible at that moment.
  await expect(button(page, '일시정지')).toBeAttached();
});

test('both kinds of review go from the cosmetic, show there at once and earn points', async ({
  phone,
  page,
}) => {
  // Entries without a source are left aside; the rest give their reasons in the order in which
  // they were added.
  const earned = () => world.pointEntries.filter(({ source }) => !!source).map(({ reason }) => reason);
  await phone.go('CosmeticsDetail', unreviewed(world, TONER));
  // A locator is looked up anew at each use, so it still works after the writer has been opened
  // and closed.
  const write = button(page, /^리뷰 쓰/).last();
  await write.click();
  await button(page, /간편 리뷰/).click();
  await answerQuestions(page);
  await page.getByRole('radio', { name: '추천할래요' }).click();
  await ask(phone, '평가 등록하기', '등록할까요', '등록');
  await phone.shows('CosmeticsDetail');

  await write.click();
  // One of the two kinds is used up by now, and the other can still be chosen, as the next press
  // shows.
  await expect(page.getByRole('dialog').getByRole('button', { disabled: true })).toHaveCount(1);
  await button(page, /사진·영상 리뷰/).click();
  await fourStars(page);
  await page.getByRole('textbox', { name: '리뷰 내용' }).fill(TEXT);
  await ask(phone, '리뷰 등록하기', '등록할까요', '등록');
  await phone.shows('CosmeticsDetail');
  // Nothing scrolls here: the page has to bring the new review into view by itself.
  await expect(page.getByText(TEXT).last()).toBeInViewport();
  expect(earned()).toEqual(['question', 'text']);
});

test('a sample review that the server refuses keeps its text, votes and tags', async ({
  phone,
  page,
  backend,
}) => {
  // With `option: 1` the shade is settled from the start, and the saved review has `chasu: 1`.
  await phone.go('ReviewInputPage', { ...unreviewed(world, TINT), option: 1 });
  await fourStars(page);
  await ask(phone, '완료', '세부 항목', '확인');
  // `all()` takes the radios present right now, one for each item to be rated; the three votes
  // come back as `scores: [3, 3, 3]`.
  for (const face of await page.getByRole('radio', { name: '만족해요' }).all()) await face.click();
  await page.getByRole('checkbox', { name: '데일리' }).click();
  await page.getByRole('textbox').fill(TEXT);
  await page.getByRole('textbox').blur();

  // Only the first sending fails. The second press follows without filling in anything, so the
  // saved review proves that the form kept its content.
  await backend.rule({ field: 'endReview', status: 500, times: 1 });
  await ask(phone, '완료', '등록할까요', '등록');
  await expect(page.getByText('등록하지 못했어요')).toBeVisible();
  await ask(phone, '완료', '등록할까요', '등록');
  await expect(phone.tabBar).toBeVisible();
  expect(written(TEXT)).toMatchObject([{ chasu: 1, scores: [3, 3, 3], hashtags: ['데일리'] }]);
});

test('a writer starts with no shade that was reviewed, and closes where nothing is left to review', async ({
  phone,
  page,
}) => {
  // Reviews that are no longer in use are left out, since they must not block a new one.
  const own = world.reviews.where('userId', 1001).filter(({ useYn }) => useYn === 'Y');
  // A `chasu` above 0 belongs to one shade and leaves the others open; 0 stands for the cosmetic
  // as a whole, after which nothing is left to review.
  const shade = own.find(({ chasu }) => chasu > 0)!;
  const whole = own.find(({ chasu }) => chasu === 0)!;
  const open = (route: string, { cosmeticId, chasu }: typeof shade) => {
    const [shopId, goodsNo] = cosmeticId.split('_').map(Number);
    return phone.go(route, { shopId, goodsNo, option: chasu });
  };
  for (const [route, send] of [
    ['MediaReview', '리뷰 등록하기'],
    ['ReviewInputPage', '완료'],
  ] as const) {
    await open(route, shade);
    // The reviewed shade was handed over as the option, yet the writer must ask for one instead of
    // taking it.
    await ask(phone, send, '옵션을 골라', '확인');
    await open(route, whole);
    await expect(phone.alert).toContainText('이미 리뷰를 남긴 제품이에요');
    await phone.alert.getByRole('button').click();
    // The writer for `whole` has closed, so the one button left belongs to the writer opened
    // before it for `shade`.
    await expect(button(page, send)).toHaveCount(1);
  }
});

test('answers to the questions can be sent again after a failure', async ({ phone, page, backend }) => {
  await phone.go('MultipleChoiceReview', { ...unreviewed(world, TONER), goodsCategoryId: TONER });
  await answerQuestions(page);
  await expect(button(page, '평가 등록하기')).toBeDisabled();
  await page.getByRole('radio', { name: '추천할래요' }).click();

  // Drops every attempt until the rules are cleared, so the first sending cannot reach the server.
  await backend.rule({ field: 'saveReviewAnswers', drop: true });
  await ask(phone, '평가 등록하기', '등록할까요', '등록');
  await expect(page.getByText('등록하지 못했어요')).toBeVisible();
  await backend.clearRules();
  await ask(phone, '평가 등록하기', '등록할까요', '등록');
  await expect(phone.tabBar).toBeVisible();
  // One inner list means that the dropped attempt stored nothing. A question with no choice made
  // joins to an empty string, and several choices would be joined by commas.
  expect(world.questionReviews.all().map(({ answers }) => answers.map(({ a }) => a.join()))).toEqual([
    ['5', '5', '4002', '', '3003', '3014', '2'],
  ]);

  // What has arrived though its answer was lost is no failure, also after other answers that never arrived.
  const [{ id } = { id: '' }] = world.questionReviews.all();
  // Makes room for rating the same cosmetic again: `unreviewed` looks at `reviews` only and so
  // returns the same one as before.
  world.questionReviews.remove(id);
  await phone.go('MultipleChoiceReview', { ...unreviewed(world, TONER), goodsCategoryId: TONER });
  await answerQuestions(page);
  await page.getByRole('radio', { name: '추천할래요' }).click();
  // These first answers never arrive. One of them is changed before the next sending, so the app
  // cannot take what the server holds for the earlier attempt.
  await backend.rule({ field: 'saveReviewAnswers', status: 503, times: 1 });
  await ask(phone, '평가 등록하기', '등록할까요', '등록');
  await page.getByRole('group', { name: /만족/ }).getByRole('radio').first().click();
  await loseAnswer(phone, 'saveReviewAnswers');
  await ask(phone, '평가 등록하기', '등록할까요', '등록');
  await expect(phone.tabBar).toBeVisible();
  // The new entry is found under the id of the removed one, which works because the same member
  // rates the same cosmetic.
  expect(world.questionReviews.get(id)).toBeDefined();
});

test('an own review is changed, and deleted only when the server says so', async ({
  phone,
  page,
  backend,
}) => {
  const { shopId, goodsNo, id, text: old } = ownOpenReview(world);
  const listed = (text: string) => page.getByRole('article').filter({ hasText: text });
  // As long as `agree` is undecided, the list must not say that points were refused. It is set
  // back to 'N' afterwards for the rest of the test.
  world.reviews.update(id, { agree: undefined });
  await phone.go('ReviewListPage');
  await expect(listed(old)).toBeVisible();
  await expect(listed(old)).not.toContainText('포인트를 드리지 못했어요');
  world.reviews.update(id, { agree: 'N' });
  await phone.go('RozozaReviewDetail', { shopId, goodsNo, id });
  await button(page, '리뷰 메뉴').click();
  // Rewritten on another phone.
  world.reviews.update(id, { text: `${old} 지금도 그래요.` });
  // The editor reads the review before it opens. If that fails it must offer another try, not the
  // text it already knows, which is out of date by now.
  await backend.rule({ field: 'review', status: 500 });
  await page.getByRole('menuitem', { name: '수정하기' }).click();
  await expect(button(page, '다시 시도하기')).toBeVisible();
  await backend.clearRules();
  await button(page, '다시 시도하기').click();
  await expect(page.getByRole('textbox')).toHaveValue(`${old} 지금도 그래요.`);
  // The first text has 30 characters but only 20 without spaces, and is stopped by the alert about
  // 20자. The second passes that check and meets the server's refusal.
  for (const [text, hint] of [
    ['가나 '.repeat(10), '20자'],
    [TEXT, '수정하지 못했어요'],
  ] as const) {
    await backend.rule({ field: 'updateReview', status: 500 });
    await page.getByRole('textbox').fill(text);
    await page.getByRole('textbox').blur();
    await ask(phone, '완료', hint, '확인');
  }
  await backend.clearRules();
  // What the server has taken shows, also where it can't be read anew.
  for (const unreadable of [{ field: 'review' }, { path: '/api/v2.5/goods/reviews' }])
    await backend.rule({ ...unreadable, status: 500 });
  // The update goes through while both ways of reading reviews fail, so the new text on the next
  // two screens has to come from what was sent.
  await button(page, '완료').click();
  await phone.shows('RozozaReviewDetail');
  await expect(page.getByText(TEXT).last()).toBeVisible();
  await phone.back();
  await expect(listed(TEXT)).toBeVisible();
  await phone.go('RozozaReviewDetail', { shopId, goodsNo, id });

  await backend.rule({ field: 'removeReview', status: 500, times: 1 });
  await button(page, '리뷰 메뉴').click();
  // The menu is opened once for both rounds: after the refused deletion it has to be there for
  // another try.
  for (const toast of ['삭제하지 못했어요', '삭제했어요']) {
    await page.getByRole('menuitem', { name: '삭제하기' }).click();
    await button(page, '삭제').click();
    await expect(page.getByText(toast)).toBeVisible();
  }
  expect(world.reviews.get(id)).toBeUndefined();
  await phone.shows('ReviewListPage');
  await expect(listed(TEXT)).toBeHidden();
});

test('a like counts once, also when its answer is lost, and not at all when it is refused', async ({
  phone,
  page,
  backend,
}) => {
  const { shopId, goodsNo, id, text } = richReview(world);
  await phone.go('RozozaReviewDetail', { shopId, goodsNo, id });
  const like = page.getByRole('checkbox', { name: /도움이 됐어요/ });
  // Kept as a number, since the later checks expect exactly one more and then this count again.
  const before = Number(await like.textContent());

  await backend.rule({ field: 'reviewAddLike', status: 500, times: 1 });
  await like.click();
  await expect(page.getByText(await phone.text('alertError'))).toBeVisible();
  await expect(like).not.toBeChecked();

  // The delay keeps the first answer away while the second click comes, which must neither add
  // another like nor take the first one back.
  await backend.rule({ field: 'reviewAddLike', delayMs: 300 });
  await like.dblclick();
  await expect(like).toHaveText(String(before + 1));
  // Two additions are the refused one and the one that counted; a removal would mean that the
  // double click had toggled.
  expect(
    [await backend.variablesOf('reviewAddLike'), await backend.variablesOf('reviewDelLike')].map(
      ({ length }) => length,
    ),
  ).toEqual([2, 0]);

  // Taken back on another phone.
  removeLike(1001, likeOfReview(id));
  // Opened on another screen, which must show the server's count and not the one remembered from
  // before.
  await phone.go('CosmeticsDetail', { shopId, goodsNo, cosmeticTab: 'rozozaReview', reviewId: id });
  const review = page.getByRole('article').filter({ hasText: text.slice(0, 20) });
  const listedLike = review.getByRole('checkbox', { name: /도움이 됐어요/ });
  await expect(listedLike).toHaveText(String(before));

  await loseAnswer(phone, 'reviewAddLike');
  await listedLike.click();
  // The like reached the server although its answer did not, so the box has to stay ticked.
  await expect(listedLike).toBeChecked();
});

test('the reviews of a shop product are filtered and sorted by the server', async ({
  phone,
  page,
  backend,
}) => {
  await phone.go('MultiGoodsReviews', { cosmeticsIds: [unreviewed(world, TINT)] });
  await button(page, '별점').click();
  await page.getByRole('checkbox', { name: '4점 이상' }).click();
  await button(page, '적용하기').click();
  await button(page, '인기순').click();
  await page.getByRole('radio', { name: '별점 낮은순' }).click();

  // Polled, as the request follows the press with some delay, and the last one is taken because
  // each change may send its own.
  await expect
    .poll(async () => (await backend.variablesOf('reviewFilterList')).at(-1))
    .toMatchObject({ sort: 'l-point', filter: { isImage: false, point: 4 } });
  // Matches a rating of 1.0, 2.0 or 3.0; the lookahead skips numbers that go on after the zero.
  // With 4 and above left, the lowest comes first as 4.0.
  await expect(page.getByRole('article').filter({ hasText: /[123]\.0(?!\d)/ })).toHaveCount(0);
  await expect(page.getByRole('article').first()).toContainText('4.0');
});

test('a page of reviews without pictures does not end the feed', async ({ phone, page, backend }) => {
  await page.route(`${backend.url}/**`, async (route, request) => {
    // Requests without a body give null here, which would break the search for the name.
    const asked = request.postData() ?? '';
    // Only the first page loses its pictures. Later pages pass unchanged, so the feed finds
    // something to show once it asks on.
    if (!asked.includes('reviewShared') || JSON.parse(asked).variables.req.page > 1) return route.continue();
    const response = await route.fetch();
    const body = (await response.text()).replaceAll(/"(images|video)":\[[^\]]*\]/g, '"$1":[]');
    return route.fulfill({ response, body });
  });
  await phone.go('ReviewFeed');
  await expect(page.getByRole('link').first()).toBeVisible();
  // More than one request proves that the feed went past the emptied page.
  expect((await backend.asked('reviewShared')).length).toBeGreaterThan(1);
});

test('tags count as saved only when the server has kept them', async ({ phone, page, backend }) => {
  await phone.go('UserTagInput');
  await page.getByRole('radio', { name: '짝눈' }).click();
  // The refusal stands in the body, as `result: false`, and not in an error status, so the app has
  // to read the answer to notice it.
  await backend.rule({
    path: '/api/v2.5/user/collect/add',
    json: { result: false, response: [{ C00: -1 }] },
    times: 1,
  });
  await ask(phone, '완료', '저장하지 못했어요', '확인');
  // Sent again without choosing anew: the tag must have outlived the refusal.
  await button(page, '완료').click();
  await expect(phone.tabBar).toBeVisible();
  expect(world.people.get(1001)?.eyeShape).toBe('4');
});
