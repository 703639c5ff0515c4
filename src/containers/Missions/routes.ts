/*
 * Registers the two mission pages; neither takes params, and each is imported lazily with an empty
 * link setting.
 */
import { lazy, type Screens } from '@/components/screens';

type MissionsRoutes = {
  MatchOnboarding: undefined;
  OnBoardingEventPage: undefined;
};

export const routes: Screens<MissionsRoutes> = {
  MatchOnboarding: lazy(() => import('./onboarding/MatchOnboarding'), { link: {} }),
  OnBoardingEventPage: lazy(() => import('./attendance/OnBoardingDailyEvent'), { link: {} }),
};
