/*
 * Runs links through the real tables and readers and looks at the navigation actions that come
 * out. The navigation ref, the store and the opener are replaced, so a move ends as a call of
 * `mockDispatch`, which `moves` turns into short texts and then empties. The routes are imported
 * only for their effect: the navigator's route list starts empty, and without it no page could be
 * opened. The later tests cover versions, queries, shared addresses, typed links, app links and
 * banners.
 */
import '@/app/routes';
import { opener } from '@/platform/opener';
import { navigationRef } from '@/store/navigation';
import { dispatchStore } from '@/store/rootStore';
import { moveToLink, moveToStringifiedPushLink_legacy, parseLink } from './appLinks';
import { readDeepLink } from './attribution';
import { navigatePage } from './bannerLinks';
import { openNotificationLink } from './openLink';
import { readOutsideLink } from './outsideLink';
import type { PushLink } from './pushLink';
import { getSchemeDeeplink } from './shareScheme';
import { loadPage } from './typedLinks';
import { getParamsFromURL } from './urlQuery';
import { checkVersionForUpdate } from './versions';

/**
 * Jest lifts the `jest.mock` calls above the imports and lets their factories use outer variables
 * only when the names start with "mock".
 */
const mockDispatch = jest.fn();
jest.mock('@/store/navigation', () => ({
  navigationRef: {
    // `appNavigator` drops its actions while the ref isn't ready, so this has to be true for moves
    // to show up.
    isReady: () => true,
    getRootState: () => undefined,
    // The wrapper looks `mockDispatch` up at the time of the call; the factory itself can run
    // before that constant has its value.
    dispatch: (action: unknown) => mockDispatch(action),
  },
}));
jest.mock('@/store/rootStore', () => ({ dispatchStore: jest.fn(), getRootStoreState: () => undefined }));
jest.mock('@/platform/opener', () => ({ opener: { open: jest.fn(async () => true) } }));

type Action = { type: string; payload: { name: string; params?: object } };

/** The moves since the last look, as "PUSH Search" and the parameters. */
function moves() {
  // Each call has one argument, the action, so flattening the calls gives the list of actions.
  const actions = mockDispatch.mock.calls.flat() as Action[];
  const made = actions.map(({ type, payload }) => [`${type} ${payload.name}`, payload.params ?? {}]);
  // Emptying the mock lets a test look several times and see only what is new.
  mockDispatch.mockClear();
  return made;
}

const open = (link: PushLink, currentRoute = 'Home') =>
  openNotificationLink(undefined, link, currentRoute, navigationRef);

// This clears the recorded calls but keeps the implementations, so `opener.open` still resolves to
// true.
beforeEach(() => jest.clearAllMocks());

// Names are tried in the table first and then among the routes: 'brand' isn't in the table and
// opens the route Brand in spite of its small letter. The same link without `brandNo` ends on
// Matching, as `productDetail` does without its `productId`. The name 'constructor' must not find
// anything that objects inherit. Of the version rows only the Android one asks for an update, and
// it does so before the web branch is reached.
test.each<[PushLink, string, object]>([
  [
    { link: 'product', shopId: '1', goodsNo: 2, push_id: 'p7' },
    'PUSH CosmeticsDetail',
    { shopId: 1, goodsNo: 2, selectedOpt: 0, keyword: 'p7', ditc: 'P' },
  ],
  [
    { link: 'video', memId: 'a', movId: 'b', upIdx: 5, bIdx: '9', push: 'Y' },
    'PUSH VideoDetail',
    { item: { memId: 'a', movId: 'b', pivotCommentIndex: 5, isPivotCommentReply: true }, fromPush: true },
  ],
  [
    { link: 'video', memId: 1, movId: 2, upIdx: 5, bIdx: 5 },
    'PUSH VideoDetail',
    { item: expect.objectContaining({ isPivotCommentReply: false }), fromPush: false },
  ],
  [{ link: 'image_feeds', feedId: '3' }, 'PUSH NewFeedDetail', { feedId: 3, upIdx: 0, fromPush: false }],
  [{ link: 'eventChallenge', id: '4' }, 'NAVIGATE EventPageChallenge', { id: 4 }],
  [
    { link: 'commerceCategory', categoryId: '8', discount: 'TRUE' },
    'PUSH CommerceCategory',
    { categoryId: 8, discount: true, freeShipping: false },
  ],
  [
    { link: 'search_keyword', targetIdx: 2, searchText: '립' },
    'PUSH Search',
    { contentType: 2, searchText: '립', directSearch: '립' },
  ],
  [{ link: 'search_keyword' }, 'PUSH Search', { contentType: 0, searchText: '' }],
  [{ link: 'web', androidVersion: '99.0.0' }, 'NAVIGATE RecommendAppUpdate', {}],
  [{ link: 'rank', iosVersion: '99.0.0' }, 'NAVIGATE Rank', {}],
  [{ link: 'unheard of' }, 'NAVIGATE Matching', {}],
  [{ link: 'brand', brandNo: '3', url: 'https://a.example' }, 'NAVIGATE Brand', { brandNo: 3 }],
  [{ link: 'Brand' }, 'NAVIGATE Matching', {}],
  [{ link: 'Payment' }, 'NAVIGATE Matching', {}],
  [{ link: 'constructor' }, 'NAVIGATE Matching', {}],
  [{ link: 'productDetail' }, 'NAVIGATE Matching', {}],
])('%j moves by %s', (link, move, params) => {
  open(link);
  // Exactly one move is allowed, but it may carry more parameters than the row names.
  expect(moves()).toEqual([[move, expect.objectContaining(params)]]);
});

test('a link that leads nowhere new moves nothing', () => {
  // Matching is where unreadable links end, so a person who is already there stays put.
  open({ link: 'unheard of' }, 'Matching');
  expect(moves()).toEqual([]);
  // This entry has `replaceWhenSamePage`, so the open challenge gives way to the new one.
  open({ link: 'eventChallenge' }, 'EventPageChallenge');
  expect(moves()[0]?.[0]).toBe('REPLACE EventPageChallenge');
});

test('web links open outside the app, without an address the home page', () => {
  open({ link: 'web', target: 'https://shop.example' });
  open({ link: 'web' });
  expect(jest.mocked(opener.open).mock.calls).toEqual([
    ['https://shop.example'],
    [expect.stringMatching(/web$/)],
  ]);
});

// Three spellings of one request. Inside the app a `web` link goes to the opener, but the same
// link from outside must stay in the viewer, and `newPage` must not get through to the route.
test.each<PushLink>([
  { link: 'web', target: 'https://shop.example' },
  { type: 'openUri', uri: 'https://shop.example' },
  { type: 'navigation', page: 'WebViewer', args: '{"url":"https://shop.example","newPage":"true"}' },
])('from outside %j opens in the viewer', (link) => {
  loadPage(readOutsideLink(link), navigationRef);
  expect(moves()).toEqual([[expect.stringMatching(/ WebViewer$/), { url: 'https://shop.example' }]]);
  expect(opener.open).not.toHaveBeenCalled();
});

// Parts compare as numbers, so 1.10.0 is newer than 1.9.0, though as text it would sort lower. A
// missing part counts as 0, which makes 1.2 equal to 1.2.0, and an empty requirement asks for
// nothing.
test.each([
  ['2.0.0', '1.9.9', true],
  ['1.10.0', '1.9.0', true],
  ['1.2', '1.1.5', true],
  ['1.2', '1.2.0', false],
  ['1.2.3', '1.2.3', false],
  ['', '1.0.0', false],
])('version %j against %s: newer %s', (required, current, newer) => {
  expect(checkVersionForUpdate(required, current)).toBe(newer);
});

// One broken pair spoils the whole query: `a=1&b` gives undefined and not { a: '1' }.
test.each([
  ['https://go.example/?b=1&name=%EB%A6%BD', { b: '1', name: '립' }],
  ['https://go.example/', undefined],
  ['https://go.example/?a=1&b', undefined],
  ['https://go.example/?a=1=2', undefined],
  ['https://go.example/?a=%E0%A4%A', undefined],
])('the query of %s', (url, query) => {
  expect(getParamsFromURL(url)).toEqual(query);
});

// The last row holds the characters that have a meaning in addresses; they must survive the way
// out and back.
test.each<[PushLink, string]>([
  [
    { link: 'product', shopId: 1, goodsNo: 2 },
    'vellumix://share?qiv_link=product&qiv_shopId=1&qiv_goodsNo=2',
  ],
  [{}, 'vellumix://share'],
  [
    { link: 'webViewer', title: '100% 립 & "틴트" = 봄?', url: 'https://a.example/?b=1&c=2#d' },
    expect.any(String),
  ],
])('%j arrives as it was shared', (link, address) => {
  expect(getSchemeDeeplink(link)).toEqual(address);
  // An address carries only text, so a `shopId` of 1 comes back as '1'.
  const texts = Object.fromEntries(Object.entries(link).map(([key, value]) => [key, String(value)]));
  const arrived = readDeepLink(getSchemeDeeplink(link));
  expect(arrived?.navigateParam ?? {}).toEqual(texts);
  expect(arrived?.page).toBe(link.link);
});

// The bracketed record says lip and the prefixed field says eye, so the keyword ends up as eye.
test('a deep link may carry a record in brackets; the prefixed fields win', () => {
  const value = encodeURIComponent('{[page]-[Search],[keyword]-[lip]}');
  expect(readDeepLink(`https://go.example/?deep_link_value=${value}&qiv_keyword=eye`)).toEqual({
    page: 'Search',
    navigateParam: { page: 'Search', keyword: 'eye' },
    inviteCode: '',
    isPushLink: false,
  });
  const viewer = readDeepLink(
    'vellumix://share?qiv_page=WebViewer&qiv_url=https%3A%2F%2Fa.example&qiv_newPage=true',
  );
  expect(viewer?.navigateParam).toEqual({ page: 'WebViewer', url: 'https://a.example' });
  // A value without brackets is no record, and with no prefixed fields either there is nothing to
  // read.
  expect(readDeepLink('https://go.example/?deep_link_value=Search')).toBeUndefined();
});

test('typed links, and records that may be either form', () => {
  // With both a `type` and a `link` the type decides, so this opens the tabs and not Rank.
  loadPage({ type: 'cosmeticsMultiTab', link: 'rank', shopId: '1', goodsNo: '2' }, navigationRef);
  loadPage({ type: 'search', category: '1', keyword: '립' }, navigationRef);
  loadPage({ type: 'unheard of' }, navigationRef);
  loadPage({ link: 'rank' }, navigationRef);
  // Nothing given makes no move, which is why five calls leave four moves.
  loadPage(undefined, navigationRef);
  expect(moves()).toEqual([
    [
      'PUSH CosmeticsMultiTab',
      expect.objectContaining({ shopId: 1, goodsNo: 2, optionId: 0, initialTab: 'video' }),
    ],
    ['PUSH Search', { searchText: '립', contentType: 1, directSearch: '립', canBack: false }],
    ['NAVIGATE Matching', {}],
    ['NAVIGATE Rank', {}],
  ]);
});

test('app links: three quick taps make one move', () => {
  jest.useFakeTimers();
  const video = 'app://video?memId=1&movId=2&broken';
  // The taps fall at 0, 100 and 200 ms. At 449 ms nothing has moved, and at 450 ms the single move
  // comes, so the wait of 250 ms starts again with each tap.
  for (const wait of [100, 100, 249]) {
    // The extra `item` is merged into the one built from the link: `movId` is still there beside
    // `sec`. The stray word `broken` in the address doesn't stop the link.
    moveToLink(video, { item: { sec: 3 } });
    jest.advanceTimersByTime(wait);
  }
  expect(moves()).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(moves()).toEqual([
    ['PUSH VideoDetail', expect.objectContaining({ item: expect.objectContaining({ movId: '2', sec: 3 }) })],
  ]);

  // The table would push this page; the move named by the caller wins.
  moveToLink('app://pageView?contentId=7', 'navigate', { shareImageUri: 'a.png' });
  jest.runAllTimers();
  expect(moves()).toEqual([['NAVIGATE PageView', { contentId: '7', shareImageUri: 'a.png' }]]);

  expect(parseLink('app://unheard')).toBeUndefined();
  expect(parseLink('https://shop.example')).toBeUndefined();
  jest.useRealTimers();
});

// Eight calls leave four moves. Text that is no JSON moves nothing, and neither does the page
// BeautyClassDetail without an address.
test('links and pages of banners', () => {
  const theme = jest.fn();
  moveToStringifiedPushLink_legacy('{"link":"product","shopId":1,"goodsNo":2}', 'navigate');
  moveToStringifiedPushLink_legacy('no JSON');
  navigatePage(navigationRef, '', '', '{"link":"rank"}');
  navigatePage(navigationRef, 'Rank', '', '{"cateId":"2020"}');
  navigatePage(navigationRef, 'WebViewer_old', 'https://a.example', '제목');
  navigatePage(navigationRef, 'BeautyClassDetail', '', '');
  navigatePage(navigationRef, 'Rank', '', 'no JSON');
  // With Home already open nothing navigates: the theme goes to the callback as the number 12, and
  // the scroll target goes to the store.
  navigatePage(navigationRef, 'Home', '', '{"themeId":"12","scrollTo":"B"}', 'Home', theme);
  expect(moves()).toEqual([
    ['NAVIGATE CosmeticsDetail', expect.objectContaining({ shopId: 1, goodsNo: 2 })],
    ['NAVIGATE Rank', {}],
    ['NAVIGATE Rank', { cateId: '2020' }],
    ['NAVIGATE WebViewer', { url: 'https://a.example', title: '제목' }],
  ]);
  expect(theme).toHaveBeenCalledWith(12);
  expect(dispatchStore).toHaveBeenCalledWith(expect.objectContaining({ data: { scrollTo: 'B' } }));
});
