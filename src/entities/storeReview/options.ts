import { rateInStore } from '@/platform/storeRating';
import { saveOptions } from '@/store/actions';
import { ActionTypes } from '@/store/actionTypes';
import { addEventObserver } from '@/store/buses/likes';
import { setExpire } from '@/store/dates';
import { dispatchStore, getRootStoreState } from '@/store/rootStore';
import { storeOptions } from '@/store/utils/storeRating';

// Ten liked cosmetics bring the question up.
addEventObserver((event) => {
  if (event === 'like_goods') dispatchStore({ type: ActionTypes.ADD_LIKE_COSMETIC_COUNT });
});

/** For so many days likes don't count towards the next question. */
export const rest = (days: number) =>
  void dispatchStore(saveOptions({ showReviewDate: setExpire(days), likeCosmetics: 0 }));

/** Leads to the store. Who has written a review before is not asked inside the app again. */
export function writeReview() {
  const written = getRootStoreState()?.options.write ?? 0;
  rest(60);
  dispatchStore(saveOptions({ write: 1 }));
  void rateInStore(storeOptions(written < 1)).catch(() => undefined);
}
