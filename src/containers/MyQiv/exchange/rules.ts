import { EXCHANGE_UNIT } from '@/api/shop/constants';
import { floorNumberOnUnit } from '@/entities/product/formats';
import { toCommaNumber } from '@/store/utils/text';

export const amountOf = (typed: string) => Number(typed.replaceAll(',', ''));

/** As much as can be exchanged; less than one unit stays as it is, to be refused. */
const onFormatHundredUnits = (value: number) => floorNumberOnUnit(value, EXCHANGE_UNIT);

export const onConvertFormattingInputValue = (value: number) => toCommaNumber(onFormatHundredUnits(value));

/** The text key of the first rule that an exchange breaks. */
export function exchangeProblem(amount: number, holding: number) {
  if (holding === 0) return 'alert/exchange/noPoint';
  if (amount < EXCHANGE_UNIT) return 'alert/exchange/notice';
  if (amount > onFormatHundredUnits(amount)) return 'alert/exchange/unitNotice';
  return amount > holding ? 'alert/exchange/limit' : undefined;
}
