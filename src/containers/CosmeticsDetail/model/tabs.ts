/*
 * Defines the tabs of a cosmetic's page, their log names and the choice of the first one. TABS is
 * the source of both the order and the TabKey type, so a key added there must also get a name in
 * TAB_LOG before the code compiles.
 */
import { DEFAULT_TAB } from '@/store/constants/cosmetics';

const TABS = [
  { key: 'basic', label: '기본 정보' },
  { key: 'ingredient', label: '성분' },
  { key: 'rozozaReview', label: '리뷰' },
  { key: 'youtubeReview', label: '영상' },
] as const;

export type TabKey = (typeof TABS)[number]['key'];

/** What was tapped in the header, under the tab that it leads to. */
export interface HeaderSelectContent {
  rozozaReview: { reviewId: number } | null;
  youtubeReview: { sec: number; videoId: string; memId: number; movId: number } | null;
}

/**
 * The tab fixes the type of the content: 'rozozaReview' takes a review id or null, never a video.
 */
export type OnClickHeaderContent = <Tab extends keyof HeaderSelectContent>(
  tab: Tab,
  content: HeaderSelectContent[Tab],
) => void;

export const TAB_LOG: Record<TabKey, string> = {
  basic: 'information',
  ingredient: 'ingredients',
  rozozaReview: 'review',
  youtubeReview: 'video',
};

export const cosmeticMainTab = (isPossibleCosmeticMatching: boolean) =>
  TABS.filter(({ key }) => isPossibleCosmeticMatching || key !== 'ingredient');

/**
 * Searches only the tabs on offer: 'ingredient' gives DEFAULT_TAB when matching is not possible,
 * as do null and unknown keys.
 */
export const firstTab = (wanted: string | null | undefined, isPossibleCosmeticMatching: boolean): TabKey =>
  cosmeticMainTab(isPossibleCosmeticMatching).find(({ key }) => key === wanted)?.key ?? DEFAULT_TAB;

/**
 * 999 stays '999'; 1000 becomes '999+'.
 */
export const getTabCountText = (count: number) => (count > 999 ? '999+' : String(count));
