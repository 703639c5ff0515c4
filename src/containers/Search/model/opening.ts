/*
 * Connects the records of a search with the screens that show them in full. Openers that report
 * call searchLogHandler first and then push a route, with ids taken from the record; those for
 * matching, reviews and matched content only navigate. All of them push, so going back returns to
 * the results.
 */
import type { Product } from '@/entities/product/product';
import navigation from '@/store/navigation';
import type { MatchedCommerceContent } from './commerceSearch';
import { searchLogHandler } from './logs';
import type { FoundCosmetics, SearchedBrand, SearchedCreator, SearchedVideo } from './records';

/** Where a press on a result leads, and what it reports on the way. */

export function openBrand(brand: SearchedBrand, keyword: string) {
  // Takes the whole record, since the log needs the name while the route needs the id and the
  // keyword.
  searchLogHandler.logClickBrand(brand);
  navigation.push('Brand', { brandNo: brand.id, keyword });
}

export function openCosmetics(cosmetic: FoundCosmetics, keyword: string) {
  const { shopId, goodsNo } = cosmetic.id;
  searchLogHandler.logClickCosmetics(cosmetic);
  navigation.push('CosmeticsDetail', { shopId, goodsNo, ditc: 'D', keyword });
}

export const openMatching = ({ id: { shopId, goodsNo } }: FoundCosmetics) =>
  navigation.push('GoingCosmeticMatching', { shopId, goodsNo, type: 'search_list' });

/**
 * Leads to the same screen as openCosmetics, but names a tab and passes no keyword.
 */
export const openReviews = ({ id: { shopId, goodsNo } }: FoundCosmetics) =>
  navigation.push('CosmeticsDetail', { shopId, goodsNo, cosmeticTab: 'rozozaReview' });

export function openProduct(product: Product) {
  searchLogHandler.logClickProduct(product);
  navigation.push('ProductDetail', { productId: product.productId });
}

export function openCreator(creator: SearchedCreator) {
  searchLogHandler.logClickCreator(creator);
  navigation.push('Channel', { bcId: creator.id });
}

export function openVideo(video: SearchedVideo) {
  searchLogHandler.logClickVideo(video);
  navigation.push('VideoDetail', { item: video.id });
}

/**
 * Only a category has categoryId, and the "in" test narrows the union by it, so eventId is
 * available in the other branch. The check is on the presence of the key, not its value.
 */
export const openContent = (content: MatchedCommerceContent) =>
  'categoryId' in content
    ? navigation.push('CommerceCategory', {
        categoryId: content.categoryId,
        categoryName: content.categoryName,
      })
    : navigation.push('ShopEvent', { eventNo: content.eventId });
