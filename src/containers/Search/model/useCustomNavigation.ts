/*
 * Turns the results of a search into pushes on the navigation stack. Most functions take the
 * record that a row was drawn from and pass on only the ids its route needs, while the others take
 * the keyword itself. The table is built once for the module, and the hook hands out that one
 * object to its callers.
 */
import type { CommerceCategoryNode } from '@/entities/product/categories';
import type { Product } from '@/entities/product/product';
import navigation from '@/store/navigation';
import type { CommerceEvent } from './commerceSearch';
import type { FoundCosmetics, SearchedBrand, SearchedCreator, SearchedVideo } from './records';

type Searched = { keyword: string };

const ways = {
  ProductDetail: ({ productId }: Product) => navigation.push('ProductDetail', { productId }),
  CommerceCategory: ({ categoryId, categoryName }: CommerceCategoryNode) =>
    navigation.push('CommerceCategory', { categoryId, categoryName }),
  // The record calls it eventId, but the route expects the same value as eventNo.
  ShopEvent: ({ eventId }: CommerceEvent) => navigation.push('ShopEvent', { eventNo: eventId }),
  CosmeticsDetail: ({ id: { shopId, goodsNo } }: FoundCosmetics, extra: Searched) =>
    navigation.push('CosmeticsDetail', { shopId, goodsNo, ditc: 'D', ...extra }),
  CosmeticMatching: ({ id: { shopId, goodsNo } }: FoundCosmetics) =>
    navigation.push('GoingCosmeticMatching', { shopId, goodsNo, type: 'search_list' }),
  // Goes to the same route as CosmeticsDetail, with a tab named and without the keyword or ditc.
  ReviewDetail: ({ id: { shopId, goodsNo } }: FoundCosmetics) =>
    navigation.push('CosmeticsDetail', { shopId, goodsNo, cosmeticTab: 'rozozaReview' }),
  BrandDetail: ({ id }: SearchedBrand, extra: Searched) =>
    navigation.push('Brand', { brandNo: id, ...extra }),
  SearchBrand: (params: Searched) => navigation.push('SearchBrand', params),
  CreatorDetail: ({ id }: SearchedCreator) => navigation.push('Channel', { bcId: id }),
  SearchCreator: (params: Searched) => navigation.push('SearchCreator', params),
  VideoDetail: ({ id }: SearchedVideo) => navigation.push('VideoDetail', { item: id }),
  ProductRequest: (params: Searched) => navigation.push('ProductRequest', params),
};

/** Where the results of a search lead. The functions never change, so rows that get them stay as they are. */
export const useCustomNavigation = () => ways;
