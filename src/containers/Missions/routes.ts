import { PlainScreen, type Screens } from '@/components/screens';

type MissionsRoutes = {
  MatchOnboarding: object | undefined;
  OnBoardingEventPage: object | undefined;
};

export const routes: Screens<MissionsRoutes> = {
  MatchOnboarding: PlainScreen,
  OnBoardingEventPage: PlainScreen,
};
