/*
 * Gives the result tabs one shared set of press handlers. A press on an item is logged first and
 * then opens its screen, while the links to further searches and to the product request only
 * navigate. The set is memoized as a whole.
 */
import { useMemo } from 'react';
import type { Product } from '@/entities/product/product';
import { searchLogHandler } from '../model/logs';
import type { FoundCosmetics, SearchedBrand, SearchedCreator, SearchedVideo } from '../model/records';
import { useCustomNavigation } from '../model/useCustomNavigation';

/** What a press on a result reports and opens. The functions change with the keyword only. */
export function useResultPresses(keyword: string) {
  // Part of the memo's dependencies: should this object change on each render, the handlers would
  // too, and memoized tiles would be redrawn.
  const open = useCustomNavigation();
  return useMemo(
    () => ({
      goToBrandDetail: (brand: SearchedBrand) => {
        searchLogHandler.logClickBrand(brand);
        open.BrandDetail(brand, { keyword });
      },
      goToCosmetics: (cosmetic: FoundCosmetics) => {
        searchLogHandler.logClickCosmetics(cosmetic);
        open.CosmeticsDetail(cosmetic, { keyword });
      },
      // Products, creators and videos open without the keyword, unlike brands and cosmetics.
      goToProduct: (product: Product) => {
        searchLogHandler.logClickProduct(product);
        open.ProductDetail(product);
      },
      goToCreator: (creator: SearchedCreator) => {
        searchLogHandler.logClickCreator(creator);
        open.CreatorDetail(creator);
      },
      goToVideo: (video: SearchedVideo) => {
        searchLogHandler.logClickVideo(video);
        open.VideoDetail(video);
      },
      goToSearchBrand: () => open.SearchBrand({ keyword }),
      goToSearchCreator: () => open.SearchCreator({ keyword }),
      goToProductRequest: () => open.ProductRequest({ keyword }),
    }),
    [open, keyword],
  );
}
