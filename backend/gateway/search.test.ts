/*
 * Checks the gateway's search through real requests, comparing its answers with the sample world's
 * own rows.
 */
import { gatewayRoutes } from '.';
import { world } from '../world';

const ask = async (what: string, query: Record<string, string>) =>
  (await gatewayRoutes.request(`/gateway/search/v1/${what}?${new URLSearchParams(query)}`)).json();

test("a brand's goods come in pages, and their count is not taken for a kind of search", async () => {
  const { name, id } = world.brands.all()[0]!;
  const goods = world.cosmetics.where('brandId', id);
  expect(await ask('count-brand-goods', { brand: name })).toBe(goods.length);
  // Pages count from 1, so page 2 of size 1 is the second row, goods[1]. The first brand therefore
  // needs at least two cosmetics.
  expect(await ask('brand-goods', { word: ' ', option: name, page: '2', size: '1' })).toEqual([
    { id: goods[1]!.id, name: goods[1]!.name },
  ]);
  expect(await ask('brand', { word: name })).toContainEqual({ id, name });
});
