/*
 * Builds and sends the analytics events of a brand's page. The show and click events start from
 * the same three fields about the brand, and a click adds those that belong to its type. The
 * filter events carry no brand, only whether it is sold in the shop.
 */
import type { BrandRow } from '@/api/endpoints/search';
import { logEvent } from '@/api/logging/analytics';
import { getCurrentRouteName } from '@/store/navigation';

export type BrandDetailRow = BrandRow & { brandNo: number; BRAND_IMG: string };

/**
 * A shop number of 0, null or an empty text all count as having no shop.
 */
export const hasShop = ({ SHOP_BRAND_NO }: BrandRow) => Boolean(SHOP_BRAND_NO);

type BrandClick =
  | { type: 'category'; categoryName: string }
  | { type: 'product'; productId: number; productName: string }
  | {
      type: 'cosmetics';
      goodsId: string;
      goodsOptionId: string;
      goodsName: string;
      goodsCategory: string | number;
    }
  | { type: 'open_request' };

/**
 * A type added to BrandClick needs a case of its own here, or it is logged as a request for a
 * brand.
 */
function brandClickDetailLogParams(click: BrandClick) {
  switch (click.type) {
    case 'category':
      return { category_tab_name: click.categoryName };
    case 'product':
      return { product_id: String(click.productId), product_name: click.productName };
    case 'cosmetics':
      return {
        goods_id: click.goodsId,
        goods_option_id: click.goodsOptionId,
        goods_name: click.goodsName,
        goods_category_sub: click.goodsCategory,
      };
    default:
      // Whoever asks for a brand has found nothing of it in the shop.
      return { is_shopping_available: false };
  }
}

/**
 * The number goes out as text here, while brandWishLog sends it as a number.
 */
const named = (brand: BrandDetailRow) => ({
  brand_id: String(brand.brandNo),
  brand_name: brand.BRAND_NM,
  is_shopping_available: hasShop(brand),
});

export const brandShowLog = (brand: BrandDetailRow, from: string) =>
  logEvent('Brand_show_main', { ...named(brand), from });

/**
 * The details are spread last on purpose: for 'open_request' their false replaces the value of
 * is_shopping_available that comes from the brand.
 */
export const brandClickLog = (brand: BrandDetailRow, click: BrandClick) =>
  logEvent('Brand_click_detail', { ...named(brand), type: click.type, ...brandClickDetailLogParams(click) });

export const filterTabLog = (name: string, isShoppingBrand: boolean) =>
  logEvent('Brand_click_filter', {
    filter_type: 'sort_by',
    filter_name: name,
    is_shopping_available: isShoppingBrand,
  });

export const shoppingTabSortLog = (name: string) =>
  logEvent('Brand_click_filter', { filter_type: 'shortcut', filter_name: name, is_shopping_available: true });

/**
 * Its field for the shop is called is_shopping, so the common fields can't be reused here.
 */
export const brandWishLog = (brand: BrandDetailRow) =>
  logEvent('wish_brand', {
    brand_id: brand.brandNo,
    brand_name: brand.BRAND_NM,
    ce_name: 'wish_brand',
    is_shopping: hasShop(brand),
    place: getCurrentRouteName().currentRouteName,
  });
