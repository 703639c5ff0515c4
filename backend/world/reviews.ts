/*
 * Makes up the reviews and likes that the world starts with, the same ones for the same sources
 * and start time. `seedReviews` draws reviews and likes for each cosmetic, sorts the reviews by
 * time and numbers them; `vary` then adds the rarer traits, and `seedReviewLikes` lets people like
 * the result. Both need the final ids, so they run after the numbering. Each of the three has its
 * own random generator, and within one of them an added or moved draw changes everything drawn
 * later.
 */
import { DAY } from '../time';
import type { Cosmetic, CosmeticOption } from './cosmetics';
import type { Person } from './people';
import { createRandom, type Random } from './random';
import type { QuestionReview } from './reviewQuestions';
import { hashtagsOf, headlines, scoreNamesOf, textsOf } from './reviewTexts';

export type Review = {
  id: number;
  userId: number;
  cosmeticId: string;
  /**
   * The option's number; seeded reviews have 0 where the cosmetic has no options.
   */
  chasu: number;
  /** 1 to 5. */
  point: number;
  text: string;
  /** Stored paths, as the media builders take them. */
  images: string[];
  /**
   * In the order of `images`, with "TH_" before the file name.
   */
  thumbnails: string[];
  video: string[];
  hashtags: string[];
  /** The headline. */
  comment?: string;
  /** 1 to 3 for each of the category's detail items. */
  scores?: number[];
  /** "0", or order number, product number and option number joined by "_". */
  orderId: string;
  /** The trend campaign that it was written for. */
  trialId?: number;
  /** Unset: not judged. "Y" approved, "N" refused, "E" too late for the points of a purchase review. */
  agree?: 'Y' | 'N' | 'E';
  at: number;
  /** "Y" shown, "X" taken down, "R" reserved while its media are uploaded. */
  useYn: 'Y' | 'X' | 'R';
  /** Why it was taken down. */
  reportType?: string;
};

/** Kinds: "A" video, "B" creator, "C" cosmetic option, "D" brand or seller, "R" review. */
export type Like = {
  /**
   * User, kind, `id1`, `id2` and `extra` joined by "_", such as "1001_R_50001_0_0".
   */
  id: string;
  userId: number;
  kind: string;
  /**
   * For a cosmetic the shop, with the product number in `id2` and the option in `extra`; for a
   * review or brand its own id, with 0 in the other two.
   */
  id1: number;
  id2: number;
  extra: number;
  at: number;
  /** Where a cosmetic was put, if not into the default folder. */
  folder?: number;
};

/** Few cosmetics are talked about by everyone, most by some. */
const fame = (random: Random) => random.next() ** 2.2;

type Sources = { people: Person[]; cosmetics: Cosmetic[]; options: CosmeticOption[] };

export function seedReviews({ people, cosmetics, options }: Sources, start: number) {
  const random = createRandom(3);
  // Registering more than two days before the start leaves a span of time in which to write.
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
    // From 0 to 1, mostly low: a draw of 0.5 gives about 0.22, hence 13 reviews if there are
    // enough writers.
    const known = fame(random);
    const quality = 0.55 + random.next() * 0.43;
    const ownOptions = optionsByCosmetic.get(cosmetic.id) ?? [];
    // The middle shades sell best.
    const chasuOf = () =>
      ownOptions[Math.floor(((random.next() + random.next()) / 2) * ownOptions.length)]?.chasu ?? 0;

    // `some` takes each writer at most once, so nobody reviews the same cosmetic twice.
    for (const writer of random.some(writers, Math.round(known * 58))) {
      // Nobody writes before joining or before the cosmetic is launched.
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

  // Sorting before numbering makes the ids rise with time.
  reviews.sort((a, b) => a.at - b.at);
  for (const [index, review] of reviews.entries()) review.id = 50_001 + index;
  vary(reviews, cosmetics, people[0]!);
  return {
    reviews,
    likes: likes.concat(seedReviewLikes(reviews, writers, start)),
    questionReviews: [] as QuestionReview[],
  };
}

/** Gives reviews what only some have, and the long-time member one of every kind. */
function vary(reviews: Review[], cosmetics: Cosmetic[], member: Person) {
  const random = createRandom(31);
  const categories = new Map(cosmetics.map(({ id, categoryId }) => [id, categoryId]));
  for (const review of reviews) {
    const { id, point, images } = review;
    // "7/12/1001_0_0.jpg" becomes "7/12/TH_1001_0_0.jpg"; `$&` stands for the matched file name.
    review.thumbnails = images.map((path) => path.replace(/[^/]+$/, 'TH_$&'));
    if (random.chance(0.4)) review.comment = random.pick(point >= 4 ? headlines.good : headlines.mixed);
    if (random.chance(0.5)) {
      const names = scoreNamesOf(categories.get(review.cosmeticId) ?? 0);
      review.scores = names.map(() => (point >= 4 ? random.pick([3, 3, 2]) : random.whole(1, 2)));
    }
    if (random.chance(0.06)) review.video = [`r${id}`];
    // The member's reviews get no order or trial by chance, as these are dealt out below.
    if (review.userId === member.id) continue;
    if (random.chance(0.12)) review.orderId = `${id}_1_1`;
    else if (random.chance(0.05)) review.trialId = 1;
  }

  // The first kind goes to the member's newest review, the next to the one before it, and so on.
  // Each overwrites only the fields it names.
  const kinds: ((review: Review) => Partial<Review>)[] = [
    () => ({ agree: 'N' }),
    ({ id }) => ({ agree: 'Y', orderId: `${id}_1_1` }),
    ({ id }) => ({ trialId: 1, video: [`r${id}`] }),
    ({ id }) => ({ agree: 'N', images: [`${id}/0.jpg.del`], thumbnails: [`${id}/TH_0.jpg.del`], video: [] }),
    ({ id }) => ({ agree: 'E', orderId: `${id}_1_1` }),
    () => ({ useYn: 'X', reportType: 'S' }),
  ];
  // The reviews are sorted oldest first, so reversing puts the newest in front.
  const own = reviews.filter(({ userId }) => userId === member.id).toReversed();
  for (const [index, kind] of kinds.entries()) {
    // With fewer reviews than kinds, the last kinds are left out.
    const review = own[index];
    if (review) Object.assign(review, kind(review));
  }
}

function seedReviewLikes(reviews: Review[], people: Person[], start: number): Like[] {
  const random = createRandom(32);
  return reviews.flatMap(({ id, userId, images, at }) => {
    const count = random.chance(images.length ? 0.5 : 0.1) ? random.whole(1, 5) : 0;
    // The Set drops people drawn twice and the writer is taken out next, so fewer likes than
    // `count` may remain, even none.
    const fans = new Set(Array.from({ length: count }, () => random.pick(people).id));
    fans.delete(userId);
    return [...fans].map((fan) => ({
      id: `${fan}_R_${id}_0_0`,
      userId: fan,
      kind: 'R',
      id1: id,
      id2: 0,
      extra: 0,
      at: random.whole(at, start),
    }));
  });
}

type Occasion = { writer: Person; quality: number; chasu: number; at: number };

function writeReview(random: Random, cosmetic: Cosmetic, { writer, quality, chasu, at }: Occasion): Review {
  // `quality` is the chance of a good draw, but a 4 can come from either list.
  const point = random.chance(quality) ? random.pick([5, 5, 4]) : random.pick([4, 3, 3, 2, 1]);
  const { openings, fond, good, mixed, bad, endings } = textsOf(cosmetic.categoryId);
  // 5 points earn two good phrases and 4 points one; 3 points get a mixed one, and anything lower
  // a mixed and a bad one.
  const middle =
    point >= 4
      ? random.some(good, point - 3)
      : [...random.some(mixed, 1), ...random.some(bad, point < 3 ? 1 : 0)];
  const photos = random.chance(0.35) ? random.whole(1, 4) : 0;

  // The id 0 and the empty thumbnails are filled in later, by `seedReviews` and `vary`.
  return {
    id: 0,
    userId: writer.id,
    cosmeticId: cosmetic.id,
    chasu,
    point,
    text: [
      random.pick(point >= 4 ? [...openings, ...fond] : openings),
      ...middle,
      point >= 4 ? random.pick(endings) : '',
    ]
      .filter(Boolean)
      .join(' '),
    images: Array.from(
      { length: photos },
      (_, index) => `${cosmetic.shopId}/${cosmetic.goodsNo}/${writer.id}_${chasu}_${index}.jpg`,
    ),
    thumbnails: [],
    video: [],
    hashtags: random.some(hashtagsOf(cosmetic.categoryId), random.whole(0, 3)),
    orderId: '0',
    at,
    useYn: 'Y',
  };
}
