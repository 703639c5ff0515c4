import { useState } from 'react';
import { needed } from '@/api/graphql/answer';
import { goodsDetail } from '@/api/graphql/goods';
import { getReviewMeta } from '@/api/graphql/reviews';
import { Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { toCosmeticId } from '@/entities/cosmetic/identity';
import type { GoodsKey } from '@/entities/cosmetic/options/rules';
import { toCosmeticsFromGoodsDetailResult } from '@/entities/cosmetic/record';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { DarkNotice, DarkPage } from '../parts/DarkPage';
import { MultiGoodsReviews, type CosmeticsWithDetail } from './MultiGoodsReviews';

async function getCosmeticsWithDetail({ shopId, goodsNo }: GoodsKey): Promise<CosmeticsWithDetail> {
  const detail = await needed(goodsDetail(shopId, goodsNo));
  const id = toCosmeticId({ shopId, goodsNo, chasu: 0 });
  return { cosmetics: toCosmeticsFromGoodsDetailResult(id, detail), detail };
}

export default function MultiGoodsReviewsScreen({ route }: ScreenProps<'MultiGoodsReviews'>) {
  const cosmeticsIds = route.params?.cosmeticsIds ?? [];
  const key = JSON.stringify(cosmeticsIds);
  const [only] = cosmeticsIds.length === 1 ? cosmeticsIds : [];
  const [removed, setRemoved] = useState(0);
  const initializeReviewMeta = async () => only && getReviewMeta(only.shopId, only.goodsNo);
  const initializeCosmeticsDetails = () => Promise.all(cosmeticsIds.map(getCosmeticsWithDetail));
  const { data: reviewMeta } = useLoad(initializeReviewMeta, `${key}${removed}`);
  const { data, hasFailed, retry } = useLoad(initializeCosmeticsDetails, key);
  const totalCount = data?.reduce((sum, { detail }) => sum + (detail.detail?.info?.reviews ?? 0), -removed);

  return (
    <DarkPage title={totalCount ? t('multiGoodsReviews/title', totalCount) : t('review')}>
      {!data ? (
        <Waiting isDark error={hasFailed} onRetry={retry} />
      ) : data.length > 0 ? (
        <MultiGoodsReviews
          cosmeticsWithDetails={data}
          reviewMeta={reviewMeta}
          onRemoved={() => setRemoved(removed + 1)}
        />
      ) : (
        <DarkNotice text={t('review/empty')} />
      )}
    </DarkPage>
  );
}
