/*
 * Turns a shop result that isn't ok into a thrown error carrying the shop's failure, so that
 * callers can tell a refusal from other errors and find words for it.
 */
import type { CommerceErrorHandler } from '@/api/shop';
import { isRefusal, type ShopFailure } from '@/api/shop/result';
import { t } from '@/store/texts';

const COUPON_USED_TWICE = 'C2010';

class Refusal extends Error {
  constructor(readonly data: ShopFailure = {}) {
    super(data.message);
  }
}

/** Rejects when the shop refuses. */
export async function accepted<Value>(request: Promise<CommerceErrorHandler<Value>>) {
  const result = await request;
  if (result.isOk()) return result.value();
  throw new Refusal(result.value() ?? undefined);
}

export const isRefused = (error: unknown) => error instanceof Refusal && isRefusal(error.data);

/** A failure in words for people. */
export function wordsFor(error: unknown) {
  // Errors of other kinds give neither code nor message here, so they end in the retry text, as
  // does an empty message.
  const { code, message } = error instanceof Refusal ? error.data : ({} as ShopFailure);
  return code === COUPON_USED_TWICE ? t('payment/dup/error') : message || t('payment/retry');
}
