import { PlainScreen, type Screens } from '@/components/screens';

type SkinMatchingRoutes = {
  SkinMatching: object | undefined;
  SkinMatchingHistory: object | undefined;
  SkinMatchingIntroduction: object | undefined;
  SkinMatchingResult: object | undefined;
  SkinMatchingSelect: object | undefined;
};

export const routes: Screens<SkinMatchingRoutes> = {
  SkinMatching: PlainScreen,
  SkinMatchingHistory: PlainScreen,
  SkinMatchingIntroduction: PlainScreen,
  SkinMatchingResult: PlainScreen,
  SkinMatchingSelect: PlainScreen,
};
