/*
 * Keeps the like count and the person's own like under one key per shop and product, and returns
 * both with a function to toggle them. A press goes to `cosmeticHearts`; its `onTaken` writes the
 * new state, shows the toast and tells the caller, while the events are logged right after the
 * press.
 */
import { logEvent } from '@/api/logging/analytics';
import { cosmeticHearts } from '@/entities/cosmetic/hearts';
import { goodsIds, logWish, toHeart } from '@/entities/cosmetic/wishing';
import { toastForPress } from '@/shared/toasts';
import { countWith } from '@/store/hooks/switch';
import { useSyncKeyValue } from '@/store/hooks/syncKeyValue';
import { t } from '@/store/texts';

interface CosmeticLike {
  item: { cnt?: number; me?: number };
  shopId: number;
  goodsNo: number;
  /** For the events alone: the like is that of the cosmetic as a whole. */
  option: number;
  goodsName?: string;
  callbackLike?: (me: number) => void;
}

/** A cosmetic's number of likes and the person's own, the same wherever they are shown. */
export function useCosmeticLikeSync({
  item,
  shopId,
  goodsNo,
  option,
  goodsName = '',
  callbackLike,
}: CosmeticLike) {
  const { getKV, setKV } = useSyncKeyValue(`goodsLike:${shopId}_${goodsNo}`, { cnt: item.cnt, me: item.me });
  const { cnt = 0, me } = getKV();

  function toggle() {
    const toast = toastForPress();
    // `chasu` is 0 whatever option is shown, in line with the key above, which has no option in
    // it.
    const isLiking = cosmeticHearts.press(toHeart({ shopId, goodsNo, chasu: 0 }, me === 1), {
      onTaken(isOn) {
        setKV({ cnt: countWith(cnt, me === 1, isOn), me: Number(isOn) });
        if (isOn) toast(t('addToMyQiv'));
        callbackLike?.(Number(isOn));
      },
    });
    // A press that comes back falsy is not logged. Otherwise the events go out only for liking,
    // with the real option.
    if (!isLiking) return;
    const goods = { shopId, goodsNo, chasu: option };
    logEvent('wish_cosmetics_in_cosmetics', { ...goodsIds(goods), goods_name: goodsName });
    logWish(goods, { goods_name: goodsName });
  }

  return [cnt, me, toggle] as const;
}
