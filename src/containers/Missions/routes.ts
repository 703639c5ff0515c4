import { lazy, type Screens } from '@/components/screens';

type MissionsRoutes = {
  MatchOnboarding: undefined;
  OnBoardingEventPage: undefined;
};

export const routes: Screens<MissionsRoutes> = {
  MatchOnboarding: lazy(() => import('./onboarding/MatchOnboarding')),
  OnBoardingEventPage: lazy(() => import('./attendance/OnBoardingDailyEvent')),
};
