/*
 * Returns a press handler that pushes the `GoingCosmeticMatching` screen for one product, wrapped
 * in the debounced press hook with the short debounce time.
 */
import type { GoodsKey } from '@/entities/cosmetic/options/rules';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { debounceShortTime } from '@/store/utils/debounce';

export const useGoToMatching = ({ shopId, goodsNo }: GoodsKey) =>
  useDebouncedPress(
    () => navigation.push('GoingCosmeticMatching', { shopId, goodsNo, type: 'cosmetics_detail' }),
    debounceShortTime(),
  );
