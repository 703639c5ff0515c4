import { shuffled, uniqueBy } from '@/store/utils/lists';
import type { PopularBrandEntry } from '../../params';

export const MOST_BRANDS = 40;

/** Sponsors come first, each in the place of its popular twin. Where none of them has a place, chance decides. */
export function mergeBrands(sponsored: readonly PopularBrandEntry[], popular: readonly PopularBrandEntry[]) {
  const first = sponsored.every(({ sequence }) => sequence === 0) ? shuffled(sponsored) : sponsored;
  return uniqueBy([...first, ...popular], ({ id }) => id).slice(0, MOST_BRANDS);
}
