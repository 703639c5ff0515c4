/*
 * Lists the channel screens with the params each takes, and loads a screen's code only when it is
 * needed. Where a screen has a `link` table, that table names the params a link may carry and the
 * reader for each.
 */
import type { Id } from '@/api/endpoints/shapes';
import { lazy, type Screens } from '@/components/screens';
import { flag, id, oneOf, text, whole } from '@/shared/links/fields';
import type { BCInfo, ChannelParams } from './model';

type ChannelRoutes = {
  Channel: ChannelParams | undefined;
  BCMain: ChannelParams | undefined;
  BCPouchDetail: Partial<BCInfo> & { cateId?: Id; cateNm: string };
  CreatorManage: BCInfo;
  BCEditManage: {
    memId: Id;
    /** Goes back to the server as it came. */
    profile?: string;
    /** After saving, the channel takes the editor's place. */
    fromBackYoutuberHome?: boolean;
  };
  RelativeGoods: { title?: string; themeId?: Id; ditc?: string } | undefined;
};

/**
 * Kept in a constant because two route names share it, so both take the same params and link
 * fields.
 */
const BCMain: Screens<ChannelRoutes>['BCMain'] = lazy(() => import('./BCMain'), {
  link: {
    bcId: id,
    defaultTab: oneOf('video', 'pouch'),
    scrollToSticky: flag,
    ditc: text,
    keyword: text,
    themeId: id,
    layer: whole,
  },
});

export const routes: Screens<ChannelRoutes> = {
  Channel: BCMain,
  BCMain,
  BCPouchDetail: lazy(() => import('./BCPouchDetail')),
  CreatorManage: lazy(() => import('./manage/CreatorManage')),
  BCEditManage: lazy(() => import('./manage/EditCreatorManage')),
  RelativeGoods: lazy(() => import('./theme/RelativeGoods'), {
    link: { title: text, themeId: id, ditc: text },
  }),
};
