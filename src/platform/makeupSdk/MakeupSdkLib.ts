/*
 * Starts and releases the SDK library, keeps its country and locale codes, and builds the
 * configuration that `init` takes. The codes lie on the shared `library` object, so other modules
 * that read it see a change at once. The builder collects values through chained setters and sorts
 * out the unset ones only in `build`.
 */
import { failWith } from './errors';
import type { SdkConfiguration } from './layer/contract';
import { library, releaseSDK, startLibrary } from './layer/library';

export const MakeupSdkLib = {
  /** Comes before any use of the catalogues and cameras. */
  init: (configuration: SdkConfiguration) =>
    startLibrary(configuration).then(
      () => true,
      failWith('MakeupSdkLib.init 메이크업 SDK 라이브러리 초기화 중 오류가 발생했습니다.'),
    ),
  // `void` keeps the assigned code from becoming the setter's return value.
  setCountryCode: (code: string) => void (library.countryCode = code),
  setLocaleCode: (code: string) => void (library.localeCode = code),
  getCountryCode: () => library.countryCode,
  getLocaleCode: () => library.localeCode,
  release: releaseSDK,
};

type Unset = null | undefined;
/**
 * False, 0 and an empty string count as set, so a `previewMode` of false does reach the
 * configuration.
 */
const isSet = (value: unknown) => value !== null && value !== undefined;

/**
 * Setters take null and undefined too, so callers can pass on optional values without a check.
 */
type Chosen = { [Name in keyof SdkConfiguration]?: SdkConfiguration[Name] | Unset } & {
  serviceType?: string;
};

export class MakeupSdkLibConfigurationBuilder {
  private chosen: Chosen = {};

  private set(values: Chosen) {
    // A later call wins, even with nothing: `setUserId('a')` and then `setUserId(null)` builds a
    // configuration without `userId`.
    Object.assign(this.chosen, values);
    return this;
  }

  setServiceType = (serviceType: string) => this.set({ serviceType });
  setImageSource = (imageSource: string | Unset) => this.set({ imageSource });
  setPreviewMode = (previewMode: boolean | Unset) => this.set({ previewMode });
  setMappingMode = (mappingMode: boolean | Unset) => this.set({ mappingMode });
  setDeveloperMode = (developerMode: boolean | Unset) => this.set({ developerMode });
  setUserId = (userId: string | Unset) => this.set({ userId });
  setSkincare = (skincareSurveyId: string | Unset, skincareSettingId: string | Unset) =>
    this.set({ skincareSurveyId, skincareSettingId });

  build(): SdkConfiguration {
    const {
      imageSource,
      previewMode,
      mappingMode,
      developerMode,
      userId,
      skincareSurveyId,
      skincareSettingId,
    } = this.chosen;
    // Both ids go in, or neither. If one is unset this is false, and spreading false adds no
    // fields.
    const skincare = isSet(skincareSurveyId) &&
      isSet(skincareSettingId) && { skincareSurveyId, skincareSettingId };
    const fields = { imageSource, previewMode, mappingMode, developerMode, userId, ...skincare };
    // Unset fields are left out altogether instead of standing there as undefined.
    return Object.fromEntries(Object.entries(fields).filter(([, value]) => isSet(value)));
  }
}
