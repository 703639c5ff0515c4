import { useState } from 'react';
import { needed } from '@/api/graphql/answer';
import { listUserReviewFilter, userReviewDetail, type ReviewFilter } from '@/api/graphql/reviews';
import { REP_OPTION, REQUEST_REVIEW_ITEM, SORTS } from '@/store/constants/cosmetics';
import { usePaginationQuery, withoutRepeats } from '@/store/hooks/usePaginationQuery';
import type { CosmeticId } from '../cosmetic/identity';
import type { Review } from './record';
import { useReviewChanges } from './useReviewChanges';

/** Of a cosmetic as a whole the reviews of all its options come. */
interface ReviewQuery extends CosmeticId {
  sort: string;
  filter: ReviewFilter;
  /** The review that people came for: it leads the list, wherever it stands. */
  leadingId?: number;
}

async function readLeading({ shopId, goodsNo, chasu, leadingId }: ReviewQuery) {
  if (!leadingId) return [];
  const found = await needed(userReviewDetail(shopId, goodsNo, leadingId));
  return found.filter((review) => chasu === REP_OPTION || review.chasu === chasu);
}

/**
 * A cosmetic's reviews in pages of ten. The list starts anew when the query changes, on `reload`, and whenever a
 * review was written, changed, removed or reported.
 */
export function useReviewReader(query: ReviewQuery) {
  const pages = usePaginationQuery<Review>(
    async (page) => {
      const { shopId, goodsNo, chasu, sort, filter } = query;
      const [rows, leading] = await Promise.all([
        needed(listUserReviewFilter(shopId, goodsNo, chasu, page, REQUEST_REVIEW_ITEM, sort, filter)),
        page === 1 ? readLeading(query) : [],
      ]);
      return { response: [...leading, ...rows], isEnd: rows.length < REQUEST_REVIEW_ITEM };
    },
    { refreshDependencies: [JSON.stringify(query)] },
    withoutRepeats(({ id }) => id),
  );
  useReviewChanges(pages, 'id', 'text');
  return pages;
}

export function useReviewSort(initialSort: string) {
  const [sortCode, setSortCode] = useState(initialSort);
  const [sortsForModal] = useState(() => SORTS().map(({ code, text }) => ({ code, txt: text })));
  return {
    sortText: sortsForModal.find(({ code }) => code === sortCode)?.txt,
    sortCode,
    setSortCode,
    sortsForModal,
  };
}
