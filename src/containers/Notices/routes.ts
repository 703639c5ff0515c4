import type { Id } from '@/api/endpoints/shapes';
import { lazy, type Screens } from '@/components/screens';
import { flag, id, oneOf, text, whole } from '@/shared/links/fields';
import type { QuestionItem } from './inquiry/codes';
import type { ReportedItem } from './report/report';

/** With an `item` the short form shows. `bcId` is the creator channel that the question is about. */
type QuestionParams = { type?: string; item?: QuestionItem; bcId?: Id };

type NoticesRoutes = {
  CommonReport: { item: ReportedItem; isUserReport?: boolean; onFinishReport?: () => void } | undefined;
  /** `title` and `desc` are text keys. */
  CosmeticRequestForm:
    | { title?: string; desc?: string; type?: string; shopId?: number; goodsNo?: number }
    | undefined;
  Notification: { tab?: 'activity' | 'benefit' } | undefined;
  Question: QuestionParams | undefined;
  UploadIdCard: { onSuccess?: () => void } | undefined;
  WebViewer:
    | {
        url?: string;
        /** Names the page when it is shared. */
        title?: string;
        /** "true" hands the page to the system's browser. */
        newPage?: string;
        /** The event that the page is about. */
        idx?: number | string;
        /** The back key walks through the page's own history first. */
        isActiveBackBtn?: boolean;
        /** Not read: it tells one opening of a term from the next. */
        agreeParam?: string;
      }
    | undefined;
};

export const routes: Screens<NoticesRoutes> = {
  CommonReport: lazy(() => import('./report/CommonReportScreen')),
  CosmeticRequestForm: lazy(() => import('./inquiry/CosmeticRequestScreen'), {
    link: { type: text, shopId: whole, goodsNo: whole },
  }),
  Notification: lazy(() => import('./notifications/NotificationScreen'), {
    link: { tab: oneOf('activity', 'benefit') },
  }),
  Question: lazy(() => import('./inquiry/QuestionScreen'), { link: { type: text, bcId: id } }),
  UploadIdCard: lazy(() => import('./inquiry/UploadIdCardScreen')),
  WebViewer: lazy(() => import('./webViewer/WebViewerScreen'), {
    link: { url: text, title: text, newPage: text, idx: id, isActiveBackBtn: flag },
  }),
};
