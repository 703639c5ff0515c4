/*
 * Opens the detail page of a saved item and logs the press, and builds the key its lists tell it
 * by.
 */
import { logEvent, type EventParams } from '@/api/logging/analytics';
import { keyOfCosmetic } from '@/entities/cosmetic/identity';
import type { Cosmetics } from '@/entities/cosmetic/record';
import stack from '@/store/navigation';

export const keyOfSaved = ({ id }: Cosmetics) => keyOfCosmetic(id);

/**
 * `log` is spread last into the event, so a caller's key replaces one set here.
 */
export function openCosmetic(cosmetics: Cosmetics, place: string | undefined, log: EventParams) {
  const { id, name, brandName } = cosmetics;
  const { shopId, goodsNo, chasu } = id;
  stack.push('CosmeticsDetail', { shopId, goodsNo, selectedOpt: chasu, place });
  // Those who read this event know the goods by its number alone.
  logEvent('Save_click_cosmetics', { goods_name: name, brand_name: brandName, goods_id: goodsNo, ...log });
}
