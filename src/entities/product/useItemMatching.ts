import { showShortToast } from '@/shared/toasts';
import { useBusyCallback } from '@/store/hooks/useBusy';
import navigation from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import type { MatchingEventItem } from './matchingDiscount';
import { getGoodsByProductIds } from './matchingEvents';

function getShopIdAndGoodsNo(cosmeticsId: string) {
  const [shopId = 0, goodsNo = 0] = cosmeticsId.split('_').map(Number);
  return { shopId, goodsNo };
}

/** Whether an item's matching is being prepared, and what starts it. `origin` goes along to the matching. */
export function useItemMatching(
  item: MatchingEventItem,
  origin: { type: string } | { eventItem: MatchingEventItem },
) {
  const screen = useScreen();
  return useBusyCallback(async () => {
    // The item may have come without its cosmetic.
    const cosmeticsId =
      item.cosmeticsId ??
      (await getGoodsByProductIds([item.productId]).catch(() => undefined))?.get(item.productId);
    if (!cosmeticsId) screen.whenBack(() => showShortToast(t('matchingDiscount/noCosmetic')));
    else if (screen.isShown())
      navigation.push('GoingCosmeticMatching', { ...getShopIdAndGoodsNo(cosmeticsId), ...origin });
  });
}
