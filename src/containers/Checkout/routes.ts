import { PlainScreen, type Screens } from '@/components/screens';

type CheckoutRoutes = {
  Cart: object | undefined;
  OrderSheet: object | undefined;
  Payment: object | undefined;
  PaymentResult: object | undefined;
  RecentAddress: object | undefined;
  RegistrationAddress: object | undefined;
};

export const routes: Screens<CheckoutRoutes> = {
  Cart: PlainScreen,
  OrderSheet: PlainScreen,
  Payment: PlainScreen,
  PaymentResult: PlainScreen,
  RecentAddress: PlainScreen,
  RegistrationAddress: PlainScreen,
};
