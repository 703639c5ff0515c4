/*
 * Walks through the rankings: tabs, paging, likes, alerts, links and advertisements. Nearly all
 * tests go through `Rankings`, whose `open` signs in and whose `choose` and `scroll` return only
 * when the list has settled, so that later presses hit what they aim at. What the screen shows is
 * often checked against the requests the backend recorded, which reveals doubled or needless ones.
 * The `hints` option decides whether the app starts as on a first visit.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test as base, type Phone } from './fixture';

const RANKING = '/api/v2.5/user/rankGoods';
const SEARCH = /search\/products$/;
const LIKE = '/api/v3/share/addLike';

/** The rankings as a person sees them. */
class Rankings {
  constructor(
    readonly page: Page,
    readonly phone: Phone,
  ) {}

  /**
   * Without a name it stays on the tab the app picks by itself, which the tests of the Pick rely
   * on.
   */
  async open(name?: string) {
    await this.phone.openAs('long-time member');
    await this.phone.tab('랭킹');
    if (name) await this.choose(name);
  }

  /**
   * Exact, so a tab that still carries its news mark, such as '픽 새로 나왔어요', isn't taken for '픽'.
   */
  tab = (name: string) => this.page.getByRole('tab', { name, exact: true });
  hearts = () => this.page.getByRole('checkbox', { name: '좋아요' });
  /** A cosmetic or product by its place. */
  place = (rank: number) => this.page.getByRole('link', { name: new RegExp(`^(매칭할인 |단독 )*${rank} `) });
  loading = () => this.page.getByRole('progressbar', { name: '랭킹을 불러오고 있어요' });

  /**
   * Waits for the selection and for the end of loading, so rows read afterwards belong to the
   * chosen tab.
   */
  async choose(name: string) {
    await this.tab(name).click();
    await expect(this.tab(name)).toHaveAttribute('aria-selected', 'true');
    await expect(this.loading()).toHaveCount(0);
  }

  /** Until the list rests: a press on what still glides hits something else. */
  async scroll(distance: number) {
    // Wheel events go to whatever is under the mouse, so it has to be over the list first.
    await this.page.mouse.move(180, 450);
    // Started but not awaited: the listener has to be in place before the wheel turns, or a short
    // scroll could end unheard.
    const rests = this.page.evaluate(
      () =>
        new Promise<void>((resolve) => {
          // `scrollend` of an inner element doesn't bubble, but the capture phase still passes
          // through the document.
          document.addEventListener('scrollend', () => resolve(), { capture: true, once: true });
          // At its end the list doesn't move.
          setTimeout(resolve, 1000);
        }),
    );
    await this.page.mouse.wheel(0, distance);
    await rests;
  }
}

const test = base.extend<{ rankings: Rankings; hints: 'seen' | 'due' }>({
  hints: ['seen', { option: true }],
  rankings: async ({ page, phone, hints }, run) => {
    // With 'due' nothing is written, so the app's own record survives a reload. With 'seen' the
    // record is written anew at every page load, before the app's scripts run, and embedded frames
    // are skipped.
    if (hints === 'seen') {
      const seen = {
        isPressNewTab: true,
        isPressSkinTypeTab: true,
        isShowTutorial: true,
        isShowMotionExample: true,
      };
      await page.addInitScript((record) => {
        if (window === top) localStorage.setItem('rankConditions', record);
      }, JSON.stringify(seen));
    }
    await run(new Rankings(page, phone));
  },
});

/**
 * Distance from the top of the viewport in whole pixels, to tell whether a row of tabs sticks
 * there.
 */
const topOf = (element: Locator) => element.evaluate((node) => Math.round(node.getBoundingClientRect().top));

test.describe('on the first visit', () => {
  test.use({ hints: 'due' });

  test('a hint points at the Pick until it is tapped, and marks new tabs', async ({
    rankings,
    page,
    phone,
  }) => {
    await rankings.open();
    const hint = page.getByRole('button', { name: '나를 위해 고른 랭킹' });
    await expect(hint).toBeVisible();
    await expect(rankings.tab('카테고리')).toHaveAttribute('aria-selected', 'true');

    await hint.click();
    await expect(hint).toBeHidden();
    const newPick = page.getByRole('tab', { name: '픽 새로 나왔어요' });
    await newPick.click();
    // Once opened, the tab loses its mark and with it this name; a locator that finds nothing
    // counts as hidden.
    await expect(newPick).toBeHidden();

    await phone.reload();
    await phone.tab('랭킹');
    await expect(rankings.tab('픽')).toHaveAttribute('aria-selected', 'true');
    await expect(rankings.loading()).toHaveCount(0);
    await expect(hint).toBeHidden();
  });
});

test('every kind of ranking shows its best, in each order that it has', async ({
  rankings,
  page,
  backend,
}) => {
  await rankings.open();
  await expect(page.getByRole('heading', { name: '#' }).first()).toBeVisible();

  for (const name of ['카테고리', '퍼스널컬러', '고민케어', '신상', '쇼핑']) {
    await rankings.choose(name);
    // The pattern asks for a space after the number, so `place(1)` finds '1 …' or '단독 1 …' but not
    // '10 …'.
    await expect(rankings.place(1)).toBeVisible();
  }
  await rankings.choose('피부타입');
  await expect(page.getByRole('tooltip')).toContainText('피부타입 랭킹');
  await page.getByRole('tooltip').getByRole('button', { name: '닫기' }).click();
  await expect(page.getByRole('tooltip')).toBeHidden();

  await rankings.choose('카테고리');
  const first = await rankings.place(1).textContent();
  await page.getByRole('button', { name: '인기순' }).click();
  await page.getByRole('radio', { name: '유튜브 리뷰순' }).click();
  await expect(rankings.place(1)).not.toHaveText(first ?? '');

  const asked = (await backend.requests(RANKING)).map(({ body }) => `${body.rankType} ${body.sortId}`);
  // The Pick comes first with 'H A'. '쇼핑' leaves no entry because it asks the product search
  // instead, and coming back to '카테고리' asks again before the new order makes it 'C C'.
  expect(asked).toEqual(['H A', 'C A', 'D A', 'F A', 'E A', 'K A', 'C A', 'C C']);
  const opened = (await backend.requests(SEARCH)).at(-1);
  expect(opened?.query).toMatchObject({ 'order.by': 'POPULAR', 'order.direction': 'DESC', pageSize: '20' });
});

test('the categories stay at the top, and the next page is asked for once', async ({ rankings, backend }) => {
  await rankings.open('카테고리');
  await rankings.scroll(1400);
  await expect.poll(() => topOf(rankings.tab('스킨/토너'))).toBeLessThan(100);
  await rankings.scroll(1400);
  // Place 21 is the first row of the second page, so its presence shows that the page has arrived.
  await expect(rankings.place(21)).toBeAttached();
  // The Pick's own request is on record too, so only those of the category ranking are kept.
  const pages = (await backend.requests(RANKING))
    .filter(({ body }) => body.rankType === 'C')
    .map(({ body }) => body.page);
  expect(pages).toEqual([1, 2]);

  // Another sub-category begins where the categories stick.
  await rankings.choose('로션/크림');
  await expect(rankings.place(1)).toBeInViewport();
  await expect.poll(() => topOf(rankings.tab('로션/크림'))).toBeLessThan(100);
});

test('rows keep coming for as long as the list moves, and the button leads back to the best', async ({
  rankings,
  page,
}) => {
  await rankings.open('퍼스널컬러');
  // On and a little back in turns: not even at the end of a page does the list come to rest.
  const finger = await rankings.place(1).evaluateHandle((row) => {
    let list: Element | null = row;
    // Climbs from the row to the nearest ancestor that scrolls.
    while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
    const held = { isDown: true, step: 0 };
    requestAnimationFrame(function push() {
      // Steps go 120, -10, 120, -10: 110 pixels forward in two frames, with a turn each time.
      held.step = held.step > 0 ? -10 : 120;
      list?.scrollBy(0, held.step);
      if (held.isDown) requestAnimationFrame(push);
    });
    // The handle points at the object inside the page, so setting `isDown` to false later ends the
    // loop.
    return held;
  });
  // Matches places 60 to 999, which lie well beyond the first page.
  await expect(page.getByRole('link', { name: /^([6-9]\d|\d{3}) / }).first()).toBeAttached();
  await finger.evaluate((held) => (held.isDown = false));

  await page.getByRole('button', { name: '맨 위로 가기' }).click();
  await expect(rankings.place(1)).toBeInViewport();
});

test('three quick taps on a heart are one like, which is still there later', async ({
  rankings,
  page,
  phone,
  backend,
}) => {
  await rankings.open('카테고리');
  const heart = page.getByRole('checkbox', { name: '좋아요', checked: false }).first();
  const row = page.getByRole('link').filter({ has: heart }).first();
  // `heart` means the first unchecked one and would move to the next row after a tap. The row's
  // text pins down the one that was pressed.
  const name = (await row.textContent()) ?? '';
  const itsHeart = page.getByRole('link').filter({ hasText: name }).getByRole('checkbox');
  // An odd number of taps ends as liked, so a single request is enough to tell the server.
  for (let tap = 0; tap < 3; tap += 1) await itsHeart.click();
  await expect(page.getByText('찜 목록에 담았어요')).toBeVisible();
  // Gives further requests time to go out before they are counted.
  await page.waitForTimeout(800);
  expect(await backend.requests(/share\/(add|del)Like/)).toHaveLength(1);

  await phone.reload();
  await phone.tab('랭킹');
  await rankings.choose('카테고리');
  await expect(itsHeart).toBeChecked();
});

test('a like on the page of a cosmetic brings suggestions, and shows in its row', async ({
  rankings,
  page,
  phone,
  backend,
}) => {
  await rankings.open('카테고리');
  const row = page
    .getByRole('link')
    .filter({ has: page.getByRole('checkbox', { checked: false }) })
    .first();
  const name = (await row.textContent()) ?? '';
  await row.click({ position: { x: 80, y: 40 } });
  await expect(page.getByRole('link', { name: /^리뷰 \d+$/ })).toBeVisible();
  // This heart belongs to the page of the cosmetic; the row in the list behind it has to follow
  // without a request of its own.
  await page.getByRole('toolbar').getByRole('checkbox').click();
  await expect(page.getByRole('button', { name: /함께 보면/ })).toBeVisible();

  await phone.back();
  await expect(page.getByRole('link').filter({ hasText: name }).getByRole('checkbox')).toBeChecked();
  expect(await backend.requests(/share\/(add|del)Like/)).toHaveLength(1);
});

test('a like taken back on another phone is gone from the page, and then from the row', async ({
  rankings,
  page,
  phone,
  backend,
}) => {
  await rankings.open('카테고리');
  const row = rankings.place(1);
  const heart = row.getByRole('checkbox');
  await expect(heart).not.toBeChecked();
  await heart.click();
  await expect(page.getByText('찜 목록에 담았어요')).toBeVisible();

  const [like] = await backend.requests(LIKE);
  // Repeats the recorded like from outside the browser with 'addLike' turned into 'delLike', so
  // the app can't know of the change until it asks the server.
  await fetch(backend.url + like!.path.replace('add', 'del'), {
    method: like!.method,
    headers: like!.headers,
    body: JSON.stringify(like!.body),
  });
  await row.click({ position: { x: 80, y: 40 } });
  await phone.shows('CosmeticsDetail');
  await expect(page.getByRole('toolbar').getByRole('checkbox')).not.toBeChecked();
  await phone.back();
  await expect(heart).not.toBeChecked();
});

test('a refused like takes its heart back', async ({ rankings, page, backend }) => {
  await rankings.open('카테고리');
  await backend.rule({ path: LIKE, status: 500, json: {} });
  // Counts afresh at each look: a filled heart lowers 20 to 19, and the refusal has to bring back
  // 20.
  const open = page.getByRole('checkbox', { name: '좋아요', checked: false });
  const before = await open.count();
  await open.first().click();
  await expect(open).toHaveCount(before);
  await expect(page.getByText('찜 목록에 담았어요')).toBeHidden();
});

test('the shop ranking ends with its fiftieth product, which opens', async ({ rankings, phone, backend }) => {
  await rankings.open('쇼핑');
  // Scrolls and looks again without a pause until place 50 is in view; the short inner timeout
  // keeps the rounds quick.
  await expect(async () => {
    await rankings.scroll(900);
    await expect(rankings.place(50)).toBeInViewport({ timeout: 150 });
  }).toPass({ intervals: [0] });
  await rankings.scroll(900);
  await expect(rankings.place(51)).toHaveCount(0);
  const searches = (await backend.requests(SEARCH)).filter(({ query }) => query.pageSize === '20');
  // Three pages of 20 could hold 60 products, yet the list has to stop at 50.
  expect(searches.map(({ query }) => query.pageNumber)).toEqual(['1', '2', '3']);

  await rankings.place(50).click();
  await phone.shows('ProductDetail');
});

test('a broken answer ends in one alert, leaves no rows of another tab and can be asked for again', async ({
  rankings,
  phone,
  page,
  backend,
}) => {
  await rankings.open('카테고리');
  await expect(rankings.place(1)).toBeVisible();
  // Set after the first load, so it meets the sub-category. The first failure brings the alert,
  // '확인' runs into the second, and the button left after '취소' gets a good answer.
  await backend.rule({ path: RANKING, status: 500, times: 2 });
  await rankings.tab('로션/크림').click();
  await expect(phone.alert).toHaveCount(1);
  await expect(rankings.place(1)).toBeHidden();

  await phone.alert.getByRole('button', { name: '확인' }).click();
  await phone.alert.getByRole('button', { name: '취소' }).click();
  await page.getByRole('button', { name: /다시/ }).click();
  await expect(rankings.place(1)).toBeVisible();
  await expect(phone.alert).toBeHidden();
});

test('a later page that failed is asked for again by a press, from where the person stands', async ({
  rankings,
  phone,
  page,
  backend,
}) => {
  await rankings.open('카테고리');
  await backend.rule({ path: RANKING, status: 500, times: 1 });
  await rankings.scroll(1000);
  await phone.alert.getByRole('button', { name: '취소' }).click();
  await expect(phone.alert).toBeHidden();

  await rankings.scroll(1400);
  await page.getByRole('button', { name: await phone.text('list/brokenOff') }).click();
  await expect(rankings.place(21)).toBeAttached();
  const asked = (await backend.requests(RANKING)).filter(({ body }) => body.rankType === 'C');
  // The second 2 comes from the press: the failed page is repeated, and page 1 isn't fetched
  // again.
  expect(asked.map(({ body }) => body.page)).toEqual([1, 2, 2]);
});

test('without a connection the Pick asks one thing at a time, and comes with the connection', async ({
  rankings,
  page,
  phone,
}) => {
  await rankings.open('카테고리');
  await page.context().setOffline(true);
  await rankings.tab('픽').click();
  await expect(phone.alert).toContainText('연결이 원활하지 않아요');
  // Leaves time for a second alert to pile up before the count is taken.
  await page.waitForTimeout(500);
  await expect(phone.alert).toHaveCount(1);
  await phone.alert.getByRole('button', { name: '돌아가기' }).click();
  await expect(phone.alert).toContainText('문제가 생겼어요');

  // The connection has to be back before '확인', which asks again.
  await page.context().setOffline(false);
  await phone.alert.getByRole('button', { name: '확인' }).click();
  await expect(page.getByRole('heading', { name: '#틴트' })).toBeVisible();
});

test('the Pick leads to whole rankings, and its products can be wished', async ({
  rankings,
  page,
  phone,
  backend,
}) => {
  await rankings.open();
  const shop = page.getByRole('button', { name: '#쇼핑 랭킹 더 보기' });
  await rankings.scroll(1500);
  const wish = page.getByRole('checkbox', { name: '찜하기' }).first();
  // The starting state isn't assumed. If it was unwished, the refused press must end unwished and
  // the next one wished.
  const wasWished = await wish.isChecked();
  await backend.rule({ path: '**/wishes*', status: 500, json: {}, times: 1 });
  await wish.click();
  await phone.alert.getByRole('button').click();
  await expect(wish).toBeChecked({ checked: wasWished });
  await wish.click();
  await expect(wish).toBeChecked({ checked: !wasWished });

  await shop.click();
  await expect(rankings.tab('쇼핑')).toHaveAttribute('aria-selected', 'true');
  await expect(rankings.tab('베스트')).toHaveAttribute('aria-selected', 'true');
  await expect(rankings.place(1)).toBeVisible();
});

test('every strip of the Pick begins with its best, wherever others were pushed to', async ({
  rankings,
  page,
}) => {
  await rankings.open();
  // Several strips have a place 1, hence `first()`.
  await expect(rankings.place(1).first()).toBeInViewport();
  await page.mouse.move(180, 400);
  await page.mouse.wheel(500, 0);
  await expect(rankings.place(1).first()).not.toBeInViewport();
  // Two levels up from the heading is the block that also holds the strip, so the '1' is looked
  // for in there only.
  const newest = page.getByRole('heading', { name: '#신상' }).locator('xpath=../..');
  await expect(async () => {
    await page.mouse.wheel(0, 700);
    await expect(newest.getByText('1', { exact: true })).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [0], timeout: 15_000 });
});

test('a colour result opens its own ranking, and a way back to the result', async ({
  rankings,
  page,
  phone,
}) => {
  await rankings.open();
  await phone.go('Rank', { cateId: 'CSL', id: 1, isPersonalColor: true });
  await expect(rankings.tab('여름 쿨톤')).toHaveAttribute('aria-selected', 'true');
  await expect(rankings.tab('라이트/밝고 부드러운')).toHaveAttribute('aria-selected', 'true');
  await page.getByText('내 퍼스널컬러 결과 보기').click();
  await expect(page.getByRole('button', { name: '내 퍼스널컬러로 설정하기' })).toBeVisible();
  await phone.back();
  await expect(rankings.tab('여름 쿨톤')).toHaveAttribute('aria-selected', 'true');
  // Also holds when the link is gone altogether; it just mustn't be on the screen any more.
  await expect(page.getByText('내 퍼스널컬러 결과 보기')).not.toBeInViewport();
});

test('a category that a link asks for waits for the code lists', async ({ rankings, page, phone }) => {
  // The lists are held back before the app opens, so the link arrives while its category can't be
  // resolved yet. Loading has to last until `release`.
  const release = await phone.hold('codeList');
  await phone.open();
  await page.evaluate(() => window.device.signIn('member@example.com'));
  await phone.shows('Matching');
  await phone.go('Rank', { cateId: 'CSL' });
  await expect(rankings.loading()).toBeVisible();
  await release();
  await expect(rankings.tab('여름 쿨톤')).toHaveAttribute('aria-selected', 'true');
  await expect(rankings.place(1)).toBeVisible();
});

test('an advertisement opens its page and is counted', async ({ rankings, page, phone, backend }) => {
  await rankings.open('카테고리');
  await page.getByRole('link', { name: '광고: 수분 세럼 기획전' }).first().click();
  await phone.shows('ShopEvent');
  // The report needn't go out with the press itself, so it gets up to nine seconds.
  await expect.poll(() => backend.requests('/api/v1/user/ad_ctr_multi'), { timeout: 9000 }).toHaveLength(1);
  const [sent] = await backend.requests('/api/v1/user/ad_ctr_multi');
  // Other advertisements may share the report; this one has to carry its view and its click in a
  // single entry.
  expect(sent?.body.data).toContainEqual({
    adId: 9001,
    location: 'ranking',
    context: 'default',
    view: 1,
    click: 1,
  });
});
