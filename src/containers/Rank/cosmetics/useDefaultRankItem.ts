/*
 * Builds the four press handlers that ranking rows and cards of the Pick share. Three of them push
 * a screen and go through useDebouncedPress; the like goes through pressHeart, which gets onLiked
 * to run. Where a press is logged and pushes a screen, the log goes first.
 */
import { pressHeart } from '@/entities/cosmetic/hearts';
import { stickerAction } from '@/entities/mission/stickers';
import { playHaptic } from '@/platform/haptics';
import { cosmeticLikeParams, type ToastForPress } from '@/shared/toasts';
import { hapticImpact } from '@/store/haptics';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { useRankCodes } from '../categories/useRankCodes';
import { PERSONAL_COLOR_RANK_TYPE, type RankCategorySelection } from '../constants';
import type { RankItem } from '../ranking/converters';
import { logItemPress, logReviewsPress, logWish } from './logs';

/** What presses on a ranked cosmetic do, in the rankings and on the Pick. */
export function useDefaultRankItem(
  rankNumber: number,
  item: RankItem,
  selection: RankCategorySelection,
  { isRankHome = false } = {},
) {
  const codes = useRankCodes();
  const { shopId, goodsNo, chasu } = item;

  // A press on the cosmetic opens it at its own chasu; a press on the rating opens it at option 0
  // with the review tab chosen.
  const openDetail = (params: { selectedOpt: number; cosmeticTab?: string }) =>
    navigation.push('CosmeticsDetail', { shopId, goodsNo, ...params });

  // The sticker belongs to likes in the personal colour ranking, also when its strip is on the
  // Pick. Its promise isn't awaited, so the log and the toast don't wait for it.
  function onLiked(toast: ToastForPress) {
    if (selection.mainCategory === PERSONAL_COLOR_RANK_TYPE) void stickerAction('like_personal_color_rank');
    logWish(item);
    toast(cosmeticLikeParams({ onPress: () => navigation.push('ZZimCosmetics') }));
  }

  return {
    onPressCosmeticBox: useDebouncedPress(() => {
      logItemPress(item, { selection, rankNumber, isRankHome }, codes);
      openDetail({ selectedOpt: chasu });
    }),
    // Not debounced, so a quick second press reaches pressHeart too. The phone only vibrates when
    // pressHeart returns something truthy.
    onPressLikeIcon: () => {
      if (pressHeart(item, onLiked)) playHaptic(hapticImpact);
    },
    onPressReviews: useDebouncedPress(() => {
      logReviewsPress(item, isRankHome);
      openDetail({ selectedOpt: 0, cosmeticTab: 'rozozaReview' });
    }),
    onPressMatching: useDebouncedPress(() =>
      navigation.push('GoingCosmeticMatching', { shopId, goodsNo, type: isRankHome ? 'rankHome' : 'rank' }),
    ),
  };
}
