/*
 * Turns a shown product into the heart that `pressHeart` works on, and hands over what is to
 * follow: the event, the haptic and the toast.
 */
import type { VideoGoods } from '@/api/endpoints/videos';
import { pressHeart } from '@/entities/cosmetic/hearts';
import { logWish, toHeart } from '@/entities/cosmetic/wishing';
import { playHaptic } from '@/platform/haptics';
import { hapticImpact } from '@/store/haptics';
import { getCurrentRouteName } from '@/store/navigation';
import { t } from '@/store/texts';

/**
 * Without the second and the address, which the popup's slice doesn't supply, so `toGoods` can
 * build one too.
 */
export type ShownGoods = Omit<VideoGoods, 'sec' | 'goodsUrl'>;

export const heartOf = (goods: ShownGoods) => toHeart(goods, goods.me === 1);

/** The heart of a line and the popup's button are one switch, for each option its own. */
export function onClickProductLike(goods: ShownGoods) {
  const heart = heartOf(goods);
  // Read before the press, so the event names the screen of the press even if the callback runs
  // later.
  const place = getCurrentRouteName().currentRouteName;
  pressHeart(heart, (toast) => {
    logWish(heart, {
      place,
      brand_name: goods.goodsBrand,
      brand_id: goods.goodsBrandId,
      goods_name: goods.goodsName,
      option_name: goods.OPTION_NM,
    });
    playHaptic(hapticImpact);
    toast(t('addToMyQiv'));
  });
}
