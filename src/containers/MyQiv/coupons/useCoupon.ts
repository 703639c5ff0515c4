import { useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { getCommerceHistoryCurrentDate, getCommerceHistoryRequestDate, type CouponQuery } from '@/api/shop';
import { getMyCoupons } from '@/entities/coupon/service';
import { usePaginationQueryTemp } from '@/store/hooks/usePaginationQuery';

const PAGE_SIZE = 10;

function useCouponPages(query: CouponQuery, onCounted?: (total: number) => void, refresh = true) {
  const { data, isLoading, hasFailed, retry, isNextDataFetching, loadNextQuery } = usePaginationQueryTemp(
    async (pageNumber) => {
      const page = await getMyCoupons({ pageNumber, pageSize: PAGE_SIZE, ...query });
      if (pageNumber === 1) {
        if (page.hasFailed) throw new Error('The coupons can not be read');
        onCounted?.(page.totalCount);
      }
      return { response: page.coupons, isEnd: page.coupons.length < PAGE_SIZE };
    },
    { refresh },
  );
  return {
    coupons: data ?? [],
    loadNext: loadNextQuery,
    dataLoading: isLoading,
    hasFailed,
    retry,
    showBottomLoading: isNextDataFetching,
  };
}

/** The coupons that can still be used, read anew whenever `refresh` turns true. */
export function useCoupon(refresh = true) {
  const [couponCount, setCouponCount] = useState<number>();
  const { coupons, loadNext, ...loading } = useCouponPages(
    {
      usable: true,
      startYmd: getCommerceHistoryRequestDate(),
      endYmd: getCommerceHistoryCurrentDate(),
      desc: true,
    },
    (total) => {
      setCouponCount(total);
      if (total !== couponCount) logEvent('show_coupon', { total });
    },
    refresh,
  );
  return { ...loading, couponCount: couponCount ?? 0, myCoupons: coupons, loadMyCoupons: loadNext };
}

export function useExpiredCoupon() {
  const { coupons, loadNext, ...loading } = useCouponPages({ usable: false });
  return { ...loading, expiredCoupons: coupons, loadExpiredCoupons: loadNext };
}
