import { PAYMENT_FAIL_KEY } from '@/api/shop/constants';
import type { ParsedOrderSheet, ReviewTicketContext } from '../sheet/model/types';

export type PaymentReturnQuery = Record<string, string | undefined> &
  Partial<Record<'result' | 'orderNo' | 'orderSheetNo' | 'PayType', string>>;

/** What the platform hands back with a reservation that it took. */
export type ExtraData = { reviewTicketContext?: ReviewTicketContext; payAmount?: number };
export type PaymentLogContext = ExtraData & { logContext?: ParsedOrderSheet };

/** Values stay as they were written, undecoded. */
export const parseQuery = (url: string): PaymentReturnQuery =>
  Object.fromEntries(
    url
      .split('?')[1]
      ?.split('&')
      .map((pair) => pair.split('=')) ?? [],
  );

/** Only an order number shows that something was paid. */
export const isPaid = (query: PaymentReturnQuery): query is PaymentReturnQuery & { orderNo: string } =>
  query.result !== PAYMENT_FAIL_KEY && Boolean(query.orderNo);
