/*
 * Lists the banners of the app by the numbered code list they belong to. `banner` fills a row with
 * defaults that show it to everybody, turns the route's parameters into JSON, and lets `more`
 * override any field because it is spread last; that is how some rows are limited to `showType`
 * 'new'. `codeList` then puts the rows under their list number. Event ids come from
 * `sampleEvents`, so banners and events share one source.
 */
import { sampleEvents } from '../events/drafts';
import type { CodeRow } from './rows';
import { codeList, json, type RowInput } from './rows';

/** `target` is the route that a banner opens, `parameters` what the route gets. */
const banner = (
  cdId: string,
  target: string,
  parameters: object = {},
  more: Partial<RowInput> = {},
): RowInput => ({
  cdId,
  cdNote: target,
  cdEtc1: json(parameters),
  showType: 'all',
  showOsType: 'all',
  hideAndroidVersion: '',
  hideIosVersion: '',
  ...more,
});

/**
 * Shared by the menu and the popup banner, so both open the same event. Their `target` is empty:
 * the link travels in the parameters, and ends up as JSON in `cdEtc1`.
 */
const matchingDiscount = { link: 'eventdetail', idx: sampleEvents.matchingDiscount };

/**
 * Made to be spread into `banner`: `toRank('2020')` supplies 'Rank' as the target and `{ cateId:
 * '2020' }` as the parameters. `as const` keeps it a pair, without which the compiler would refuse
 * the spread.
 */
const toRank = (cateId: string) => ['Rank', { cateId }] as const;

/** Banners: `cdId` names the picture. */
export const bannerCodes = (): CodeRow[] => [
  ...codeList(10046, [
    banner('full_lasting_tint', ...toRank('2020')),
    banner('full_skin_matching', 'SkinMatchingIntroduction'),
    banner('full_welcome', 'Matching', {}, { showType: 'new' }),
  ]),
  ...codeList(10030, [banner('top_new_cosmetics', ...toRank('E'))]),
  ...codeList(10025, [banner('noti_review_week', 'EventDetail', { idx: sampleEvents.reviews })]),
  ...codeList(10060, [banner('event_review_week', 'EventDetail', { idx: sampleEvents.reviews })]),
  ...codeList(20060, [banner('event_first_steps', 'EventBoard', {}, { showType: 'new' })]),
  ...codeList(10072, [banner('goods_suncare', ...toRank('8020'))]),
  ...codeList(10076, [
    banner('slide_lip_ranking.png', ...toRank('2020')),
    banner('slide_personal_color.png', 'PersonalColor'),
    banner('slide_sun_care.png', ...toRank('8020'), { hideAndroidVersion: 1 }),
  ]),
  ...codeList(10088, [banner('detail_skin_matching', 'SkinMatchingIntroduction')]),
  ...codeList(10092, [banner('invite_friends', 'InviteFriend')]),
  ...codeList(10095, [banner('feed_question_day', 'FeedWorryCategory')]),
  ...codeList(10102, [banner('search_new_cosmetics', ...toRank('E'))]),
  ...codeList(10103, [banner('color_result_lips', ...toRank('D'))]),
  ...codeList(10104, [banner('home_color_ranking', ...toRank('D'))]),
  ...codeList(10051, [banner('brand_stories', ...toRank('C'))]),
  ...codeList(10122, [banner('face_match_result', 'Matching', { showType: 'all', showOsType: 'all' })]),
  ...codeList(10130, [banner('product_free_delivery', 'Store')]),
  ...codeList(10131, [banner('tip_daily_event', '', { showType: 'all', showOsType: 'all' })]),
  ...codeList(10141, [banner('matching_result_serum', ...toRank('4030'))]),
  ...codeList(10145, [
    banner('matching_discount_tip', '', { showType: 'all', showOsType: 'all' }, { cdNm: 'Y', ord: 0 }),
    banner('matching_discount_menu', '', matchingDiscount, { cdNm: '매칭할인', ord: 1 }),
    banner('matching_discount_popup', '', matchingDiscount, { cdNm: '매칭할인팝업배너', ord: 2 }),
  ]),
];
