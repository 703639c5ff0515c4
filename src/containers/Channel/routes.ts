import { PlainScreen, type Screens } from '@/components/screens';

type ChannelRoutes = {
  BCEditManage: object | undefined;
  BCPouchDetail: object | undefined;
  Channel: object | undefined;
  CreatorManage: object | undefined;
  BCMain: object | undefined;
};

export const routes: Screens<ChannelRoutes> = {
  BCEditManage: PlainScreen,
  BCPouchDetail: PlainScreen,
  Channel: PlainScreen,
  CreatorManage: PlainScreen,
  BCMain: PlainScreen,
};
