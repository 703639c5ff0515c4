/*
 * Lists tour rows for trend campaigns: the list, detail pages by `trendId`, the application form
 * and its status.
 */
import { trendGoods } from '../../../backend/graphql/resolvers/trends';
import type { TrendGoods } from '../../../src/containers/Trend/trend';
import { expect } from '../fixture';
import { tour, type Hands } from './guide';

/**
 * `as const` keeps the route a literal type instead of a plain string.
 */
const trend = (name: string, trendId: number) =>
  ({ route: 'TrendDetail', name, params: { trendId } }) as const;

async function apply({ page, phone }: Hands) {
  // Waits for the image inside the button before pressing, which a click alone would not do.
  await expect(page.getByRole('button', { name: '체험단 신청하기' }).locator('img')).toBeAttached();
  await page.getByRole('button', { name: '체험단 신청하기' }).click();
  await phone.shows('TrendApplyForm');
}

tour([
  { route: 'Trend' },
  { route: 'Trend', name: 'open', params: { trendTab: 'open' } },
  trend('recruiting', 801),
  trend('blocked', 805),
  trend('closed survey', 819),
  trend('new', 809),
  trend('magazine', 814),
  trend('without products', 821),
  trend('without a head', 823),
  { ...trend('application', 801), step: apply },
  {
    route: 'TrendApplyForm',
    as: 'fresh member',
    // Uses trend 805, the one the 'blocked' row shows.
    params: ({ world }) => ({ contentType: 'P', goods: trendGoods(world.trends.get(805)!) as TrendGoods[] }),
  },
  { route: 'TrendStatus' },
  { route: 'TrendStatus', name: 'none', as: 'fresh member' },
]);
