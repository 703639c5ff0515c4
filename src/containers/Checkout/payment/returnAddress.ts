import { PAYMENT_FAIL_KEY, PAYMENT_RETURN_KEY } from '@/api/shop/constants';
import { isWebAddress } from '@/platform/pageFrame/addresses';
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

/**
 * Whether an address ends the payment. The platform is given the key but no site to return to, so it may be any. A page
 * on the way there may hand the key on in its query, but can't say yet how the payment went.
 */
export const isReturnAddress = (url: string) =>
  isWebAddress(url) &&
  url.includes(PAYMENT_RETURN_KEY) &&
  (url.split('?')[0]!.includes(PAYMENT_RETURN_KEY) || Boolean(parseQuery(url).result));

/** Only an order number shows that something was paid. */
export const namesOrder = (query: PaymentReturnQuery): query is PaymentReturnQuery & { orderNo: string } =>
  query.result !== PAYMENT_FAIL_KEY && Boolean(query.orderNo);
