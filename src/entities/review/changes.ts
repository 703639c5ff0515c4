import { contentRefresh, refreshNames } from '@/store/buses/refresh';
import { outdate } from '@/store/queryCache';
import { COSMETICS } from '../cosmetic/keys';
import { REVIEWS } from './keys';

/** After a review was written, changed, removed or reported: its cosmetic counts anew as well. */
export function reviewsChanged() {
  contentRefresh.refresh(refreshNames.rozozaReviewAll);
  void outdate([REVIEWS]);
  void outdate([COSMETICS]);
}
