/*
 * Checks how products are woven between the numbered parts of a deal, and how a duration is split.
 */
import type { SectionProduct } from '@/api/shop';
import { combine, getSequencedItems, toProductItem } from './items';
import { splitDuration } from './rules';

const paths = (count: number) =>
  Array.from({ length: count }, () => ({ path: 'a.jpg', width: 1, height: 1 }));
/**
 * Out of order on purpose. The unknown type yields no row, so its position 2 stays free for a
 * product.
 */
const parts = getSequencedItems([
  { type: 'slider', sequence: 30, paths: paths(3) },
  { type: 'image', sequence: 0, paths: paths(2) },
  { type: 'expiration_button', sequence: 1 },
  { type: 'coupon_download', sequence: 4, paths: paths(2), coupon_ids: [7] },
  { type: 'unknown', sequence: 2 },
]);

// Positions 0, 1, 4 and 30 are taken, so five products get 2, 3, 5, 6 and 7, and holding back
// drops the slider at 30.
test.each([
  [5, true, 'image image remainTime product product image coupon product product product'],
  [5, false, 'image image remainTime product product image coupon product product product slider'],
  [0, true, ''],
])('%i products among the parts, holding back: %s', (count, holdBack, rows) => {
  const products = Array.from({ length: count }, () => toProductItem('#000000')({} as SectionProduct));
  expect(
    combine(parts, products, holdBack)
      .map(({ type }) => type)
      .join(' '),
  ).toBe(rows);
});

// The extra 30 seconds must be rounded away.
test.each([
  [1, 2, 3],
  [40, 0, 0],
  [0, 0, 0],
])('%i days, %i hours and %i minutes are left', (days, hours, minutes) =>
  expect(splitDuration(((days * 24 + hours) * 60 + minutes) * 60_000 + 30_000)).toEqual([
    days,
    hours,
    minutes,
  ]),
);
