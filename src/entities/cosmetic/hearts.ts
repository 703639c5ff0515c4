import { isDone, updateCosmeticLike } from '@/api/rest';
import { createSwitch } from '@/store/hooks/switch';

/** A row of a list that shows a cosmetic with its heart. */
export interface LikedCosmetic {
  shopId: number;
  goodsNo: number;
  chasu: number;
  isLike: boolean;
}

export const cosmeticHearts = createSwitch<LikedCosmetic>({
  keyOf: ({ shopId, goodsNo, chasu }) => `${shopId}_${goodsNo}_${chasu}`,
  isOn: ({ isLike }) => isLike,
  send: async (item, isOn) => isDone(await updateCosmeticLike(item, isOn)),
  rest: 700,
});

export const useHeart = cosmeticHearts.use;

/** Turns a heart over and gives its new state. `onLiked` runs when the server has taken a like. */
export const pressHeart = (item: LikedCosmetic, onLiked: () => void) =>
  cosmeticHearts.press(item, { onTaken: (isOn) => isOn && onLiked() });

/** Another screen has liked or unliked the cosmetic and told the server itself. */
export const followHeart = cosmeticHearts.set;
