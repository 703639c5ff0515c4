import { PlainScreen, type Screens } from '@/components/screens';

type MyQivTab = { MyQiv: object | undefined };

export const tab: Screens<MyQivTab> = { MyQiv: PlainScreen };

type MyQivRoutes = {
  ExchangePoint: object | undefined;
  ExpiredCoupon: object | undefined;
  MyCoupon: object | undefined;
  MyQivPoint: object | undefined;
  ShoppingMoney: object | undefined;
};

export const routes: Screens<MyQivRoutes> = {
  ExchangePoint: PlainScreen,
  ExpiredCoupon: PlainScreen,
  MyCoupon: PlainScreen,
  MyQivPoint: PlainScreen,
  ShoppingMoney: PlainScreen,
};
