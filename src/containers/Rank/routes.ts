import { lazy, type Screens } from '@/components/screens';
import { flag, id, whole } from '@/shared/links/fields';

export type RankTab = {
  Rank:
    | {
        /** A category of the rankings: a main one, a personal colour, a skin type … */
        cateId?: string | number | null;
        /** Offers the way to the person's own result, by its id or to the latest. */
        isPersonalColor?: boolean | null;
        id?: number | null;
      }
    | undefined;
};

export const tab: Screens<RankTab> = {
  Rank: lazy(() => import('./RankScreen'), { link: { cateId: id, isPersonalColor: flag, id: whole } }),
};
