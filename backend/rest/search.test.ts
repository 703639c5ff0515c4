/*
 * Tests the search through the app, without signing in. It checks which spellings find a cosmetic,
 * how many hits some words have, and that the counts of a brand agree with the lists they
 * announce. The expected numbers depend on the contents of `world`, so a change to its cosmetics
 * can change them.
 */
import type { GoodsRow } from '../../src/api/endpoints/search';
import { app } from '../app';
import { world } from '../world';

async function post(path: string, body: object) {
  const reply = await app.request(path, { method: 'POST', body: JSON.stringify(body) });
  return (await reply.json()).response;
}

/**
 * Asks for 100 rows at once, so that the page doesn't cut the counts expected below, at most 45.
 */
const find = (p5: string, p3 = 'C'): Promise<GoodsRow[]> =>
  post('/api/v3/share/search', { p1: 1, p2: 100, p3, p5, sort: '' });

test('a cosmetic is found by parts of its names, with or without blanks', async () => {
  const { name, brandId, shopId, goodsNo } = world.cosmetics.all()[0]!;
  const brand = world.brands.get(brandId)!;
  for (const keyword of [
    name,
    (brand.name + name).replaceAll(' ', ''),
    `${name.slice(1, 4)} ${brand.englishName.toLowerCase()}`,
  ]) {
    expect(await find(keyword)).toContainEqual(expect.objectContaining({ C00: shopId, C01: goodsNo }));
  }
});

test.each([
  ['브라', 'C', 40],
  ['밀크', 'C', 45],
  ['쿠션', 'D', 11],
  ['기획세트', 'C', 0],
  ['(.*', 'C', 0],
  [' ', 'A', 0],
])('"%s" finds of the kind %s %i', async (keyword, kind, count) => {
  // Characters such as "(.*" must be taken literally, and a lone blank must find nothing rather
  // than everything.
  expect(await find(keyword, kind)).toHaveLength(count);
});

test('the counts of a brand are those of its lists', async () => {
  const brand = '무이로';
  const counts = Object.entries<number>(await post('/api/v2.5/brand/count', { brand }));
  // Without this an empty answer would pass, since the loop would check nothing.
  expect(counts.length).toBeGreaterThan(1);
  for (const [name, count] of counts) {
    expect(await post('/api/v3/share/goodsBrands', { p1: 1, p2: 100, brand, filters: [name] })).toHaveLength(
      count,
    );
  }
});
