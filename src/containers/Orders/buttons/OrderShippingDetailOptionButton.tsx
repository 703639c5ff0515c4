/*
 * Maps the state of an order line to the row of actions offered on the order's detail screen. Each
 * row is built once by rowOf when the module loads, and the component only looks up the one for
 * the line's state and passes it the line and the partner number.
 */
import type { OrderOptionRow } from '@/entities/order/rows';
import {
  cancel,
  cancelDetail,
  confirm,
  repurchase,
  returnDetail,
  review,
  sendBack,
  track,
  trackReturn,
} from './actions';
import { rowOf, type ButtonsByState } from './StateButtons';

/**
 * Built out here and not while rendering, since rowOf makes a new component type on each call and
 * React would remount the buttons.
 */
const PayDoneButton = rowOf(cancel);
const ProductPrepareButton = rowOf(cancel);
const DeliveryPrepareButton = rowOf(cancel);
const DeliveryIngButton = rowOf(track, sendBack);
const DeliveryDoneButton = rowOf(confirm, track, sendBack);
const BuyConfirmButton = rowOf(review, track);
const CancelRequestButtons = rowOf(cancelDetail);
const CancelDoneButton = rowOf(repurchase, cancelDetail);
const ReturnProcessingButton = rowOf(returnDetail, trackReturn);
const ReturnDoneButton = rowOf(returnDetail, trackReturn);

/**
 * Keys are the shop's state names. Both return states before RETURN_DONE share one row.
 */
const buttons: ButtonsByState = {
  PAY_DONE: PayDoneButton,
  PRODUCT_PREPARE: ProductPrepareButton,
  DELIVERY_PREPARE: DeliveryPrepareButton,
  DELIVERY_ING: DeliveryIngButton,
  DELIVERY_DONE: DeliveryDoneButton,
  BUY_CONFIRM: BuyConfirmButton,
  CANCEL_REQUEST: CancelRequestButtons,
  CANCEL_DONE: CancelDoneButton,
  RETURN_REQUEST: ReturnProcessingButton,
  RETURN_PROC_BEFORE_RECEIVE: ReturnProcessingButton,
  RETURN_DONE: ReturnDoneButton,
};

/** What can be done with a line in its state. */
export function OrderShippingDetailOptionButton({
  orderProduct,
  partnerNo,
}: {
  orderProduct: OrderOptionRow;
  partnerNo: number;
}) {
  // A state that isn't in the table gives undefined, and then no row is rendered.
  const Buttons = buttons[orderProduct.orderStatusType];
  return Buttons && <Buttons line={orderProduct} partnerNo={partnerNo} />;
}
