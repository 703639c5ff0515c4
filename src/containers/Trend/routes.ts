import { lazy, type Screens } from '@/components/screens';
import { flag, text, whole } from '@/shared/links/fields';
import type { TrendApplyFormParams } from './apply/application';

type TrendRoutes = {
  /** "open" starts on the campaigns that take applications. */
  Trend: { trendTab?: string } | undefined;
  /** A push about a comment names it as `bIdx`, and its thread as `upIdx`. */
  TrendDetail: { trendId?: number; push?: unknown; upIdx?: number; bIdx?: number } | undefined;
  TrendApplyForm: TrendApplyFormParams | undefined;
  /** The kind of the trend that was applied for just now. */
  TrendStatus: { appliedTrendType?: string } | undefined;
};

export const routes: Screens<TrendRoutes> = {
  Trend: lazy(() => import('./list/TrendList'), { link: { trendTab: text } }),
  TrendDetail: lazy(() => import('./detail/TrendDetail'), {
    link: { trendId: whole, push: flag, upIdx: whole, bIdx: whole },
  }),
  TrendApplyForm: lazy(() => import('./apply/TrendApplyForm')),
  TrendStatus: lazy(() => import('./status/TrendStatus'), { link: {} }),
};
