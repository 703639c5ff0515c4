import { getUserId } from '@/store/session';
import type { GoodsKey } from './options/rules';

/** What this person gets to read of a cosmetic: its page, or a part of it, such as the photo reviews of an option. */
export const cosmeticKey = ({ shopId, goodsNo }: GoodsKey, ...part: (string | number)[]) => [
  'cosmetic',
  getUserId(),
  shopId,
  goodsNo,
  ...part,
];
