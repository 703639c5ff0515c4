import { useEffect, useRef, useState } from 'react';
import { goodsVideos } from '@/api/graphql/goods';
import { listUserReviewDigest } from '@/api/graphql/reviews';
import { REQUEST_REVIEW_ITEM, REQUEST_VIDEO_SIZE } from '@/store/constants/cosmetics';
import type { GoodsKey } from '@/entities/cosmetic/options/rules';
import { onFilterCosmeticSubData, type HeaderItem } from '../model/reviews';

async function loadItems({ shopId, goodsNo }: GoodsKey, chasu: number) {
  const [reviews, videos] = await Promise.all([
    listUserReviewDigest(shopId, goodsNo, chasu, REQUEST_REVIEW_ITEM).catch(() => undefined),
    goodsVideos(shopId, goodsNo, chasu, 0, REQUEST_VIDEO_SIZE).catch(() => undefined),
  ]);
  return onFilterCosmeticSubData(videos ?? [], reviews ?? []);
}

/** An option's photo reviews and its video, asked for once while the page lives. Null asks for nothing. */
export function useHeaderItems({ shopId, goodsNo }: GoodsKey, chasu: number | null) {
  const [kept, setKept] = useState<Partial<Record<number, HeaderItem[]>>>({});
  const asked = useRef(new Set<number>());
  useEffect(() => {
    if (chasu === null || asked.current.has(chasu)) return;
    asked.current.add(chasu);
    void loadItems({ shopId, goodsNo }, chasu).then((items) =>
      setKept((all) => ({ ...all, [chasu]: items })),
    );
  }, [shopId, goodsNo, chasu]);

  const items = chasu === null ? undefined : kept[chasu];
  return { items: items ?? [], isLoading: chasu !== null && !items };
}
