import { isDone, updateCosmeticLike } from '@/api/rest';
import { createSwitch } from '@/store/hooks/switch';
import { likesKey } from '../like/keys';

/** A row of a list that shows a cosmetic with its heart. */
export interface LikedCosmetic {
  shopId: number;
  goodsNo: number;
  /** Servers say "no option" with 0 and with -1; likes know only 0. */
  chasu: number;
  isLike: boolean;
}

const likedOption = ({ chasu }: LikedCosmetic) => Math.max(0, chasu);

export const cosmeticHearts = createSwitch<LikedCosmetic>({
  keyOf: (item) => `${item.shopId}_${item.goodsNo}_${likedOption(item)}`,
  isOn: ({ isLike }) => isLike,
  send: async (item, isOn) => isDone(await updateCosmeticLike({ ...item, chasu: likedOption(item) }, isOn)),
  outdates: () => [likesKey('C')],
  rest: 700,
});

export const useHeart = cosmeticHearts.use;

/** Turns a heart over and gives its new state. `onLiked` runs when the server has taken a like. */
export const pressHeart = (item: LikedCosmetic, onLiked: () => void) =>
  cosmeticHearts.press(item, { onTaken: (isOn) => isOn && onLiked() });
