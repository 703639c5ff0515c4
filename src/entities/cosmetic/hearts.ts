import { updateCosmeticLike } from '@/api/rest';
import { toastForPress, toastRefusal, type ToastForPress } from '@/shared/toasts';
import { createSwitch } from '@/store/hooks/switch';
import { likesKey } from '../like/keys';
import { keyOfCosmetic, type CosmeticId } from './identity';

/** A row of a list that shows a cosmetic with its heart. */
export interface LikedCosmetic extends CosmeticId {
  isLike: boolean;
}

export const cosmeticHearts = createSwitch<LikedCosmetic>({
  keyOf: keyOfCosmetic,
  isOn: ({ isLike }) => isLike,
  send: updateCosmeticLike,
  refusal: toastRefusal,
  outdates: () => [likesKey('C')],
  rest: 700,
});

export const useHeart = cosmeticHearts.use;

/** Turns a heart over and gives its new state. `onLiked` runs when the server has taken a like, with what tells so. */
export function pressHeart(item: LikedCosmetic, onLiked: (toast: ToastForPress) => void) {
  const toast = toastForPress();
  return cosmeticHearts.press(item, { onTaken: (isOn) => isOn && onLiked(toast) });
}
