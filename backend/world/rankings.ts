import { SKIN_MATCH_POSSIBLE_CATE_CODES } from '../../src/store/constants/app';
import { DAY } from '../time';
import { concerns } from './codes/ranks';
import { baseTypeId } from './codes/traits';
import { type ColorCode, colorFit } from './colorTypes';
import type { Cosmetic } from './cosmetics';
import { averagePoint, optionsOf, reviewsOf } from './derive';
import { bestFor } from './goodsMatches';
import { now, world } from './index';
import type { Person } from './people';

export type Ranked = {
  cosmetic: Cosmetic;
  /** 0: the cosmetic as a whole. */ chasu: number;
  cateId: string;
  rankType: string;
};

type Scored = { cosmetic: Cosmetic; chasu?: number; score: number };

const NEW_FOR = 120 * DAY;

const likesOf = ({ shopId, goodsNo }: Cosmetic) =>
  world.likes.where('id2', goodsNo).filter(({ kind, id1 }) => kind === 'C' && id1 === shopId);

export const popularity = (cosmetic: Cosmetic) => {
  const reviews = reviewsOf(cosmetic.id);
  return reviews.length * averagePoint(reviews) + likesOf(cosmetic).length;
};

export const videosOf = ({ id }: Cosmetic) =>
  world.videos.filter(({ cosmeticIds }) => cosmeticIds.includes(id)).length;

/** The best-loved option stands for its cosmetic. */
function favourite(cosmetic: Cosmetic): number {
  const votes = new Map<number, number>();
  for (const { chasu } of reviewsOf(cosmetic.id)) votes.set(chasu, (votes.get(chasu) ?? 0) + 1);
  return [...votes].sort((a, b) => b[1] - a[1])[0]?.[0] ?? 0;
}

const isIn = (categoryId: number, cateId: number) =>
  cateId % 1000 === 0 ? Math.floor(categoryId / 1000) * 1000 === cateId : categoryId === cateId;

/** What people of one kind think of the cosmetics for skin. */
const scoredBy = (belongs: (skinType: number) => boolean): Scored[] => {
  const scores = new Map<string, number>();
  for (const person of world.people) {
    if (person.skinType === undefined || !belongs(person.skinType)) continue;
    for (const { cosmeticId, point, useYn } of world.reviews.where('userId', person.id)) {
      if (useYn === 'Y') scores.set(cosmeticId, (scores.get(cosmeticId) ?? 0) + point - 2.5);
    }
  }
  return [...scores].flatMap(([id, score]) => {
    const cosmetic = world.cosmetics.get(id);
    const isForSkin = cosmetic && [4, 5, 8].includes(Math.floor(cosmetic.categoryId / 1000));
    return isForSkin && score > 0 ? [{ cosmetic, score }] : [];
  });
};

/** Base make-up follows the skin, not the personal colour. */
const showsColor = ({ categoryId }: Cosmetic) => categoryId > 1070 && categoryId < 4000;

function scoredByColor(code: ColorCode): Scored[] {
  const scored: Scored[] = [];
  for (const cosmetic of world.cosmetics) {
    if (!showsColor(cosmetic)) continue;
    const known = popularity(cosmetic) + 1;
    const shades = optionsOf(cosmetic.id)
      .map(({ chasu, rgb }) => ({ chasu, fit: colorFit(rgb, code) }))
      .filter(({ fit }) => fit > 0)
      .sort((a, b) => b.fit - a.fit);
    // Further shades of one cosmetic rank lower, or a few cosmetics would fill the first page.
    scored.push(
      ...shades.map(({ chasu, fit }, index) => ({ cosmetic, chasu, score: (fit * known) / 3 ** index })),
    );
  }
  return scored;
}

function score(rankType: string, cateId: string, sort: string): Scored[] {
  const measure = sort === 'C' ? videosOf : popularity;
  const all = () => world.cosmetics.all().map((cosmetic) => ({ cosmetic, score: measure(cosmetic) }));

  if (rankType === 'C') return all().filter(({ cosmetic }) => isIn(cosmetic.categoryId, Number(cateId)));
  if (rankType === 'K') return scoredBy((skinType) => baseTypeId(skinType) === cateId);
  if (rankType === 'G') {
    // What is matched most: by everybody, or by the people of one skin type.
    const matchable = all().filter(({ cosmetic }) =>
      SKIN_MATCH_POSSIBLE_CATE_CODES.includes(cosmetic.categoryId),
    );
    const skinType = Number(cateId);
    return skinType < 64
      ? bestFor(
          skinType,
          matchable.map(({ cosmetic }) => cosmetic),
        )
      : matchable;
  }
  if (rankType === 'D') return scoredByColor(cateId);
  if (rankType === 'F') {
    const bit = concerns.find(({ id }) => id === cateId)?.bit ?? 0;
    return scoredBy((skinType) => (skinType & bit) > 0);
  }
  if (rankType === 'E') {
    const top = Number(cateId.slice(1));
    return all().filter(
      ({ cosmetic }) =>
        now() - cosmetic.launchedAt < NEW_FOR && (top === 0 || isIn(cosmetic.categoryId, top)),
    );
  }
  return [];
}

/** The best of a personal colour for eyes, lips and cheeks, which are the code followed by 1, 2 and 3. */
function colorPicks(code: ColorCode): Ranked[] {
  const suiting = ranking('D', code);
  return [3000, 2000, 1000].flatMap((category, index) => {
    const all = suiting.filter(({ cosmetic }) => isIn(cosmetic.categoryId, category));
    // Many brands sell the same shade: each cosmetic and each shade comes once before any comes again.
    const seen = new Set<unknown>();
    const varied = all.filter(({ cosmetic, chasu }) => {
      const rgb = world.options.get(`${cosmetic.id}_${chasu}`)?.rgb;
      return !seen.has(cosmetic) && !seen.has(rgb) && seen.add(cosmetic).add(rgb);
    });
    return [...new Set([...varied, ...all])]
      .slice(0, 13)
      .map((ranked) => ({ ...ranked, cateId: `${code}${index + 1}`, rankType: 'P' }));
  });
}

/** A ranking of cosmetics, best first. `cateId` is a leaf of the rank category tree (code 10111). */
export const ranking = (rankType: string, cateId: string, sort = 'A'): Ranked[] =>
  rankType === 'P'
    ? colorPicks(cateId)
    : score(rankType, cateId, sort)
        .filter(({ cosmetic }) => !cosmetic.isDiscontinued)
        .sort((a, b) => b.score - a.score)
        .map(({ cosmetic, chasu }) => ({ cosmetic, chasu: chasu ?? favourite(cosmetic), cateId, rankType }));

/** The Pick: the heads of several rankings, chosen for the person who asks. */
export function pick(person: Person | undefined, colorCate: string, count: number): Ranked[] {
  const heads: [rankType: string, cateId: string][] = [
    ['C', '4030'],
    ['C', '2020'],
    ['C', '1040'],
  ];
  if (colorCate) heads.push(['D', colorCate]);
  if (person?.skinType !== undefined) heads.push(['K', baseTypeId(person.skinType)]);
  heads.push(['E', 'E0']);
  return heads.flatMap(([rankType, cateId]) => ranking(rankType, cateId).slice(0, count));
}
