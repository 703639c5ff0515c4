/*
 * Turns camera values and questionnaire answers into a score per skin feature, and such scores
 * into a skin type number. For each feature, calculate adds the weighted points of its answers to
 * the score of the band that holds its camera value. Texture has its own rule there and no part in
 * the type number.
 */
import {
  FeatureTypeBitPosition,
  PRESENT_ABOVE,
  skinFeatures,
  type SkinFeature,
  type SkinScores,
} from '@/entities/skinType/features';

export interface SkinMatchingQuestion {
  /** The feature that its answer scores. */
  type: string;
  question: string;
  answers: { text: string; icon?: { uri: string } }[];
}

/** Both ends count; null leaves a side open. */
type Range = readonly [lower: number | null, upper: number | null];

export interface SkinMatchingScoreRange {
  skinScoreRange: { range: Range; score: number | string }[];
  config?: { questionWeight?: number; textureWeight?: number };
}

export type CameraScores = Partial<SkinScores>;

const cameraFeatures: Record<string, SkinFeature> = {
  acne: 'SKIN_ACNE',
  texture: 'SKIN_TEXTURE',
  age_spot: 'SKIN_SPOTS',
  moisture: 'SKIN_DEHYDRATE',
  wrinkle: 'SKIN_WRINKLE',
};

/**
 * An unknown camera key gives undefined, by which keyToFeatureType drops the entry.
 */
export const toFeatureType = (cameraKey: string) => cameraFeatures[cameraKey];

export const keyToFeatureType = <Value>(
  byCameraKey: Record<string, Value>,
): Partial<Record<SkinFeature, Value>> =>
  Object.fromEntries(
    Object.entries(byCameraKey).flatMap(([key, value]) =>
      toFeatureType(key) ? [[toFeatureType(key), value]] : [],
    ),
  );

/**
 * [null, 20] accepts -5 and 20, but not 21.
 */
export const inRange = (value: number, [lower, upper]: Range) =>
  value >= (lower ?? -Infinity) && value <= (upper ?? Infinity);

/** What texture gets where nothing is asked about it. */
const UNASKED_TEXTURE = 50;

type Questions = readonly Pick<SkinMatchingQuestion, 'type'>[];

/** A question without an answer, and an answer without a question, earn nothing. */
export function calculate(
  camera: CameraScores,
  bands: SkinMatchingScoreRange['skinScoreRange'],
  selfQuestions: Questions,
  selfAnswers: readonly number[],
  skinQuestions: Questions,
  skinAnswers: readonly number[],
  { questionWeight = 1, textureWeight = 1 }: SkinMatchingScoreRange['config'] = {},
): SkinScores {
  // An answer is the place of the choice, counted from 0: the first earns 1 point, the third 3. A
  // missing one earns -1 + 1 = 0.
  const earned = (questions: Questions, answers: readonly number[]) =>
    questions.map(({ type }, place) => ({ type, points: (answers[place] ?? -1) + 1 }));
  const asked = [...earned(selfQuestions, selfAnswers), ...earned(skinQuestions, skinAnswers)];

  function scoreOf(feature: SkinFeature) {
    const own = asked.filter(({ type }) => type === feature);
    const fromAnswers = own.reduce((sum, { points }) => sum + points, 0) * questionWeight;
    const value = camera[feature];
    // The first matching band wins, so order matters where two share an end. Number takes scores
    // sent as text, and a value outside the bands adds 0.
    const fromCamera =
      value === undefined ? 0 : Number(bands.find(({ range }) => inRange(value, range))?.score ?? 0);
    if (feature !== 'SKIN_TEXTURE') return fromAnswers + fromCamera;
    // With 5 points, a questionWeight of 5, a band score of 20 and a textureWeight of 0.5, texture
    // gets 25 + 10 = 35. With no texture question it gets 50 + 10 = 60. A question left unanswered
    // still counts as asked.
    return (own.length > 0 ? fromAnswers : UNASKED_TEXTURE) + fromCamera * textureWeight;
  }
  return Object.fromEntries(skinFeatures.map((feature) => [feature, scoreOf(feature)])) as SkinScores;
}

/**
 * Each feature strictly above the limit sets its own bit: positions 0 and 2 give 1 | 4 = 5. With
 * none above it, the type is 0.
 */
export const calcuateSkinType = (scores: Partial<SkinScores>) =>
  skinFeatures
    .filter((feature) => feature !== 'SKIN_TEXTURE' && (scores[feature] ?? 0) > PRESENT_ABOVE)
    .reduce((type, feature) => type | (1 << FeatureTypeBitPosition[feature]), 0);
