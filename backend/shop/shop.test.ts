/*
 * Tests the shop through the app's own request handling, without a network: signing in, ranking,
 * filters and wishes. The tests share one world and its first person, whose token is made when the
 * module loads. Expected values are read from that world or from earlier answers, so a test that
 * changes something has to put it back.
 */
import type { Page } from '../../src/api/shop/records/common';
import type { ProductRow, ProductSummary } from '../../src/api/shop/records/products';
import { app } from '../app';
import { createAccessToken } from '../caller';
import { world } from '../world';

/**
 * The headers stand after init and replace any it brings. Without a token the call is made as
 * nobody in particular.
 */
const ask = async <Answer>(path: string, accessToken = '', init: RequestInit = {}) => {
  const headers = { accessToken, 'Content-Type': 'application/json' };
  const answer = await app.request(`/shop${path}`, { ...init, headers });
  return { status: answer.status, body: (await answer.json()) as Answer };
};
const search = async (query: string, token?: string) =>
  (await ask<Page<ProductRow>>(`/search/products?${query}`, token)).body;

const [member] = world.people.all();
const openToken = createAccessToken(member!.id);

test('a member signs in to the shop with the token of the back end, and only with a valid one', async () => {
  const { body } = await ask<{ accessToken: string }>(`/oauth/openid?openAccessToken=${openToken}`);
  const count = await ask('/cart/count', body.accessToken);
  expect(count.body).toEqual({ count: world.cartLines.where('userId', member!.id).length });

  // A made-up token and a missing one must both end in 401.
  expect((await ask('/oauth/openid?openAccessToken=1.made-up')).status).toBe(401);
  expect((await ask('/profile')).status).toBe(401);
});

test('one category fills the three pages of the shop ranking, best first', async () => {
  const { body } = await ask<ProductSummary>('/search/products/summary');
  // The largest category is picked because three pages of 20 must hold over 50 products, so the
  // third needs at least 11.
  const largest = body.multiLevelCategories.toSorted((a, b) => b.count - a.count)[0]!;
  expect(largest.count).toBeGreaterThan(50);

  const query = `order.by=DISCOUNTED_PRICE&order.direction=DESC&categoryNos=${largest.categoryNo}&pageSize=20`;
  const pages = await Promise.all([1, 2, 3].map((page) => search(`${query}&pageNumber=${page}`)));
  const rows = pages.flatMap(({ items }) => items);
  // Counting distinct numbers catches a product that is repeated on two pages.
  expect(new Set(rows.map(({ productNo }) => productNo)).size).toBeGreaterThan(50);
  // In a row the discount is still to be taken off, and the order goes by the price after it.
  const prices = rows.map(({ salePrice, immediateDiscountAmt }) => salePrice - immediateDiscountAmt);
  expect(prices).toEqual(prices.toSorted((a, b) => b - a));
});

test('filters hold together, and a keyword is a text', async () => {
  const { items } = await search('filter.deliveryConditionType=FREE&onlySaleProduct=true&pageSize=100');
  expect(items.length).toBeGreaterThan(0);
  expect(items.every((row) => row.deliveryConditionType === 'FREE' && row.immediateDiscountAmt > 0)).toBe(
    true,
  );
  // Read as a pattern, this would match every product; as text it matches none. An empty result
  // has no items field at all.
  expect(await search(`filter.keywords=${encodeURIComponent('.*')}`)).toEqual({ totalCount: 0 });
});

test('a wish shows in every list until it is taken back', async () => {
  // Looks at the wish in two places, the search row and the person's own list, which must agree.
  const wished = async () => {
    const [row] = (await search('pageSize=1', openToken)).items;
    const { body } = await ask<Page<ProductRow>>('/profile/wishes?pageSize=100', openToken);
    return [row!.liked, body.items.some(({ productNo }) => productNo === row!.productNo)];
  };
  const productNo = (await search('pageSize=1')).items[0]!.productNo;
  // Product 1 is sent along, yet the answer is expected to name only the first product.
  const toggle = () =>
    ask('/profile/wishes', openToken, {
      method: 'POST',
      body: JSON.stringify({ productNos: [productNo, 1] }),
    });
  // The state is read first, so the test works whether or not the product was already wished for.
  const [before] = await wished();
  expect((await toggle()).body).toEqual([{ productNo, result: !before }]);
  expect(await wished()).toEqual([!before, !before]);
  // The second toggle restores the wish as it was, for the tests that share this world.
  await toggle();
  expect(await wished()).toEqual([before, before]);
});
