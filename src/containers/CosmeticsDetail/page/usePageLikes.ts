import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { cosmeticLikeParams, hideToast, showToast } from '@/shared/toasts';
import { useAfter, useIsMounted } from '@/store/hooks/timing';
import app from '@/store/navigation';
import { unit2x } from '@/theme';
import { useOptionLikes } from '@/entities/cosmetic/options/likes';
import { onCosmeticLikeLog, optionSelectLogPlace } from '@/entities/cosmetic/options/logs';
import type { Detail } from './useNewCosmetics';

const BANNER_TIME = 5000;

const showToastToMoveScreen = (onPress: () => void) =>
  showToast(cosmeticLikeParams({ onPress, bottomOffset: unit2x(40) }));

/** The page's hearts. The first like of a visit brings suggestions, every other one a toast. */
export function usePageLikes({ cosmetics, options, likes: loaded, suggestPopUpItems }: Detail) {
  const navigation = useNavigation();
  const isMounted = useIsMounted();
  const likes = useOptionLikes(cosmetics, options, loaded);
  const hasLiked = useRef(false);
  const [showsBanner, setBanner] = useState(false);
  useAfter(BANNER_TIME, () => setBanner(false), showsBanner);

  function onTaken(isLiked: boolean) {
    if (!isMounted() || !navigation.isFocused()) return;
    const suggests = isLiked && !hasLiked.current && suggestPopUpItems.length > 0;
    hasLiked.current ||= isLiked;
    setBanner(suggests);
    if (!isLiked || suggests) return;
    showToastToMoveScreen(() => {
      hideToast();
      app.push('ZZimCosmetics');
    });
  }

  return {
    ...likes,
    onTaken,
    showsBanner,
    hideBanner: () => setBanner(false),
    onFetchLikeCosmeticOption: (chasu: number) =>
      likes.toggleLike(chasu, (isLiked) => {
        if (isLiked) onCosmeticLikeLog(optionSelectLogPlace.default, chasu, cosmetics, options);
        onTaken(isLiked);
      }),
  };
}

export type PageLikes = ReturnType<typeof usePageLikes>;
