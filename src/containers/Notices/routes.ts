import { PlainScreen, type Screens } from '@/components/screens';

type NoticesRoutes = {
  CommonReport: object | undefined;
  Notification: object | undefined;
  Question: object | undefined;
  UploadIdCard: object | undefined;
  WebViewer: object | undefined;
};

export const routes: Screens<NoticesRoutes> = {
  CommonReport: PlainScreen,
  Notification: PlainScreen,
  Question: PlainScreen,
  UploadIdCard: PlainScreen,
  WebViewer: PlainScreen,
};
