import { PlainScreen, type Screens } from '@/components/screens';

type ProductDetailRoutes = {
  ProductDetail: {
    productId: number | string;
    /** Downloaded when the coupon sheet first opens. */
    couponId?: number | null;
  };
  CommerceHome: object | undefined;
};

export const routes: Screens<ProductDetailRoutes> = {
  ProductDetail: PlainScreen,
  CommerceHome: PlainScreen,
};
