import { playHaptic } from '@/platform/haptics';
import { REP_OPTION } from '@/store/constants/cosmetics';
import { hapticImpact } from '@/store/haptics';
import { cosmeticHearts } from '../hearts';
import { toCosmeticId } from '../identity';
import type { GoodsKey, Option } from './rules';

const none: readonly number[] = [];

/** The hearts of a cosmetic and its options. They are those of every list, so all screens agree. */
export function useOptionLikes(
  { shopId, goodsNo }: GoodsKey,
  options: readonly Option[],
  loaded: readonly number[] | null,
) {
  const likes = loaded ?? none;
  const heartOf = (chasu: number) => ({
    ...toCosmeticId({ shopId, goodsNo, chasu }),
    isLike: likes.includes(chasu),
    record: likes,
  });
  const hearts = [REP_OPTION, ...options.map(({ chasu }) => chasu)].map(heartOf);
  return {
    likeOptions: cosmeticHearts.useThoseOn(hearts).map(({ chasu }): number => chasu),
    /** `onTaken` hears what the server has accepted. */
    toggleLike: (chasu: number, onTaken: (isLiked: boolean) => void) => {
      if (cosmeticHearts.press(heartOf(chasu), { onTaken })) playHaptic(hapticImpact);
    },
  };
}

export type OptionLikes = ReturnType<typeof useOptionLikes>;
