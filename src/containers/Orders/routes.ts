/*
 * Ties the names of the order screens to lazily loaded components and to the parameters that each
 * accepts. OrdersRoutes holds the parameter types, and the table is checked against it, so a
 * screen has to be entered in both. Where an entry has a link, its fields say how each parameter
 * is read from one.
 */
import { lazy, type Screens } from '@/components/screens';
import { oneOf, text, whole } from '@/shared/links/fields';

export type OrderRequestType = 'general' | 'review' | 'claimOrder';

/** An ordered option on its way to a review. */
export type Purchase = {
  productInfo: { imageUrl?: string; productName?: string };
  /**
   * The review hook treats a null buyConfirm like a missing one.
   */
  orderInfo: { productNo: number; optionNo: number; orderNo: string; buyConfirm?: string | null };
};

/** `orderOptionNo`: the line whose button was pressed. */
type ClaimParams = { orderNo?: string; partnerNo?: number; orderOptionNo?: number };

/**
 * OrderProductReview is the one entry that can't be opened without parameters, as its hook takes
 * orderInfo apart at once.
 */
type OrdersRoutes = {
  BuyConfirm: Partial<Purchase> | undefined;
  ClaimCompletedPage: { claimType?: 'cancel' | 'refund'; orderOptionNo?: number } | undefined;
  OrderCancel: ClaimParams | undefined;
  OrderCancelDetail: { claimOrderOptionNo?: number } | undefined;
  OrderProductReview: Partial<Purchase> & Pick<Purchase, 'orderInfo'>;
  OrderRefund: ClaimParams | undefined;
  OrderRefundDetail: { claimOrderOptionNo?: number } | undefined;
  OrderShipping: { orderRequestType?: OrderRequestType } | undefined;
  OrderShippingDetail: { orderNo?: string } | undefined;
};

/**
 * Each import sits inside a function, so building this table loads no screen. The words given to
 * oneOf repeat OrderRequestType, because a type doesn't exist at run time: a new member belongs in
 * both.
 */
export const routes: Screens<OrdersRoutes> = {
  BuyConfirm: lazy(() => import('./review/BuyConfirm')),
  ClaimCompletedPage: lazy(() => import('./claims/ClaimCompletedPage')),
  OrderCancel: lazy(() => import('./claims/cancel/OrderCancel')),
  OrderCancelDetail: lazy(() => import('./claimDetail/OrderCancelDetail'), {
    link: { claimOrderOptionNo: whole },
  }),
  OrderProductReview: lazy(() => import('./review/OrderProductReview')),
  OrderRefund: lazy(() => import('./claims/refund/OrderRefund')),
  OrderRefundDetail: lazy(() => import('./claimDetail/OrderRefundDetail'), {
    link: { claimOrderOptionNo: whole },
  }),
  OrderShipping: lazy(() => import('./list/OrderShipping'), {
    link: { orderRequestType: oneOf('general', 'review', 'claimOrder') },
  }),
  OrderShippingDetail: lazy(() => import('./detail/OrderShippingDetail'), { link: { orderNo: text } }),
};
