/*
 * Names the shop service's screens, the params each takes and the module that holds it. The type
 * says what code may pass when opening a screen, and the `link` readers say how params are read
 * from a link. A param renamed in the type needs the same change in its reader. Screen modules sit
 * behind `import()`, so importing this table doesn't load them.
 */
import { lazy, type Screens } from '@/components/screens';
import { needed, oneOf, text, whole } from '@/shared/links/fields';
import type { OrderSelection } from './orderFinder/model';

type ShopServiceRoutes = {
  CommerceFAQ: { categoryNo?: number } | undefined;
  /** `headerTitle` is a text key. */
  DeliveryTracking:
    | { invoice?: string | null; companyType?: string | null; headerTitle?: string }
    | undefined;
  MyInquiryHistory: { tab?: 'product' | 'order' } | undefined;
  OneToOneInquiry: { orderId?: string } | undefined;
  /**
   * `onFindOrder` is a function, which a link can't carry; this route has no `link` readers.
   */
  OrderFinder: (OrderSelection & { onFindOrder?: (selection: OrderSelection) => void }) | undefined;
  PolicyDelivery: { productId?: number } | undefined;
  PolicyRefund: undefined;
  /**
   * `productId` is required, so its reader is wrapped in `needed`; PolicyDelivery takes it as
   * optional and reads it with plain `whole`.
   */
  ProductInquiry: { productId: number };
  ProductInquiryWriter: { productId: number };
  TermDetail: { type: string; sellers: string[] };
};

export const routes: Screens<ShopServiceRoutes> = {
  CommerceFAQ: lazy(() => import('./faq/CommerceFAQScreen'), { link: { categoryNo: whole } }),
  DeliveryTracking: lazy(() => import('./tracking/DeliveryTrackingScreen'), {
    link: { invoice: text, companyType: text },
  }),
  MyInquiryHistory: lazy(() => import('./history/MyInquiryHistoryScreen'), {
    link: { tab: oneOf('product', 'order') },
  }),
  OneToOneInquiry: lazy(() => import('./oneToOne/OneToOneInquiryScreen'), { link: { orderId: text } }),
  OrderFinder: lazy(() => import('./orderFinder/OrderFinderScreen')),
  PolicyDelivery: lazy(() => import('./policies/PolicyDeliveryScreen'), { link: { productId: whole } }),
  PolicyRefund: lazy(() => import('./policies/PolicyRefundScreen'), { link: {} }),
  ProductInquiry: lazy(() => import('./productInquiry/ProductInquiryScreen'), {
    link: { productId: needed(whole) },
  }),
  ProductInquiryWriter: lazy(() => import('./productInquiry/ProductInquiryWriterScreen'), {
    link: { productId: needed(whole) },
  }),
  TermDetail: lazy(() => import('./policies/TermDetailScreen')),
};
