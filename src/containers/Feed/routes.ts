import { PlainScreen, type Screens } from '@/components/screens';

type FeedRoutes = {
  Feed: object | undefined;
  FeedDetail: object | undefined;
  FeedFollowing: object | undefined;
  FeedMain: object | undefined;
  FeedPhotoPages: object | undefined;
  FeedWorryCategory: object | undefined;
  NewFeedDetail: object | undefined;
};

export const routes: Screens<FeedRoutes> = {
  Feed: PlainScreen,
  FeedDetail: PlainScreen,
  FeedFollowing: PlainScreen,
  FeedMain: PlainScreen,
  FeedPhotoPages: PlainScreen,
  FeedWorryCategory: PlainScreen,
  NewFeedDetail: PlainScreen,
};
