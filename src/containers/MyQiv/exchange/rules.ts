import { EXCHANGE_UNIT } from '@/api/shop/constants';
import { floorNumberOnUnit, toCommaNumber } from '@/entities/product/formats';

export const amountOf = (typed: string) => Number(typed.replaceAll(',', ''));

/** As much of a balance as can be exchanged; less than one unit stays as it is, to be refused. */
export const wholeBalanceText = (holding: number) => toCommaNumber(floorNumberOnUnit(holding));

/** The text key of the first rule that an exchange breaks. */
export function exchangeProblem(amount: number, holding: number) {
  if (holding === 0) return 'alert/exchange/noPoint';
  if (amount < EXCHANGE_UNIT) return 'alert/exchange/notice';
  if (amount % EXCHANGE_UNIT) return 'alert/exchange/unitNotice';
  return amount > holding ? 'alert/exchange/limit' : undefined;
}
