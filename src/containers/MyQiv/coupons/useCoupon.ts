/*
 * Reads coupons page by page, usable or expired, in the shape the paged list expects. Both hooks
 * share one reader, which turns a failed answer into a throw so that the paging hook sees it as a
 * failure.
 */
import { useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { getCommerceHistoryCurrentDate, getCommerceHistoryRequestDate, type CouponQuery } from '@/api/shop';
import { getMyCoupons } from '@/entities/coupon/service';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';

const PAGE_SIZE = 10;

function useCouponPages(query: CouponQuery, onCounted?: (total: number) => void, isFresh = false) {
  return usePaginationQuery(
    async (pageNumber) => {
      const page = await getMyCoupons({ pageNumber, pageSize: PAGE_SIZE, ...query });
      if (page.hasFailed) throw new Error('The coupons can not be read');
      // Only the first page reports the total, so scrolling on neither sets nor logs it again.
      if (pageNumber === 1) onCounted?.(page.totalCount);
      // A short page is the last: 20 coupons take a third, empty read to find the end.
      return { response: page.coupons, isEnd: page.coupons.length < PAGE_SIZE };
    },
    { isFresh },
  );
}

/** The coupons that can still be used, when fresh read anew whenever the screen shows. */
export function useCoupon({ isFresh = false } = {}) {
  const [couponCount, setCouponCount] = useState<number>();
  const myCoupons = useCouponPages(
    {
      usable: true,
      startYmd: getCommerceHistoryRequestDate(),
      endYmd: getCommerceHistoryCurrentDate(),
      desc: true,
    },
    (total) => {
      setCouponCount(total);
      // Reading the same total again isn't logged. The first one is, even 0, as it differs from
      // undefined.
      if (total !== couponCount) logEvent('show_coupon', { total });
    },
    isFresh,
  );
  return { couponCount, myCoupons };
}

export const useExpiredCoupon = () => useCouponPages({ usable: false });
