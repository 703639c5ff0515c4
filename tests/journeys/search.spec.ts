/*
 * The tests go through the search, the brand pages and the picker that is built on the search.
 * What the app shows is compared with what it asked for, read from the backend's record of
 * requests. Several tests slow down or refuse the search requests, to check that old results,
 * typed text and chosen filters are neither lost nor mixed up. All start as the same member, with
 * the app already open.
 */
import type { Page } from '@playwright/test';
import { BRAND_WITHOUT_SHOP } from '../../backend/world/shop/products';
import { button } from './controls';
import { expect, test, type Backend } from './fixture';

const SEARCH = '/api/v3/share/search';

/**
 * Exact, since a tab's name may also be a part of another one's.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const result = (page: Page, name: string) => page.getByRole('link', { name }).first();

/**
 * `fill` replaces what was in the field, so a second search doesn't append to the first.
 */
async function search(page: Page, keyword: string) {
  await page.getByRole('searchbox').fill(keyword);
  await page.keyboard.press('Enter');
}

/**
 * One search sends requests of several kinds to the same path; `p3` tells those for cosmetics
 * apart. In their bodies `p1` is the page and `p5` the word.
 */
const cosmeticSearches = async (backend: Backend) =>
  (await backend.requests(SEARCH)).filter(({ body }) => body.p3 === 'C').map(({ body }) => body);

test.beforeEach(({ phone }) => phone.openAs('long-time member'));

test('a suggested word is searched and remembered, and the back key undoes one step at a time', async ({
  phone,
  page,
}) => {
  await phone.go('Search');
  // Leading spaces are dropped while typing, so the word is suggested and remembered without them.
  await page.getByRole('searchbox').fill('  톤');
  await expect(page.getByRole('searchbox')).toHaveValue('톤');
  await expect(button(page, '퍼스널컬러 테스트 바로가기')).toBeVisible();
  // The space is optional, as the typed part of the word may be set apart from the rest in the
  // button's name.
  await page.getByRole('button', { name: /^톤 ?업크림$/ }).click();
  await expect(result(page, '톤업크림')).toBeVisible();

  // Going back into the field covers the results, and the first press of the back key must uncover
  // them instead of leaving the search.
  await page.getByRole('searchbox').click();
  await expect(tab(page, '전체')).toBeHidden();
  // Without focus there is no keyboard to take the press that follows.
  await page.getByRole('searchbox').blur();
  await phone.back();
  await expect(tab(page, '전체')).toBeVisible();
  await phone.back();
  await expect(page.getByRole('group', { name: '최근 검색어' })).toContainText('톤업크림');
  await expect(page.getByRole('searchbox')).toBeFocused();
  // The keyboard takes the first press.
  await phone.back();
  await phone.back();
  await phone.shows('Matching');
});

test('a second search right after the first is not taken for a bouncing key', async ({ phone, page }) => {
  await phone.go('Search');
  // With the clock standing still, no time passes between the two searches. A guard that counts
  // milliseconds alone would swallow the second one.
  await page.clock.setFixedTime(Date.now());
  await search(page, '틴트');
  await search(page, '토너');
  await expect(result(page, '토너')).toBeVisible();
});

test('the search key takes all that was typed, and a syllable that is being put together no more than fit', async ({
  phone,
  page,
  backend,
}) => {
  await phone.go('Search');
  const field = page.getByRole('searchbox');
  await field.fill('톤');
  // On a busy phone the key comes before the app has heard of the last syllables.
  await field.evaluate((input: HTMLInputElement) => (input.value += '업'));
  // The value was set without an input event, so the app still knows only '톤'. The search has to
  // read the field itself to get '톤업'.
  await page.keyboard.press('Enter');
  await expect.poll(async () => (await cosmeticSearches(backend)).map(({ p5 }) => p5)).toContain('톤업');

  // Thirty characters fill the field. The syllable composed after them goes past the limit for a
  // moment and must be gone when it is finished.
  await field.fill('가'.repeat(30));
  const keyboard = await page.context().newCDPSession(page);
  await keyboard.send('Input.imeSetComposition', { text: '나', selectionStart: 1, selectionEnd: 1 });
  await keyboard.send('Input.insertText', { text: '나' });
  await expect(field).toHaveValue('가'.repeat(30));
});

test('a search from a link joins the earlier ones', async ({ phone, page }) => {
  // The stored list holds '쿠션' twice; the new word goes to the front and the repeated one is
  // dropped.
  await page.evaluate(() => localStorage.setItem('history', '["쿠션","토너","쿠션"]'));
  await phone.go('Search', { searchText: '틴트' });
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('history')))
    .toBe('["틴트","쿠션","토너"]');

  // One that is longer than people can type can be corrected.
  await phone.go('Search', { searchText: '틴'.repeat(40) });
  const field = page.getByRole('searchbox');
  await expect(field).toHaveValue('틴'.repeat(40));
  // The word from the link has 40 characters, above what can be typed. Taking one away and adding
  // another gives 39 + 1, which must be accepted and not cut down to 30.
  await field.press('End');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('트');
  await expect(field).toHaveValue(`${'틴'.repeat(39)}트`);
});

test('on a slow network the last word wins, and a refused one shows no older results', async ({
  phone,
  page,
  backend,
}) => {
  // Covers both requests of the first word, so its answers come after those of the second.
  await backend.rule({ path: SEARCH, delayMs: 1500, times: 2 });
  await phone.go('Search', { searchText: '마스카라' });
  await expect(tab(page, '전체')).toBeVisible();
  await search(page, '어성초');
  await expect(result(page, '영상 리뷰')).toContainText('어성초');
  // Two words with two requests each. Only when all four are answered could the late results have
  // replaced the newer ones, so the check for '마스카라' waits for that.
  await expect
    .poll(async () => (await backend.requests(SEARCH)).filter(({ status }) => status === 200).length)
    .toBe(4);
  await expect(result(page, '마스카라')).toBeHidden();

  // Both requests of the new word fail; the results of '어성초' must go, as they would look like the
  // answer to it.
  await backend.rule({ path: SEARCH, status: 500, times: 2 });
  await search(page, '블러셔');
  await expect(result(page, '어성초')).toBeHidden();
  await button(page, await phone.text('error/retry')).click();
  await expect(result(page, '블러셔')).toBeVisible();
});

test('results come page by page until one is short', async ({ phone, page, backend }) => {
  await phone.go('Search', { searchText: '밀크' });
  // Puts the pointer over the results, where the wheel has to turn.
  await result(page, '밀크').hover();
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    // Three pages in order, each asked for once: a page requested twice would make the list
    // differ.
    expect((await cosmeticSearches(backend)).map(({ p1, sort }) => `${p1} ${sort}`)).toEqual([
      '1 pop',
      '2 pop',
      '3 pop',
    ]);
  }).toPass({ intervals: [100] });

  await button(page, '맨 위로 가기').click();
  await expect(page.getByRole('heading', { name: '브랜드' })).toBeInViewport();
});

test('a filter that leaves nothing stays; a new word keeps the order and drops the category', async ({
  phone,
  page,
  backend,
}) => {
  await phone.go('Search', { searchText: '틴트' });
  await tab(page, '화장품').click();
  await button(page, '인기순').click();
  await page.getByRole('radio', { name: '정확도순' }).click();
  await button(page, '카테고리').click();
  await page.getByRole('radio', { name: '미스트' }).click();
  await expect(page.getByText('조건에 맞는 화장품 검색 결과가 없어요')).toBeVisible();
  // The filter stays in sight, so that people can see why the list is empty and undo it.
  await expect(button(page, '미스트')).toBeVisible();
  // Asking for a missing product makes no sense while the filter is what hides the results.
  // Without a filter, an empty result does offer it.
  await expect(button(page, '제품 등록 요청하기')).toBeHidden();
  await expect(page.getByRole('button', { name: /#봄 웜톤.*\d\.\d\(\d+\)/ }).first()).toBeVisible();

  await search(page, '어성초');
  await expect(result(page, '어성초')).toBeVisible();
  // `slice(-2)` takes the last request with the filter and the one for the new word: the order is
  // the same in both, the category only in the first.
  expect((await cosmeticSearches(backend)).slice(-2)).toMatchObject([
    { p5: '틴트', sort: '', filters: ['미스트'] },
    { p5: '어성초', sort: '', filters: [] },
  ]);
});

test('the end of the products leads to the shop, whose categories count only once they are applied', async ({
  phone,
  page,
  backend,
}) => {
  await phone.go('Search', { searchText: '세럼' });
  const strip = page.getByLabel('쇼핑 상품');
  await expect(async () => {
    // Jumps to the end, or 400 back if it is already there, so each round arrives at the end anew.
    // With a width of 400 and a content of 2000, the end is at 1600: 1600 + 400 + 5 > 2000 goes
    // back to 1200, and the next jump returns.
    await strip.evaluate((list) =>
      list.scrollBy(list.scrollLeft + list.clientWidth + 5 > list.scrollWidth ? -400 : 9000, 0),
    );
    await expect(tab(page, '쇼핑')).toHaveAttribute('aria-selected', 'true', { timeout: 200 });
  }).toPass({ intervals: [0] });

  // Counts only the product searches that carry categories.
  const narrowed = async () =>
    (await backend.requests(/search\/products$/)).filter(({ query }) => query.categoryNos);
  const skinCare = page.getByRole('checkbox', { name: '스킨케어 전체' });
  await button(page, '카테고리').click();
  await skinCare.click();
  await button(page, '취소').click();
  await expect(skinCare).toBeHidden();
  // Closing the sheet by cancel must not send the choice, though the sheet still remembers it when
  // it opens again.
  expect(await narrowed()).toEqual([]);

  await button(page, '카테고리').click();
  await expect(skinCare).toBeChecked();
  // Part of the name is enough, because a number stands before it.
  await page.getByRole('button', { name: '개 상품 보기' }).click();
  await expect.poll(narrowed).toHaveLength(1);
});

test('a request for a missing cosmetic keeps its text until the server has taken it', async ({
  phone,
  page,
  backend,
}) => {
  await phone.go('Search', { searchText: '없는말' });
  await tab(page, '화장품').click();
  await button(page, '제품 등록 요청하기').click();
  const text = page.getByRole('textbox', { name: '제품 등록 요청' });
  await text.fill('새로 나온 토너예요');

  // Refused once: the text must survive this, since the second press sends it without typing it
  // again.
  await backend.rule({ path: '/api/v2.5/question/help', status: 500, times: 1 });
  await button(page, '보내기').click();
  await expect(page.getByText('보내지 못했어요')).toBeVisible();
  await expect(text).toHaveValue('새로 나온 토너예요');

  await button(page, '보내기').click();
  await phone.shows('Search');
  // The word that was searched for is put before the text in brackets, so the request tells what
  // was missing.
  expect((await backend.world('questions')).at(-1)).toMatchObject({
    type: 'G',
    desc: '[없는말] 새로 나온 토너예요',
  });
});

test('a brand is found, liked and narrowed to a category', async ({ phone, page, backend }) => {
  await phone.go('Search', { searchText: '새벽단' });
  await page.getByRole('link', { name: '새벽단', exact: true }).click();
  const heart = page.getByRole('checkbox', { name: '브랜드 찜하기' });
  // The test works from either state: it presses the heart once and expects the opposite after the
  // reload.
  const wasLiked = await heart.isChecked();
  await heart.click();
  await tab(page, '화장품').click();
  await tab(page, '스킨케어').click();
  // The tab for skin care is sent as a list of its categories, of which one is checked here.
  await expect
    .poll(async () => (await backend.requests('/api/v3/share/goodsBrands')).at(-1)?.body)
    .toMatchObject({ brand: '새벽단', sort: 'new', filters: expect.arrayContaining(['스킨/토너']) });
  await page.mouse.wheel(0, 600);
  await expect(heart).not.toBeInViewport();
  await expect(tab(page, '스킨케어')).toBeInViewport();

  // A fresh start drops what the app held in memory, so the heart must come from saved data.
  await phone.reload();
  await phone.shows('Matching');
  // Has to be the brand that was liked above; another one's heart would say nothing.
  await phone.go('Brand', { brandNo: 303 });
  await expect(heart).toBeChecked({ checked: !wasLiked });
});

test('a brand without a shop can be asked for', async ({ phone, page, backend }) => {
  await phone.go('Brand', { brandNo: BRAND_WITHOUT_SHOP });
  await button(page, '입점 요청').click();
  await expect(page.getByText(await phone.text('toast/request/brand'))).toBeVisible();
  const [request] = await backend.requests('/api/v2.5/question');
  // The number and the name of the brand, joined by an underscore.
  expect(request?.body.desc).toBe(`${BRAND_WITHOUT_SHOP}_모어실키`);
});

test('a list that broke off asks for its page once, and again at a press', async ({
  phone,
  page,
  backend,
}) => {
  const GOODS = '/api/v3/share/goodsBrands';
  const asked = async () => (await backend.requests(GOODS)).map(({ body }) => body.p1);
  await phone.go('Brand', { brandNo: 314 });
  await tab(page, '화장품').click();
  await expect(result(page, '시어도트')).toBeVisible();

  // Fails until the rules are cleared, so a list that kept asking by itself would show in the
  // record.
  await backend.rule({ path: GOODS, status: 500 });
  const brokenOff = button(page, await phone.text('list/brokenOff'));
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(brokenOff).toBeInViewport({ timeout: 200 });
  }).toPass();
  // Taken once the button is in view, as the number of requests to compare with.
  const before = await asked();
  // Scrolling up and down, and waiting, ask for nothing.
  for (const way of [-2000, 3000, 0]) {
    await page.mouse.wheel(0, way);
    await page.waitForTimeout(300);
  }
  expect(await asked()).toEqual(before);

  await backend.clearRules();
  await brokenOff.click();
  await expect(brokenOff).toBeHidden();
  // The page that failed is asked for again, not the one after it and not the first.
  expect((await asked()).at(-1)).toBe(2);
});

test('what the shop could not answer is no empty result, and can be asked for again', async ({
  phone,
  page,
  backend,
}) => {
  const retry = button(page, '다시 시도하기');
  // The two asterisks cover the paths below as well, so the products and their summary both fail.
  await backend.rule({ path: '/shop/search/products**', status: 500 });
  await phone.go('Search', { searchText: '기획세트' });
  await expect(retry).toBeVisible();
  await expect(page.getByText('검색 결과가 없어요')).toBeHidden();
  await backend.clearRules();
  // Now the products arrive and only the summary fails, which the category sheet has to offer
  // another try for by itself.
  await backend.rule({ path: '/shop/search/products/summary', status: 500, times: 1 });
  await retry.click();
  await button(page, '쇼핑 상품 보러 가기').click();

  await button(page, '카테고리').click();
  const sheet = page.getByRole('dialog', { name: '카테고리 선택' });
  await sheet.getByRole('button', { name: '다시 시도하기' }).click();
  await expect(sheet.getByRole('checkbox').first()).toBeVisible();
});

test('a part of the results that was refused offers another try in its place', async ({
  phone,
  page,
  backend,
}) => {
  const retry = button(page, await phone.text('error/retry'));
  // Fails the products alone, so the cosmetics are shown while the shop's place holds the button
  // for another try.
  await backend.rule({ path: '/shop/search/products', status: 500, times: 1 });
  await phone.go('Search', { searchText: '앰플' });
  await expect(result(page, '앰플')).toBeVisible();
  await retry.click();
  await expect(page.getByLabel('쇼핑 상품')).toBeVisible();

  // Set only after the first results are in, so that it hits the search that the change of tab
  // sends.
  await backend.rule({ path: SEARCH, status: 500, times: 1 });
  await tab(page, '쇼핑').click();
  await retry.click();
  await expect(retry).toBeHidden();
  await expect(page.getByRole('heading', { name: '브랜드' })).toBeVisible();
});

test('the index of brands follows a finger and arrow keys, and a brand opens its cosmetics', async ({
  phone,
  page,
}) => {
  await phone.go('SearchBrandWithRecommendations');
  const bar = page.getByRole('slider');
  await bar.hover({ position: { x: 40, y: 10 } });
  const { x, y, height } = (await bar.boundingBox())!;
  await page.mouse.down();
  // Slides to the middle of the bar while the button is held, and the letter shown there is ㅅ.
  await page.mouse.move(x, y + height / 2, { steps: 5 });
  await expect(page.getByRole('status')).toHaveText('ㅅ');
  await page.mouse.up();
  await bar.press('ArrowUp');
  await expect(page.getByRole('status')).toHaveText('ㅂ');
  // Returns from ㅂ to ㅅ, the letter under which the brand pressed next is listed.
  await bar.press('ArrowDown');

  await result(page, '새벽단').click();
  await tab(page, '스킨/토너').click();
  await expect(page.getByRole('button', { name: /^새벽단 .*(토너|스킨)/ }).first()).toBeVisible();
});

test('the picker gathers shades and saved cosmetics up to its limit', async ({ phone, page }) => {
  // The picker is opened from within the page because its callback is a function, which can't be
  // handed over from the test.
  await page.evaluate(() =>
    window.device.open('SearchPopup', {
      limitForSelecting: 2,
      // The title carries the result out of the page, as the callback runs long after `evaluate`
      // has returned.
      onComplete: (items: { contents: { id: object } }[]) =>
        void (document.title = JSON.stringify(items.map(({ contents }) => contents.id))),
    }),
  );
  const chips = page.getByRole('button', { name: /빼기$/ });
  await search(page, '크림');
  // Scrolls down to the thirteenth entry, so that the next search has to bring the list back to
  // its top.
  await page.getByRole('checkbox').nth(12).scrollIntoViewIfNeeded();
  await search(page, '틴트');
  await expect(page.getByRole('checkbox', { name: '틴트' }).first()).toBeInViewport({ ratio: 1 });
  await page.getByRole('checkbox').first().click();
  const shades = page.getByRole('dialog', { name: '옵션 선택' }).getByRole('checkbox');
  // The limit is 2, so the third press brings the notice and leaves its box empty.
  for (const place of [0, 1, 2]) await shades.nth(place).click();
  await expect(page.getByText('화장품은 2개까지 고를 수 있어요')).toBeVisible();
  await expect(shades.nth(2)).not.toBeChecked();
  await phone.back();

  // Removes the first shade and frees a place for the toner: the result holds the second shade,
  // `chasu: 2`, and the toner as a whole, `chasu: 0`.
  await chips.first().click();
  await expect(chips).toHaveCount(1);
  await tab(page, '내 찜').click();
  await page.getByRole('checkbox', { name: '토너' }).first().click();
  await button(page, '선택 완료').click();
  await phone.shows('Matching');
  expect(JSON.parse(await page.title())).toMatchObject([{ chasu: 2 }, { chasu: 0 }]);
});
