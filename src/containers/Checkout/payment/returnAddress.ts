import { PAYMENT_FAIL_KEY, PAYMENT_RETURN_KEY } from '@/api/shop/constants';
import { settings } from '@/config/settings';
import { siteOf } from '@/platform/pageFrame/addresses';
import type { ParsedOrderSheet, ReviewTicketContext } from '../sheet/model/types';

export type PaymentReturnQuery = Record<string, string | undefined> &
  Partial<Record<'result' | 'orderNo' | 'orderSheetNo' | 'PayType', string>>;

/** What the platform hands back with a reservation that it took. */
export type ExtraData = { reviewTicketContext?: ReviewTicketContext; payAmount?: number };
export type PaymentLogContext = ExtraData & { logContext?: ParsedOrderSheet };

/** Whether an address ends the payment: only the platform's own can, whatever else other pages may hold. */
export function isReturnAddress(url: string) {
  const site = siteOf(url);
  const path = url.split(/[?#]/)[0] ?? '';
  return (
    site !== undefined &&
    site === siteOf(settings.PAYMENT_SCRIPT_URL) &&
    path.endsWith(`/${PAYMENT_RETURN_KEY}`)
  );
}

/** Values stay as they were written, undecoded. */
export const parseQuery = (url: string): PaymentReturnQuery =>
  Object.fromEntries(
    url
      .split('?')[1]
      ?.split('&')
      .map((pair) => pair.split('=')) ?? [],
  );

/** Only an order number shows that something was paid. */
export const namesOrder = (query: PaymentReturnQuery): query is PaymentReturnQuery & { orderNo: string } =>
  query.result !== PAYMENT_FAIL_KEY && Boolean(query.orderNo);
