/*
 * Checks what becomes of an answer that arrives when its screen is covered by another or has been
 * left. The steps share one pattern: hold the answer to a request, send it, move elsewhere, then
 * release the answer and see where the outcome is told. Successes and refusals both pass this way,
 * and the forms must keep what was typed when they are refused. The helpers differ in how the
 * person moves away: a notification, another page, the way back or a tab.
 */
import { world } from '../../backend/world';
import { sampleEvents } from '../../backend/world/events/drafts';
import { sampleOrder } from '../../backend/world/shop/orders';
import { sampleProducts } from '../../backend/world/shop/products';
import { button } from './controls';
import { expect, test, type Phone } from './fixture';
import { TONER, unreviewed } from './reviewSamples';
import { fourStars, giveReason } from './shoppingSteps';

/** The person presses a button, and the answer waits. */
async function press(phone: Phone, word: string, send: () => Promise<void>) {
  const release = await phone.hold(word);
  const isAsked = phone.page.waitForRequest((request) =>
    `${request.url()} ${request.postData()}`.includes(word),
  );
  await send();
  await isAsked;
  return release;
}

/** A notification is tapped before the answer comes, and its screen left after it. */
async function lookAway(phone: Phone, word: string, send: () => Promise<void>) {
  const release = await press(phone, word, send);
  await phone.page.evaluate(() => window.device.push({ link: 'eventdetail', idx: '5' }, { tap: true }));
  await phone.shows('EventDetail');
  await release();
  // Checked a second time because the answer has now been let go and must not pull its own screen
  // in front of the event.
  await phone.shows('EventDetail');
  await phone.back();
}

/**
 * The payload is spread after link, so it may replace "feeds" with a link of its own, as the
 * replies further down do with "image_feeds".
 */
const openPost = ({ page }: Phone, payload: Record<string, string>) =>
  page.evaluate((data) => window.device.push({ link: 'feeds', ...data }, { tap: true }), payload);

test.beforeEach(({ phone }) => phone.openAs('long-time member'));

test('a review that was saved under another screen closes its writer, and goes out once', async ({
  phone,
  page,
  backend,
}) => {
  const cosmetic = unreviewed(world, TONER);
  // Opened first so that it lies below the writer and is what shows when the writer closes.
  await phone.go('CosmeticsDetail', cosmetic);
  await phone.go('MediaReview', cosmetic);
  await fourStars(page);
  await page
    .getByRole('textbox', { name: '리뷰 내용' })
    .fill('세안 뒤에 바르면 속까지 촉촉하고 끈적임이 없어요');
  await lookAway(phone, 'endReview', async () => {
    await button(page, '리뷰 등록하기').click();
    await phone.alert.getByRole('button', { name: '등록', exact: true }).click();
  });

  await expect(page.getByText('리뷰를 등록했어요')).toBeVisible();
  await phone.shows('CosmeticsDetail');
  // One request in all: neither the return to the writer nor its closing may send the review
  // again.
  expect(await backend.asked('endReview')).toHaveLength(1);
});

test('a question on its way keeps nobody longer than its answer, and a no is heard everywhere', async ({
  phone,
  page,
  backend,
}) => {
  const text = '겨울 크림 추천해 주세요';
  const question = page.getByRole('textbox', { name: /궁금한 점/ });
  const sendAndLookAway = async () => {
    const release = await press(phone, 'preFeeds', async () => {
      await button(page, '등록').click();
      await phone.alert.getByRole('button', { name: '올리기' }).click();
    });
    await phone.go('EventBoard');
    await phone.shows('EventBoard');
    return release;
  };
  await phone.go('FeedGeneralForm');
  await question.fill(text);
  await button(page, '다음').click();

  const refuse = await sendAndLookAway();
  // The question is already on its way but still held, so a rule set now, before the release,
  // decides its answer.
  await backend.rule({ field: 'preFeeds', status: 500 });
  await refuse();
  await expect(page.getByText('게시물을 올리지 못했어요')).toBeVisible();
  // A refused question is unsent text again, so going to a tab asks first. Cancelling stays, and
  // one step back finds the form as it was.
  await phone.tab('랭킹');
  await phone.alert.getByRole('button', { name: '취소' }).click();
  await phone.back();
  await expect(question).toHaveValue(text);

  await backend.clearRules();
  const release = await sendAndLookAway();
  // Listening has to start before the release, or the answer could pass unnoticed and this would
  // wait in vain.
  const isStored = page.waitForResponse((response) => !!response.request().postData()?.includes('preFeeds'));
  await release();
  await isStored;
  await phone.shows('EventBoard');
  // This time no alert stands in the way, since the question has been stored and nothing would be
  // lost.
  await phone.tab('랭킹');
  await phone.shows('Rank');
  await expect(page.getByText('게시물을 올렸어요')).toBeVisible();
});

test('a like and a comment that were refused say so on whichever screen shows by then', async ({
  phone,
  page,
  backend,
}) => {
  // Opens the post afresh for each case, moves on to the event board while the answer is held, and
  // expects the message there. The parameter says is a key for phone.text, not the message itself.
  const refused = async (word: string, says: string, send: () => Promise<void>) => {
    await phone.go('FeedDetail', { feedId: 3063 });
    const release = await press(phone, word, send);
    await phone.go('EventBoard');
    await phone.shows('EventBoard');
    await release();
    await expect(page.getByText(await phone.text(says))).toBeVisible();
  };
  await backend.rule({ field: 'addLikeFeeds', status: 500 });
  // The two refusals differ in form: the like fails by its status, the comment by a 0 inside an
  // answer that otherwise succeeds.
  await backend.rule({ field: 'addComment', json: { data: { addComment: 0 } } });
  await refused('addLikeFeeds', 'alertError', () => page.getByRole('checkbox', { name: /^좋아요/ }).click());
  await refused('addComment', 'comments/writeFailed', async () => {
    await page.getByRole('textbox').fill('써 보고 알려 드릴게요');
    await button(page, '댓글 보내기').click();
  });
});

test('options that are being chosen are still there after a notification', async ({ phone, page }) => {
  await phone.go('ProductDetail', { productId: sampleProducts.withCoupons });
  await button(page, '구매하기').click();
  const sheet = page.getByRole('dialog', { name: '옵션 선택' });
  await button(page, '수량 늘리기').click();
  await page.evaluate(() => window.device.push({ link: 'eventdetail', idx: '5' }, { tap: true }));
  await phone.shows('EventDetail');
  // Covered, not closed: the sheet must vanish under the event and come back with its choices.
  await expect(sheet).toBeHidden();
  await phone.back();
  // The total includes the piece added before the notification, so a sheet that had started anew
  // would show a different sum.
  await expect(sheet).toContainText('50,000원');
  await button(page, '바로 구매').click();
  await phone.shows('OrderSheet');
  await phone.back();
  // Buying, unlike a notification, finishes with the sheet, so coming back from the order must not
  // open it again.
  await expect(sheet).toBeHidden();
});

test('a claim is told when its form shows again, and keeps its reason when it is refused', async ({
  phone,
  page,
  backend,
}) => {
  const cancel = button(page, '주문 취소');
  const send = () => button(page, '취소 신청하기').click();
  await phone.go('OrderShippingDetail', sampleOrder('paid'));
  await expect(cancel.first()).toBeVisible();
  // Each claim that succeeds takes one button away. Starting from three, the checks below would
  // expect two and then one.
  const lines = await cancel.count();
  await cancel.first().click();
  await page.getByRole('checkbox').last().click();
  await giveReason(page);
  await lookAway(phone, 'claims', send);
  // Nothing is pressed here: the answer came under the event, and the form passes it on as soon as
  // it shows again.
  await phone.shows('ClaimCompletedPage');
  await phone.back();

  await expect(cancel).toHaveCount(lines - 1);
  // The first button rests for half a second after its press, and a journey can be back sooner.
  await cancel.nth(1).click();
  await page.getByRole('checkbox').last().click();
  await giveReason(page);
  const refuse = await press(phone, 'claims', send);
  // The way back is pressed while the claim is pending, yet after the refusal the form is there
  // with its reason, ready to be sent again.
  await phone.back();
  await backend.rule({ path: '/shop/profile/claims/**', status: 500 });
  await refuse();
  await phone.alert.getByRole('button').first().click();
  await expect(page.getByLabel('상세 사유')).toHaveValue('생각과 달라요');
  await backend.clearRules();
  await send();
  await phone.shows('ClaimCompletedPage');
  await phone.back();
  await expect(cancel).toHaveCount(lines - 2);
});

test('a list follows what a form sends, also when it was to be left meanwhile', async ({
  phone,
  page,
  backend,
}) => {
  // Presses back while the answer is still held. The form may close only once it knows the
  // outcome, so the caller decides with the release whether it goes or stays.
  const leave = async (word: string, send: () => Promise<void>) => {
    const release = await press(phone, word, send);
    await phone.back();
    return release;
  };
  await phone.go('RecentAddress');
  await page.getByRole('group', { name: '회사' }).getByRole('button', { name: '수정' }).click();
  await page.getByLabel('배송지 이름').fill('작업실');
  // The new name serves as the word to wait for, since the request that saves it carries it.
  const save = await leave('작업실', () => button(page, '저장하기').click());
  await save();
  await phone.shows('RecentAddress');
  // The list has to show the new name without being opened again.
  await expect(page.getByRole('group', { name: '작업실' })).toBeVisible();

  await phone.go('ProductInquiry', { productId: sampleProducts.withCoupons });
  await button(page, '상품 문의하기').click();
  const content = page.getByPlaceholder('문의할 내용을 입력해 주세요');
  await content.fill('향료가 들어 있나요');
  const refuse = await leave('향료', () => button(page, '완료').click());
  await backend.rule({ path: '/shop/products/*/inquiries', status: 500 });
  await refuse();
  await phone.alert.getByRole('button').first().click();
  // The refusal cancels the leaving: the text is still in its field, and the next press sends it.
  await expect(content).toHaveValue('향료가 들어 있나요');
  await backend.clearRules();
  await button(page, '완료').click();
  await phone.shows('ProductInquiry');
  await expect(page.getByText('향료가 들어 있나요')).toBeVisible();
});

test('whoever has left hears of a refusal all the same', async ({ phone, page, backend }) => {
  const { alert } = phone;
  // Here the screen is really gone before the answer comes, so only a toast can tell of it, and no
  // alert may open over a screen that has nothing to do with it. The rule is spread over status
  // 500, so a case may bring its own status, as the sold-out one does with 400.
  async function leave(word: string, rule: object, toast: string, send: () => Promise<void>) {
    const release = await press(phone, word, send);
    await phone.back();
    await phone.shows('Matching');
    await backend.rule({ status: 500, ...rule });
    await release();
    await expect(page.getByText(toast)).toBeVisible();
    await expect(alert).toBeHidden();
    await backend.clearRules();
  }

  await phone.go('ProductDetail', { productId: sampleProducts.withCoupons });
  await button(page, '구매하기').click();
  const intoCart = async () => {
    await button(page, '장바구니 담기').click();
    // This step back closes the sheet only; leave then presses once more to leave the product.
    await phone.back();
  };
  const soldOut = { status: 400, json: { message: '방금 품절됐어요' } };
  await leave('orderCnt', { path: '/shop/cart', ...soldOut }, '방금 품절됐어요', intoCart);

  await phone.go('ProductDetail', { productId: sampleProducts.withCoupons });
  await button(page, '쿠폰 받기').click();
  const takeCoupons = async () => {
    await button(page, '쿠폰 모두 받기').click();
    await phone.back();
  };
  const offline = await phone.text('system/network_error_body');
  // Limited to POST so that other reading under /shop goes on while the coupons fail.
  await leave('/coupons', { method: 'POST', path: '/shop/**', drop: true }, offline, takeCoupons);

  const failed = await phone.text('error/share');
  await phone.go('EventBoard', { idx: String(sampleEvents.tint) });
  // The button belongs to the event's own document in a frame, which page locators do not reach.
  await leave('event/apply', { path: '/api/v2.5/event/apply' }, failed, () =>
    page.frameLocator('iframe[title="이벤트"]').getByRole('button', { name: '응모하기' }).click(),
  );

  await phone.go('InviteCode');
  await leave('setInviter', { field: 'setInviter' }, await phone.text('error/unknown'), async () => {
    await page.getByRole('textbox', { name: '초대 코드' }).fill('0001002');
    await button(page, '등록').click();
    await alert.getByRole('button', { name: '확인' }).click();
  });
});

test('what was done under another page is told to whoever then goes to a tab', async ({ phone, page }) => {
  // Moves to the event board, lets the answer through and goes on to the ranking without returning
  // to the form. Where one press leads to several requests, lastWord names the one to wait for:
  // the trial sends applyTrendTrial, but its outcome is awaited at addComment. By default both are
  // the same word.
  async function goOn(word: string, toast: string, send: () => Promise<void>, lastWord = word) {
    const release = await press(phone, word, send);
    await phone.go('EventBoard');
    await phone.shows('EventBoard');
    const answer = page.waitForResponse((response) =>
      `${response.url()} ${response.request().postData()}`.includes(lastWord),
    );
    await release();
    await (await answer).finished();
    // Until the app has read it, the form would come forward and tell it there.
    await page.waitForTimeout(1000);
    await page.evaluate(() => window.device.push({ link: 'rank' }, { tap: true }));
    await phone.shows('Rank');
    await expect(page.getByText(toast)).toBeVisible();
  }

  await phone.go('ExchangePoint');
  await page.getByRole('checkbox', { name: '모두 전환' }).click();
  await goOn('shopExchangePoint', '포인트를 쇼핑머니로 전환했어요', () => button(page, '전환하기').click());

  await phone.go('OrderCancel', { ...sampleOrder('paid'), partnerNo: 71 });
  await page.getByRole('checkbox').last().click();
  await giveReason(page);
  await goOn('claims', '취소를 신청했어요', () => button(page, '취소 신청하기').click());

  await phone.go('Trend', { trendTab: 'open' });
  await page.getByRole('link', { name: /장벽 크림/ }).click();
  await expect(button(page, '체험단 신청하기').locator('img')).toBeAttached();
  await button(page, '체험단 신청하기').click();
  await page.getByRole('textbox', { name: '기대평' }).fill('겨울 내내 기다린 크림이에요');
  await page.getByRole('radio', { name: '사용감' }).click();
  await page.getByRole('textbox', { name: /고민/ }).fill('속당김');
  // The list is taken once, as the page stands, and each required consent in it is pressed in
  // turn.
  for (const consent of await page.getByRole('checkbox', { name: /필수/ }).all()) await consent.click();
  const apply = () => button(page, '신청하기').click();
  await goOn('applyTrendTrial', '체험단 신청을 마쳤어요', apply, 'addComment');
});

test('an editor that is left while it saves changes the form below it, or says that it failed and stays', async ({
  phone,
  page,
  backend,
}) => {
  const { address1 } = world.people.get(1001)!;
  // The row is found by the first address line, which the editor leaves alone, so it is still
  // found after the detail has changed.
  const address = page.getByRole('button', { name: address1 });
  const flat = page.getByPlaceholder('상세 주소');
  // The typed detail doubles as the word to hold, so only the request that carries it is caught,
  // not the reading of the profile.
  const leaveSaving = async (text: string) => {
    await address.click();
    await flat.fill(text);
    const release = await press(phone, text, () => button(page, '저장').click());
    await phone.back();
    return release;
  };
  await phone.go('TrendApplyForm');
  const save = await leaveSaving('옥탑방');
  // What was saved is known before it is read anew.
  await backend.rule({ path: '/api/v2.5/user/profile/load', status: 500 });
  await save();
  await phone.shows('TrendApplyForm');
  await expect(address).toContainText('옥탑방');

  await backend.clearRules();
  // The row takes the next press after a moment only, as fingers do.
  await page.waitForTimeout(300);
  const refuse = await leaveSaving('지하방');
  await backend.rule({ path: '/api/v2.5/user/profile/save', status: 500 });
  await refuse();
  await expect(page.getByText(await phone.text('settings/notSaved'))).toBeVisible();
  // Although back was pressed, the editor is still open with its text, so nothing has to be typed
  // again.
  await expect(flat).toHaveValue('지하방');
});

test('points are exchanged once, and their screen says so itself', async ({ phone, page }) => {
  await phone.go('ExchangePoint');
  await page.getByRole('checkbox', { name: '모두 전환' }).click();
  await lookAway(phone, 'shopExchangePoint', () => button(page, '전환하기').click());
  await expect(phone.alert).toContainText('1,200원');
  await phone.alert.getByRole('button').click();
  // The alert has been answered, so the screen should close by itself; the poll allows for the
  // time this takes.
  await expect.poll(() => page.evaluate(() => window.device.screen())).not.toBe('ExchangePoint');
});

test('a stamp that was earned under another screen is celebrated on return', async ({ phone, page }) => {
  await phone.go('OnBoardingEventPage');
  await lookAway(phone, 'applyDailyCheck', () => button(page, '출석 도장 찍기').click());
  await expect(page.getByRole('dialog', { name: /출석 완료/ })).toBeVisible();
  // The first step back closes the celebration.
  await phone.back();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a page that is left while it loads, and opened again at once, is seen', async ({
  phone,
  page,
  backend,
}) => {
  // Opens a page, leaves it while its request is held, opens it a second time and only then
  // releases. The answer that the first visit asked for thus arrives during the second, which must
  // still show its content.
  const openTwice = async (word: string, route: string, params: object) => {
    const release = await press(phone, word, () => phone.go(route, params));
    await phone.back();
    await phone.go(route, params);
    await release();
  };
  await openTwice('isFollowing(', 'YourQiv', { yourId: 1006 });
  await expect(page.getByText('탈퇴한 회원이에요')).toBeVisible();

  await openTwice('/options', 'ProductDetail', { productId: sampleProducts.withCoupons });
  // Two openings in quick succession, but one entry among the recent products: the visit that was
  // left must not add its own.
  await expect.poll(async () => (await backend.requests('/shop/profile/recent-products')).length).toBe(1);
});

test('a question that is corrected above another one is stored under its own, and the other keeps its text', async ({
  phone,
  page,
}) => {
  const text = page.getByRole('textbox', { name: /궁금한 점/ });
  // Goes from the post through its menu into the form, and waits for the old text to be filled in
  // before replacing it; typing earlier could be overwritten by the note as it loads.
  const correct = async ({ id, note }: { id: number; note: string }, correction: string) => {
    await openPost(phone, { feedId: String(id) });
    await page.getByText(note).last().waitFor();
    await button(page, '더 보기').click();
    await button(page, '수정하기').click();
    await expect(text).toHaveValue(note);
    await text.fill(correction);
  };
  const [first, second] = world.posts.where('userId', 1001).filter(({ section }) => section === 5);
  await correct(first!, '첫째 질문을 고쳤어요');
  // The second form opens above the first, which stays below with its unsent correction.
  await correct(second!, '둘째 질문을 고쳤어요');
  await button(page, '다음').click();
  await button(page, '등록').click();
  await phone.alert.getByRole('button', { name: '올리기' }).click();
  await phone.shows('FeedDetail');
  // Looks in the world itself, because the screen alone would not tell under which id the text was
  // stored.
  expect(world.posts.get(second!.id)?.note).toBe('둘째 질문을 고쳤어요');
  await phone.back();
  await expect(text).toHaveValue('첫째 질문을 고쳤어요');

  // The same form without a post has to start empty, whatever the form below it holds.
  await page.evaluate(() => window.device.link('https://go.example/?type=navigation&page=FeedGeneralForm'));
  await expect(text).toHaveValue('');
  await text.blur();
  await phone.back();
  await phone.alert.getByRole('button').last().click();
  await expect(text).toHaveValue('첫째 질문을 고쳤어요');
});

test('an answer goes to the thread that a notification opened, and the one begun elsewhere waits', async ({
  phone,
  page,
}) => {
  const board = '163/3001';
  const replies = world.comments.where('board', board).filter(({ rootId }) => rootId);
  // A set keeps the order in which values first appear, so rootIds 5, 5 and 8 would give "5" and
  // "8", one entry for each thread.
  const threads = [...new Set(replies.map(({ rootId }) => String(rootId)))];
  const field = page.getByRole('textbox');
  // Opens the first two threads one above the other and begins an answer in each. With place 0 the
  // text is "1번째 답글", with place 1 "2번째 답글". The field must be empty each time, or a draft would
  // have crossed from one thread to the other.
  for (const [place, upIdx] of threads.slice(0, 2).entries()) {
    await openPost(phone, { link: 'image_feeds', feedId: '3001', upIdx, bIdx: '1', push: 'Y' });
    await expect(page.getByText(world.comments.get(Number(upIdx))!.text).last()).toBeVisible();
    await expect(field).toHaveValue('');
    await field.fill(`${place + 1}번째 답글`);
  }
  await button(page, '댓글 보내기').click();
  // Both the text and the rootId are compared, for the right text in the wrong thread is just the
  // mistake to catch.
  await expect
    .poll(() => world.comments.where('board', board).at(-1))
    .toMatchObject({ text: '2번째 답글', rootId: Number(threads[1]) });
  await phone.back();
  await phone.shows('NewFeedDetail');
  await phone.back();
  await expect(field).toHaveValue('1번째 답글');
});
