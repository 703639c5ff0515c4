import { lazy, type Screens } from '@/components/screens';
import type { OrderSelection } from './orderFinder/model';

type ShopServiceRoutes = {
  CommerceFAQ: { categoryNo?: number } | undefined;
  /** `headerTitle` is a text key. */
  DeliveryTracking:
    | { invoice?: string | null; companyType?: string | null; headerTitle?: string }
    | undefined;
  MyInquiryHistory: { tab?: 'product' | 'order' } | undefined;
  OneToOneInquiry: { orderId?: string } | undefined;
  OrderFinder: (OrderSelection & { onFindOrder?: (selection: OrderSelection) => void }) | undefined;
  PolicyDelivery: { productId?: number } | undefined;
  PolicyRefund: undefined;
  ProductInquiry: { productId: number };
  ProductInquiryWriter: { productId: number };
  TermDetail: { type: string; sellers: string[] };
};

export const routes: Screens<ShopServiceRoutes> = {
  CommerceFAQ: lazy(() => import('./faq/CommerceFAQScreen')),
  DeliveryTracking: lazy(() => import('./tracking/DeliveryTrackingScreen')),
  MyInquiryHistory: lazy(() => import('./history/MyInquiryHistoryScreen')),
  OneToOneInquiry: lazy(() => import('./oneToOne/OneToOneInquiryScreen')),
  OrderFinder: lazy(() => import('./orderFinder/OrderFinderScreen')),
  PolicyDelivery: lazy(() => import('./policies/PolicyDeliveryScreen')),
  PolicyRefund: lazy(() => import('./policies/PolicyRefundScreen')),
  ProductInquiry: lazy(() => import('./productInquiry/ProductInquiryScreen')),
  ProductInquiryWriter: lazy(() => import('./productInquiry/ProductInquiryWriterScreen')),
  TermDetail: lazy(() => import('./policies/TermDetailScreen')),
};
