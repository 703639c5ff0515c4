/*
 * Registers the MyQiv tab and the screens opened from it. Each screen sits behind a dynamic
 * import, so its module loads when lazy asks for it and not along with this table.
 */
import { lazy, type Screens } from '@/components/screens';
import { whole } from '@/shared/links/fields';

/** `tab` 1 begins with the shopping page; it counts only when the tab is first opened. */
type MyQivTab = { MyQiv: { tab?: number } | undefined };

export const tab: Screens<MyQivTab> = {
  MyQiv: lazy(() => import('./MyQivScreen'), { link: { tab: whole } }),
};

/**
 * None of these screens takes parameters, which matches the empty link settings below.
 */
type MyQivRoutes = {
  ExchangePoint: undefined;
  ExpiredCoupon: undefined;
  MyCoupon: undefined;
  MyQivPoint: undefined;
  MyShopping: undefined;
  ShoppingMoney: undefined;
};

/**
 * The keys are the names passed to navigation.push, so renaming one means changing its callers
 * too, such as the credits in shopping/sections.
 */
export const routes: Screens<MyQivRoutes> = {
  ExchangePoint: lazy(() => import('./exchange/ExchangePointScreen'), { link: {} }),
  ExpiredCoupon: lazy(() => import('./coupons/ExpiredCouponScreen'), { link: {} }),
  MyCoupon: lazy(() => import('./coupons/MyCouponScreen'), { link: {} }),
  MyQivPoint: lazy(() => import('./points/MyQivPointScreen'), { link: {} }),
  MyShopping: lazy(() => import('./shopping/standalone/MyShoppingScreen'), { link: {} }),
  ShoppingMoney: lazy(() => import('./money/ShoppingMoneyScreen'), { link: {} }),
};
