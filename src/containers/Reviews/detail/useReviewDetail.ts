import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { goodsDetail } from '@/api/graphql/goods';
import { userReviewDetail } from '@/api/graphql/reviews';
import { logEvent } from '@/api/logging/analytics';
import { goodsIds } from '@/entities/cosmetic/wishing';
import type { ReviewedGoods } from '@/entities/review/menu/modifyOptions';
import type { GoodsDetailResult, Review } from '@/entities/review/record';
import { dated } from '@/store/hooks/readings';
import { getCurrentRouteName } from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { oneButtonAlert } from '@/store/utils/alerts';

type ReviewOption = ReviewedGoods & { brandId?: number; goodsCate?: string };

type CosmeticInfo = NonNullable<NonNullable<GoodsDetailResult['detail']>['info']>;

const makeAdditionalReviewOption = ({ goodsNm, goodsBrand, goodsBrandId, goodsCate }: CosmeticInfo) => ({
  goodsNm,
  brand: goodsBrand,
  brandId: goodsBrandId,
  goodsCate,
});

/** The reviewed option with the names of its cosmetic; empty when the cosmetic can't be read. */
async function fetchReviewOption({ shopId, goodsNo, chasu }: Review): Promise<ReviewOption> {
  const detail = (await goodsDetail(shopId, goodsNo))?.detail;
  const info = detail?.info;
  return {
    ...detail?.options.find((option) => option.chasu === chasu),
    ...(info && makeAdditionalReviewOption(info)),
  };
}

const logShown = (review: Review, option: ReviewOption) =>
  logEvent('Review_show_detail', {
    other_id: Number(review.userId),
    other_name: review.memNm || review.nickname,
    brand_name: option.brand,
    brand_id: String(option.brandId ?? ''),
    ...goodsIds(review),
    goods_name: option.goodsNm,
    option_name: option.colorNm ?? '',
    goods_category_sub: option.goodsCate,
    place: getCurrentRouteName().prevRouteName,
    recommend_cnt: review.likes,
  });

/** Reads the review whenever its screen is shown. */
export function useReviewDetail(shopId: number, goodsNo: number, id: number) {
  const screen = useScreen();
  const [data, setData] = useState<{ review: Review; option: ReviewOption }>();
  const [hasFailed, setFailed] = useState(false);
  const reads = useRef(0);

  const fetchReviewMeta = useCallback(async () => {
    const mine = (reads.current += 1);
    setFailed(false);
    const reviews = await dated(() => userReviewDetail(shopId, goodsNo, id));
    const review = reviews?.[0];
    const option = review && (await fetchReviewOption(review));
    if (mine !== reads.current || !screen.isShown()) return;

    if (review && option) {
      setData({ review, option });
      logShown(review, option);
      return;
    }
    setFailed(true);
    // Only the server's word says that it is gone; a request that failed can be tried again.
    if (reviews) oneButtonAlert(t('alert/deletedReview'), '', t('system/ok'), () => screen.goBack());
  }, [shopId, goodsNo, id, screen]);

  useFocusEffect(useCallback(() => void fetchReviewMeta(), [fetchReviewMeta]));
  return { data, hasFailed, retry: fetchReviewMeta };
}
