// The face and make-up SDK as the app calls it. No vendor's stands behind it, but our own `layer/`.

export * from './constants';
export { LookHandler, SkuHandler } from './handlers';
export * from './layer/contract';
export { RNTMakeupCam, RNTMakeupCam as MakeupCam, type MakeupCamHandle } from './layer/RNTMakeupCam';
export { RNTSkincare } from './layer/RNTSkincare';
export { MakeupSdkLib, MakeupSdkLibConfigurationBuilder } from './MakeupSdkLib';
export { RecommendationHandler } from './RecommendationHandler';
export type { PaletteInfo, PatternInfo, ProductInfo, SkuInfo, VtoDetail } from './records';
export { Skincare } from './Skincare';
export { VtoSettingBuilder } from './VtoSettingBuilder';
