import { PlainScreen, type Screens } from '@/components/screens';

type ChallengesRoutes = {
  DailyGoodsEvent: object | undefined;
  EventHistory: object | undefined;
  EventHistoryDetail: object | undefined;
  EventPageChallenge: object | undefined;
  SubDailyGoodsEvent: object | undefined;
};

export const routes: Screens<ChallengesRoutes> = {
  DailyGoodsEvent: PlainScreen,
  EventHistory: PlainScreen,
  EventHistoryDetail: PlainScreen,
  EventPageChallenge: PlainScreen,
  SubDailyGoodsEvent: PlainScreen,
};
