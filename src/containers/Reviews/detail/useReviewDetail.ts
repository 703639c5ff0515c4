/*
 * Reads one review together with the names of its cosmetic, and gives the page the result, a
 * failure flag and a way to reload. The read goes through the query cache under the review's key,
 * and the same cache entry supplies the old content once the review is gone. From that result two
 * effects follow: a view is logged for a review that exists, and a deleted one is announced before
 * its page closes.
 */
import { goodsDetail } from '@/api/graphql/goods';
import { userReviewDetail } from '@/api/graphql/reviews';
import { logEvent } from '@/api/logging/analytics';
import { goodsIds } from '@/entities/cosmetic/wishing';
import { reviewKey } from '@/entities/review/keys';
import type { ReviewedGoods } from '@/entities/review/menu/modifyOptions';
import type { GoodsDetailResult, Review } from '@/entities/review/record';
import { useFreshRead } from '@/store/hooks/useFreshRead';
import { useOnShow } from '@/store/hooks/useOnShow';
import { getCurrentRouteName } from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { queryClient } from '@/store/queryCache';
import { t } from '@/store/texts';
import { alertAndClose } from '@/store/utils/alerts';

type ReviewOption = ReviewedGoods & { brandId?: number; goodsCate?: string };

type CosmeticInfo = NonNullable<NonNullable<GoodsDetailResult['detail']>['info']>;

/**
 * Renames the cosmetic's fields to those of a review option. It is spread after the matching
 * option in fetchReviewOption, so its values win where both have the same field.
 */
const makeAdditionalReviewOption = ({ goodsNm, goodsBrand, goodsBrandId, goodsCate }: CosmeticInfo) => ({
  goodsNm,
  brand: goodsBrand,
  brandId: goodsBrandId,
  goodsCate,
});

/** The reviewed option with the names of its cosmetic; empty when the cosmetic can't be read. */
async function fetchReviewOption({ shopId, goodsNo, chasu }: Review): Promise<ReviewOption> {
  // A missing answer, detail or matching chasu doesn't throw: spreading undefined adds nothing, so
  // the result holds whatever part was found, down to an empty object.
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

/** What its page shows; of a review that is gone, what it showed before. */
interface KnownReview {
  review?: Review;
  option?: ReviewOption;
  isGone?: true;
}

/** Reads the review whenever its screen shows. */
export function useReviewDetail(shopId: number, goodsNo: number, id: number) {
  const screen = useScreen();
  const queryKey = reviewKey(shopId, goodsNo, id);

  // Has three outcomes: a first row gives the review with its option, an empty list gives the
  // cached content marked as gone, and a missing answer is returned as it came.
  async function read(): Promise<KnownReview | undefined> {
    const reviews = await userReviewDetail(shopId, goodsNo, id);
    const review = reviews?.[0];
    if (review) return { review, option: await fetchReviewOption(review) };
    // Only the server's word says that it is gone; a request that failed can be tried again.
    return reviews && { ...queryClient.getQueryData<KnownReview>(queryKey), isGone: true };
  }
  const { data, hasFailed, reload } = useFreshRead(read, true, queryKey);
  // Before the first result the defaults keep both conditions below false, so nothing is logged
  // and no alert appears.
  const { review, option = {}, isGone = false } = data ?? {};

  // A deleted review may still be here from the cache, so having a review isn't enough to count as
  // a view.
  useOnShow(() => review && logShown(review, option), !!review && !isGone);
  useOnShow(() => {
    if (screen.isShown()) alertAndClose(screen, t('alert/deletedReview'));
  }, isGone);
  return { review, option, hasFailed, reload };
}
