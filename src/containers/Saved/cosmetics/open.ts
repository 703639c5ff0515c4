import { logEvent, type EventParams } from '@/api/logging/analytics';
import type { Cosmetics } from '@/entities/cosmetic/record';
import { type Navigator } from '@/shared/links/navigator';
import stack from '@/store/navigation';

export const keyOfSaved = ({ id, chasu = 0 }: Cosmetics) => `${id.shopId}_${id.goodsNo}_${chasu}`;

export function openCosmetic(
  navigator: Navigator,
  cosmetics: Cosmetics,
  place: string | undefined,
  log: EventParams,
) {
  const { id, chasu = 0, name, brandName } = cosmetics;
  const { shopId, goodsNo } = id;
  stack.push('CosmeticsDetail', { shopId, goodsNo, selectedOpt: Math.max(0, chasu), place });
  // Those who read this event know the goods by its number alone.
  logEvent('Save_click_cosmetics', { goods_name: name, brand_name: brandName, goods_id: goodsNo, ...log });
}
