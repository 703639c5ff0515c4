/*
 * Opens screens by push and by press, and checks that each one shows what was promised. samples
 * pairs link names with their fields and with words taken from the sample world; watch turns a
 * phone into a check that waits for these words and then looks for faults. Both tests go back to
 * Matching after each target, so that one screen does not affect the next. At the end they search
 * the backend's journal for crashes.
 */
import { world } from '../../backend/world';
import { sampleEvents } from '../../backend/world/events/drafts';
import { FIRST_TREND } from '../../backend/world/trends';
import { linkTable } from '../../src/shared/links/linkTable';
import { expect, test, type Phone } from './fixture';
import { withoutPopups } from './homeSteps';
import { crashes, rawTexts } from './tour/guide/faults';
import { settle } from './tour/guide/Guide';
import { Traffic } from './tour/guide/Traffic';

/** By the name of a link: its fields, and words that its screen must show. */
function samples(site: string): Record<string, [fields: object, words: string]> {
  // The samples come from the world by their traits, not by fixed ids. Where none fits, reading
  // its fields throws here, before the first link is tried.
  const { shopId, goodsNo, name } = world.cosmetics.where('categoryId', 4030).find(({ flags }) => flags)!;
  const { memId, movId, title } = world.videos.all()[0]!;
  const product = world.products.all()[0]!;
  const photoPost = world.posts.where('section', 0)[0]!;
  // The first choice finds the post, and the second choice, votes[1], is what its screen must
  // show.
  const vote = world.posts.find(({ votes }) => votes[0] === '립')!;
  const friend = world.people.all()[1]!;
  return {
    product: [{ shopId, goodsNo }, name],
    cosmeticsMultiTab: [{ shopId, goodsNo }, name],
    reviewInput: [{ shopId, goodsNo }, name],
    goingCosmeticMatching: [{ shopId, goodsNo }, name],
    rank: [{}, '카테고리'],
    camera: [{}, '지난 매칭'],
    skinMatching: [{}, '내 피부타입을 알아봐요'],
    personalColor: [{}, '퍼스널컬러를 알려 드려요'],
    cosmeticMatching: [{}, '화장품매칭'],
    productDetail: [{ productId: product.id }, product.name],
    shopEvent: [{ eventNo: 1 }, '속보습 세럼'],
    productSection: [{ sectionNo: 301 }, 'MD가 매일 쓰는 스킨케어'],
    commerceCategory: [{ categoryId: 811_000 }, '토너/패드'],
    commerceHome: [{}, '남았어요'],
    video: [{ memId, movId }, title],
    beautyClassVideo: [{ memId, movId }, title],
    feeds: [{ feedId: vote.id }, vote.votes[1]!],
    image_feeds: [{ feedId: photoPost.id }, photoPost.note.slice(0, 10)],
    yourqiv: [{ yourId: friend.id }, friend.nickname],
    invite: [{}, '받은 초대 선물'],
    eventdetail: [{ idx: sampleEvents.matchingDiscount }, '매칭 점수가 높을수록'],
    eventChallenge: [{}, '궁금한 화장품 검색하기'],
    specialEvent: [{}, '쿠폰번호 복사'],
    collaborationEvent: [{}, '아이디 남기기'],
    onboardingEventPage: [{}, '출석 도장 찍기'],
    matchOnboarding: [{}, '스킨매칭 참여하기'],
    trendDetail: [{ trendId: FIRST_TREND }, '물빛 틴트'],
    pageView: [{ contentId: world.features.where('kind', 'story')[0]!.id }, '한 통을 다 쓰고'],
    webViewer: [{ url: `${site}/web/privacy` }, '뒤로'],
    search_keyword: [{ searchText: '틴트' }, '틴트로지'],
  };
}

/** Gives the check that a screen stands, shows some words, and has none of the faults that the tour looks for. */
function watch(phone: Phone) {
  const { page } = phone;
  // Made before the app opens, because both tests call watch ahead of openAs.
  const traffic = new Traffic(page);
  return async (screen: string, words: string) => {
    await phone.shows(screen);
    // Polls the settled texts joined by line breaks, as a screen may come to rest before its
    // content has arrived. The message names the screen that failed.
    await expect
      .poll(async () => (await settle({ page, traffic }, {})).texts.join('\n'), `${screen} shows its content`)
      .toContain(words);
    // Looks once more after the words have appeared, so that the faults are judged on the finished
    // screen and not on a half-loaded one.
    const sight = await settle({ page, traffic }, {});
    expect([...rawTexts(sight), ...(await traffic.takeFaults())], screen).toEqual([]);
    // A retry button means that some part failed to load, even if the expected words are there.
    expect(sight.controls, screen).not.toContain('다시 시도하기');
  };
}

test('a push of every link name opens a screen with content', async ({ phone, page, backend }) => {
  const table = samples(backend.url);
  // A name in linkTable without a sample fails here, so a new link needs a row in samples. Samples
  // beyond the table are allowed.
  expect(Object.keys(table)).toEqual(expect.arrayContaining([...linkTable.keys()]));
  const lands = watch(phone);
  await phone.openAs('fresh member');
  // Granted beforehand, so that links to the camera screens do not stop at a request for
  // permission.
  await page.evaluate(() => {
    for (const name of ['CAMERA', 'READ_MEDIA_IMAGES'] as const) window.device.permission(name, 'granted');
  });

  for (const [link, [fields, words]] of Object.entries(table)) {
    // A push carries its fields as text: an eventNo of 1 goes out as '1'.
    const texts = Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, String(value)]));
    await page.evaluate((data) => window.device.push(data, { tap: true }), { link, ...texts });
    // Names that are not in linkTable are expected to end at Search.
    await lands(linkTable.get(link)?.page ?? 'Search', words);
    await phone.go('Matching');
    // The review screen asks before it is left. Without this answer the alert would stay and
    // Matching would not show.
    if (link === 'reviewInput') await phone.alert.getByRole('button', { name: '그만두기' }).click();
    await phone.shows('Matching');
  }
  expect(crashes(await backend.journal())).toEqual([]);
});

test('shortcuts, banners, cards and notifications lead to what they promise', async ({
  phone,
  page,
  backend,
}) => {
  const lands = watch(phone);
  // The same kind of entry may be a link on one screen and a button on another, so either role
  // will do, and the first match is pressed.
  const link = (name: string | RegExp) =>
    page.getByRole('link', { name }).or(page.getByRole('button', { name })).first();
  await phone.openAs('long-time member');
  // Has to come before the first row, which opens Home, where a popup would cover the banner.
  await withoutPopups(phone);

  // Each row reads as a path: open the first screen with its params, press the name, and land on
  // the second screen with its words.
  const presses: [
    from: string,
    params: object | undefined,
    name: string | RegExp,
    to: string,
    words: string,
  ][] = [
    ['Home', undefined, '선케어 기획전', 'ShopEvent', '선케어'],
    ['Store', undefined, '쿠폰존', 'ShopEvent', '첫 구매 쿠폰 받기'],
    ['Search', undefined, '광고: 새로 들어온 브랜드', 'CommerceCategory', '메이크업'],
    ['EventBoard', undefined, '화장하는 동안', 'SpecialEvent', '쿠폰번호 복사'],
    ['EventPageChallenge', undefined, '미션 하러 가기', 'Search', '인기 검색어'],
    ['FeedMain', { hashTag: '피부고민' }, '올겨울 크림, 왼쪽? 오른쪽?', 'FeedDetail', '투표'],
    ['Notification', undefined, '보러 가기', 'EventDetail', '꼭 확인해 주세요'],
    ['Notification', undefined, '내 리뷰가 도움이 됐어요', 'CosmeticsDetail', '여행 갈 때 챙기려고'],
    ['Notification', undefined, '내 댓글을 좋아해요', 'ReplyPage', '저도 같은 생각이에요'],
    ['Notification', { tab: 'benefit' }, '새 메이크업 영상', 'VideoDetail', world.videos.all()[0]!.title],
  ];
  for (const [from, params, name, to, words] of presses) {
    await phone.go(from, params);
    await link(name).click();
    await lands(to, words);
    await phone.go('Matching');
  }
  expect(crashes(await backend.journal())).toEqual([]);
});
