export interface SdkConfiguration {
  imageSource?: string;
  previewMode?: boolean;
  mappingMode?: boolean;
  developerMode?: boolean;
  userId?: string;
  skincareSurveyId?: string;
  skincareSettingId?: string;
}

export interface CatalogueEntry {
  guid: string;
  name: string;
  thumbnail: string;
}

export interface Palette {
  guid: string;
  /** "#rrggbb" */
  colors: string[];
}

export interface VtoSetting {
  productGuid?: string;
  skuGuid?: string;
  paletteGuid?: string;
  patternGuid?: string;
}

export const STATUS_FAILED = 0;
export const STATUS_ON_READY = 2;

export type Quality = 'Good' | 'Normal' | 'Bad';

export interface CheckResult {
  lightingQuality: Quality;
  faceAreaQuality: Quality;
  faceFrontalQuality: Quality;
}

export type SkinFeature = 'acne' | 'texture' | 'age_spot' | 'moisture' | 'wrinkle';

export interface SkinReport {
  feature: SkinFeature;
  /** From 0 to 100; the higher, the less was found. */
  score: number;
}

/** `image` is a PNG in base64, empty without success. */
type PictureAnswer = { success: boolean; image: string };

export type FunctionReturn =
  | { function: 'takePicture' | 'getAnalyzedImage'; ret: PictureAnswer }
  | { function: 'getOverallScore'; ret: { overallScore: number; skinAge: number } }
  | { function: 'getReports'; ret: SkinReport[] | undefined };

export interface SkincareCommands {
  takePicture: () => void;
  /** Turn the camera on and off. It is on at first. */
  start: () => void;
  stop: () => void;
  /** Hold the checks and go on with them. */
  pause: () => void;
  resume: () => void;
  getOverallScore: () => void;
  getReports: () => void;
  getAnalyzedImage: (features: SkinFeature[]) => void;
}

export interface SkinCareSurveyFormOption {
  title: string;
  optionId: string;
}

export interface SkinCareSurveyFormQuestion {
  type: string;
  title: string;
  detailDescription: string;
  isRequired: boolean;
  options: SkinCareSurveyFormOption[];
}

export interface SkinCareSurveyForm {
  title: string;
  previousButtonText: string;
  nextButtonText: string;
  doneButtonText: string;
  questionText: string;
  questions: SkinCareSurveyFormQuestion[];
}

export interface SkinCareProduct {
  productName: string;
  productId: string;
  imageUrl: string;
  brandName: string;
  skuType: string;
  actionUrl: string;
  products: SkinCareProduct[] | null;
}

/** How many of the next tries of each kind fail. */
export type SdkFailures = Partial<
  Record<'init' | 'skus' | 'looks' | 'list' | 'reports' | 'analyzedImage', number>
>;
