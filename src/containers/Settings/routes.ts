/*
 * Maps the names of the settings screens to their modules and declares which params each one
 * takes. Every screen is wrapped in `lazy` around a dynamic import, so its module is loaded on
 * demand. The type and the table share their keys and are edited together.
 */
import { lazy, type Screens } from '@/components/screens';
import { id, oneOf } from '@/shared/links/fields';
import type { HandedOver } from '@/store/navigation/handOver';

/**
 * Undefined alone means a screen takes no params; a union with undefined means it can also be
 * opened without them, so such screens must cope with missing values.
 */
type SettingsRoutes = {
  /** Push messages carry the number as text. */
  Announce: { idx?: number | string | null } | undefined;
  Announcelist: undefined;
  /**
   * `EditUserProfile` pushes this name as a string, so renaming the key means changing that call
   * too.
   */
  BeautyProfile: { showIntro?: boolean } | undefined;
  CropPickerDemo: undefined;
  EditAddress: undefined;
  EditNickName: undefined;
  EditPassword: undefined;
  /** `reload`: a photo that was picked for the profile. */
  EditProfile: { reload?: HandedOver<string> } | undefined;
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

/**
 * Each import path must stay a literal, since the bundler resolves it at build time. The `link`
 * option names the params together with their readers: `idx` goes through `id`, and
 * `showStoreReviewYn` accepts 'Y' or 'N'. An empty object names none, even where the type has
 * some: `showIntro`, `reload` and `isModifyMode` are not listed. Five screens have no `link`
 * option at all, among them `UnSubscribe` and the two developer screens.
 */
export const routes: Screens<SettingsRoutes> = {
  Announce: lazy(() => import('./announcements/Announce'), { link: { idx: id } }),
  Announcelist: lazy(() => import('./announcements/Announcelist'), { link: {} }),
  BeautyProfile: lazy(() => import('./beautyProfile/BeautyProfileScreen'), { link: {} }),
  CropPickerDemo: lazy(() => import('./developer/CropPickerDemo')),
  EditAddress: lazy(() => import('./address/EditAddress'), { link: {} }),
  EditNickName: lazy(() => import('./editors/EditNickName'), { link: {} }),
  EditPassword: lazy(() => import('./editors/EditPassword'), { link: {} }),
  EditProfile: lazy(() => import('./legacyProfile/EditProfile'), { link: {} }),
  EditSNSAccount: lazy(() => import('./editors/EditSNSAccount'), { link: {} }),
  EditUserInfo: lazy(() => import('./account/EditUserInfo'), { link: {} }),
  EditUserIntro: lazy(() => import('./editors/EditUserIntro'), { link: {} }),
  EditUserName: lazy(() => import('./editors/EditUserName'), { link: {} }),
  EditUserProfile: lazy(() => import('./profile/EditUserProfile'), { link: {} }),
  EventSearchAddress: lazy(() => import('./address/SearchAddress')),
  GodomallPostman: lazy(() => import('./developer/GodomallPostman')),
  ProfileSetting: lazy(() => import('./menu/ProfileSetting'), {
    link: { showStoreReviewYn: oneOf('Y', 'N') },
  }),
  RecommendAppUpdate: lazy(() => import('./notices/RecommendAppUpdate'), { link: {} }),
  ServiceNotification: lazy(() => import('./consents/ServiceNotification'), { link: {} }),
  UnSubscribe: lazy(() => import('./withdrawal/UnSubscribe')),
  UserInfoUpdate: lazy(() => import('./notices/UserInfoUpdate'), { link: {} }),
  VerifyPhone: lazy(() => import('./phone/VerfifyPhone'), { link: {} }),
  WithdrawalGuide: lazy(() => import('./withdrawal/WithdrawalGuide'), { link: {} }),
  WithdrawalTextGuide: lazy(() => import('./withdrawal/WithdrawalTextGuide')),
};
