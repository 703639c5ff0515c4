/*
 * Checks that signing out leaves nothing of one member for the next. The first member fills a
 * phone with searches, a viewed product and badges, then signs out. A fresh member signs in there
 * and on a second phone that was not used before. Both phones take the same tour, and the notes
 * taken on it must be equal, so the unused phone serves as the measure of what a newcomer should
 * see.
 */
import { expect, people, type Phone } from '../fixture';
import { visitHome } from '../homeSteps';
import { signInByEmail } from '../signInSteps';
import { answer, backThrough, button, expectLinks, leaveSearch, link, searchFor, tab } from './steps';
import { test } from './twoPhones';

/**
 * Typed into two different searches, and unusual enough to be found again in the phone's storage.
 */
const SECRET = '엄마 생신 선물';

/**
 * Counts on the hint that covers the tab and fails without it. The second member therefore has to
 * be shown the hint again, though the first has closed it on this phone.
 */
async function visitRank(phone: Phone) {
  await phone.tab('랭킹');
  await button(phone, /눌러서 닫기/).click();
}

/** Goes through all five tabs as on a first visit, with every hint and popup, and notes what is personal. */
async function lookAround(phone: Phone) {
  const { page } = phone;
  const seen: Record<string, unknown> = { dots: await phone.tabBar.ariaSnapshot() };
  // A function, because the same two buttons are read on two tabs.
  const header = async () => [
    await button(phone, /알림 보기/).ariaSnapshot(),
    await button(phone, /^장바구니 보기/).innerText(),
  ];

  await expect(button(phone, /^웰컴 이벤트/)).toBeVisible();
  // Reading a list of texts does not wait for the elements. The check before it proves that the
  // screen is there, so an empty list means no results and not a slow page. The hearts and the
  // recent searches below are guarded in the same way.
  seen.results = await page.getByRole('button', { name: /^(피부타입|퍼스널컬러|닮은)/ }).allInnerTexts();

  await visitRank(phone);
  await expect(page.getByRole('checkbox', { name: '좋아요' }).first()).toBeVisible();
  seen.hearts = await page.getByRole('checkbox', { checked: true }).count();
  await button(phone, '검색하기').click();
  await expect(page.getByText('인기 검색어')).toBeVisible();
  seen.searches = await page.getByRole('group', { name: '최근 검색어' }).allInnerTexts();
  await leaveSearch(phone);

  await visitHome(phone);
  seen.home = await header();
  await phone.tab('스토어');
  seen.store = await header();

  await phone.tab('마이');
  await expect(page.getByRole('heading', { name: '오늘가입했어요' })).toBeVisible();
  await expectLinks(phone, '팔로워 0', '피드 0', '리뷰 0', '화장품 0', '상품 0');
  await link(phone, '최근 본 상품').click();
  await expect(page.getByText(/최근 본 .*없어요/)).toBeVisible();
  await backThrough(phone, 'MyQiv');
  await tab(phone, '마이 쇼핑').click();
  await expectLinks(phone, '0 큅포인트', '0 쇼핑머니', '0 결제완료', '취소·반품 내역 0');
  return seen;
}

test('who signs in next finds the phone as new', async ({ phone, page, otherPhone: newPhone }) => {
  const stored = () => page.evaluate(() => JSON.stringify(localStorage));

  await test.step('the first leaves her traces', async () => {
    await phone.open();
    await signInByEmail(phone, 'long-time member');
    await button(phone, '화장품매칭').click();
    await button(phone, '제품 검색').click();
    await searchFor(phone, SECRET);
    await phone.shows('MatchingSearch');
    await phone.reload();

    await visitRank(phone);
    await button(phone, '검색하기').click();
    await searchFor(phone, SECRET);
    await expect(page.getByText('검색 결과가 없어요').first()).toBeVisible();
    await leaveSearch(phone);
    await phone.tab('스토어');
    await link(phone, '리필 기획 17% 25,000').first().click();
    await expect(button(phone, '구매하기')).toBeVisible();
    await backThrough(phone, 'Store');
    await visitHome(phone);
    await expect(button(phone, '새 알림 보기')).toBeVisible();
    await expect(button(phone, '장바구니 보기 6')).toBeVisible();
    // Proves that the trace was written at all; without this, its absence after signing out would
    // say nothing.
    expect(await stored()).toContain(SECRET);
  });

  await test.step('signs out, and another signs in', async () => {
    await phone.tab('마이');
    await button(phone, '설정').click();
    await button(phone, '로그아웃').click();
    // Listens before the press that causes the reload, as the event could otherwise be over before
    // anyone waits for it.
    const restarted = page.waitForEvent('load');
    await answer(phone, '확인');
    await restarted;
    await newPhone.open();
    // The same account on both phones, so a difference in the notes can come only from the phone.
    await Promise.all([phone, newPhone].map((each) => signInByEmail(each, 'fresh member')));
  });

  await test.step('who sees what a new phone shows her', async () => {
    const [here, there] = await Promise.all([phone, newPhone].map(lookAround));
    expect(here).toEqual(there);
    // The screens may look clean while the storage is not, so both traces are also looked for
    // there.
    for (const trace of [SECRET, people['long-time member']]) expect(await stored()).not.toContain(trace);
  });
});
