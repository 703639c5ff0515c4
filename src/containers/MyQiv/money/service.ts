/*
 * Reads one page of the shopping money history and turns it into a numeric balance plus rows ready
 * to show. Each entry gets formatted dates and a worded reason, while its raw expiry stays beside
 * the formatted one so that callers can still compare times. The wording of short reason codes
 * stands apart from that path.
 */
import * as shop from '@/api/shop';
import { convertDate } from '@/entities/product/formats';
import { t } from '@/store/texts';

function reasonOf({
  accumulationReserveReason,
  accumulationReserveReasonDisplay,
  reasonDetail,
}: shop.ShoppingMoneyEntry) {
  // Only ADD_MANUAL entries take their words from reasonDetail; the rest show the server's display
  // text, or nothing.
  if (accumulationReserveReason !== 'ADD_MANUAL') return accumulationReserveReasonDisplay ?? '';
  return reasonDetail === 'exchange by user'
    ? t('shoppingMoney/history/exchangePoint')
    : (reasonDetail ?? '');
}

const convertShoppingMoneyHistory = (items: shop.ShoppingMoneyEntry[], areUsed: boolean) =>
  items.map((item) => ({
    accumulationAmt: item.accumulationAmt,
    historyDate: convertDate(item.registerYmdt, shop.DOT_DATE_FORMAT),
    expireYmdt: convertDate(item.expireYmdt, shop.EXPIRE_DATE_FORMAT) || null,
    expiresAt: item.expireYmdt,
    historyReason: reasonOf(item),
    isUsedMoney: areUsed || item.accumulationStatusGroupType === 'DEDUCTION',
  }));

export type ShoppingMoneyHistoryRow = ReturnType<typeof convertShoppingMoneyHistory>[number];

const reasonKeys = new Map([
  ['event', 'point/event'],
  ['review', 'point/review'],
  ['admin', 'point/admin'],
  ['exchange', 'money/exchange'],
]);

export function moneyReasonText(reason: string) {
  const key = reasonKeys.get(reason);
  return key ? t(key) : reason;
}

/** Rejects when it can't be read, or comes without the balance. */
export async function getShoppingMoneyHistory(request: shop.ShoppingMoneyQuery) {
  const result = await shop.getShoppingMoneyHistory(request);
  const { totalAmt, items } = result.isOk() ? result.value() : {};
  // NaN marks a missing total, because Number(null) would give 0 and pass for an empty balance. A
  // real 0 goes through.
  const balance = Number(totalAmt ?? NaN);
  if (Number.isNaN(balance)) throw new Error('The shopping money did not come');
  return { balance, rows: convertShoppingMoneyHistory(items ?? [], request.accumulationReason === 'SUB') };
}
