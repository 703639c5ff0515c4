import { useEffect, useState } from 'react';
import { removePopup } from '@/shared/popups';
import { hideFullBanner } from '@/store/actions';
import { useAppSelector } from '@/store/hooks/state';
import { dispatchStore } from '@/store/rootStore';
import { incrementFullBannerViewCount, isShowFullBanner, lockFullBanner } from '@/store/storage/banners';

/** Ends the request, whether the banner showed or not, and lets the next popup come. */
function end() {
  removePopup('FULLBANNER');
  dispatchStore(hideFullBanner());
}

/** Whether the requested banners may show today, and the ways to put them away. */
export function useFullBanner() {
  const dialog = useAppSelector((state) => state.dialog);
  const { fullBanner, fullBannerItems = [], scrollToThemeById, storeReview } = dialog;
  const requested = fullBanner === true && fullBannerItems.length > 0;
  const [admitted, setAdmitted] = useState(false);

  useEffect(() => {
    if (!requested) return;
    void isShowFullBanner().then((free) => {
      if (!free) return end();
      setAdmitted(true);
      return incrementFullBannerViewCount();
    });
  }, [requested]);

  const close = () => {
    setAdmitted(false);
    end();
  };
  const closeForToday = () => {
    void lockFullBanner();
    close();
  };

  return {
    // The press that opened Home may have brought up the store review, which goes first.
    isShown: requested && admitted && !storeReview,
    banners: fullBannerItems,
    scrollToThemeById,
    close,
    closeForToday,
  };
}
