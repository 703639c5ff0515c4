import { loadBCProfile } from '@/api/rest';
import { setShowFullBanner, showFullBanner } from '@/store/actions';
import { ActionTypes } from '@/store/actionTypes';
import { bannerCode, type CommonCodeRow } from '@/store/constants/codes';
import type { Dispatch } from '@/store/state';
import { loadedBanner } from '@/store/storage/banners';
import { emptyFunc } from '@/store/utils/navigation';
import { yieldFor } from '@/store/utils/wait';
import { addPopup, isClickedToday } from '../popups';
import { loadBanners, loadCommonCodes } from './commonCodes';
import { setAutoCompleteKeywords } from './searchKeywords';

/** Lets the popup before it leave the screen, in milliseconds. */
const BREATH = 300;

async function queueFullBanner(dispatch: Dispatch, rows: CommonCodeRow[] | undefined) {
  const banners = await loadedBanner(rows);
  if (banners.length === 0) return;
  const show = async () => {
    await yieldFor(BREATH);
    dispatch(setShowFullBanner(true));
    dispatch(showFullBanner(banners, emptyFunc));
  };
  addPopup('FULLBANNER', () => void show());
}

async function decideMatchingPopup(dispatch: Dispatch) {
  const put = await isClickedToday();
  dispatch({ type: put ? ActionTypes.HIDE_MATCHING_POPUP : ActionTypes.SHOW_MATCHING_POPUP });
}

/** What comes with the first Home: codes, search words, the creator's profile, the cart, popups. */
export async function initialize(dispatch: Dispatch): Promise<void> {
  const codes = await loadCommonCodes(dispatch);
  const keywords = codes[bannerCode.SearchKeyword];
  if (keywords) setAutoCompleteKeywords(keywords);
  dispatch({ type: 'FETCH_CART' });
  void dispatch(loadBCProfile());
  await queueFullBanner(dispatch, (await loadBanners(dispatch))[bannerCode.FullBanner]);
  // The popup beside the queue must not come before those in it.
  await decideMatchingPopup(dispatch);
}
