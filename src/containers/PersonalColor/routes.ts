import { PlainScreen, type Screens } from '@/components/screens';

type PersonalColorRoutes = {
  PersonalColor: object | undefined;
  PersonalColorError: object | undefined;
  PersonalColorHistory: object | undefined;
  PersonalColorResult: object | undefined;
  PersonalColorSelect: object | undefined;
};

export const routes: Screens<PersonalColorRoutes> = {
  PersonalColor: PlainScreen,
  PersonalColorError: PlainScreen,
  PersonalColorHistory: PlainScreen,
  PersonalColorResult: PlainScreen,
  PersonalColorSelect: PlainScreen,
};
