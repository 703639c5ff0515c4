import { PlainScreen, type Screens } from '@/components/screens';

type ProductDetailRoutes = {
  ProductDetail: object | undefined;
  CommerceHome: object | undefined;
};

export const routes: Screens<ProductDetailRoutes> = {
  ProductDetail: PlainScreen,
  CommerceHome: PlainScreen,
};
