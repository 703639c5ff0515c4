/*
 * Answers the searches for videos, creators, cosmetics, brands and posts, and suggests words. A
 * keyword becomes a `Query`, which decides what matches and marks the hits in titles. The `find`
 * functions return whole ordered lists; the `finders` cut a page from them and build rows for that
 * page alone, while the presearch only counts them. Brands and creators are also reached
 * indirectly, through the cosmetics and videos that the words find.
 */
import { Hono } from 'hono';
import { search, type FoundRows, type ShareSearch } from '../../src/api/endpoints/search';
import { answer, answerMember } from '../answer';
import { visiblePosts } from '../graphql/resolvers/feeds';
import { world } from '../world';
import { creatorLike, tagsOfCreator, videoLike } from '../world/channels';
import { countLikes, isLiked } from '../world/derive';
import type { Person } from '../world/people';
import { popularity } from '../world/rankings';
import { creatorPicture } from '../world/relations';
import { createQuery, findCosmetics, type Query } from '../world/search';
import type { Creator, Video } from '../world/videos';
import { foundBrandRow } from './brands';
import { goodsRow, narrowed, rankedBy, sharePage } from './goodsRows';

export const searchRoutes = new Hono();

const brandsNamed = (query: Query) =>
  world.brands.filter(({ name, englishName }) => query.finds(name, englishName));

/** Those of that name, then the makers of what the words find. */
export function findBrands(query: Query, sort: string) {
  const found = findCosmetics(query);
  // Sorted by "pop", the makers follow the popularity of their cosmetics. Each cosmetic must have
  // an existing brand, as the lookup isn't checked.
  const makers = (sort === 'pop' ? rankedBy(found, popularity) : found).map(({ brandId }) =>
    world.brands.get(brandId)!,
  );
  // The Set keeps the first place of each brand: with X found by name and the makers Y, X, Y the
  // result is X, Y.
  return [...new Set([...brandsNamed(query), ...makers])];
}

/**
 * `rankedBy` puts the highest value first, so these give the most viewed and the latest.
 */
const videoOrders: Record<string, (video: Video) => number> = {
  pop: ({ views }) => views,
  new: ({ at }) => at,
};

/** By their titles, then by their makers, tags and the cosmetics that they show. */
export function findVideos(query: Query, sort: string) {
  // Brand and name are joined into one text for each cosmetic, so that words from both can match
  // together. Ids without a cosmetic drop out.
  const shownIn = ({ cosmeticIds }: Video) =>
    cosmeticIds
      .flatMap((id) => world.cosmetics.get(id) ?? [])
      .map(({ brandId, name }) => `${world.brands.get(brandId)?.name} ${name}`);
  const found = world.videos.filter((video) =>
    query.finds(video.title, world.creators.get(video.memId)?.name ?? '', ...video.tags, ...shownIn(video)),
  );
  // For any other sort a hit in the title counts 1 and a hit elsewhere 0, which puts title hits
  // first.
  return rankedBy(found, videoOrders[sort] ?? (({ title }) => Number(query.finds(title))));
}

/** Those of that name, then the makers of the videos that the words find. */
export function findCreators(query: Query, sort: string) {
  const named = world.creators.filter((creator) =>
    query.finds(creator.name, creator.intro, ...tagsOfCreator(creator)),
  );
  // A creator found both by name and through a video appears once, at the place of the name.
  return [
    ...new Set([
      ...named,
      ...findVideos(query, sort).flatMap(({ memId }) => world.creators.get(memId) ?? []),
    ]),
  ];
}

const videoRow = (video: Video, person: Person | undefined, query: Query): FoundRows['A'] => ({
  C00: video.memId,
  C01: video.movId,
  C02: query.mark(video.title),
  C04: video.key,
  C05: video.tags.join(),
  C06: countLikes(videoLike(video)),
  C07: Number(isLiked(person?.id, videoLike(video))),
  C09: world.creators.get(video.memId)?.name ?? '',
  C10: video.views,
});

const creatorRow = (creator: Creator, person: Person | undefined): FoundRows['B'] => ({
  C00: creator.id,
  C01: creator.name,
  C02: creatorPicture(creator.id),
  C03: countLikes(creatorLike(creator)),
  C04: Number(isLiked(person?.id, creatorLike(creator))),
  C05: tagsOfCreator(creator).join(),
});

/**
 * Returns one finished page of rows, not the whole result.
 */
type Finder = (query: Query, sent: ShareSearch, person: Person | undefined) => FoundRows[keyof FoundRows][];

const finders: Record<string, Finder> = {
  A: (query, sent, person) =>
    sharePage(findVideos(query, sent.sort), sent).map((video) => videoRow(video, person, query)),
  B: (query, sent, person) =>
    sharePage(findCreators(query, sent.sort), sent).map((creator) => creatorRow(creator, person)),
  // The filters apply before the page is cut; the other way round, pages would come out short.
  C: (query, sent, person) =>
    sharePage(narrowed(findCosmetics(query), sent), sent).map((one) => goodsRow(one, person, query)),
  D: (query, sent, person) =>
    sharePage(findBrands(query, sent.sort), sent).map((brand) => foundBrandRow(brand, person)),
};

answer(searchRoutes, search.shareSearch, (sent, person) => {
  // An unknown kind gives `result` false. A search without hits gives an empty array, which is
  // truthy and so still a success.
  const response = finders[sent.p3]?.(createQuery(String(sent.p5 ?? '')), sent, person);
  return { result: !!response, response };
});

/** How much a search would find, by the letter of the kind. */
answer(searchRoutes, search.presearch, ({ keyword = '' }) => {
  const query = createQuery(keyword);
  // The empty sort is enough, because only the lengths are used. Cosmetics are counted before any
  // narrowing by filters.
  const kinds = { A: findVideos, B: findCreators, C: findCosmetics, D: findBrands };
  return {
    result: true,
    response: Object.entries(kinds).map(([kind, find]) => ({ C00: kind, C01: find(query, '').length })),
  };
});

answerMember(searchRoutes, search.searchFeeds, ({ keyword, sort, page, limit }, me) => {
  const query = createQuery(keyword);
  // Pages start at 1: page 2 with a limit of 10 takes the posts at index 10 to 19. A post without
  // a title shows its note instead.
  return {
    result: true,
    response: visiblePosts(me, sort)
      .filter(({ title, note, hashtags }) => query.finds(title, note, ...hashtags))
      .slice((page - 1) * limit, page * limit)
      .map(({ id, userId, title, note }) => ({ C00: id, C01: userId, C02: query.mark(title || note) })),
  };
});

const popularWords = [
  '틴트',
  '수분크림',
  '선크림',
  '어성초',
  '쿠션',
  '무이로',
  '토너 패드',
  '블러셔',
  '비타민',
  '아이 팔레트',
  '클렌징 오일',
];

answer(searchRoutes, search.searchHome, () => ({
  result: true,
  response: { suggestSearchWords: popularWords },
}));

const MOST_SUGGESTIONS = 15;

/** Short words first: they find more. */
function suggestions(query: Query) {
  // Top-level categories are left out, and a name with a slash gives one word for each part.
  const kinds = world.categories
    .filter(({ parentId }) => parentId > 0)
    .flatMap(({ name }) => name.split('/'));
  const names = [...world.brands, ...world.creators, ...world.cosmetics].map(({ name }) => name);
  // The Set removes words that occur in several sources before the limit applies, so a duplicate
  // doesn't use up a place.
  const words = [...new Set([...popularWords, ...kinds, ...names])].filter((word) => query.finds(word));
  return rankedBy(words, (word) => -word.length).slice(0, MOST_SUGGESTIONS);
}

answer(searchRoutes, search.loadAutoComplete, ({ kind, keyword = '' }) => {
  const query = createQuery(keyword);
  // Brand names come complete and in the order of the brands; the mixed suggestions are sorted by
  // length and limited.
  return {
    result: true,
    response: kind === 'brand' ? brandsNamed(query).map(({ name }) => name) : suggestions(query),
  };
});
