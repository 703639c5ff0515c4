/*
 * Lists the screens of this group with the params each one takes, and loads a screen's module
 * through a dynamic import inside a function, so listing it here does not import it. The params
 * type and the table must name the same screens, since the table is typed by it.
 */
import { lazy, type Screens } from '@/components/screens';
import type { PouchGoods } from '@/entities/mission/settings/pouch';
import { id, text, whole } from '@/shared/links/fields';
import type { ShopEventItem } from './deals/model';

type ChallengesRoutes = {
  EventPageChallenge:
    | {
        /** The challenge that a link was made for. */
        id?: number | null;
        /** The row to scroll to. */
        anchorIndex?: number | string | null;
        inviteCode?: string | null;
      }
    | undefined;
  /** `addPouch`: a cosmetic has just been put in. */
  DailyGoodsEvent: { addPouch?: boolean } | undefined;
  SubDailyGoodsEvent: { cateId?: number | null; pouchGoods?: PouchGoods } | undefined;
  EventHistory: undefined;
  /**
   * Required, unlike the other screens' params: this screen cannot be opened without its item.
   */
  EventHistoryDetail: { shopEventItem: ShopEventItem };
  EventCoupon: { template?: number | string } | undefined;
};

/**
 * The two screens whose params carry whole objects, `SubDailyGoodsEvent` and `EventHistoryDetail`,
 * declare no `link`.
 */
export const routes: Screens<ChallengesRoutes> = {
  EventPageChallenge: lazy(() => import('./challenge/Challenge'), {
    link: { id: whole, anchorIndex: id, inviteCode: text },
  }),
  DailyGoodsEvent: lazy(() => import('./pouch/DailyGoodsEvent'), { link: {} }),
  SubDailyGoodsEvent: lazy(() => import('./pouch/SubDailyGoodsEvent')),
  EventHistory: lazy(() => import('./deals/EventHistory'), { link: {} }),
  EventHistoryDetail: lazy(() => import('./deals/EventHistoryDetail')),
  EventCoupon: lazy(() => import('./deals/EventCoupon'), { link: { template: id } }),
};
