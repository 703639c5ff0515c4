import { downloadJson } from '@/api/files';
import { isStaging } from '@/config/environment';
import type { MatchingEventItem, MatchingEventStatus } from '@/entities/product/matchingDiscount';
import { Cloudfront } from '@/store/urls/content';
import { shuffled } from '@/store/utils/lists';

type Items = readonly MatchingEventItem[];

/** With fewer there are no tabs. */
export const MIN_BRAND_COUNT = 3;

const order: MatchingEventStatus[] = ['unqualified', 'onGoing', 'issued', 'soldOut'];

export const brandsOf = (items: Items) => [...new Set(items.map(({ brandName }) => brandName))];

export const getMaxDiscountRate = (items: Items) =>
  Math.max(0, ...items.map((item) => item.maxExpectedDiscountRate));

/** What can still be had comes first; chance decides among equals. */
export const getDefaultTabList = (items: Items) =>
  shuffled(items).sort((a, b) => order.indexOf(a.status) - order.indexOf(b.status));

export function getShopIdAndGoodsNo(cosmeticsId: string) {
  const [shopId = 0, goodsNo = 0] = cosmeticsId.split('_').map(Number);
  return { shopId, goodsNo };
}

/** The event page that explains the discount. */
export async function loadEventId() {
  const settings = await downloadJson<{ dev?: number; prod?: number }[]>(
    `${Cloudfront}/settings/event_match_discount.json`,
  );
  return isStaging() ? settings?.[0]?.dev : settings?.[0]?.prod;
}
