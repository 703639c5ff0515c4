import { Hono } from 'hono';
import { search, type FoundRows, type ShareSearch } from '../../src/api/endpoints/search';
import { answer } from '../answer';
import { world } from '../world';
import type { Person } from '../world/people';
import { popularity } from '../world/rankings';
import { createQuery, findCosmetics, type Query } from '../world/search';
import { foundBrandRow } from './brands';
import { goodsRow, narrowed, rankedBy, sharePage } from './goodsRows';

export const searchRoutes = new Hono();

const brandsNamed = (query: Query) =>
  world.brands.filter(({ name, englishName }) => query.finds(name, englishName));

/** Those of that name, then the makers of what the words find. */
function findBrands(query: Query, sort: string) {
  const found = findCosmetics(query);
  const makers = (sort === 'pop' ? rankedBy(found, popularity) : found).map(({ brandId }) =>
    world.brands.get(brandId)!,
  );
  return [...new Set([...brandsNamed(query), ...makers])];
}

type Finder = (query: Query, sent: ShareSearch, person: Person | undefined) => FoundRows[keyof FoundRows][];

const finders: Record<string, Finder> = {
  C: (query, sent, person) =>
    sharePage(narrowed(findCosmetics(query), sent), sent).map((one) => goodsRow(one, person, query)),
  D: (query, sent, person) =>
    sharePage(findBrands(query, sent.sort), sent).map((brand) => foundBrandRow(brand, person)),
};

answer(searchRoutes, search.shareSearch, (sent, person) => {
  const response = finders[sent.p3]?.(createQuery(String(sent.p5 ?? '')), sent, person);
  return { result: !!response, response };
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
  const kinds = world.categories
    .filter(({ parentId }) => parentId > 0)
    .flatMap(({ name }) => name.split('/'));
  const names = [...world.brands, ...world.creators, ...world.cosmetics].map(({ name }) => name);
  const words = [...new Set([...popularWords, ...kinds, ...names])].filter((word) => query.finds(word));
  return rankedBy(words, (word) => -word.length).slice(0, MOST_SUGGESTIONS);
}

answer(searchRoutes, search.loadAutoComplete, ({ kind, keyword = '' }) => {
  const query = createQuery(keyword);
  return {
    result: true,
    response: kind === 'brand' ? brandsNamed(query).map(({ name }) => name) : suggestions(query),
  };
});
