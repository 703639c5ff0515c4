/*
 * Holds what the multi-tab page knows about its tabs, with the helpers that read it.
 * `MULTI_TAB_INFO` is the shared table: the tab bar takes its titles from it and the click log its
 * event names, both by the same key. Apart from that, `useBusy` keeps one flag for each named job.
 */
import { useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { goodsOptionLog } from '@/entities/cosmetic/options/logs';
import type { CosmeticInfo } from '@/entities/cosmetic/options/rules';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import type { Subject } from '../model/logs';

export const PLACE = 'CosmeticsMultiTab';

export const tabHeight = unit2x(44);
export const videoHeight = unit2x(202.5);
export const smallVideoHeight = unit2x(112);

export const MULTI_TAB_INFO = {
  video: {
    // A missing count is shown as 0, so the title ends in a number either way.
    getTitle: ({ rCnt }: CosmeticInfo) => `${t('CosmeticsDetail/tabTitle/video')} ${rCnt ?? 0}`,
    isLargeVideo: true,
    showOptionSelectModal: true,
    event: 'Cosmetics_click_video',
  },
  review: {
    getTitle: ({ reviews }: CosmeticInfo) => `${t('CosmeticsDetail/tabTitle/review')} ${reviews ?? 0}`,
    isLargeVideo: false,
    showOptionSelectModal: true,
    event: 'cosmetics_click_rozozareview',
  },
  detail: {
    // Takes the cosmetic without using it, so that `getTabBarProps` can call `getTitle` alike for
    // each key.
    getTitle: (_cosmetic: CosmeticInfo) => t('CosmeticsDetail/tabTitle/detail'),
    isLargeVideo: false,
    showOptionSelectModal: false,
    event: 'Cosmetics_click_productimage',
  },
};

/**
 * Follows the table by itself, but the order of the tabs is written out in `getTabBarProps`, so a
 * new entry must be added there as well to be shown.
 */
export type MultiTabKey = keyof typeof MULTI_TAB_INFO;
export type MultiTab = { key: MultiTabKey; title: string };

/** The detail tab is only for cosmetics that have such pictures. */
export const getTabBarProps = (cosmetic: CosmeticInfo): MultiTab[] =>
  (['video', 'review', 'detail'] as const)
    .filter((key) => key !== 'detail' || cosmetic.goodsNote)
    .map((key) => ({ key, title: MULTI_TAB_INFO[key].getTitle(cosmetic) }));

/**
 * For the video tab the event name is sent again as `ce_name`, with a type; for other keys the
 * spread of `false` adds nothing.
 */
export function onClickUpperTabLog(key: MultiTabKey, { cosmetic, chasu, optionName }: Subject) {
  const { event } = MULTI_TAB_INFO[key];
  logEvent(event, {
    ...goodsOptionLog(cosmetic, chasu),
    place: PLACE,
    option_name: optionName,
    ...(key === 'video' && { ce_name: event, type: 'tab' }),
  });
}

const MULTI_TAB_BUSY_KEY = ['tab', 'tabInitialize', 'video', 'review', 'detail'] as const;

type BusyKey = (typeof MULTI_TAB_BUSY_KEY)[number];

/** Which of the page's jobs are in work. */
export function useBusy() {
  // A job that was never started has no entry and reads as undefined, which counts as not working.
  const [working, setWorking] = useState<Partial<Record<BusyKey, boolean>>>({});
  return {
    working,
    // Builds on the latest state, so `work('tab')` and `work('video')` called in one go both stay.
    // These are flags and not counters: after two calls of `work`, one `rest` ends the job.
    work: (name: BusyKey) => setWorking((all) => ({ ...all, [name]: true })),
    rest: (name: BusyKey) => setWorking((all) => ({ ...all, [name]: false })),
  };
}
