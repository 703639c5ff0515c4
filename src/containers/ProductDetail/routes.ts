import { lazy, type Screens } from '@/components/screens';

type ProductDetailRoutes = {
  ProductDetail: {
    productId: number | string;
    /** Downloaded when the coupon sheet first opens. */
    couponId?: number | null;
  };
  CommerceHome: undefined;
};

export const routes: Screens<ProductDetailRoutes> = {
  ProductDetail: lazy(() => import('./page/ProductDetailScreen')),
  CommerceHome: lazy(() => import('./deal/CommerceHomeScreen')),
};
