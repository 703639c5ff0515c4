/*
 * Turns raw skin scores into the rows that the report draws: three axes between two opposite poles
 * and four concerns with a colour and a picture. The two tables fix the order, and one
 * comma-separated text supplies the averages for both, so a row's place in its table decides which
 * average it gets.
 */
import { PRESENT_ABOVE, type PicturedFeature, type SkinScores } from '@/entities/skinType/features';

const pole = (name: string) => `skinMatching/result/type/${name}`;

/**
 * Moving, adding or removing a row here also shifts the averages of the concerns, which start
 * after the last of these.
 */
const SKIN_TYPE_AXES = [
  { type: 'SKIN_OIL', leftStringKey: pole('dry'), rightStringKey: pole('intellect') },
  { type: 'SKIN_SENSITIVE', leftStringKey: pole('dullSense'), rightStringKey: pole('sensitive') },
  { type: 'SKIN_DEHYDRATE', leftStringKey: pole('moisture'), rightStringKey: pole('lackOfMoisture') },
] as const;

const SKIN_CONCERN_AXES = [
  { type: 'SKIN_TEXTURE', stringKey: 'texture', backgroundColor: '#ba69ed' },
  { type: 'SKIN_ACNE', stringKey: 'acne', backgroundColor: '#fb6647' },
  { type: 'SKIN_WRINKLE', stringKey: 'wrinkle', backgroundColor: '#76c92e' },
  { type: 'SKIN_SPOTS', stringKey: 'spots', backgroundColor: '#3e9dfd' },
] as const;

/** `averages` holds seven numbers with commas between them, in the order of the axes. */
export function toAxes(
  scores: Partial<SkinScores>,
  averages: string | undefined,
  pictureOf: (feature: PicturedFeature) => string,
) {
  // A missing text or an empty place falls back to 50, the middle. From "60,40,,55" place 2 gives
  // 50, and place 3, the first concern, gives 55. A "0" is a non-empty string, so it stays 0.
  const averageAt = (place: number) => Number(averages?.split(',')[place] || 50);
  return {
    skinMatchingTypeData: SKIN_TYPE_AXES.map((axis, place) => ({
      ...axis,
      value: scores[axis.type] ?? 0,
      average: averageAt(place),
    })),
    skinMatchingConcernData: SKIN_CONCERN_AXES.map((axis, place) => ({
      ...axis,
      value: scores[axis.type] ?? 0,
      average: averageAt(SKIN_TYPE_AXES.length + place),
      imageUrl: pictureOf(axis.type),
    })),
  };
}

/**
 * Both row types are derived from what toAxes returns. With the tables marked as const, the string
 * keys stay literal types, so a changed key shows up wherever it is used.
 */
export type SkinTypeAxis = ReturnType<typeof toAxes>['skinMatchingTypeData'][number];
export type SkinConcernAxis = ReturnType<typeof toAxes>['skinMatchingConcernData'][number];

/** The pole of an axis that a score leans to, and how far. */
export const leaningOf = (value: number) =>
  value > PRESENT_ABOVE
    ? ({ side: 'right', share: value } as const)
    : ({ side: 'left', share: 100 - value } as const);
