import { lazy, PlainScreen, type Screens } from '@/components/screens';

type NoticesRoutes = {
  CommonReport: object | undefined;
  Notification: object | undefined;
  Question: object | undefined;
  UploadIdCard: object | undefined;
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
  CommonReport: PlainScreen,
  Notification: PlainScreen,
  Question: PlainScreen,
  UploadIdCard: PlainScreen,
  WebViewer: lazy(() => import('./WebViewer/WebViewerScreen')),
};
