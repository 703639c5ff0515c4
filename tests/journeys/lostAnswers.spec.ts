/*
 * Checks what the app does when a write reached the back end but its answer got lost, so that the
 * app can't know whether it happened. loseAnswer is armed shortly before the press that sends the
 * request, and afterwards the test compares what the app tells with what the world holds. The
 * imported world is the state the back end works on, so tests read and prepare it directly. The
 * same thing sent again must not count twice, a corrected text must replace the first, and a new
 * wish must be carried out anew. Rules with status 503 serve as the contrast, where the request
 * was never carried out.
 */
import type { Page } from '@playwright/test';
import { world } from '../../backend/world';
import { sampleOrder } from '../../backend/world/shop/orders';
import { sampleProducts } from '../../backend/world/shop/products';
import { button, pressUntil } from './controls';
import { expect, test, type Phone } from './fixture';
import { loseAnswer } from './loseAnswer';
import { TONER, unreviewed } from './reviewSamples';
import { fourStars, giveReason, writeAddress } from './shoppingSteps';

// Servers needn't know the number of a press.
test.beforeEach(({ backend }) => backend.forgetPresses());

/**
 * For alerts that offer to send the request again, as opposed to those that only let the person go
 * back.
 */
const tryAgain = ({ alert }: Phone) => alert.getByRole('button', { name: '다시 시도' }).click();

test('what the shop did though its answer was lost is done once, and told as done', async ({
  phone,
  page,
}) => {
  await phone.openAs('long-time member');
  const productNo = sampleProducts.withCoupons;
  // Adds up pieces instead of counting lines, so that a second piece on a line that is already
  // there would show too.
  const inCart = () => world.cartLines.all().reduce((sum, { count }) => sum + count, 0);
  const before = inCart();

  await phone.go('ProductDetail', { productId: productNo });
  await button(page, '구매하기').click();
  // Armed for one loss only: the press below loses its answer, and whatever the second attempt
  // sends gets through.
  await loseAnswer(phone, '/cart');
  await button(page, '장바구니 담기').click();
  await tryAgain(phone);
  await expect(phone.alert).toContainText('장바구니에서 확인해 주세요');
  await phone.alert.getByRole('button').click();
  // One piece more and not two, although the person pressed for it and then chose to try again.
  expect(inCart()).toBe(before + 1);

  await phone.go('ProductInquiryWriter', { productId: productNo });
  await page.getByPlaceholder(/제목/).fill('향이 강한가요');
  await page.getByPlaceholder(/내용/).fill('무향인지 궁금해요');
  await loseAnswer(phone, `/products/${productNo}/inquiries`);
  await button(page, '완료').click();
  // Who goes back and sends the same again means the same inquiry.
  await phone.alert.getByRole('button', { name: '돌아가기' }).click();
  await button(page, '완료').click();
  await phone.shows('ProductDetail');
  // Gives the product of each inquiry with this title, so one list shows both how often it was
  // stored and for which product.
  const asked = () => world.productQuestions.where('title', '향이 강한가요').map((one) => one.productId);
  expect(asked()).toEqual([productNo]);

  // The same question about another product never arrives.
  const { id: other } = world.products.find(({ id }) => id !== productNo)!;
  await phone.go('ProductInquiryWriter', { productId: other });
  await page.getByPlaceholder(/제목/).fill('향이 강한가요');
  await page.getByPlaceholder(/내용/).fill('무향인지 궁금해요');
  // Unlike loseAnswer, this rule refuses the request. The next press has to send it in earnest,
  // although title and text equal those of the inquiry that did arrive for the first product.
  await phone.backend.rule({ path: `/shop/products/${other}/inquiries`, status: 503, times: 1 });
  await button(page, '완료').click();
  await phone.alert.getByRole('button').click();
  await button(page, '완료').click();
  await phone.shows('ProductDetail');
  expect(asked()).toEqual([productNo, other]);

  await phone.go('CommerceHome');
  // Two answers are lost in a row, and the test presses once and answers no alert. The app has to
  // find its way to the success message by itself.
  await loseAnswer(phone, '/coupons/', 2);
  await button(page, '쿠폰 받기').click();
  await expect(page.getByText('쿠폰을 받았어요')).toBeVisible();

  const { orderNo } = sampleOrder('paid');
  await phone.go('OrderShippingDetail', { orderNo });
  await button(page, '주문 취소').first().click();
  await page.getByRole('checkbox').last().click();
  await giveReason(page);
  await loseAnswer(phone, '/profile/claims/cancel');
  await button(page, '취소 신청하기').click();
  await tryAgain(phone);
  await phone.shows('ClaimCompletedPage');
  expect(world.orders.get(orderNo)!.claims).toHaveLength(1);
});

test('what was blocked or set though its answer was lost is not called a failure, and what was deleted is gone', async ({
  phone,
  page,
}) => {
  // Changed before the app opens, so that it is already in place when the profile is first read.
  world.people.update(1001, { isProfileSaved: true });
  await phone.openAs('long-time member', 'POST_NOTIFICATIONS');
  const says = async (text: string) => expect(page.getByText(text)).toBeVisible();
  const isHidden = (text: string | RegExp) => expect(page.getByText(text)).toBeHidden();

  await phone.go('ZZimCosmetics');
  await button(page, '편집').click();
  // A locator is looked up anew at each use, so this stands for whatever is checked at that
  // moment: first the chosen item, and after the deletion nothing.
  const chosen = page.getByRole('checkbox', { checked: true });
  await page.getByRole('checkbox').first().click();
  await expect(chosen).toBeVisible();
  await loseAnswer(phone, 'delLike');
  await button(page, '삭제').click();
  await expect(chosen).toBeHidden();
  await expect(button(page, '삭제')).toBeDisabled();
  // The deletion was not sent a second time, although its answer never came.
  expect(await phone.backend.requests(/delLike$/)).toHaveLength(1);

  await phone.go('BeautyProfile');
  await button(page, '성별 수정').click();
  await page.getByRole('radio', { name: '남성' }).click();
  await loseAnswer(phone, 'updateUserCollection');
  await button(page, '저장').click();
  await says('프로필을 저장했어요');

  await phone.go('ServiceNotification');
  await loseAnswer(phone, 'agree/save');
  await page.getByRole('switch', { name: '이벤트' }).click();
  // The second request is the app repeating the save unasked. It has to be awaited first, because
  // toBeHidden passes at once while no message has appeared yet, and would prove nothing.
  await expect.poll(() => phone.backend.requests(/agree\/save$/)).toHaveLength(2);
  await isHidden('저장하지 못했어요');

  await phone.go('SkinMatchingHistory');
  await button(page, '기록 편집').click();
  const results = page.getByRole('checkbox');
  const before = await results.count();
  await results.first().click();
  await loseAnswer(phone, 'removeMatching');
  await button(page, '삭제').click();
  // The checkboxes are counted in edit mode, so it is entered again after the deletion.
  await button(page, '기록 편집').click();
  await expect(results).toHaveCount(before - 1);
  expect(await phone.backend.asked('removeMatching')).toHaveLength(1);

  await phone.go('YourQiv', { yourId: 1002 });
  await button(page, await phone.text('header/more')).click();
  await button(page, '사용자 차단하기').click();
  await loseAnswer(phone, 'blockUser');
  await phone.alert.getByRole('button', { name: '차단' }).click();
  await expect(phone.alert).toContainText('차단했어요');
  await phone.alert.getByRole('button').click();
  await phone.go('BlockedUserlist');
  const blocked = page.getByRole('article').filter({ hasText: world.people.get(1002)!.nickname });
  await blocked.getByRole('button').click();
  // Unblocking carries the same word as blocking. The earlier call has used up its one loss and
  // lets this request pass, so a new call is needed.
  await loseAnswer(phone, 'blockUser');
  await phone.alert.getByRole('button', { name: '차단 해제' }).click();
  await expect(blocked).toBeHidden();

  await phone.go('Comments', { bbsId: 99_999 });
  await comment(phone, '잘 봤어요');
  await button(page, '답글 달기').click();
  await phone.shows('ReplyPage');
  const heart = page.getByRole('article').getByRole('checkbox');
  await loseAnswer(phone, 'addLikeComment');
  await heart.click();
  await phone.back();
  // The same locator now finds the comment in the list instead of the one on ReplyPage. The like
  // has to show there too, although its answer was lost.
  await expect(heart).toBeChecked();
  await button(page, '댓글 메뉴').click();
  await button(page, '삭제하기').click();
  await loseAnswer(phone, 'delComment');
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await says('댓글을 삭제했어요');
});

test('who has seen what came of a lost answer presses anew', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  const { alert } = phone;
  const productId = sampleProducts.withCoupons;
  // A product without a cart line counts as 0, which makes the sums below hold whether or not the
  // cart held it at the start.
  const pieces = () => world.cartLines.find((one) => one.productId === productId)?.count ?? 0;
  const before = pieces();
  const done = page.getByText('장바구니에 담았어요');
  async function add() {
    await phone.go('ProductDetail', { productId });
    await button(page, '구매하기').click();
    await button(page, '장바구니 담기').click();
  }

  await loseAnswer(phone, '/cart');
  await add();
  await alert.getByRole('button', { name: '돌아가기' }).click();
  expect(pieces()).toBe(before + 1);
  // Nobody has looked yet.
  await add();
  // The second press still counts as the first one repeated: the app points to the cart, and the
  // number of pieces stays at before + 1.
  await expect(alert).toContainText('장바구니에서 확인해 주세요');
  await alert.getByRole('button').click();
  expect(pieces()).toBe(before + 1);

  // Opening the cart is what shows the person the outcome. After that, adding the same product is
  // a new wish and no repetition.
  await phone.go('Cart');
  const row = page.getByRole('group', { name: world.products.get(productId)!.name });
  await row.getByRole('button', { name: '삭제' }).click();
  await alert.getByRole('button', { name: '확인' }).click();
  await expect(row).toBeHidden();
  await add();
  await expect(done).toBeVisible();
  // Exactly 1 and not before + 1, because the whole line was deleted a moment ago.
  expect(pieces()).toBe(1);

  await phone.go('ExchangePoint');
  const exchange = async () => {
    await page.getByRole('textbox', { name: await phone.text('exchange/amount') }).fill('300');
    await button(page, '전환하기').click();
  };
  await loseAnswer(phone, 'shopExchangePoint');
  await exchange();
  await expect(alert).toContainText('확인하지 못했어요');
  await alert.getByRole('button').click();
  // This is the balance after the exchange whose answer was lost. Once it has been seen, the same
  // amount means a second exchange: 950 - 300 = 650, the balance checked at the end.
  await expect(page.getByText('950P').last()).toBeVisible();
  await exchange();
  await expect(alert).toContainText('300원');
  await alert.getByRole('button').click();
  await phone.go('MyQivPoint');
  await expect(page.getByText('650P').last()).toBeVisible();
});

test('a comment whose answer was lost is written once when it is sent again', async ({ phone, page }) => {
  await phone.openAs('long-time member');
  await phone.go('Comments', { bbsId: 99_999 });
  const field = page.getByRole('textbox');
  await field.fill('잘 봤어요');
  await loseAnswer(phone, 'addComment');
  await button(page, '댓글 보내기').click();
  const failure = page.getByText('댓글을 올리지 못했어요');
  await expect(failure).toBeVisible();
  await field.click();
  // Nothing is typed in between, so the failed comment must still stand in the field for this
  // press to send it.
  await button(page, '댓글 보내기').click();
  await expect(page.getByRole('article')).toContainText('잘 봤어요');
  expect(world.comments.all().filter(({ text }) => text === '잘 봤어요')).toHaveLength(1);

  // A reply that had arrived is counted by a board that opens before it is sent again.
  await button(page, '답글 달기').click();
  await expect(field).toHaveValue(/^@/);
  // Typed key by key because fill would replace the mention that the field already begins with.
  await field.pressSequentially('저도요');
  // The old message must be gone before the next loss, or the check that follows would be
  // satisfied by the failure of the first comment. The same wait appears before later failures for
  // the same reason.
  await expect(failure).toBeHidden();
  await loseAnswer(phone, 'addComment');
  await button(page, '댓글 보내기').click();
  await expect(failure).toBeVisible();
  await phone.back();
  await phone.back();
  await phone.go('Comments', { bbsId: 99_999 });
  // The number in the name is the count of replies. It is 1 although the app was never told that
  // the reply had arrived.
  await button(page, '답글 더 보기 1').click();
  await expect(page.getByRole('article')).toHaveCount(2);
  // The unsent words outlive leaving the board and opening it again, so they can be sent from
  // here.
  await expect(field).toHaveValue(/저도요/);
  await field.click();
  await button(page, '댓글 보내기').click();
  await expect(field).not.toHaveValue(/저도/);
  await phone.back();
  // Still 1 after the reply was sent again; a second copy would have made it 2.
  await button(page, '답글 더 보기 1').click();

  // The thread of a reply is found by its root.
  const last = page.getByRole('article').last();
  await last.getByRole('button', { name: '답글 달기' }).click();
  await expect(failure).toBeHidden();
  await loseAnswer(phone, 'addComment');
  // This replaces the whole field, including a mention at its start. The answer still has to land
  // in the same thread, so its place can't depend on the text.
  await comment(phone, '반가어요');
  await expect(failure).toBeVisible();
  await comment(phone, '반가워요');
  // Looked up anew, the last article is now the corrected answer, and it is also the one deleted
  // below.
  await expect(last).toContainText('반가워요');
  // Leaves out the first comment and its reply, which are older, so only the two wordings of the
  // last answer remain. The one that was replaced stays stored with useYn N.
  const answers = world.comments.where('board', '162/99999').slice(2);
  expect(answers.map(({ text, useYn }) => `${useYn} ${text}`)).toEqual(['N 반가어요', 'Y 반가워요']);
  await last.getByRole('button', { name: '댓글 메뉴' }).click();
  await button(page, '삭제하기').click();
  await loseAnswer(phone, 'delComment');
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await expect(page.getByText('댓글을 삭제했어요')).toBeVisible();
});

const QUESTION = '겨울에 쓸 크림을 찾고 있어요';
const REVIEW = '자연광에서 보면 더 맑은 색이고 점심을 먹어도 꽤 남아 있어요';

const question = (page: Page) => page.getByRole('textbox', { name: /궁금한 점/ });

/**
 * Goes through the form up to the confirmation and returns without waiting for the outcome,
 * because callers expect either a failure or the new post. As fill replaces the text, a second
 * call with other words is a correction.
 */
async function ask({ page, alert }: Phone, text: string) {
  await question(page).fill(text);
  await button(page, '다음').click();
  await button(page, '등록').click();
  await alert.getByRole('button', { name: '올리기' }).click();
}

/**
 * Replaces whatever the field holds and sends it, without waiting for the result. It needs a page
 * with a single textbox, since a locator that matches several would throw on fill.
 */
async function comment({ page }: Phone, text: string) {
  await page.getByRole('textbox').fill(text);
  await button(page, '댓글 보내기').click();
}

// The outcome must be the same for both kinds of server, so the whole journey runs once for each.
for (const knowsPresses of [false, true])
  test(`what is corrected after a lost answer arrives, once, also if the server knows presses: ${knowsPresses}`, async ({
    phone,
    page,
    backend,
  }) => {
    // Undoes what beforeEach set up, so that this run has a server that recognises a repeated
    // press. It comes before the app opens, as it resets the back end.
    if (knowsPresses) await backend.reset();
    await phone.openAs('long-time member');
    const { alert } = phone;

    await phone.go('FeedGeneralForm');
    await loseAnswer(phone, 'preFeeds');
    await ask(phone, QUESTION);
    await alert.getByRole('button', { name: '확인' }).click();
    await ask(phone, `${QUESTION}!`);
    await phone.shows('FeedDetail');
    // Both wordings begin with QUESTION, so a leftover of the first would be found as well.
    // Matching against an array of one element also demands that there is no second.
    const posts = world.posts.filter(({ note }) => note.startsWith(QUESTION));
    expect(posts).toMatchObject([{ note: `${QUESTION}!`, state: 'published' }]);

    const comments = () =>
      world.comments.where('board', `163/${posts[0]!.id}`).map(({ text, useYn }) => `${useYn} ${text}`);
    const failure = page.getByText('댓글을 올리지 못했어요');
    await loseAnswer(phone, 'addComment');
    await comment(phone, '찻았어요');
    await expect(failure).toBeVisible();
    // Whoever comes back sees what had arrived, until it is corrected.
    await phone.back();
    await phone.go('FeedDetail', { feedId: posts[0]!.id });
    const said = (text: string) => page.getByRole('article').filter({ hasText: text });
    await expect(said('찻았어요')).toBeVisible();
    await comment(phone, '찾았어요');
    await expect(said('찾았어요')).toBeVisible();
    await expect(said('찻았어요')).toBeHidden();
    // The misspelt comment stays stored with useYn N, and the corrected one stands as a row of its
    // own.
    expect(comments()).toEqual(['N 찻았어요', 'Y 찾았어요']);

    // What never arrived leaves nothing to correct.
    await expect(failure).toBeHidden();
    await backend.rule({ field: 'addComment', status: 503, times: 1 });
    await comment(phone, '고마어요');
    await expect(failure).toBeVisible();
    await comment(phone, '고마워요');
    await expect(said('고마워요')).toBeVisible();
    // Skips the pair from before. There is no N row this time, because the refused comment was
    // never stored.
    expect(comments().slice(2)).toEqual(['Y 고마워요']);

    // Whoever says the same once more means another comment.
    await expect(failure).toBeHidden();
    await backend.rule({ field: 'addComment', status: 503, times: 1 });
    // These words equal a comment that did arrive earlier. If the app looked for its failed
    // attempt by the words alone, the correction below would replace that older comment, so both
    // have to remain with Y.
    await comment(phone, '고마워요');
    await expect(failure).toBeVisible();
    await comment(phone, '고마워요!');
    await expect(said('고마워요!')).toBeVisible();
    expect(comments().slice(2)).toEqual(['Y 고마워요', 'Y 고마워요!']);

    await phone.go('MediaReview', unreviewed(world, TONER));
    async function review(text: string) {
      await page.getByRole('textbox', { name: '리뷰 내용' }).fill(text);
      await pressUntil(button(page, '리뷰 등록하기'), alert);
      await alert.getByRole('button', { name: '등록', exact: true }).click();
    }
    // Given once for both attempts: review only fills in the text, so the stars have to survive
    // the failed one.
    await fourStars(page);
    // Saving tells no id: the review is found by its words, whether or not the server knows the press again.
    await backend.forgetPresses();
    await loseAnswer(phone, 'endReview');
    await review(REVIEW);
    await expect(page.getByText(await phone.text('toast/rozozaReviewErrorSubmit'))).toBeVisible();
    await review(`${REVIEW}!`);
    await expect(page.getByText('리뷰를 등록했어요')).toBeVisible();
    const reviews = world.reviews.filter(({ text }) => text.startsWith(REVIEW));
    expect(reviews).toMatchObject([{ text: `${REVIEW}!`, useYn: 'Y' }]);
  });

test('whoever empties the form begins anew, and what had arrived stays as it was written', async ({
  phone,
  page,
}) => {
  await phone.openAs('long-time member');
  await phone.go('Comments', { bbsId: 99_999 });
  const failure = page.getByText('댓글을 올리지 못했어요');
  await loseAnswer(phone, 'addComment');
  await comment(phone, '잘 봤어요');
  await expect(failure).toBeVisible();
  // Emptying the field is what separates this from a correction. The next text is a comment of its
  // own, and the one that had arrived keeps useYn Y.
  await page.getByRole('textbox').clear();
  await comment(phone, '다음 영상도 봤어요');
  await expect(page.getByRole('article')).toContainText('다음 영상도 봤어요');
  const comments = () =>
    world.comments.where('board', '162/99999').map(({ text, useYn }) => `${useYn} ${text}`);
  expect(comments()).toEqual(['Y 잘 봤어요', 'Y 다음 영상도 봤어요']);

  // With its emoticon it is still the same comment.
  await expect(failure).toBeHidden();
  await button(page, '이모티콘').click();
  await button(page, '이모티콘 1-3').click();
  await loseAnswer(phone, 'addComment');
  await comment(phone, '또 만나요');
  await expect(failure).toBeVisible();
  await comment(phone, '다음에 봐');
  await expect(page.getByRole('article').filter({ hasText: '다음에 봐' })).toBeVisible();
  // Only the text was changed and the emoticon stayed, so the form was never empty and the first
  // version is replaced.
  expect(comments().slice(2)).toEqual(['N 또 만나요', 'Y 다음에 봐']);

  await phone.go('FeedGeneralForm');
  await loseAnswer(phone, 'preFeeds');
  await ask(phone, QUESTION);
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await question(page).clear();
  await ask(phone, '여름에 쓸 젤도 찾고 있어요');
  await phone.shows('FeedDetail');
  // Both questions end in the same words, so the filter finds the one that had arrived as well as
  // the new one, and neither may be missing.
  const posts = world.posts.filter(({ note }) => note.endsWith('찾고 있어요'));
  expect(posts.map(({ note }) => note)).toEqual([QUESTION, '여름에 쓸 젤도 찾고 있어요']);
});

test('a corrected vote takes the place of the first, and a corrected address is kept once', async ({
  phone,
  page,
}) => {
  await phone.openAs('long-time member');
  const { alert } = phone;
  // The exact option matters for names given as a string; Playwright ignores it for a regular
  // expression.
  const field = (name: string | RegExp) => page.getByRole('textbox', { name, exact: true });

  await phone.go('FeedVoteForm');
  await field(/^A\. /).fill('코랄');
  await field(/^B\. /).fill('로주');
  await field(/고민/).fill('내일 바를 립 색을 골라 주세요');
  await loseAnswer(phone, 'preFeeds');
  await button(page, '등록').click();
  await alert.getByRole('button', { name: '올리기' }).click();
  await alert.getByRole('button', { name: '확인' }).click();
  await field(/^B\. /).fill('로즈');
  // Only this one field is emptied while the choices stay filled in, so the app must still treat
  // the form as a correction and not as a new vote.
  await field(/고민/).clear();
  await field(/고민/).fill('모레 바를 립 색을 골라 주세요');
  await button(page, '등록').click();
  await alert.getByRole('button', { name: '올리기' }).click();
  await phone.shows('FeedDetail');
  // Searched by a choice that stayed the same, because the question itself was rewritten. Only one
  // published post may hold it.
  const votes = world.posts.filter(({ votes, state }) => votes.includes('코랄') && state === 'published');
  expect(votes).toMatchObject([{ votes: ['코랄', '로즈'] }]);

  // The address book is full.
  world.addresses.remove(world.addresses.where('userId', 1001)[0]!.id);
  // The removal above makes room for one address, which the lost save takes up. The corrected one
  // therefore has to take its place instead of being added.
  await phone.go('RegistrationAddress');
  await writeAddress(page);
  await loseAnswer(phone, '/profile/addresses');
  await button(page, '저장하기').click();
  await alert.getByRole('button', { name: '돌아가기' }).click();
  await field('상세 주소').fill('402호');
  await button(page, '저장하기').click();
  await expect(page.getByText(await phone.text('toast/save/address'))).toBeVisible();
  const kept = world.addresses.filter(({ to }) => to.addressName === '기숙사');
  expect(kept).toMatchObject([{ to: { receiverDetailAddress: '402호' } }]);
});

test('a vote that never arrived is not sent again after another one', async ({ phone, page, backend }) => {
  await phone.openAs('long-time member');
  const { id } = world.posts.find(({ note }) => note === '아침 세안 어떻게 하세요?')!;
  async function vote(choice: number) {
    await phone.go('FeedDetail', { feedId: id });
    await page.getByRole('radio').nth(choice).click();
    await button(page, '투표하기').click();
  }

  // Stays undefined until the first vote is caught, so it serves both as the sign that a request
  // is being held and as the means to let it go.
  let breakLine: (() => void) | undefined;
  await page.route(`${backend.url}/**`, async (route, request) => {
    // Once a vote is held, every later request passes, including the second vote.
    if (breakLine || !request.postData()?.includes('voteFeeds')) return route.fallback();
    // Holds the request without forwarding it. Unlike with loseAnswer, the back end never hears of
    // this vote.
    await new Promise<void>((resolve) => {
      breakLine = resolve;
    });
    return route.abort('connectionreset');
  });
  await vote(0);
  // Leaving the page before the request is caught could let the second vote be the one that is
  // held.
  await expect.poll(() => breakLine).toBeDefined();
  await phone.back();
  await vote(1);
  await expect(button(page, '다시 투표하기')).toBeVisible();
  const reads = async () => (await backend.asked('detailFeeds')).length;
  // Taken just before the line breaks, so that a higher number can only come from reads that
  // follow it.
  const before = await reads();
  breakLine?.();
  await expect.poll(reads).toBeGreaterThan(before);
  // The back end has seen the second vote alone. If the app had sent the first again after its
  // failure, choice 0 would stand here too.
  expect(await backend.variablesOf('voteFeeds')).toMatchObject([{ choice: 1 }]);
  // Only after a refusal would have been told is the post read for its page.
  await expect.poll(reads).toBeGreaterThan(before + 1);
  await expect(page.getByText('투표하지 못했어요')).toBeHidden();
});

test('requests that fail together ask once, and one answer serves all', async ({ phone, page, backend }) => {
  await phone.openAs('long-time member');
  await backend.rule({ path: '/shop/**', drop: true });
  await phone.tab('마이');
  await expect(phone.alert).toContainText('연결');
  // A fixed wait, because there is no event for an alert that should not come. It gives the other
  // failed requests time to raise one of their own.
  await page.waitForTimeout(2500);
  await expect(phone.alert).toHaveCount(1);
  // Lifted before the answer is given, so that everything sent again after the one press can
  // succeed.
  await backend.clearRules();
  await tryAgain(phone);
  // Again leaves time for a request that was passed over to fail and ask once more.
  await page.waitForTimeout(1500);
  await expect(phone.alert).toBeHidden();
});
