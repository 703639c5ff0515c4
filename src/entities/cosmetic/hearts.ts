import { isDone, updateCosmeticLike } from '@/api/rest';
import { toastForPress } from '@/shared/toasts';
import { createSwitch } from '@/store/hooks/switch';
import { t } from '@/store/texts';
import { likesKey } from '../like/keys';
import { keyOfCosmetic, type CosmeticId } from './identity';

/** A row of a list that shows a cosmetic with its heart. */
export interface LikedCosmetic extends CosmeticId {
  isLike: boolean;
}

export const cosmeticHearts = createSwitch<LikedCosmetic>({
  keyOf: keyOfCosmetic,
  isOn: ({ isLike }) => isLike,
  send: async (item, isOn) => isDone(await updateCosmeticLike(item, isOn)),
  outdates: () => [likesKey('C')],
  rest: 700,
});

export const useHeart = cosmeticHearts.use;

/** Turns a heart over and gives its new state. `onTaken` hears what the server has accepted; a refusal is told. */
export function turnHeart(item: LikedCosmetic & { record?: object }, onTaken: (isOn: boolean) => void) {
  const toast = toastForPress();
  return cosmeticHearts.press(item, { onTaken, onRefused: () => toast(t('alertError')) });
}

/** The same for whoever only has something to say about a like. */
export const pressHeart = (item: LikedCosmetic, onLiked: () => void) =>
  turnHeart(item, (isOn) => isOn && onLiked());
