/*
 * Answers the gateway's reads from the sample world: advertisements by place, the count of a
 * brand's goods, and a paged search. The search takes its kind from the path, picks the finder for
 * it and trims the rows it finds to an id and a name. Count and search share one rule for what
 * belongs to a brand, so the number fits the pages.
 */
import { Hono } from 'hono';
import { gateway } from '../../src/api/endpoints/gateway';
import { answer } from '../answer';
import { pageOf } from '../paging';
import { findBrands, findCreators, findVideos } from '../rest/search';
import { world } from '../world';
import { createQuery, findCosmetics, type Query } from '../world/search';

export const gatewayRoutes = new Hono();

/** The advertisements of a place. The app itself matches their filter against what it shows. */
answer(gatewayRoutes, gateway.filterAd, ({ kind, placement }) =>
  world.advertisements
    .where('placement', String(placement))
    .filter((row) => kind === 'all' || row.kind === kind)
    .sort((a, b) => a.sequence - b.sequence)
    .map(({ id, data, json, filter, context, sequence, info }) => ({
      id,
      data,
      json: JSON.stringify(json),
      filter: JSON.stringify(filter),
      context,
      sequence,
      info,
    })),
);

/**
 * Names are compared exactly, capitals included; a brand name that no cosmetic's brand bears gives
 * an empty list.
 */
const goodsOfBrand = (name = '') =>
  world.cosmetics.filter(({ brandId }) => world.brands.get(brandId)?.name === name);

type Found = { id: number | string; name?: string; title?: string };

const finders: Record<string, (query: Query, sort: string, option?: string) => Found[]> = {
  goods: findCosmetics,
  brand: findBrands,
  video: findVideos,
  creator: findCreators,
  'brand-goods': (_query, _sort, brand) => goodsOfBrand(brand),
};

// Only the developers' panel searches here. The count comes first: its path would pass for a kind.
answer(gatewayRoutes, gateway.countBrandGoods, ({ brand }) => goodsOfBrand(brand).length);

answer(gatewayRoutes, gateway.search, ({ what = '', word = '', option }, _person, c) => {
  // What the query string holds is text, hence the Number calls below; the defaults give the first
  // ten rows.
  const { sort = '', page = 1, size = 10 } = c.req.query();
  // A kind outside the table, such as 'shop', gives an empty list instead of an error.
  const found = finders[what]?.(createQuery(word), sort, option) ?? [];
  return pageOf(found, Number(page), Number(size)).map(({ id, name, title }) => ({
    id,
    name: name ?? title,
  }));
});
