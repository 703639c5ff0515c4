/*
 * Declares the shop's screens with their params and loads each screen's module lazily. The types
 * bind callers and screens to the same params. The link option names the params that a link may
 * carry, each with a reader that fits its type.
 */
import { lazy, type Screens } from '@/components/screens';
import type { Product } from '@/entities/product/product';
import { flag, text, whole } from '@/shared/links/fields';
import type { StoreBanner } from './home/contents';

export const tab: Screens<{ Store: undefined }> = {
  Store: lazy(() => import('./store/StoreTabScreen'), { link: {} }),
};

export interface CategoryParams {
  /** At any depth. */
  categoryId?: number;
  /** Not read: the screen looks the name up. */
  categoryName?: string;
  /** Shows the way to the coupon zone. */
  showBanner?: boolean;
  /**
   * This and the next two preset the category screen's filters and order. Each may be left out.
   */
  discount?: boolean;
  freeShipping?: boolean;
  sort?: string;
}

/**
 * Params that may be undefined have to be read with a fallback. ShopBannerList is the exception:
 * it can't be opened without its banners.
 */
type ShopCatalogueRoutes = {
  CommerceCategory: CategoryParams | undefined;
  DetailAgreementInformation: { content?: { mainTitle: string; content: string } } | undefined;
  ProductSection: { sectionNo?: number } | undefined;
  RecentProducts: { products?: Product[] } | undefined;
  ShopBannerList: { banners: StoreBanner[] };
  ShopEvent: { eventNo?: number } | undefined;
  ShopList: undefined;
};

/**
 * The agreement and banner screens have no link option, as their params are whole objects.
 * RecentProducts has one without fields: opened that way it gets no products and loads them
 * itself.
 */
export const routes: Screens<ShopCatalogueRoutes> = {
  CommerceCategory: lazy(() => import('./category/CategoryScreen'), {
    link: { categoryId: whole, showBanner: flag, discount: flag, freeShipping: flag, sort: text },
  }),
  DetailAgreementInformation: lazy(() => import('./lists/AgreementScreen')),
  ProductSection: lazy(() => import('./lists/ProductSectionScreen'), { link: { sectionNo: whole } }),
  RecentProducts: lazy(() => import('./lists/RecentProductsScreen'), { link: {} }),
  ShopBannerList: lazy(() => import('./lists/ShopBannerListScreen')),
  ShopEvent: lazy(() => import('./exhibition/ShopEventScreen'), { link: { eventNo: whole } }),
  ShopList: lazy(() => import('./lists/ShopListScreen'), { link: {} }),
};
