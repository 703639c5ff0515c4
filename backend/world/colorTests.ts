import {
  find2DimensionArray,
  initialResult,
  personalColorMeta as meta,
  scoreDetail,
  scoreSeason,
  scoreTone,
} from '../../src/entities/personalColor/scoring';
import { DAY } from '../time';
import type { Person } from './people';
import { createRandom, type Random } from './random';

/** One finished colour test. `result` is the JSON text that the phone has scored. */
export type ColorTest = {
  id: number;
  userId: number;
  colorCode: string;
  colorIndex: number;
  result: string;
  at: number;
};

/** Picks that end in a colour, scored as the phone does. */
function playTest(random: Random, colorCate: number) {
  const [seasonCode, shade] = find2DimensionArray(meta.colorCate, colorCate);
  const tone = scoreTone(meta, seasonCode < 2 ? random.whole(10, 14) : random.whole(1, 5));
  const [many, few] = [random.whole(5, 7), random.whole(1, 3)];
  const season = scoreSeason(
    meta,
    tone.warmCoolIndex,
    seasonCode % 2 ? few : many,
    seasonCode % 2 ? many : few,
  );
  const detail = scoreDetail(meta, seasonCode, [shade, shade, shade, random.whole(0, 2)]);
  return { ...initialResult(), ...tone, ...season, ...detail };
}

/** Whoever keeps a colour has a test that found it. The long-time member took three before that one. */
export function seedColorTests(people: Person[], start: number): ColorTest[] {
  const random = createRandom(13);
  return people
    .flatMap(({ id: userId, email, personalColor, registeredAt }) => {
      if (!personalColor) return [];
      const earlier = email === 'member@example.com' ? [4221, 4121, 4122] : [];
      const pause = Math.min(47 * DAY, (start - registeredAt) / 5);
      return [...earlier, Number(personalColor)].map((colorCate, place, all) => {
        const result = playTest(random, colorCate);
        const { colorCode, colorIndex } = result;
        const at = Math.round(start - (all.length - place) * pause);
        return { userId, colorCode, colorIndex, result: JSON.stringify(result), at };
      });
    })
    .map((test, index) => ({ id: index + 1, ...test }));
}
