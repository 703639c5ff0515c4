/*
 * Goes to a cosmetic's detail page, folding shop, goods number and `chasu` into one id; callers
 * needn't supply a navigator.
 */
import { toCosmeticId } from '@/entities/cosmetic/identity';
import type { GoodsKey } from '@/entities/cosmetic/options/rules';
import { gotoCosmeticsDetail } from '@/shared/links';
import { appNavigator } from '@/shared/links/navigator';

export const openCosmetic = ({ shopId, goodsNo }: GoodsKey, chasu: number) =>
  gotoCosmeticsDetail(toCosmeticId({ shopId, goodsNo, chasu }), appNavigator);
