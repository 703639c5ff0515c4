import { PlainScreen, type Screens } from '@/components/screens';

type SettingsRoutes = {
  Announce: object | undefined;
  Announcelist: object | undefined;
  BeautyProfile: object | undefined;
  EditAddress: object | undefined;
  EditPassword: object | undefined;
  EditProfile: object | undefined;
  EditUserInfo: object | undefined;
  EditUserName: object | undefined;
  EditUserProfile: object | undefined;
  EventSearchAddress: object | undefined;
  GodomallPostman: object | undefined;
  ProfileSetting: object | undefined;
  RecommendAppUpdate: object | undefined;
  ServiceNotification: object | undefined;
  UnSubscribe: object | undefined;
  UserInfoUpdate: object | undefined;
  VerifyPhone: object | undefined;
  WithdrawalGuide: object | undefined;
  WithdrawalTextGuide: object | undefined;
};

export const routes: Screens<SettingsRoutes> = {
  Announce: PlainScreen,
  Announcelist: PlainScreen,
  BeautyProfile: PlainScreen,
  EditAddress: PlainScreen,
  EditPassword: PlainScreen,
  EditProfile: PlainScreen,
  EditUserInfo: PlainScreen,
  EditUserName: PlainScreen,
  EditUserProfile: PlainScreen,
  EventSearchAddress: PlainScreen,
  GodomallPostman: PlainScreen,
  ProfileSetting: PlainScreen,
  RecommendAppUpdate: PlainScreen,
  ServiceNotification: PlainScreen,
  UnSubscribe: PlainScreen,
  UserInfoUpdate: PlainScreen,
  VerifyPhone: PlainScreen,
  WithdrawalGuide: PlainScreen,
  WithdrawalTextGuide: PlainScreen,
};
