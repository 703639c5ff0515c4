import { logFile } from '@/api/logging/logFile';
import { push } from '@/platform/push';
import { ActionTypes } from '@/store/actionTypes';
import { dispatchStore } from '@/store/rootStore';
import { isCreatedUser, onUserChange, tellUserChange } from '@/store/session';
import { CODES_KEY, removeData, retriveData, SIGN_IN_KEY } from '@/store/storage';
import { BANNER_KEY, FULL_BANNER_VISIBILITY } from '@/store/storage/banners';
import { manageStorageRankInfo, RANK_KEY } from '@/store/storage/rankConditions';
import { deleteAll, saveUser, USER_KEY } from '@/store/storage/watchedVideos';
import { MATCHING_POPUP_KEY } from '../popups/dismissal';

onUserChange(async (userId) => {
  if (userId) return;
  // Not waited for: without a connection it takes its time.
  void push.forgetToken();
  await Promise.all([logFile.empty(), removeData(CODES_KEY)]);
});

/** Search words, dots, pouch picks, missions done, hints and popups put away: none of it names its owner. */
async function forgetLastPerson() {
  dispatchStore({ type: 'FORGET_PERSON' });
  dispatchStore({ type: ActionTypes.DELETE_ALL_RECENT_SEARCH_KEYWORDS });
  dispatchStore({ type: ActionTypes.DELETE_RECENT_COSMETIC_SEARCH_KEYWORD });
  await Promise.allSettled(
    [BANNER_KEY, FULL_BANNER_VISIBILITY, MATCHING_POPUP_KEY, RANK_KEY].map(removeData),
  );
}

/** After an account was closed: nobody comes back to what the device remembers. */
export async function forgetPerson() {
  await Promise.allSettled([forgetLastPerson(), deleteAll(), removeData(USER_KEY), removeData(SIGN_IN_KEY)]);
}

/** Who comes back finds the device as they left it; anybody else finds it new. */
export async function handDeviceTo(userId: number) {
  const wasUsed = (await retriveData(USER_KEY)) !== null;
  if (!(await saveUser(userId))) return;
  await Promise.all([tellUserChange(userId), wasUsed && forgetLastPerson()]);
  if (wasUsed) await manageStorageRankInfo({ isNewUser: isCreatedUser() });
}
