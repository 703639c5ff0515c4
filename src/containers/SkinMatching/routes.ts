/*
 * Maps the names of the skin matching screens to their components and parameters. Each component
 * sits behind a dynamic import, so its module is asked for through lazy instead of being imported
 * with this table.
 */
import { lazy, type Screens } from '@/components/screens';
import { text } from '@/shared/links/fields';
import type { SkinMatchHistoryItem } from './history/history';
import type { ResultParams } from './result/data';

type SkinMatchingRoutes = {
  SkinMatching: undefined;
  SkinMatchingHistory: { from?: string } | undefined;
  /** `type` names the caller, for analytics. */
  SkinMatchingIntroduction: { skipInformation?: boolean; type?: string } | undefined;
  /**
   * Has no link entry below, unlike the history, the introduction and the guide, whose link fields
   * are read as text.
   */
  SkinMatchingResult: ResultParams | undefined;
  SkinMatchingSelect: { histories?: SkinMatchHistoryItem[] } | undefined;
  SkinTypeGuide: undefined;
};

export const routes: Screens<SkinMatchingRoutes> = {
  SkinMatching: lazy(() => import('./flow/FlowScreen')),
  SkinMatchingHistory: lazy(() => import('./history/HistoryScreen'), { link: { from: text } }),
  SkinMatchingIntroduction: lazy(() => import('./introduction/IntroductionScreen'), { link: { type: text } }),
  SkinMatchingResult: lazy(() => import('./result/ResultScreen')),
  SkinMatchingSelect: lazy(() => import('./history/SelectScreen')),
  SkinTypeGuide: lazy(() => import('./SkinTypeGuide'), { link: {} }),
};
