/*
 * Loads what a set of products needs for its review page and chooses between waiting, an empty
 * notice and the list. Both loads are keyed by the review revision, so a new revision runs them
 * again. The page title carries the summed review count once it is known and above zero.
 */
import { needed } from '@/api/graphql/answer';
import { goodsDetail } from '@/api/graphql/goods';
import { getReviewMeta } from '@/api/graphql/reviews';
import { Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { toCosmeticId } from '@/entities/cosmetic/identity';
import type { GoodsKey } from '@/entities/cosmetic/options/rules';
import { toCosmeticsFromGoodsDetailResult } from '@/entities/cosmetic/record';
import { useReviewRevision } from '@/entities/review/useReviewRevision';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { DarkNotice, DarkPage } from '../parts/DarkPage';
import { MultiGoodsReviews, type CosmeticsWithDetail } from './MultiGoodsReviews';

/**
 * Option 0 is used for the id, as the set names products and not options; the list picks an option
 * later.
 */
async function getCosmeticsWithDetail({ shopId, goodsNo }: GoodsKey): Promise<CosmeticsWithDetail> {
  const detail = await needed(goodsDetail(shopId, goodsNo));
  const id = toCosmeticId({ shopId, goodsNo, chasu: 0 });
  return { cosmetics: toCosmeticsFromGoodsDetailResult(id, detail), detail };
}

export default function MultiGoodsReviewsScreen({ route }: ScreenProps<'MultiGoodsReviews'>) {
  const cosmeticsIds = route.params?.cosmeticsIds ?? [];
  // The ids serve as the key: another set mounts everything afresh and drops the chosen product,
  // option and filters, while a new array with equal ids keeps them.
  return <ReviewsOfSet key={JSON.stringify(cosmeticsIds)} cosmeticsIds={cosmeticsIds} />;
}

function ReviewsOfSet({ cosmeticsIds }: { cosmeticsIds: readonly GoodsKey[] }) {
  // Set only for a set of exactly one. For an empty or larger set it is undefined, and no review
  // meta is requested.
  const [only] = cosmeticsIds.length === 1 ? cosmeticsIds : [];
  const [revision] = useReviewRevision();
  const initializeReviewMeta = async () => only && getReviewMeta(only.shopId, only.goodsNo);
  // Results keep the order of the ids. One rejected product rejects the whole load, so a partial
  // set is never shown.
  const initializeCosmeticsDetails = () => Promise.all(cosmeticsIds.map(getCosmeticsWithDetail));
  const { latest: reviewMeta } = useLoad(initializeReviewMeta, String(revision));
  const { latest: all, isLoading, retry } = useLoad(initializeCosmeticsDetails, String(revision));
  // Products without a count add 0: counts of 12, none and 30 give 42. Both 0 and undefined lead
  // to the plain title.
  const totalCount = all?.reduce((sum, { detail }) => sum + (detail.detail?.info?.reviews ?? 0), 0);

  return (
    <DarkPage title={totalCount ? t('multiGoodsReviews/title', totalCount) : t('review')}>
      {!all ? (
        <Waiting isDark error={!isLoading} onRetry={retry} />
      ) : all.length > 0 ? (
        <MultiGoodsReviews cosmeticsWithDetails={all} reviewMeta={reviewMeta} />
      ) : (
        <DarkNotice text={t('review/empty')} />
      )}
    </DarkPage>
  );
}
