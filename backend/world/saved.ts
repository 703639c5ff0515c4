import { HOUR } from '../time';
import type { Brand } from './brands';
import type { Cosmetic } from './cosmetics';
import type { Person } from './people';
import { createRandom } from './random';
import type { Like } from './reviews';

/** A folder for saved cosmetics, under "userId_folder". The default folder, 0, has no record. */
type LikeFolder = { id: string; userId: number; folder: number; name: string; seq: number };

/** The last time that somebody looked at a cosmetic, under "userId_cosmeticId". */
type GoodsVisit = { id: string; userId: number; cosmeticId: string; at: number };

const folderNames = ['인생템', '다음에 살 것', '선물 후보'];

interface Sources {
  people: Person[];
  brands: Brand[];
  cosmetics: Cosmetic[];
  likes: Like[];
}

/** The first two people have saved brands, looked at cosmetics, and sorted some of theirs into folders. */
export function seedSaved({ people, brands, cosmetics, likes }: Sources, start: number) {
  const random = createRandom(30);
  const savers = people.slice(0, 2).map(({ id }) => id);

  for (const userId of savers) {
    const own = likes.filter((like) => like.userId === userId && like.kind === 'C');
    for (const like of own) like.folder = random.pick([0, 0, 0, 1, 2]);
  }

  return {
    folders: savers.flatMap((userId) =>
      folderNames.map((name, seq): LikeFolder => ({
        id: `${userId}_${seq + 1}`,
        userId,
        folder: seq + 1,
        name,
        seq,
      })),
    ),
    // The first brands are left for others to like.
    likes: savers.flatMap((userId) =>
      brands.slice(-16).map(({ id }, place): Like => ({
        id: `${userId}_D_${id}_0_0`,
        userId,
        kind: 'D',
        id1: id,
        id2: 0,
        extra: 0,
        at: start - (place + 1) * HOUR,
      })),
    ),
    goodsVisits: savers.flatMap((userId) =>
      random.some(cosmetics, 34).map(({ id }, place): GoodsVisit => ({
        id: `${userId}_${id}`,
        userId,
        cosmeticId: id,
        at: start - (place + 1) * HOUR,
      })),
    ),
  };
}
