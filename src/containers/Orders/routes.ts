import { PlainScreen, type Screens } from '@/components/screens';

type OrdersRoutes = {
  BuyConfirm: object | undefined;
  ClaimCompletedPage: object | undefined;
  OrderCancel: object | undefined;
  OrderCancelDetail: object | undefined;
  OrderProductReview: object | undefined;
  OrderRefund: object | undefined;
  OrderRefundDetail: object | undefined;
  OrderShipping: object | undefined;
  OrderShippingDetail: object | undefined;
};

export const routes: Screens<OrdersRoutes> = {
  BuyConfirm: PlainScreen,
  ClaimCompletedPage: PlainScreen,
  OrderCancel: PlainScreen,
  OrderCancelDetail: PlainScreen,
  OrderProductReview: PlainScreen,
  OrderRefund: PlainScreen,
  OrderRefundDetail: PlainScreen,
  OrderShipping: PlainScreen,
  OrderShippingDetail: PlainScreen,
};
