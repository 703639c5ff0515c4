import { useEffect, useMemo, useState } from 'react';
import {
  combine,
  getSequencedItems,
  toProductItem,
  type DealItem,
  type DealSectionContent,
} from '@/entities/deal/items';
import { getProducts, getSectionInfo, type DealSectionInfo } from '@/entities/deal/service';
import { toPersonalRecommendedVideo, type RecommendedVideoRow } from '@/entities/video/recommended';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { getShopGradationUri } from '@/store/urls/content';
import { safeJsonParse } from '@/store/utils/parse';

const PAGE_SIZE = 10;

function toDeal({
  isOk,
  currentSection,
  sectionNo,
  sectionEndTime,
  productsInSection,
  nextDeal,
  pastDeal,
}: DealSectionInfo) {
  if (!isOk) return 'failed' as const;
  if (!currentSection) return 'noDeal' as const;
  const content = safeJsonParse<Partial<DealSectionContent>>(currentSection.content, {});
  if (!content.details) return 'failed' as const;

  const mainColor = `#${content.bg}`;
  return {
    sectionNo,
    mainColor,
    detailItems: getSequencedItems(content.details, {
      endTime: sectionEndTime,
      gradationUri: getShopGradationUri(content.gradation_color ?? ''),
    }),
    productItems: productsInSection.map(toProductItem(mainColor)),
    page: 1,
    ended: productsInSection.length < PAGE_SIZE,
    videos: safeJsonParse<RecommendedVideoRow[]>(currentSection.videos, []).map((row) =>
      toPersonalRecommendedVideo(row, false),
    ),
    nextDeals: nextDeal,
    hasPastDeals: pastDeal.length > 0,
  };
}

type Read = ReturnType<typeof toDeal>;
export type Deal = Exclude<Read, string>;

/** Reads the running deal once, and its further products page by page. */
export function useDeal() {
  const [state, setState] = useState<Read | 'loading'>('loading');
  const isLoading = state === 'loading';
  useEffect(() => {
    if (isLoading) void getSectionInfo(1, PAGE_SIZE).then((info) => setState(toDeal(info)));
  }, [isLoading]);

  const deal = typeof state === 'string' ? undefined : state;
  const list = useMemo(
    (): DealItem[] => (deal ? combine(deal.detailItems, deal.productItems, !deal.ended) : []),
    [deal],
  );

  const loadNext = useSingleRunCallback(async () => {
    if (!deal || deal.ended) return;
    const page = deal.page + 1;
    const { products } = await getProducts(deal.sectionNo, page, PAGE_SIZE);
    setState({
      ...deal,
      page,
      productItems: [...deal.productItems, ...products.map(toProductItem(deal.mainColor))],
      ended: products.length < PAGE_SIZE,
    });
  });

  return { state, list, loadNext, retry: () => setState('loading') };
}
