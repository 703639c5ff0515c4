import { lazy, PlainScreen, type Screens } from '@/components/screens';

type MyQivTab = { MyQiv: object | undefined };

export const tab: Screens<MyQivTab> = { MyQiv: PlainScreen };

type MyQivRoutes = {
  ExchangePoint: object | undefined;
  ExpiredCoupon: undefined;
  MyCoupon: undefined;
  MyQivPoint: object | undefined;
  ShoppingMoney: object | undefined;
};

export const routes: Screens<MyQivRoutes> = {
  ExchangePoint: PlainScreen,
  ExpiredCoupon: lazy(() => import('./coupons/ExpiredCouponScreen')),
  MyCoupon: lazy(() => import('./coupons/MyCouponScreen')),
  MyQivPoint: PlainScreen,
  ShoppingMoney: PlainScreen,
};
