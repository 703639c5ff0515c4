import { createRandom, type Random } from './random';
import { hashtagsOf, textsOf } from './reviewTexts';
import type { Cosmetic, CosmeticOption } from './cosmetics';
import type { Person } from './people';

export type Review = {
  id: number;
  userId: number;
  cosmeticId: string;
  chasu: number;
  /** 1 to 5. */
  point: number;
  text: string;
  /** Stored paths, as the media builders take them. */
  images: string[];
  video: string[];
  hashtags: string[];
  /** 0: written without an order. */
  orderId: number;
  at: number;
  useYn: 'Y' | 'X';
};

/** Kinds: "A" video, "B" creator, "C" cosmetic option, "D" brand or seller, "R" review. */
export type Like = {
  id: string;
  userId: number;
  kind: string;
  id1: number;
  id2: number;
  extra: number;
  at: number;
};

const DAY = 24 * 3_600_000;

/** Few cosmetics are talked about by everyone, most by some. */
const fame = (random: Random) => random.next() ** 2.2;

export function seedReviews(
  people: Person[],
  cosmetics: Cosmetic[],
  options: CosmeticOption[],
  start: number,
) {
  const random = createRandom(3);
  const writers = people.filter(
    ({ useYn, nickname, registeredAt }) => useYn === 'Y' && nickname && start - registeredAt > 2 * DAY,
  );
  const optionsByCosmetic = new Map<string, CosmeticOption[]>();
  for (const option of options) {
    optionsByCosmetic.set(option.cosmeticId, [...(optionsByCosmetic.get(option.cosmeticId) ?? []), option]);
  }

  const reviews: Review[] = [];
  const likes: Like[] = [];
  for (const cosmetic of cosmetics) {
    const known = fame(random);
    const quality = 0.55 + random.next() * 0.43;
    const ownOptions = optionsByCosmetic.get(cosmetic.id) ?? [];
    // The middle shades sell best.
    const chasuOf = () =>
      ownOptions[Math.floor(((random.next() + random.next()) / 2) * ownOptions.length)]?.chasu ?? 0;

    for (const writer of random.some(writers, Math.round(known * 58))) {
      const from = Math.max(writer.registeredAt, cosmetic.launchedAt);
      reviews.push(
        writeReview(random, cosmetic, { writer, quality, chasu: chasuOf(), at: random.whole(from, start) }),
      );
    }
    for (const fan of random.some(writers, Math.round(known * 40 + random.next() * 6))) {
      const { shopId: id1, goodsNo: id2 } = cosmetic;
      const extra = chasuOf();
      likes.push({
        id: [fan.id, 'C', id1, id2, extra].join('_'),
        userId: fan.id,
        kind: 'C',
        id1,
        id2,
        extra,
        at: random.whole(Math.max(fan.registeredAt, cosmetic.launchedAt), start),
      });
    }
  }

  reviews.sort((a, b) => a.at - b.at);
  for (const [index, review] of reviews.entries()) review.id = 50_001 + index;
  return { reviews, likes };
}

type Occasion = { writer: Person; quality: number; chasu: number; at: number };

function writeReview(random: Random, cosmetic: Cosmetic, { writer, quality, chasu, at }: Occasion): Review {
  const point = random.chance(quality) ? random.pick([5, 5, 4]) : random.pick([4, 3, 3, 2, 1]);
  const { openings, good, mixed, bad, endings } = textsOf(cosmetic.categoryId);
  const middle =
    point >= 4
      ? random.some(good, point - 3)
      : [...random.some(mixed, 1), ...random.some(bad, point < 3 ? 1 : 0)];
  const photos = random.chance(0.35) ? random.whole(1, 4) : 0;

  return {
    id: 0,
    userId: writer.id,
    cosmeticId: cosmetic.id,
    chasu,
    point,
    text: [random.pick(openings), ...middle, point >= 4 ? random.pick(endings) : '']
      .filter(Boolean)
      .join(' '),
    images: Array.from(
      { length: photos },
      (_, index) => `${cosmetic.shopId}/${cosmetic.goodsNo}/${writer.id}_${chasu}_${index}.jpg`,
    ),
    video: [],
    hashtags: random.some(hashtagsOf(cosmetic.categoryId), random.whole(0, 3)),
    orderId: 0,
    at,
    useYn: 'Y',
  };
}
