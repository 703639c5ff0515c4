/*
 * Decides how much shopping money an order may use. Typing goes through calculatePoint, which caps
 * the number without refusing small ones, while isValidToApply applies the full rules and
 * spendMaxPoint runs its own proposal through them. Refusals come back as a PointResult with a
 * message, not as exceptions.
 */
import { floorNumberOnUnit, toCommaNumber } from '@/entities/product/formats';
import { t } from '@/store/texts';
import type { Points } from './types';

type Limits = Pick<Points, 'externalPoint' | 'maxPointLimit' | 'minPointLimit'>;
export type PointResult = { isValid: true; result: number } | { isValid: false; message: string };

const refused = (message: string): PointResult => ({ isValid: false, message });

const maxAvailablePoint = ({ externalPoint, maxPointLimit }: Limits) =>
  Math.min(externalPoint, maxPointLimit);

/**
 * The order of the checks picks the message when several would fail.
 */
export function isValidToApply(limits: Limits, amount: number): PointResult {
  const { externalPoint, maxPointLimit, minPointLimit } = limits;
  if (maxAvailablePoint(limits) === 0) return refused(t('payment/notAvailablePoint'));
  if (externalPoint <= 0) return refused(t('payment/noExternalPoint'));
  // An amount that floorNumberOnUnit would change is refused with the same words as one below the
  // minimum.
  if (amount < minPointLimit || floorNumberOnUnit(amount) !== amount)
    return refused(t('payment/minPriceLimit'));
  if (amount > maxPointLimit) return refused(t('payment/point/placeholder', maxPointLimit));
  return amount > externalPoint
    ? refused(t('payment/point/exceedOwnPoint'))
    : { isValid: true, result: amount };
}

/** What is typed counts up to its first sign that is no digit, and up to what may be used. */
export function calculatePoint(limits: Limits, text: string): PointResult {
  if (limits.externalPoint <= 0) return refused(t('payment/noExternalPoint'));
  // "1,2a3" loses its comma and is cut at the letter, giving 12. Empty text gives 0.
  const typed = Number(/^\d*/.exec(text.replaceAll(',', ''))?.[0]);
  return { isValid: true, result: Math.min(typed, maxAvailablePoint(limits)) };
}

/**
 * The || 1 keeps the rounding unit from being 0 when minPointLimit is 0.
 */
export const spendMaxPoint = (limits: Limits, finalPrice: number) =>
  isValidToApply(
    limits,
    floorNumberOnUnit(Math.min(finalPrice, maxAvailablePoint(limits)), limits.minPointLimit || 1),
  );

export const stringifyPoint = (amount: number) => (amount ? toCommaNumber(amount) : '');
