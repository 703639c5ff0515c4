import { contentRefresh, refreshNames } from '@/store/buses/refresh';
import { outdate, queryClient } from '@/store/queryCache';
import { COSMETICS } from '../cosmetic/keys';
import { OWN_REVIEW_COUNT, REVIEWS } from './keys';
import type { Review } from './record';

/** What the server has taken. Without a text the person sees the review no more: it was removed or reported. */
export interface ReviewChange {
  id: number;
  text?: string;
  isOwn?: boolean;
}

/**
 * After a review was written, changed, removed or reported: its cosmetic counts anew as well. What is known of the
 * change shows at once, also where the reading afterwards fails.
 */
export function reviewsChanged(change: ReviewChange | null = null) {
  contentRefresh.refresh(refreshNames.rozozaReviewAll, change);
  const { id, text, isOwn } = change ?? {};
  if (text !== undefined)
    queryClient.setQueriesData<{ review?: Review }>(
      { queryKey: [REVIEWS], predicate: ({ queryKey }) => Number(queryKey.at(-1)) === id },
      (known) => known?.review && { ...known, review: { ...known.review, text } },
    );
  else if (isOwn) queryClient.setQueryData<number>(OWN_REVIEW_COUNT, (count) => count && count - 1);
  void outdate([REVIEWS]);
  void outdate([COSMETICS]);
}
