/*
 * Registers the product page and the commerce home as screens loaded on demand; a link to the
 * product carries productId, while couponId is a parameter outside the link fields.
 */
import { lazy, type Screens } from '@/components/screens';
import { id, needed } from '@/shared/links/fields';

type ProductDetailRoutes = {
  ProductDetail: {
    productId: number | string;
    /** Downloaded when the coupon sheet first opens. */
    couponId?: number | null;
  };
  CommerceHome: undefined;
};

export const routes: Screens<ProductDetailRoutes> = {
  ProductDetail: lazy(() => import('./page/ProductDetailScreen'), { link: { productId: needed(id) } }),
  CommerceHome: lazy(() => import('./deal/CommerceHomeScreen'), { link: {} }),
};
