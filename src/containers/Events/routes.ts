/*
 * Declares the event screens: which params each one takes, how a link's fields are read into them,
 * and which module holds the screen. The import of a screen sits inside a function, so its code is
 * not loaded along with this table. A param that links should carry needs both its type and a
 * reader under `link`.
 */
import type { EventRecord } from '@/api/endpoints/events';
import { lazy, type Screens } from '@/components/screens';
import { flag, id, oneOf, text, whole } from '@/shared/links/fields';

export interface EventDetailParams {
  idx?: number | string;
  /** As the opener knew it: "M" loads the event's own address. */
  stsCd?: string;
  /** With a comment, the comments open at once. */
  fromPush?: boolean;
  /**
   * The comment to start from; isPivotCommentReply tells whether it is a reply.
   */
  pivotCommentIndex?: number | string;
  isPivotCommentReply?: boolean;
}

type EventsRoutes = {
  /** An event that is on the board opens in its place. */
  EventBoard: { idx?: number | string } | undefined;
  EventDetail: EventDetailParams | undefined;
  /**
   * The three values are repeated in the `oneOf` reader below; keep both lists the same.
   */
  EventApply: { tab?: 'all' | 'reg' | 'win' } | undefined;
  /**
   * suggestEvents has no link reader, so only a caller inside the app can hand it over.
   */
  EventResult: { idx?: number; suggestEvents?: EventRecord[] } | undefined;
  FortuneCookieEvent: undefined;
  CosmeticBattle: { contentIdx?: number; initScrollToIndex?: number } | undefined;
  SpecialEvent: undefined;
  CollaborationEvent: undefined;
  RouletteEvent: undefined;
};

export const routes: Screens<EventsRoutes> = {
  EventBoard: lazy(() => import('./board/EventBoard'), { link: { idx: id } }),
  EventDetail: lazy(() => import('./detail/EventDetail'), {
    link: { idx: id, stsCd: text, fromPush: flag, pivotCommentIndex: id, isPivotCommentReply: flag },
  }),
  EventApply: lazy(() => import('./applications/EventApply'), { link: { tab: oneOf('all', 'reg', 'win') } }),
  EventResult: lazy(() => import('./result/EventResult'), { link: { idx: whole } }),
  FortuneCookieEvent: lazy(() => import('./fortuneCookie/FortuneCookieEvent'), { link: {} }),
  CosmeticBattle: lazy(() => import('./battle/CosmeticBattle'), {
    link: { contentIdx: whole, initScrollToIndex: whole },
  }),
  SpecialEvent: lazy(() => import('./partners/music/SpecialEvent'), { link: {} }),
  CollaborationEvent: lazy(() => import('./partners/fashion/CollaborationEvent'), { link: {} }),
  RouletteEvent: lazy(() => import('./roulette/RouletteEvent'), { link: {} }),
};
