import { getUserId } from '@/store/session';
import type { GoodsKey } from './options/rules';

/** What is known of any cosmetic. */
export const COSMETICS = 'cosmetic';

/** What this person gets to read of a cosmetic: its page, or a part of it, such as the photo reviews of an option. */
export const cosmeticKey = ({ shopId, goodsNo }: GoodsKey, ...part: (string | number)[]) => [
  COSMETICS,
  getUserId(),
  shopId,
  goodsNo,
  ...part,
];
