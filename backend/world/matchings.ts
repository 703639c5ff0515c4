import { DAY } from '../time';
import { seedColorTests } from './colorTests';
import type { Cosmetic } from './cosmetics';
import { seedGoodsMatches } from './goodsMatches';
import type { Person } from './people';
import { createRandom } from './random';
import type { Creator, Video } from './videos';

export type SkinMatch = {
  id: number;
  userId: number;
  skinType: number;
  scores: number[];
  answers: number[];
  /** The folder of its photos. */
  path: string;
  at: number;
};

/** The day on which somebody, by their id, wants to be reminded of the next skin test. */
export type SkinAlarm = { id: number; nextDate: string };

/** The creators whom a selfie resembles, the closest first. */
export type FaceMatch = {
  id: number;
  userId: number;
  likenesses: { memId: number; ratio: number }[];
  at: number;
};

/** The same seed finds the same creators. */
export function likenessesOf(seed: number, creators: readonly Creator[]) {
  const random = createRandom(seed);
  const best = random.whole(84, 96);
  return random
    .some(creators, 5)
    .map(({ id }, place) => ({ memId: id, ratio: best - place * 5 - random.whole(0, 3) }));
}

function sampleTest(id: number, userId: number, skinType: number, at: number): SkinMatch {
  const random = createRandom(id);
  const scores = Array.from({ length: 7 }, (_, bit) =>
    skinType & (1 << bit) ? random.whole(56, 82) : random.whole(22, 46),
  );
  return {
    id,
    userId,
    skinType,
    scores,
    answers: [0, 1, 3, 0, 1, 0, 1, 0, 2, 1, 2],
    path: `sample-${id}`,
    at,
  };
}

type Sources = { people: Person[]; cosmetics: Cosmetic[]; creators: Creator[]; videos: Video[] };

/** Whoever keeps a skin type has taken the test; the first two people have taken more. */
export function seedMatchings({ people, cosmetics, creators, videos }: Sources, start: number) {
  const shown = creators.filter(({ id }) => videos.some(({ memId }) => memId === id));
  const skinMatches: SkinMatch[] = [];
  const faceMatches: FaceMatch[] = [];
  for (const [place, { id: userId, skinType }] of people.entries()) {
    const days = place < 2 ? [80, 41, 2] : [2];
    for (const [turn, ago] of days.entries()) {
      const at = start - ago * DAY;
      const changed = ago === 2 ? 0 : [9, 17][turn]!;
      if (skinType !== undefined)
        skinMatches.push(sampleTest(skinMatches.length + 1, userId, skinType ^ changed, at));
      if (place < 2)
        faceMatches.push({
          id: faceMatches.length + 1,
          userId,
          likenesses: likenessesOf(userId * ago, shown),
          at,
        });
    }
  }
  return {
    skinMatches,
    skinAlarms: [] as SkinAlarm[],
    faceMatches,
    colorTests: seedColorTests(people, start),
    goodsMatches: seedGoodsMatches(people, cosmetics, start),
  };
}

/** Somebody's tests of one kind, the newest first. */
export const newestOf = <Test extends { id: number }>(tests: readonly Test[]) =>
  tests.toSorted((a, b) => b.id - a.id);
