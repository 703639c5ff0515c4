/*
 * Checks how toSlides filters, cuts and orders the rows of a placement.
 */
import type { AdPlacementRow } from '@/api/rest';
import { toSlides } from './slides';

/**
 * A filter given as a string goes in raw, which lets 'no list' stand for JSON that can't be
 * parsed.
 */
const ad = (id: number, sequence: number, filter: unknown = ['4010', 'D1']): AdPlacementRow => ({
  id,
  sequence,
  data: `${id}.png`,
  json: '{"link":"commerceHome","adYn":"Y"}',
  filter: typeof filter === 'string' ? filter : JSON.stringify(filter),
  context: 'default',
  info: `광고 ${id}`,
});
const ids = (rows: AdPlacementRow[], filter?: string) => toSlides(rows, filter).map(({ id }) => id);

// '4010' drops rows 9 and 8 and leaves six, cut to five; without a filter the cut keeps the first
// five rows.
test('the first five that name the value, in their order', () => {
  const rows = [ad(9, 1, ['2020']), ad(8, 1, 'no list'), ...[1, 2, 3, 4, 5, 6].map((id) => ad(id, id))];
  expect(ids(rows, '4010')).toEqual([1, 2, 3, 4, 5]);
  expect(ids(rows)).toEqual([9, 8, 1, 2, 3]);
  expect(ids(rows, 'F1')).toEqual([]);
  expect(toSlides([ad(1, 1)])).toEqual([
    { id: 1, image: '1.png', info: '광고 1', order: 1, params: { link: 'commerceHome', adYn: 'Y' } },
  ]);
});

// Three rows have six orders, so 60 fair shuffles practically can't all agree.
test('without an order they come in any', () => {
  const rows = [1, 2, 3].map((id) => ad(id, 0));
  const orders = new Set(Array.from({ length: 60 }, () => ids(rows).join()));
  expect(orders.size).toBeGreaterThan(1);
});
