import { lazy, type Screens } from '@/components/screens';
import type { DeliveryAddress } from './addresses/address';
import type { ParsedOrderSheet, Reservation } from './sheet/model/types';
import type { PaymentLogContext, PaymentReturnQuery } from './payment/returnAddress';

type CheckoutRoutes = {
  Cart: { logType?: string } | undefined;
  OrderSheet: { orderSheetNo?: string; applyMaxDiscount?: boolean } | undefined;
  Payment: { orderSheet?: Reservation; logContext?: ParsedOrderSheet } | undefined;
  PaymentResult: Pick<PaymentReturnQuery, 'result' | 'orderNo' | 'orderSheetNo' | 'PayType'> & {
    logContext?: PaymentLogContext;
  };
  RecentAddress: { updateAddress?: (address: DeliveryAddress) => void; isSelectable?: boolean } | undefined;
  RegistrationAddress: { addressId?: number | string } | undefined;
};

export const routes: Screens<CheckoutRoutes> = {
  Cart: lazy(() => import('./cart/CartScreen')),
  OrderSheet: lazy(() => import('./sheet/OrderSheetEntry')),
  Payment: lazy(() => import('./payment/PaymentEntry')),
  PaymentResult: lazy(() => import('./payment/PaymentResult')),
  RecentAddress: lazy(() => import('./addresses/RecentAddress')),
  RegistrationAddress: lazy(() => import('./addresses/RegistrationAddress')),
};
