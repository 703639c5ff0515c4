/*
 * Works out how much shopping money an order may use, from the balance and the limits of the shop.
 * While typing, an amount is only cut to what is available; applying it also checks the minimum
 * and the unit. Either way the result is the amount with the balance left, or a message to show.
 * Nothing is stored, so the caller has to apply the result.
 */
import { floorNumberOnUnit } from '@/entities/product/formats';
import { t } from '@/store/texts';
import { toCommaNumber } from '@/store/utils/text';
import type { Points } from '../model/types';

export type PointResult<Result> = { isValid: true; result: Result } | { isValid: false; message: string };
/** `ownPoint`: what is left of the shopping money. */
export type CalculatedPoints = { enteredPoint: number; ownPoint: number };

/**
 * The const assertion keeps isValid a literal false, by which callers tell the two results apart.
 */
const refused = (message: string) => ({ isValid: false, message }) as const;
const isFlooredPoint = (amount: number) => floorNumberOnUnit(amount) === amount;
const deleteThousandSeparator = (text: string) => text.replaceAll(',', '');

/** A text counts up to its first sign that is no digit. */
const deleteLastDigit = (text: string) => Number(/^\d*/.exec(text)?.[0]);

export const stringifyPoint = (amount: number) => (amount ? toCommaNumber(amount) : '');

/** How much shopping money may be spent on one order. */
export class OrderSheetPointUIController {
  private readonly maxAvailablePoint: number;

  constructor(
    private readonly ownPoint = 0,
    private readonly maxPointLimit = 0,
    private readonly minPointLimit = 0,
  ) {
    // With a balance of 5,000 and a limit of 3,000 this is 3,000; a limit left out counts as 0 and
    // allows nothing.
    this.maxAvailablePoint = Math.min(ownPoint, maxPointLimit);
  }

  calculatePoint(text: string) {
    return this.withRest(this.isValidToCalculate(text));
  }

  spendMaxPoint(finalPrice: number) {
    const most = Math.min(finalPrice, this.maxAvailablePoint);
    // Floors to the minimum as the unit, or to 1 where there is none, since a unit of 0 can't
    // divide. With 8,700 available, a higher price and a minimum of 1,000 it spends 8,000 and
    // leaves 700.
    return this.withRest(this.isValidToApply(floorNumberOnUnit(most, this.minPointLimit || 1)));
  }

  applyPoint(amount: number) {
    return this.withRest(this.isValidToApply(amount));
  }

  resetPoint() {
    return this.getCalculatedPoints(0);
  }

  getCalculatedPoints(amount: number): CalculatedPoints {
    // Cuts without a message: 9,000 typed where 3,000 is available gives 3,000, and a balance of
    // 5,000 keeps 2,000.
    const enteredPoint = Math.min(amount, this.maxAvailablePoint);
    return { enteredPoint, ownPoint: this.ownPoint - enteredPoint };
  }

  private isValidToApply(amount: number): PointResult<number> {
    if (this.maxAvailablePoint === 0) return refused(t('payment/notAvailablePoint'));
    if (this.ownPoint <= 0) return refused(t('payment/noExternalPoint'));
    if (amount < this.minPointLimit || !isFlooredPoint(amount)) return refused(t('payment/minPriceLimit'));
    if (amount > this.maxPointLimit) return refused(t('payment/point/placeholder', this.maxPointLimit));
    if (amount > this.ownPoint) return refused(t('payment/point/exceedOwnPoint'));
    return { isValid: true, result: amount };
  }

  /**
   * Checks no limits, as the amount may still be half typed. "12,500" becomes 12500, and a text
   * without leading digits becomes 0.
   */
  private isValidToCalculate(text: string): PointResult<number> {
    if (this.ownPoint <= 0) return refused(t('payment/noExternalPoint'));
    return { isValid: true, result: deleteLastDigit(deleteThousandSeparator(text)) };
  }

  private withRest(answer: PointResult<number>): PointResult<CalculatedPoints> {
    return answer.isValid ? { isValid: true, result: this.getCalculatedPoints(answer.result) } : answer;
  }
}

/** What the order is to use of an amount in its field. An emptied field is as good as any. */
export function takeTyped(
  typed: number,
  { externalPoint, maxPointLimit, minPointLimit }: Points,
): PointResult<CalculatedPoints> {
  const rules = new OrderSheetPointUIController(externalPoint, maxPointLimit, minPointLimit);
  const shown = rules.getCalculatedPoints(typed);
  // An amount of 0 skips the rules, or the minimum would refuse an emptied field. With a minimum
  // of 1,000, 0 passes while 500 gets the message.
  return shown.enteredPoint ? rules.applyPoint(shown.enteredPoint) : { isValid: true, result: shown };
}
