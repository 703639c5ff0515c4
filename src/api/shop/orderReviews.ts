import { isWritableReview } from './constants';
import type { OrderSheet, SetOption } from './records/cart';
import type { Order } from './records/orders';

/** What a review that is written from an order needs to know of it. */
export interface OrderedProduct {
  productNo: number;
  optionNo: number;
  /** The products of a set; absent for a single product. */
  setProducts?: number[];
  orderCnt: number;
}

interface OrderedOption {
  productNo: number;
  optionNo: number;
  orderCnt: number;
  setOptions?: SetOption[] | null;
}

const toOrderedProduct = ({ productNo, optionNo, setOptions, orderCnt }: OrderedOption): OrderedProduct => ({
  productNo,
  optionNo,
  ...(setOptions?.length && { setProducts: setOptions.map(({ mallProductNo }) => mallProductNo) }),
  orderCnt,
});

export const extractReviewsFromOrder = ({ deliveryGroups }: Pick<OrderSheet, 'deliveryGroups'>) =>
  deliveryGroups
    .flatMap(({ orderProducts }) => orderProducts)
    .flatMap(({ orderProductOptions }) => orderProductOptions)
    .map(toOrderedProduct);

export const extractReviewsFromMyOrder = ({ orderOptions }: Pick<Order, 'orderOptions'>) =>
  orderOptions.filter(({ orderStatusType }) => isWritableReview(orderStatusType)).map(toOrderedProduct);
