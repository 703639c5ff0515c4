/*
 * Opens the page of a brand or a creator; another type, or an id that doesn't convert to a whole
 * number, opens nothing.
 */
import navigation from '@/store/navigation';
import type { Seller } from './detail';

export function openSeller({ type, id }: Pick<Seller, 'type' | 'id'>) {
  const number = Number(id);
  if (!Number.isInteger(number)) return;
  if (type === 'brand') navigation.push('Brand', { brandNo: number });
  if (type === 'creator') navigation.push('BCMain', { bcId: number });
}
