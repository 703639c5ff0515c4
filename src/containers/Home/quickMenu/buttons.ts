/*
 * Builds the quick menu's buttons and picks the tooltip's picture out of the server's code rows.
 * `getQuickMenu` starts from the built-in definitions, lets the discount row rename or remove its
 * button, drops the hidden ones and then inserts the server's own shortcuts one by one. Nothing is
 * kept between calls, so a caller that wants a stable array has to memoize it.
 */
import type { EventParams } from '@/api/logging/analytics';
import { redDotNames } from '@/components/RedDot/names';
import { isJudge } from '@/config/environment';
import { dailyCheckEvent } from '@/entities/mission/dailyEvents';
import { findLink } from '@/shared/links/findLink';
import type { PushLink } from '@/shared/links/pushLink';
import { isForMe, type Audience } from '@/store/constants/banners';
import type { CommonCodeRow } from '@/store/constants/codes';
import { t } from '@/store/texts';
import { makeBannerImageUrl } from '@/store/urls/media';
import { merge } from '@/store/utils/lists';
import { safeJsonParse } from '@/store/utils/parse';
import { validate, type Schema } from '@/store/validators/schema';

export interface QuickMenuButton {
  title: string;
  page: string;
  /** With a `link` in them, that link opens in place of the page. */
  params?: PushLink;
  logName?: string;
  logParams?: EventParams;
  isHide?: boolean;
  /** The key of a local one is "name@version". */
  redDot?: { isServer: boolean; key: string };
  feedRedDot?: boolean;
  highlight?: boolean;
}

type Rows = readonly CommonCodeRow[];

export const MATCHING_QUICK_MENU_KEY = 'home/quickMenu/matchingDiscount';
export const DAILY_EVENT_PAGE = 'OnBoardingEventPage';

export const isDailyEventOpen = () => Boolean(dailyCheckEvent.openedEvent()) && !isJudge();

/**
 * `more` is spread last, so it can replace any of the defaults, the log fields included.
 */
const toQuickMenuButton = (
  key: string,
  page: string,
  type: string,
  more?: Partial<QuickMenuButton>,
): QuickMenuButton => ({
  title: t(key),
  page,
  params: {},
  logName: 'Home_click_shortcut',
  logParams: { type },
  ...more,
});

/**
 * A function and not a constant, because the texts and the state of the daily event are read anew
 * on each call.
 */
export const getButtonDefinition = () => [
  toQuickMenuButton(MATCHING_QUICK_MENU_KEY, 'EventDetail', 'MatchingDiscountEvent'),
  toQuickMenuButton('feed', 'Feed', 'Feed', { feedRedDot: true }),
  toQuickMenuButton('home/shortCut/trend', 'Trend', 'Trend', {
    redDot: { isServer: true, key: redDotNames.trendNew },
  }),
  toQuickMenuButton('dailyEvent', DAILY_EVENT_PAGE, DAILY_EVENT_PAGE, { isHide: !isDailyEventOpen() }),
  toQuickMenuButton('quickMenu6', 'EventBoard', 'Event'),
];

/** The server names the matching discount and says where it leads, or it has no shortcut. */
export function reflectMatchingDeal(rows: Rows, buttons: readonly QuickMenuButton[]) {
  const row = rows.find(({ ord }) => ord === 1);
  // With `flatMap` an empty array removes a button and an object keeps or replaces it. A missing
  // row is treated like one whose `useYn` is not 'Y'.
  return buttons.flatMap((button) => {
    // The button is known by its translated title, so the list must have been built with the same
    // texts that `t` gives now.
    if (button.title !== t(MATCHING_QUICK_MENU_KEY)) return button;
    if (row?.useYn !== 'Y') return [];
    return {
      ...button,
      title: row.cdNm ?? '',
      params: safeJsonParse<PushLink | undefined>(row.cdEtc1),
      highlight: true,
    };
  });
}

const serverButton: Schema = [
  ['title', 'string'],
  ['pushLink', [['link', 'string']]],
  [
    'redDot',
    [
      ['isServer', false],
      ['key', 'string'],
    ],
  ],
];

function readServerButton({ cdItem }: CommonCodeRow): QuickMenuButton | undefined {
  const written = safeJsonParse<QuickMenuButton & { pushLink: PushLink }>(cdItem);
  // Must come before the destructuring below, which would throw on a row without a `pushLink`.
  if (!validate(written, serverButton)) return undefined;
  const {
    pushLink: { link = '', ...fields },
    ...button
  } = written;
  // A link that `findLink` doesn't know gives undefined, and the row is then skipped. The page is
  // taken from the entry found, even if the row brought a `page` of its own.
  const entry = findLink(link);
  return (
    entry && {
      ...button,
      page: entry.page,
      params: { ...entry.onCreateNavigationOption?.(undefined, fields, '') },
    }
  );
}

/**
 * Hidden buttons go before the merging, so `ord` counts among visible ones. Rows are inserted in
 * turn, each into the list so far: of two rows with `ord` 0 the later ends up first. A row without
 * `ord` counts as 0.
 */
export const getQuickMenu = (matchingRows: Rows, serverRows: Rows) =>
  serverRows.reduce(
    (buttons, row) => {
      const button = readServerButton(row);
      return button ? merge([button], row.ord ?? 0, buttons) : buttons;
    },
    reflectMatchingDeal(matchingRows, getButtonDefinition()).filter(({ isHide }) => !isHide),
  );

/** The picture of the first row that this person may see. */
export function getToolTipUrl(rows: Rows) {
  // `filter` makes a new array, so sorting leaves the caller's rows in their order. `row` is
  // undefined when no row fits this person.
  const [row] = rows
    .filter(({ cdEtc1 }) => isForMe(safeJsonParse<Audience>(cdEtc1, {})))
    .sort((a, b) => (a.ord ?? 0) - (b.ord ?? 0));
  // `isAvailable` counts the rows before the filter, so it can be true while `imagePath` is empty.
  return {
    isAvailable: rows.length > 0,
    imagePath: row?.cdId ? makeBannerImageUrl(row.cdId) : '',
    imageName: row?.cdId,
    isCosmeticMatchingTooltip: row?.cdNm === 'Y',
  };
}
