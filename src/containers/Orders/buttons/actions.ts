/*
 * Defines what each order button does, as a label and a run function that the button rows call
 * with the pressed line. Most actions just open a screen with parameters taken from the line.
 * Confirming and buying again first change something at the shop, stop quietly if that didn't
 * work, and otherwise go on to their messages.
 */
import { logEvent } from '@/api/logging/analytics';
import { logFacebookAddedToCart, showCartToast } from '@/entities/cart/added';
import { addCart } from '@/entities/cart/service';
import type { OrderOptionRow } from '@/entities/order/rows';
import { getCurrentBuyConfirmDate, orderProductConfirm } from '@/entities/order/service';
import { tellDone } from '@/shared/toasts';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import type { Purchase } from '../routes';

/**
 * partnerNo is there only when the row was given one, as on the detail screen.
 */
type Pressed = { line: OrderOptionRow; partnerNo?: number; isBack: () => Promise<boolean> };
export type Action = {
  label: string;
  /** Can be pressed again after the short wait. */
  isQuick?: boolean;
  /**
   * A returned promise keeps the button busy until it settles, so work that takes time has to be
   * returned.
   */
  run: (pressed: Pressed) => void | Promise<void>;
};

/**
 * Shared by confirm and review so both screens get the same shape. The date may be null, as review
 * passes on what the line has.
 */
const purchaseOf = (line: OrderOptionRow, buyConfirm: string | null): Purchase => ({
  productInfo: { imageUrl: line.imageUrl, productName: line.productName },
  orderInfo: { productNo: line.productNo, optionNo: line.optionNo, orderNo: line.orderNo, buyConfirm },
});

const claimOf = ({ line: { orderNo, orderOptionNo }, partnerNo }: Pressed) => ({
  orderNo,
  partnerNo,
  orderOptionNo,
});

export const cancel: Action = {
  label: 'button/order/cancel',
  run: (pressed) => navigation.push('OrderCancel', claimOf(pressed)),
};

/**
 * A line that isn't refundable gets an alert in place of the form, so the button stays visible and
 * explains itself.
 */
export const sendBack: Action = {
  label: 'button/order/return',
  run: (pressed) =>
    pressed.line.refundable
      ? navigation.push('OrderRefund', claimOf(pressed))
      : alertWithOK(t('alert/nonRefundable/product')),
};

export const track: Action = {
  label: 'button/order/delivery',
  run: ({ line }) =>
    navigation.push('DeliveryTracking', { invoice: line.invoiceNo, companyType: line.deliveryCompanyType }),
};

/**
 * Opens the same screen as track, but with the invoice of the return and its own header title.
 */
export const trackReturn: Action = {
  label: 'button/order/returnShippingTracking',
  run: ({ line }) =>
    navigation.push('DeliveryTracking', {
      headerTitle: 'delivery/tracking/refund',
      invoice: line.refundInvoiceNo,
      companyType: line.deliveryCompanyType,
    }),
};

export const confirm: Action = {
  label: 'button/order/buyConfirm',
  run: async ({ line, isBack }) => {
    // A falsy answer ends here: no message and no confirm screen.
    if (!(await orderProductConfirm(line.orderOptionNo, line.orderNo))) return;
    // isBack is called only after the confirmation went through. The line was read before it, so
    // its date may still be null and the current confirm date fills in.
    await tellDone(isBack(), t('buyConfirm/desc'), () =>
      navigation.push('BuyConfirm', purchaseOf(line, line.buyConfirmYmdt ?? getCurrentBuyConfirmDate())),
    );
  },
};

export const review: Action = {
  label: 'button/order/review',
  run: ({ line }) => navigation.push('OrderProductReview', purchaseOf(line, line.buyConfirmYmdt)),
};

export const cancelDetail: Action = {
  label: 'button/order/cancelDetail',
  run: ({ line }) => navigation.push('OrderCancelDetail', { claimOrderOptionNo: line.orderOptionNo }),
};

/**
 * Without a line number, 0 included, there is nothing to look up, so an alert is shown.
 */
export const returnDetail: Action = {
  label: 'button/order/returnDetail',
  run: ({ line: { orderOptionNo } }) =>
    orderOptionNo
      ? navigation.push('OrderRefundDetail', { claimOrderOptionNo: orderOptionNo })
      : alertWithOK(t('alert/invalid/orderNo')),
};

export const repurchase: Action = {
  label: 'button/order/repurchaseProduct',
  isQuick: true,
  run: async ({ line, isBack }) => {
    const { productNo, optionNo, orderCount } = line;
    // Logging and toast depend on this answer, so a failed add is not counted as one. The order's
    // count is sent again: a line of 3 adds 3.
    if (!(await addCart([{ productNo, optionNo, orderCnt: orderCount }]))) return;
    logEvent('add_cart', {
      brand_name: line.brandName,
      option_name: line.optionName,
      product_id: line.productNo,
      product_name: line.productName,
    });
    logFacebookAddedToCart(line.productNo);
    // The toast waits for this promise, but its answer isn't looked at.
    await isBack();
    showCartToast();
  },
};
