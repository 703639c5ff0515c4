import { PlainScreen, type Screens } from '@/components/screens';

type EventsRoutes = {
  CosmeticBattle: object | undefined;
  EventApply: object | undefined;
  EventBoard: object | undefined;
  EventDetail: object | undefined;
  EventResult: object | undefined;
  FortuneCookieEvent: object | undefined;
  RouletteEvent: object | undefined;
};

export const routes: Screens<EventsRoutes> = {
  CosmeticBattle: PlainScreen,
  EventApply: PlainScreen,
  EventBoard: PlainScreen,
  EventDetail: PlainScreen,
  EventResult: PlainScreen,
  FortuneCookieEvent: PlainScreen,
  RouletteEvent: PlainScreen,
};
