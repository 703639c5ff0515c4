/** What an analysis measures, in the order of the stored scores, which is also that of a skin type's bits. */
export const skinFeatures = [
  'SKIN_ACNE',
  'SKIN_SPOTS',
  'SKIN_WRINKLE',
  'SKIN_DEHYDRATE',
  'SKIN_SENSITIVE',
  'SKIN_OIL',
  'SKIN_TEXTURE',
] as const;

/** Those with a picture, in the order in which the pictures are stored. */
const picturedFeatures = ['SKIN_ACNE', 'SKIN_SPOTS', 'SKIN_WRINKLE', 'SKIN_TEXTURE'] as const;

export type SkinFeature = (typeof skinFeatures)[number];
export type PicturedFeature = (typeof picturedFeatures)[number];
export type SkinScores = Record<SkinFeature, number>;

/** A score above this counts as present. */
export const PRESENT_ABOVE = 50;

const recordOf = <Key extends string, Value>(
  keys: readonly Key[],
  valueOf: (key: Key, index: number) => Value,
) => Object.fromEntries(keys.map((key, index) => [key, valueOf(key, index)])) as Record<Key, Value>;

/** Texture has a position too, but is never part of a skin type. */
export const FeatureTypeBitPosition = recordOf(skinFeatures, (_, index) => index);

export const toScoreArray = (scores: SkinScores) => skinFeatures.map((feature) => scores[feature]);

export const fromScoreArray = (scores: readonly number[]) =>
  recordOf(skinFeatures, (_, index) => scores[index]);

export const toPictureArray = <Picture>(pictures: Record<PicturedFeature, Picture>) =>
  picturedFeatures.map((feature) => pictures[feature]);

export const fromPictureArray = <Picture>(pictures: readonly Picture[]) =>
  recordOf(picturedFeatures, (_, index) => pictures[index]);

/** The number under which an analysis keeps a feature's picture, if the feature has one. */
export function getHistoryPicture(feature: SkinFeature) {
  const index = picturedFeatures.findIndex((pictured) => pictured === feature);
  return index < 0 ? undefined : index;
}

export const pickUpOnlyFeature = <Value>(record: Record<SkinFeature, Value>) =>
  recordOf(skinFeatures, (feature) => record[feature]);
