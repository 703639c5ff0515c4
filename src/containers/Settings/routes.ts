import { lazy, type Screens } from '@/components/screens';

type SettingsRoutes = {
  /** Push messages carry the number as text. */
  Announce: { idx?: number | string | null } | undefined;
  Announcelist: undefined;
  BeautyProfile: { showIntro?: boolean } | undefined;
  CropPickerDemo: undefined;
  EditAddress: undefined;
  EditNickName: undefined;
  EditPassword: undefined;
  /** `reload` is not read. */
  EditProfile: { reload?: unknown } | undefined;
  EditSNSAccount: undefined;
  EditUserInfo: undefined;
  EditUserIntro: undefined;
  EditUserName: undefined;
  EditUserProfile: undefined;
  EventSearchAddress: undefined;
  GodomallPostman: undefined;
  ProfileSetting: { showStoreReviewYn?: 'Y' | 'N' } | undefined;
  RecommendAppUpdate: undefined;
  ServiceNotification: undefined;
  UnSubscribe: undefined;
  UserInfoUpdate: undefined;
  VerifyPhone: { isModifyMode?: boolean } | undefined;
  WithdrawalGuide: undefined;
  WithdrawalTextGuide: undefined;
};

export const routes: Screens<SettingsRoutes> = {
  Announce: lazy(() => import('./announcements/Announce')),
  Announcelist: lazy(() => import('./announcements/Announcelist')),
  BeautyProfile: lazy(() => import('./beautyProfile/BeautyProfileScreen')),
  CropPickerDemo: lazy(() => import('./developer/CropPickerDemo')),
  EditAddress: lazy(() => import('./address/EditAddress')),
  EditNickName: lazy(() => import('./editors/EditNickName')),
  EditPassword: lazy(() => import('./editors/EditPassword')),
  EditProfile: lazy(() => import('./legacyProfile/EditProfile')),
  EditSNSAccount: lazy(() => import('./editors/EditSNSAccount')),
  EditUserInfo: lazy(() => import('./account/EditUserInfo')),
  EditUserIntro: lazy(() => import('./editors/EditUserIntro')),
  EditUserName: lazy(() => import('./editors/EditUserName')),
  EditUserProfile: lazy(() => import('./profile/EditUserProfile')),
  EventSearchAddress: lazy(() => import('./address/SearchAddress')),
  GodomallPostman: lazy(() => import('./developer/GodomallPostman')),
  ProfileSetting: lazy(() => import('./menu/ProfileSetting')),
  RecommendAppUpdate: lazy(() => import('./notices/RecommendAppUpdate')),
  ServiceNotification: lazy(() => import('./consents/ServiceNotification')),
  UnSubscribe: lazy(() => import('./withdrawal/UnSubscribe')),
  UserInfoUpdate: lazy(() => import('./notices/UserInfoUpdate')),
  VerifyPhone: lazy(() => import('./phone/VerfifyPhone')),
  WithdrawalGuide: lazy(() => import('./withdrawal/WithdrawalGuide')),
  WithdrawalTextGuide: lazy(() => import('./withdrawal/WithdrawalTextGuide')),
};
