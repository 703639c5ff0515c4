/*
 * Loads a deal and its products through one paginated query and joins them into the list to draw.
 * The first page brings both: toDeal turns its answer into the deal kept in state, and later pages
 * ask for products by that deal's sectionNo. When the remaining time runs out, the pages are
 * cleared and reloaded.
 */
import { useEffect, useMemo, useState } from 'react';
import {
  combine,
  getSequencedItems,
  toProductItem,
  type DealItem,
  type DealSectionContent,
} from '@/entities/deal/items';
import { getProducts, getSectionInfo, type DealSectionInfo } from '@/entities/deal/service';
import { useRemainTime } from '@/entities/mission/page/useRemainTime';
import { toPersonalRecommendedVideo, type RecommendedVideoRow } from '@/entities/video/recommended';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { getShopGradationUri } from '@/store/urls/content';
import { safeJsonParse } from '@/store/utils/parse';

const PAGE_SIZE = 10;

/**
 * No current section is a normal answer and gives undefined. A failed answer or missing details
 * throw instead, so the query fails rather than passing on half a deal.
 */
function toDeal({ isOk, currentSection, sectionNo, sectionEndTime, nextDeal, pastDeal }: DealSectionInfo) {
  if (!isOk) throw new Error('The deal did not come');
  if (!currentSection) return undefined;
  const content = safeJsonParse<Partial<DealSectionContent>>(currentSection.content, {});
  if (!content.details) throw new Error('The deal can not be read');

  return {
    sectionNo,
    endTime: sectionEndTime,
    mainColor: `#${content.bg}`,
    detailItems: getSequencedItems(content.details, {
      endTime: sectionEndTime,
      gradationUri: getShopGradationUri(content.gradation_color ?? ''),
    }),
    videos: safeJsonParse<RecommendedVideoRow[]>(currentSection.videos, []).map((row) =>
      toPersonalRecommendedVideo(row, false),
    ),
    nextDeals: nextDeal,
    hasPastDeals: pastDeal.length > 0,
  };
}

export type Deal = NonNullable<ReturnType<typeof toDeal>>;

/**
 * Reads the running deal once, and its products page by page. Without a deal there is none in the end. One that has
 * ended makes way for what the shop offers by then.
 */
export function useDeal() {
  const [deal, setDeal] = useState<Deal>();
  const pages = usePaginationQuery(async (page) => {
    if (page === 1) {
      const info = await getSectionInfo(1, PAGE_SIZE);
      // toDeal runs before the state is set, so a bad answer throws here and leaves the former
      // deal in place.
      setDeal(toDeal(info));
      // A short page is the last: 7 products end the list, while exactly 10 leave it open until a
      // later page brings fewer, perhaps none.
      return { response: info.productsInSection, isEnd: info.productsInSection.length < PAGE_SIZE };
    }
    const { products, isSuccess } = await getProducts(deal?.sectionNo, page, PAGE_SIZE);
    if (!isSuccess) throw new Error('The products did not come');
    return { response: products, isEnd: products.length < PAGE_SIZE };
  });

  const { data, isEnded, clear, reload } = pages;
  const isOver = useRemainTime(deal?.endTime ?? '') <= 0;
  useEffect(() => {
    if (!isOver) return;
    clear();
    void reload();
  }, [isOver, clear, reload]);

  // Stays empty until both the deal and its products are there. The last argument tells combine
  // whether more pages may follow.
  const list = useMemo(
    (): DealItem[] =>
      deal && data ? combine(deal.detailItems, data.map(toProductItem(deal.mainColor)), !isEnded) : [],
    [deal, data, isEnded],
  );
  return { deal, pages, list };
}
