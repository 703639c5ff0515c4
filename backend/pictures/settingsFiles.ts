/*
 * Builds the contents of the settings files, keyed by name without an ending. Each entry is a
 * function, so that what depends on the clock or the world is worked out when the file is asked
 * for. Some are put together here, while others come ready-made from the world's modules.
 */
import { DAY } from '../time';
import { now, stamp, world } from '../world';
import { sampleEvents } from '../world/events/drafts';
import { COOKIE, fortuneCookieFile } from '../world/events/fortunes';
import { fashionEventFile, musicEventFile } from '../world/events/partners';
import { reviewCategoryResources, reviewNotices } from '../world/reviewGuides';
import { couponLayouts } from '../world/shop/exhibitions';
import { skinQuestionFile, skinScoreRangeFile } from '../world/skinTexts';
import { cookieAnimation } from './events/cookieAnimation';
import { inviteFriendEvent } from './invitations';
import { missionSettingsFiles } from './missions';

/**
 * The order is that of Unicode, where each initial covers 588 syllables (21 vowels times 28
 * endings). 나 is 1176 after the first syllable, and 1176 / 588 = 2 gives ㄴ. Words that don't start
 * with a Hangul syllable fall outside the string and go under "#".
 */
const initials = 'ㄱㄲㄴㄷㄸㄹㅁㅂㅃㅅㅆㅇㅈㅉㅊㅋㅌㅍㅎ';

/** The first consonant of a Korean word, under which an index lists it. */
const initialOf = (word: string) => initials[Math.floor((word.charCodeAt(0) - 0xac00) / 588)] ?? '#';

function brandIndex() {
  // The sorting comes first because the groups rely on it: a Set keeps the order of first
  // appearance, so the keys follow the sorted names, and so do the names within each group.
  const names = world.brands
    .all()
    .map(({ name }) => name)
    .sort((a, b) => a.localeCompare(b, 'ko'));
  return [...new Set(names.map(initialOf))].map((key) => ({
    key,
    data: names.filter((name) => initialOf(name) === key),
  }));
}

const MONTH = 30 * DAY;

/** The last toner has a banner of its own these months. */
function targetEvent() {
  // At least one cosmetic of this category must have `flags` above 0, or taking the result apart
  // throws.
  const { shopId, goodsNo } = world.cosmetics.where('categoryId', 4010).findLast(({ flags }) => flags > 0)!;
  // The period is counted from the present at each call, so it reaches a month either way and
  // doesn't run out.
  const [start, end] = [stamp(now() - MONTH), stamp(now() + MONTH)];
  const banners = { cosmeticBanner: 'target_toner.png', matchingBanner: 'target_toner.png' };
  return {
    eventStartDate: start,
    eventEndDate: end,
    eventStartDateQA: start,
    eventEndDateQA: end,
    cosmetics: { [`${shopId}${goodsNo}`]: { link: 'vellumix://share?qiv_link=commerceHome', ...banners } },
  };
}

/** Files with which the operators steer the app from the content network. */
export const settingsFiles: Record<string, () => unknown> = {
  start: () => ({
    serverStatus: 'online',
    maintenanceMsg: '',
    maintenancePage: '',
    startCount: 1_000_000,
    endCount: 2_923_161,
  }),
  brand: brandIndex,
  ...missionSettingsFiles,
  inviteFriendEvent,
  // The text is there although the notice is off, so switching it on takes just `show`.
  pointNotiAlert: () => ({
    show: false,
    content: ['포인트 전환을 점검하고 있어요.', '잠시 후 다시 이용해 주세요.'],
  }),
  reviewCategory: () => reviewCategoryResources(world.categories.all()),
  reviewNotice: () => reviewNotices,
  targetEvent,
  skinMatchingQuestion: () => skinQuestionFile,
  skinMatchingScoreRange_1: () => skinScoreRangeFile,
  // Both environments get the same event.
  event_match_discount: () => [{ dev: sampleEvents.matchingDiscount, prod: sampleEvents.matchingDiscount }],
  [`fortuneCookie_${COOKIE}`]: fortuneCookieFile,
  fortuneCookieAnimation: cookieAnimation,
  genieEvent: musicEventFile,
  collaborationEvent: fashionEventFile,
  shopEventCouponLayout: () => couponLayouts,
};
