import { lazy, type Screens } from '@/components/screens';

/** `tab` 1 begins with the shopping page; it counts only when the tab is first opened. */
type MyQivTab = { MyQiv: { tab?: number } | undefined };

export const tab: Screens<MyQivTab> = { MyQiv: lazy(() => import('./MyQivScreen')) };

type MyQivRoutes = {
  ExchangePoint: undefined;
  ExpiredCoupon: undefined;
  MyCoupon: undefined;
  MyQivPoint: undefined;
  MyShopping: undefined;
  ShoppingMoney: undefined;
};

export const routes: Screens<MyQivRoutes> = {
  ExchangePoint: lazy(() => import('./exchange/ExchangePointScreen')),
  ExpiredCoupon: lazy(() => import('./coupons/ExpiredCouponScreen')),
  MyCoupon: lazy(() => import('./coupons/MyCouponScreen')),
  MyQivPoint: lazy(() => import('./points/MyQivPointScreen')),
  MyShopping: lazy(() => import('./shopping/standalone/MyShoppingScreen')),
  ShoppingMoney: lazy(() => import('./money/ShoppingMoneyScreen')),
};
