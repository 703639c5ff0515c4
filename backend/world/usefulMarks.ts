/*
 * Seeds the marks that sample viewers leave on the scenes of videos, with ids built from the
 * person and the scene key.
 */
import type { Person } from './people';
import { createRandom } from './random';
import type { Video } from './videos';

/** Somebody found a video helpful for one option of a cosmetic. */
type UsefulMark = { id: string; userId: number; sceneKey: string };

/**
 * An unknown option, -1, counts as 0, the cosmetic as a whole. Scenes of one video with the same
 * cosmetic and option share a key.
 */
export const sceneKeyOf = (videoId: string, cosmeticId: string, chasu: number) =>
  `${videoId}_${cosmeticId}_${Math.max(0, chasu)}`;

export const usefulMark = (userId: number, sceneKey: string): UsefulMark => ({
  id: `${userId}_${sceneKey}`,
  userId,
  sceneKey,
});

export function seedUsefulMarks(videos: Video[], people: Person[]) {
  const random = createRandom(71);
  // At most twelve accounts take part.
  const viewers = people.filter(({ email }) => email.startsWith('sample')).slice(0, 12);
  return videos.flatMap(({ id, scenes }) =>
    scenes.flatMap(({ cosmeticId, chasu }) =>
      random
        .some(viewers, random.whole(0, 5))
        .map((viewer) => usefulMark(viewer.id, sceneKeyOf(id, cosmeticId, chasu))),
    ),
  );
}
