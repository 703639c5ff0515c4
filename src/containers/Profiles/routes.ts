import { PlainScreen, type Screens } from '@/components/screens';

type ProfilesRoutes = {
  ReviewListPage: object | undefined;
  YourQiv: object | undefined;
};

export const routes: Screens<ProfilesRoutes> = {
  ReviewListPage: PlainScreen,
  YourQiv: PlainScreen,
};
