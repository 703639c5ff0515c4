import { downloadJson } from '@/api/files';
import { isStaging } from '@/config/environment';
import type { MatchingEventItem, MatchingEventStatus } from '@/entities/product/matchingDiscount';
import { Cloudfront } from '@/store/urls/content';
import { shuffled } from '@/store/utils/lists';

type Items = readonly MatchingEventItem[];

/** With fewer there are no tabs. */
export const MIN_BRAND_COUNT = 3;

const order: MatchingEventStatus[] = ['unqualified', 'onGoing', 'issued', 'soldOut'];

const brandsOf = (items: Items) => [...new Set(items.map(({ brandName }) => brandName))];

/** In design points: the tabs take room. Items that have not come yet may need it all. */
export function getBgHeight(items: Items | undefined) {
  if (items?.length === 0) return 0;
  return !items || brandsOf(items).length >= MIN_BRAND_COUNT ? 395 : 350;
}

/** All brands together, then each by itself in an order of chance. */
export const getRoutes = (items: Items) =>
  ['전체', ...shuffled(brandsOf(items))].map((title, index) => ({ key: String(index), title }));

export const getMaxDiscountRate = (items: Items) =>
  Math.max(0, ...items.map((item) => item.maxExpectedDiscountRate));

/** What can still be had comes first; chance decides among equals. */
export const getDefaultTabList = (items: Items) =>
  shuffled(items).sort((a, b) => order.indexOf(a.status) - order.indexOf(b.status));

type EventMatchDiscountSettings = { dev?: number; prod?: number }[];

/** The event page that explains the discount. */
export async function loadEventId() {
  const settings = await downloadJson<EventMatchDiscountSettings>(
    `${Cloudfront}/settings/event_match_discount.json`,
  );
  return isStaging() ? settings?.[0]?.dev : settings?.[0]?.prod;
}
