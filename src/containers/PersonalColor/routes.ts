import { lazy, PlainScreen, type Screens } from '@/components/screens';

type PersonalColorRoutes = {
  PersonalColor: object | undefined;
  PersonalColorError: undefined;
  PersonalColorHistory: object | undefined;
  PersonalColorResult: object | undefined;
  PersonalColorSelect: object | undefined;
};

export const routes: Screens<PersonalColorRoutes> = {
  PersonalColor: PlainScreen,
  PersonalColorError: lazy(() => import('./PersonalColorErrorScreen')),
  PersonalColorHistory: PlainScreen,
  PersonalColorResult: PlainScreen,
  PersonalColorSelect: PlainScreen,
};
