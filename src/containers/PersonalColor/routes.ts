import { lazy, type Screens } from '@/components/screens';
import { text } from '@/shared/links/fields';
import type { PersonalColorHistoryItem } from './history/items';

type PersonalColorRoutes = {
  /** `type` and `from` are for analytics. */
  PersonalColor: { skipIntro?: boolean; type?: string } | undefined;
  PersonalColorError: undefined;
  PersonalColorHistory: { from?: string } | undefined;
  /** Without the id of a stored result it shows the one that the test's client holds. */
  PersonalColorResult: { id?: number } | undefined;
  PersonalColorSelect: { histories?: PersonalColorHistoryItem[] } | undefined;
};

export const routes: Screens<PersonalColorRoutes> = {
  PersonalColor: lazy(() => import('./entry/PersonalColorScreen'), { link: { type: text } }),
  PersonalColorError: lazy(() => import('./PersonalColorErrorScreen')),
  PersonalColorHistory: lazy(() => import('./history/PersonalColorHistoryScreen'), { link: { from: text } }),
  PersonalColorResult: lazy(() => import('./report/PersonalColorResultScreen')),
  PersonalColorSelect: lazy(() => import('./history/PersonalColorSelectScreen')),
};
