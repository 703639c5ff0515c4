/*
 * Reads the orders of one kind page by page. The kind picks the states to ask for and is part of
 * the query key, so each list is cached apart.
 */
import { getCommerceHistoryCurrentDate, getCommerceHistoryRequestDate, paidStates } from '@/api/shop';
import { getOrders, ordersKey } from '@/entities/order/service';
import { usePaginationQuery, withoutRepeats } from '@/store/hooks/usePaginationQuery';
import type { OrderRequestType } from '../routes';

/**
 * Also decides where the list ends: a page of fewer than 10 is the last. Exactly 20 orders
 * therefore take a third, empty read.
 */
const PAGE_SIZE = 10;

const claimed = 'CANCEL_DONE,RETURN_DONE,CANCEL_PROCESSING,RETURN_PROCESSING';
const states: Record<OrderRequestType, string> = {
  general: `${paidStates.join()},${claimed}`,
  claimOrder: claimed,
  review: 'BUY_CONFIRM',
};

async function fetchOrderShippingList(kind: OrderRequestType, pageNumber: number) {
  const { orders, hasFailed } = await getOrders({
    orderRequestTypes: states[kind],
    pageNumber,
    pageSize: PAGE_SIZE,
    startYmd: getCommerceHistoryRequestDate(),
    endYmd: getCommerceHistoryCurrentDate(),
  });
  // The paging hook learns of a failure by the throw; a returned result would count as a page.
  if (hasFailed) throw new Error('The orders could not be read.');
  return { response: orders, isEnd: orders.length < PAGE_SIZE };
}

/** The orders of the last year, read anew each time the screen shows and when one of them may have changed. */
export const useOrderShipping = (kind: OrderRequestType) =>
  usePaginationQuery(
    (page) => fetchOrderShippingList(kind, page),
    { queryKey: [...ordersKey, 'list', kind], isFresh: true },
    withoutRepeats(({ orderNo }) => orderNo),
  );
