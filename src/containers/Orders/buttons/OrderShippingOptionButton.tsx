/*
 * Does the same lookup for the order list, with a single action per state. States such as PAY_DONE
 * have no entry here, so their lines show no button.
 */
import type { OrderOptionRow } from '@/entities/order/rows';
import { cancelDetail, confirm, returnDetail, review, track } from './actions';
import { rowOf, type ButtonsByState } from './StateButtons';

const DeliveryIngButton = rowOf(track);
/**
 * The copy keeps the run of confirm and changes only its label.
 */
const DeliveryDoneButton = rowOf({ ...confirm, label: 'order/status/buyConfirm' });
const BuyConfirmButton = rowOf(review);
const CancelDoneButton = rowOf(cancelDetail);
const ReturnRequestButton = rowOf(returnDetail);
const ReturnProcessingButton = rowOf(returnDetail);
const ReturnDoneButton = rowOf(returnDetail);

const buttons: ButtonsByState = {
  DELIVERY_ING: DeliveryIngButton,
  DELIVERY_DONE: DeliveryDoneButton,
  BUY_CONFIRM: BuyConfirmButton,
  CANCEL_DONE: CancelDoneButton,
  RETURN_REQUEST: ReturnRequestButton,
  RETURN_PROC_BEFORE_RECEIVE: ReturnProcessingButton,
  RETURN_DONE: ReturnDoneButton,
};

/** The list offers less than the detail: claims are asked for only there. */
export function OrderShippingOptionButton({ orderOption }: { orderOption: OrderOptionRow }) {
  // No partnerNo is passed. Only cancel and sendBack read it, and neither is in this table.
  const Buttons = buttons[orderOption.orderStatusType];
  return Buttons && <Buttons line={orderOption} />;
}
