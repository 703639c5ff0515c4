/*
 * Declares the checkout screens and the parameters each takes. The Screens type ties the two
 * together, so a route added to one must be added to the other. Screens are imported inside
 * functions, so their modules aren't loaded merely by reading this table.
 */
import { lazy, type Screens } from '@/components/screens';
import { text } from '@/shared/links/fields';
import type { HandedOver } from '@/store/navigation/handOver';
import type { DeliveryAddress } from './addresses/address';
import type { PaymentLogContext } from './payment/returnAddress';
import type { ParsedOrderSheet, Reservation } from './sheet/model/types';

export type OrderToPay = { orderSheet: Reservation; logContext: ParsedOrderSheet };
/**
 * The outer logContext is a wrapper with payAmount and the review context; the parsed sheet is the
 * logContext inside it.
 */
export type PaidOrder = { orderNo: string; PayType?: string; logContext: PaymentLogContext };

type CheckoutRoutes = {
  Cart: { logType?: string } | undefined;
  OrderSheet: { orderSheetNo?: string; applyMaxDiscount?: boolean } | undefined;
  /**
   * Parameters may be undefined, so Payment and PaymentResult must cope with opening without an
   * order.
   */
  Payment: { order: HandedOver<OrderToPay> } | undefined;
  PaymentResult: { payment: HandedOver<PaidOrder> } | undefined;
  RecentAddress: { updateAddress?: (address: DeliveryAddress) => void; isSelectable?: boolean } | undefined;
  RegistrationAddress: { addressId?: number | string } | undefined;
};

export const routes: Screens<CheckoutRoutes> = {
  Cart: lazy(() => import('./cart/CartScreen'), { link: { logType: text } }),
  OrderSheet: lazy(() => import('./sheet/OrderSheetEntry')),
  Payment: lazy(() => import('./payment/PaymentEntry')),
  PaymentResult: lazy(() => import('./payment/PaymentResult')),
  RecentAddress: lazy(() => import('./addresses/RecentAddress'), { link: {} }),
  RegistrationAddress: lazy(() => import('./addresses/RegistrationAddress')),
};
