import { visibleVersion } from '@/config/version';
import { isNewUserIn24Hour } from '../session/newUser';
import { isAndroid, isIOS } from '../utils/platform';
import { bannerCode, type CommonCodeRow } from './codes';

const bannerGroups = new Set<number>([
  bannerCode.FullBanner,
  bannerCode.TopBanner,
  bannerCode.AlarmBanner,
  bannerCode.EventBanner,
  bannerCode.EventNewUserBanner,
  bannerCode.goodsBanner,
  bannerCode.adBanner,
  bannerCode.cosmeticSpecialBanner,
  bannerCode.feedBanner,
  bannerCode.SearchBanner,
  bannerCode.PersonalMatchingBanner,
  bannerCode.cosmeticMatchingResultBanner,
  bannerCode.matchingDiscountBanner,
]);

/** Rows of these groups are kept only while they are visible. */
export const isBannerCode = (id: number) => bannerGroups.has(id);

export const getHideVersion = (row: Pick<CommonCodeRow, 'hideAndroidVersion' | 'hideIosVersion'>) =>
  isIOS() ? row.hideIosVersion : row.hideAndroidVersion;

const audiences: Readonly<Record<string, () => boolean>> = {
  new: isNewUserIn24Hour,
  old: () => !isNewUserIn24Hour(),
};
const platforms: Readonly<Record<string, () => boolean>> = { android: isAndroid, ios: isIOS };

/** Whether a person sees a banner, by audience, platform and the app's version; other values let it pass. */
export const isBannerVisible = (showType?: string, showOsType?: string, version?: string) =>
  (audiences[showType ?? '']?.() ?? true) &&
  (platforms[showOsType ?? '']?.() ?? true) &&
  visibleVersion(version || '0.0.0');

/** Who may see a banner. */
export type Audience = Partial<
  Record<'showType' | 'showOsType' | 'hideAndroidVersion' | 'hideIosVersion', string>
>;
export const isForMe = (row: Audience) => isBannerVisible(row.showType, row.showOsType, getHideVersion(row));
