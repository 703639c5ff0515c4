import type { EventRecord } from '@/api/endpoints/events';
import { lazy, type Screens } from '@/components/screens';

export interface EventDetailParams {
  idx?: number | string;
  /** As the opener knew it: "M" loads the event's own address. */
  stsCd?: string;
  /** With a comment, the comments open at once. */
  fromPush?: boolean;
  pivotCommentIndex?: number | string;
  isPivotCommentReply?: boolean;
}

type EventsRoutes = {
  /** An event that is on the board opens in its place. */
  EventBoard: { idx?: number | string } | undefined;
  EventDetail: EventDetailParams | undefined;
  EventApply: { tab?: 'all' | 'reg' | 'win' } | undefined;
  EventResult: { idx?: number; suggestEvents?: EventRecord[] } | undefined;
  FortuneCookieEvent: undefined;
  CosmeticBattle: { contentIdx?: number; initScrollToIndex?: number } | undefined;
  SpecialEvent: undefined;
  CollaborationEvent: undefined;
  RouletteEvent: undefined;
};

export const routes: Screens<EventsRoutes> = {
  EventBoard: lazy(() => import('./board/EventBoard')),
  EventDetail: lazy(() => import('./detail/EventDetail')),
  EventApply: lazy(() => import('./applications/EventApply')),
  EventResult: lazy(() => import('./result/EventResult')),
  FortuneCookieEvent: lazy(() => import('./fortuneCookie/FortuneCookieEvent')),
  CosmeticBattle: lazy(() => import('./battle/CosmeticBattle')),
  SpecialEvent: lazy(() => import('./partners/music/SpecialEvent')),
  CollaborationEvent: lazy(() => import('./partners/fashion/CollaborationEvent')),
  RouletteEvent: lazy(() => import('./roulette/RouletteEvent')),
};
