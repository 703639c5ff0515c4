/*
 * Joins the store's request for the popup with the banner row that the server's codes hold, and
 * returns both the decision and the element to draw. Closing writes the click date and then hides
 * the popup through the store; pressing the picture hides it at once and follows the link in the
 * row.
 */
import { useNavigation } from '@react-navigation/native';
import { isJudge } from '@/config/environment';
import { openNotificationLink, type PushLink } from '@/shared/links';
import { updateClickDate } from '@/shared/popups/dismissal';
import { ActionTypes } from '@/store/actionTypes';
import { bannerCode } from '@/store/constants/codes';
import { useAppSelector } from '@/store/hooks/state';
import { dispatchStore, getRootStoreState } from '@/store/rootStore';
import { makeBannerImageUrl } from '@/store/urls/media';
import { safeJsonParse } from '@/store/utils/parse';
import { MatchingDiscountTempPopup } from './MatchingDiscountTempPopup';

/**
 * Compared with `cdNm` exactly, so a row under any other name gives no popup.
 */
const BANNER_NAME = '매칭할인팝업배너';

const hide = () => dispatchStore({ type: ActionTypes.HIDE_MATCHING_POPUP });

async function dismissForToday() {
  // Hiding waits for the date: `hide` runs only after `updateClickDate` has resolved.
  await updateClickDate();
  hide();
}

/** The once-a-day popup of Home: whether it was decided (`isReady`), whether it shows, and what to draw. */
export function useMatchingDiscountTempPopup() {
  const navigation = useNavigation();
  const requested = useAppSelector((state) => state.matchingDiscountTempPopup.showPopup);
  const row = useAppSelector((state) =>
    state.commonCode[bannerCode.matchingDiscountBanner]?.find(({ cdNm }) => cdNm === BANNER_NAME),
  );

  function openBanner() {
    if (!row) return;
    const link = safeJsonParse<PushLink | undefined>(row.cdEtc1);
    // Hides without waiting for the date, whose writing the popup has already started through
    // `onNoShowToday`.
    hide();
    if (link) openNotificationLink(getRootStoreState()?.auth, link, 'Home', navigation);
  }

  // `requested` has three states: undefined means not decided yet, while false is a decision and
  // makes `isReady` true with `showPopup` false.
  return {
    isReady: requested !== undefined,
    showPopup: Boolean(requested && row && !isJudge()),
    Popup: (
      <MatchingDiscountTempPopup
        imagePath={row?.cdId ? makeBannerImageUrl(row.cdId) : undefined}
        onNoShowToday={() => void dismissForToday()}
        onPressItem={openBanner}
      />
    ),
  };
}
