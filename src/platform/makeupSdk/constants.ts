/**
 * Strings that the app and the SDK's handlers have to agree on: sources of images, effects, the
 * kind of recommendation and the names of progress events.
 */
export const imageSourceFile = 'file';
export const imageSourceUrl = 'url';

export const effectEyeshadow = 'eyeshadow';
export const effectEyelashes = 'eyelashes';
export const effectMascara = 'mascara';
export const effectEyeliner = 'eyeliner';
export const effectBlush = 'blush';
export const effectFoundation = 'foundation';
/**
 * The one effect for which `SkuHandler.getList` can find products; with others it throws.
 */
export const effectLipstick = 'lipstick';
export const effectLipLiner = 'lipLiner';
export const effectEyeColor = 'eyeColor';
export const effectEyebrow = 'eyebrow';
export const effectHighlighter = 'highlighter';
export const effectContour = 'contour';
export const effectHighlighterAndContour = 'highlighterAndContour';
export const effectHairColor = 'hairColor';
export const effectSkinSmooth = 'skinSmooth';

export const recommendationTypeSkinCare = 'skinCare';

/**
 * Both names are keys in one map of listeners, so they must differ, or downloads of looks would
 * report to those who wait for products.
 */
export const SKU_PROGRESS = 'skuHandler.syncServer.progress';
export const LOOK_PROGRESS = 'lookHandler.downloadLook.progress';
