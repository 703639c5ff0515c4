/*
 * Connects the hearts of the page with the feedback that follows a press. The like state comes
 * from `useOptionLikes`; this hook adds the log entry, the banner and the toast.
 */
import { useRef, useState } from 'react';
import { useOptionLikes } from '@/entities/cosmetic/options/likes';
import { onCosmeticLikeLog, optionSelectLogPlace } from '@/entities/cosmetic/options/logs';
import { cosmeticLikeParams, hideToast, showToast } from '@/shared/toasts';
import { useAfter } from '@/store/hooks/timing';
import app from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { unit2x } from '@/theme';
import type { Detail } from './useNewCosmetics';

const BANNER_TIME = 5000;

const showToastToMoveScreen = (onPress: () => void) =>
  showToast(cosmeticLikeParams({ onPress, bottomOffset: unit2x(40) }));

/** The page's hearts. The first like of a visit brings suggestions, every other one a toast. */
export function usePageLikes({ cosmetics, options, likes: loaded, suggestPopUpItems }: Detail) {
  const screen = useScreen();
  const likes = useOptionLikes(cosmetics, options, loaded);
  // A ref, since no drawing depends on it.
  const hasLiked = useRef(false);
  const [showsBanner, setBanner] = useState(false);
  useAfter(BANNER_TIME, () => setBanner(false), showsBanner);

  function tell(isLiked: boolean) {
    // Must be worked out before the next line sets `hasLiked`. With three suggestions, the first
    // like shows the banner and the second hides it and shows the toast; with none, even the first
    // like gets the toast. Taking a like back just hides the banner.
    const suggests = isLiked && !hasLiked.current && suggestPopUpItems.length > 0;
    hasLiked.current ||= isLiked;
    setBanner(suggests);
    if (!isLiked || suggests) return;
    showToastToMoveScreen(() => {
      hideToast();
      app.push('ZZimCosmetics');
    });
  }

  // The feedback goes through `whenBack`, so it is tied to this screen being in front.
  const onTaken = (isLiked: boolean) => screen.whenBack(() => tell(isLiked));

  return {
    ...likes,
    onTaken,
    showsBanner,
    hideBanner: () => setBanner(false),
    onFetchLikeCosmeticOption: (chasu: number) =>
      likes.toggleLike(chasu, (isLiked) => {
        // Only a like is logged, not its removal.
        if (isLiked) onCosmeticLikeLog(optionSelectLogPlace.default, chasu, cosmetics, options);
        onTaken(isLiked);
      }),
  };
}

export type PageLikes = ReturnType<typeof usePageLikes>;
