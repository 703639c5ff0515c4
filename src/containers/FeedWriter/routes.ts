import { PlainScreen, type Screens } from '@/components/screens';

type FeedWriterRoutes = {
  FeedEditor: object | undefined;
  FeedGeneralForm: object | undefined;
  FeedVoteForm: object | undefined;
  FeedWriterCosmetic: object | undefined;
  FeedWriterImage: object | undefined;
  FeedWriterText: object | undefined;
};

export const routes: Screens<FeedWriterRoutes> = {
  FeedEditor: PlainScreen,
  FeedGeneralForm: PlainScreen,
  FeedVoteForm: PlainScreen,
  FeedWriterCosmetic: PlainScreen,
  FeedWriterImage: PlainScreen,
  FeedWriterText: PlainScreen,
};
