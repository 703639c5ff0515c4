import { PlainScreen, type Screens } from '@/components/screens';

type ShopServiceRoutes = {
  CommerceFAQ: object | undefined;
  DeliveryTracking: object | undefined;
  MyInquiryHistory: object | undefined;
  OneToOneInquiry: object | undefined;
  PolicyDelivery: object | undefined;
  PolicyRefund: object | undefined;
  ProductInquiry: object | undefined;
  ProductInquiryWriter: object | undefined;
  TermDetail: object | undefined;
};

export const routes: Screens<ShopServiceRoutes> = {
  CommerceFAQ: PlainScreen,
  DeliveryTracking: PlainScreen,
  MyInquiryHistory: PlainScreen,
  OneToOneInquiry: PlainScreen,
  PolicyDelivery: PlainScreen,
  PolicyRefund: PlainScreen,
  ProductInquiry: PlainScreen,
  ProductInquiryWriter: PlainScreen,
  TermDetail: PlainScreen,
};
