import { PlainScreen, type Screens } from '@/components/screens';

type CommentsRoutes = {
  Comments: object | undefined;
  ReplyPage: object | undefined;
  PhotoPage: object | undefined;
  UserTagInput: object | undefined;
};

export const routes: Screens<CommentsRoutes> = {
  Comments: PlainScreen,
  ReplyPage: PlainScreen,
  PhotoPage: PlainScreen,
  UserTagInput: PlainScreen,
};
